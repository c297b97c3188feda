/*
 * Checks what a year costs the player and what follows when the money runs out. Some tests call
 * single steps such as HandleExpenses and HandleDebt, others play through the interface and let a
 * birthday run them. Several set a forecast, from the ledger or a page, against the balance that
 * the year then leaves, so a change to one side has to be made on the other too. By the sums
 * below, a life starts with MONEY of 100,000.
 */
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/work/Job.h"
#include "life/assets/VehiclesFixture.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EduLevel.h"

using YearlyBill = VehiclesFixture;

// Every string contains the empty one, so HasSubstr("") would pass on any text. An empty threat
// therefore asks that both kinds of warning be absent.
static testing::Matcher<std::string> WarnsOf(const std::string& threat) {
    if (threat.empty()) return Not(testing::AnyOf(HasSubstr("in debt"), HasSubstr("the bank")));
    return HasSubstr(threat);
}

TEST_F(YearlyBill, IsNotWrittenWhenThereIsNothingToPay) {
    Life().money = 0;
    assets.HandleExpenses();
    AssetManager::HandleDebt();
    EXPECT_THAT(Diary(), Not(testing::AnyOf(HasSubstr("I paid"), HasSubstr("in debt"))));
}

// The car costs 6,000, 12% of its 50,000. One child is dead and one has moved out, which leaves
// 1,000 for the third. With the tuition that makes 27,000.
TEST_F(YearlyBill, HasTuitionCarsAndTheLivingChildrenAtHome) {
    AddCar();
    for (int i = 0; i < 3; i++) AddChild(10)->cost = 1'000;
    Life().children[0]->isDead = true;
    Life().children[1]->movedOut = true;
    Life().enrolledEduID = "3_1";
    Life().tuition = 20'000;
    assets.HandleExpenses();
    EXPECT_EQ(Life().money, MONEY - 27'000);
    EXPECT_THAT(Diary(), HasSubstr("I paid $20,000 for tuition"));
    EXPECT_THAT(Diary(), HasSubstr("I paid $7,000 in total annual expenses"));
}

TEST_F(YearlyBill, DebtHurtsAndOnlyAHopelessOneCostsTheCars) {
    const auto partner = ForcePartner();
    partner->ChangeCloseness(50 - partner->GetCloseness());
    AddCar(5'000);
    AddBoat();
    Life().money = -5'000;
    AssetManager::HandleDebt();
    EXPECT_EQ(Life().stats[Stat::happiness], 25);
    EXPECT_EQ(partner->GetCloseness(), 45);
    EXPECT_EQ(Life().ownedCars.size(), 1);

    // The limit is the worth of the cars. A debt of 5,000 equals it and the car stays; one dollar
    // more and it is sold for 5,000, which leaves -1. The boat is kept although that dollar is
    // still owed.
    Life().money = -5'001;
    AssetManager::HandleDebt();
    EXPECT_THAT(Life().ownedCars, IsEmpty());
    EXPECT_EQ(Life().ownedBoats.size(), 1);
    EXPECT_EQ(Life().money, -1);
}

TEST_F(YearlyBill, AnInheritedDebtMakesNoChildUnhappy) {
    Life().money = -60'000;
    for (const auto& [age, loss] : {std::pair{1, 0}, {17, 0}, {18, 10}}) {
        Life().age = age;
        Life().stats[Stat::happiness] = 50;
        AssetManager::HandleDebt();
        EXPECT_EQ(Life().stats[Stat::happiness], 50 - loss) << age;
    }
}

TEST_F(YearlyBill, SparesAnHeirUntilTheFinancesHaveShownItForAYear) {
    Life().money = PRICE;
    AddCar();
    const auto boat = AddBoat(60);
    // The bill is 6,000 for the car and 472,500 for the worn boat. At 17 the ledger shows nothing,
    // at 18 it shows the bill but Advance neither charges nor repairs, and at 19 the bill is
    // taken.
    for (const int age : {17, 18}) {
        Life().age = age;
        EXPECT_EQ(assets.ledger.CalculateTotalExpenses(Life()), age == 18 ? 478'500 : 0);
        assets.Advance();
        EXPECT_EQ(Life().money, PRICE);
        EXPECT_EQ(boat->condition, 60);
    }
    Life().age = 19;
    assets.Advance();
    EXPECT_EQ(Life().money, PRICE - 478'500);
}

TEST_F(YearlyBill, IsNotSentToTheDead) {
    AddCar();
    Life().isDead = true;
    assets.Advance();
    EXPECT_EQ(Life().money, MONEY);
}

TEST_F(YearlyBill, IsWhatTheFinancesHavePromised) {
    Social().disableRelationshipDeaths = true;
    Life().enrolledEduID = "3_1";
    Life().tuition = 20'000;
    const auto partner = ForcePartner();
    partner->job = nullptr;
    partner->studyingHigherEdu = true;
    partner->yearsStudied = 1;
    const auto child = AddChild(30);
    child->movedOut = true;
    child->closeness = 80;
    child->job = std::make_shared<Job>(DatabaseHelper::instance->GetJobByEdu(EduLevel()));
    child->job->salary = 50'000;

    const double promised = assets.ledger.CalculateNetIncome(Life());
    EXPECT_EQ(promised, -20'000 - 12'500 + 20'000);
    player.Age();
    // The forecast is -12,500, so the year may end between 15,000 and 10,000 below MONEY; an exact
    // comparison would fail by chance.
    EXPECT_NEAR(Life().money - MONEY, promised, 2'500) << "The keep is drawn every year.";
}

TEST_F(YearlyBill, WarnsOfWhatTheBankWillDoOnTheBirthday) {
    EventsManager::instance->disableGeneralEvents = true;
    Social().disableRelationshipDeaths = true;
    // A child sends some money home, but after the bank has looked.
    const auto child = AddChild(30);
    child->movedOut = true;
    child->closeness = 80;
    child->job = std::make_shared<Job>(DatabaseHelper::instance->GetJobByEdu(EduLevel()));
    child->job->salary = 50'000;
    AddBoat();  // Its upkeep is 52,500, and it is no security.
    const auto finances = [&] {
        player.Press("Assets");
        const std::string text = player.Reads();
        player.Press("Diary");
        return text;
    };
    // Boat and car cost 53,100 together. With that much the balance ends at 0, and one dollar less
    // ends at -1, which counts as debt. At 48,100 the debt is 5,000, just the worth of the car; at
    // 48,099 it is 5,001 and the car goes.
    const struct {
        double money;
        const char* warning;
        bool keepsCar;
    } CASES[] = {{53'100, "", true},
                 {53'099, "Your birthday may put you in debt", true},
                 {48'100, "Your birthday may put you in debt", true},
                 {48'099, "Next year, the bank may take your car.", false}};
    for (const auto& c : CASES) {
        SCOPED_TRACE(c.money);
        Life().ownedCars.clear();
        AddCar(5'000);  // And 600 a year.
        Life().money = c.money;
        Life().stats[Stat::happiness] = 50;
        EXPECT_THAT(finances(), WarnsOf(c.warning));
        player.Age();
        EXPECT_EQ(Life().ownedCars.size(), c.keepsCar);
        EXPECT_EQ(Life().yearsInDebt > 0, *c.warning != 0);
    }
}

TEST_F(YearlyBill, ADebtThatTheNextPayClearsThreatensNothing) {
    EventsManager::instance->disableGeneralEvents = true;
    Life().currJob = std::make_shared<Job>(DatabaseHelper::instance->GetJobByEdu(EduLevel()));
    // Unlike the child's money above, the player's own salary counts before the debt is judged:
    // 50,000 makes up for the missing 30,000, and 10,000 cannot.
    for (const auto& [salary, hurts] : {std::pair{50'000, false}, {10'000, true}}) {
        Life().money = -30'000;
        Life().currJob->salary = salary;
        player.Press("Assets");
        EXPECT_EQ(ZtUtils::Contains(player.Reads(), "Debt costs happiness"), hurts);
        player.Press("Diary");
        player.Age();
        EXPECT_EQ(Life().yearsInDebt > 0, hurts);
    }
}

TEST_F(YearlyBill, ADonationLeadsNobodyIntoDebt) {
    Life().givingCharity = true;
    Life().charityAmount = 2'000;
    for (const double money : {1'999, 2'000}) {
        Life().money = money;
        const double promised = assets.ledger.CalculateNextBalance(Life());
        HobbyManager::HandleCharityAdvance();
        EXPECT_EQ(Life().money, promised);
        Life().givingCharity = true;
        Life().charityAmount = 2'000;
    }
}

TEST_F(YearlyBill, IsNamedBeforeAPurchaseThatLeavesTooLittleForIt) {
    AddCar(5'000);
    const auto plane = assets.market.GetAircraftList().front();
    const double price = plane->initialValue, upkeep = plane->GetUpkeep();
    // After the purchase one dollar more than the sum named here is left. The birthday asks for
    // the plane's upkeep and 600 for the car, so the first case ends at 1 and the second at -599,
    // which the 5,000 car covers. The third lacks nearly all of the upkeep.
    for (const auto& [left, warning] : {std::pair{upkeep + 600, ""},
                                        {upkeep, "Your birthday may put you in debt"},
                                        {0.0, "the bank may take your car"}}) {
        Life().money = price + left + 1;
        assets.BuyVehicle(plane);
        engine::Settle();
        EXPECT_THAT(player.Reads(), WarnsOf(warning)) << left;
        player.Press("Cancel");
    }
}

TEST_F(YearlyBill, TheFinancesPageCountsBoatsThoughOthersDont) {
    AddCar();
    AddBoat();
    player.Press("Assets");
    // This is 100,000 in money, 50,000 for the car and 1,000,000 for the boat. CalculateNetWorth,
    // asked below, leaves the boat out.
    EXPECT_THAT(player.Reads(), HasSubstr("$1,150,000"));
    EXPECT_THAT(player.Reads(), HasSubstr("-$52,500/yr\n"));
    EXPECT_EQ(player.Shows("netIncomeText"), "-$58,500/yr");
    EXPECT_EQ(assets.CalculateNetWorth(Life()), 150'000);
}
