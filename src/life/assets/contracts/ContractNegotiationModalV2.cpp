#include "life/assets/contracts/ContractNegotiationModalV2.h"

#include "save/SaveDataManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Rolls.h"

#include <algorithm>
#include <cmath>

namespace {

// Within so many dollars, or half a step of the slider, it stands on the current amount.
constexpr double SLIDER_TOLERANCE = 10, HALF_A_STEP = 0.5;

}  // namespace

ContractNegotiationModalV2::ContractNegotiationModalV2() { closeBtn.SetActive(false); }

ContractNegotiationModalV2::ContractNegotiationModalV2(NegotiationData given) : ContractNegotiationModalV2() {
    data = std::move(given);
    const Contract& contract = *data.contract;

    // The range stays as it is first shown, and always holds what they offer.
    const DoubleRange range = data.customRange.value_or(contract.GetAmountRange());
    negotiatedValueSlider.Configure(
        contract.GetAmountLabel(), std::min(range.min, contract.GetAmount()), std::max(range.max, contract.GetAmount()),
        true, [this](double) { HandleNegotiatedValueSliderChange(); }, false, true);
    negotiationsLeftTally.Offer({0, double(std::max(contract.negotiationsLeft, 1))});

    resetSliderBtn.onClick = [this] { HandleResetSlider(); };
    confirmBtn.onClick = [this] { IsOnCurrentAmount() ? Sign() : void(MakeCounterOffer()); };
    cancelBtn = data.cancelText;
    cancelBtn.onClick = [this] { HandleCancelBtnPressed(); };
    ShowContract();
}

void ContractNegotiationModalV2::ShowContract() {
    const Contract& contract = *data.contract;
    const bool warns = contract.negotiationsLeft == 1 && !data.lastOfferWarning.empty();
    SetStory(data.title.empty() ? "Negotiate" : data.title, warns ? data.lastOfferWarning : data.additionalInfo,
             contract.GetIcon());
    contractDetailsComponent.UpdateComponent(contract);
    negotiationsLeftText = std::to_string(contract.negotiationsLeft);
    negotiationsLeftTally = contract.negotiationsLeft;
    negotiatedValueSlider.SetInteractable(!contract.NoNegotiationsLeft());
    HandleResetSlider();
}

void ContractNegotiationModalV2::HandleResetSlider() {
    negotiatedValueSlider.SetSliderValue(data.contract->GetAmount());
}

void ContractNegotiationModalV2::HandleNegotiatedValueSliderChange() {
    const double position = negotiatedValueSlider.slider.Get();
    if (negotiatedValueSlider.GetAdjustedValue() == data.contract->GetAmount()) homePosition = position;
    // Their offer may lie between two steps, where no finger could find it again.
    else if (std::abs(position - homePosition) <= HALF_A_STEP) return HandleResetSlider();

    const int chance = IsOnCurrentAmount() ? 100 : GetChance();
    negotiationSuccChanceText = std::to_string(chance) + "%";
    chanceMeter = chance;
    confirmBtn = IsOnCurrentAmount() ? "Accept" : "Negotiate";
    resetSliderBtn.SetInteractable(!IsOnCurrentAmount());
}

bool ContractNegotiationModalV2::IsOnCurrentAmount() const {
    return std::abs(negotiatedValueSlider.GetAdjustedValue() - data.contract->GetAmount()) <= SLIDER_TOLERANCE;
}

int ContractNegotiationModalV2::GetChance() const {
    return GetNegotiationSuccPct(*data.contract, negotiatedValueSlider.GetAdjustedValue(), data.shouldInverse);
}

void ContractNegotiationModalV2::Sign() {
    if (data.maxAcceptableValue && data.contract->GetAmount() > *data.maxAcceptableValue) {
        ModalManager::instance->CreateGenericRedModal("Out of Bounds!!", data.maxAcceptableValueReason, "broke", {},
                                                      Turn::AT_ONCE);
        return;
    }
    Answer(int(Deal::SIGNED), [this] { data.contract->SignContract(); });
}

Task<> ContractNegotiationModalV2::MakeCounterOffer() {
    const ModalPtr self = shared_from_this();
    Contract& contract = *data.contract;
    const double proposal = negotiatedValueSlider.GetAdjustedValue();
    const bool isAccepted = ZtUtils::HandleWholeRoll(GetChance());
    contract.negotiationsLeft--;
    if (isAccepted) contract.SetAmount(proposal);
    const bool fellThrough = !isAccepted && contract.NoNegotiationsLeft();
    contract.wasRejected = fellThrough;
    SaveDataManager::instance->Save();
    ShowContract();

    const std::string story =
        isAccepted    ? "Your offer has been <b>accepted</b>, the contract now reflects the negotiated changes!"
        : fellThrough ? GetNegotiationsCompletelyFailString(contract)
                      : "The proposed value of " + ZtUtils::MoneyFormat(proposal) + " was <b>rejected</b>!";
    const ModalAnswer read = co_await ModalManager::instance->CreateGenericSuccessFailModal(
        isAccepted ? "Accepted" : "Failed Negotiations", story, isAccepted, isAccepted ? "happy" : "sad");
    if (fellThrough && !read.wasDropped) Answer(int(Deal::FELL_THROUGH));
}

Task<> ContractNegotiationModalV2::HandleCancelBtnPressed() {
    const ModalPtr self = shared_from_this();
    if (std::optional<YesNoModalData> question = data.cancelQuestion) {
        question->options.turn = Turn::AT_ONCE;
        if (!co_await ModalManager::instance->CreateGenericYesNoModal(*question)) co_return;
    }
    Answer(int(Deal::CANCELLED));
}
