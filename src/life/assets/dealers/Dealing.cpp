// Buying and selling cars, boats and aircraft, and having the last two repaired.
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "life/assets/AssetManager.h"
#include "life/assets/dealers/Discount.h"
#include "life/assets/money/Debt.h"
#include "life/assets/vehicles/AssetListObj.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "online/FirebaseHelper.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Palette.h"
#include "ui/images/AssetsImgHelper.h"

using namespace AssetUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int NEW_CAR_HAPPINESS = 15;

void DriveOffTheLot(const std::shared_ptr<Car>& car, double price, int discountPct) {
    FirebaseHelper::LogEvent("buy_car");
    Life().ownedCars.push_back(car);
    MoneyChange::ChangeMoney(-price);
    ChangeHappiness(NEW_CAR_HAPPINESS);

    const std::string what = PrependAOrAn(car->displayString, true);
    SocialMediaUtils::CreatePostableResultModal(
        fmt::format("You bought {}{}!\n{}\n{}", what, DiscountText(discountPct), MoneyChangeFormat(-price), StatLine()),
        car->GetIcon(),
        {SocialMediaTopic::FLEX, "Vroom Vroom", "I bought " + what, AssetsImgHelper::GetPath(AssetsIcon::CAR_KEYS)});
    Conclude(fmt::format("I bought {} for {}.", what, MoneyDisplayNoSign(-price)));
    AchievementManager::UpdateAchievement(AchievementUtils::CARS, 1, true);
    ShowAndSave();
}

std::string PurchaseQuestion(const Debt::Plan& plan, const std::string& name) {
    return fmt::format("Spend {} to buy <b>{}</b>?\n{}", MoneyDisplayFormat(plan.price), name,
                       StatChangeFormat("Upkeep", MoneyDisplayFormat(-plan.upkeep, false, "/yr")));
}

// Asks, and refuses a yes that can't be paid for. `reason` completes "You do not have enough money to ...".
Task<bool> StartBuyModalFlow(std::string title, std::string question, std::string reason, std::string icon,
                             Debt::Plan plan) {
    const bool canPay = MoneyChange::HasEnoughMoney(plan.price);
    const std::string means = MoneyAtHand() + (canPay ? Debt::WarningLine(Life(), plan) : "");
    const auto modal = Modals().CreatePriorityBasicModal(title, question + means, icon, {{"Ok"}, {"Cancel"}},
                                                         {.bkgColor = PALETTE.assets});
    if (!co_await modal) co_return false;
    if (MoneyChange::HasEnoughMoney(plan.price)) co_return true;
    Modals().ShowBrokeModal(plan.price, reason, false, false);
    co_return false;
}

}  // namespace

Task<> AssetManager::ShowCarListing() {
    const int discountPct = RollDiscountPct();
    const auto car = co_await PickFrom<Car>(
        {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = "Brindle Dealership",
         .emptyText = "No Cars Available",
         .extraInfoText = fmt::format("{} Pick a car to buy it{}.", BalanceLine(), DiscountText(discountPct)),
         .dataList = ListOf<AssetListObj>(market.GetCarList()),
         .bkgColor = PALETTE.assets});
    if (!car) co_return;

    const double price = std::floor(double(car->price) * (100 - discountPct) / 100);
    if (!MoneyChange::HasEnoughMoney(price))
        co_return MoneyChange::DisplayNoMoneyModal("You do not have enough money to buy this car...", "broke");
    const Debt::Plan plan = {AssetType::CAR, price, double(car->upkeep), double(car->price)};
    const std::string question = PurchaseQuestion(plan, car->displayString);
    if (!co_await StartBuyModalFlow("Buy", question, "purchase this vehicle", car->GetIcon(), plan)) co_return;
    if (market.Take(*car)) DriveOffTheLot(car, price, discountPct);
}

void AssetManager::ShowVehiclePurchaseModal(AssetType type) {
    if (Life().age < MIN_ASSETS_AGE) return;
    if (type == AssetType::CAR) return void(ShowCarListing());

    const bool isAircraft = type == AssetType::AIRCRAFT;
    const std::string title = isAircraft ? "Aircraft For Sale" : "Boats For Sale";
    Modals().CreateNewListModal(
        {.titleText = title,
         .emptyText = "No " + title,
         .extraInfoText = BalanceLine(),
         .dataList =
             isAircraft ? ListOf<AssetListObj>(market.GetAircraftList()) : ListOf<AssetListObj>(market.GetBoatsList()),
         .OnBaseListDataSelected = OnPick<Vehicle>([this](auto vehicle) { BuyVehicle(vehicle); }),
         .bkgColor = PALETTE.assets});
}

Task<> AssetManager::BuyVehicle(std::shared_ptr<Vehicle> vehicle) {
    const double price = vehicle->initialValue;
    const std::string name = vehicle->GetSummaryString();
    const Debt::Plan plan = {vehicle->GetType(), price, vehicle->GetUpkeep()};
    const std::string question = PurchaseQuestion(plan, name);
    if (!co_await StartBuyModalFlow("Buy", question, "purchase this vehicle", vehicle->GetIcon(), plan)) co_return;
    if (!market.Take(*vehicle)) co_return;

    vehicle->isOwned = true;
    const auto boat = std::dynamic_pointer_cast<Boat>(vehicle);
    if (boat) Life().ownedBoats.push_back(boat);
    else Life().ownedAircraft.push_back(std::static_pointer_cast<Aircraft>(vehicle));
    MoneyChange::ChangeMoney(-price);

    const std::string news = fmt::format("bought the <b>{}</b>.\n{}", name, MoneyChangeFormat(-price));
    Modals().CreateGenericConfirmModal("Purchase", "You " + news, vehicle->GetIcon());
    EventsManager::AddEvent("I " + news);
    AchievementManager::UpdateAchievement(boat ? AchievementUtils::BOATS : AchievementUtils::AIRCRAFT, 1, true);
    ShowAndSave();
}

Task<> AssetManager::SellCar(std::shared_ptr<Car> car) {
    const std::string price = MoneyDisplayFormat(car->price);
    const auto question = Modals().CreateBasicModal(
        "Sell",
        fmt::format("Are you sure you want to sell your <b>{}</b>?\n\nCurrent selling price: {}", car->displayString,
                    price),
        "cash_in_hand", {{"Yes"}, {"No"}});
    if (!co_await question || !RemoveOwnedCar(*car)) co_return;

    MoneyChange::ChangeMoney(car->price);
    Modals().CreateGenericConfirmModal("Sold",
                                       fmt::format("You sold your <b>{}</b> for {}.", car->displayString, price));
    EventsManager::AddEvent(fmt::format("I sold my <b>{}</b> for {}.", car->displayString, price));
    ShowAndSave();
}

Task<> AssetManager::SellVehicle(std::shared_ptr<Vehicle> vehicle) {
    const double value = vehicle->GetCurrentValue();
    const auto question = Modals().CreateBasicModal(
        "Sell?",
        fmt::format("Are you sure you want to sell your <b>{}</b> for {}?", vehicle->GetSummaryString(),
                    value > 0 ? MoneyDisplayFormat(value) : "nothing"),
        "moneybag", {{"Ok"}, {"Cancel"}}, {.showClose = true});
    if (!co_await question || !Owns(Life(), *vehicle)) co_return;

    const auto isSold = [&](const auto& owned) { return owned->id == vehicle->id; };
    std::erase_if(Life().ownedBoats, isSold);
    std::erase_if(Life().ownedAircraft, isSold);
    MoneyChange::ChangeMoney(value);

    const std::string name = vehicle->GetSummaryString();
    Modals().CreateGenericConfirmModal(
        "Sold",
        fmt::format("You sold your <b>{}</b> for <b>{}</b>.", name, value > 0 ? MoneyDisplayNoSign(value) : "nothing"),
        "moneybag");
    EventsManager::AddEvent(fmt::format("I sold my <b>{}</b>.\n{}", name, MoneyChangeFormat(value)));
    ShowAndSave();
}

Task<> AssetManager::HandleRepairVehicle(std::shared_ptr<Vehicle> vehicle) {
    if (vehicle->condition >= Vehicle::PERFECT_CONDITION) {
        Modals().CreateGenericConfirmModal("Repair", "No repairs required, this vehicle is in perfect condition.");
        co_return;
    }
    const double cost = vehicle->GetInstantRepairCost();
    const std::string name = vehicle->GetSummaryString();
    const std::string question =
        fmt::format("Would you like to spend {} to repair your <b>{}</b>?", MoneyDisplayFormat(cost), name);
    // What is repaired now isn't on the birthday.
    const Debt::Plan plan = {.price = cost, .upkeep = -CalcBirthdayRepair(*vehicle)};
    if (!co_await StartBuyModalFlow("Repair", question, "repair your vehicle", "repair", plan)) co_return;
    if (!Owns(Life(), *vehicle) || vehicle->GetInstantRepairCost() != cost) co_return;

    vehicle->condition = Vehicle::PERFECT_CONDITION;
    MoneyChange::ChangeMoney(-cost);
    EventsManager::AddEvent(fmt::format("I repaired my <b>{}</b>.\n{}", name, MoneyChangeFormat(-cost)));
    ShowAndSave();
}
