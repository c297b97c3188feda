// Applies an ActionResult, and writes a line for each thing that changed.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/actions/EventUtils.h"
#include "core/actions/MoneyChange.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/StatChange.h"
#include "core/texts/Figures.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

// How far an action can take the weight, as shares of what is normal for the age. Who is beyond stays where they are.
constexpr double LEAST_WEIGHT = 0.9, MOST_WEIGHT = 2;

// Like the helpers below, it applies its change at once and returns the text to append, which is
// empty if there is nothing to tell.
std::string ChangeMoney(double change) {
    if (change == 0) return {};
    MoneyChange::ChangeMoney(change);
    return "\n" + MoneyChangeFormat(change);
}

std::string ChangeStats(const OrderedMap<Stat, int>& changes) {
    if (changes.empty()) return {};
    for (const auto& [stat, change] : changes) StatChange::ChangeStat(stat, change);
    // The labels are not built from `changes` but from what StatChange has noted, so the loop has
    // to run first.
    const std::string labels = StatChange::GetStatChangeString(true);
    return labels.empty() ? "" : "\n" + labels;
}

std::string ChangeHeight(double change) {
    if (change == 0) return {};
    Life().GetBodyData().ChangeHeight(change);
    return "\n" + BodyDataUtils::GetHeightChangeString(change);
}

std::string ChangeWeight(double change) {
    if (change == 0) return {};
    BodyData& body = Life().GetBodyData();
    const double normal = BodyDataUtils::CalcWeightForAge(body, Life().age), before = body.weight;
    // The bounds widen to take in the present weight. With a normal of 60 they are 54 and 120:
    // from 118, a gain of 5 stops at 120. Somebody at 50 can't lose more but can gain, and
    // somebody at 130 can only lose.
    body.SetWeight(GetDoubleRespectMinMax(before + change, std::min(before, normal * LEAST_WEIGHT),
                                          std::max(before, normal * MOST_WEIGHT)));
    if (body.weight == before) return {};
    // Tells the weight that was really gained or lost, which is 2 and not 5 in the case of 118.
    return "\n" + BodyDataUtils::GetWeightChangeString(body.weight - before);
}

std::string ChangeBodyParts(const OrderedMap<BodyPartType, int>& changes) {
    std::string lines;
    for (const auto& [type, change] : changes) {
        // The lines use the amounts that come back, not `change`. One change can give a line for
        // condition, one for maximum health, both or neither.
        const auto made = BodyDataUtils::BodyPartHealthChange(Life().GetBodyData().GetBodyPartData(type), change, true);
        const std::string part = ToTitleCase(BodyDataUtils::bodyPartStaticDataDict.at(type).singularName);
        for (const auto& [what, amount] :
             {std::pair(" Condition", made.changeAmount), std::pair(" Max Health", made.bodyPartMaxHealthGain)})
            if (amount != 0) lines += OnNewLine(ChangeLine(part + what, amount));
    }
    return lines;
}

}  // namespace

// Everything but the traits is applied before the diary line is written, because that line quotes
// the changes. Traits follow, and the modal comes last, so closing it decides nothing about what
// was applied.
void EventUtils::HandleActionResult(ActionResult result) {
    std::string changes = ChangeMoney(result.moneyChange);
    changes += ChangeStats(result.statChangeDict);
    changes += ChangeHeight(result.heightChange);
    changes += ChangeWeight(result.weightChange);
    changes += ChangeBodyParts(result.bodyPartChangeDict);
    changes += result.customStatChanges;
    // Without a summary the changes still count, but the diary says nothing of them. A modal would
    // still list them.
    if (!result.summaryString.empty()) EventsManager::AddEvent(result.summaryString + changes);
    PlayerStatsManager::instance->UpdatePlayerStats();

    // Has to come before AddTraitGains, while the traits still have their old values.
    const auto gains = TraitUtils::GenTraitsGainDataList(result.traitChangeDict);
    const auto levelUps = TraitUtils::AddTraitGains(result.traitChangeDict);
    // May run long after this method has returned, so it holds copies and no reference to
    // `result`. The token keeps level-ups and doAfter from reaching another life that was loaded
    // while the modal was open.
    const auto finish = [life = LifeToken(), levelUps, doAfter = result.doAfter] {
        if (!life.IsCurrent()) return;
        TraitUtils::ShowLevelUps(levelUps, Turn::AT_ONCE);
        if (doAfter) doAfter();
    };
    // With no modal to wait for, level-ups and doAfter follow at once.
    if (result.modalString.empty()) return finish();
    const std::string text = result.modalString + changes;
    ModalManager& modals = *ModalManager::instance;
    // isPriority and bkgColor matter only in this branch. The modal for trait gains is given
    // neither.
    if (result.traitChangeDict.empty()) {
        modals.CreateGenericConfirmModal(result.modalTitle, text, result.imgString, finish,
                                         result.isPriority ? Turn::PRIORITY : Turn::NORMAL, result.bkgColor);
    } else {
        modals.CreateGainsDisplayModal({result.modalTitle, text, result.imgString, gains, finish});
    }
}
