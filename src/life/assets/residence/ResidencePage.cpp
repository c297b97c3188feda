/*
 * Shows the player's home and who lives in it, or a text and one button when there is none. The
 * constructor binds the buttons once; Update fills the rest from the life as it is now. It first
 * switches the fields for the two cases, then brings a copy of the record up to date and hands it
 * to ShowHome for the house and to ShowHousehold for the people.
 */
#include "life/assets/residence/ResidencePage.h"

#include "core/GameData.h"
#include "life/assets/AssetType.h"
#include "life/assets/houses/HouseDetailsModal.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "life/people/Person.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "ui/Palette.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

void ResidentListObj::UpdateObj(const Person& person) {
    avatarObj.UpdateObj(person, false);
    nameText = person.GetFullName();
    detailsText = fmt::format("{}, {}", person.GetRelationToPlayer(true), person.age);
}

void ResidentListObj::ShowPlayer(const GameData& life) {
    if (life.avatarData) avatarObj.UpdateObj(*life.avatarData);
    nameText = life.GetFullName();
    const std::string gender = life.GetGender() == Gender::they ? "nonbinary" : life.gender;
    detailsText = fmt::format("{}, {}, {}", life.GetJobTitle(), gender, life.age);
}

ResidencePage::ResidencePage() {
    setResidenceBtn.onClick = moveBtn.onClick = [] { Homes::ShowHousingSelectionModal(); };
    moveOutBtn.onClick = [] { Homes::LeaveHome(); };
    // The house is looked up at the click and not when the button is bound, so it is right after a
    // move as well.
    currHouseListObj.selectBtn.onClick = [] { Homes::HandleOwnedHouseClick(Life().residenceData->GetHouse()); };
    playerCard.selectBtn.SetActive(false);
    householdListComponent.Configure(SelectionMode::SINGLE_SELECT, OnPick<Person>([](std::shared_ptr<Person> person) {
                                         SocialManager::instance->ShowPersonDetails(person);
                                     }));
}

void ResidencePage::Update() {
    const GameData& life = Life();
    const bool hasHome = life.HasResidence();
    // This has to come before ShowHome and ShowHousehold: it turns on kickedTag and
    // noResidentsText along with the rest, and those two then decide whether they stay.
    for (ui::Field* field :
         std::initializer_list<ui::Field*>{&currHouseListObj, &kickedTag, &householdInfoTag, &noResidentsText, &moveBtn,
                                           &moveOutBtn, &playerCard, &householdListComponent})
        field->SetActive(hasHome);
    noResidenceText = life.IsMinor()
                          ? "<b>Homeless</b>\nYour family has no home of its own, and looks after you all the same"
                          : "<b>Homeless</b>\nYour <b>health</b> and <b>happiness</b> will be affected";
    noResidenceText.SetActive(!hasHome);
    setResidenceBtn.SetActive(!hasHome);
    for (ui::Button* button : {&setResidenceBtn, &moveBtn, &moveOutBtn})
        button->SetInteractable(life.age >= MIN_ASSETS_AGE, fmt::format("Age {}", MIN_ASSETS_AGE));
    if (!hasHome) return;

    // A copy: who only looks changes nothing.
    ResidenceData home = *life.residenceData;
    // The lists in the copy are its own, but the house and the contract are shared with the life's
    // record, so nothing may be written through those pointers here.
    Homes::UpdateHousehold(home);
    ShowHome(life, home);
    ShowHousehold(life, home);
}

void ResidencePage::ShowHome(const GameData& life, const ResidenceData& home) {
    const bool isParents = home.residenceType == ResidenceType::PARENTS;
    const bool isOwn = HouseUtils::GetOwnedHouse(life, home.ownedHouseID) != nullptr;
    // A rental hands over its contract instead of the house. The other two branches dereference
    // GetHouse(), so a home that isn't rented must have a house by now.
    if (home.IsRenting()) currHouseListObj.UpdateObj(*home.propertyRentalContract);
    else if (isParents) currHouseListObj.UpdateObj(*home.GetHouse(), TagData{"Parents", PALETTE.social});
    else currHouseListObj.UpdateObj(*home.GetHouse());
    currHouseListObj.upkeepText.SetActive(isOwn);
    currHouseListObj.capacityText.SetActive(!isParents);
    currHouseListObj.selectBtn.SetActive(isOwn);

    kickedTag = "Kicked out in " + ZtUtils::StringWithCount(Homes::GetYearsOfNotice(), "year");
    kickedTag.SetActive(Homes::GetYearsOfNotice() > 0);
    // The household leaves out the player, hence the one more: a partner and two children make 4.
    // The parents' house shows no numbers, and its capacity is hidden above as well.
    householdInfoTag =
        isParents ? "Household"
                  : fmt::format("Household ({}/{})", home.household.size() + 1, home.GetHouse()->CalcCapacity());
}

void ResidencePage::ShowHousehold(const GameData& life, const ResidenceData& home) {
    std::vector<std::shared_ptr<Person>> residents;
    for (const auto& [id, relationship] : home.household)
        residents.push_back(SocialUtils::GetPersonByRelationship(relationship, id));
    playerCard.ShowPlayer(life);
    householdListComponent.SetItems<ResidentListObj>(residents);
    // The aunt is no entry in the household, so she gets this text instead of a row, and it shows
    // even when siblings are listed.
    const bool hasAunt = life.IsMinor() && SocialUtils::IsBothParentsDead();
    noResidentsText = hasAunt ? "Your aunt lives here, too" : "No other residents";
    noResidentsText.SetActive(hasAunt || residents.empty());
}
