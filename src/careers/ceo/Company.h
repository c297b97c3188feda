// A company: the employer of a regular job, or one that a chief executive owns.
#pragma once
#include "util/Fields.h"

#include <string>
#include <vector>

struct CompanyProduct {
    static constexpr int MAX_HYPE = 100, GREAT = 2;

    void CalculateTier(int popularity);
    // What an ad campaign brings, and what a year without one takes.
    int CalculateHypeGain() const;
    int CalculateHypeDecay() const;
    void HypeChange(int hypeChange);
    // Being on the shelves also raises its hype.
    double CalculateStockSold();
    std::string GetHypeString() const;
    // Before the sale is taken from the stock.
    std::string GetStockSoldString(double stockSold) const;
    bool CanSell() const { return !didStock && !didSell && stock >= 1; }
    void YearReset() { isRestocking = didHype = didSell = didStock = false; }

    std::string name;
    double price = 0, stock = 0;
    int tier = 0, hype = 0;
    std::string productType;
    // A new product can't be hyped, sold or restocked before its first year ends.
    bool isRestocking = true, didHype = true, didSell = true, didStock = true;
    FIELDS(name, price, stock, tier, hype, productType, isRestocking, didHype, didSell, didStock)
};

struct Company {
    // What the player has at least after taking one over.
    static constexpr int LEAST_STAFF_TAKEN_OVER = 20;
    static constexpr double FUNDS_PER_EMPLOYEE = 25'000;

    // The staff of an ordinary employer.
    void InitEmployee();
    // The size class and the salary bill that go with the staff.
    void GenCorporateSize();
    void GenerateIcon();

    // Its staff and funds once the player takes it over.
    void initCeoStuff(std::string newCeoName);
    void CalcConsumers();
    // How many one round of hiring or firing moves.
    double CalculateEmployeeChange(bool isDownSize) const;
    double CalcMostMoved(bool isDownSize) const;
    void EmployeeChange(double employeeChange);
    // What one development or restock can make.
    double CalculateAvailableUnits() const;
    double GetDividendValue() const { return value * dividendMulti; }
    // Takes this year's from the funds and gives it, or 0 when it has been paid or there is nothing to pay it from.
    double CollectDividends();
    void YearReset();
    // For an heir, who has all that can be done in a year, and the full time to pay a debt, still to come.
    void BeginAnew();

    std::string name, ceoName, corporateSizeName, iconPath;
    double employeeCount = 0, boardApproval = 0;
    double value = 0;  // funds; below 0 it is in debt
    double consumers = 0, yearStartValue = 0;
    bool developedProductThisYear = false, dividendThisYear = false, investedThisYear = false;
    int hiredYearCount = 0, downsizedYearCount = 0;
    double employeeUpkeep = 0;
    int popularity = 0;
    double numProductsSold = 0;
    int numYearsInDebt = 0;
    bool firstProduct = true;
    std::vector<double> fundsHistory;
    double dividendMulti = 0.05;
    std::vector<CompanyProduct> products;  // newest first
    FIELDS(name, ceoName, corporateSizeName, iconPath, employeeCount, boardApproval, value, consumers, yearStartValue,
           developedProductThisYear, dividendThisYear, investedThisYear, hiredYearCount, downsizedYearCount,
           employeeUpkeep, popularity, numProductsSold, numYearsInDebt, firstProduct, fundsHistory, dividendMulti,
           products)
};
