// Buying land, which makes room for more people and in the end for a greater size.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/domestic/CountrySliderModal.h"
#include "careers/leader/domestic/Domestic.h"
#include "careers/leader/domestic/ExpandLandModal.h"
#include "core/actions/Telling.h"

using namespace LeaderHelper;
using namespace ZtUtils;
using Telling::Modals;

namespace {

// Per km², before the nation's LAND_PRICE multiplier.
constexpr double LAND_COST = 10'000;
constexpr char ICON[] = "expand_land_size";

// Both the preview and the purchase go through here, so they agree on the price. With a multiplier
// of 1, 1,000,000 buys 100 km²; a lower multiplier buys more.
double CalcPurchasedLand(double money) { return money / Domestic::CalcLandPurchaseAmountBuffed(); }

std::string Area(double km) { return NumbersWithCommas(km, SUFFIX_KM_SQUARED); }

}  // namespace

void ExpandLandModal::Init() {
    SetStory("Expand Land", "", ICON);
    SetBkgColor(Colors().landColor);
    AnswerWith(expandBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    pricePerKmText = MoneyFormat(Domestic::CalcLandPurchaseAmountBuffed()) + "/km²";
    countrySizeText = GetSizeName(Nation().size);
    slider.Offer(CountrySliderModal::SHARES);
    slider.onEnter = [this] { ShowPurchase(); };
    // The callback above is only stored, so the first texts have to be filled in by hand.
    ShowPurchase();
}

void ExpandLandModal::ShowPurchase() {
    const LandData& land = Nation().landData;
    investment = CountrySliderModal::ShareOf(Nation().treasury, slider.Get());
    const double purchased = CalcPurchasedLand(investment), newSize = land.landSize + purchased;
    const int level = land.GetLandLevel(), newLevel = land.CalcSizeChangeLevel(purchased);

    sliderText = MoneyFormat(investment);
    purchasedLandText = Area(purchased);
    maxPopulationText = NumbersWithCommas(LandData::GetMaxPopulation(newSize));
    // Counted from zero km² rather than from the start of the level: land that has just reached
    // level 1 shows 420,000 of 1,260,000, or 33 percent. At the top level there is no next size to
    // measure against, so the bar is full.
    landExpBar = level == LandData::maxLevel ? 100 : land.GetLevelPercentage(newSize);
    nextSizeText.SetActive(level < LandData::maxLevel);
    // At least one size above the present one, and no higher than the largest. At level 1 a small
    // purchase names level 2, while one that reaches level 3 names level 3.
    nextSizeText = BoldText(GetSizeName(CountrySize(std::min(std::max(newLevel, level + 1), LandData::maxLevel))));
    nextLevelSizeText =
        newLevel < LandData::maxLevel ? "Next: " + Area(LandData::CalcLevelReq(newLevel)) : "The largest size there is";
    expandBtn.SetInteractable(investment > 0);
}

double Domestic::CalcLandPurchaseAmountBuffed() {
    return LAND_COST * Nation().GetBoostMultiplierByID(CountryBoostMultiplierID::LAND_PRICE);
}

Task<> Domestic::ExpandLand() {
    if (Nation().treasury <= 0) {
        Tell("Never Enough", "There isn't enough in the national treasury to expand land right now...", "broke",
             Colors().landColor);
        co_return;
    }
    // The player may no longer lead this nation when the wait below ends, so it is remembered by
    // id and checked again.
    const Guid nationID = Nation().id;
    const auto modal = Modals().Open<ExpandLandModal>();
    modal->Init();
    if (!co_await modal || !Leads(nationID) || Nation().treasury <= 0) co_return;

    PlayerCountry& nation = Nation();
    // The treasury may have shrunk while the modal was open. The land is worked out again from the
    // capped sum, so the nation gets just what it pays for.
    const double investment = std::min(modal->investment, nation.treasury), purchased = CalcPurchasedLand(investment);
    // Read before the land changes, or the growth could not be noticed below.
    const CountrySize oldSize = nation.size;
    ChangeLand(purchased);
    ChangeTreasury(-investment);

    const std::string news = fmt::format(
        "{} was taken from the <b>{}</b> national treasury to expand the land by <b>{}</b>.\n\n"
        "Current Max Population: <b>{}</b>",
        MoneyRed(investment), nation.name, Area(purchased), NumbersWithCommas(nation.landData.GetMaxPopulation()));
    Log(news);
    Tell("Land Expanded!", news, ICON, Colors().landColor);
    if (nation.size > oldSize) {
        Log(fmt::format("{} is now a <b>{}</b> nation!", NationName(), GetSizeName(nation.size)));
        Modals().CreateLevelUpModal("Nation Size Up", "Your nation has increased in size!", ICON, GetSizeName(oldSize),
                                    GetSizeName(nation.size));
    }
    FinishAction();
}
