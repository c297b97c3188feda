/*
 * Follows vehicles from the market through purchase, use, wear, repair and sale to the gift or the
 * inheritance. Some tests call the asset manager directly and others press the buttons a player
 * would, and both then look at the same life, its diary and the open dialogs. Actions that ask
 * first take effect when AcceptAll or a button answers them, so the balance is checked after that.
 * Where chance decides, a test checks a range or repeats the action.
 */
#include "core/GameController.h"
#include "life/assets/VehiclesFixture.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/AssetRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Pictures.h"
#include "util/ZtUtils.h"

using Vehicles = VehiclesFixture;

// The figures follow from PRICE. At full condition the boat's upkeep is 50,000 plus 5%. At 60 it
// also pays for the 40 missing points, 400,000 plus 5%, which makes 472,500. An instant repair of
// the same points adds 10% for a boat and 30% for an aircraft.
TEST_F(Vehicles, ConditionDecidesValueUpkeepAndRepair) {
    const auto boat = AddBoat(), worn = AddBoat(60);
    EXPECT_DOUBLE_EQ(boat->CalcMaintThisYear(), 52'500);
    EXPECT_DOUBLE_EQ(worn->CalcMaintThisYear(), 472'500);
    EXPECT_EQ(worn->GetCurrentValue(), 600'000);
    EXPECT_EQ(worn->GetInstantRepairCost(), 440'000);
    EXPECT_EQ(AddAircraft(60)->GetInstantRepairCost(), 520'000);

    const std::pair<int, const char*> bands[] = {{0, "Inoperable"},   {1, "Shabby"},       {29, "Shabby"},
                                                 {30, "Operational"}, {99, "Operational"}, {100, "Pristine"}};
    for (const auto& [condition, word] : bands)
        EXPECT_EQ(AssetUtils::GetVehicleConditionString(*AddBoat(condition)), word);
}

TEST_F(Vehicles, AYearChargesAndRepairsTheMaintainedOnceAndWearsTheOthers) {
    const auto boat = AddBoat(60);
    const auto plane = AddAircraft(8);
    plane->shouldMaintain = false;
    assets.HandleExpenses();
    // Both steps run, yet the boat is paid for once. The 472,500 restores it to 100, so the next
    // year costs the plain 52,500. The plane, which is not maintained, falls from 8 to 0 and no
    // lower.
    assets.AdvanceVehicles();
    EXPECT_EQ(Life().money, MONEY - 472'500);
    EXPECT_EQ(std::pair(boat->condition, boat->age), std::pair(100, 1));
    EXPECT_EQ(plane->condition, 0);
    EXPECT_THAT(Diary(), HasSubstr("I spent $472,500 to maintain my vehicles"));

    assets.AdvanceVehicles();
    EXPECT_EQ(Life().money, MONEY - 472'500 - 52'500);
}

TEST_F(Vehicles, AnHeirTooYoungToPayGetsNoRepair) {
    const auto boat = AddBoat(60);
    SetAge(17);
    assets.AdvanceVehicles();
    EXPECT_EQ(Life().money, MONEY);
    EXPECT_EQ(boat->condition, 60);
}

TEST_F(Vehicles, OldOnesTurnAntiqueOnce) {
    const auto young = AddBoat();
    // These seven turn 80 in the coming year, while the first boat turns 1. A single dialog has to
    // serve for all seven, so it ends by counting what it does not list.
    for (int i = 0; i < 7; i++) AddBoat()->age = 79;
    assets.AdvanceVehicles();
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr("...and 1 more")));
    EXPECT_FALSE(young->IsAntique());
    const double value = Life().ownedBoats.back()->GetCurrentValue();
    EXPECT_THAT(value / PRICE, Within(3, 9));

    // A second year must neither multiply the value again nor count the boats again: progress
    // stays at 7 and does not become 14.
    assets.AdvanceVehicles();
    EXPECT_THAT(AcceptAll(), IsEmpty());
    EXPECT_EQ(Life().ownedBoats.back()->GetCurrentValue(), value);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::ANTIQUE), 7);
}

TEST_F(Vehicles, EveryOfferHasAPictureAndRoomAndCarsComeInTheirColour) {
    for (int i = 0; i < 10; i++) {
        VehicleMarket market;
        for (const auto& car : market.GetCarList()) EXPECT_TRUE(Pictures::Find(car->GetIcon())) << car->GetIcon();
        for (const auto& boat : market.GetBoatsList())
            EXPECT_TRUE(Pictures::Find(boat->GetIcon()) && boat->capacity > 0);
        for (const auto& plane : market.GetAircraftList())
            EXPECT_TRUE(Pictures::Find(plane->GetIcon()) && plane->capacity > 1);
    }
    // A set keeps equal pictures once. If two colours or two tiers shared a picture, the count
    // would fall short of colours times tiers.
    std::set<std::string> looks;
    for (const auto& [colour, paint] : ZtUtils::LSColors)
        for (int tier = 0; tier < Car::TOP_TIER; tier++)
            looks.insert(Pictures::Resolve(Car{.body = "SUV", .colour = colour, .tierID = tier}.GetIcon()));
    EXPECT_EQ(looks.size(), ZtUtils::LSColors.size() * Car::TOP_TIER);
}

TEST_F(Vehicles, NewCarsDifferFromLastYearsAsFarAsTheTablesAllow) {
    GenCarInfo tables = DatabaseHelper::instance->GetGenCarInfo();
    const auto old = VehicleMarket::GenerateCars(tables, {});
    for (const auto& car : VehicleMarket::GenerateCars(tables, old))
        for (const auto& other : old) EXPECT_FALSE(car->body == other->body && car->engine == other->engine);

    // With one body and one engine left, each car repeats last year's pair. Generation has to
    // accept that and still deliver 20, rather than search without end or offer fewer. The tables
    // are a copy, so the database keeps its own lists whole.
    tables.bodyInfoList.resize(1);
    tables.engineInfoList.resize(1);
    EXPECT_EQ(VehicleMarket::GenerateCars(tables, VehicleMarket::GenerateCars(tables, {})).size(), 20);

    // The pointer keeps last year's car alive after Advance has renewed the market, which must
    // then refuse to hand it out.
    const auto offer = assets.market.GetCarList().front();
    assets.Advance();
    EXPECT_FALSE(assets.market.Take(*offer));
}

TEST_F(Vehicles, AreLockedUntilEighteen) {
    SetAge(17);
    player.Press("Assets");
    player.Choose("tabButtons", "Vehicles");
    EXPECT_FALSE(player.Look("buyVehicleBtn"));
    player.Age();
    EXPECT_THAT(Diary(), HasSubstr("old enough to buy assets"));
    EXPECT_TRUE(player.Look("buyVehicleBtn"));
}

TEST_F(Vehicles, ACarIsBoughtSurvivesARestartAndIsSold) {
    // One below the 90 that brings a discount in the next test, so the full price is paid.
    Life().stats[Stat::charisma] = 89;
    OpenVehicles("Cars");
    player.Press("Buy Car");
    EXPECT_THAT(player.Reads(), testing::ContainsRegex("Upkeep: \\$[1-9]"));
    const Car car = *PickRow<Car>();
    AcceptAll();
    EXPECT_EQ(Life().money, MONEY - car.price);
    EXPECT_EQ(Life().stats[Stat::happiness], 50);
    EXPECT_EQ(assets.market.GetCarList().size(), 19);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::CARS), 1);

    player.Restart();
    OpenFirstOf("Cars");
    player.Press("Sell");
    EXPECT_THAT(AcceptAll(), ElementsAre(HasSubstr(car.displayString), StartsWith("Sold")));
    EXPECT_EQ(Life().money, MONEY);
    EXPECT_THAT(player.Reads(), HasSubstr("No Owned Cars"));
}

TEST_F(Vehicles, CharismaLowersThePriceOfACar) {
    Life().stats[Stat::charisma] = 90;
    assets.ShowCarListing();
    const double price = PickRow<Car>()->price;
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Buy: Spend"), HasSubstr("% discount")));
    // This is the share paid, in percent: 71 to 90 stands for a discount of 10 to 29. A car of
    // 20,000 at 15% off costs 17,000 and gives 85.
    EXPECT_THAT(std::round(100 * (MONEY - Life().money) / price), Within(71, 90));
}

TEST_F(Vehicles, NothingIsBoughtOrRepairedWithoutTheMoney) {
    Life().money = 50;
    for (const AssetType type : {AssetType::CAR, AssetType::BOAT, AssetType::AIRCRAFT}) {
        assets.ShowVehiclePurchaseModal(type);
        PickRow<Vehicle>();
        EXPECT_THAT(AcceptAll().back(), HasSubstr("not have enough money"));
    }
    EXPECT_EQ(AssetUtils::CalcAllVehiclesValue(Life()), 0);
    const auto boat = AddBoat(99);
    AssetManager::HandleRepairVehicle(boat);
    EXPECT_THAT(AcceptAll().back(), StartsWith("Broke"));
    EXPECT_EQ(boat->condition, 99);
    EXPECT_EQ(Life().money, 50);
}

TEST_F(Vehicles, WhatIsAskedTwiceHappensOnce) {
    Life().money = 1e9;
    const std::pair<std::shared_ptr<Vehicle>, const char*> OFFERS[] = {
        {assets.market.GetAircraftList().front(), AchievementUtils::AIRCRAFT},
        {assets.market.GetBoatsList().front(), AchievementUtils::BOATS}};
    // Asks a second time before the first request is accepted. However the second one is turned
    // away, the money must move once and the achievement must count once.
    const auto twice = [&](const auto& action) {
        action();
        action();
        AcceptAll();
    };
    for (const auto& [offer, goal] : OFFERS) {
        twice([&] { assets.BuyVehicle(offer); });
        EXPECT_EQ(Life().money, 1e9 - offer->initialValue);
        EXPECT_EQ(AchievementManager::GetProgress(goal), 1);
        twice([&] { AssetManager::SellVehicle(offer); });
        EXPECT_EQ(Life().money, 1e9);
    }
    twice([boat = AddBoat(60)] { AssetManager::HandleRepairVehicle(boat); });
    twice([car = AddCar()] { AssetManager::SellCar(car); });
    EXPECT_EQ(Life().money, 1e9 - 440'000 + 50'000);
}

TEST_F(Vehicles, ARepairAndTheSwitchShowAtOnceAndAreSaved) {
    AddBoat(95);
    OpenVehicles("Boats");
    player.Press("Buy Boat");
    EXPECT_THAT(player.Reads(), testing::ContainsRegex("Boats For Sale\n.*Upkeep: \\$[1-9]"));
    player.Press("closeBtn");
    player.Press("vehicleListAdapter.0.selectBtn");
    player.Press("Repair");
    player.Press("Ok");
    EXPECT_THAT(player.Reads(), HasSubstr("Pristine"));
    player.Press("maintenanceToggle");
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Auto Maintaining")));

    // The test does not save by itself: the repair, 5 points for 55,000, and the switch must
    // already be stored when the game restarts.
    player.Restart();
    EXPECT_EQ(Life().money, MONEY - 55'000);
    EXPECT_EQ(Life().ownedBoats.at(0)->condition, 100);
    EXPECT_FALSE(Life().ownedBoats[0]->shouldMaintain);
}

TEST_F(Vehicles, AFlightWithGuestsCostsWhatItsDialogSaid) {
    const auto plane = AddAircraft();
    OpenFirstOf("Aircraft");
    player.Press("Use");
    player.Press("Invite");
    player.Press("Invite");
    const auto guest = PickRow<Person>();
    PickRow<Person>(1);
    guest->closeness = 50;
    player.Press("Confirm");
    player.Press("Confirm");
    // Two guests add 1,500 to the 75,000 for the flight, and the sum shown here must be the one
    // that leaves the account.
    EXPECT_THAT(player.Reads(), HasSubstr("$76,500"));
    player.Press("Fly");
    EXPECT_THAT(AcceptAll(), ElementsAre(StartsWith("Fun Times")));
    EXPECT_EQ(Life().money, MONEY - 76'500);
    EXPECT_EQ(Life().currSocialEnergy, ENERGY - 10);
    EXPECT_EQ(Life().socialEnergyMax, ENERGY + 2);
    EXPECT_THAT(guest->closeness, Within(51, 55));
    EXPECT_GT(Life().stats[Stat::happiness], 35);
    // The wear is 8 to 14 points. The next test rests on the 14, so if this range changes, its
    // sums change as well.
    EXPECT_THAT(plane->condition, Within(86, 92));
}

TEST_F(Vehicles, ATripNamesTheWearThatTheBirthdayWillRepair) {
    const auto plane = AddAircraft();
    Life().money = 200'000;
    const auto reads = [&] {
        AssetManager::UseVehicle(plane);
        engine::Settle();
        const std::string text = player.Reads();
        player.Press("Cancel");
        return text;
    };
    // 75,000 for the flight, 57,500 for the upkeep, and up to 161,000 for this.
    EXPECT_THAT(reads(), testing::AllOf(HasSubstr("up to $161,000"), HasSubstr("Your birthday may put you in debt")));
    // The 161,000 is 14 points, or 140,000, plus 15%. With the flight and the upkeep it leaves
    // 6,500 of the 300,000.
    Life().money = 300'000;
    EXPECT_THAT(reads(), Not(HasSubstr("in debt")));
    // After a first flight, the birthday repairs the wear of both.
    plane->condition = 86;
    // The 14 points already lost and up to 14 more cost 322,000, which with the flight and the
    // upkeep leaves 5,500.
    Life().money = 460'000;
    EXPECT_THAT(reads(), testing::AllOf(HasSubstr("up to $322,000"), Not(HasSubstr("in debt"))));
    // Without maintenance the birthday repairs nothing, so the 14 points appear as lost value,
    // without the 15%.
    plane->shouldMaintain = false;
    EXPECT_THAT(reads(), testing::AllOf(HasSubstr("Loss of value: up to $140,000"), Not(HasSubstr("repair"))));
}

TEST_F(Vehicles, AnOutingInBadConditionSaysBeforeWhatItCanCost) {
    // Risk begins below a condition of 30, even for the healthy. The harm can reach 20: a health
    // of 21 would keep 1, so that case warns of a cost, while 20 would keep nothing and the button
    // speaks of death.
    const struct {
        int condition, health;
        const char* risk;
    } cases[] = {{30, 20, ""}, {29, 100, "Can cost 20 health"}, {0, 21, "Can cost 20 health"}, {0, 20, "Can kill you"}};
    for (const auto& [condition, health, risk] : cases) {
        Life().stats[Stat::health] = health;
        AssetManager::UseVehicle(AddBoat(condition));
        engine::Settle();
        EXPECT_EQ(dynamic_cast<ui::Button&>(*player.Look("Set Sail")).GetExtraText(), risk);
        EXPECT_EQ(player.Look("badConditionWarning") != nullptr, *risk != 0);
        player.Press("Cancel");
    }
}

TEST_F(Vehicles, AnOutingInBadConditionWrecksItAndTellsTheTrueHarm) {
    for (int i = 0; i < 8; i++) {
        Life().stats[Stat::health] = 100;
        const auto boat = AddBoat(29);
        const auto guest = AddFriend();
        AssetManager::HandleUseVehicleResult(*boat, {guest});
        auto dialogs = AcceptAll();
        std::erase_if(dialogs, [](const std::string& text) { return text.starts_with("Injured"); });
        const std::string told = dialogs.at(0);
        EXPECT_THAT(told, StartsWith("Uh-oh"));
        EXPECT_EQ(boat->condition, 0);
        EXPECT_THAT(guest->closeness, Within(45, 49));
        const int harm = 100 - Life().stats[Stat::health];
        EXPECT_LE(harm, 20);
        // The number is fenced in by other characters on both sides, so a harm of 2 does not pass
        // on a text that says 12 or 20.
        if (harm > 0) EXPECT_THAT(told, testing::ContainsRegex("Health:[^0-9]+" + std::to_string(harm) + "[^0-9]"));
    }
}

TEST_F(Vehicles, DrivingWithoutALicenseIsWarnedOfAndACrashIsPaidFor) {
    const auto car = AddCar();
    Life().money = 9'000;
    AssetManager::CheckForDriversLicense(car);
    engine::Settle();
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("up to -$9,500"), HasSubstr("may put you in debt")));
    Answer("Never Mind");
    Life().money = MONEY;
    EXPECT_THAT(AcceptAll(), IsEmpty());

    AssetManager::HandleCarCrash(*car);
    EXPECT_THAT(MONEY - Life().money, Within(5'000, 9'500));
    EXPECT_EQ(Life().stats[Stat::happiness], 29);

    // Neither the question declined above nor the crash handled directly counts as a drive, so ten
    // drives make exactly 10. Old modals are dropped first so that Answer meets the question of
    // this drive.
    for (int drive = 0; drive < 10; drive++) {
        ModalManager::instance->DropAllModals();
        AssetManager::CheckForDriversLicense(car);
        Answer("Do It");
    }
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::DRIVE), 10) << "also those that end in a crash";

    Life().passedDriving = true;
    EventsManager::instance->ignoreSeenEvent = true;
    int crashes = 0, stories = 0;
    // With a license the drive starts without a question to answer. More than one dialog marks a
    // drive that also brought a story. The bounds are wide because chance decides: up to a third
    // of the 60 drives may crash.
    for (int drive = 0; drive < 60; drive++) {
        ModalManager::instance->DropAllModals();
        AssetManager::CheckForDriversLicense(car);
        crashes += LastInDiary().starts_with("I crashed");
        stories += DialogTexts().size() > 1;
    }
    EXPECT_GT(stories, 5);
    EXPECT_LE(crashes, 20) << "It would be half of them without a license.";
}

TEST_F(Vehicles, AGivenCarLeavesTheGarageAndEndsTheYearsPresents) {
    const auto person = AddFriend();
    PressFor(person, "Gift");
    EXPECT_FALSE(player.TryPress("carBtn"));
    player.Press("closeBtn");

    const auto kept = AddCar();
    AddCar();
    PressFor(person, "Gift");
    player.Press("carBtn");
    // Row 1 is the second car, so the first one, kept, must be what remains.
    PickRow<Car>(1);
    EXPECT_THAT(player.Reads(), HasSubstr("Value: $50,000"));
    player.Press("Give");
    EXPECT_THAT(Life().ownedCars, ElementsAre(kept));
    EXPECT_THAT(person->closeness, Within(80, 99));
    EXPECT_FALSE(person->CanReceiveGift());
}

TEST_F(Vehicles, PassOnlyToAnHeirWhoIsClose) {
    AddCar();
    AddBoat();
    AddAircraft();
    const auto heir = AddChild(20);
    heir->closeness = 50;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*heir, 15));
    EXPECT_EQ(AssetUtils::CalcAllVehiclesValue(Life()), 2 * PRICE + 50'000);
    EXPECT_THAT(Diary(), HasSubstr("I inherited all the family cars, aircraft and boats."));

    // The heir now owns vehicles worth 2,050,000. The next child is one point below the closeness
    // of 50 that sufficed above, and gets none of them.
    SetAge(40);
    const auto distant = AddChild(20);
    distant->closeness = 49;
    ASSERT_TRUE(GameController::instance->NewGameAsChild(*distant, 15));
    EXPECT_EQ(AssetUtils::CalcAllVehiclesValue(Life()), 0);
}
