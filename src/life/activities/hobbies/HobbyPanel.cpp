/*
 * Builds the Hobby tab from the static tables and keeps its subscription switches in line with the
 * player's data. The switches store nothing themselves: a flip goes to HobbyManager, which changes
 * the data, and UpdateTab then copies the result back into the widgets. Activity buttons are made
 * once, while community rows are built anew on each refresh.
 */
#include "life/activities/hobbies/HobbyPanel.h"

#include "core/texts/Figures.h"
#include "life/activities/hobbies/HobbyManager.h"

#include <fmt/format.h>

using namespace HobbyUtils;

void ActivityButton::UpdateObj(HobbyType type) {
    const HobbyData& hobby = hobbyActivitiesStaticDict.at(type);
    ActionButtonWithDesc::UpdateObj({hobby.actionText, hobby.descText, HobbyImgHelper::GetPath(hobby.icon),
                                     [type] { HobbyManager::ShowHobbyFineTuneModal(type); }});
    costText = hobby.baseCost == 0 ? "Free" : "~" + ZtUtils::MoneyFormat(hobby.baseCost);
    statGainPreviewCont.SetStatChangeObjects(GetActivityGainIcons(hobby), GetActivityCostIcons(hobby));
}

SubscriptionsPage::SubscriptionsPage() {
    gymToggle.icon = "gym";
    // Both directions share one handler, because HandleGym decides by joinedGym and not by where
    // the switch stands.
    gymToggle.onSwitchedOn = gymToggle.onSwitchedOff = [] { HobbyManager::instance->HandleGym(); };
    charityToggle.icon = "charity";
    charityToggle.labelText = "Charity";
    charityToggle.statGainContainer.SetStatChangeObjects(GetCharityGainIcons(), {});
    charityToggle.onSwitchedOn = charityToggle.onSwitchedOff = [] { HobbyManager::instance->HandleCharity(); };
}

void SubscriptionsPage::UpdateTab() {
    const GameData& life = Life();
    const GymStaticData* gym = GetGym(life);
    gymToggle.toggleHelper = life.joinedGym;
    gymToggle.labelText = gym ? gym->name : "Gym";
    gymToggle.costText = gym ? PriceTag(gym->cost, "/yr") : "No membership";
    gymToggle.statGainContainer.SetStatChangeObjects(GetGymGainIcons(life), GetGymCostIcons(life));
    // Without a membership the button keeps its former content, and is hidden below.
    if (const GymWorkoutStaticData* workout = GetWorkout(life))
        workoutSelectBtn.UpdateObj(
            {"Current Workout", workout->name, workout->icon, [] { HobbyManager::instance->ChangeWorkout(); }});
    workoutSelectBtn.SetActive(life.joinedGym);

    charityToggle.toggleHelper = life.givingCharity;
    charityToggle.costText = life.givingCharity ? PriceTag(life.charityAmount, "/yr") : "Not Donating";

    // What runs already can always be ended.
    for (ui::Toggle* toggle : {&gymToggle.toggleHelper, &charityToggle.toggleHelper})
        toggle->SetInteractable(toggle->Get() || life.age >= MIN_AGE_SUBSCRIPTIONS,
                                fmt::format("Age {}", MIN_AGE_SUBSCRIPTIONS));
}

HobbyPanel::HobbyPanel() {
    std::vector<HobbyType> types;
    for (const auto& [type, hobby] : hobbyActivitiesStaticDict) types.push_back(type);
    activityButtons.Show<ActivityButton>(types);

    // Read once, at construction, so an area has to register its rows before the panel is built;
    // later ones would not bring the page up.
    const bool hasCommunity = !HobbyManager::instance->communityRows.empty();
    Configure({{"Community", [this] { UpdateCommunityTab(); }, &communityRows, hasCommunity},
               {"Activities", {}, &activityButtons},
               {"Subscriptions", [this] { subscriptions.UpdateTab(); }, &subscriptions}});
    if (!hasCommunity) Select(ACTIVITIES);
}

void HobbyPanel::UpdateCommunityTab() {
    std::vector<ui::List::Entry> rows;
    // A source may have nothing to show at the moment and give null, which is left out of the
    // list.
    for (const auto& rowOf : HobbyManager::instance->communityRows)
        if (auto row = rowOf()) rows.emplace_back(std::move(row));
    communityRows = std::move(rows);
}
