/*
 * Lets the player give a car or a house to a person. The dialog starts GiveCar or GiveHouse, which
 * both let the player pick an item, ask for confirmation, take it out of the player's possession
 * and then pass to HandOver for the effects and the telling. The item must be gone before HandOver
 * runs, as that step rewards the gift and saves without checking anything. A house needs extra
 * care, because the player may be living in it.
 */
#include "life/assets/gifts/GrandGifts.h"

#include "core/actions/Asking.h"
#include "core/texts/Figures.h"
#include "life/assets/AssetManager.h"
#include "life/assets/houses/HouseListObj.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/residence/Residence.h"
#include "life/assets/vehicles/AssetListObj.h"
#include "life/assets/vehicles/Vehicle.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Palette.h"
#include "ui/images/SocialImgHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

struct GrandGift {
    std::string yours, mine;  // What is given, as the dialog and as the diary say it.
    std::string icon;
    double price = 0;
    IntRange closeness;
    int happiness = 0;
};

// Both ends can be rolled, so a house may bring less closeness than a car: 40 against 49, for
// instance.
constexpr IntRange CAR_CLOSENESS = {30, 49}, HOUSE_CLOSENESS = {40, 59};
constexpr int CAR_HAPPINESS = 10, HOUSE_HAPPINESS = 15;

// It has left the player's hands already. Nobody takes another present in that year.
void HandOver(const GrandGift& gift, Person& person) {
    // The text reports what ChangeCloseness returns, not the number rolled.
    const int change = person.ChangeCloseness(RandomRangeInclusive(gift.closeness));
    const std::string lines = fmt::format("{}\n{}", OnNewLine(SocialUtils::GetClosenessChangeString(change, person)),
                                          SocialUtils::HandleSocialEnergyForAction(SocialAction::GIFT).Lines());
    const std::string receiver = fmt::format("{}, {}", person.GetRelationToPlayer(), person.GetFirstName(true));
    const std::string entry = fmt::format("I gifted {} to my {}!", gift.mine, receiver);
    // Setting the count to its maximum, rather than adding one, is what uses up the rest of the
    // year's presents.
    person.yearlyGiftCount = Person::MAX_GIFT_YEARLY;
    ChangeHappiness(gift.happiness);

    SocialMediaUtils::CreatePostableResultModal(fmt::format("You gifted {} to your {}!{}", gift.yours, receiver, lines),
                                                gift.icon, {SocialMediaTopic::GIFT, "Present!", entry, gift.icon});
    Conclude(entry + lines);
    // The gift counts as one whatever it was worth; the price matters only for the partner
    // achievement below.
    AchievementManager::UpdateAchievement(AchievementUtils::GIFT_COUNT, 1, true);
    if (person.Is<Partner>())
        AchievementManager::UpdateAchievement(AchievementUtils::PARTNER_GIFT_VALUE, gift.price, true);
    // Saving comes last, so that closeness, happiness, the diary entry and the achievements are
    // all in place.
    ShowAndSave();
}

std::string PickToGiveText(const Person& person) {
    return fmt::format("Pick one to give it to <b>{}</b>.", person.GetFirstName());
}

// `more` is what goes with it.
ModalPtr AskBeforeGiving(const Person& person, const std::string& name, const std::string& icon, double value,
                         const std::string& more = {}) {
    // The value shown is the item's price. A house that is the player's home adds a warning
    // through `more`; a car leaves it empty.
    return Modals().CreateGenericYesNoModal(
        {.title = "Gift",
         .description = fmt::format("Are you sure you want to give your <b>{}</b> to {}?\n{}{}", name,
                                    person.GetFirstName(), StatChangeFormat("Value", MoneyFormat(value)), more),
         .imagePath = icon,
         .yesText = "Give",
         .noText = "Cancel",
         .isDangerous = true});
}

// The person is held by a shared_ptr of the coroutine's own, so it stays alive while the dialogs
// are open. Closing the list without a pick, or answering no, ends it with nothing changed.
Task<> GiveCar(std::shared_ptr<Person> person) {
    const auto car = co_await PickFrom<Car>({.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
                                             .titleText = "Cars",
                                             .emptyText = "No Cars",
                                             .extraInfoText = PickToGiveText(*person),
                                             .dataList = ListOf<AssetListObj>(Life().ownedCars),
                                             .bkgColor = PALETTE.social});
    if (!car || !co_await AskBeforeGiving(*person, car->displayString, car->GetIcon(), car->price)) co_return;
    // Checked after the dialogs, when the answer counts. The order matters: the car is removed
    // only if the person can take it, and without a successful removal there is no reward.
    if (!person->CanReceiveGift() || !AssetManager::RemoveOwnedCar(*car)) co_return;
    // Only a Child gets the car into a list of its own. For anybody else the gift has just the
    // effects in HandOver.
    if (const auto child = std::dynamic_pointer_cast<Child>(person)) child->cars.push_back(car);
    HandOver({.yours = fmt::format("the <b>{}</b> from your garage", car->displayString),
              .mine = fmt::format("the <b>{}</b> from my garage", car->displayString),
              .icon = SocialImgHelper::GetPath(SocialIcon::GIFT),
              .price = double(car->price),
              .closeness = CAR_CLOSENESS,
              .happiness = CAR_HAPPINESS},
             *person);
}

// They go on living there together.
bool IsOfTheHousehold(const Person& person) {
    // Somebody still waiting in needsHousing counts as well as a member of the household. This
    // needs residenceData to be set.
    const ResidenceData& home = *Life().residenceData;
    return home.IsInHouseHold(person.id) || home.needsHousing.contains(person.id);
}

Task<> GiveHouse(std::shared_ptr<Person> person) {
    const auto house = co_await PickFrom<House>({.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
                                                 .titleText = "Houses",
                                                 .emptyText = "No Houses",
                                                 .extraInfoText = PickToGiveText(*person),
                                                 .dataList = ListOf<HouseListObj>(Life().ownedHouses),
                                                 .bkgColor = PALETTE.social});
    if (!house) co_return;
    // Both flags are settled while the player still owns the house, and are used again after it is
    // removed. Testing isHome first also keeps IsOfTheHousehold from reading residenceData when
    // another house is given.
    const bool isHome = HouseUtils::IsCurrentPlayerResidence(Life(), *house),
               losesHome = isHome && !IsOfTheHousehold(*person);
    const std::string more = losesHome ? Homes::LosesHomeText("giving it away") : "";
    if (!co_await AskBeforeGiving(*person, house->GetDisplayName(), house->GetHouseIconPath(), house->price, more))
        co_return;
    if (!person->CanReceiveGift() || !Homes::RemoveOwnedHouse(*house)) co_return;
    // If the player's home goes to someone of the household, that person becomes the host and the
    // player stays. Otherwise a Child gets the house in its list, whether it was the home or not,
    // and anybody else just gets the effects in HandOver.
    if (isHome && !losesHome) Life().residenceData->hostID = person->id;
    else if (const auto child = std::dynamic_pointer_cast<Child>(person)) child->houses.push_back(house);
    HandOver({.yours = "your " + Bold(house->GetDisplayName()),
              .mine = "my " + Bold(house->GetDisplayName()),
              .icon = house->GetHouseIconPath(),
              .price = house->price,
              .closeness = HOUSE_CLOSENESS,
              .happiness = HOUSE_HAPPINESS},
             *person);
    // Comes after HandOver, so the gift is told before the loss of the home that follows from it.
    if (losesHome) Homes::BecomeHomeless();
}

}  // namespace

ModalPtr CreatePersonGiftModal(const std::shared_ptr<Person>& person) {
    const auto modal = Modals().Open<PersonGiftModal>(Turn::AT_ONCE);
    modal->SetStory("Gift", fmt::format("What would you like to give {}?", person->GetFirstName(true)),
                    SocialImgHelper::GetPath(SocialIcon::GIFT));
    modal->SetBkgColor(PALETTE.social);
    // Answer 0 has no action attached here, unlike the car and the house, which start their own
    // coroutine.
    modal->AnswerWith(modal->miscGiftBtn, 0);
    modal->AnswerWith(modal->carBtn, 1, [person] { GiveCar(person); });
    const bool isMinor = Life().IsMinor();  // Whose car or house is an inheritance, and kept until 18.
    // The age takes precedence in the label: a minor without a car reads "Age 18", not "No Cars".
    modal->carBtn.SetInteractable(!Life().ownedCars.empty() && !isMinor, isMinor ? "Age 18" : "No Cars");
    modal->AnswerWith(modal->houseBtn, 2, [person] { GiveHouse(person); });
    modal->houseBtn.SetInteractable(!Life().ownedHouses.empty() && !isMinor, isMinor ? "Age 18" : "No Houses");
    return modal;
}
