// How a company earns: developing a product, hyping it, selling it and making more.
#pragma once
#include "ui/modal/BaseModal.h"

struct Company;
struct CompanyProduct;

struct CompanyProductModal : BaseModal {
    ui::Input nameInput;
    ui::Text placeholder;
    ui::Choice typeDropdown;
    ui::Text employeeCount, unitCount, companyValue, priceText, investmentRequired, errorText;
    ui::Slider priceSlider;
    ui::Button confirmBtn{"Develop"}, cancelBtn{"Cancel"};
    SCREEN(CompanyProductModal, nameInput, placeholder, typeDropdown, employeeCount, unitCount, companyValue, priceText,
           investmentRequired, errorText, priceSlider, confirmBtn, cancelBtn)

    CompanyProductModal();
    void UpdateModal(const Company& company);

    double price = 0, investmentAmount = 0;

private:
    double GetSliderPrice() const;
    void ShowPrice();

    double funds = 0, units = 0;
};

struct RestockModal : BaseModal {
    ui::Input unitsInput{15};
    ui::Button maxStockBtn{"Max Stock"}, halfStockBtn{"Half Stock"};
    ui::Text priceUnit, companyValue, restockCost, errorText;
    ui::Text sellFirstText{"Sell first: restocking ends this year's sales."};
    ui::Button confirmBtn{"Restock"}, cancelBtn{"Cancel"};
    SCREEN(RestockModal, unitsInput, maxStockBtn, halfStockBtn, priceUnit, companyValue, restockCost, errorText,
           sellFirstText, confirmBtn, cancelBtn)

    RestockModal();
    void UpdateModal(const Company& company, const CompanyProduct& product);
    // A whole number, at most what the staff can make. 0 for anything else that was typed.
    double GetUnits() const;
    double GetCost() const;

private:
    void SetUnits(double units);
    void ShowCost();

    double price = 0, funds = 0, maxUnits = 0;
};

// A product by its place in its company's list.
struct ProductRef {
    // Null when it isn't there anymore.
    CompanyProduct* Find() const;

    std::shared_ptr<Company> company;
    size_t index = 0;
};

struct CompanyProductListObj : ui::Screen {
    ui::Text productNameText, typeText, stockText, priceText;
    ui::Slider hypeSlider;
    ui::Button hypeBtn{"Hype"}, sellBtn{"Sell"}, restockBtn{"Restock"}, deleteBtn{"Delete"};
    SCREEN(CompanyProductListObj, productNameText, typeText, stockText, priceText, hypeSlider, hypeBtn, sellBtn,
           restockBtn, deleteBtn)

    void UpdateObj(const ProductRef& ref);
};

namespace Products {

inline constexpr int MAX_PRODUCTS_PER_COMPANY = 5;
// Shares of the price: what a campaign costs, and what a sale brings.
inline constexpr double CAMPAIGN_SHARE = 0.1, REVENUE_SHARE = 0.75;

double CalcProductInvestAmount(double price, double units);
double CalcMaxPriceForInvest(double companyFunds, double units);
// What its stock brings when all of it is sold.
double CalcStockWorth(const CompanyProduct& product);
// "$1.11/unit"
std::string PerUnit(double price);

Task<> DevelopProduct(std::shared_ptr<Company> company);
Task<> HypeProduct(ProductRef ref);
Task<> SellProduct(ProductRef ref);
Task<> RestockProduct(ProductRef ref);
Task<> DeleteProduct(ProductRef ref);

}  // namespace Products
