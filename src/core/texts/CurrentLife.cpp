/*
 * Answers short questions about the running life, such as names, costs and countries, and copes
 * with there being no life yet. The lookups test each link on the way, from the manager to the
 * life to its partner or job, and mostly give an empty text when one is missing. Nothing here
 * changes the life.
 */
#include "core/texts/CurrentLife.h"

#include "careers/criminal/CriminalData.h"
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "engine/Device.h"
#include "life/activities/work/Job.h"
#include "life/people/SocialManager.h"
#include "life/people/family/Parent.h"
#include "life/people/love/Partner.h"
#include "online/FirebaseHelper.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/home/HomeScreenManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

namespace ZtUtils {

// Null before the first life.
static const GameData* LifeIfAny() {
    // Borrowed from gameData, so callers use it at once and don't keep it.
    return GameController::instance ? GameController::instance->gameData.get() : nullptr;
}

static std::optional<Date> OfferedDate() {
    if (SocialManager::instance) return SocialManager::instance->GeneratedDate;
    return {};
}

// Without an offered date this is the description of a default Date, whereas DateCost gives an
// empty text and not a cost of 0.
std::string CurrentLife::DateName() { return OfferedDate().value_or(Date()).description; }

std::string CurrentLife::DateCost() {
    const std::optional<Date> date = OfferedDate();
    return date ? MoneyDisplayFormat(date->cost) : "";
}

std::string CurrentLife::PartnerName() {
    const GameData* life = LifeIfAny();
    return life && life->partner ? life->partner->GetFullName() : "";
}

std::string CurrentLife::PartnerFirstName() {
    const GameData* life = LifeIfAny();
    return life && life->partner ? life->partner->GetFirstName() : "";
}

std::string CurrentLife::CompanyName() {
    const GameData* life = LifeIfAny();
    // A player can have no job, and a job no company, so each is tested before the name is read.
    return life && life->currJob && life->currJob->company ? life->currJob->company->name : "";
}

std::string CurrentLife::OrgName() {
    const GameData* life = LifeIfAny();
    return life && life->criminalData && life->criminalData->empire ? life->criminalData->empire->orgName : "";
}

std::string CurrentLife::ProSportTeam() {
    // The team is asked for only when there is a life, and can still be null.
    const TeamPtr team = LifeIfAny() ? SportsUtils::GetPlayerProTeam() : nullptr;
    return team ? team->GetDisplayName() : "";
}

std::string CurrentLife::ParentDesignation() {
    const EventsManager* events = EventsManager::instance;
    // Goes by the parent that EventsManager currently holds, so it needs no look at the life.
    return events && events->currParent ? ToLower(events->currParent->GetRelationToPlayer()) : "";
}

std::string MoneyDisplayWithReq(double amount, std::string_view endString) {
    const GameData* life = LifeIfAny();
    // Before the first life the requirement counts as not met.
    return MoneyDisplayWithReq(amount, life && life->money > amount, endString);
}

std::vector<std::string> GetCountryListForDropdown(bool includeCustom) {
    std::vector<std::string> names;
    for (const RegionCountry& row : DatabaseHelper::instance->GetCountries()) names.push_back(row.country);
    // Without a life the list is simply all countries of the database, with none taken out.
    if (const GameData* life = LifeIfAny()) {
        if (includeCustom)
            for (const std::string& name : life->previousCountryNames) AddUnique(names, name);
        // Comes after the former names are added, so that the present country goes even if it is
        // among them. The display name can differ from the country, so both are erased.
        std::erase(names, life->country);
        std::erase(names, life->displayCountry);
    }
    // Compared in lower case, because a custom name such as "avalon" would otherwise come after
    // "Zambia".
    std::ranges::sort(names, {}, ToLower);
    return names;
}

bool IsPlayerId(const Guid& id) {
    // Before the first life no id is the player's, not even an empty one.
    const GameData* life = LifeIfAny();
    return life && life->id == id;
}

bool IsGameScene() { return HomeScreenManager::instance && HomeScreenManager::instance->IsOpen(); }

std::string GetBetaSuffix() { return GameController::instance && GameController::instance->isBeta ? "_BETA" : ""; }

std::string GetReportInfoString() {
    // Both stay empty when their source is missing, and the report then says "N/A" for the user.
    // An empty data version becomes "Before" and the running version, as for a save that has no
    // createdVersion.
    std::string user, dataVersion;
    if (FirebaseHelper::instance) user = FirebaseHelper::instance->GetUserId();
    if (GameController::instance && GameController::instance->secureGameData)
        dataVersion = GameController::instance->secureGameData->createdVersion;
    return fmt::format("User: {}\nGame Version: {}\nData Version: {}\nPlatform: {}", user.empty() ? "N/A" : user,
                       engine::AppVersion(), dataVersion.empty() ? "Before " + engine::AppVersion() : dataVersion,
                       engine::device->platform);
}

}  // namespace ZtUtils
