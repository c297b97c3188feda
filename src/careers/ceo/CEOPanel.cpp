/*
 * Draws the Career tab of a chief executive and ties its buttons to the deeds behind them. The
 * constructor binds the fixed buttons once, and they find their company only when clicked. Update
 * then fills all three sub-tabs from the record and the displayed company, which may be null. The
 * rich list shows the place stored in the record, so the player has to be ranked before Update, as
 * CEOManager::UpdateTab does.
 */
#include "careers/ceo/CEOPanel.h"

#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOManager.h"
#include "careers/ceo/companies/Companies.h"
#include "careers/standings/Standings.h"
#include "core/actions/Telling.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"

using namespace ZtUtils;

namespace {

// Counts from 0, so it has to follow the order of the names given to Configure.
constexpr int PERSONAL = 2;  // The sub-tab with the dividends.
constexpr int PLACES_ON_BOARD = 3;
constexpr double LONGEST_SUM = 1e9;
constexpr double FUNDS_TO_HIRE_FROM = 600'000;  // Larger batches then earn more than their makers.

// The size is judged without its sign, so a debt of a billion is formatted like a fortune of a
// billion.
std::string Sum(double amount) { return MoneyBalanceFormat(amount, std::abs(amount) >= LONGEST_SUM); }

// Looks the company up at the click and not when the button is bound, so a handler set once
// follows the dropdown. Without a company the click does nothing.
template <class Deed> ui::Action OnDisplayed(Deed deed) {
    return [deed] {
        if (const auto company = CEOManager::instance->GetDisplayedCompany()) deed(company);
    };
}

}  // namespace

void DividendListObj::UpdateObj(const Company& company) {
    titleText = company.name;
    // A dividend already paid this year is named before an investment, if both are true. Otherwise
    // the share is shown: a dividendMulti of 0.05 reads "company funds × 5%".
    calcText = company.dividendThisYear   ? "Next due in a year"
               : company.investedThisYear ? "Invested in this year"
                                          : fmt::format("company funds × {:g}%", company.dividendMulti * 100);
    valueText = company.value < 0 ? StringRed(fmt::format("In Debt (Year {})", company.numYearsInDebt))
                                  : Sum(company.GetDividendValue());
    collectBtn.SetInteractable(Companies::MayCollect(company));
}

// Runs before any company is known, so no handler here may keep one. They go through CEOManager or
// OnDisplayed instead.
CEOPanel::CEOPanel() {
    Configure({{"Company"}, {"Products"}, {"Personal"}});
    companyDropdown.onEnter = [this] { CEOManager::instance->DisplaySpecificCompany(companyDropdown.Get()); };
    hireBtn.onClick = OnDisplayed(Companies::Recruitment);
    downsizeBtn.onClick = OnDisplayed(Companies::Downsize);
    developProductBtn.onClick = OnDisplayed(Products::DevelopProduct);
    actionBtn.onClick = [] { CEOManager::instance->ShowActionPanel(); };
    startCompanyBtn.onClick = [] { Companies::CreateCompany(false); };
    retireBtn.onClick = [] { CEOManager::instance->RetireCEO(); };
    helpButton.onClick = [] { Telling::Modals().CreateHelpModal(HelpModalType::CEO); };
    collectAllDividendsBtn.onClick = Companies::CollectAllDividends;
    autoCollectBtn.onClick = [] { LifePointsManager::instance->ToggleItem(LPItemType::MONEY_MAGNET, false); };
}

// The controls of a company and the pair for starting or retiring take turns, depending on whether
// one is displayed. Only UpdateCompanyTab needs a company, while the product list and the dropdown
// accept null and empty themselves.
void CEOPanel::Update(const CEO& ceo, const std::shared_ptr<Company>& displayed) {
    for (ui::Field* field :
         std::initializer_list<ui::Field*>{&companyName, &hireBtn, &downsizeBtn, &developProductBtn, &actionBtn})
        field->SetActive(displayed != nullptr);
    startCompanyBtn.SetActive(!displayed);
    retireBtn.SetActive(!displayed);
    if (displayed) UpdateCompanyTab(*displayed);
    UpdateProductsList(displayed);
    UpdateCompanyDropdown(ceo, displayed);
    HandleDividendList(ceo);
    HandleForbisDisplay(ceo);
    SetTabNews(PERSONAL, CEOManager::HasDividends(Life()));
}

void CEOPanel::UpdateCompanyTab(const Company& company) {
    companyName = company.name;
    companyIcon = company.iconPath;
    companySize = company.corporateSizeName;
    employeeText = NumbersWithCommasShortened(company.employeeCount);
    popularity = company.popularity;
    companyValue = Sum(company.value);
    // Salaries are stored as a positive sum and turned negative here to show as a cost.
    upkeepText = MoneyBalanceFormat(-company.employeeUpkeep, true) + "/yr";
    // After one counted year of debt, 3 - 1 leaves two years. The text is set in any case, but
    // seen only while the funds are below zero.
    const int yearsLeft = CEOManager::maxDebtYears - company.numYearsInDebt;
    bankruptText = "Bankrupt in " + StringWithCount(yearsLeft, "yr");
    bankruptText.SetActive(company.value < 0);
    staffHintText = company.employeeCount <= 1
                        ? fmt::format("After your first product, hire to restock more, once funds pass {}.",
                                      MoneyFormat(FUNDS_TO_HIRE_FROM))
                        : "";
}

void CEOPanel::UpdateProductsList(const std::shared_ptr<Company>& company) {
    std::vector<ProductRef> products;
    // A null company ends the loop at once, which leaves the list empty and hides the latest
    // product.
    for (size_t i = 0; company && i < company->products.size(); i++) products.push_back({company, i});
    productList.Show<CompanyProductListObj>(products);
    latestProductObj.SetActive(!products.empty());
    // Takes the first product for the latest, so this relies on new ones being put at the front.
    if (!products.empty()) latestProductObj.UpdateObj(products[0]);
}

void CEOPanel::UpdateCompanyDropdown(const CEO& ceo, const std::shared_ptr<Company>& displayed) {
    std::vector<ui::Option> options;
    for (const auto& company : ceo.companyList) options.push_back({company->name, company->iconPath});
    companyDropdown.SetActive(options.size() > 1);
    companyDropdown.Offer(std::move(options));
    // The options go in before the choice, which is a position among them in the order of
    // companyList. It is -1 when no company is displayed.
    companyDropdown = displayed ? int(std::ranges::find(ceo.companyList, displayed) - ceo.companyList.begin()) : -1;
}

void CEOPanel::HandleDividendList(const CEO& ceo) {
    dividendListCont.Show<DividendListObj>(ceo.companyList, [](DividendListObj& row, auto company) {
        // The button keeps its own pointer to the company, so it doesn't depend on the list that
        // the row was made from.
        row.collectBtn.onClick = [company] { Companies::CollectDividends(*company); };
    });
    // With the Money Magnet on, its button takes the place of "Collect All", and a click there
    // turns to the item itself.
    const bool isAutomatic = LpUtils::IsItemOn(LPItemType::MONEY_MAGNET);
    autoCollectBtn.SetActive(isAutomatic);
    collectAllDividendsBtn.SetActive(!isAutomatic && !ceo.companyList.empty());
    collectAllDividendsBtn.SetInteractable(
        std::ranges::any_of(ceo.companyList, [](const auto& company) { return Companies::MayCollect(*company); }));
}

// The place isn't worked out here. The board is built from ceo.ranking and the player's present
// money, so the two agree only if the ranking is fresh.
void CEOPanel::HandleForbisDisplay(const CEO& ceo) {
    std::vector<Standings::Entrant> rivals;
    for (const CEO::Rival& rival : ceo.Forbis10) rivals.push_back({rival.name, rival.worth});
    rankObjList.Show<RankListObj>(Standings::MakeBoard(rivals, {Life().GetFullName(), Life().money}, ceo.ranking,
                                                       CEO::LAST_PLACE, PLACES_ON_BOARD,
                                                       [](double worth) { return MoneyBalanceFormat(worth, true); }));
}
