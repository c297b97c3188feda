/*
 * Follows the player's band from joining or founding it to leaving, disbanding or dying, mostly by
 * pressing the buttons a player would press. The fixture makes invitations succeed, so chance
 * plays a part only where a test turns that switch off. Group() and Member() look up the current
 * objects at each call, which matters because a death, a breakup or a restart can change what they
 * find. Several tests check that one person or band is the same object everywhere: in the group,
 * among the famous and in the player's own life.
 */
#include "MusicTest.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/charts/Covers.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/groups/FamousMusicians.h"
#include "careers/music/groups/GroupModals.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/playtest/Repertoire.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Features.h"
#include "careers/music/songs/Songs.h"
#include "core/GameController.h"
#include "life/fame/FamousPerson.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"

#include <set>

using namespace MusicianUtils;

namespace {

struct Band : MusicTest {
    // Applies to each test unless it switches it off again. Those about refusals do so after they
    // have formed or before they ask.
    Band() { Switches().inviteAlwaysAccept = true; }

    static std::shared_ptr<MusicGroup> Group() { return Musician().group; }
    // With false the list includes the dead, with true it has only the living. This therefore
    // still finds a member who has died, but it throws when the group has nobody besides the
    // player.
    static std::shared_ptr<Person> Member() { return Group()->GetMembersDataList(false).at(0); }
    static SocialManager& Social() { return *SocialManager::instance; }

    void OpenGroups() {
        OpenPage("Career");
        player.Press("groupIconBtn");
    }
    // The least famous come first.
    void Join(int row = 0) {
        OpenGroups();
        player.Press("Join Group");
        // Eighteen bands are offered at first, so row 17 is the last and most famous one, and row
        // 0 the least known.
        player.Press("listAdapter." + std::to_string(row) + ".selectBtn");
        player.AnswerAll();
    }
    void Leave(const std::string& loss = "") {
        OpenGroups();
        player.Press("leaveBtn");
        // What would be lost is named in the question, so it must be read before the answer is
        // given.
        EXPECT_THAT(player.Reads(), testing::HasSubstr(loss));
        player.Press("Leave");
        player.Press("Okay");
        EXPECT_FALSE(player.HasDialog());
    }
    // The circle is the caption of the button that chooses where members come from. The first
    // person listed there is taken, so a test that wants a certain one must arrange the lists
    // beforehand.
    void FormWith(const std::string& circle) {
        OpenGroups();
        player.Press("Form Group");
        player.Type("groupNameInput", "The Crumbs");
        EXPECT_FALSE(player.TryPress("confirmBtn")) << "Nobody is a group alone.";
        player.Press("editBtn");
        player.Press(circle);
        player.Press("listAdapter.0.selectBtn");
        player.Press("Okay");
        player.Press("confirmBtn");
        player.AnswerAll();
    }
    void FormWithAFriend() {
        // Without siblings the new friend is alone in the circle and is sure to stand in the first
        // row.
        Life().siblings.clear();
        Life().friends = {SocialManager::GenerateFriend(20, 21)};
        FormWith("Friends & Family");
    }
    void OpenMember() {
        OpenGroups();
        player.Press("memberListAdapter.0.selectBtn");
    }
};

TEST_F(Band, LeavingWeakensOnlyThatBandsSongsAndComingBackDoublesNone) {
    // Written before joining, so it belongs to the player alone and must keep its mastery of 60
    // through everything below.
    const auto solo = GiveSongs(1, MusicGenre::ROCK, 50, 60).front();
    Join();
    const auto first = Group();
    // The list names the others who are alive, while the count includes the player.
    EXPECT_EQ(first->GetMemberCount(), first->GetMembersDataList(true).size() + 1) << "The player is one of them.";
    const auto song = GiveSongs(1, MusicGenre::ROCK, 50, 60).front();
    const auto album = Album::Create("Warm Bread", {song});
    Group()->albums[album->id] = album;
    // The mastery is divided by the number of members: in a band of four, 60% would become 15%.
    const double weakened = 60.0 / first->GetMemberCount();
    Leave(fmt::format("Mastery of its 1 song: 60% → {}%", ZtUtils::Round(weakened)));
    EXPECT_EQ(song->mastery, weakened);
    EXPECT_TRUE(song->IsPlayerSong());
    EXPECT_EQ(Musician().FindAlbum(album->id), album);

    Join();
    // It has to be the same object, not a new band of the same name, for the songs to be matched
    // with it.
    ASSERT_EQ(Group(), first);
    EXPECT_EQ(Musician().GetReleasedSongsCount(), 2);
    Leave();
    // Leaving a second time must not divide again: in the example of four members, 15% stays 15%
    // and does not sink to 3.75%.
    EXPECT_EQ(song->mastery, weakened);
    EXPECT_EQ(solo->mastery, 60);
}

TEST_F(Band, LeavingKeepsBothItsCoverOfAHitAndThePlayersOwn) {
    const auto hit = Musician().topSongsAllTime.at(0);
    // The player's own cover is fully mastered and the band's only half. If leaving weakened or
    // replaced the wrong one, the best mastery left would no longer be 100.
    CreateCover(*hit, false)->mastery = 100;
    Join();
    CreateCover(*hit, true)->mastery = 50;
    Leave();
    ASSERT_EQ(Musician().GetCoverSongsCount(), 2);
    EXPECT_EQ(std::ranges::max(Musician().GetAllCoverSongs(), {}, &Song::mastery)->mastery, 100);
}

TEST_F(Band, TheHitsOfAFamousOneAreThePlayersWhileTheyAreInIt) {
    Join(17);
    const auto hits = [] {
        return std::ranges::count(Musician().topSongsAllTime, Group()->id, [](const auto& s) { return s->artistId; });
    };
    // An assertion, because the search in the next line is dereferenced without a check.
    ASSERT_GT(hits(), 0);
    const auto hit = *std::ranges::find(Musician().topSongsAllTime, Group()->id, &Song::artistId);
    // With so many plays, and the chart set anew to sort it, the hit stands first. The Charts page
    // is tested by pressing its first row.
    hit->npcNumPlays = 20e9;
    Musician().SetTopSongsAllTime(Musician().topSongsAllTime);
    // Asks in two places, the list of songs to cover and the button in the chart, and expects them
    // to agree before it gives the answer.
    const auto mayCover = [&] {
        ShowListOfCoverableSongs(true);
        // The list was opened by a call and not by a press, so the screen has to catch up before
        // it is read.
        engine::Settle();
        const bool isListed = ZtUtils::Contains(player.Reads(), hit->name);
        player.AnswerAll();
        OpenPage("Charts");
        EXPECT_EQ(player.TryPress("listAdapter.0.selectBtn"), isListed);
        player.AnswerAll();
        return isListed;
    };
    EXPECT_FALSE(mayCover());
    player.Age();
    // The band's hits count for the player's achievement as long as the player is a member.
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::SONG_ALL_TIME), hits());
    EXPECT_THAT(Diary(), testing::Not(testing::HasSubstr("all-time top charts"))) << "It is no news.";
    Leave();
    EXPECT_TRUE(mayCover());
}

TEST_F(Band, SaysWhatABookedShowLosesWithItsStars) {
    Join(17);
    const auto star = std::ranges::max(Group()->GetMembersDataList(false), {}, &Person::fame);
    EXPECT_EQ(GetLostFameString() + GetLostFameString(star->id), "") << "Nothing is booked.";
    const auto show = std::make_shared<MusicPerformance>();
    // An entry among the performances is enough for a show to count as booked. Before this there
    // was nothing to lose, and no warning.
    Musician().performances[show->id] = show;
    const auto said = [](int before, int left) { return fmt::format("Fame on stage: {} → {}", before, left); };

    const int before = GetPerformingFameLevel();
    // The star gets the full level and the others 5, so the level on stage can come from the star
    // alone. Without the star it drops to 5, and without the band to 0.
    for (const auto& member : Group()->GetMembersDataList(false))
        Group()->membersMap.at(member->id).fameLevel = member == star ? before : 5;
    EXPECT_EQ(ui::PlainText(GetLostFameString(star->id)), "\n" + said(before, 5));
    Leave(said(before, 0));
    EXPECT_EQ(GetPerformingFameLevel(), 0);
}

TEST_F(Band, TakesBrothersAndSistersFromSixteenOn) {
    Life().friends.clear();
    // One on each side of the limit. Only the sister of 16 may be offered, so she must be the one
    // in the first row.
    Life().siblings = {Sibling::Create(Gender::male, 15, true), Sibling::Create(Gender::female, 16, true)};
    FormWith("Friends & Family");
    EXPECT_THAT(Group()->GetMembersDataList(true), testing::ElementsAre(Life().siblings[1]));
}

TEST_F(Band, KeepsItsStarsWhenTheWorldIsMadeAnew) {
    Join(17);
    const auto stars = Group()->GetMembersDataList(true);
    // Making the famous anew must leave out those in the player's band. The comparison is by
    // pointer, so people with equal values would not do.
    GenerateFamousMusiciansAndGroups(true);
    EXPECT_EQ(Group()->GetMembersDataList(true), stars);
}

TEST_F(Band, FollowsWhatThePlayerLearnsAloneAndSharesTheirFame) {
    FormWithAFriend();
    // The player's experience is part of the band's, and with a single friend beside it, it is
    // enough to decide the genre.
    GainSkillExpForGenre(MusicGenre::JAZZ, 5000);
    EXPECT_EQ(Group()->genre, MusicGenre::JAZZ);
    GiveFameLevel(12);
    // The friend is unknown, so the level on stage is the player's own.
    EXPECT_EQ(GetPerformingFameLevel(), 12);
}

TEST_F(Band, ThatIsFamousIsTooProudForAnybodyToBeSureOfIt) {
    // Even with this much experience in every skill, a famous band stays below 99%, while the
    // others reach it.
    for (const MusicSkillType skill : ZtUtils::GetKeys(GetPlayerMusicSkillMap())) GainSkillExp(skill, 1e9);
    for (const auto& [id, group] : Musician().generatedGroups)
        EXPECT_EQ(CalcPlayerGroupJoinSuccessRate(*group) < 99, group->isFamous) << group->name;
}

TEST_F(Band, AFamousOneThatTheParentDiedInIsUnknownToTheHeir) {
    Join(17);
    ASSERT_TRUE(Group()->isFamous);
    // Copied now, because the new life has another musician, and Group() would no longer find the
    // parent's band.
    const std::string name = Group()->name;
    const auto child = Life().children.emplace_back(Child::Create(Gender::male, nullptr, false, 0));
    Life().isDead = true;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*child, 5));
    // The heir finds the band among the former ones, and exactly once, though the parent was in it
    // and it was famous.
    const auto former = ZtUtils::GetValues(Life().previousFamousMusicGroups);
    EXPECT_EQ(std::ranges::count(former, name, &MusicGroup::name), 1);
}

TEST_F(Band, AFamousOneReturnsToTheWorldWhenThePlayerRetires) {
    Join(17);
    // Kept, since after retirement there is no Group() to ask.
    const Guid id = Group()->id;
    ASSERT_TRUE(Group()->isFamous);
    // While the player is a member, the band is not listed among the famous of the world. It
    // returns there on retirement.
    EXPECT_FALSE(Life().famousMusicGroups.contains(id));
    EXPECT_TRUE(AchievementManager::IsCompleted(AchievementUtils::MusicAchievement::JOIN_FAMOUS_GROUP));
    Restart();
    // Loading must join the two references to one object again. Two copies would drift apart with
    // the first change.
    EXPECT_EQ(Group(), Musician().generatedGroups.at(id));

    LeaveMusic();
    // Back among the famous, it must no longer be marked as the player's, or it would be treated
    // as if the player were still in it.
    EXPECT_FALSE(Life().famousMusicGroups.at(id)->isPlayerGroup);
}

TEST_F(Band, ThatHasSaidNoCanBeAskedAgainNextYear) {
    Switches().inviteAlwaysAccept = false;
    // Opens the list just to count its rows and closes it without asking anybody.
    const auto countOffers = [&] {
        OpenGroups();
        player.Press("Join Group");
        const int count = dynamic_cast<ui::List&>(*player.Look("listAdapter")).Count();
        player.Press("closeBtn");
        return count;
    };
    Join(17);
    if (Group()) GTEST_SKIP() << "One time in a hundred, the stars say yes.";
    // The band that refused is missing from the eighteen for the rest of the year.
    EXPECT_EQ(countOffers(), 17);
    player.Age();
    EXPECT_EQ(countOffers(), 18);
}

TEST_F(Band, PromisesAnotherChanceOnlyWithThoseWhoWillStillBeThere) {
    FormWithAFriend();
    Switches().inviteAlwaysAccept = false;
    OpenGroups();
    std::string answer;
    // Runs until somebody refuses. Who says yes becomes a member and leaves the list, so the first
    // row is then the stranger added in the next round.
    for (Patience patience; answer.find("ask again next year") == answer.npos; patience.Wane()) {
        const auto stranger = Life().friends.emplace_back(SocialManager::GenerateFriend(20, 21));
        stranger->closeness = 0;  // Two such in a hundred say yes.
        for (const char* press : {"recruitBtn", "Friends & Family", "listAdapter.0.selectBtn"}) player.Press(press);
        answer = player.Reads();
        player.Press("Okay");
    }
    // Nobody but the last one asked has refused, whoever may have joined before.
    EXPECT_THAT(Musician().rejectedMusiciansList, testing::ElementsAre(Life().friends.back()->id));
    // The chance of 0 forces a refusal. This musician belongs to a list that changes with the
    // year, so no second chance may be promised, unlike to a friend.
    HandleGroupRecruitResult(*Group(), Musician().generatedRandomMusicians.at(0), 0);
    engine::Settle();
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Next year brings other musicians"));
}

TEST_F(Band, TakesTenAtMostAndIsOfferedNobodyTwice) {
    FormWith("Other Musicians");
    const auto& offered = Musician().recruitableMusicians;
    // Eighteen less the one who has just joined. A set of pointers drops doubles, so 17 means that
    // nobody is in the list twice.
    EXPECT_EQ(std::set(offered.begin(), offered.end()).size(), 17);
    // Makes whoever is recruited famous enough for the achievement at the end.
    for (const auto& musician : offered) musician->fame = 20;
    const auto skills = Group()->combinedSkillExpMap;
    OpenGroups();
    // The player and the first member are two, and eight more make ten. The next attempt is
    // stopped before a list is shown.
    for (int i = 0; i < 8; i++) {
        player.Press("recruitBtn");
        player.Press("Other Musicians");
        player.Press("listAdapter.0.selectBtn");
        player.Press("Okay");
    }
    player.Press("recruitBtn");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Full Group"));
    EXPECT_EQ(Group()->GetMemberCount(), 10);
    EXPECT_NE(ZtUtils::GetValues(Group()->combinedSkillExpMap), ZtUtils::GetValues(skills));
    EXPECT_TRUE(AchievementManager::IsCompleted(AchievementUtils::MusicAchievement::FAMOUS_PEOPLE_IN_GROUP));
}

TEST_F(Band, DisbandsWhenItsLastMemberIsKickedOut) {
    FormWithAFriend();
    // High enough that the loss of 50 can be seen in full: 80 → 30.
    Life().friends[0]->closeness = 80;
    OpenMember();
    player.Press("Kick from Group");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Closeness: -50"));
    player.Press("Kick");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("disbanded"));
    player.Press("Okay");
    EXPECT_FALSE(player.HasDialog());
    // The player alone is no group, so the group itself goes with the last member.
    EXPECT_EQ(Group(), nullptr);
    EXPECT_EQ(Life().friends[0]->closeness, 30);
}

TEST_F(Band, OnlyLivingSoloistsFromOutsideAreGuests) {
    Join(17);
    const auto star = FindMusician(Member()->id);
    // Builds the list of guests anew each time, as each step below changes who is in it.
    const auto isGuest = [&] { return ZtUtils::Contains(GetFamousMusiciansDataList(), star); };
    ASSERT_TRUE(star && Group()->isFamous);
    EXPECT_FALSE(isGuest());
    // The same holds for the famous bands that the player is not in: their members are no guests
    // either.
    for (const auto& [id, group] : Life().famousMusicGroups)
        for (const auto& member : group->GetMembersDataList(true))
            EXPECT_FALSE(ZtUtils::Contains(GetFamousMusiciansDataList(), FindMusician(member->id)));
    OpenMember();
    player.Press("Kick from Group");
    player.Press("Kick");
    player.Press("Okay");
    EXPECT_TRUE(isGuest()) << "Who was kicked plays alone again.";

    // A partner with the star's id stands for the same person, whom the player lives with and so
    // cannot book as a guest.
    const auto partner = std::make_shared<Partner>();
    partner->id = star->id;
    Life().partner = partner;
    EXPECT_FALSE(isGuest());
    Social().PartnerDeath();
    // With the partner gone from the player's life, nothing but the death itself can keep the star
    // off the list.
    Life().partner = nullptr;
    EXPECT_FALSE(isGuest()) << "The late partner is dead on stage, too.";
}

TEST_F(Band, KeepsAFriendWhoBecomesThePartnerUntilTheyPart) {
    FormWithAFriend();
    Social().confessAlwaysSucceeds = true;
    player.answers = Player::Answers::FIRST;
    Social().HandlePersonConfess(Life().friends[0]);
    player.AnswerAll();
    ASSERT_TRUE(Life().partner);
    // Becoming the partner replaces the friend in the player's life. The band must point at the
    // new object, or later changes to the partner would pass it by.
    EXPECT_EQ(Member(), Life().partner);
    Social().LeavePartner();
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Lost bandmate: " + Life().partner->GetFirstName()));
    player.Press("No");

    // Opened before the breakup, to see that a page already on the screen counts again.
    OpenGroups();
    Social().UnsatisfiedBreakup();
    EXPECT_EQ(ModalManager::instance->Find<GroupDetailsModal>()->memberCountText.Get(), "1/10");
}

TEST_F(Band, MembersGrowOlderAndStayInItWhenTheyDieUntilThePlayerMovesOn) {
    FormWith("Other Musicians");
    // Sets a known age and keeps it for the comparisons after the first and the second year.
    const int age = Member()->age = 25;
    player.Age();
    EXPECT_EQ(Member()->age, age + 1);
    EventsManager::instance->instaDieOnAge = true;
    player.Age();
    EXPECT_EQ(Member()->age, age + 2);
    ModalManager::instance->DropAllModals();
    EventsManager::instance->HandleAnotherYear();

    // A copy, because the death is expected to change the band's skills.
    const auto skills = Group()->combinedSkillExpMap;
    Social().PersonDeath(Member());
    engine::Settle();
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Your bandmate"));
    // The entry of the dead member stays until the player moves on, but it counts neither for the
    // number of members nor for the band's skills.
    EXPECT_EQ(Group()->membersMap.size(), 1);
    EXPECT_EQ(Group()->GetMemberCount(), 1) << "The dead take no share.";
    EXPECT_TRUE(Group()->GetMembersDataList(true).empty());
    EXPECT_NE(ZtUtils::GetValues(Group()->combinedSkillExpMap), ZtUtils::GetValues(skills));

    player.AnswerAll();
    // A song for a band whose only other member is dead has to be written without failing on the
    // missing partner, and is told as the player's own work.
    CreateSong({.name = "Alone", .genre = MusicGenre::ROCK, .focus = 10, .isGroup = true});
    engine::Settle();
    EXPECT_THAT(player.Reads(), testing::HasSubstr("You wrote a new"));
    player.AnswerAll();
    OpenMember();
    // The first press is the button on the member's page, the second the answer to its question.
    player.Press("Move On");
    player.Press("Move On");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("no longer officially part of"));
    EXPECT_EQ(Group()->GetMemberCount(), 1);
}

TEST_F(Band, HasRoomForStrangersFromEighteenOn) {
    // Friends and family are open at both ages. Only strangers have to wait until the player is
    // 18.
    for (const int age : {17, 18}) {
        Life().age = age;
        OpenGroups();
        EXPECT_EQ(player.Look("Join Group")->IsInteractable(), age == 18);
        player.Press("Form Group");
        player.Press("editBtn");
        EXPECT_TRUE(player.Look("Friends & Family")->IsInteractable());
        EXPECT_EQ(player.Look("Other Musicians")->IsInteractable(), age == 18);
        // Clears the half-filled form, so that the second pass starts from the page again.
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(Band, AGrownMemberIsNoDateForAPlayerUnderEighteen) {
    Join();
    Member()->closeness = Person::MAX_CLOSENESS;
    Social().confessAlwaysSucceeds = true;
    player.answers = Player::Answers::FIRST;
    for (const int age : {17, 18}) {
        Life().age = age;
        OpenMember();
        EXPECT_EQ(player.Look("Confess") != nullptr, age == 18);
        // Closes the member's page first and then that of the group.
        player.Press("closeBtn");
        player.Press("closeBtn");
        // The call goes past the hidden button, so the age has to be checked behind it as well.
        // Success is certain here, which leaves the age as the one thing that can prevent it.
        Social().HandlePersonConfess(Member());
        player.AnswerAll();
        EXPECT_EQ(Life().partner != nullptr, age == 18);
    }
    EXPECT_EQ(Member(), Life().partner);
}

}  // namespace
