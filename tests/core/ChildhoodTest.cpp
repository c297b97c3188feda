// Who is under 18 comes to no harm, and pays for nothing of it on the 18th birthday.
#include "core/EventsManager.h"
#include "core/generations/GenerationsManager.h"
#include "core/stats/StatChange.h"
#include "life/assets/HomeManager.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/Residence.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "player/LifeWatcher.h"
#include "player/PlayStyle.h"
#include "support/LifeTest.h"

namespace {

using testing::HasSubstr;
using testing::Not;

void LiveInAHauntedHouse() {
    const HousePtr house = HouseUtils::GenerateHouse();
    // Replaces whatever aspects the house was generated with, so the ghost is the only thing
    // special about it.
    house->aspects = {HouseAspect::HAUNTED};
    Homes::SetResidence(ResidenceType::PARENTS, nullptr, house, false);
}

void LiveOnTheStreet() { Homes::SetResidence(ResidenceType::HOMELESS, nullptr, nullptr, false); }

// Keeps chance events and the deaths of relatives out of the year, so that what happens to the
// player comes from what the test has set up.
struct Childhood : LifeTest {
    Childhood() {
        EventsManager::instance->disableGeneralEvents = true;
        SocialManager::instance->disableRelationshipDeaths = true;  // Nobody leaves her another house.
    }

    static int& Health() { return Life().stats[Stat::health]; }
    // A whole year, whatever it asks.
    void Age() {
        player.answers = Player::Answers::FIRST;
        player.Age();
    }
};

TEST_F(Childhood, NoLossOfHealthEndsItOrTheYearInWhichItEnds) {
    SetAge(16);
    Life().stats[Stat::happiness] = 0;
    Life().isDepressed = true;
    Life().yearsDepressed = 9;
    // The first round starts at 16 and the second at 17, so both losses strike a minor, and the
    // second year is the one that ends on the 18th birthday.
    for (const int age : {17, 18}) {
        // A loss of 100 would empty any health, but before 18 it stops at 20.
        StatChange::ChangeStat(Stat::health, -100);
        EXPECT_EQ(Health(), 20);
        // A second danger, which acts while the year passes and not at once.
        Life().GetBodyData().weight = 500;
        Age();
        ASSERT_EQ(Life().age, age);
        EXPECT_FALSE(Life().isDead);
        EXPECT_GE(Health(), 20);
        // The bool is compared as a number: 0 at 17, though 9 years were entered above, and 1 at
        // 18. The count towards harm starts afresh with adulthood.
        EXPECT_EQ(Life().yearsDepressed, age == 18);
    }
    // At 18 the same loss is no longer held at 20 and kills.
    StatChange::ChangeStat(Stat::health, -100);
    EXPECT_TRUE(Life().isDead);
}

TEST_F(Childhood, TheStreetAsksAndTakesNothingBefore18) {
    SetAge(16);
    LiveOnTheStreet();
    for (const int age : {17, 18}) {
        // Presses the button itself instead of calling Age(), because the page has to be read
        // before its questions are answered.
        player.Press("advanceBtn");
        EXPECT_THAT(player.Reads(), Not(HasSubstr("Find Housing")));
        player.AnswerAll();
        ASSERT_EQ(Life().age, age);
    }
    // Neither the year to 17 nor the one to 18 counts as homeless. The first that does is the one
    // begun at 18, which brings the count to 1.
    EXPECT_EQ(Life().homelessDuration, 0);
    player.Press("advanceBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("You are currently homeless"));
    player.Press("Ignore");
    player.AnswerAll();
    EXPECT_EQ(Life().homelessDuration, 1);
}

TEST_F(Childhood, AGhostWaitsUntilOneCouldHaveMovedOut) {
    SetAge(16);
    LiveInAHauntedHouse();
    // Takes the chance out of the haunting: whenever the ghost is allowed to kill, it does.
    HomeManager::instance->alwaysHauntedDeath = true;
    std::string news;
    // Gathers the text of the dialogs over all the years, since each is gone once it has been
    // answered.
    player.onDialog = [&](ui::Screen&) { news += player.Reads(); };
    for (const int age : {17, 18, 19}) {
        Age();
        ASSERT_EQ(Life().age, age);
        EXPECT_EQ(Life().isDead, age == 19);
        // Must come before the searches below: the gathered text still holds the warning from 18,
        // which they would not expect at 19.
        if (age == 19) break;
        // Nothing is said at 17, the warning comes at 18 and death at 19, so the player has a full
        // year in which to move out.
        EXPECT_EQ(news.find("it may harm or even kill you") != news.npos, age == 18);
        EXPECT_EQ(Diary().find("the ghost may harm or even kill me") != news.npos, age == 18);
    }
}

TEST_F(Childhood, TheBankWaitsForTheYearAfterIt) {
    SetAge(16);
    Life().ownedHouses = {HouseUtils::GenerateHouse()};
    // A debt this deep would cost the house at the first chance, yet the bank may take it only in
    // the year that begins at 18.
    Life().money = -1e9;
    for (const int age : {17, 18, 19}) {
        Age();
        ASSERT_EQ(Life().age, age);
        EXPECT_EQ(Life().ownedHouses.empty(), age == 19);
    }
}

// What a life can begin with.
struct Misfortune {
    std::string name;
    // A plain function pointer takes both the functions above and lambdas without captures.
    void (*befall)();
};

struct Heirs : LifeTest, testing::WithParamInterface<Misfortune> {};

// Frail, sad, and with other seeds other ones. Whatever the watcher finds in a year is a reported error.
TEST_P(Heirs, GrowUpWhateverTheyDo) {
    constexpr int OLDEST_START = 15;
    // Makes the parent 45, and so 30 at the birth of a child who is now 15.
    SetAge(30 + OLDEST_START);
    const auto heir = Child::Create(Gender::female, nullptr, false, OLDEST_START);
    heir->stats[Stat::health] = heir->stats[Stat::happiness] = 0;
    Life().children = {heir};
    EventsManager::instance->PlayerDeath();
    Await(GenerationsManager::instance->HandlePlayAsChild(heir, player.Pick(0, OLDEST_START)));
    // Must follow the change of player, as Life() is the parent's until then and the misfortune
    // would befall the wrong one.
    GetParam().befall();
    player.answers = Player::Answers::RANDOM;
    player.AnswerAll();

    const auto style = MakePlayStyle("random", player);
    LifeReport report{.name = GetParam().name};
    LifeWatcher watcher(player, report);
    for (Patience patience; Life().age < 18; patience.Wane()) {
        style->SpendTheYear();
        watcher.WatchYear([&] { style->GrowOlder(); });
        ASSERT_FALSE(Life().isDead) << Life().fpDeathMsg;
    }
}
// The last argument names each test after its misfortune. GoogleTest accepts only letters, digits
// and underscores there, and no name twice.
INSTANTIATE_TEST_SUITE_P(, Heirs,
                         testing::Values(Misfortune{"Debt", [] { Life().money = -1'000'000; }},
                                         Misfortune{"Ghost", LiveInAHauntedHouse},
                                         Misfortune{"Street", LiveOnTheStreet},
                                         Misfortune{"Diet", [] { Life().GetBodyData().weight *= 2; }}),
                         [](const auto& test) { return test.param.name; });

}  // namespace
