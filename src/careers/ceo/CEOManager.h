// The life of a chief executive: the four ways in, the year, and stepping down. What is done with a company is in
// companies/, and with its products in products/.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <memory>
#include <string>

struct CareerRow;
struct CEO;
struct Company;
struct Succession;

class CEOManager : public BnSingletonManager<CEOManager> {
public:
    static constexpr int maxDebtYears = 3;

    static CareerRow MakeCareerRow();
    // The player's.
    static CEO& Ceo();
    // A close heir gets the best of the companies, and a very close one all of them.
    static void PassOnCompanies(const Succession& succession);
    // "your company Crumb (in year 4)": what goes bankrupt in so many years without anybody to sell or to restock.
    static std::string GetLossInPrison(const GameData& life, int years);

    // A new record, without a company.
    void InitCEO();
    void OwnCompany(std::shared_ptr<Company> company);
    void LoseCompany(const std::shared_ptr<Company>& company);
    // At 16, for one who was born to it, and for an heir.
    Task<> HandleBornCEO();
    static Task<> OfferInheritance();
    Task<> RetireCEO();

    // A chief executive whose save lacks the record gets a new one, without a company.
    void InitObjects();
    void Advance() override;
    void UpdateTab() override;
    // Whether one waits to be collected.
    static bool HasDividends(const GameData& life);
    void ShowActionPanel();

    // Null for a CEO who owns none.
    std::shared_ptr<Company> GetDisplayedCompany() const;
    void DisplaySpecificCompany(int position);

    int displayedCompany = 0;
    bool hypeHack = false, popularityHack = false, skipRecruitLimit = false;

private:
    void OwnCurrentCompany();
    void AdvanceCurrentCompanies();
};
