// A donation that is made every year, for as long as the player can afford it.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/activities/hobbies/CharityModal.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "progression/achievements/AchievementManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// The karma roll of 1 to 2 is added to what the amount earns; the happiness roll doesn't depend on
// the amount.
constexpr IntRange KARMA_FOR_GIVING = {1, 2}, HAPPINESS_FOR_GIVING = {5, 9};
constexpr double DOLLARS_PER_KARMA = 100'000, MOST_KARMA = 15;

// Each 100,000 adds a point to the roll, and the cap of 15 holds for the sum. A gift of 250,000
// with a roll of 2 makes 4.5, which the cast cuts to 4.
int KarmaFor(double amount, int forGiving) { return int(std::min(amount / DOLLARS_PER_KARMA + forGiving, MOST_KARMA)); }

// Both ends meet once the karma cap is reached: at 1,400,000 a roll of 1 and a roll of 2 both give
// 15, so the text is "+15" and not a range.
std::string GainText(int least, int most) {
    return StringGreen(least == most ? fmt::format("+{}", least) : fmt::format("+{} to {}", least, most));
}

void SetDonation(double amount) {
    Life().givingCharity = amount > 0;
    Life().charityAmount = amount;
}

}  // namespace

CharityModal::CharityModal() {
    SetStory("Charity", "How much would you like to give to the Helping Hands Foundation every year?", "charity");
    confirmBtn.onClick = [this] { Confirm(); };
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

// HandleCharity calls this once, after opening. It appends to the description, so a second call
// would repeat the line about gym and classes.
void CharityModal::UpdateModal() {
    const double joined = HobbyUtils::GetSubscriptionCosts(Life());
    if (joined > 0)
        descText =
            descText.Get() + "\n" + StatChangeFormat("Gym and classes", MoneyDisplayFormat(-joined, false, "/yr"));
    // What is left after the year's other costs, in whole dollars: 500.75 with costs of 200 gives
    // 300. With only 100 the difference is negative, so both ends become 0 and the slider locks.
    const double most = std::max(0.0, std::floor(Life().money - joined)), least = std::min(1.0, most);
    donationSlider.Configure("Donation", least, most, true, [this](double) { ShowAmount(); }, true);
    donationSlider.SetInteractable(most > least);
    randomizeBtn.SetInteractable(most > least);
    randomizeBtn.onClick = [=, this] { donationSlider.SetSliderValue(std::floor(RandomRange(least, most))); };
    balance = MoneyBalanceFormat(Life().money);
    happinessText = GainText(HAPPINESS_FOR_GIVING.min, HAPPINESS_FOR_GIVING.max);
    ShowAmount();
}

double CharityModal::GetAmount() const { return Round(donationSlider.GetAdjustedValue()); }

void CharityModal::ShowAmount() {
    amountDonate = PriceTag(GetAmount(), "/yr");
    karmaText = GainText(KarmaFor(GetAmount(), KARMA_FOR_GIVING.min), KarmaFor(GetAmount(), KARMA_FOR_GIVING.max));
    errorText.SetActive(false);
}

void CharityModal::Confirm() {
    // A player with nothing to spare has a slider at 0, so zero has to be refused here.
    if (GetAmount() > 0 && MoneyChange::HasEnoughMoney(GetAmount())) return Answer(0);
    errorText = GetAmount() > 0 ? "*Donation exceeds your money*" : "*$$$ Required*";
    errorText.SetActive(true);
}

Task<> HobbyManager::HandleCharity() {
    UpdateTab();  // The switch moves only once something has changed.
    if (Life().givingCharity) {
        SetDonation(0);
    } else {
        if (Life().age < HobbyUtils::MIN_AGE_SUBSCRIPTIONS) co_return;
        const auto modal = Modals().Open<CharityModal>();
        modal->UpdateModal();
        if (!co_await modal) co_return;
        SetDonation(modal->GetAmount());
    }
    ShowAndSave();
}

void HobbyManager::HandleCharityAdvance() {
    GameData& life = Life();
    if (!life.givingCharity) return;
    // Money may have run short since the pledge. Then nothing is paid, and the pledge ends instead
    // of waiting for a better year.
    if (!MoneyChange::HasEnoughMoney(life.charityAmount)) {
        EventsManager::AddEvent("I did not have enough money to donate to charity so I <b>stopped donating</b>.");
        return SetDonation(0);
    }
    MoneyChange::ChangeMoney(-life.charityAmount);
    StatChange::ChangeStat(Stat::karma, KarmaFor(life.charityAmount, RandomRangeInclusive(KARMA_FOR_GIVING)));
    ChangeHappiness(HAPPINESS_FOR_GIVING);
    Conclude(fmt::format("I donated {} to the Helping Hands Foundation!", MoneyDisplayNoSign(-life.charityAmount)));
    // The total has to grow before the second achievement reads it.
    life.totalGivenCharity += life.charityAmount;
    AchievementManager::UpdateAchievement(AchievementUtils::CHARITY, 1, true);
    AchievementManager::UpdateAchievement(AchievementUtils::CHARITY_AMOUNT, life.totalGivenCharity, false);
}
