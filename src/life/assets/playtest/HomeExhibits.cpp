// The dialogs of homes for the gallery, and short cuts to a house.
#include "core/GameData.h"
#include "life/assets/HomeManager.h"
#include "life/assets/contracts/Negotiation.h"
#include "life/assets/houses/HouseDetailsModal.h"
#include "life/assets/houses/HouseListObj.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/renting/PropertyRentalContract.h"
#include "player/Commands.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"

namespace {

HousePtr MakeHouse(HouseType type, bool isHaunted = false) {
    const HousePtr house = HouseUtils::GenerateHouse(type, {.canBeRare = true});
    // Replaces the aspects that the generator chose, so being haunted is the only one left.
    if (isHaunted) house->aspects = {HouseAspect::HAUNTED};
    return house;
}

void ShowEveryKind() {
    std::vector<HousePtr> houses;
    // Walks the numbers of the enum, so APARTMENT has to stay its first value and PAGODA its last,
    // without gaps. Types whose number divides by 4 are made haunted, which puts both looks into
    // one list.
    for (int type = int(HouseType::APARTMENT); type <= int(HouseType::PAGODA); type++)
        houses.push_back(MakeHouse(HouseType(type), type % 4 == 0));
    ModalManager::instance->CreateNewListModal({.titleText = "Houses", .dataList = ListOf<HouseListObj>(houses)});
}

void ShowCastle() {
    ModalManager::instance->Open<HouseDetailsModal>()->UpdateModal(MakeHouse(HouseType::CASTLE, true));
}

// A contract with all that one can say of itself.
struct ShownContract : Contract {
    // Sets the negotiations left by hand, so the dialog opens with three of them.
    ShownContract() : Contract({120'000'000, 3}, 0) { negotiationsLeft = 3; }
    // One entry with an icon and one with bold markup and an ampersand, to show how the dialog
    // copes with each.
    ContractDetails GetDetails() const override {
        return {{{"Ghana", "flag_ghana"}, {"Contract with <b>Moth & Lantern Tea</b>"}}, GenerateStringDataList()};
    }
};

// The last field of each entry is true for all three; the gallery shows them by calling the
// function beside the name.
const Enlist<Exhibit> EXHIBITS = {
    {"Houses", ShowEveryKind, true},
    {"Haunted castle", ShowCastle, true},
    {"Negotiation", [] { CreateContractNegotiateModal({.contract = std::make_shared<ShownContract>()}); }, true},
};

const Enlist<Command> COMMANDS = {
    {"house TYPE [haunted]", "gives the player a house of that id of the table houses", [](Player&, Words& words) {
         // The number goes straight into the enum, so it has to be one that HouseType knows.
         // Reading it in a statement of its own makes sure that the id is taken before the second
         // word.
         const auto type = HouseType(AsNumber(words.Next()));
         // The house is added without payment or contract. A second word other than "haunted"
         // leaves the house as it was generated.
         Life().ownedHouses.push_back(MakeHouse(type, words.Next() == "haunted"));
     }}};

const Enlist<Switch> SWITCHES = {SWITCH(HomeManager, disablePartyLimit), SWITCH(HomeManager, alwaysHauntedDeath),
                                 SWITCH(HomeManager, alwaysCatchGhost)};

}  // namespace
