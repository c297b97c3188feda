// Haggling over any kind of contract.
//
//     if (co_await CreateContractNegotiateModal({.contract = offer}) != Deal::SIGNED) co_return;
#pragma once
#include "ui/modal/ModalData.h"
#include "util/Ranges.h"

struct Contract;

enum class Deal {
    SIGNED,
    FELL_THROUGH,  // The last counter-offer was rejected.
    CANCELLED,
    DROPPED,  // The life ended or was left meanwhile: touch nothing.
};

struct NegotiationData {
    std::shared_ptr<Contract> contract;  // It is changed in place, and signed.
    std::string additionalInfo;
    std::string lastOfferWarning;            // Takes its place while one counter-offer is left.
    std::string title;                       // "Negotiate" without one.
    std::optional<DoubleRange> customRange;  // In place of the contract's own.
    // More than this can't be signed, for that reason.
    std::optional<double> maxAcceptableValue;
    std::string maxAcceptableValueReason;
    bool shouldInverse = false;  // The player pays the amount, so it is less that is hard to get.
    std::string cancelText = "Cancel";
    std::optional<YesNoModalData> cancelQuestion;  // Asked before cancelling.
    Turn turn = Turn::AT_ONCE;
};

Task<Deal> CreateContractNegotiateModal(NegotiationData data);

// The chance, 1 to 100, that `proposal` is accepted in place of the contract's amount.
int GetNegotiationSuccPct(const Contract& contract, double proposal, bool inverse);
std::string GetNegotiationsCompletelyFailString(const Contract& contract);
