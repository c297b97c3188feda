// Founding a nation: its name, its leader's title and its government.
#pragma once
#include "careers/leader/government/GovtStyle.h"
#include "ui/modal/BaseModal.h"

struct BecomeLeaderModal : BaseModal {
    static constexpr char NAME_TAKEN[] = "Country already exists";

    void Init(const std::vector<std::string>& titleOptions);

    ui::Input nameInput;
    ui::Choice titleDropdown;
    ui::Picture govtStyleIcon;
    ui::Text govtStyleText, govtStyleDescText, errorText{NAME_TAKEN};
    ui::Button selectGovtStyleBtn{"Change"}, createBtn{"Create"};
    SCREEN(BecomeLeaderModal, nameInput, titleDropdown, govtStyleIcon, govtStyleText, govtStyleDescText, errorText,
           selectGovtStyleBtn, createBtn)

    GovtStyleID selectedGovtID = GovtStyleID::DEMOCRACY;

private:
    void ShowStyle(GovtStyleID id);
    void CheckName();
    static Task<> PickStyle(std::shared_ptr<BecomeLeaderModal> modal);
};

// Shown at once. After a yes its name is free.
std::shared_ptr<BecomeLeaderModal> CreateBecomeLeaderModal();
