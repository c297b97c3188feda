// Founding a company, feeding it, staffing it, milking it and selling it.
#pragma once
#include "ui/modal/BaseModal.h"

struct Company;
struct GameData;

// Money of one's own for a company: a new one, which also needs a name, or one that stands.
struct InvestmentModal : BaseModal {
    ui::Input nameInput;
    ui::Button randomizeBtn{"Randomize"};
    ui::Text balance, companyValue, investmentRequired, investmentAmount, nameError, amountError;
    ui::Text noteText{"What you put in stays in."};
    ui::Slider investmentSlider;
    ui::Button confirmBtn, cancelBtn{"Cancel"};
    SCREEN(InvestmentModal, nameInput, balance, companyValue, investmentRequired, investmentAmount, nameError,
           amountError, noteText, investmentSlider, confirmBtn, cancelBtn, randomizeBtn)

    InvestmentModal();
    void OfferBetween(double leastAmount, double mostAmount);
    double GetInvestment() const;

private:
    void Confirm();

    double least = 0, most = 0;
};

namespace Companies {

inline constexpr double MIN_INVESTMENT = 100'000;
inline constexpr int MAX_COMPANIES = 8;

// It begins the career for somebody who isn't in it. `lockedIn` leaves no way but to found it.
Task<> CreateCompany(bool lockedIn);
Task<> RenameCompany(std::shared_ptr<Company> company);
Task<> InvestCompany(std::shared_ptr<Company> company);
Task<> SellCompany(std::shared_ptr<Company> company);
// " Selling first brings ...", before all companies are given up. Nothing when nobody would pay for any.
std::string SellFirstNote(const GameData& life);
Task<> Recruitment(std::shared_ptr<Company> company);
Task<> Downsize(std::shared_ptr<Company> company);

// By its own button. Collecting from all also takes from one that was invested in this year.
bool MayCollect(const Company& company);
void CollectDividends(Company& company);
void CollectAllDividends();
void AutoCollectDividends();

inline const char* CompanyWord(size_t count) { return count == 1 ? "company" : "companies"; }
// "Company Funds: -$400"
std::string FundsLine(double change);

}  // namespace Companies
