/*
 * Builds the dialog for an event to which the player invites people. CreateSocialEventModal
 * filters the guest lists and opens it, and UpdateModal takes the event over and starts with those
 * already invited. From there invitedPeopleList is the shared state: the invite list replaces it,
 * ShowInvited redraws the text, the cost and the confirm button from it, and confirming hands it
 * to event.onConfirm with the dropdown's choice.
 */
#include "life/people/together/SocialEventModal.h"

#include "core/GameData.h"
#include "life/people/SocialUtils.h"
#include "ui/Theme.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr size_t LEAST_COMPANY = 2;
constexpr int INVITED_MARK_SIZE = 25;

}  // namespace

// Gives nullptr when a minor opens an event for adults, so callers have to check. Both lists are
// filtered, or somebody barred could still come in as already invited.
std::shared_ptr<SocialEventModal> CreateSocialEventModal(SocialEventModalData event) {
    if (event.isForAdults) {
        if (Life().IsMinor()) return nullptr;
        for (auto* people : {&event.inviteList, &event.alreadyInvited})
            std::erase_if(*people, [](const auto& person) { return !SocialUtils::MayDrinkTogether(*person); });
    }
    auto modal = ModalManager::instance->Open<SocialEventModal>();
    modal->UpdateModal(std::move(event));
    return modal;
}

SocialEventModal::SocialEventModal() {
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    AnswerWith(confirmBtn, 0, [this] {
        if (event.onConfirm) event.onConfirm(invitedPeopleList, dropdown.Get());
    });
}

void SocialEventModal::UpdateModal(SocialEventModalData newEvent) {
    event = std::move(newEvent);
    // A copy, because event.alreadyInvited is still needed to mark who was invited from the start.
    invitedPeopleList = event.alreadyInvited;
    SetBkgColor(event.bkgColor);
    dropdown.Offer(event.dropdownOptions);
    dropdown.SetActive(!event.dropdownOptions.empty());
    inviteTextArea.Init("Invites", "", "No Invites", "Invite", [this] { OpenInviteList(); });

    socialEnergySlider.Offer({0, double(Life().socialEnergyMax)});
    socialEnergySlider = Life().currSocialEnergy;
    socialEnergySlider.SetActive(event.showSocialEnergy);
    socialEnergyText = fmt::format("{}/{}", Life().currSocialEnergy, Life().socialEnergyMax);
    socialEnergyText.SetActive(event.showSocialEnergy);
    totalSocialEnergyCostText.SetActive(event.socialCostPerPerson != SocialEventModalData::NO_COST);
    ShowInvited();
}

int SocialEventModal::GetSocialEnergyCost() const {
    return SocialUtils::CalcSocialEventEnergyCost(event.socialCostPerPerson, int(invitedPeopleList.size()),
                                                  event.maxSocialEnergyUsage);
}

void SocialEventModal::OpenInviteList() {
    // keptAlive holds this dialog for as long as the list may call back, since the callback works
    // on it. The list opens with the present guests selected, so its answer can replace them
    // outright.
    ModalManager::instance->CreateNewListModal(
        {.selectionMode = event.selectionMode,
         .titleText = "Invite",
         .emptyText = event.emptyText,
         .dataList = event.customRows ? event.customRows(event.inviteList) : ListOf<GuestListObj>(event.inviteList),
         .onConfirm =
             [this, keptAlive = shared_from_this()](const ListItems& picked) {
                 invitedPeopleList = RecordsOf<Person>(picked);
                 ShowInvited();
             },
         .selectedItems = ListItems(invitedPeopleList.begin(), invitedPeopleList.end()),
         .maxSelection = event.maxSelection,
         .bkgColor = bkg.GetColor().value_or(PALETTE.social)});
}

void SocialEventModal::ShowInvited() {
    inviteTextArea.SetText(GenInviteListNames());
    SetStory(event.title, event.describe ? event.describe(invitedPeopleList) : event.description, event.iconPath);

    // Exactly enough energy will do: 20 is not short for a cost of 20, but it is for 21. An event
    // that hides the energy is not held back by it.
    const bool isShort = event.showSocialEnergy && Life().currSocialEnergy < GetSocialEnergyCost();
    totalSocialEnergyCostText = std::to_string(GetSocialEnergyCost());
    totalSocialEnergyCostText.SetColor(isShort ? PALETTE.loss : PALETTE.text);
    notEnoughSocialEnergy.SetActive(isShort);

    const bool hasCompany = event.allowSolo || invitedPeopleList.size() >= LEAST_COMPANY;
    // Without allowSolo one guest is too few, and the locked button says "2 guests". A lack of
    // energy alone locks it without a text, as notEnoughSocialEnergy is shown for that.
    confirmBtn.SetInteractable(!isShort && hasCompany, hasCompany ? "" : fmt::format("{} guests", LEAST_COMPANY));
}

// Goes through inviteList, so the names keep its order, and somebody found only in alreadyInvited
// is not listed.
std::string SocialEventModal::GenInviteListNames() const {
    const ThemeDataClass& theme = Colors();
    std::vector<std::string> lines;
    for (const auto& person : event.inviteList) {
        if (!Contains(invitedPeopleList, person)) continue;
        lines.push_back(BULLET_POINT + " " +
                        Bold(StringColor(person->GetFullName(), person->IsMale() ? theme.male : theme.female)));
        if (Contains(event.alreadyInvited, person))
            lines.back() += ApplyTextSizeOnString(" (Invited)", INVITED_MARK_SIZE);
    }
    return CombineStringListToString(lines, "\n");
}

void GuestListObj::UpdateObj(const Person& person) {
    avatarObj.UpdateObj(person, false);
    nameText = person.GetFullName();
    relationText = fmt::format("{}, {}", person.GetRelationToPlayer(true), person.age);
    heartMeter = person.GetCloseness();
}
