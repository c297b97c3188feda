#include "careers/ceo/products/Products.h"

#include "careers/ceo/CEOManager.h"
#include "careers/ceo/Company.h"
#include "careers/ceo/companies/Companies.h"
#include "core/actions/Asking.h"
#include "progression/achievements/AchievementManager.h"

using namespace AchievementUtils;
using namespace Telling;
using namespace ZtUtils;
using Companies::FundsLine;

namespace {

constexpr double DEVELOPMENT_SHARE = 0.4;  // Of the price.
constexpr double MAX_PRICE = 999'999'999;
constexpr int MAX_POPULARITY = 100, HYPE_FOR_POPULARITY = 31, HYPE_FOR_FEAT = 85;

void GainPopularity(Company& company, const CompanyProduct& product) {
    if (product.hype < HYPE_FOR_POPULARITY) return;
    const int gain = RandomRange(1, std::max(1, product.hype / 10));
    company.popularity =
        CEOManager::instance->popularityHack ? MAX_POPULARITY : std::min(company.popularity + gain, MAX_POPULARITY);
    EventsManager::AddEvent(fmt::format("{} has gained {} popularity after selling {}!", Bold(company.name),
                                        NumbersWithCommasColored(gain), Bold(product.name)));
    AchievementManager::UpdateAchievement(COMPANY_POPULARITY, company.popularity, false);
    if (product.hype >= HYPE_FOR_FEAT) AchievementManager::UpdateAchievement(SELL_HYPED, 1, true);
}

}  // namespace

double Products::CalcProductInvestAmount(double price, double units) { return price * units * DEVELOPMENT_SHARE; }

double Products::CalcMaxPriceForInvest(double companyFunds, double units) {
    return std::min(companyFunds / (units * DEVELOPMENT_SHARE) - 1, MAX_PRICE);
}

double Products::CalcStockWorth(const CompanyProduct& product) { return product.stock * product.price * REVENUE_SHARE; }

Task<> Products::DevelopProduct(std::shared_ptr<Company> company) {
    const std::string name = Bold(company->name);
    if (company->developedProductThisYear)
        co_return void(Tell("Work Overload",
                            fmt::format("{} has {} products this year.", name, StringRed("already developed")),
                            "paperstack"));
    if (company->value < 0)
        co_return void(Tell("Company Issues",
                            name + " is not in a good <b>financial</b> situation to develop any products!", "broke"));
    if (std::ssize(company->products) >= MAX_PRODUCTS_PER_COMPANY)
        co_return void(
            Tell("Work Overload",
                 fmt::format("{} has {} products to manage. Delete one to make room.", name, StringRed("too many")),
                 "paperstack"));
    const auto plan = Modals().Open<CompanyProductModal>();
    plan->UpdateModal(*company);
    if (!co_await plan || company->developedProductThisYear) co_return;

    CompanyProduct product{.name = plan->nameInput.Get().empty() ? plan->placeholder.Get() : plan->nameInput.Get(),
                           .price = plan->price,
                           .stock = company->CalculateAvailableUnits(),
                           .tier = CompanyProduct::GREAT,
                           .hype = company->popularity / 2,
                           .productType = plan->typeDropdown.GetText()};
    if (!std::exchange(company->firstProduct, false)) product.CalculateTier(company->popularity);
    company->products.insert(company->products.begin(), product);
    company->value -= plan->investmentAmount;
    company->developedProductThisYear = true;
    AchievementManager::UpdateAchievement(PRODUCTS, 1, true);

    const std::string told = fmt::format("{} has invested {} into the development of a new product: {}", name,
                                         MoneyRed(plan->investmentAmount), Bold(product.name));
    const std::string hype =
        product.hype < 1
            ? ""
            : fmt::format("\n\nThe product gained {} hype instantly due to the company's <b>popularity</b>!",
                          NumbersWithCommasColored(product.hype));
    Tell("New Product", fmt::format("{}{}\n\n{}", told, hype, FundsLine(-plan->investmentAmount)), "announce");
    EventsManager::AddEvent(told + "\n" + FundsLine(-plan->investmentAmount));
    ShowAndSave();
}

Task<> Products::HypeProduct(ProductRef ref) {
    if (!ref.Find()) co_return;
    const std::string name = Bold(ref.Find()->name), company = Bold(ref.company->name);
    const double cost = ref.Find()->price * ref.Find()->stock * CAMPAIGN_SHARE;
    if (!co_await Modals().CreateBasicModal(
            "Hype",
            fmt::format("Do you want to generate hype for {}?\n\nThe ad campaign will cost: {}\nCompany funds: {}",
                        name, MoneyRed(cost), MoneyBalanceFormat(ref.company->value)),
            "hype", {{"Hype"}, {"Cancel"}}))
        co_return;
    CompanyProduct* product = ref.Find();
    if (!product || product->didHype) co_return;
    if (ref.company->value < cost)
        co_return void(Tell("Company Issues",
                            fmt::format("{} does not have enough money to start {} ad campaign for {}", company,
                                        PrependAOrAn(MoneyRed(cost)), name),
                            "broke"));

    const int gain = CEOManager::instance->hypeHack ? CompanyProduct::MAX_HYPE : product->CalculateHypeGain();
    ref.company->value -= cost;
    product->HypeChange(gain);
    product->didHype = true;
    Tell("Hyped",
         fmt::format("The ad campaign has generated {} hype for {}\n\n{}\n\n{}", NumbersWithCommasColored(gain), name,
                     product->GetHypeString(), FundsLine(-cost)),
         "hype");
    EventsManager::AddEvent(fmt::format("{} started an ad campaign for {}, generating {} hype.\n{}", company, name,
                                        NumbersWithCommasColored(gain), FundsLine(-cost)));
    ShowAndSave();
}

Task<> Products::SellProduct(ProductRef ref) {
    CompanyProduct* product = ref.Find();
    if (!product) co_return;
    if (!co_await Modals().CreateBasicModal(
            "Sell Product",
            fmt::format("Are you sure you want to start selling {}?\n\nHype: <b>{}</b>\nStock: <b>{}</b>\nPrice: {}",
                        Bold(product->name), product->hype, NumbersWithCommas(product->stock),
                        Bold(PerUnit(product->price))),
            "cash", {{"Sell"}, {"Cancel"}}))
        co_return;
    product = ref.Find();
    if (!product || product->didSell) co_return;

    const double sold = product->CalculateStockSold(), revenue = sold * product->price * REVENUE_SHARE;
    const std::string verdict = product->GetStockSoldString(sold);
    ref.company->value += revenue;
    product->stock -= sold;
    product->didSell = true;
    const std::string told = fmt::format("{} put {} on the shelves.", Bold(ref.company->name), Bold(product->name));
    Tell("Sold",
         fmt::format("{}\n\n{}\n\nStock Sold: <b>{}</b>\nStock Remaining: <b>{}</b>\nTotal Profit: {}", told, verdict,
                     NumbersWithCommas(sold), NumbersWithCommas(product->stock), MoneyDisplayFormat(revenue)),
         "sold");
    EventsManager::AddEvent(fmt::format("{} {}\n{}", told, verdict, FundsLine(revenue)));
    if (sold > 0) GainPopularity(*ref.company, *product);
    ShowAndSave();
}

Task<> Products::RestockProduct(ProductRef ref) {
    if (!ref.Find()) co_return;
    const auto order = Modals().Open<RestockModal>();
    order->UpdateModal(*ref.company, *ref.Find());
    if (!co_await order) co_return;
    CompanyProduct* product = ref.Find();
    if (!product || product->didStock) co_return;

    ref.company->value -= order->GetCost();
    product->stock += order->GetUnits();
    product->didStock = product->isRestocking = true;
    const std::string told =
        fmt::format("{} unit{} planned for restock next year for {}", Bold(NumbersWithCommas(order->GetUnits())),
                    AddSIfPluralOrNone(order->GetUnits()), Bold(product->name));
    Tell("Stocked", told + "\n\n" + FundsLine(-order->GetCost()), "productStorage");
    EventsManager::AddEvent(told + "\n" + FundsLine(-order->GetCost()));
    ShowAndSave();
}

Task<> Products::DeleteProduct(ProductRef ref) {
    if (!ref.Find()) co_return;
    const std::string name = ref.Find()->name;
    const double stock = ref.Find()->stock;
    const std::string goods =
        stock < 1 ? ""
                  : fmt::format("\n\nIts stock of <b>{}</b>, worth up to {}, goes with it.", NumbersWithCommas(stock),
                                Bold(MoneyFormat(CalcStockWorth(*ref.Find()))));
    if (!co_await Modals().CreateBasicModal("Delete Product",
                                            fmt::format("Are you sure you want to delete {}?{}", Bold(name), goods),
                                            "trash", {{"Delete", {}, ButtonThemeType::RED_BUTTON}, {"Cancel"}}))
        co_return;
    if (!ref.Find() || ref.Find()->name != name) co_return;
    ref.company->products.erase(ref.company->products.begin() + ptrdiff_t(ref.index));
    ShowAndSave();
}
