// "Change Look": parts and colours are tried on, and nothing changes until the look is saved.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "life/character/avatar/AvatarUtils.h"
#include "ui/lists/ToggleListAdapter.h"
#include "ui/modal/BaseModal.h"

// A part, with a picture of the person wearing it.
struct CustomizeAvatarData : ToggleListData {
    std::string name, picture;
};

struct CustomizeAvatarColorData : ToggleListData {
    std::string name;
    Color color;
};

struct CustomizeAvatarListObj : SelectableListObj {
    ui::Picture previewIcon;
    SCREEN(CustomizeAvatarListObj, previewIcon)

    void UpdateObj(const CustomizeAvatarData& data);
};

struct CustomizeColorListObj : SelectableListObj {
    ui::Picture bkg;  // Its colour is the swatch.
    SCREEN(CustomizeColorListObj, bkg)

    void UpdateObj(const CustomizeAvatarColorData& data);
};

struct CustomizeAvatarModal : BaseModal {
    using OnSaved = std::function<void(const AvatarData&)>;

    CustomizeAvatarModal();

    AvatarObject previewAvatar;
    ui::Text lpDispText, totalCostText;  // Only for the player's own look.
    ui::Choice categoryButtons;
    ToggleListAdapter categoryOptionsListAdapter;
    ui::Text colorLabel;
    ui::Choice paletteDropdown;  // There when the account owns a second palette.
    ToggleListAdapter colorOptionsListAdapter;
    ui::Picture lpIcon{"lp"};
    ui::Button resetBtn{"Reset"}, randomizeBtn{"Randomize"}, saveBtn{"Save"}, cancelBtn{"Cancel"};
    SCREEN(CustomizeAvatarModal, previewAvatar, lpIcon, lpDispText, totalCostText, categoryButtons,
           categoryOptionsListAdapter, colorLabel, paletteDropdown, colorOptionsListAdapter, resetBtn, randomizeBtn,
           saveBtn, cancelBtn)

    // The player's own look, at a life point for each thing that changes.
    static void ShowModal();
    // Any look, for free. `callback` gets what was saved.
    static void ShowModal(const AvatarData& avatarData, OnSaved callback);
    // Locks a button that leads here for babies and the dead, who are a fixed picture.
    static void Offer(ui::Button& button, int age, bool isDead);

private:
    AvatarType SelectedCategory() const;
    void ShowCategory();
    // One that isn't owned is sold first.
    void ChoosePalette(int index);
    void ListColors();
    // Whatever depends on the preview.
    void UpdateModal();
    void Randomize();
    // In life points.
    int CostOf(AvatarType type) const;
    int TotalCost() const;
    void Save();
    void BuyLook();

    AvatarData initAvatarData, previewAvatarData;
    OnSaved callback;
};
