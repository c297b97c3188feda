/*
 * Checks two things about a musician's records: that a save and a restart bring back one object
 * wherever it was shared, and that experience points turn into levels, progress texts, titles and
 * genres at the right borders. The first goes through saving and loading, the second calls plain
 * functions.
 */
#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/tours/MusicTour.h"
#include "save/SaveDataManager.h"
#include "support/LifeTest.h"

using namespace MusicianUtils;
using MusicRecords = LifeTest;

namespace {

// The caller gets the same object that the shelf holds, so it can be placed in further lists and
// still be one thing.
template <class Work> std::shared_ptr<Work> AddTo(MusicianData::ById<Work>& shelf) {
    auto work = std::make_shared<Work>();
    work->id = Guid::NewGuid();
    return shelf[work->id] = work;
}

}  // namespace

TEST_F(MusicRecords, ASongIsOneThingAfterARestart) {
    Life().currentTier2 = Tier2Type::MUSICIAN;
    Life().musicianData = MusicianData::Create(0, "Ada");
    MusicianData& before = *Life().musicianData;
    before.group = std::make_shared<MusicGroup>();
    const auto concert = AddTo(before.performances);
    concert->setList = {AddTo(before.group->releasedSongs), AddTo(before.newCoveredSongs)};
    before.topSongsYear = {concert->setList[0]};
    before.tours = {std::make_shared<MusicTour>()};
    before.tours[0]->album = AddTo(before.albums);
    SaveDataManager::instance->Save();
    player.Restart();
    player.AnswerAll();

    const MusicianData& after = *Life().musicianData;
    const auto setList = after.GetUpcomingPerformances().at(0)->setList;
    // Shared pointers compare by address, so an equal copy made on loading would fail here.
    EXPECT_EQ(setList.at(0), after.GetAllReleasedSongs().at(0));
    EXPECT_EQ(setList.at(0), after.topSongsYear.at(0));
    EXPECT_EQ(setList.at(1), after.GetAllCoverSongs().at(0));
    EXPECT_TRUE(setList.at(1)->IsCover() && setList.at(1)->IsPlayerSong());
    EXPECT_EQ(after.tours.at(0)->album, after.GetAllAlbums().at(0));
}

TEST(MusicSkillLevels, FollowTheirCurve) {
    // The border of level 2 lies between 126.42 and 126.5, and progress counts from zero again
    // beyond it.
    const std::tuple<double, int, const char*> CASES[] = {
        {0, 1, "0/127"}, {126.42, 1, "126/127"}, {126.5, 2, "0/35"}, {9998.36, 19, ""}, {9998.37, 20, "Max"}};
    for (const auto& [exp, level, progress] : CASES) {
        EXPECT_EQ(GetSkillLevel(exp), level) << exp;
        if (*progress) EXPECT_EQ(GetSkillProgressText(exp), progress);
    }

    MusicSkillExpMap skills = InitSkillExpMap();
    // One point above what level 11 asks makes cow bell the leading skill, and the violin must not
    // add a second genre.
    skills[MusicSkillType::COW_BELL] = GetSkillExpReqForLevel(11) + 1;
    skills[MusicSkillType::VIOLIN] = GetSkillExpReqForLevel(1);
    EXPECT_EQ(GetMusicianTypeStringFromSkills(skills, true), "Professional Cow-Beller");
    EXPECT_EQ(GetTopGenres(skills), std::vector{MusicGenre::COUNTRY});
    EXPECT_EQ(GetSkillLevelFromGenre(MusicGenre::COUNTRY, skills, 2), 4);
}
