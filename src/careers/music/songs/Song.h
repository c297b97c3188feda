// A song, from draft to hit: the player's, their group's, or one of the world's in the charts.
// It is one thing wherever it is listed: charts and set lists point to the very song that its owner's map holds.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/market/MusicCertification.h"
#include "careers/music/market/MusicPlatform.h"
#include "util/Guid.h"

#include <optional>

struct Song {
    static constexpr int SONG_POPULARITY_MIN = 0, SONG_POPULARITY_MAX = 100, SONG_MASTERY_MAX = 100;

    virtual ~Song() = default;
    virtual bool IsCover() const { return false; }

    // In bold, with whoever is featured.
    std::string GetDisplaySongName() const;
    // The player or their group holds it, whoever's name it bears: also what was kept from a former group. And while
    // the player is in a famous group, its hits of before are theirs, too.
    bool IsPlayerSong() const;
    // On all platforms. The world's songs have npcNumPlays instead.
    double GetTotalPlays() const;
    void ChangeMastery(double changeAmount);
    bool IsEligibleForChartsAndAwards() const { return releasedThisYear || yearsSinceRelease < 1; }

    // By the player's fame and that of the featured artist.
    int CalcInitSongPopularity() const;
    // The first time at the top is an achievement.
    void PopularityChange(int change);

    // Its place in the chart of all time, or else in that of the year, or -1.
    int GetRanking() const;
    // "#3" or "N/A"
    std::string GetRankingString() const;
    std::string GetTopChartsDescString() const { return GetDisplaySongName() + " - " + GetRankingString(); }

    // The market's figures: market/Earnings.cpp.
    double CalcYearlyPlaysGainForPlatform(double platformReachBonus) const;
    int CalcPopularityDecay() const;
    double GetRevenueDivideAmnt() const { return std::max(1.0, revenueDivideAmnt); }
    // The player's share of a year's royalties.
    double GetTotalRevenue() const;
    double GetTotalSaleUnits() const;

    Guid id;
    std::string name;
    Guid artistId;
    std::string artistName;
    std::optional<Guid> featuredArtistId;
    std::string featuredArtistName;
    MusicGenre genre = MusicGenre::HIPHOP;
    int quality = 0, popularity = 0;
    double mastery = 0;
    double revenueDivideAmnt = 1;  // Between how many its royalties are split.
    double npcNumPlays = 0;        // What the charts go by.
    PlatformPlaysMap platformPlaysMap;
    int yearsSinceRelease = 0, createdAge = 0, releaseAge = 0, draftNum = 0, releaseNum = 0;
    bool isReleased = false, releasedThisYear = false, promotedThisYear = false, isGroup = false;
    bool maxPopularityReached = false;
    int timesNominated = 0;
    std::optional<MusicCertification> certification;
    FIELDS(id, name, artistId, artistName, featuredArtistId, featuredArtistName, genre, quality, popularity, mastery,
           revenueDivideAmnt, npcNumPlays, platformPlaysMap, yearsSinceRelease, createdAge, releaseAge, draftNum,
           releaseNum, isReleased, releasedThisYear, promotedThisYear, isGroup, maxPopularityReached, timesNominated,
           certification)
};
