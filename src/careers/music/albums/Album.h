// Two to ten songs, released together.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/market/MusicCertification.h"
#include "careers/music/market/MusicPlatform.h"
#include "util/Guid.h"

#include <memory>
#include <optional>

// Holds an album's own figures and the ids of its songs, which stay on the shelves of the player
// or their group. Streaming plays and CD sales are kept apart: the first by platform in a map, the
// second as one number. Release fills both, and the methods read them for totals and revenue.
struct Song;

struct Album {
    // Under the player's name, also when it is their group's.
    static std::shared_ptr<Album> Create(std::string name, const std::vector<std::shared_ptr<Song>>& songs);

    std::string GetDisplayName() const { return "<b>" + name + "</b>"; }
    double GetTotalPlays() const { return MusicianUtils::SumOfPlays(platformPlaysMap); }
    // An album with 1 year behind it still counts, and one with 2 no longer does, unless it is
    // marked as released this year.
    bool IsEligibleForChartsAndAwards() const { return releasedThisYear || yearsSinceRelease < 2; }
    bool HasCDs() const { return numSold > 0; }
    std::vector<std::shared_ptr<Song>> GetAlbumSongs() const;
    // The mean mastery of its songs.
    int CalcAlbumMasteryPCT() const;
    // Keeps popularity between 0 and 100, whatever the change.
    void PopularityChange(int change);

    // The market's figures: market/Earnings.cpp.
    double CalcYearlyPlaysGainForPlatform(double platformReachBonus) const;
    double CalcNumSold() const;
    int CalcPopularityDecay() const;
    // Read the divisor through this rather than from the field: a value below 1, such as 0 or 0.5,
    // is taken as 1, so a division by it can't fail or raise the revenue.
    double GetRevenueDivideAmnt() const { return std::max(1.0, revenueDivideAmnt); }
    double GetCdRevenue() const;
    double GetTotalRevenue() const;
    double GetTotalSaleUnits() const;

    Guid id;
    std::vector<Guid> songIds;
    Guid artistId;
    std::string name, artistName;
    MusicGenre genre = MusicGenre::HIPHOP;
    int quality = 0, popularity = 0;
    // CDs have no entry here, so GetTotalPlays leaves them out.
    PlatformPlaysMap platformPlaysMap;
    double numSold = 0;  // CDs.
    bool releasedThisYear = false;
    int yearsSinceRelease = 0, yearsSincePromo = 0;
    double revenueDivideAmnt = 1;
    bool isGroup = false;
    int timesNominated = 0;
    std::optional<MusicCertification> certification;
    FIELDS(id, songIds, artistId, name, artistName, genre, quality, popularity, platformPlaysMap, numSold,
           releasedThisYear, yearsSinceRelease, yearsSincePromo, revenueDivideAmnt, isGroup, timesNominated,
           certification)
};
