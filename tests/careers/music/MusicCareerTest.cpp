/*
 * Plays a musician's career from its start to its end and checks what each step does to money,
 * focus, skills, songs and the diary. A test usually sets the state it needs directly on the live
 * objects, acts through the buttons a player would press, and then compares both the text on
 * screen and the state behind it. Dialogs stay open until they are answered, so texts are read
 * before AnswerAll and pages are opened after it. Where a result has to survive saving, the game
 * is restarted before the check. The last test uses the plain career fixture, because it needs a
 * life without musician data.
 */
#include "careers/music/Focus.h"
#include "careers/music/MusicTest.h"
#include "careers/music/MusicianManager.h"
#include "careers/music/charts/Charts.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/practice/Practice.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/tours/MusicTour.h"
#include "core/SecureGameData.h"
#include "core/death/Obituary.h"
#include "life/activities/misc/MiscManager.h"
#include "life/people/friends/Friend.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/SpecialCareers.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/EventType.h"
#include "ui/AudioUtils.h"

#include <gmock/gmock.h>

using namespace MusicianUtils;
using namespace testing;

namespace {

// Exp returns a reference into the live skill map, so tests both read experience and assign it
// through the same call.
struct MusicCareer : MusicTest {
    static double& Exp(MusicSkillType skill) { return GetPlayerMusicSkillMap()[skill]; }
};

using MusicLessons = CareerTest;

}  // namespace

TEST_F(MusicCareer, BeginsIsRenamedAndEnds) {
    EXPECT_THAT(Diary(), HasSubstr("I am now a musician performing under the name Night Oven!"));
    EXPECT_EQ(Life().GetJobTitle(), "Novice Guitarist");

    player.Press("editBtn");
    // A name made only of spaces must leave the Change button unusable.
    player.Type("nameInput", "   ");
    EXPECT_FALSE(player.TryPress("Change"));
    player.Type("nameInput", "Day Kettle");
    // Picks a logo that is sure to differ from the current one: 3, or 4 if the musician already
    // has 3. The picture labels count from one, so avatar 3 is chosen as "Picture 4".
    const int logo = Musician().avatarID == 3 ? 4 : 3;
    player.Press("Choose Logo");
    player.Press("Picture " + std::to_string(logo + 1));
    player.Press("Change");
    Restart();
    EXPECT_EQ(Musician().stageName, "Day Kettle");
    EXPECT_EQ(Musician().avatarID, logo);
    OpenPage("Career");
    // Confirming the dialog without touching anything must keep the logo picked earlier, not put
    // back a default.
    player.Press("editBtn");
    player.Press("Change");
    EXPECT_EQ(Musician().avatarID, logo);

    player.Age(2);
    EXPECT_THAT(Obituary::Of(Life(), {}).text, HasSubstr("a musician known as <b>Day Kettle</b>"));
    AddSingle("Crumbs", 50)->platformPlaysMap[MusicPlatform::TIDAL] = 1.2e6;
    // The label is set so that the warning about ending the career has both a song and a record
    // deal to name.
    Musician().recordLabel = Musician().generatedRecordLabels.front();
    OpenPage("Career");
    EXPECT_THAT(player.Reads(), HasSubstr("1.2m"));
    player.Press("actionBtn");
    player.Press("End\nCareer");
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("You lose your 1 song and record deal for good"), HasSubstr("/yr")));
    player.Press("End");
    Restart();
    // Leaving has to clear both the career and its data, and the restart shows that this was
    // saved. The obituary still knows the stage name and the two years aged above.
    EXPECT_FALSE(Life().InT2Career() || Life().musicianData);
    EXPECT_THAT(Obituary::Of(Life(), {}).text,
                HasSubstr("You ended your musical career as <b>Day Kettle</b> after <b>2 years</b>"));
}

TEST_F(MusicCareer, HasStoriesOfItsOwnOnceASongIsOut) {
    // Without a released song only general events are picked; one single is enough to turn the
    // pick over to musician events alone.
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::GENERAL));
    AddSingle("Crumbs", 50);
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::MUSICIAN));
}

TEST_F(MusicCareer, FindsVenuesAroundTheCornerAfterAnEmigration) {
    MiscManager::ActuallyEmigrate("Peru", false);
    // Venues were generated before the move, so those of the lowest tier must now count as local
    // to the new country.
    for (const auto& venue : Musician().generatedVenues)
        if (venue->tier == 0) EXPECT_FALSE(venue->IsAbroad()) << venue->name;
}

TEST_F(MusicCareer, PaysForAToursFirstHalfWhenItEndsBeforeTheSecond) {
    const auto tour = Musician().tours.emplace_back(std::make_shared<MusicTour>());
    // One show goes into each list, which makes a tour that is under way: one performed, one still
    // to come.
    for (auto* shows : {&tour->performedPerformances, &tour->upcomingPerformances})
        shows->push_back(std::make_shared<MusicPerformance>());
    tour->totalEarnings = 5000;
    tour->totalFollowerChange = 2'500'000;
    const double before = Life().money;
    SpecialCareers::Leave();
    // Leaving pays out exactly the 5000 earned so far, and the diary tells of the cancellation and
    // the followers won.
    EXPECT_EQ(Life().money, before + 5000);
    EXPECT_THAT(Diary(), AllOf(HasSubstr("I have canceled"), HasSubstr("Followers: +2.5m")));
}

TEST_F(MusicCareer, APreferredGenreGivesOneHeadStartAndItsMusic) {
    InitMusician(0, "Ada", MusicGenre::JAZZ);
    const MusicSkillExpMap first = GetPlayerMusicSkillMap();
    // Every skill the genre uses starts with at least 162 and less than 336 experience.
    for (const MusicSkillType skill : GetGenreData(MusicGenre::JAZZ).skills)
        EXPECT_THAT(first.at(skill), AllOf(Ge(162), Lt(336)));
    EXPECT_EQ(AudioUtils::GetBgmType(AudioUtils::SituationOf(Life())), BGMType::musician_bgm_jazz);

    // Starting again with another genre must leave the whole skill map as it was, since the head
    // start is given once in a life.
    InitMusician(0, "Ada", MusicGenre::ROCK);
    EXPECT_EQ(GetPlayerMusicSkillMap(), first);
}

TEST_F(MusicCareer, OnlyAPreferredGenreThatIsOpenIsOfferedAndOnlyOnce) {
    Account().ownedItems[LPItemType::MUSICIAN_PREFERRED_GENRE] = true;
    // The stored choice is a genre this account has not unlocked, so the dropdown must fall back
    // to an open one.
    MusicianManager::instance->chosenPreferredGenre = int(MusicGenre::NEWAGE);
    for (const bool wasUsed : {false, true}) {
        Life().prodigyBoostUsed = wasUsed;
        BecomeMusician();
        engine::Settle();
        // The cast gives null when there is no such dropdown, so null stands for "not offered",
        // which is expected once the boost has been used.
        const auto choice = dynamic_cast<ui::Choice*>(player.Look("musicTypeDropdown"));
        EXPECT_EQ(choice == nullptr, wasUsed);
        if (choice) EXPECT_EQ(choice->GetText(), "Idol") << "The last that needs no purchase.";
        // The entry dialog is dropped so that the second pass does not find the first one's
        // dropdown.
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(MusicCareer, FocusGrowsByUseAndComesBackEachYear) {
    Musician().focus = 5;
    Musician().focusMax = 60;
    // Only 5 of the 10 asked for are left, so focus stops at 0 instead of going to -5. The return
    // value is the growth of the maximum, here 1 or 2.
    EXPECT_THAT(UseFocus(10), AllOf(Ge(1), Le(2)));
    EXPECT_EQ(Musician().focus, 0);
    EXPECT_FALSE(CheckFocus(1, false));

    // At the cap there is no more growth, even when all focus is used at once.
    Musician().focus = Musician().focusMax = FOCUS_MAX;
    EXPECT_EQ(UseFocus(100), 0);
    player.Age();
    EXPECT_EQ(Musician().focus, FOCUS_MAX);
}

TEST_F(MusicCareer, ABirthdayRenewsTheWorldOfMusicAndLooksBackOnTheYear) {
    using namespace AchievementUtils;
    Switches().disableAwardCeremony = true;
    const auto worldsHit = Musician().topSongsAllTime.back();
    // The number is copied because the birthday raises the plays on the same song object.
    const double worldsPlays = worldsHit->npcNumPlays;
    const auto hit = AddSingle("Your Last Train", 100);
    // With 1.6 times the plays of a song on the all-time list, the single has enough to enter that
    // list as well as the yearly one.
    hit->platformPlaysMap[MusicPlatform::TIDAL] = 1.6 * worldsPlays;
    HandlePlayerSongInTopChartsYearly(hit);
    Musician().generatedRecordLabels[0]->attemptedThisYear = true;
    // The old venue and gig are kept here so that the new lists can be searched for these very
    // objects.
    const auto venue = Musician().generatedVenues[0];
    const auto gig = Musician().generatedGigs[0];
    const double studioCost = GetStudioThisYear(MusicStudioType::MEGA).cost;
    player.Age();

    EXPECT_EQ(hit->timesNominated, 1);
    EXPECT_TRUE(hit->certification);
    for (const char* goal : {TOTAL_ANNUAL_TOP_SONGS, CONSECUTIVE_TOP_SONGS, SONG_ALL_TIME})
        EXPECT_EQ(AchievementManager::GetProgress(goal), 1) << goal;
    // The yearly chart starts afresh, so last year's hit is gone from it, while its nomination and
    // certification stay with the song.
    EXPECT_THAT(Musician().topSongsYear, Not(Contains(hit)));
    EXPECT_GT(worldsHit->npcNumPlays, worldsPlays);
    EXPECT_FALSE(Musician().generatedRecordLabels[0]->attemptedThisYear);
    EXPECT_THAT(Musician().generatedVenues, Not(Contains(venue)));
    EXPECT_THAT(Musician().generatedGigs, AllOf(SizeIs(10), Not(Contains(gig))));
    EXPECT_NE(GetStudioThisYear(MusicStudioType::MEGA).cost, studioCost);
}

TEST_F(MusicCareer, TheThirdRefillOfAYearIsTheLast) {
    Account().lifePoints = 100;
    // Looks the button up on each call, because the page is opened again between refills. An empty
    // text means that nothing stands in the way of pressing it.
    const auto need = [&] { return player.Look("refillBtn")->GetNeed(); };
    for (int refill = 0; refill < 3; refill++) {
        EXPECT_EQ(need(), "");
        // Focus is lowered before each purchase, so that the refill has something to restore.
        Musician().focus = 1;
        OpenPage("Records");
        for (const char* button : {"refillBtn", "Buy", "Great!"}) player.Press(button);
        EXPECT_EQ(Musician().focus, Musician().focusMax);
    }
    EXPECT_EQ(need(), "Next year");
    player.Age();
    player.AnswerAll();
    OpenPage("Records");
    EXPECT_EQ(need(), "");
}

TEST_F(MusicCareer, ALessonIsPaidAndLearnedBeforeItIsTold) {
    Exp(MusicSkillType::SINGING) = 120;
    const double money = Life().money;
    const int focus = Musician().focus;
    player.Press("actionBtn");
    player.Press("Take\nLesson");
    player.Press("studioListObj.selectBtn");
    EXPECT_FALSE(player.TryPress("Bigger Studio"));
    player.Press("Dimly Lit Studio");
    player.Press("Take Lesson");

    // The game restarts while the result is still unanswered. Price, focus and experience must
    // therefore have been saved before the message was shown.
    Restart();
    EXPECT_EQ(Life().money, money - GetStudioThisYear(MusicStudioType::SMALL).cost);
    EXPECT_EQ(Musician().focus, focus - 10);
    // From 120, one lesson in the small studio leads to between 150 and 182.
    EXPECT_THAT(Exp(MusicSkillType::SINGING) - 120, AllOf(Ge(30), Le(62)));
    EXPECT_THAT(Diary(), HasSubstr("My Singing skill has reached level"));

    // With the skill at its maximum the lesson is refused and costs nothing.
    Exp(MusicSkillType::SINGING) = 1e6;
    const double left = Life().money;
    OpenPage("Career");
    for (const char* press : {"actionBtn", "Take\nLesson", "Take Lesson"}) player.Press(press);
    EXPECT_THAT(player.Reads(), HasSubstr("maxed out your Singing skills"));
    EXPECT_EQ(Life().money, left);
}

TEST_F(MusicCareer, PracticeMastersOnlyWhatIsNotTooHard) {
    // A fixed price and multiplier make the expected numbers below exact.
    Musician().studioDynamicDict[MusicStudioType::TINY] = {.cost = 100, .multiplier = 0.5};
    for (const MusicSkillType skill : GetGenreData(MusicGenre::ROCK).skills) Exp(skill) = GetSkillExpReqForLevel(4);

    // With all skills at level 4, a song of quality 50 gains 2.5 mastery and one of quality 100
    // gains none. Both sessions cost 100 and still train the skills.
    for (const auto& [quality, mastery] : {std::pair(50, 2.5), {100, 0.0}}) {
        const auto song = AddSingle("Your Last Train", quality);
        const double money = Life().money, exp = Exp(MusicSkillType::BASS);
        PracticeSong(song);
        engine::Settle();
        // The notice must be there before the player confirms, and only for the song that is too
        // hard.
        EXPECT_EQ(player.Reads().find("trains only your skills") != std::string::npos, mastery == 0);
        player.Press("Practice");
        EXPECT_DOUBLE_EQ(song->mastery, mastery);
        EXPECT_EQ(Life().money, money - 100);
        EXPECT_GT(Exp(MusicSkillType::BASS), exp);
        player.AnswerAll();
    }
    EXPECT_THAT(Diary(), HasSubstr("practiced Your Last Train for a while. My song mastery has improved by 2.5%"));
}

TEST_F(MusicCareer, AGroupLessonIsPaidForAllAndTeachesThoseWhoCome) {
    const auto group = Musician().group = MusicGroup::Create("The Kettles", MusicGenre::ROCK, true);
    for (int i = 0; i < 2; i++) {
        const auto mate = Life().friends.emplace_back(Friend::Create(Gender::any, 20, 30, 20));
        mate->closeness = 45;
        group->AddMember({.id = mate->id, .name = mate->GetFullName()}, true);
    }
    Musician().studioDynamicDict[MusicStudioType::TINY] = {.cost = 100, .multiplier = 0.5};
    const double money = Life().money;
    player.Press("actionBtn");
    player.Press("Take\nLesson");
    player.Press("With Group");
    player.Press("listAdapter.0.selectBtn");
    player.Press("Confirm");
    // The price covers the player and both mates, 3 times 100, although only one mate was picked
    // to come.
    EXPECT_THAT(player.Reads(), HasSubstr("$300"));
    player.Press("Take Lesson");

    EXPECT_THAT(player.Reads(), HasSubstr("50% more effective"));
    EXPECT_EQ(Life().money, money - 300);
    const auto mates = group->GetMembersDataList(true);
    EXPECT_GT(Exp(MusicSkillType::GUITAR), 16);
    // The mate who came learns as much as the player, and the one who stayed away learns nothing.
    EXPECT_EQ(GetPersonMusicSkillMap(*mates[0]).at(MusicSkillType::GUITAR), Exp(MusicSkillType::GUITAR));
    EXPECT_EQ(GetPersonMusicSkillMap(*mates[1]).at(MusicSkillType::GUITAR), 0);

    // A practice is paid by those who come.
    player.AnswerAll();
    const auto song = AddSingle("Your Last Train", 1);
    song->isGroup = true;
    // This session costs 200. With 199 neither money nor focus may change; with 200 the money
    // falls to 0 and the 20 focus set on the slider are used.
    for (const double money : {199, 200}) {
        Life().money = money;
        const int focus = Musician().focus;
        PracticeSong(song);
        engine::Settle();
        for (const char* press : {"listAdapter.0.selectBtn", "listAdapter.1.selectBtn", "Confirm"}) player.Press(press);
        player.Choose("focusSlider", "20");
        player.Press("Practice");
        player.AnswerAll();
        EXPECT_EQ(Life().money, money == 200 ? 0 : money);
        EXPECT_EQ(Musician().focus, money == 200 ? focus - 20 : focus);
    }

    // And it practises what it plays together.
    Musician().releasedSongs.clear();
    // The player's own list is empty now, so the song can only be offered from the group's
    // releases.
    group->releasedSongs[song->id] = song;
    PracticeSong({});
    engine::Settle();
    for (const char* press : {"With Group", "listAdapter.0.selectBtn", "Confirm", "songBtn"}) player.Press(press);
    EXPECT_THAT(player.Reads(), HasSubstr("Your Last Train"));
}

TEST_F(MusicLessons, AreOpenToAnybodyWhoCanPay) {
    // Returns the total Banjo experience, not the gain, so the refused lesson has to be tried
    // before the paid one.
    const auto takeLesson = [this](double money) {
        Life().money = money;
        player.Press("Banjo");
        player.Press("Take Lesson");
        player.AnswerAll();
        return GetPlayerMusicSkillMap().at(MusicSkillType::BANJO);
    };
    player.Press("Hobby");
    player.Choose("tabButtons", "Community");
    player.Press("Music Lessons");

    EXPECT_EQ(takeLesson(499), 0);
    EXPECT_THAT(takeLesson(2000), AllOf(Ge(11), Le(19)));
    // At least 1 and at most 1500 of the 2000 are left, so the lesson cost between 500 and 1999,
    // which is why 499 was too little.
    EXPECT_THAT(Life().money, AllOf(Ge(1), Le(1500)));
    GetPlayerMusicSkillMap()[MusicSkillType::BANJO] = 1e6;
    player.Press("Banjo");
    EXPECT_THAT(player.Reads(), HasSubstr("maxed out your Banjo skills"));
    // Lessons fill the skill map without making the player a musician.
    EXPECT_FALSE(Life().musicianData);
}
