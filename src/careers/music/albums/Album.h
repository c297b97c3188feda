// Two to ten songs, released together.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/market/MusicCertification.h"
#include "careers/music/market/MusicPlatform.h"
#include "util/Guid.h"

#include <optional>

struct Album {
    std::string GetDisplayName() const { return "<b>" + name + "</b>"; }
    double GetTotalPlays() const { return MusicianUtils::SumOfPlays(platformPlaysMap); }
    bool IsEligibleForChartsAndAwards() const { return releasedThisYear || yearsSinceRelease < 2; }

    Guid id;
    std::vector<Guid> songIds;
    Guid artistId;
    std::string name, artistName;
    MusicGenre genre = MusicGenre::HIPHOP;
    int quality = 0, popularity = 0;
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
