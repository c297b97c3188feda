// The two dialogs in which a batch is planned, and a product's row.
#include "careers/ceo/Company.h"
#include "careers/ceo/products/Products.h"
#include "core/texts/DistinctDraws.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

using namespace Products;
using namespace ZtUtils;

namespace {

constexpr double RESTOCK_SHARE_OF_DEVELOPMENT = 0.9, SHOWN_WITH_CENTS = 100;

}  // namespace

std::string Products::PerUnit(double price) {
    return (price < SHOWN_WITH_CENTS ? "$" + NumbersWithCommasWithDecimals(price) : MoneyFormat(price)) + "/unit";
}

CompanyProductModal::CompanyProductModal() {
    priceSlider.onEnter = [this] { ShowPrice(); };
    confirmBtn.onClick = [this] {
        if (price > 0 && investmentAmount <= funds) Answer(0);
        else errorText = "Sell goods or invest first.";
    };
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void CompanyProductModal::UpdateModal(const Company& company) {
    titleText = "New Product";
    funds = company.value;
    units = company.CalculateAvailableUnits();
    employeeCount = NumbersWithCommas(company.employeeCount);
    unitCount = NumbersWithCommas(units);
    companyValue = MoneyBalanceFormat(funds);
    std::vector<ui::Option> types;
    for (const std::string& type : DatabaseHelper::instance->GetProductTypeList()) types.push_back({type});
    typeDropdown.Offer(types);
    typeDropdown = RandomRange(0, int(types.size()));
    std::set<std::string> taken;
    for (const CompanyProduct& product : company.products) taken.insert(product.name);
    placeholder = DistinctDraws(taken).Next([] { return ReplaceStrings("%product_name%"); });
    ShowPrice();
}

double CompanyProductModal::GetSliderPrice() const {
    const double most = CalcMaxPriceForInvest(funds, units);
    if (most <= 0) return 0;
    const auto priceAt = [most](double place) { return CalculateScaledSliderValue(0, most, place); };
    // The scale of a poor company ends below its start, and its prices would soon round to nothing.
    return std::max(priceAt(0), priceAt(priceSlider.Get()));
}

void CompanyProductModal::ShowPrice() {
    priceText = PerUnit(price = GetSliderPrice());
    investmentAmount = CalcProductInvestAmount(price, units);
    investmentRequired = MoneyDisplayWithReq(investmentAmount, investmentAmount <= funds);
    errorText = "";
}

RestockModal::RestockModal() {
    unitsInput.onEnter = [this] {
        if (GetUnits() == maxUnits) SetUnits(maxUnits);
        else ShowCost();
    };
    maxStockBtn.onClick = [this] { SetUnits(maxUnits); };
    halfStockBtn.onClick = [this] { SetUnits(std::floor(maxUnits / 2)); };
    confirmBtn.onClick = [this] {
        errorText = GetUnits() < 1      ? fmt::format("Enter a whole number from 1 to {}.", NumbersWithCommas(maxUnits))
                    : GetCost() > funds ? "The company doesn't have the funds."
                                        : "";
        if (errorText.Get().empty()) Answer(0);
    };
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void RestockModal::UpdateModal(const Company& company, const CompanyProduct& product) {
    SetStory("Restock " + product.name, {}, "productStorage");
    funds = company.value;
    maxUnits = company.CalculateAvailableUnits();
    priceUnit = PerUnit(price = product.price);
    companyValue = MoneyBalanceFormat(funds);
    sellFirstText.SetActive(product.CanSell());
    ShowCost();
}

double RestockModal::GetUnits() const {
    double units = 0;
    for (const char digit : unitsInput.Get()) {
        if (digit < '0' || digit > '9') return 0;
        units = 10 * units + (digit - '0');
    }
    return std::min(units, maxUnits);
}

double RestockModal::GetCost() const {
    return CalcProductInvestAmount(price, GetUnits()) * RESTOCK_SHARE_OF_DEVELOPMENT;
}

void RestockModal::SetUnits(double units) {
    unitsInput = fmt::format("{:.0f}", units);
    ShowCost();
}

void RestockModal::ShowCost() {
    restockCost = MoneyDisplayWithReq(GetCost(), GetCost() <= funds);
    errorText = "";
}

CompanyProduct* ProductRef::Find() const {
    return company && index < company->products.size() ? &company->products[index] : nullptr;
}

void CompanyProductListObj::UpdateObj(const ProductRef& ref) {
    const CompanyProduct* product = ref.Find();
    if (!product) return;
    productNameText = product->name;
    typeText = product->productType;
    stockText = product->isRestocking ? "Restocking (1 Year)"
                : product->stock >= 1 ? "Stock " + NumbersWithCommas(product->stock)
                                      : "Out of Stock";
    priceText = PerUnit(product->price);
    hypeSlider = product->hype;
    hypeBtn.SetInteractable(!product->didHype && product->hype < CompanyProduct::MAX_HYPE,
                            product->didHype ? "Next year" : "Nobody talks of anything else");
    restockBtn.SetInteractable(!product->didStock, "Next year");
    sellBtn.SetInteractable(product->CanSell(), product->stock >= 1 ? "Next year" : "Out of stock");
    hypeBtn.onClick = [ref] { HypeProduct(ref); };
    sellBtn.onClick = [ref] { SellProduct(ref); };
    restockBtn.onClick = [ref] { RestockProduct(ref); };
    deleteBtn.onClick = [ref] { DeleteProduct(ref); };
}
