// Death: its odds, its words, its life points, and the ways on.
#include "careers/ceo/Company.h"
#include "core/EventsManager.h"
#include "core/SecureGameData.h"
#include "core/actions/EventUtils.h"
#include "core/death/DeathModal.h"
#include "core/death/Obituary.h"
#include "core/stats/StatChange.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/Job.h"
#include "life/assets/houses/House.h"
#include "life/assets/vehicles/Vehicle.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "support/LifeTest.h"
#include "ui/modal/ModalManager.h"

using testing::AllOf;
using testing::EndsWith;
using testing::HasSubstr;
using testing::Not;

namespace {

// Death comes either by a direct call or through the loss of all health, which first has to get
// past whatever protects the player. Both helpers let the engine settle, so that the dialogs can
// be read right after.
struct Death : LifeTest {
    Death() { SetAge(40); }

    void Die() {
        events.PlayerDeath();
        engine::Settle();
    }
    static void LoseAllHealth() {
        StatChange::ChangeStat(Stat::health, -100);
        engine::Settle();
    }
    static Child& AddChild(const std::string& name = "Kim") {
        // The child lives on the heap, so the returned reference stays good when more children are
        // added and the list moves its elements.
        Child& child = *Life().children.emplace_back(Child::Create(Gender::female, nullptr, false, 9));
        child.SetFirstName(name);
        return child;
    }

    EventsManager& events = *EventsManager::instance;
};

}  // namespace

// Rolls each case 10,000 times and compares the share of deaths with the expected percentage.
// Below 50 nobody dies this way, not even at health 0.
TEST(DeathRoll, GrowsWithAgeAndFrailty) {
    constexpr int ROLLS = 10'000;
    constexpr struct {
        int age, health;
        double percent;
    } CASES[] = {{49, 0, 0}, {50, 100, 7.5}, {74, 0, 16.4}, {75, 100, 30}, {89, 0, 100}, {90, 100, 70}, {110, 100, 90}};
    for (const auto& [age, health, percent] : CASES) {
        const OrderedMap<Stat, int> stats = {{Stat::health, health}};
        int deaths = 0;
        for (int i = 0; i < ROLLS; i++) deaths += EventsManager::IsDead(age, stats);
        // At 10,000 rolls the standard deviation is at most half a point, so a margin of 2 hardly
        // ever fails by chance.
        EXPECT_NEAR(100.0 * deaths / ROLLS, percent, 2) << age;
        // A hero is spared even where the chance for others is 100 percent, as at 89 without
        // health.
        EXPECT_FALSE(EventsManager::IsDead(age, stats, Tier2Type::HERO));
    }
}

// Bought years hold back the death from lost health, and being depressed opens no way around them.
TEST_F(Death, OfPoorHealthWaitsForTheBoughtYearsAlsoInADepression) {
    Life().anotherYearsLeft = 3;
    Life().isDepressed = true;
    LoseAllHealth();
    EXPECT_FALSE(Life().isDead);
    // With true, the death is carried out although the three years have not been used up.
    events.PlayerDeath(true);
    EXPECT_TRUE(Life().isDead);
}

TEST_F(Death, ThatIsSuddenIsMostlyNatural) {
    const auto& naturalCauses = DatabaseHelper::instance->GetPhrases("natural_death");
    const auto countNatural = [&] {
        int natural = 0;
        for (int i = 0; i < 1000; i++) {
            const std::string line = Obituary::Of(Life(), "").diaryLine;
            natural +=
                std::ranges::any_of(naturalCauses, [&](const auto& cause) { return ZtUtils::Contains(line, cause); });
        }
        return natural;
    };
    // Four in five are expected to be natural. The standard deviation over 1000 draws is about 13,
    // so 60 leaves ample room.
    EXPECT_NEAR(countNatural(), 800, 60);
    Life().isJailed = true;
    EXPECT_EQ(countNatural(), 1000) << "Nobody laughs at a death in a cell";
}

TEST_F(Death, ByTheRollEndsTheYearAndTheDiary) {
    SetAge(69);
    Life().ownedBoats.emplace_back(std::make_shared<Boat>())->initialValue = 1e6;
    // Makes the roll at the turn of the year certain, so the death falls exactly on the 70th
    // birthday.
    events.instaDieOnAge = true;
    events.Advance();
    engine::Settle();
    // A second advance after the death must change nothing: the age stays at 70 and the diary
    // keeps its last line.
    events.Advance();
    EXPECT_EQ(Life().age, 70);
    EXPECT_THAT(Diary(), EndsWith("I have died from old age.\n"));
    EXPECT_THAT(player.Reads(),
                AllOf(HasSubstr("Ada Obi"), HasSubstr("Died at 70 years old."), HasSubstr("Net Worth: $1,000,000")));
}

TEST_F(Death, InAnOlderSaveIsToldOnceToo) {
    // Older saves hold the whole text in one string, net worth included.
    Life().deathMsg = "Died at <b>40 years old</b>.\n\nNet Worth: $5";
    DeathModal modal;
    modal.UpdateObj(Life());
    // The three texts joined together must give back the saved message, so nothing is lost and
    // nothing is told twice.
    EXPECT_EQ(modal.subtitleText.Get() + modal.netWorthText.Get() + modal.descText.Get(), Life().deathMsg);
}

TEST_F(Death, StaysTheDiarysLastWordUntilARevival) {
    EventsManager::AddEvent("I fell.");
    LoseAllHealth();
    // These two entries come after the death but must land above its line, which stays at the
    // bottom as long as the player is dead.
    StatChange::PrintStatChanges();
    EventsManager::AddEvent("My sister married.");
    // In the pattern the space and star stand for any number of spaces, not for a printed star.
    EXPECT_THAT(Diary(), testing::ContainsRegex("I fell.\nHealth: -100 *\nMy sister married.\nI was unhealthy"));
    events.HandleAnotherYear();
    // After the revival the diary goes on below the death line, which keeps its place as a part of
    // the story.
    EXPECT_THAT(Diary(), HasSubstr("poor health.\nFor some miraculous reason"));
}

TEST_F(Death, TheObituaryTellsTheLifeInItsOrder) {
    EventUtils::AddToObitData(Life(), "Second.");
    // Added last but dated to 25, before the entry made at 40, so the order must come from the age
    // and not from the list.
    Life().obitDataList.push_back({25, "First."});
    Life().travelled = {"Peru", "Chile"};
    Life().stats[Stat::charisma] = 1;
    // All three children are named as such, but only Cy is both alive and close enough to come,
    // which is why a single child attends at the end.
    AddChild("Ama").isDead = true;
    AddChild("Bo").closeness = 0;
    AddChild("Cy").closeness = 1;
    Life().partner = Partner::Create(Gender::male, "Ghana", 40, 40);
    Life().partner->SetFirstName("Di");
    Life().partner->isMarried = Life().partner->isDead = true;
    Life().yearsWithPartner = 12;
    // Both entries point to the same house, which is enough here since the houses are merely
    // counted.
    Life().ownedHouses.resize(2, std::make_shared<House>());
    Life().currJob =
        std::make_shared<Job>(Job{.title = "Baker", .company = std::make_shared<Company>(Company{.name = "Rye"})});
    LoseAllHealth();
    // The message carries markup, which is removed so that only the words are compared.
    EXPECT_EQ(ui::PlainText(Life().deathMsg),
              "You were unhealthy and died due to poor health.\n\nFirst.\n\nSecond.\n\nYou worked at Rye as a "
              "Baker.\n\nYou owned 2 houses.\n\nYou shared 12 years with your husband, Di. You were a parent to Ama, "
              "Bo and Cy.\n\nYou were a tourist who saw a bit of the world. You went to Chile and Peru.\n\nYour child "
              "came to send you off.");
    // Other charisma may change the farewell, but a husband who died before must not appear among
    // the mourners.
    Life().stats[Stat::charisma] = 100;
    EXPECT_THAT(Obituary::Of(Life(), "").text, Not(HasSubstr("along with your husband")));
}

// The 10 points become 13: the 1 in waiting and 2 more which the death itself brings to a life
// with ten million. Dying again must neither pay nor write anything.
TEST_F(Death, PaysItsLifePointsOnce) {
    Life().currLPGain = 1;
    Life().money = 10'000'000;
    Account().lifePoints = 10;
    LoseAllHealth();
    // Taken after the first death, to show that the two that follow add no line.
    const std::string diary = Diary();
    Die();
    LoseAllHealth();
    EXPECT_EQ(Account().lifePoints, 13);
    EXPECT_EQ(Life().currLPGain, 0);
    EXPECT_EQ(Diary(), diary);
    EXPECT_THAT(player.Reads(), HasSubstr("+3 Life Points"));
}

TEST_F(Death, ByOnesOwnHandIsToldPlainlyWithHelpAndEarnsNothing) {
    Life().isDepressed = true;
    // Points are left waiting on purpose, so that paying them out would show in the account. They
    // are dropped instead.
    Life().currLPGain = 3;
    LoseAllHealth();
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("you died of it."), HasSubstr("helpline"), Not(HasSubstr("Net Worth")),
                                      Not(HasSubstr("Life Point"))));
    EXPECT_EQ(Account().lifePoints, 0);
    EXPECT_EQ(Life().currLPGain, 0);
}

TEST_F(Death, IsNeverByAMinorsOwnHand) {
    Life().age = 17;
    Life().isDepressed = true;
    // The same depression in an adult would make this a death by their own hand. At 17 the given
    // cause is told instead.
    events.PlayerDeath(true, "struck by lightning.");
    EXPECT_FALSE(Life().deathWasSuicide);
    EXPECT_THAT(Life().deathMsg, HasSubstr("lightning"));
}

// A hero is exempt from the roll of age but not from losing all health, and at 40 the text must
// give that as the cause.
TEST_F(Death, OfAYoungHeroIsNotFromOldAge) {
    Life().currentTier2 = Tier2Type::HERO;
    LoseAllHealth();
    EXPECT_THAT(Life().deathMsg, Not(HasSubstr("old age")));
}

TEST_F(Death, PassesOverTheProtectedAndLeavesTheirDialogs) {
    Life().anotherYearsLeft = 1;
    // An open dialog has to outlast a death that is turned away. Clearing the screen before
    // checking the protection would lose it.
    ModalManager::instance->CreateBasicModal("A letter", "", "", {{"Okay"}});
    LoseAllHealth();
    EXPECT_FALSE(Life().isDead);
    EXPECT_THAT(player.Reads(), HasSubstr("A letter"));
}

TEST_F(Death, ItsDialogIsLockedForASecondAndOffersOnlyWhatCanBeDone) {
    AddChild().isDead = true;
    // Called without settling, so that the test itself counts the time: the buttons are still
    // locked after half a second and open after one and a half.
    events.PlayerDeath();
    engine::RunFor(0.5);
    ASSERT_TRUE(player.SeesDeath());
    EXPECT_THROW(player.Press("newLifeBtn"), std::runtime_error);
    engine::RunFor(1);
    // The only child is dead, so there is nobody to go on as and the button is absent.
    EXPECT_FALSE(player.Look("playAsChildBtn"));
    EXPECT_TRUE(player.Look("anotherYearBtn")->IsInteractable()) << "An ad pays for whoever has no points";
    player.NewLife("Kofi", "Mensah", "Ghana", "male");
    EXPECT_EQ(Life().GetFullName(), "Kofi Mensah");
    EXPECT_FALSE(Life().isDead);
}

TEST_F(Death, ThatLeavesAFamilyHasAWayBackFromANewLife) {
    // Marks the present life, so that the end of the test can tell Ada come back from a new life
    // that took her place.
    const LifeToken ada;
    // Five children, because the page names three and counts the others: Ama, Bo and Cy, and 2
    // more.
    for (const char* name : {"Ama", "Bo", "Cy", "Di", "Ed"}) AddChild(name);
    Life().ownedBoats.emplace_back(std::make_shared<Boat>())->initialValue = 1e6;
    LoseAllHealth();
    const std::string lastPage = player.Reads(), inheritance = "Net Worth: $1,000,000";
    EXPECT_THAT(lastPage, AllOf(HasSubstr(inheritance), HasSubstr("Ama, Bo, Cy and 2 more left the light on")));
    const auto beginNewLife = [&] {
        player.Press("newLifeBtn");
        EXPECT_THAT(player.Reads(), AllOf(HasSubstr("can't be had back"), HasSubstr(inheritance)));
        player.Press("New Life");
    };
    // Every way out of a choice, whether refusing, closing the list of children or closing the new
    // life's form, must lead back to exactly the same last page.
    player.Press("newLifeBtn");
    player.Press("Never Mind");
    EXPECT_EQ(player.Reads(), lastPage);
    player.Press("playAsChildBtn");
    player.Press("Close");
    EXPECT_EQ(player.Reads(), lastPage);
    beginNewLife();
    player.Press("closeBtn");
    EXPECT_EQ(player.Reads(), lastPage);

    beginNewLife();
    // The revival arrives while the form for a new life is open. It must close the form and bring
    // back Ada herself.
    events.HandleAnotherYear();  // As when a poster pays late.
    engine::Settle();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_TRUE(ada.IsCurrent());
    EXPECT_FALSE(Life().isDead);
}

TEST_F(Death, LeavesTheDiaryAndTheSettingsWithinReachUntilANewLifeBegins) {
    EventsManager::AddEvent("I planted a pear tree.");
    LoseAllHealth();
    engine::RunFor(2);
    player.Press("anotherYearBtn");
    player.Press("Cancel");
    // The death dialog is back after the cancelled purchase and has to pass its lock again before
    // it can be closed.
    engine::RunFor(2);
    player.Press("closeBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("pear tree"));
    player.Press("settingsBtn");
    player.Press("switchLifeBtn");
    player.Press("closeBtn");
    // Closes whatever is still open, however many dialogs lie on top of each other.
    for (Patience patience; player.HasDialog(); patience.Wane()) player.Press("closeBtn");
    // Outside the dialogs this button leads back to the death dialog, where the choice is still
    // open, and doesn't begin a life at once.
    player.Press("New Life");
    EXPECT_TRUE(player.SeesDeath());
}

TEST_F(Death, CanBeBoughtOffFiveTimesAtARisingPrice) {
    // The five prices add up to 75, and the 100 left over show that nothing else was charged or
    // paid.
    Account().lifePoints = 5 + 10 + 15 + 20 + 25 + 100;
    for (int revival = 0; revival < 5; revival++) {
        Life().stats[Stat::happiness] = 0;
        LoseAllHealth();
        player.Press("anotherYearBtn");
        // Only the fifth purchase, counted as 4 here, warns that the next death is final.
        EXPECT_EQ(player.Reads().find("is final") != std::string::npos, revival == 4);
        // Backing out must cost nothing and must not use up one of the five revivals.
        player.Press("Cancel");
        player.Press("anotherYearBtn");
        player.Press("Buy");
        EXPECT_FALSE(Life().isDead);
        // Health and happiness both start from 0 and are raised to 20, so the player doesn't come
        // back on the brink.
        for (const Stat stat : {Stat::health, Stat::happiness}) EXPECT_EQ(Life().stats[stat], 20);
        // Checks the five protected years and removes them at once, as the next loss of health
        // would otherwise not kill.
        EXPECT_EQ(std::exchange(Life().anotherYearsLeft, 0), 5);
        // A gain in waiting for the next death, which must not pay it out: otherwise more than 100
        // would be left at the end.
        Life().currLPGain = 1;
    }
    Die();
    EXPECT_FALSE(player.Look("anotherYearBtn"));
    EXPECT_EQ(Account().lifePoints, 100);
}

TEST_F(Death, CanBeBoughtOffWithWhatWaitsToBeClaimed) {
    // The first revival costs 5. The 4 in the account are enough only with the 1 point waiting
    // from the achievement, so the purchase has to claim it first.
    Account().lifePoints = 4;
    AchievementManager::UpdateAchievement(AchievementUtils::WEDDING, 1, false);
    engine::Settle();
    LoseAllHealth();
    player.Press("anotherYearBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Claimed under Feats: +1"));
    player.Press("Buy");
    EXPECT_FALSE(Life().isDead);
    EXPECT_EQ(Account().lifePoints, 0);
}

// Tries a death in the middle of the yearly steps and one after them, each with and without the
// record of missed steps that older saves lack.
TEST_F(Death, TakesNoYearOfWorkFromWhoeverComesBack) {
    for (const bool asYearTurns : {true, false})
        for (const bool isOlderSave : {false, true}) {
            SetAge(40);
            // The revival of the round before left five protected years, which would prevent the
            // next death.
            Life().anotherYearsLeft = 0;
            CareerManager::instance->SetJob(std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), 0)));
            EventsManager::instance->disableGeneralEvents = true;
            EventsManager::instance->instaDieOnAge = asYearTurns;
            player.Age();
            if (!asYearTurns) EventsManager::instance->PlayerDeath();
            player.Restart();
            if (isOlderSave) Life().yearStepsMissed.reset();
            ModalManager::instance->DropAllModals();
            // A general event is now certain to come if the revival draws one, so the untouched
            // diary shows that it doesn't.
            EventsManager::instance->generalEventRate = 100;
            const auto pages = Life().newEventLog.size();

            EventsManager::instance->HandleAnotherYear();
            // One year of work in all four cases: what the death cut off is made up for, and a
            // year already complete is not counted twice.
            EXPECT_EQ(Life().timeInRole, 1) << asYearTurns << isOlderSave;
            EXPECT_EQ(Life().newEventLog.size(), pages);
            EXPECT_FALSE(Life().seenEventThisYear);
            EXPECT_EQ(Life().anotherYearsLeft, 5);
            player.AnswerAll();
        }
}

TEST_F(Death, ComesNoSoonerThanFiveYearsAfterARevival) {
    Die();
    ModalManager::instance->DropAllModals();
    events.HandleAnotherYear();
    events.instaDieOnAge = events.disableGeneralEvents = true;
    for (int year = 0; year < 10; year++) {
        events.Advance();
        player.AnswerAll();
    }
    // Revived at 40, the player is protected through the birthdays from 41 to 45 and dies on the
    // one after, at 46. The advances that remain in the loop no longer add to the age.
    EXPECT_EQ(Life().age, 46);
    EXPECT_TRUE(Life().isDead);
}
