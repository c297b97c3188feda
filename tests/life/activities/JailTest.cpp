/*
 * Arrests, sentences and prison life, from the question at the arrest to release or escape. Arrest
 * goes through that question and gives the dialogs that follow the answer, while Sentence skips it
 * and imposes a fixed number of years. Tests then age the player, use the prison page or call the
 * manager, and look at the life, the diary and achievement progress. Several repeat a random
 * outcome until it comes, and must first undo what the last round left behind, because somebody in
 * jail isn't arrested again and an old conviction lengthens the next sentence.
 */
#include "core/EventsManager.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/CareerManager.h"
#include "life/people/FamilyTest.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "save/SaveMessages.h"
#include "staticdata/DatabaseHelper.h"

namespace {

struct Jail : LifeFixture {
    Jail() {
        SetAge(30);
        // Neither a random death nor a general event may cut into the years that the tests let
        // pass.
        EventsManager::instance->disableRandomDeath = EventsManager::instance->disableGeneralEvents = true;
    }

    static JailManager& Police() { return *JailManager::instance; }
    std::vector<std::string> Arrest(const std::string& answer) {
        Police().StartJailFlow(JailManager::ASSAULT);
        // The question has to be on screen before it can be answered.
        engine::Settle();
        player.Press(answer);
        return DialogTexts();
    }
    // For tests that need an exact length, since an arrest for assault draws 1 to 3 years.
    static std::vector<std::string> Sentence(int years) {
        Police().GiveSentence(JailManager::ASSAULT, "Assault", years, "So it went.");
        return DialogTexts();
    }
};

TEST_F(Jail, EndsAllThatItShouldAndGivesTheTabsBackOnRelease) {
    GameData& life = Life();
    CareerManager::instance->SetJob(std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), 0)));
    life.enrolledEduID = "3_1";
    // One of each kind of tie that prison cuts. The third dialog must list them all in a single
    // sentence.
    life.extraClasses[2] = life.studyingHarder = life.joinedGym = life.givingCharity = true;
    EXPECT_THAT(Sentence(2), ElementsAre(HasSubstr("2-year sentence"), HasSubstr("Fired"),
                                         HasSubstr("ended your studies in Business, circus training, gym membership "
                                                   "and donations")));
    EXPECT_FALSE(life.currJob || EduUtils::IsInSchool(life) || life.extraClasses[2] || life.studyingHarder ||
                 life.joinedGym || life.givingCharity);
    EXPECT_THAT(life.obitDataList, testing::SizeIs(1));

    Restart();
    // The fixture set these before the restart, so they are set again for the years that follow.
    EventsManager::instance->disableRandomDeath = EventsManager::instance->disableGeneralEvents = true;
    EXPECT_FALSE(player.TryPress("School"));
    player.Press("Career");
    EXPECT_TRUE(player.Look("suicideBtn"));
    player.Press("About me");
    for (const char* way : {"viewTraitsBtn", "viewSkillsBtn", "hospitalBtn"}) EXPECT_FALSE(player.TryPress(way)) << way;
    player.Press("closeBtn");
    // Two years take two birthdays: the first leaves one to serve, the second releases.
    player.Age();
    EXPECT_THAT(player.Reads(), HasSubstr("1 Year"));
    player.Age();
    EXPECT_THAT(Diary(), HasSubstr("released from prison after serving my 2-year sentence"));
    EXPECT_FALSE(player.Look("riotBtn"));
    player.Press("Career");
    EXPECT_TRUE(player.Look("findJobBtn"));
    EXPECT_TRUE(player.TryPress("School"));
    // JAIL_SENTENCE follows the length of the two-year sentence, while the others count one event
    // each.
    for (const auto& [goal, progress] : {std::pair{AchievementUtils::JAIL, 1},
                                         {AchievementUtils::JAIL_SENTENCE, 2},
                                         {AchievementUtils::FIRED, 1},
                                         {AchievementUtils::JAIL_COMPLETE, 1}})
        EXPECT_EQ(AchievementManager::GetProgress(goal), progress) << goal;
}

TEST_F(Jail, EveryWarningNamesAllThatPrisonTakes) {
    // The risk goes into the short description and the warning, a regular expression, into the
    // question at the arrest. The four rows cover each mix of job and studies, as the commas and
    // the "and" change with them.
    const struct {
        bool hasJob;
        const char *studies, *risk, *warning;
    } cases[] = {{false, "", "", "take up to 20 happiness"},
                 {true, "", " and your job", "take your \\$.*/yr job at .* and up to 20"},
                 {false, "3_1", " and your studies", "take your studies and up to 20"},
                 {true, "3_1", ", your job and your studies", "job at .*, your studies and"}};
    GameData& life = Life();
    for (const auto& [hasJob, studies, risk, warning] : cases) {
        if (hasJob)
            CareerManager::instance->SetJob(std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), 0)));
        life.enrolledEduID = studies;
        life.stats[Stat::happiness] = 100;
        // Each round convicts for the same crime, and without this the next would name more than 1
        // to 3 years.
        life.crimeHistory.clear();
        EXPECT_EQ(JailManager::DescribeSentence(JailManager::ASSAULT),
                  fmt::format("1 to 3 years{}. Can cost 20 happiness", risk));

        Police().StartJailFlow(JailManager::ASSAULT);
        engine::Settle();
        EXPECT_THAT(player.Reads(), testing::ContainsRegex(warning));
        player.Press("Go Peacefully");
        DialogTexts();
        EXPECT_TRUE(life.isJailed && !life.currJob && !EduUtils::IsInSchool(life));
        EXPECT_THAT(life.yearsSentenced, testing::AllOf(testing::Ge(1), testing::Le(3)));
        // From 100, so something is always lost, but no more than the 20 that were announced.
        EXPECT_THAT(life.stats[Stat::happiness], testing::AllOf(testing::Ge(80), testing::Lt(100)));
        // Ends the stay, or the next round's arrest wouldn't begin.
        Police().LeaveJail(false);
        DialogTexts();
    }
}

TEST_F(Jail, TheSameCrimeAgainAddsTheLastSentence) {
    // The earlier 10 years are added to both ends of the usual range: 1 + 10 = 11 and 3 + 10 = 13.
    Life().crimeHistory[JailManager::ASSAULT] = 10;
    EXPECT_THAT(JailManager::DescribeSentence(JailManager::ASSAULT), StartsWith("11 to 13 years"));
    EXPECT_THAT(Arrest("Go Peacefully"), Contains(HasSubstr("10 years for the previous conviction")));
    EXPECT_NEAR(Life().yearsSentenced, 12, 1);
    // The record now holds the whole new sentence and not only the added part, so it grows with
    // each repeat.
    EXPECT_EQ(Life().crimeHistory.at(JailManager::ASSAULT), Life().yearsSentenced);

    // She is still in jail from the arrest above.
    Police().StartJailFlow(JailManager::ASSAULT);
    EXPECT_THAT(DialogTexts(), IsEmpty()) << "Nobody is arrested twice";
}

TEST_F(Jail, ABribeFreesTheRichAndIsntOfferedToThePoor) {
    for (const auto& [money, chance] :
         {std::pair{1000.0, "10% to go free, or up to"}, {9e6, "55 to 100% to go free"}}) {
        // The odds on the button depend on the money at the time of the arrest, so it is set
        // first.
        Life().money = money;
        Police().StartJailFlow(JailManager::ASSAULT);
        engine::Settle();
        EXPECT_THAT(player.Shows("btn2"), HasSubstr(chance));
        // Closed without an answer, to leave nothing behind for the next amount.
        ModalManager::instance->Front()->Close();
        engine::Settle();
    }
    Life().money = 20'000'000;
    EXPECT_THAT(Arrest("Bribe"), Contains(HasSubstr("bribe was successful")));
    EXPECT_FALSE(Life().isJailed);
    // The bribe took between 1 and 2 million of the 20.
    EXPECT_NEAR(Life().money, 18'500'000, 500'000);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::ARREST_BRIBE), 1);

    Life().money = 19;
    Police().StartJailFlow(JailManager::ASSAULT);
    engine::Settle();
    // With 19 the bribe can't be chosen. Run then answers the question that is still open.
    EXPECT_FALSE(player.TryPress("Bribe"));
    player.Press("Run");
}

TEST_F(Jail, WhoRunsOrPaysMayGetAwayAndGetsNoMoreYearsThanWereNamed) {
    for (const auto& [way, goal] :
         {std::pair{"Run", AchievementUtils::ARREST_RUN}, {"Bribe", AchievementUtils::ARREST_BRIBE}}) {
        // Tries until one gets away and is counted. Patience ends the loop if that never happens.
        for (Patience patience; AchievementManager::GetProgress(goal) == 0; patience.Wane()) {
            // A failed try leaves her jailed, with a record and perhaps without the money, so all
            // three are put back.
            Life().isJailed = false;
            Life().crimeHistory.clear();
            Life().money = 1000;
            Police().StartJailFlow(JailManager::ASSAULT);
            engine::Settle();
            // The button names the most years at stake and is gone after the press, so its text is
            // read first.
            const std::string risk = player.Shows(way);
            player.Press(way);
            DialogTexts();
            // "up to " has six characters, so the number starts six past the match: "or up to 4"
            // gives 4.
            if (Life().isJailed)
                EXPECT_LE(Life().yearsSentenced, std::stoi(risk.substr(risk.find("up to ") + 6))) << risk;
        }
        // The loop ended with a success, which must leave her free.
        EXPECT_FALSE(Life().isJailed);
    }
}

TEST_F(Jail, AnArrestFollowsItsOutcomeAndIsSavedWholeOrNotAtAll) {
    SaveDataManager::instance->Save();
    EventAction theft;
    theft.result = "I took the cake.";
    // Makes the arrest certain.
    theft.jail_chance = 1;
    ZtEvent event;
    event.eventIcon = "sad";
    EventsManager::instance->HandleEventResults(theft, event);
    engine::Settle();
    // The outcome of the event is told first, and the question of the arrest comes only when it is
    // closed.
    EXPECT_THAT(player.Reads(), HasSubstr("I took the cake."));
    ModalManager::instance->Front()->Close();
    engine::Settle();
    player.Press("Go Peacefully");
    // Saves while the dialogs of the sentence are still unread. After the restart there must be no
    // trace of the conviction, neither in the state nor in the diary.
    SaveDataManager::instance->Save();

    Restart();
    EXPECT_FALSE(Life().isJailed);
    EXPECT_THAT(Diary(), testing::Not(HasSubstr("convicted")));
}

TEST_F(Jail, EndsTheYearsQuestionsButNotItsNews) {
    SocialManager& social = *SocialManager::instance;
    const auto dead = FamilyTest::AddFriend(70, 100), bride = FamilyTest::AddFriend(30, 100);
    dead->SetFirstName("Esi");
    // From here on questions and invitations pile up, followed by two pieces of news: a death and
    // an unlocked career. The sentence must drop the former and keep the latter.
    social.NPCWedding(bride);
    social.CheckIfInvitedToGraduation(bride);
    social.NpcRequestsSpendTime(bride);
    // Makes the encounters certain, so that there is something to drop.
    social.alwaysEncounterFriend = social.alwaysEncounterLove = true;
    social.RollFriendEncounter(SocialUtils::FriendEncounterType::RUN);
    social.GenerateLoveEncounter();
    social.PersonDeath(dead);
    ModalManager::instance->CreateBasicModal("Ascension", "You have unlocked a career.", "", {{"Go to Shop"}, {OKAY}});
    // Exactly these three may remain. The career news stays although it has two buttons, so the
    // number of answers isn't what decides.
    EXPECT_THAT(Sentence(2), testing::UnorderedElementsAre(HasSubstr("2-year sentence"), HasSubstr("Esi has passed"),
                                                           HasSubstr("Ascension")));
    EXPECT_THAT(Diary(), HasSubstr("Esi, passed away"));
}

TEST_F(Jail, LeavesNoPageOpenBehindIt) {
    SocialManager::instance->ShowPersonDetails(FamilyTest::AddFriend(30, 100));
    // The open details of the friend must go, leaving the sentence as the only dialog.
    EXPECT_THAT(Sentence(2), ElementsAre(HasSubstr("2-year sentence")));
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(Jail, LeavesQuestionsAboutSavesOpen) {
    // Called directly, since Sentence would also read the dialogs away before the question about
    // the save joins them.
    Police().GiveSentence(JailManager::ASSAULT, "Assault", 2, "");
    SaveMessages::AskDangerous("Cloud Save Damaged", "Replace it?", "", "Replace");
    EXPECT_THAT(DialogTexts(), Contains(HasSubstr("Cloud Save Damaged")));
    EXPECT_TRUE(Life().isJailed);
}

TEST_F(Jail, AllowsThreeOfEachAYear) {
    Sentence(9);
    for (int i = 0; i < 3; i++) {
        Police().StartRiot();
        Police().HangOut();
    }
    DialogTexts();
    EXPECT_EQ(Life().jailNotoriety, 1);
    // Set by hand, because a real escape could succeed and end the stay.
    Life().escapeCount = 3;
    // A copy, to prove that the three refusals change no stat.
    const auto stats = Life().stats;
    Police().StartRiot();
    Police().HangOut();
    Police().AttemptEscape();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("Lock-down"), HasSubstr("too tired"), HasSubstr("Locked In")));
    EXPECT_TRUE(Life().stats == stats);

    Life().partner = FamilyTest::Lover(30);
    Life().partner->satisfaction = 200;  // So that a visit is certain.
    // The new year clears the counts, so the riot below is allowed again. It is the fourth in all
    // and takes the notoriety from 1 to 2.
    Police().Advance();
    EXPECT_EQ(Life().escapeCount, 0);
    EXPECT_THAT(Diary(), HasSubstr("Ben, came to visit me in prison"));
    player.Press("Career");
    player.Press("riotBtn");
    EXPECT_EQ(Life().jailNotoriety, 2);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::JAIL_RIOT), 4);
    EXPECT_EQ(JailManager::GetNotorietyTitle(9), "Most Dangerous");
}

TEST_F(Jail, AnEscapeFreesOrLengthensAndTheNextStayBeginsAfresh) {
    Sentence(5);
    Life().stats[Stat::intelligence] = 70;
    player.Press("Career");
    player.Press("escapeBtn");
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("17%"), HasSubstr("up to 2 more years")));
    player.Press("Never Mind");
    // Backing out doesn't use up a try.
    EXPECT_EQ(Life().escapeCount, 0);
    for (int tries = 0; tries < 300 && Life().isJailed; tries++) {
        // Two of the three tries are spent each time, which always leaves one, however many the
        // loop needs.
        Life().escapeCount = 2;
        Police().AttemptEscape();
        DialogTexts();
        // No year passes here, so a failure must lengthen both numbers alike.
        EXPECT_EQ(Life().yearsRemaining, Life().yearsSentenced);
    }
    EXPECT_THAT(LastInDiary(), HasSubstr("I managed to escape"));
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::JAIL_ESCAPE), 1);
    Sentence(1);
    // The escape left at least two tries on the count, and a new sentence must not inherit them.
    EXPECT_EQ(Life().escapeCount, 0);
}

TEST_F(Jail, AChildFromAnOldSaveCannotEndItsLifeAndIsSentBackToSchool) {
    SetAge(13);
    Sentence(9);
    player.Press("Career");
    EXPECT_TRUE(player.Look("riotBtn"));
    EXPECT_FALSE(player.Look("suicideBtn"));
    // Two birthdays are far short of nine years, yet at 15 the child is in high school again and
    // finds Career closed.
    player.Age(2);
    EXPECT_THAT(Diary(), testing::Not(HasSubstr("I started high school")));
    EXPECT_EQ(EduUtils::GetStudyString(Life()), "High School");
    EXPECT_FALSE(player.TryPress("Career"));
}

}  // namespace
