// A holiday.
#include "careers/leader/LeaderData.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "core/texts/PlaceNames.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/travel/TravelModal.h"
#include "life/fame/socialmedia/Posts.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/CountryOptions.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Both ends can be drawn: a Budget trip with a base of 1,000 costs from 1,000 to 1,490.
constexpr IntRange MARKUP_PCT = {0, 49};

// A leader may have wiped some off the map.
std::vector<ui::Option> Destinations() {
    // Works on its own copy of the list, so the countries struck off here are missing for this
    // holiday only. Without leader data, the list stays whole.
    std::vector<ui::Option> countries = CountryOptionDataList();
    if (const auto& leader = Life().leaderData)
        std::erase_if(countries, [&](const ui::Option& country) { return !leader->IsOnTheMap(country.text); });
    return countries;
}

}  // namespace

TravelModal::TravelModal() {
    SetStory("Travel", "Where would you like to travel to?", "travel");
    std::vector<ui::Option> classes;
    // Added in the order of travelTiers, because GetTier uses the position picked as an index into
    // that array.
    for (const TravelTier& tier : MiscUtils::travelTiers) classes.push_back({tier.name});
    travelClass.Offer(std::move(classes));
    // Either choice asks for a new quote, so the price on display belongs to what is picked at the
    // moment.
    destination.onEnter = travelClass.onEnter = [this] { CalcTravelCost(); };
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void TravelModal::UpdateModal() {
    destination.Offer(Destinations());
    // The upper end is not drawn, so the size itself is a fitting limit. The list must not be
    // empty, which Travel makes sure of before it opens the modal.
    destination = RandomRange(0, int(destination.GetOffers().size()));
    balanceText = MoneyBalanceFormat(Life().money, true);
    CalcTravelCost();
}

void TravelModal::CalcTravelCost() {
    // Each call draws a new markup, so going back to an earlier class may bring another fare. The
    // result is kept in travelCost, where Travel reads it; working it out again there would charge
    // a different sum.
    travelCost = Round(GetTier().baseFare * MultFromPct(RandomRangeInclusive(MARKUP_PCT)));
    costText = PriceTag(travelCost);
    // Shows what the player would really gain now, cut by WhatFits just as Travel does when it
    // applies the gain.
    happinessText =
        QuietZero(NumbersWithCommasColored(StatChange::WhatFits(Stat::happiness, GetTier().happiness), true));
}

Task<> MiscManager::Travel() {
    if (Life().IsMinor()) co_return;
    if (Destinations().empty()) {
        Modals().CreateBasicModal("Empty World", "There's no other nations to travel to!", "sad", {{OKAY}});
        co_return;
    }
    const auto modal = Modals().Open<TravelModal>();
    // Has to come before the wait: it fills in the countries and the first fare, without which
    // travelCost would still be 0.
    modal->UpdateModal();
    if (!co_await modal) co_return;

    const std::string destination = modal->destination.GetText();
    const double fare = modal->travelCost;
    // The modal lets any fare be confirmed, so the money is tested here, before anything in the
    // life has changed.
    if (!MoneyChange::HasEnoughMoney(fare)) {
        Modals().CreateGenericRedModal("Broke :(",
                                       fmt::format("You do not have the {} required to travel to {}.",
                                                   MoneyDisplayNoSign(-fare), Bold(WithArticle(destination))),
                                       "broke");
        co_return;
    }

    TabManager::instance->CloseAllPanels();
    // Comes before the message, whose StatLine is built after the change.
    ChangeHappiness(StatChange::WhatFits(Stat::happiness, modal->GetTier().happiness));
    MoneyChange::ChangeMoney(-fare);
    Life().travelled.insert(destination);
    // The home country can be picked as well and reads "traveled around" instead of "traveled to".
    // This part goes into the post without the price; the message and the diary use `trip`, which
    // adds it.
    const std::string journey =
        fmt::format("traveled {} {}", destination == Life().country ? "around" : "to", WithArticle(destination));
    const std::string trip = journey + "\n" + MoneyChangeFormat(-fare);
    SocialMediaUtils::CreatePostableResultModal("You " + trip + "\n" + StatLine(), "travel",
                                                {SocialMediaTopic::TRAVEL, "Travel", "I " + journey + "!", "travel"});
    Conclude("I " + trip);
    AchievementManager::UpdateAchievement(AchievementUtils::TRAVEL, 1, true);
    ShowAndSave();
}
