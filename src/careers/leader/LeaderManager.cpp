/*
 * Connects the leader's career to the game. MakeCareerRow hands over the functions that the game
 * calls for this career, mostly those of Office, and InitObjects makes a nation complete before it
 * is played. UpdateTab shows the panel, or the ways to become a leader when there is no nation.
 */
#include "careers/leader/LeaderManager.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderPanel.h"
#include "careers/leader/government/Government.h"
#include "careers/leader/office/Office.h"
#include "careers/leader/wars/Wars.h"
#include "core/GameData.h"
#include "progression/SpecialCareers.h"
#include "staticdata/EventType.h"
#include "ui/tabs/TabManager.h"

using namespace LeaderHelper;

namespace {

std::vector<int> EventKinds(const GameData& life) {
    const auto isNeighbor = [&](const auto& npc) { return !life.leaderData->IsEnemy(*npc); };
    // Events about another nation need at least one that isn't the player's enemy. In an empty
    // world, or when all are enemies, only the leader's own events are left.
    if (!life.leaderData || std::ranges::none_of(life.leaderData->npcCountries, isNeighbor)) return {EventType::LEADER};
    return {EventType::NATION, EventType::LEADER};
}

void CheckMissingCountryIds() {
    if (Nation().id.IsEmpty()) Nation().id = Guid::NewGuid();
    for (const auto& npc : Leader().npcCountries)
        if (npc->id.IsEmpty()) npc->id = Guid::NewGuid();
}

}  // namespace

CareerRow LeaderManager::MakeCareerRow() {
    return {.type = Tier2Type::LEADER,
            .choose = Office::ShowBecomeLeaderOptions,
            .confirmLeave = Office::ConfirmSteppingDown,
            .leave = [] { Office::RecordLeaving(false); },
            .dropRecord = [](GameData& life) { life.leaderData = nullptr; },
            .year = [] { instance->Advance(); },
            .eventKinds = EventKinds,
            .panel = [] { return std::make_shared<LeaderPanel>(); },
            .updateTab = [] { instance->UpdateTab(); },
            .initObjects = InitObjects,
            .jobTitle = [](const GameData& life) { return life.leaderData ? life.leaderData->title : "Leader"; },
            .banner = Office::GetCountdownText,
            .lossInPrison = [](const GameData& life, int) { return Office::GetLossInPrison(life); },
            .obituary = Office::GetObituary,
            .inheritance = "Nation",
            .canInherit = Office::CanInherit,
            .heirsShare = Office::GetHeirsShare};
}

void LeaderManager::InitObjects() {
    if (!HasNation()) return;
    LeaderData& leader = Leader();
    PlayerCountry& nation = leader.country;
    // Comes first, since nations are looked up by id and those without one couldn't be told apart.
    CheckMissingCountryIds();
    // A world that is empty without a conquest has been lost.
    if (leader.npcCountries.empty() && leader.conquestCount == 0) leader.npcCountries = Office::GenerateNpcCountries();
    // Follows the making of the world, so that the wars are checked against the nations that are
    // there.
    Wars::FixWars(leader);
    WonderUtils::GenerateWonderDynamicData(nation.wonderDynamicDict);
    // Here and for the rank, a value below 1 means not yet set. A loaded nation keeps what it has.
    if (nation.possibleAnarchyYears < 1) Government::GeneratePossibleAnarchyYears();
    if (nation.rank < 1) leader.UpdateCountryRankings();
    Life().displayCountry = nation.name;
    Wars::OfferConquest();
}

void LeaderManager::UpdateTab() {
    if (HasNation())
        return TabManager::instance->GetPanel<LeaderPanel>(SpecialCareers::PanelTypeOf(Tier2Type::LEADER))->UpdateTab();
    TabManager::instance->CloseAllPanels();
    Office::ShowBecomeLeaderOptions();
}
