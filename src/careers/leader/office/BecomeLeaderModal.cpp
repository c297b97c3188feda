/*
 * Runs the dialog that names a new nation and picks its leader's title and government. Init fills
 * the fields and wires the buttons. The opener then awaits the modal and, after a yes, reads the
 * name, the title and selectedGovtID from it.
 */
#include "careers/leader/office/BecomeLeaderModal.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/office/Office.h"
#include "ui/modal/ModalManager.h"

std::shared_ptr<BecomeLeaderModal> CreateBecomeLeaderModal() {
    const auto modal = ModalManager::instance->Open<BecomeLeaderModal>(Turn::AT_ONCE);
    modal->Init(Office::GetTitleList());
    return modal;
}

void BecomeLeaderModal::Init(const std::vector<std::string>& titleOptions) {
    SetStory("Create a Nation", "", "country_globe");
    SetBkgColor(Colors().leaderColor);

    std::vector<ui::Option> titles;
    for (const std::string& title : titleOptions) titles.push_back({title});
    titleDropdown.Offer(std::move(titles));
    ShowStyle(selectedGovtID);
    // PickStyle is handed a shared pointer, so the dialog stays alive while the style picker is
    // open. The handler itself captures only this, so the button does not own its dialog.
    selectGovtStyleBtn.onClick = [this] { PickStyle(std::static_pointer_cast<BecomeLeaderModal>(shared_from_this())); };

    CheckName();
    nameInput.onEnter = [this] { CheckName(); };
    // A taken name shows the error and gives no answer, so the dialog stays open.
    createBtn.onClick = [this] {
        if (Office::IsNameTaken(nameInput.Get())) errorText.SetActive(true);
        else Answer(0);
    };
}

void BecomeLeaderModal::ShowStyle(GovtStyleID id) {
    const GovtStyle& style = GovtUtils::GetStyle(selectedGovtID = id);
    govtStyleIcon = style.icon;
    govtStyleText = style.govtStyleName;
    govtStyleDescText = style.govtStyleDesc;
}

void BecomeLeaderModal::CheckName() {
    errorText.SetActive(false);
    createBtn.SetInteractable(!nameInput.Get().empty());
}

Task<> BecomeLeaderModal::PickStyle(std::shared_ptr<BecomeLeaderModal> modal) {
    if (const auto style = co_await Government::PickStyle({})) modal->ShowStyle(*style);
}
