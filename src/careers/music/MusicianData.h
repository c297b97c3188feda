// A musician's career: the player's, or that of one of the world's musicians, who use only its first few members.
// The records of its topics are only named here, so that changing one of them doesn't rebuild the others.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/market/MusicPlatform.h"
#include "careers/music/practice/MusicStudio.h"
#include "progression/T2Data.h"
#include "util/Guid.h"

#include <memory>

struct Album;
struct CoverSong;
struct FamousPerson;
struct Gig;
struct MusicAward;
struct MusicGroup;
struct MusicPerformance;
struct MusicTour;
struct MusicVenue;
struct RecordLabel;
struct Song;

struct MusicianData : T2Data {
    template <class T> using List = std::vector<std::shared_ptr<T>>;
    template <class T> using ById = OrderedMap<Guid, std::shared_ptr<T>>;

    // The world's musicians have no logo: -1.
    static std::shared_ptr<MusicianData> Create(int avatarID, std::string stageName);

    std::string GetStageName() const override { return stageName; }
    std::string GetCareerTag(const Person& person) const override;
    double GetFameMult(const GameData& life) const override;

    std::string GetArtistName() const { return "<b>" + stageName + "</b>"; }
    bool IsInGroup() const { return group || !existingNpcGroupId.IsEmpty(); }

    // The group's, and then the musician's own. Sorted, the newest come first.
    List<Song> GetAllReleasedSongs(bool shouldSort = false) const;
    List<Song> GetAllUnreleasedSongs(bool shouldSort = false) const;
    List<CoverSong> GetAllCoverSongs(bool shouldSort = false) const;
    List<Album> GetAllAlbums(bool shouldSort = false) const;
    int GetReleasedSongsCount() const;
    int GetUnreleasedSongsCount() const;
    int GetCoverSongsCount() const;
    int GetAlbumsCount() const;
    // Among the same, or null.
    std::shared_ptr<Song> FindReleasedSong(Guid id) const;
    std::shared_ptr<Song> FindOwnSong(Guid id) const;  // Also a draft.
    std::shared_ptr<CoverSong> FindCoverSong(Guid id) const;
    std::shared_ptr<Album> FindAlbum(Guid id) const;
    double GetAllSongsTotalPlays() const;

    // The group's label goes before the musician's own.
    bool HasRecordLabel() const { return GetRecordLabel() != nullptr; }
    std::shared_ptr<RecordLabel> GetRecordLabel() const;
    void SetRecordLabel(std::shared_ptr<RecordLabel> label);

    // The first planned comes first, and so does the last played.
    List<MusicPerformance> GetUpcomingPerformances() const;
    List<MusicPerformance> GetPastPerformances() const;

    // By their plays. Of two with as many, the musician's own comes first.
    void SetTopSongsAllTime(List<Song> chart) { topSongsAllTime = InChartOrder(std::move(chart)); }
    void SetTopSongsYearly(List<Song> chart) { topSongsYear = InChartOrder(std::move(chart)); }

    // Every musician
    Guid artistId;
    std::string musicianTitle, stageName;
    int avatarID = -1;
    // The world's musicians
    Guid existingNpcGroupId;
    MusicGenre mainGenre = MusicGenre::HIPHOP;
    double featureCost = 0;

    // The player. Focus changes through Focus.h.
    int focus = 0, focusMax = 0;
    int startAge = 0;
    ById<Song> songs, releasedSongs;  // The first are drafts.
    ById<CoverSong> newCoveredSongs;
    ById<Album> albums;
    std::vector<Guid> songsIdsInAlbum;
    ById<MusicPerformance> performances;
    List<MusicTour> tours, performedTours;
    std::shared_ptr<RecordLabel> recordLabel;
    std::shared_ptr<MusicGroup> group;
    ById<Person> musiciansInGroup;
    std::vector<Guid> rejectedMusiciansList;  // Who has said no this year.
    List<MusicAward> awards;
    int timesNominated = 0;
    int consecutiveYearsTopSong = 0, consecutiveGigsCount = 0, topYearlySongCount = 0;
    std::vector<MusicGenre> gigLandedGenres;

    // The player's world, as it is this year
    List<Song> topSongsAllTime, topSongsYear;
    OrderedMap<MusicPlatform, MusicPlatformDynamicData> platformsDynamicDict;
    OrderedMap<MusicStudioType, MusicStudioDynamicData> studioDynamicDict;
    List<RecordLabel> generatedRecordLabels;
    List<MusicVenue> generatedVenues;
    List<Gig> generatedGigs;
    List<MusicAward> generatedYearlyAwards;
    ById<MusicGroup> generatedGroups;
    List<FamousPerson> generatedRandomMusicians;
    List<FamousPerson> recruitableMusicians;  // Who can be invited into a group.

    DERIVED_FIELDS(T2Data, artistId, musicianTitle, stageName, avatarID, existingNpcGroupId, mainGenre, featureCost,
                   focus, focusMax, startAge, songs, releasedSongs, newCoveredSongs, albums, songsIdsInAlbum,
                   performances, tours, performedTours, recordLabel, group, musiciansInGroup, rejectedMusiciansList,
                   awards, timesNominated, consecutiveYearsTopSong, consecutiveGigsCount, topYearlySongCount,
                   gigLandedGenres, topSongsAllTime, topSongsYear, platformsDynamicDict, studioDynamicDict,
                   generatedRecordLabels, generatedVenues, generatedGigs, generatedYearlyAwards, generatedGroups,
                   generatedRandomMusicians, recruitableMusicians)

private:
    List<Song> InChartOrder(List<Song> chart) const;
};

namespace MusicianUtils {

// The player's. One that is missing is reported, and replaced by an empty one.
MusicianData& SafeGetMusicianData();
// In the career now, and with a record of it.
bool IsMusician(const GameData& gameData);
bool IsMusicianAndHasGroupMember(const GameData& gameData, Guid personId);

}  // namespace MusicianUtils
