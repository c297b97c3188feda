#include "careers/ceo/companies/Companies.h"

#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOManager.h"
#include "careers/ceo/products/Products.h"
#include "careers/leader/office/Office.h"
#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "core/texts/PlaceNames.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"

using namespace Companies;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr DoubleRange SHARE_OF_FUNDS_OFFERED = {0.2, 0.6};
// After the first of the year.
constexpr int MAX_HIRE_COUNT = 3, MAX_DOWNSIZE_COUNT = 3;

std::string RandomName() { return DatabaseHelper::instance->GetRandomCompanyName(); }

bool IsOwned(const std::shared_ptr<Company>& company) {
    return Life().ceoData && std::ranges::count(Life().ceoData->companyList, company) > 0;
}

bool RefuseFounding() {
    const auto refuse = [](const char* title, std::string text, const char* icon) {
        Modals().CreateGenericRedModal(title, std::move(text), icon);
        return true;
    };
    if (!MoneyChange::HasEnoughMoney(MIN_INVESTMENT))
        return refuse(
            "Broke",
            fmt::format("You need at least <b>${}</b> to invest in a new company!", ToBigNumberString(MIN_INVESTMENT)),
            "broke");
    const auto& ceo = Life().ceoData;
    if (ceo && ceo->createdCompanyThisYear)
        return refuse(
            "New Company",
            "The paperwork is still getting filed for your new company this year. Try again <b>next year!</b>",
            "paperstack");
    if (ceo && std::ssize(ceo->companyList) >= MAX_COMPANIES)
        return refuse(
            "Max Companies",
            fmt::format("You have reached the maximum number of companies you can have at once.\n<i>Max: {}</i>",
                        MAX_COMPANIES),
            "error");
    return false;
}

void Found(const std::string& name, double investment) {
    const auto company = std::make_shared<Company>();
    company->name = name;
    company->boardApproval = 2;
    company->EmployeeChange(1);
    company->yearStartValue = company->value = investment;
    company->dividendThisYear = true;
    company->popularity = 1;
    company->GenerateIcon();
    CEOManager::instance->OwnCompany(company);
    CEOManager::instance->displayedCompany = int(CEOManager::Ceo().companyList.size()) - 1;
    CEOManager::Ceo().createdCompanyThisYear = true;
    MoneyChange::ChangeMoney(-investment);
    AchievementManager::UpdateAchievement(AchievementUtils::FOUNDER, 1, true);

    const std::string amount = MoneyDisplayFormatShortened(investment), cost = MoneyChangeFormat(-investment, true);
    Modals().CreateGenericConfirmModal(
        "New Company",
        fmt::format("{} is now an official company in {}!\n\nThe initial investment for the company is {}!\n\n{}",
                    Bold(name), Bold(WithArticle(Life().displayCountry)), amount, cost),
        company->iconPath);
    EventsManager::AddEvent(fmt::format("I started a new company called {} with an initial investment of {}!\n{}",
                                        Bold(name), amount, cost));
}

void TellOfStaff(const char* title, const char* icon, const Company& company, std::string_view deed, double count) {
    const std::string text =
        fmt::format("{} went on a {} {}", Bold(company.name), deed, count > 1 ? "employees" : "employee");
    Tell(title, text, icon);
    EventsManager::AddEvent(text);
    ShowAndSave();
}

// With as many people as one hiring spree may bring.
double CalcUpkeepAfterHiring(Company company) {
    company.employeeCount += company.CalcMostMoved(false);
    company.GenCorporateSize();
    return company.employeeUpkeep;
}

// Gives the total, and the words for it.
std::pair<double, std::string> CollectFromAll() {
    const auto& companies = CEOManager::Ceo().companyList;
    double total = 0;
    for (const auto& company : companies) total += company->CollectDividends();
    if (total > 0) MoneyChange::ChangeMoney(total);
    return {total, fmt::format("from <b>{}</b> {}.", companies.size(), CompanyWord(companies.size()))};
}

}  // namespace

InvestmentModal::InvestmentModal() {
    investmentSlider.onEnter = [this] {
        investmentAmount = MoneyBalanceFormat(GetInvestment());
        amountError = GetInvestment() > Life().money ? "Investment exceeds your money" : "";
    };
    randomizeBtn.onClick = [this] { nameInput = RandomName(); };
    confirmBtn.onClick = [this] { Confirm(); };
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void InvestmentModal::OfferBetween(double leastAmount, double mostAmount) {
    least = leastAmount;
    most = mostAmount;
    balance = MoneyBalanceFormat(Life().money);
    investmentAmount = MoneyBalanceFormat(GetInvestment());
}

double InvestmentModal::GetInvestment() const {
    const double position = investmentSlider.Get();
    // The scale stops a little short of its end, and whole dollars short of the cents.
    const bool isAtEnd = position >= investmentSlider.GetOffers().to;
    const double amount = isAtEnd ? most : std::floor(CalculateScaledSliderValue(least, most, position));
    return std::max(least, amount);
}

void InvestmentModal::Confirm() {
    nameError = nameInput.IsActive() && nameInput.Get().empty() ? "A company needs a name." : "";
    amountError = GetInvestment() <= 0             ? "$$$ Required"
                  : GetInvestment() > Life().money ? "Investment exceeds your money"
                                                   : "";
    if (nameError.Get().empty() && amountError.Get().empty()) Answer(0);
}

std::string Companies::FundsLine(double change) {
    return StatChangeFormat("Company Funds", MoneyDisplayFormat(change, true));
}

Task<> Companies::CreateCompany(bool lockedIn) {
    if (RefuseFounding()) co_return;
    const auto modal = Modals().Open<InvestmentModal>();
    const std::string warning = Life().InT2Career() ? "" : Office::GetWaitingNationText();
    modal->SetStory("New Company", warning, "founder");
    modal->nameInput = RandomName();
    // The slider begins there, and on a phone on its side there is no room for both.
    if (warning.empty()) modal->investmentRequired = MoneyFormat(MIN_INVESTMENT);
    modal->confirmBtn = "Create";
    modal->OfferBetween(MIN_INVESTMENT, Life().money);
    modal->closeBtn.SetActive(!lockedIn);
    // The year may yet cost what the first company needs, and nobody is to be locked in with that.
    modal->cancelBtn.SetActive(!lockedIn || Life().money < 2 * MIN_INVESTMENT);
    if (!co_await modal) co_return;

    const auto found = [&] { Found(modal->nameInput.Get(), modal->GetInvestment()); };
    if (Life().currentTier2 == Tier2Type::CEO) {
        found();
        ShowAndSave();
        co_return;
    }
    co_await ProgressionUtils::EnterCareer(Tier2Type::CEO, [&] {
        CEOManager::instance->InitCEO();
        found();
    });
}

Task<> Companies::RenameCompany(std::shared_ptr<Company> company) {
    const auto name = co_await AskForText({.title = "Rename Company",
                                           .fieldLabel = "Company Name",
                                           .iconPath = company->iconPath,
                                           .confirmBtnText = "Rename",
                                           .onRandomize = RandomName},
                                          company->name);
    if (!name) co_return;
    company->name = *name;
    Tell("Name Change", "Your company has been renamed to " + Bold(company->name), "rename");
    ShowAndSave();
}

Task<> Companies::InvestCompany(std::shared_ptr<Company> company) {
    const std::string name = Bold(company->name);
    if (company->investedThisYear)
        co_return void(Tell(
            "Papers Please",
            fmt::format("Paperwork is still being processed for this year's investments into {}. Try again next year!",
                        name),
            "paperstack"));
    const auto modal = Modals().Open<InvestmentModal>();
    modal->SetStory("Invest in " + company->name, {}, company->iconPath);
    modal->nameInput.SetActive(false);
    modal->randomizeBtn.SetActive(false);
    modal->companyValue = MoneyBalanceFormat(company->value);
    modal->confirmBtn = "Invest";
    if (MayCollect(*company))
        modal->noteText = fmt::format("Collect this year's dividend of {} first: investing locks it.\n{}",
                                      MoneyBalanceFormat(company->GetDividendValue()), modal->noteText.Get());
    modal->OfferBetween(0, Life().money);
    if (!co_await modal || !IsOwned(company)) co_return;

    const double investment = modal->GetInvestment();
    MoneyChange::ChangeMoney(-investment);
    company->value += investment;
    company->investedThisYear = true;
    const std::string told = fmt::format(" invested {} into {}!\n{}\n{}", MoneyDisplayNoSign(investment), name,
                                         MoneyChangeFormat(-investment), FundsLine(investment));
    Tell("Invested", "You" + told, "cash");
    EventsManager::AddEvent("I" + told);
    ShowAndSave();
}

Task<> Companies::SellCompany(std::shared_ptr<Company> company) {
    const std::string name = Bold(company->name);
    if (company->value < 0)
        co_return void(Tell("Company Issues", name + " must be debt-free before it can be sold!", "broke"));
    const double sellValue = Round(company->value * RandomRangeInclusive(SHARE_OF_FUNDS_OFFERED));
    const std::string deal = name + " for " + MoneyDisplayFormatShortened(sellValue);
    double goods = 0;
    for (const CompanyProduct& product : company->products) goods += Products::CalcStockWorth(product);
    if (!co_await Modals().CreateBasicModal(
            "Sell Company",
            fmt::format(
                "Some buyers are interested in buying your company!\n\nDo you want to sell {}?\n\nIts funds of {}{} "
                "go with it.",
                deal, MoneyBalanceFormat(company->value),
                goods > 0 ? " and goods worth up to " + MoneyBalanceFormat(goods) : ""),
            "moneybag", {{"Yes", {}, ButtonThemeType::RED_BUTTON}, {"No"}}) ||
        !IsOwned(company))
        co_return;

    MoneyChange::ChangeMoney(sellValue);
    CEOManager::instance->LoseCompany(company);
    Tell("Company Sold", "You sold your company " + deal, "moneybag");
    EventsManager::AddEvent("I sold my company " + deal);
    ShowAndSave();
}

std::string Companies::SellFirstNote(const GameData& life) {
    if (!life.ceoData) return {};
    double funds = 0;
    for (const auto& company : life.ceoData->companyList) funds += std::max(0.0, company->value);
    if (Round(funds * SHARE_OF_FUNDS_OFFERED.min) == 0) return {};
    return fmt::format(" Selling first brings {:.0f} to {:.0f}% of {} funds of {}.", 100 * SHARE_OF_FUNDS_OFFERED.min,
                       100 * SHARE_OF_FUNDS_OFFERED.max, life.ceoData->companyList.size() == 1 ? "its" : "their",
                       MoneyBalanceFormat(funds));
}

Task<> Companies::Recruitment(std::shared_ptr<Company> company) {
    const std::string name = Bold(company->name);
    if (company->hiredYearCount > MAX_HIRE_COUNT && !CEOManager::instance->skipRecruitLimit)
        co_return void(Tell("HR being HR",
                            "The HR department is overloaded with work. You've <b>upsized</b> this year!",
                            "paperstack"));
    if (company->value < 0)
        co_return void(
            Tell("Company Issues", name + " is not in a good <b>financial</b> situation to hire employees!", "broke"));
    const std::string upkeep = MoneyDisplayFormat(-CalcUpkeepAfterHiring(*company), false, "/yr");
    if (!co_await Modals().CreateBasicModal(
            "Hire",
            fmt::format("Do you want to hire up to <b>{}</b> more people for {}?\n\n",
                        NumbersWithCommas(company->CalcMostMoved(false)), name) +
                Lines({StatChangeFormat("New upkeep", "up to " + upkeep),
                       StatChangeFormat("Company Funds", MoneyBalanceFormat(company->value))}),
            "recruitment", {{"Hire"}, {"Cancel"}}) ||
        !IsOwned(company))
        co_return;

    const double hired = company->CalculateEmployeeChange(false);
    company->EmployeeChange(hired);
    company->hiredYearCount++;
    AchievementManager::UpdateAchievement(AchievementUtils::EMPLOYEES, company->employeeCount, false);
    TellOfStaff("Upsize", "recruitment", *company, "hiring spree and hired " + NumbersWithCommasColored(hired), hired);
}

Task<> Companies::Downsize(std::shared_ptr<Company> company) {
    if (company->downsizedYearCount > MAX_DOWNSIZE_COUNT && !CEOManager::instance->skipRecruitLimit)
        co_return void(Tell("HR being HR",
                            "The HR department is overloaded with work. You've already <b>downsized</b> this year!",
                            "paperstack"));
    if (company->employeeCount <= 1)
        co_return void(
            Tell("Downsize", Bold(company->name) + " cannot downsize with the current <b>employee count</b>", "error"));
    if (!co_await Modals().CreateBasicModal(
            "Downsize",
            fmt::format("Do you want to lay off up to <b>{}</b> of your <b>{}</b> people?",
                        NumbersWithCommas(company->CalcMostMoved(true)), NumbersWithCommas(company->employeeCount)),
            "disown", {{"Lay Off", {}, ButtonThemeType::RED_BUTTON}, {"Cancel"}}) ||
        !IsOwned(company))
        co_return;

    const double fired = company->CalculateEmployeeChange(true);
    company->EmployeeChange(-fired);
    company->downsizedYearCount++;
    TellOfStaff("Downsize", "disown", *company,
                "firing spree and laid off " + Bold(StringRed(NumbersWithCommas(fired))), fired);
}

bool Companies::MayCollect(const Company& company) {
    return !company.investedThisYear && !company.dividendThisYear && company.value > 0;
}

void Companies::CollectDividends(Company& company) {
    const std::string name = Bold(company.name);
    const double before = company.value, dividend = company.CollectDividends();
    if (dividend == 0)
        return void(
            Tell("Dividends", fmt::format("You have already collected dividends for {} this year!", name), "error"));
    MoneyChange::ChangeMoney(dividend);
    const std::string told = fmt::format("{} in dividends from {}", MoneyDisplayFormat(dividend), name),
                      funds = FundsLine(company.value - before);
    Tell("Pays Dividends", fmt::format("Collected {}\n\n{}", told, funds), "dividend");
    EventsManager::AddEvent(fmt::format("I collected {}\n{}", told, funds));
    ShowAndSave();
}

void Companies::CollectAllDividends() {
    const auto [total, from] = CollectFromAll();
    if (total == 0) return void(Tell("Dividends", "No Dividends to collect!", "dividend"));
    const std::string told = "Collected a total of " + MoneyDisplayFormat(total);
    Modals().CreateBasicModal("Pays Dividends", told + " in dividends.", "dividend", {{"Great!"}});
    EventsManager::AddEvent(told + " " + from);
    ShowAndSave();
}

void Companies::AutoCollectDividends() {
    if (const auto [total, from] = CollectFromAll(); total > 0)
        EventsManager::AddEvent(fmt::format("{} Automatically collected {} in total {}",
                                            StringLPColor("[Money Magnet]"), MoneyDisplayFormat(total), from));
}
