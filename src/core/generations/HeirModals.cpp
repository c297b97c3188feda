/*
 * Fills the two dialogs through which a player picks an heir and the age to begin at. The list
 * keeps its choice in selectedChild, which the rows compare themselves with, and the age dialog
 * keeps its own in the slider, which GetAge reads. SetChild has to run before the age dialog can
 * show anything about a child.
 */
#include "core/generations/HeirModals.h"

#include "core/GameData.h"
#include "core/generations/GenerationsHelper.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/people/children/Child.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

void GenerationChildListing::UpdateObj(const Child& child) {
    const ThemeDataClass& theme = Colors();
    avatarObj.UpdateObj(child);
    nameText = child.GetFirstName();
    selectBtn = nameText.Get();
    biologicalTag = child.GetBiologicalStatus();
    biologicalTag.SetColor(child.isBiological ? theme.biologicalColor : theme.adoptedColor);
    maxInheritanceText = GenerationsHelper::GetMaxInheritanceDispString(child);
    const std::string assets = GenerationsHelper::GetAssetsInheritString(child);
    inheritanceText = assets.empty() ? "No special assets to inherit" : assets;
    heartMeter = child.closeness;
    healthSlider = child.GetStat(Stat::health);
    intelligenceSlider = child.GetStat(Stat::intelligence);
    appearanceSlider = child.GetStat(Stat::appearance);
}

SelectChildModal::SelectChildModal() {
    titleText = "Select Child";
    // selectedChild is still null, and what playAsBtn starts reads from it. Select turns the
    // button on.
    playAsBtn.SetInteractable(false);
    AnswerWith(cancelBtn, 1);
}

void SelectChildModal::UpdateChildList(const std::vector<std::shared_ptr<Child>>& children) {
    childObjectList.Show<GenerationChildListing>(children,
                                                 [this](GenerationChildListing& row, std::shared_ptr<Child> child) {
                                                     row.isSelected = child == selectedChild;
                                                     row.isSelected.SetActive(false);  // Only the look reads it.
                                                     row.selectBtn.onClick = [this, child] { Select(child); };
                                                 });
    // After Show, as Select refreshes the rows. A single child needs no choice.
    if (children.size() == 1) Select(children.front());
}

void SelectChildModal::Select(std::shared_ptr<Child> child) {
    selectedChild = std::move(child);
    playAsBtn.SetInteractable(true);
    childObjectList.Refresh();
}

GenerationAgeModal::GenerationAgeModal() {
    AnswerWith(selectBtn, 0);
    AnswerWith(cancelBtn, 1);
}

void GenerationAgeModal::SetChild(Child& child) {
    titleText = child.GetFullName();
    descText = "How old are you when you wake up?";
    AvatarManager::UpdatePersonAvatar(child);
    // A child of 30 gets a slider from 0 to 15, and one of 8 from 0 to 8. It starts at the top,
    // and a newborn's, with 0 at both ends, is locked.
    const int oldest = std::min(GenerationsHelper::MAX_START_AGE, child.age);
    ageSlider.Offer({.from = 0, .to = double(oldest)});
    ageSlider = oldest;
    ageSlider.SetInteractable(oldest > 0);
    // Copies the avatar and the age, since child is a reference that the dialog doesn't keep. The
    // avatar has to be up to date by then.
    ageSlider.onEnter = [this, avatar = *child.avatarData, today = child.age] {
        sliderValue = ZtUtils::StringWithCount(GetAge(), "year") + " old";
        turnBackText =
            "Time turns back " +
            ZtUtils::Bold(GetAge() < today ? ZtUtils::StringWithCount(today - GetAge(), "year") : "a few days");
        icon = AvatarUtils::PictureOf(GenerationsHelper::AvatarAtAge(avatar, GetAge()));
    };
    // Fills in the texts and the picture for the starting age.
    ageSlider.onEnter();
}

int GenerationAgeModal::GetAge() const { return RoundToInt(ageSlider.Get()); }
