/*
 * Sells the player's houses, takes them away in a debt, and hands them from one generation to the
 * next. A sale splits the price between the player and whoever paid part of it, through
 * PartnersShareOf. An inheritance runs in two stages that share life.housesToInherit:
 * InheritHouses copies the houses into the heir's new life, straight into ownedHouses or into that
 * waiting list, and CheckForPropertyInheritance later empties the list once no parent keeps the
 * houses. Residence is handled apart from ownership, so code that removes a house must also deal
 * with a player who lives in it.
 */
#include "life/assets/houses/Owning.h"

#include "core/LifeSteps.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/generations/GenerationsHelper.h"
#include "core/texts/Figures.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "life/assets/residence/ResidenceHistoryData.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/images/AssetsImgHelper.h"

using namespace HouseUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// Capped at the price, so that a house which has lost value never leaves the player with less than
// nothing. With a price of 80,000 and 100,000 paid by the partner, the share is 80,000 and the
// player gets 0.
double PartnersShareOf(const House& house) { return std::min(house.price, house.partnerPaysAmount); }

// Or that of somebody who has left.
bool IsPartnersShare(const GameData& life, const House& house) {
    // An empty partnerID counts as the present partner's, but only while there is one. Without a
    // partner every share is treated as an ex's.
    return life.partner && (house.partnerID == life.partner->id || house.partnerID.IsEmpty());
}

std::string SaleQuestion(const House& house) {
    std::string text = fmt::format("Are you sure you want to sell your <b>{}</b>?\n{}", house.GetDisplayName(),
                                   StatChangeFormat("Current selling price", MoneyFormat(house.price)));
    if (const double share = PartnersShareOf(house); share > 0) {
        const std::string whose =
            IsPartnersShare(Life(), house) ? AppendPossessiveForName(Life().partner->GetFirstName()) : "Your ex's";
        text += OnNewLine(Lines({StatChangeFormat("Your share", MoneyFormat(house.price - share)),
                                 StatChangeFormat(whose + " share", MoneyFormat(share))}));
    }
    if (IsCurrentPlayerResidence(Life(), house)) text += Homes::LosesHomeText("selling the property");
    return text;
}

// Returns the sentence that tells of it, or nothing where the player had paid it all.
std::string PayOutPartner(const House& house) {
    // Books only the partner's side. The player's side is booked by SellHouse, which subtracts the
    // same capped share, so the two always add up to the price.
    const double share = PartnersShareOf(house);
    if (share <= 0) return {};
    if (!IsPartnersShare(Life(), house)) return fmt::format(" Your ex took the other {}.", MoneyFormat(share));
    Partner& partner = *Life().partner;
    partner.netWorth += share;
    return fmt::format(" {} got {} share of {} back.", partner.GetFirstName(), partner.HisOrHer(), MoneyFormat(share));
}

// A parent who had parted from the owner has no say in the family's houses.
bool KeepsHouses(const std::shared_ptr<Parent>& parent) { return parent && !parent->isDead && !parent->hadParted; }

// `leaving` says who doesn't stay in the family's house with the player.
void TellOfInheritance(size_t count, const std::string& leaving) {
    const std::string what = count == 1   ? "<b>the family's house</b>"
                             : count == 2 ? "<b>both</b> of the family's properties"
                                          : fmt::format("<b>all {}</b> of the family's properties", count);
    // One of them may have left the life alive.
    const GameData& life = Life();
    // Both parents have to be known and dead for this wording. With only one on record, the plain
    // "You've" is used.
    const bool haveBothDied = life.parent1 && life.parent2 && life.parent1->isDead && life.parent2->isDead;
    const std::string news = fmt::format(
        "{} inherited {}", haveBothDied ? "Due to the passing of both your parents, you've" : "You've", what);
    Modals().CreateGenericGreenModal("Inheritance", news + "!" + (leaving.empty() ? "" : "\n\n" + leaving),
                                     AssetsImgHelper::GetPath(AssetsIcon::MANY_HOUSES), {}, Turn::NORMAL);
    EventsManager::AddEvent(StringGreen(SecondToFirstPerson(news) + "."));
}

}  // namespace

namespace Homes {

void CountHouseTypes() {
    std::set<HouseType> types;
    // The set drops duplicates: three houses of two types report 2.
    for (const HousePtr& house : Life().ownedHouses) types.insert(house->houseType);
    AchievementManager::UpdateAchievement(AchievementUtils::HousingAchievement::DIVERSE_DWELLINGS, double(types.size()),
                                          false);
}

Task<> SellHouse(HousePtr house) {
    const ModalPtr question = Modals().CreateGenericYesNoModal({.title = "Sell",
                                                                .description = SaleQuestion(*house),
                                                                .imagePath = house->GetHouseIconPath(),
                                                                .yesText = "Sell",
                                                                .noText = "Cancel",
                                                                .isDangerous = true});
    // The player may have lost the house while the question was open. Removing it doubles as the
    // check, so a house that is already gone pays nothing. The pointer held by this coroutine
    // keeps the house alive for the lines below, even after it has left the list.
    if (!co_await question || !RemoveOwnedHouse(*house)) co_return;

    // For a price of 300,000 of which the partner paid 100,000, the player gets 200,000 here and
    // PayOutPartner deals with the other 100,000.
    const double proceeds = house->price - PartnersShareOf(*house);
    MoneyChange::ChangeMoney(proceeds);
    const std::string what = fmt::format("<b>{}</b> for {}.", house->GetDisplayName(), MoneyDisplayFormat(proceeds)),
                      partners = PayOutPartner(*house);
    Modals().CreateGenericConfirmModal("Sold", "You sold your " + what + partners, "cash_in_hand");
    EventsManager::AddEvent("I sold my " + what + SecondToFirstPerson(partners));
    // Removing the house from the list doesn't touch residenceData, so a player who lived there is
    // put out here.
    if (IsCurrentPlayerResidence(Life(), *house)) BecomeHomeless();
    else ShowAndSave();
}

std::string LosesHomeText(std::string_view how) {
    return StringRed(
        fmt::format("\n\nYou're currently living in this property. You will become <b>homeless</b> after {}!", how));
}

bool RemoveOwnedHouse(const House& house) {
    // Compares ids, not pointers, so a copy of the house finds the owned one too.
    return std::erase_if(Life().ownedHouses, [id = house.id](const HousePtr& owned) { return owned->id == id; }) > 0;
}

void LoseAllHouses() {
    GameData& life = Life();
    // Has to be found out before the list is cleared, because afterwards no owned house is left to
    // match the residence.
    const bool losesHome = life.residenceData && GetOwnedHouse(life, life.residenceData->ownedHouseID);
    life.ownedHouses.clear();
    if (losesHome) BecomeHomeless();
}

void TakeOverPartnersShare(GameData& life) {
    // Needs the dead partner still to be in life.partner. A share that belongs to an ex keeps its
    // amount, since IsPartnersShare turns it down.
    if (!life.partner || !life.partner->isDead) return;
    for (const HousePtr& house : GetFamilyHouses(life))
        if (IsPartnersShare(life, *house)) house->partnerPaysAmount = 0;
}

std::vector<HousePtr> GetFamilyHeritage(const GameData& life, const Child& child) {
    // The list holds pointers to the old life's own houses. Whoever puts them into another life
    // must copy them first, as InheritHouses does.
    std::vector<HousePtr> houses = GetFamilyHouses(life);
    // Also those that the parent was still waiting for.
    for (const auto* more : {&life.housesToInherit, &child.houses})
        houses.insert(houses.end(), more->begin(), more->end());
    return houses;
}

void InheritHouses(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    const std::vector<HousePtr> houses = GetFamilyHeritage(oldLife, child);
    if (houses.empty() || !GenerationsHelper::IsCloseEnoughToInherit(child)) return;
    // Looks at the heir's parents in the new life. One who is alive and hasn't parted is enough to
    // make the heir wait.
    const bool mustWait = KeepsHouses(life.parent1) || KeepsHouses(life.parent2);
    for (const HousePtr& old : houses) {
        // A copy, because the life that ended must stay as it is. All of it is the heir's.
        const auto house = std::make_shared<House>(*old);
        // Whatever a partner of the parent once paid is dropped, so a later sale gives the heir
        // the full price.
        house->partnerPaysAmount = 0;
        house->ResetPartyLimit();
        (mustWait ? life.housesToInherit : life.ownedHouses).push_back(house);
    }
    life.eventLog +=
        mustWait ? "\nI will inherit all the family properties!" : "\nI have inherited all the family properties!";
}

void CheckForPropertyInheritance() {
    GameData& life = Life();
    // Returning before the waiting list is touched leaves it whole, so a minor's houses are still
    // there for a later call.
    if (life.isDead || life.IsMinor() || !life.residenceData) return;
    if (KeepsHouses(life.parent1) || KeepsHouses(life.parent2)) return;
    const HousePtr parentsHouse =
        life.residenceData->residenceType == ResidenceType::PARENTS ? life.residenceData->GetHouse() : nullptr;

    // Taking the list and emptying it in one step keeps a later call from handing out the same
    // houses again.
    std::vector<HousePtr> heritage = std::exchange(life.housesToInherit, {});
    // The first generation has no earlier life to inherit from, so it gets the house in which it
    // lives with its parents. The residence becomes OWNED below, and parentsHouse is then null on
    // the next call.
    if (heritage.empty() && parentsHouse && life.generationNum == 1) heritage = {parentsHouse};
    life.ownedHouses.insert(life.ownedHouses.end(), heritage.begin(), heritage.end());

    // A home that the family had only rented, or has sold, doesn't become the heir's. But nobody who has just been
    // left a house should be put out on the street by parents who are dead.
    HousePtr own = parentsHouse ? GetOwnedHouse(life, parentsHouse->id) : nullptr;
    // Picks the first inherited house that is in this country, isn't haunted and has room. With
    // needed room for 4, a house for 3 is passed over.
    const auto fit = std::ranges::find_if(heritage, [](const HousePtr& house) {
        return IsInThisCountry(*house) && !house->IsHaunted() && house->MaxHouseholdCount() >= GetNeededRoom();
    });
    // Only somebody who still lives with the parents, in a house that isn't now their own, is
    // moved. An heir with a home elsewhere gets the houses and stays put.
    const bool moves = parentsHouse && !own && fit != heritage.end();
    if (moves) own = *fit;
    if (!heritage.empty()) TellOfInheritance(heritage.size(), own ? FamilysNewHomeText("your") : "");
    if (!own) return;

    if (moves) {
        // A record of its own: the history keeps the home of the years before.
        life.residenceData = std::make_shared<ResidenceData>(*life.residenceData);
        life.residenceHistory.push_back(
            std::make_shared<ResidenceHistoryData>(ResidenceHistoryData{life.residenceData, life.age}));
        EventsManager::AddEvent("I moved into the family's " + Bold(own->GetDisplayName()) + ".");
    }
    ResidenceData& home = *life.residenceData;
    home.residenceType = ResidenceType::OWNED;
    // Applies to a move and to staying in a parents' house that is now owned: house, id and type
    // change together, so that the residence and ownedHouses agree.
    home.relevantHouseCOPY = own;
    home.ownedHouseID = own->id;
    // The old household is emptied before HouseTheFamily fills the home for its new owner.
    home.household.clear();
    HouseTheFamily(life);
    if (const std::string text = FamilysNewHomeText("my"); !text.empty()) EventsManager::AddEvent(text);
}

}  // namespace Homes
