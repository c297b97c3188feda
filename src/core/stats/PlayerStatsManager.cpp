/*
 * Redraws the player when the money or a stat differs from what was last shown, and takes the body
 * through its year. A redraw first brings the stats into range, then updates the panel, and takes
 * its snapshot last, so that the next comparison is with the corrected values. In the yearly step
 * recovery comes first, then growth, then the toll of injuries, and the diary hears of growth at
 * the end.
 */
#include "core/stats/PlayerStatsManager.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/stats/PlayerStatsPanel.h"
#include "core/stats/StatChange.h"
#include "life/character/body/BodyDataUtils.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <cmath>

namespace {

constexpr double LEAST_CHANGE_TOLD = 0.01;  // Centimetres or kilograms.

std::vector<double> NumbersOf(const GameData& life) {
    std::vector<double> numbers{life.money};
    for (const auto& [stat, value] : life.stats) numbers.push_back(value);
    return numbers;
}

}  // namespace

PlayerStatsManager::PlayerStatsManager() : playerStatsPanel(std::make_shared<PlayerStatsPanel>()) {}

void PlayerStatsManager::UpdatePlayerStats() {
    ValidatePlayerStats();
    playerStatsPanel->UpdatePanel();
    shownNumbers = NumbersOf(Life());
}

// The snapshot starts empty, while NumbersOf gives at least the money, so the first call always
// updates.
void PlayerStatsManager::UpdateIfStale() {
    if (NumbersOf(Life()) != shownNumbers) UpdatePlayerStats();
}

void PlayerStatsManager::ValidatePlayerStats() {
    OrderedMap<Stat, int>& stats = Life().stats;
    for (const Stat stat : ALL_STATS) stats[stat] = StatChange::InPlayersRange(stat, stats[stat]);
}

void PlayerStatsManager::Reset() {
    playerStatsPanel->MinimizePanel();
    UpdatePlayerStats();
}

void PlayerStatsManager::Advance() {
    if (const std::string recovery = BodyDataUtils::HandleYearlyBodyRecovery(nullptr); !recovery.empty()) {
        EventsManager::AddEvent(ZtUtils::SecondToFirstPerson(recovery));
        ModalManager::instance->CreateGenericGreenModal("Body Recovery", recovery, "bandage");
    }

    BodyData& body = Life().GetBodyData();
    // Taken before the two calls below change the body, since the size of the change decides
    // whether its text is told.
    const double heightBefore = body.GetHeight(), weightBefore = body.GetWeight();
    const std::string heightChange = body.ChangeHeightAndGetString(Life().age);
    const std::string weightChange = body.ChangeWeightAndGetString(Life().age);
    body.ResetYearlyHeals();
    BodyDataUtils::HandleBodyPartDmgHealthDmg();

    // For most of a life nothing changes, and the diary has better things to tell.
    std::string growth;
    // A loss counts like a gain: 0.02 less is told, 0.005 more is not.
    if (std::abs(body.GetWeight() - weightBefore) >= LEAST_CHANGE_TOLD) growth += weightChange;
    if (std::abs(body.GetHeight() - heightBefore) >= LEAST_CHANGE_TOLD) growth += "\n" + heightChange;
    if (!growth.empty() && !Life().isDead) EventsManager::AddEvent(growth);
}
