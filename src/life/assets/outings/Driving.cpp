// Taking a car out, with or without a license. The finer the car, the greater the joy and the grief.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/activities/misc/MiscManager.h"
#include "life/assets/AssetManager.h"
#include "life/assets/money/Debt.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/EventType.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int CRASH_WITH_LICENSE = 10, CRASH_WITHOUT_LICENSE = 50, CRASH_WHEN_TOO_YOUNG = 80;
constexpr IntRange REPAIR_PCT = {10, 19};
constexpr int HAPPINESS_PER_TIER = 2;
constexpr int EVENT_ON_THE_ROAD = 40;

int CrashChance(const GameData& life) {
    // A license counts before age does, so a young driver who has one gets the lowest chance.
    if (life.passedDriving) return CRASH_WITH_LICENSE;
    return life.age < MiscManager::MIN_AGE_DRIVING ? CRASH_WHEN_TOO_YOUNG : CRASH_WITHOUT_LICENSE;
}

// Rounded down to whole money: 19 percent of 25,999 is 4,939.81 and costs 4,939.
double RepairCost(const Car& car, int pct) { return std::floor(double(car.price) * pct / 100); }

std::string Warning(const Car& car) {
    // Names the top of the repair range, so that the real bill never exceeds what the player
    // agreed to. The debt warning uses the same cost and says "may", because luck can make it
    // cheaper.
    const double cost = AssetManager::CalcWorstCrash(car);
    return fmt::format(
        "You have a HIGH chance of crashing if you don't have a license.\n{}{}{}",
        StatChangeFormat("If you crash", fmt::format("up to {}, {}", MoneyDisplayFormat(-cost),
                                                     NumbersWithCommasColored(-HAPPINESS_PER_TIER * car.GetCarTier(),
                                                                              true, " Happiness"))),
        MoneyAtHand(), Debt::WarningLine(Life(), {.price = cost, .isWorstCase = true}));
}

}  // namespace

double AssetManager::CalcWorstCrash(const Car& car) { return RepairCost(car, REPAIR_PCT.max); }

Task<> AssetManager::CheckForDriversLicense(std::shared_ptr<Car> car) {
    if (!Life().passedDriving) {
        const auto warning =
            Modals().CreateBasicModal("Go for a Spin", Warning(*car), "car_warning", {{"Do It"}, {"Never Mind"}});
        // Only an unlicensed driver is asked. Declining ends it before the achievement or any
        // roll.
        if (!co_await warning) co_return;
    }
    // The car may have been sold or repossessed while the warning was open. The shared pointer
    // keeps the object alive, but it may no longer be the player's to drive.
    if (!AssetUtils::Owns(Life(), *car)) co_return;
    // Counted before the roll, so a drive that ends in a crash counts as well.
    AchievementManager::UpdateAchievement(AchievementUtils::DRIVE, 1, true);
    if (HandleWholeRoll(CrashChance(Life()))) HandleCarCrash(*car);
    else TakeCarOutForSpin(*car);
}

void AssetManager::HandleCarCrash(const Car& car) {
    // For a car with a price of 20,000, the roll of 10 to 19 percent makes this 2,000 to 3,800.
    const double cost = RepairCost(car, RandomRangeInclusive(REPAIR_PCT));
    MoneyChange::ChangeMoney(-cost);
    // Fixed by the tier, with no roll: a car of tier 3 costs 6 happiness, just as the warning
    // said.
    ChangeHappiness(-HAPPINESS_PER_TIER * car.GetCarTier());
    Modals().CreateBasicModal("And I OOP",
                              fmt::format("You crashed your {} and had to spend {} on repairs.\n{}", car.displayString,
                                          MoneyRed(cost), StatLine()),
                              "smoke", {{OKAY}});
    Conclude(fmt::format("I crashed my {} and spent {} on repairs.", car.displayString, MoneyFormat(cost)));
    ShowAndSave();
}

void AssetManager::TakeCarOutForSpin(const Car& car) {
    // The upper bound passed in is the amount that a crash would cost: 6 for tier 3.
    ChangeHappiness(RandomRange(1, HAPPINESS_PER_TIER * car.GetCarTier()));
    // Before the event that may follow.
    Modals().CreateBasicModal("Vroom Vroom",
                              fmt::format("You went for a drive in your {}.\n{}", car.displayString, StatLine()),
                              car.GetIcon(), {{"Great!"}}, {.turn = Turn::EVENT_RESULT});
    Conclude(fmt::format("I went for a drive in my {}.", car.displayString));
    // Comes after the drive has been told and logged, so that whatever happens on the road follows
    // it.
    if (HandleWholeRoll(EVENT_ON_THE_ROAD)) EventsManager::instance->DisplayEvent(EventType::CAR);
    ShowAndSave();
}
