/*
 * Works out the player's troubles afresh at each call, from the residence and the time of life, so
 * no flag has to be cleared when the player moves. GetPlayerStatuses puts homelessness before
 * haunting, and the display data keeps the order of the list it is given.
 */
#include "core/stats/PlayerStatusUtils.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "life/assets/houses/House.h"
#include "life/assets/residence/ResidenceData.h"
#include "ui/images/AssetsImgHelper.h"

namespace {

// GetStatusDisplayDataList looks statuses up with at, so each status that GetPlayerStatuses can
// return needs an entry here.
const OrderedMap<PersonStatusType, PersonStatusDisplayData> statusDisplayDataDict = {
    {PersonStatusType::HOMELESS,
     {"Homeless",
      AssetsImgHelper::GetPath(AssetsIcon::HOMELESS),
      {"Decreased Happiness", "Decreased Health", "No Dating App", "Reduced Social Encounters"}}},
    {PersonStatusType::HAUNTED,
     {"Haunted", AssetsImgHelper::GetPath(AssetsIcon::SIMPLE_GHOST), {"Random SPOOKY effects", "Risk of death"}}},
};

}  // namespace

bool PlayerStatusUtils::IsHomeless() {
    // Without residence data the player doesn't count as homeless.
    return Life().residenceData && Life().residenceData->IsHomeless() && !EventsManager::instance->IsChildhood();
}

bool PlayerStatusUtils::IsHaunted() {
    if (EventsManager::instance->IsChildhood()) return false;
    // Both the residence and its house can be missing, and then there is nothing to haunt.
    const auto house = Life().residenceData ? Life().residenceData->GetHouse() : nullptr;
    return house && house->IsHaunted();
}

std::vector<PersonStatusType> PlayerStatusUtils::GetPlayerStatuses() {
    std::vector<PersonStatusType> statuses;
    if (IsHomeless()) statuses.push_back(PersonStatusType::HOMELESS);
    if (IsHaunted()) statuses.push_back(PersonStatusType::HAUNTED);
    return statuses;
}

std::vector<PersonStatusDisplayData> PlayerStatusUtils::GetStatusDisplayDataList(
    const std::vector<PersonStatusType>& statuses) {
    std::vector<PersonStatusDisplayData> list;
    for (const PersonStatusType status : statuses) list.push_back(statusDisplayDataDict.at(status));
    return list;
}
