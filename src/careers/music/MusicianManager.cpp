/*
 * Runs the music career's year and opens its tab, leaving the work itself to the functions of each
 * topic. MakeCareerRow hands the table of careers the callbacks that lead back here. InitGenerate
 * fills the world of a new career, and Advance moves it on by a year, judging the past year's
 * chart before the next one is made. Both draw venues, studios and gigs through
 * GenerateDynamicData.
 */
#include "careers/music/MusicianManager.h"

#include "careers/music/MusicianData.h"
#include "careers/music/awards/Awards.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/gigs/Gigs.h"
#include "careers/music/groups/FamousMusicians.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/market/Certifications.h"
#include "careers/music/market/Market.h"
#include "careers/music/panel/MusicianPanel.h"
#include "careers/music/skills/SkillCards.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/songs/Song.h"
#include "careers/music/tours/Tours.h"
#include "core/actions/Telling.h"
#include "engine/Preferences.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "progression/SpecialCareers.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/EventType.h"
#include "ui/tabs/TabManager.h"

using namespace MusicianUtils;

namespace {

// What is drawn anew every year.
void GenerateDynamicData() {
    GenerateVenues();

    GenerateStudioDynamicDict();

    GenerateGigs();
}

// Lifts the limits of the past year: focus goes back up to its maximum, and labels and musicians
// who were asked can be asked again.
void StartAfresh(MusicianData& musician) {
    musician.topYearlySongCount = 0;
    musician.focus = musician.focusMax;
    for (const auto& label : musician.generatedRecordLabels) label->attemptedThisYear = false;
    musician.rejectedMusiciansList.clear();
}

void HandleYearEndAchievements(MusicianData& musician) {
    using namespace AchievementUtils;
    // The front of the year's chart is its number one. The test for an empty chart has to come
    // first, as front() on an empty vector is undefined.
    const bool hasSongOfTheYear =
        !musician.topSongsYear.empty() && musician.FindReleasedSong(musician.topSongsYear.front()->id);
    // A streak of 3 becomes 4 when the player or their group has the top song, and any other year
    // sets it back to 0.
    musician.consecutiveYearsTopSong = hasSongOfTheYear ? musician.consecutiveYearsTopSong + 1 : 0;
    if (hasSongOfTheYear) AchievementManager::UpdateAchievement(TOTAL_ANNUAL_TOP_SONGS, 1, true);
    AchievementManager::UpdateAchievement(CONSECUTIVE_TOP_SONGS, musician.consecutiveYearsTopSong, false);
    AchievementManager::UpdateAchievement(
        SONG_ALL_TIME, double(std::ranges::count_if(musician.topSongsAllTime, &Song::IsPlayerSong)), false);
}

}  // namespace

// Hands out a reference into the manager, so a switch set through it holds for later callers, and
// the manager must exist before the first call.
MusicSwitches& MusicianUtils::Switches() { return MusicianManager::instance->switches; }

// The callbacks look up the manager's instance when they run, not when the row is made, so the row
// can be built before there is a manager.
CareerRow MusicianManager::MakeCareerRow() {
    return {.type = Tier2Type::MUSICIAN,
            .choose = [] { BecomeMusician(); },
            .confirmLeave = ConfirmRetiring,
            .leave = LeaveMusic,
            .dropRecord = [](GameData& life) { life.musicianData = nullptr; },
            .year = [] { instance->Advance(); },
            .eventKinds =
                [](const GameData& life) {
                    // Counts the group's released songs too. Until there is one, a musician gets
                    // the general events.
                    const bool isHeard = life.musicianData && life.musicianData->GetReleasedSongsCount() > 0;
                    return std::vector<int>{isHeard ? EventType::MUSICIAN : EventType::GENERAL};
                },
            .panel = [] { return std::make_shared<MusicianPanel>(); },
            .updateTab = [] { instance->UpdateTab(); },
            .initObjects = CheckSkillMasteryAchievement,
            .jobTitle = [](const GameData& life) { return life.musicianData ? life.musicianData->musicianTitle : ""; },
            .obituary = GetObituary};
}

// Needs HobbyManager's instance to be there already. The row is appended, so a second call would
// add the lesson twice.
void MusicianManager::OnAwake() { HobbyManager::instance->communityRows.push_back(MakeMusicLessonBtn); }

// Labels come before the groups, and GenRecordLabelsForGroups runs when both are there. The charts
// are made last, once the world has its musicians.
void MusicianManager::InitGenerate() {
    GenerateRecordLabels();
    GeneratePlatformDynamicDict();

    GenerateDynamicData();

    GenerateRandomGroupsAndMusicians();

    GenRecordLabelsForGroups();
    GenerateTopSongsAllTime();
    GenerateTopSongsOfYear();
}

// Does nothing outside the career, even if a record is still kept. This check also keeps
// SafeGetMusicianData from making a replacement record for someone who is no musician.
void MusicianManager::Advance() {
    if (!IsMusician(Life())) return;
    MusicianData& musician = SafeGetMusicianData();
    StartAfresh(musician);

    HandleUpcomingPerformances();
    HandleUpcomingTours();

    GenerateYearlyAwards();
    CheckAwardNominations();

    SongsAndAlbumsAdvance();
    CheckCertifications();
    AdvanceTopSongsAllTime();
    HandlePlayerSongsInTopChartsAllTime();

    GenerateDynamicData();
    // Must stay ahead of GenerateTopSongsOfYear, because it reads topSongsYear as the chart of the
    // year that is ending.
    HandleYearEndAchievements(musician);

    GenerateTopSongsOfYear();
}

// The help is marked as viewed before it opens, so it comes up on the first visit alone. Without a
// record the tab has no panel to update, and leads to the way into the career instead.
void MusicianManager::UpdateTab() {
    if (engine::Preferences::GetInt(ZtUtils::PREF_HELP_VIEWED_MUSICIAN) == 0) {
        engine::Preferences::SetInt(ZtUtils::PREF_HELP_VIEWED_MUSICIAN, 1);
        Telling::Modals().CreateHelpModal(HelpModalType::MUSICIAN);
    }
    if (Life().musicianData) return MusicianPanel::Get().UpdateTab();
    TabManager::instance->CloseAllPanels();
    BecomeMusician();
}
