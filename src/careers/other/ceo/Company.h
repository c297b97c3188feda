// A company: the employer of a regular job, or one that a chief executive owns.
#pragma once
#include "util/Fields.h"

#include <string>
#include <vector>

struct CompanyProduct {
    std::string name;
    double price = 0, stock = 0;
    int tier = 0, hype = 0;
    std::string productType;
    // A new product can't be hyped, sold or restocked before its first year ends.
    bool isRestocking = true, didHype = true, didSell = true, didStock = true;
    FIELDS(name, price, stock, tier, hype, productType, isRestocking, didHype, didSell, didStock)
};

struct Company {
    // The staff of an ordinary employer.
    void InitEmployee();
    // The size class and the salary bill that go with the staff.
    void GenCorporateSize();
    void GenerateIcon();
    // With ceo: taking over, hiring, dividends and products.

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
