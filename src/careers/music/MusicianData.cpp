/*
 * Creates a musician's record and answers questions about its works, label and concerts. A
 * musician in a group has two sets of shelves, the group's and their own, and the templates at the
 * top join, count and search both for songs, drafts, covers and albums alike. Lists come back as
 * new vectors of shared pointers, so sorting one leaves the shelves as they were, while a change
 * to a work in it reaches the real one. The functions at the end reach the record held by the
 * current life.
 */
#include "careers/music/MusicianData.h"

#include "careers/music/Focus.h"
#include "careers/music/albums/Album.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/concerts/MusicPerformance.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/GameData.h"
#include "util/Errors.h"
#include "util/ZtUtils.h"

namespace {

template <class T> using List = MusicianData::List<T>;
template <class T> using ById = MusicianData::ById<T>;
// A pointer to one of the group's maps, such as &MusicGroup::albums, so that one helper can serve
// each kind of work.
template <class T> using Shelf = ById<T> MusicGroup::*;

// A null group simply adds nothing. The group's works go in first, which an unsorted list keeps
// and a stable sort keeps among equals.
template <class T> List<T> BothOf(const MusicGroup* group, Shelf<T> shelf, const ById<T>& own) {
    List<T> both = group ? ZtUtils::GetValues(group->*shelf) : List<T>();
    for (const auto& [id, work] : own) both.push_back(work);
    return both;
}

// Counts without building the joined list. It does not look for an id on both shelves, and neither
// does BothOf, so the two agree.
template <class T> int CountOf(const MusicGroup* group, Shelf<T> shelf, const ById<T>& own) {
    return int(own.size() + (group ? (group->*shelf).size() : 0));
}

// The group's shelf is asked first, and the musician's own when there is no group or the id is not
// among the group's.
template <class T> std::shared_ptr<T> FindIn(const MusicGroup* group, Shelf<T> shelf, const ById<T>& own, Guid id) {
    return group && (group->*shelf).contains(id) ? (group->*shelf).at(id) : ZtUtils::GetValue(own, id);
}

// The key gets the work itself, so a null pointer must not be in the list. Being stable, the sort
// leaves works with equal keys in the order they came in.
template <class T, class Key> List<T> GreatestFirst(List<T> list, bool shouldSort, Key key) {
    if (shouldSort) std::ranges::stable_sort(list, [&](const auto& a, const auto& b) { return key(*a) > key(*b); });
    return list;
}

// Pairs compare by age first and by number within the same age: {30, 2} comes before {30, 1}, and
// both before {29, 9}.
std::pair<int, int> WhenReleased(const Song& song) { return {song.releaseAge, song.releaseNum}; }

}  // namespace

std::shared_ptr<MusicianData> MusicianData::Create(int avatarID, std::string stageName) {
    auto musician = std::make_shared<MusicianData>();
    musician->artistId = Guid::NewGuid();
    musician->avatarID = avatarID;
    musician->stageName = std::move(stageName);
    MusicianUtils::InitFocus(*musician);
    return musician;
}

std::string MusicianData::GetCareerTag(const Person& person) const {
    return MusicianUtils::GetMusicianTypeStringFromSkills(MusicianUtils::GetPersonMusicSkillMap(person), true);
}

double MusicianData::GetFameMult(const GameData& life) const { return MusicianUtils::GetMusicianFameMult(life); }

List<Song> MusicianData::GetAllReleasedSongs(bool shouldSort) const {
    return GreatestFirst(BothOf(group.get(), &MusicGroup::releasedSongs, releasedSongs), shouldSort, WhenReleased);
}

List<Song> MusicianData::GetAllUnreleasedSongs(bool shouldSort) const {
    return GreatestFirst(BothOf(group.get(), &MusicGroup::songs, songs), shouldSort,
                         [](const Song& song) { return std::pair(song.createdAge, song.draftNum); });
}

List<CoverSong> MusicianData::GetAllCoverSongs(bool shouldSort) const {
    return GreatestFirst(BothOf(group.get(), &MusicGroup::coveredSongs, newCoveredSongs), shouldSort, WhenReleased);
}

List<Album> MusicianData::GetAllAlbums(bool shouldSort) const {
    // Fewer years since release means newer, so the sign is turned: an album of 0 years gives 0
    // and goes before one of 3 years, which gives -3.
    return GreatestFirst(BothOf(group.get(), &MusicGroup::albums, albums), shouldSort,
                         [](const Album& album) { return -album.yearsSinceRelease; });
}

int MusicianData::GetReleasedSongsCount() const {
    return CountOf(group.get(), &MusicGroup::releasedSongs, releasedSongs);
}
int MusicianData::GetUnreleasedSongsCount() const { return CountOf(group.get(), &MusicGroup::songs, songs); }
int MusicianData::GetCoverSongsCount() const {
    return CountOf(group.get(), &MusicGroup::coveredSongs, newCoveredSongs);
}
int MusicianData::GetAlbumsCount() const { return CountOf(group.get(), &MusicGroup::albums, albums); }

std::shared_ptr<Song> MusicianData::FindReleasedSong(Guid id) const {
    return FindIn(group.get(), &MusicGroup::releasedSongs, releasedSongs, id);
}
// Looks through released songs, the group's and then the musician's own, before it tries the
// drafts in the same order.
std::shared_ptr<Song> MusicianData::FindOwnSong(Guid id) const {
    const auto released = FindReleasedSong(id);
    return released ? released : FindIn(group.get(), &MusicGroup::songs, songs, id);
}
std::shared_ptr<CoverSong> MusicianData::FindCoverSong(Guid id) const {
    return FindIn(group.get(), &MusicGroup::coveredSongs, newCoveredSongs, id);
}
std::shared_ptr<Album> MusicianData::FindAlbum(Guid id) const {
    return FindIn(group.get(), &MusicGroup::albums, albums, id);
}

// Covers have shelves of their own and are not in this sum. The group's released songs are.
double MusicianData::GetAllSongsTotalPlays() const {
    double plays = 0;
    for (const auto& song : GetAllReleasedSongs()) plays += song->GetTotalPlays();
    return plays;
}

// A group without a label does not hide the musician's own, which is then given instead.
std::shared_ptr<RecordLabel> MusicianData::GetRecordLabel() const {
    return group && group->recordLabel ? group->recordLabel : recordLabel;
}

// In a group this writes to the group alone. The musician's own label stays as it was, and
// GetRecordLabel falls back to it when the group's is null.
void MusicianData::SetRecordLabel(std::shared_ptr<RecordLabel> label) {
    (group ? group->recordLabel : recordLabel) = std::move(label);
}

List<MusicPerformance> MusicianData::GetUpcomingPerformances() const {
    List<MusicPerformance> upcoming = ZtUtils::GetValues(performances);
    std::erase_if(upcoming, [](const auto& concert) { return concert->isPast; });
    return upcoming;
}

// The shelf has the first planned in front, so what is left after the filter is turned round to
// put the last played first.
List<MusicPerformance> MusicianData::GetPastPerformances() const {
    List<MusicPerformance> past = ZtUtils::GetValues(performances);
    std::erase_if(past, [](const auto& concert) { return !concert->isPast; });
    std::ranges::reverse(past);
    return past;
}

// True is greater than false, so of two songs with 5000 plays the one FindReleasedSong knows goes
// ahead. That covers the group's songs as well as the musician's own.
List<Song> MusicianData::InChartOrder(List<Song> chart) const {
    return GreatestFirst(std::move(chart), true, [this](const Song& song) {
        return std::pair(song.npcNumPlays, FindReleasedSong(song.id) != nullptr);
    });
}

namespace MusicianUtils {

// The replacement is stored in the life before the reference is given out, so later calls find the
// same record and report nothing more.
MusicianData& SafeGetMusicianData() {
    if (!Life().musicianData) {
        Life().musicianData = MusicianData::Create(0, "Corruption");
        Errors::Report("Musician Data null somehow.");
    }
    return *Life().musicianData;
}

// The record alone is not enough, since it says nothing of the career being the current one.
// Callers may use musicianData without a null check once this is true.
bool IsMusician(const GameData& gameData) {
    return gameData.currentTier2 == Tier2Type::MUSICIAN && gameData.musicianData;
}

bool IsMusicianAndHasGroupMember(const GameData& gameData, Guid personId) {
    return IsMusician(gameData) && gameData.musicianData->group &&
           gameData.musicianData->group->membersMap.contains(personId);
}

}  // namespace MusicianUtils
