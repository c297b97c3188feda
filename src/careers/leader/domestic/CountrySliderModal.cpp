/*
 * Asks the player for an amount through a slider and returns it to the awaiting caller. Init ties
 * the slider to the texts and to the modal's amount, and CreateCountrySliderModal checks that
 * amount against the stock once the modal closes.
 */
#include "careers/leader/domestic/CountrySliderModal.h"

#include "careers/leader/LeaderHelper.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

using namespace LeaderHelper;
using namespace ZtUtils;

// Rounding to cents before the ceiling keeps floating-point dust from adding a whole unit. 0.1% of
// 250 is 0.25 and becomes 1, and the cap stops the ceiling from passing a fractional stock.
double CountrySliderModal::ShareOf(double stock, double percent) {
    return std::min(stock, std::ceil(Round(stock * percent / 100, 2)));
}

void CountrySliderModal::Init(const CountrySliderData& data) {
    SetStory(data.title, data.description, data.icon);
    ownCountryText = Nation().name;
    targetCountryText = data.targetCountryName;
    for (ui::Text* name : {&ownCountryText, &targetCountryText}) name->SetActive(!data.targetCountryName.empty());
    sliderLabel = data.sliderLabel;
    gainText.SetActive(bool(data.describeGain));
    targetHasText = data.targetHas;
    targetHasText.SetActive(!data.targetHas.empty());
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);

    const double own = data.ownValue(), most = std::min(own, data.mostUseful);
    const auto write = [isMoney = data.isMoney](double n) { return isMoney ? MoneyFormat(n) : NumbersWithCommas(n); };
    ownValueText = "of " + write(own);
    slider.Offer(SHARES);
    slider.onEnter = [this, most, write, describeGain = data.describeGain] {
        amount = ShareOf(most, slider.Get());
        sliderValue = write(amount);
        if (describeGain) gainText = describeGain(amount);
        confirmBtn.SetInteractable(amount > 0);
    };
    // Run once by hand so that the texts and the confirm button are right before the slider is
    // touched.
    slider.onEnter();
}

Task<double> CreateCountrySliderModal(CountrySliderData data) {
    const Guid nationID = Nation().id;
    const auto modal = ModalManager::instance->Open<CountrySliderModal>(data.turn);
    modal->Init(data);
    if (!co_await modal || !Leads(nationID)) co_return 0;
    // The stock is read again, as it may have shrunk while the modal was open. A stock below zero
    // gives 0.
    co_return std::max(0.0, std::min(modal->amount, data.ownValue()));
}
