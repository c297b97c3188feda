// The Career tab of a chief executive: one company at a time, its products, and what it all pays its owner.
#pragma once
#include "careers/ceo/products/Products.h"
#include "ui/tabs/GenericTabPanel.h"

struct CEO;

// One row for one company. Its button gets its click from CEOPanel::HandleDividendList, since
// UpdateObj sees only a reference and has no shared pointer to keep.
struct DividendListObj : ui::Screen {
    ui::Text titleText, calcText, valueText;
    ui::Button collectBtn{"Collect"};
    SCREEN(DividendListObj, titleText, calcText, valueText, collectBtn)

    void UpdateObj(const Company& company);
};

// Keeps no company of its own: what it shows comes in through Update, and its buttons ask
// CEOManager for the displayed one.
struct CEOPanel : GenericTabPanel {
    // Its value is a position in CEO::companyList, and it is hidden until there are two companies
    // to choose from.
    ui::Choice companyDropdown;
    // The name is hidden for a CEO who owns no company.
    ui::Text companyName, companySize, companyValue, employeeText, upkeepText, bankruptText, staffHintText;
    ui::Picture companyIcon;
    ui::Slider popularity;
    ui::Button hireBtn{"Hire"}, downsizeBtn{"Downsize"}, developProductBtn{"Develop"}, actionBtn{"Actions"};
    ui::Button startCompanyBtn{"Start Company"}, retireBtn{"Retire"}, helpButton{"Help"};
    ui::List productList;
    CompanyProductListObj latestProductObj;
    ui::List dividendListCont, rankObjList;
    // Never shown together, as the second stands in while dividends are collected automatically.
    ui::Button collectAllDividendsBtn{"Collect All"}, autoCollectBtn{"Money Magnet is collecting"};
    // Names every field above, so a new one has to be added here too.
    SCREEN(CEOPanel, companyDropdown, companyName, companySize, companyValue, employeeText, upkeepText, bankruptText,
           staffHintText, companyIcon, popularity, hireBtn, downsizeBtn, developProductBtn, actionBtn, startCompanyBtn,
           retireBtn, helpButton, productList, latestProductObj, dividendListCont, rankObjList, collectAllDividendsBtn,
           autoCollectBtn)

    CEOPanel();
    void Update(const CEO& ceo, const std::shared_ptr<Company>& displayed);

private:
    // Takes a reference because it runs only with a company displayed.
    void UpdateCompanyTab(const Company& company);
    void UpdateProductsList(const std::shared_ptr<Company>& company);
    void UpdateCompanyDropdown(const CEO& ceo, const std::shared_ptr<Company>& displayed);
    void HandleDividendList(const CEO& ceo);
    void HandleForbisDisplay(const CEO& ceo);
};
