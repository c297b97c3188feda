/*
 * Trades with, gifts to and bribes other nations, and lets them make offers of their own. Each
 * deal finds the partner, asks the player, and checks again after the wait, since the world may
 * have changed meanwhile. The effect on relations is worked out from what the partner owns before
 * anything changes hands. Then goods and money move, relations follow, and FinishAction closes the
 * deal.
 */
#include "careers/leader/diplomacy/Diplomacy.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/diplomacy/CountryTradeModal.h"
#include "careers/leader/domestic/CountrySliderModal.h"
#include "core/actions/Telling.h"
#include "progression/achievements/AchievementManager.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

void CountryTradeModal::Init(const Country& seller, const Country& buyer, double buyingPrice) {
    SetStory("Trade Goods", "", "trade");
    ownCountryText = seller.name;
    targetCountryText = buyer.name;
    buyingPriceText = MoneyFormat(buyingPrice);
    ownGoodsText = "of " + NumbersWithCommas(seller.goods);
    targetTreasuryText = "They have " + MoneyBalanceFormat(buyer.treasury, true);
    AnswerWith(sellBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);

    goodsSlider.Offer(CountrySliderModal::SHARES);
    // Takes copies of the price, goods and funds, because the function outlives this call and the
    // two nations are only references here.
    goodsSlider.onEnter = [this, buyingPrice, goods = seller.goods, funds = buyer.treasury] {
        goodsSold = CountrySliderModal::ShareOf(goods, goodsSlider.Get());
        const double total = goodsSold * buyingPrice;
        goodsValueText = NumbersWithCommas(goodsSold);
        // A total beyond the buyer's funds is only marked here. TradeCountry is what turns it
        // down.
        totalPriceText = total == 0 ? MoneyFormat(0) : MoneyDisplayWithReq(total, total <= funds);
        sellBtn.SetInteractable(goodsSold > 0);
    };
    // Run once by hand, so that the texts and the Sell button are right before the slider is
    // touched.
    goodsSlider.onEnter();
}

namespace Diplomacy {
namespace {

using Boost = CountryBoostMultiplierID;

// What share of the other's stock leaves relations as they are, and how far they can move.
struct Gesture {
    double targetPercent;
    int maxLoss, maxGain;
};
// Sales and gifts can't harm relations, as their loss ends at 0, but a bribe can cost up to 2
// points. A partner with 1000 goods expects about 10 as a gift, and about 50 in a sale.
constexpr Gesture SALE = {0.05, 0, 4}, GIFT = {0.01, 0, 5}, BRIBE = {0.02, -2, 5};
// Each further point takes 2.5 times as much. What a partner expects varies by 20 percent to
// either side.
constexpr double FACTOR_A_POINT = 2.5, TASTE_SPREAD_PCT = 20;

constexpr int npcTradeRate = 15, MIN_OFFER_RELATIONS = 10;
// An offer is worth a tenth of the player's taxes, and takes a tenth of the other's goods at most.
constexpr double OFFER_SHARE = 0.1, OFFER_SPREAD_PCT = 5, MIN_OFFER_GOODS = 50;

// No more than they can still change.
int RelationsFor(const Gesture& gesture, const NpcCountry& partner, double theirStock, double amount,
                 double multiplier = 1) {
    const int points =
        CalcScaledRelationChange(theirStock, amount, gesture.targetPercent, gesture.maxLoss, gesture.maxGain);
    // The multipliers are applied before rounding, and the fraction is rolled for. 3 points at 1.1
    // make 3.3: 3, or 4 in three of ten cases.
    const int change = RollForFraction(points * multiplier * Nation().GetBoostMultiplierByID(Boost::RELATION_GAINS));
    // Limits the change to the room left on either side. With 3 points left to the maximum, a gain
    // of 5 becomes 3, and the news then names the change that really happens.
    return std::clamp(change, -NpcCountry::MAX_RELATIONS - partner.relations,
                      NpcCountry::MAX_RELATIONS - partner.relations);
}

// The least that is sure to move relations as far as they can. Who has nothing is glad of anything.
double CalcMostUseful(const Gesture& gesture, const NpcCountry& partner, double theirStock) {
    const int room = NpcCountry::MAX_RELATIONS - partner.relations;
    // A boost means that fewer points have to be earned by the amount itself.
    const int points =
        std::min(gesture.maxGain, CeilToInt(room / Nation().GetBoostMultiplierByID(Boost::RELATION_GAINS)));
    // Reckons with the most demanding taste, since the real one is rolled only after the player
    // has chosen.
    const double mostExpected = theirStock * gesture.targetPercent * (1 + TASTE_SPREAD_PCT / 100);
    // Points are rounded up, so the last one is reached just past the step before it, hence the
    // power of one less and the 1 added. For a gift to a partner with 1000 goods, without a boost
    // and with room for 5 points, that is 12 * 2.5^4 + 1 = 469.75, so 470. The partner's whole
    // stock is enough in any case, and the result is at least 1 even if they have nothing.
    return std::max(1.0, std::ceil(std::min(theirStock, mostExpected * std::pow(FACTOR_A_POINT, points - 1) + 1)));
}

std::shared_ptr<NpcCountry> FindPartner(Guid id) {
    // Gives null if the player has no nation, if the partner is gone or if it is at war. The deals
    // call it before asking and again after the wait, as each of these can come about in between.
    const auto partner = HasNation() ? Leader().FindNpcCountry(id) : nullptr;
    return partner && !partner->IsAtWar() ? partner : nullptr;
}

// True when the player was told that there are none.
bool RefuseWithoutGoods(const char* purpose) {
    // Nation throws for somebody who leads none, so FindPartner has to be asked first.
    if (Nation().goods > 0) return false;
    Tell("No Goods", fmt::format("{} doesn't have any <b>trade goods</b> to {}", NationName(), purpose), "trade_goods");
    return true;
}

Task<> OfferGoods(std::shared_ptr<NpcCountry> partner, double goods) {
    // Kept to recognise the nation after the wait, when the player may lead another.
    const Guid nationID = Nation().id;
    const double price = Round(partner->sellingPrice * goods);
    const std::string wares = BoldText(NumbersWithCommas(goods, SUFFIX_GOODS));
    const auto offer = Modals().CreateBasicModal(
        "Trade Offer",
        fmt::format("{} wants to trade {} some <b>goods!</b>\n\nYou receive: {}\nThey receive: {}\n\n"
                    "Do you accept this offer?",
                    partner->GetDispName(), NationName(), wares, MoneyRed(price)),
        "trade", {{"Accept"}, {"Decline"}}, {.showClose = true});
    // Leads comes before Leader, which would throw if the nation were gone. The partner is held by
    // this function and still exists, but it may have left the world, and then the offer lapses.
    if (!co_await offer || !Leads(nationID) || !Leader().FindNpcCountry(partner->id)) co_return;
    // Checked only now, because the treasury can change while the offer is open.
    if (Nation().treasury < price) {
        Tell("Nation Issues", NationName() + " does not have enough in the treasury for the trade!", "broke", {},
             Turn::PRIORITY);
        co_return;
    }

    const std::string news =
        fmt::format("{} traded {} to {} for {}", partner->GetDispName(), wares, NationName(), MoneyRed(price));
    Log(news);
    Tell("Traded", news, "trade", {}, Turn::PRIORITY);
    ChangeTreasury(-price);
    Nation().GoodsChange(goods);
    partner->GoodsChange(-goods);
    // Doesn't go through ChangeRelations, so a new status isn't announced here.
    partner->RelationsChange(1);
    FinishAction();
}

}  // namespace

int CalcScaledRelationChange(double targetValue, double amount, double targetPercent, int maxLoss, int maxGain) {
    // Also covers a partner with nothing or with debts, for whom the logarithm below would have no
    // meaning. The amount itself must be above 0, and the callers see to that.
    if (amount >= targetValue) return maxGain;
    const double expected = RandomPercentSymmetrical(targetPercent, TASTE_SPREAD_PCT) * targetValue;
    // Counts how many times the amount has to be divided by 2.5 to come down to what is expected,
    // rounded up. If 20,000 is expected of a bribe, 60,000 is 3 times that and gives 2 points,
    // 10,000 gives 0, 5,000 gives -1 and 3,000 gives -2.
    return std::clamp(CeilToInt(std::log(amount / expected) / std::log(FACTOR_A_POINT)), maxLoss, maxGain);
}

Task<> TradeCountry(Guid partnerID) {
    const auto partner = FindPartner(partnerID);
    if (!partner) co_return;
    // Relations of exactly 0 are enough for a trade.
    if (partner->relations < 0) {
        Tell("Refused",
             fmt::format("{} does not want to trade with {} at this time.\n\n"
                         "<i>Tip: Try to improve <b>relations</b> with this nation.</i>",
                         partner->GetDispName(), NationName()),
             "face_neutral");
        co_return;
    }
    if (RefuseWithoutGoods("trade!")) co_return;
    // Fixed before the modal opens, so the price that the player saw is the one that is paid.
    const double unitPrice = Round(partner->buyingPrice * Nation().GetBoostMultiplierByID(Boost::GOODS_WORTH));
    const auto modal = Modals().Open<CountryTradeModal>();
    modal->Init(Nation(), *partner, unitPrice);
    // The order matters: FindPartner makes sure that there still is a nation before its goods are
    // looked at.
    if (!co_await modal || !FindPartner(partnerID) || RefuseWithoutGoods("trade!")) co_return;

    // The stock may have shrunk while the modal was open. Then only what is left is sold, and the
    // price follows.
    const double goods = std::min(modal->goodsSold, Nation().goods), price = goods * unitPrice;
    if (price > partner->treasury) {
        Tell("Declined",
             fmt::format("{} does not have enough in their treasury to trade with {}", partner->GetDispName(),
                         NationName()),
             "empty_safe");
        co_return;
    }
    // Worked out before the goods move, since the partner's stock is the measure. After the sale
    // it would be larger, and the same goods would count for less.
    const int relations =
        RelationsFor(SALE, *partner, partner->goods, goods, Nation().GetBoostMultiplierByID(Boost::TRADE_FRIENDSHIP));
    const std::string news = fmt::format("{} traded <b>{} unit{}</b> of goods to {} for {}\n{}", NationName(),
                                         NumbersWithCommas(goods), AddSIfPluralOrNone(goods), partner->GetDispName(),
                                         MoneyDisplayFormat(price), SignedStat("Relations", relations));
    Log(news);
    Tell("Traded", news, "trade");
    // May bring news of its own, when the money ends a debt.
    ChangeTreasury(price);
    Nation().GoodsChange(-goods);
    partner->GoodsChange(goods);
    partner->TreasuryChange(-price);
    ChangeRelations(*partner, relations);
    Leader().tradeCount++;
    AchievementManager::UpdateAchievement(AchievementUtils::GOODS_SOLD, goods, true);
    FinishAction();
}

Task<> GiftCountry(Guid partnerID) {
    constexpr char ICON[] = "country_gift";
    const auto partner = FindPartner(partnerID);
    if (!partner) co_return;
    if (Nation().HasEffect(MiscCountryEffectID::NO_GIFTING)) {
        Tell(
            "Denied",
            "Other countries are unwilling to accept your gifts! Maybe it's because of your <b>government style</b>...",
            "monarchy");
        co_return;
    }
    if (RefuseWithoutGoods("gift")) co_return;
    // Gives 0 when there is nothing to hand over, and the gift ends there without using up
    // anything.
    const double goods = co_await CreateCountrySliderModal(
        {.title = "Gift Goods",
         .description =
             "Choose amount of <b>goods</b> you want to gift. The more they have, the more it takes to please "
             "them.",
         .icon = ICON,
         .sliderLabel = "Gifted Goods",
         .ownValue = [] { return Nation().goods; },
         .isMoney = false,
         .targetCountryName = partner->name,
         .mostUseful = CalcMostUseful(GIFT, *partner, partner->goods),
         .targetHas = "They have " + NumbersWithCommas(partner->goods)});
    if (goods == 0 || !FindPartner(partnerID)) co_return;

    const int relations = RelationsFor(GIFT, *partner, partner->goods, goods);
    // No gain can mean that the gift was too small, or that relations are already at their
    // highest. The goods are gone either way.
    const char* answer = relations > 0
                             ? "accepted the <b>gifted goods</b> offered by your nation!"
                             : "took the <b>gifted goods</b>, but it doesn't seem like your relations changed...";
    Tell(relations > 0 ? "Gifted" : "Gifted...?",
         fmt::format("{} {}\n\n{}\n{}", partner->GetDispName(), answer, SignedStat("Goods", -goods),
                     SignedStat("Relations", relations)),
         ICON);
    Nation().GoodsChange(-goods);
    partner->GoodsChange(goods);
    ChangeRelations(*partner, relations);
    FinishAction();
}

Task<> BribeCountry(Guid partnerID) {
    constexpr char ICON[] = "country_bribe";
    const auto partner = FindPartner(partnerID);
    if (!partner) co_return;
    // A nation in debt is turned away as well, so the slider always starts from a positive amount.
    if (Nation().treasury <= 0) {
        Tell("Empty Treasury", NationName() + " doesn't have any <b>money</b> in the treasury to bribe with!", "broke");
        co_return;
    }
    const double bribe = co_await CreateCountrySliderModal(
        {.title = "Bribe Country",
         .description =
             "Choose amount from <b>treasury</b> you want to bribe with. The more they have, the more it takes "
             "to please them, and too little offends.",
         .icon = ICON,
         .sliderLabel = "Bribe Amount",
         .ownValue = [] { return Nation().treasury; },
         .targetCountryName = partner->name,
         .mostUseful = CalcMostUseful(BRIBE, *partner, partner->treasury),
         .targetHas = "They have " + MoneyBalanceFormat(partner->treasury, true)});
    if (bribe == 0 || !FindPartner(partnerID)) co_return;

    const int relations = RelationsFor(BRIBE, *partner, partner->treasury, bribe);
    // Unlike a gift, a bribe has a third outcome: one far below what is expected makes relations
    // worse, and the money is still spent.
    const char* answer = relations > 0   ? "%accept_bribe_country_relations%"
                         : relations < 0 ? "%paltry_bribe_country_relations%"
                                         : "%nothing_changed_country_relations%";
    Tell(relations > 0 ? "Bribed" : "Bribed...?",
         fmt::format("{} {}\n\n{}\n{}", partner->GetDispName(), ReplaceStrings(answer),
                     StatChangeFormat("Treasury", MoneyDisplayFormat(-bribe)), SignedStat("Relations", relations)),
         ICON);
    // A bribe of the whole treasury leaves 0, which ChangeTreasury doesn't take for debt.
    ChangeTreasury(-bribe);
    partner->TreasuryChange(bribe);
    ChangeRelations(*partner, relations);
    FinishAction();
}

void RollNpcTrade() {
    const auto partner = GetRandomNpcCountry();
    // Counts the goods at what they cost to produce, not at the partner's selling price.
    const double affordable = Nation().CalcYearlyTreasuryGain() * OFFER_SHARE / PlayerCountry::GOODS_PROD_COST;
    // The smaller limit decides. If the player could afford 300 and a tenth of the partner's stock
    // is 120, the offer is for around 120.
    const double most = std::ceil(std::min(affordable, partner->goods * OFFER_SHARE));
    const double goods = Round(RandomPercentSymmetrical(most, OFFER_SPREAD_PCT));
    // A treasury of 0 still allows an offer, but debt doesn't. Small offers are dropped, so a poor
    // partner or a low income means none at all.
    const bool mayOffer = Nation().treasury >= 0 && partner->relations >= MIN_OFFER_RELATIONS && !partner->IsAtWar() &&
                          goods >= MIN_OFFER_GOODS;
    // The chance is rolled only when an offer is possible, and alwaysTrade skips both. Nothing
    // waits for the offer here, so this returns before the player has answered.
    if (LeaderManager::instance->alwaysTrade || (mayOffer && HandleWholeRoll(npcTradeRate))) OfferGoods(partner, goods);
}

}  // namespace Diplomacy
