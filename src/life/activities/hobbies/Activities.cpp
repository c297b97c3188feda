// A meal, darts, a video game or a run: as often as the money and the body allow.
#include "core/actions/EventUtils.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/SocialManager.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/images/PlayerImgHelper.h"
#include "ui/modal/DropdownModal.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// What each of the three options makes of an activity's numbers, and where it takes a meal.
constexpr struct {
    double price, strain, weight, experience;
    const char* restaurant;
} TIERS[] = {{1, 0.5, 0.5, 0.5, "%fast_foodplace%"},
             {2, 1, 1, 1, "%mid_restaurant%"},
             {7.5, 2, 1.5, 1.75, "%fancy_restaurant%"}};

constexpr double PRICE_SPREAD_PCT = 25, WEIGHT_SPREAD_PCT = 5;

// Says so when a part that it strains is injured.
bool IsTooInjured(const HobbyData& hobby) {
    for (const auto& [part, strain] : hobby.partsToDmg) {
        if (!Life().GetBodyData().GetBodyPartData(part).isInjured) continue;
        Modals().CreateGenericRedModal(
            "Bad Condition",
            fmt::format("Your <b>{}</b> {} too <b>injured</b> to <b>{}</b>",
                        ToLower(BodyDataUtils::bodyPartStaticDataDict.at(part).singularName),
                        part == BodyPartType::FEET ? "are" : "is", ToLower(hobby.actionText)),
            PlayerImgHelper::GetPath(PlayerIcon::BROKEN_BONE));
        return true;
    }
    return false;
}

void DoActivity(HobbyType type, int tier, double price) {
    const HobbyData& hobby = HobbyUtils::hobbyActivitiesStaticDict.at(type);
    if (!MoneyChange::HasEnoughMoney(price)) {
        Modals().ShowBrokeModal(price, ToLower(hobby.actionText), false, false);
        return;
    }
    if (IsTooInjured(hobby)) return;

    ActionResult result{.moneyChange = -price,
                        .modalTitle = hobby.actionText,
                        .imgString = HobbyImgHelper::GetPath(hobby.icon),
                        .isPriority = true};
    for (const auto& [part, strain] : hobby.partsToDmg)
        result.bodyPartChangeDict[part] = -RoundToInt(TIERS[tier].strain * RandomRangeInclusive(strain));
    if (hobby.weightChange != 0)
        result.weightChange = RandomPercentSymmetrical(hobby.weightChange, WEIGHT_SPREAD_PCT) * TIERS[tier].weight;
    if (hobby.trait)
        result.traitChangeDict[*hobby.trait] =
            RoundToInt(TIERS[tier].experience * RandomRangeInclusive(hobby.traitChangeRange));

    AchievementManager::UpdateAchievement(hobby.achievement, 1, true);
    const std::string deed = HobbyManager::GenerateActivityPastTenseString(type, tier);
    result.summaryString = "I " + deed + ".";
    result.modalString = "You " + deed;
    if (hobby.encounter)
        result.doAfter = [type = *hobby.encounter] { SocialManager::instance->RollFriendEncounter(type); };
    EventUtils::HandleActionResult(std::move(result));
    ShowAndSave();
}

}  // namespace

Task<> HobbyManager::ShowHobbyFineTuneModal(HobbyType type) {
    const HobbyData& hobby = HobbyUtils::hobbyActivitiesStaticDict.at(type);
    std::vector<double> prices;
    std::vector<ui::Option> options;
    for (const std::string& label : GetHobbyTypeOptionStringList(type)) {
        const double price =
            Round(RandomPercentSymmetrical(hobby.baseCost * TIERS[prices.size()].price, PRICE_SPREAD_PCT));
        prices.push_back(price);
        options.push_back({price == 0 ? label : label + " " + PriceTag(price)});
    }
    const auto modal = Modals().CreateDropDownModal(
        hobby.actionText, hobby.selectionText + (hobby.baseCost == 0 ? "" : MoneyAtHand()),
        HobbyImgHelper::GetPath(hobby.icon), {{"Go"}, {"Cancel"}}, options, {.showClose = true});
    if (!co_await modal) co_return;
    DoActivity(type, modal->dropdown.Get(), prices.at(modal->dropdown.Get()));
}

const std::vector<std::string>& HobbyManager::GetHobbyTypeOptionStringList(HobbyType type) {
    return type == HobbyType::EAT ? qualityTierList : durationTierList;
}

std::string HobbyManager::GenerateActivityPastTenseString(HobbyType type, int tier) {
    const std::string& deed = HobbyUtils::hobbyActivitiesStaticDict.at(type).pastTenseText;
    switch (type) {
        case HobbyType::EAT:
            return ReplaceStrings(deed + " " + TIERS[tier].restaurant);
        case HobbyType::DARTS:
            // A bar is no place for a child.
            return ReplaceStrings((Life().IsMinor() ? "went to the youth center and " : "went to **bar_name** and ") +
                                  deed);
        case HobbyType::VIDEO_GAME:
            return ReplaceStrings(deed + " %video_game%");
        case HobbyType::RUN:
            break;
    }
    return deed;
}
