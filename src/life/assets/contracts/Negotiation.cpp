#include "life/assets/contracts/Negotiation.h"

#include "life/assets/contracts/ContractNegotiationModalV2.h"
#include "ui/modal/ModalManager.h"
#include "util/Rounding.h"

#include <algorithm>

namespace {

constexpr double CHANCE_LOST_PER_PERCENT = 0.5;
constexpr int LEAST_CHANCE = 1, BEST_CHANCE = 100;

}  // namespace

Task<Deal> CreateContractNegotiateModal(NegotiationData data) {
    const ModalAnswer answer = co_await ModalManager::instance->Open<ContractNegotiationModalV2>(data.turn, data);
    if (answer.wasDropped) co_return Deal::DROPPED;
    co_return answer.IsClosed() ? Deal::CANCELLED : Deal(answer.button);
}

int GetNegotiationSuccPct(const Contract& contract, double proposal, bool inverse) {
    const double amount = contract.GetAmount();
    // Nothing has no percentages.
    if (amount == 0) return (inverse ? proposal >= 0 : proposal <= 0) ? BEST_CHANCE : LEAST_CHANCE;
    const double percent = (proposal - amount) / amount * 100;
    const double shift = (percent + contract.negotiationDifficultyAdjustmentPCT / 100 + 1) * CHANCE_LOST_PER_PERCENT;
    return std::clamp(RoundToInt(BEST_CHANCE + (inverse ? shift : -shift)), LEAST_CHANCE, BEST_CHANCE);
}

std::string GetNegotiationsCompletelyFailString(const Contract& contract) {
    return "The negotiations have fallen through...\n\n" + contract.GetFellThroughText();
}
