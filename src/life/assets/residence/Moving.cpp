/*
 * Leads the player from one home to another: by choice, by leaving, or by being put out at the
 * parents' age limit. The dialogs are coroutines, so life, jail or residence may have changed by
 * the time an answer comes, and the code checks again after waiting. Rented and owned homes both
 * pass ConfirmNewHome before SetResidence makes the change. The yearly checks warn first and evict
 * later, and both depend on the residence still being of the PARENTS type.
 */
#include "life/assets/residence/Moving.h"

#include "core/actions/Asking.h"
#include "life/activities/jail/JailManager.h"
#include "life/assets/haunted/Haunting.h"
#include "life/assets/houses/HouseListObj.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/renting/Renting.h"
#include "life/assets/residence/Residence.h"
#include "life/people/SocialUtils.h"
#include "ui/Palette.h"
#include "ui/images/AssetsImgHelper.h"
#include "ui/widgets/ActionButtons.h"

using namespace Telling;
using namespace ZtUtils;
using AssetsImgHelper::GetPath;

namespace {

constexpr int YEARS_OF_NOTICE = 3;

// A life without a residence record counts as not living with the parents.
bool LivesWithParents() {
    return Life().residenceData && Life().residenceData->residenceType == ResidenceType::PARENTS;
}

// The dead put nobody out.
std::string ParentsHouse() { return SocialUtils::IsBothParentsDead() ? "family's house" : "parents' house"; }

// The one rule for which houses qualify: owned in the family, in the current country and not
// already lived in. The unlocked button, the list and the checks around a move all use it, so they
// agree.
std::vector<HousePtr> HousesToMoveInto() {
    std::vector<HousePtr> houses = HouseUtils::GetFamilyHouses(Life());
    std::erase_if(houses, [](const HousePtr& house) {
        return !Homes::IsInThisCountry(*house) || HouseUtils::IsCurrentPlayerResidence(Life(), *house);
    });
    return houses;
}

bool CanMoveInto(const HousePtr& house) { return Contains(HousesToMoveInto(), house); }

// The question stays beneath the homes, and with it all other news of the year waits.
Task<> FindFirstHome(ModalPtr question) {
    const LifeToken life;
    co_await Homes::ShowHousingSelectionModal();
    // The question is answered on the player's behalf once there is a home. Without one it stays
    // open, and the player can try again or choose to wait.
    if (life.IsCurrent() && Life().HasResidence()) question->Answer(0);
}

Task<> TellOfEviction() {
    const LifeToken life;
    const std::string title = "Moving Out", icon = GetPath(AssetsIcon::MOVED),
                      news = fmt::format(
                          "You have been kicked out of your {}, you're at that age where you must "
                          "become independent!",
                          ParentsHouse());
    // A jailed player can't look for a home, so the question is skipped and the news is simply
    // told.
    if (!Life().isJailed) {
        const ModalAnswer answer = co_await Modals().CreateBasicModal(
            title, news + "\n\nFind a place to live now?", icon,
            {{.text = "Find Now", .action = [] { FindFirstHome(Modals().Front()); }, .closeAfterPress = false},
             {"Maybe Later"}});
        // After a successful search the player has a residence by now, so this shows for those who
        // put the search off.
        if (!answer.wasDropped && !Life().HasResidence()) Homes::ShowHomelessModal();
        // When jail has overtaken the question, control falls through to the plain telling below.
        if (!JailManager::HasOvertaken(answer, life)) co_return;
    }
    Tell(title, news, icon);
}

}  // namespace

namespace Homes {

// Needs a residence record, even a homeless one, because ownedHouseID is read from it on each
// pass.
Task<> ShowHousingSelectionModal() {
    for (const LifeToken life; life.IsCurrent() && !Life().isDead && !Life().isJailed;) {
        const bool livesInOwn = HouseUtils::GetOwnedHouse(Life(), Life().residenceData->ownedHouseID) != nullptr;
        const ModalAnswer way = co_await Modals().CreateTwoButtonSelectionModal(
            "Select Residence",
            {.btnText = "Rent", .desc = "Rent a place to live", .icon = GetPath(AssetsIcon::RENT_CONTRACT)},
            {.btnText = "Owned Property",
             .desc = "Move into a property that you already own",
             .icon = GetPath(AssetsIcon::MANY_HOUSES),
             .reqText = livesInOwn ? "No other in this country" : "None in this country",
             .isUnlocked = !HousesToMoveInto().empty()},
            PALETTE.assets);
        // The first button leads to the rentals, the second to the owned houses. A true result
        // means the player has moved and ends the choice; false asks again.
        if (way.IsClosed() || co_await (way ? ShowRentalProperties() : ShowOwnedPropertiesForMoveIn())) co_return;
    }
}

Task<bool> ShowOwnedPropertiesForMoveIn() {
    for (const LifeToken life; life.IsCurrent() && !Life().isDead;) {
        const auto house = co_await PickFrom<House>(
            {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
             .titleText = "Owned Properties",
             .emptyText = "No Owned Properties",
             .extraInfoText = "You can only move into properties in your current country." + NeededRoomText(),
             .dataList = ListOf<HouseListObj>(HousesToMoveInto()),
             .bkgColor = PALETTE.assets});
        if (!house) break;
        if (co_await MoveIntoOwnedProperty(house)) co_return true;
    }
    co_return false;
}

Task<bool> MoveIntoOwnedProperty(HousePtr house) {
    // The house is checked on both sides of the wait, since it may stop qualifying while the
    // confirmation is open. The first check also spares the player a question about a house that
    // is already ruled out.
    if (!CanMoveInto(house) || !co_await ConfirmNewHome(house, "Your") || !CanMoveInto(house)) co_return false;
    SetResidence(ResidenceType::OWNED, nullptr, house, true);
    co_return true;
}

Task<> LeaveHome() {
    // Holding the record keeps it alive during the question and lets the code see afterwards
    // whether it is still the current one.
    const auto home = Life().residenceData;
    if (!Life().HasResidence() || Life().IsMinor()) co_return;
    const std::string question = fmt::format(
        "Are you sure you want to {}move out of your <b>{}</b>{}?\n\nYou will become <b>homeless</b>!",
        home->IsRenting() ? "stop renting and " : "", home->GetHouse()->GetDisplayName(), CompanyText(" with your "));
    const ModalPtr dialog = Modals().CreateGenericYesNoModal(
        {.title = "Move Out", .description = question, .imagePath = GetPath(AssetsIcon::MOVED), .isDangerous = true});
    // If the player has moved in the meantime, a late yes must not make them homeless from the new
    // home.
    if (!co_await dialog || Life().residenceData != home) co_return;
    EventsManager::AddEvent(fmt::format("I moved out of my <b>{}</b>.", home->GetHouse()->GetDisplayName()));
    BecomeHomeless();
}

bool IsInThisCountry(const House& house) { return house.countryID == Life().GetCurrentCountryID(); }

Task<bool> ConfirmNewHome(HousePtr house, std::string whose) {
    // Needed room leaves out the player, while the text counts them. With a partner and two
    // children the need is 3, so a house with room for 2 is refused and the message speaks of 4
    // family members.
    if (house->MaxHouseholdCount() < GetNeededRoom()) {
        const std::string refusal = fmt::format(
            "Your selected residence can only house <b>{}</b> people but you have <b>{}</b> immediate family members "
            "to house.\n\n<i>Immediate family includes you, your partner and dependent children</i>",
            house->CalcCapacity(), GetNeededRoom() + 1);
        co_await Modals().CreateGenericRedModal("Not Enough Space", refusal, "crossout", {}, Turn::AT_ONCE);
        co_return false;
    }
    if (!house->IsHaunted()) co_return true;
    const std::string warning = fmt::format("{} <b>{}</b> is haunted. The ghost {}!\n\nContinue with the move?", whose,
                                            house->GetDisplayName(), GhostRisk("you"));
    const ModalPtr question =
        Modals().CreatePriorityBasicModal("Haunted", warning, GetPath(AssetsIcon::SIMPLE_GHOST),
                                          {{"Proceed", {}, ButtonThemeType::RED_BUTTON}, {"Cancel"}});
    co_return bool(co_await question);
}

std::string NeededRoomText() {
    const int needed = GetNeededRoom();
    return needed ? fmt::format(" Your family needs <b>{}</b>.", StringWithCount(needed, "bedroom")) : "";
}

int GetYearsOfNotice() {
    const int years = SocialUtils::MOVE_OUT_AGE - Life().age;
    // With 3 years left the result is 3, with 4 it is 0 because notice has not begun, and once the
    // age is reached or passed it is 0 again.
    return LivesWithParents() && years <= YEARS_OF_NOTICE ? std::max(years, 0) : 0;
}

void CheckForMoveOutOfParentsHouseWarning() {
    // Zero also covers the year of the eviction itself, which CheckMoveOutOfParentsHouse handles,
    // so nobody is warned of it then.
    if (GetYearsOfNotice() == 0) return;
    const std::string when =
        fmt::format("{} in <b>{}</b>.", ParentsHouse(), StringWithCount(GetYearsOfNotice(), "year"));
    Modals().CreateGenericRedModal("Moving Out", "You will be kicked out of your " + when, GetPath(AssetsIcon::MOVED));
    EventsManager::AddEvent(StringRed("I will be kicked out of my " + when));
}

void CheckMoveOutOfParentsHouse() {
    // This must come before SetResidence, which replaces the record that LivesWithParents reads.
    if (Life().age < SocialUtils::MOVE_OUT_AGE || !LivesWithParents()) return;
    EventsManager::AddEvent("I was kicked out of my " + ParentsHouse() + ".");
    // No dialog here, because TellOfEviction gives the news and shows the homeless one when it is
    // due.
    SetResidence(ResidenceType::HOMELESS, nullptr, nullptr, false);
    // SetResidence has just tried to house the family in the new record. Clearing it leaves nobody
    // listed as living with the evicted player; needsHousing is not touched.
    Life().residenceData->household.clear();
    // Not awaited: the step of the year goes on while the question is open.
    TellOfEviction();
}

}  // namespace Homes
