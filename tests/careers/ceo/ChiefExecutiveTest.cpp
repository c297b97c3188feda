/*
 * These tests play the career of a company owner through the game's own buttons, sliders and text
 * fields, then compare the funds, the diary and the dialogs with worked figures. Most begin by
 * founding a company called Crumb, and many then write figures straight into the displayed company
 * to reach a rare state quickly. Time passes in two ways: a full year of the life, or the career's
 * own yearly step alone when nothing else may interfere. Money is the thread through all of it,
 * from products, staff and dividends to debt, prison, sale and inheritance.
 */
#include "careers/CareerTest.h"
#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOManager.h"
#include "careers/ceo/companies/Companies.h"
#include "careers/ceo/products/Products.h"
#include "core/LifeSteps.h"
#include "core/SecureGameData.h"
#include "core/generations/GenerationsHelper.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/assets/AssetManager.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "meta/lifepoints/LPItemType.h"
#include "progression/SpecialCareers.h"
#include "save/SaveDataManager.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EventType.h"
#include "support/Badges.h"
#include "ui/tabs/PanelType.h"
#include "ui/tabs/TabManager.h"

namespace {

using namespace AchievementUtils;
using testing::AllOf;
using testing::ElementsAre;
using testing::Ge;
using testing::HasSubstr;
using testing::Le;

// Firm() looks up the displayed company anew at each call, so it follows the dropdown, a newly
// started company and a sale. A reference taken from it does not, and belongs to the company shown
// at that moment.
struct ChiefExecutive : CareerTest {
    static Company& Firm() { return *CEOManager::instance->GetDisplayedCompany(); }
    // Founding moves 100,000 of the 150,000 into the company, which leaves 50,000 in hand; many
    // figures below rest on these two sums. A name of blanks must be turned down without creating
    // a career record, and the dialog stays open for the second name.
    void Found() {
        Life().money = 150'000;
        OpenDoorTo(Tier2Type::CEO);
        ProgressionUtils::OnT2ButtonPressed(Tier2Type::CEO);
        engine::Settle();
        player.Type("nameInput", "  ");
        player.Press("Create");
        EXPECT_FALSE(Life().ceoData);
        player.Type("nameInput", "Crumb");
        player.Press("Create");
        player.AnswerAll();
        OpenPanel();
    }
    // Presses the buttons in order and then answers whatever is still being asked. A test that
    // wants to read a dialog has to use player.Press instead, or the dialog is gone before it can
    // look.
    void Do(std::initializer_list<const char*> presses) {
        for (const char* press : presses) player.Press(press);
        player.AnswerAll();
    }
};

// The cost of each step is a share of price times batch: 0.4 to develop, 0.1 to hype and 0.36 to
// restock, while a sold unit brings 0.75 of its price. At a price of 10 and a batch of 1,000 that
// is 4,000, 1,000, 3,600 and 7.50 per unit.
TEST_F(ChiefExecutive, AProductIsDevelopedHypedSoldAndRestocked) {
    Found();
    EXPECT_EQ(Life().money, 50'000);
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::GENERAL));
    player.Press("developProductBtn");
    const std::string asOpened = player.Reads();
    // Moving the slider away and back must give the opening text again, so the price may depend on
    // the place alone and not be rolled anew at each move.
    for (const char* place : {"80", "0"}) player.Choose("priceSlider", place);
    EXPECT_EQ(player.Reads(), asOpened) << "The same place has the same price";
    player.Choose("priceSlider", "80");
    EXPECT_NE(player.Reads(), asOpened);
    Do({"confirmBtn"});
    // Events of the career join the general ones once there is a product to tell of; before that,
    // a company alone is not enough.
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::GENERAL, EventType::CEO));
    const double price = Firm().products.at(0).price, batch = Firm().CalculateAvailableUnits();
    EXPECT_DOUBLE_EQ(Firm().value, 100'000 - price * batch * 0.4);
    EXPECT_THAT(Firm().products[0].name, testing::Not(HasSubstr("#")));
    // Goods cannot be sold in the year they are developed, which is why a year passes before the
    // sale below.
    EXPECT_FALSE(player.TryPress("latestProductObj.sellBtn"));

    player.Age();
    Restart();
    OpenPanel();
    // The funds are read after the year, so that whatever ageing did to them stays out of the sums
    // that follow.
    double funds = Firm().value;
    Firm().products[0].hype = CompanyProduct::MAX_HYPE;
    // The fields were changed behind the tab's back, so the buttons keep their former state until
    // it is refreshed.
    CEOManager::instance->UpdateTab();
    EXPECT_FALSE(player.TryPress("latestProductObj.hypeBtn"));
    Firm().products[0].hype = 0;
    Firm().popularity = 10;
    CEOManager::instance->UpdateTab();
    Do({"latestProductObj.hypeBtn", "Hype"});
    Do({"latestProductObj.sellBtn", "Sell"});
    EXPECT_FALSE(player.TryPress("latestProductObj.hypeBtn") || player.TryPress("latestProductObj.sellBtn"));
    const CompanyProduct& product = Firm().products[0];
    // How many units sell is left to chance, so the income is worked out from the stock that is
    // gone. With a price of 10, a batch of 1,000 and 600 sold, the funds change by -1,000 + 600 ×
    // 7.50 = +3,500.
    EXPECT_NEAR(Firm().value, funds - price * batch * 0.1 + (batch - product.stock) * price * 0.75, 0.01);
    EXPECT_EQ(product.stock, std::round(product.stock)) << "or the figures of a sale don't add up";
    EXPECT_GT(Firm().popularity, 10);

    funds = Firm().value;
    const double stock = product.stock;
    // With funds of 1 a whole batch is out of reach. The order is refused, the dialog stays open
    // and has to be cancelled, and nothing is taken.
    Firm().value = 1;
    player.Press("latestProductObj.restockBtn");
    player.Type("unitsInput", fmt::format("{}", batch));
    Do({"confirmBtn", "cancelBtn"});
    EXPECT_EQ(Firm().value, 1) << "It had no more";
    Firm().value = funds;
    player.Press("latestProductObj.restockBtn");
    // Negative, zero, fractional, exponent, non-numeric and empty entries must each leave the
    // funds alone. The same dialog takes them one after another, so a refusal may not close it.
    for (const char* typed : {"-5", "0", "2.5", "1e9", "nan", ""}) {
        player.Type("unitsInput", typed);
        player.Press("confirmBtn");
        EXPECT_EQ(Firm().value, funds) << typed;
    }
    // A huge number is cut down to one batch, and the shown cost must already be that of the
    // capped order, not of the number typed.
    player.Type("unitsInput", "99999999999999");
    EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(price * batch * 0.36)));
    Do({"confirmBtn"});
    EXPECT_EQ(product.stock, stock + batch);
    EXPECT_NEAR(Firm().value, funds - price * batch * 0.36, 0.01);
    // One restock a year is the limit, even though the funds would allow another.
    EXPECT_FALSE(player.TryPress("latestProductObj.restockBtn"));

    // Clears the marks of what was done this year, so that a second sale can follow without
    // ageing, which would alter the funds and the stock as well.
    Firm().products[0].YearReset();
    Firm().products[0].hype = 90;
    Firm().products[0].stock = 1000;
    CEOManager::instance->UpdateTab();
    Do({"latestProductObj.sellBtn", "Sell"});
    // From 1,000 units at a hype of 90, at least 550 have to sell.
    EXPECT_LE(product.stock, 450) << "Hype sells";
    ExpectGoals(
        {{FOUNDER, 1}, {PRODUCTS, 1}, {PRODUCT_HYPE, 100}, {SELL_HYPED, 1}, {COMPANY_POPULARITY, Firm().popularity}});

    // A year that ends without the product having been hyped lets its hype fall, and the diary
    // says so in small print.
    Firm().products[0].didHype = false;
    CEOManager::instance->Advance();
    EXPECT_TRUE(IsSmallPrint("Hype has died down")) << Diary();
}

TEST_F(ChiefExecutive, EveryActionLeadsSomewhere) {
    Found();
    EXPECT_THAT(FindIdleActions(), testing::IsEmpty());
}

TEST_F(ChiefExecutive, TheTabShowsHowACompanyStands) {
    Found();
    // The figures agree with the size class: 12 people at 3,000 each make the 36,000 that is shown
    // shortened as $36k.
    Firm().employeeCount = 12, Firm().corporateSizeName = "Small Business", Firm().employeeUpkeep = 36'000;
    Firm().value = 345'670, Firm().dividendMulti = 0.1, Firm().dividendThisYear = false;
    Firm().iconPath = "c7", Firm().popularity = 9;
    // Flags that are not named here keep their defaults, and under those the product counts as
    // hyped already, hence the locked button below.
    Firm().products = {
        {.name = "Oat", .price = 20, .stock = 400, .hype = 31, .productType = "Food", .isRestocking = false}};
    CEOManager::instance->UpdateTab();
    ExpectShown("activePanel", {{"companyName", "Crumb"},
                                {"companySize", "Small Business"},
                                {"companyValue", "$345,670"},
                                {"employeeText", "12"},
                                {"upkeepText", "-$36k/yr"},
                                {"companyIcon", "(c7)"},
                                {"popularity", "9"},
                                {"hireBtn", "[Hire]"}});
    ExpectShown("latestProductObj", {{"productNameText", "Oat"},
                                     {"typeText", "Food"},
                                     {"stockText", "Stock 400"},
                                     {"priceText", "$20/unit"},
                                     {"hypeSlider", "31"},
                                     {"hypeBtn", "[Hype] locked Next year"}});
    // The dividend is the company's own share of its funds: 345,670 × 0.1 = 34,567. It can be
    // collected because dividendThisYear is false.
    ExpectShown("dividendListCont.0", {{"titleText", "Crumb"},
                                       {"calcText", "company funds × 10%"},
                                       {"valueText", "$34,567"},
                                       {"collectBtn", "[Collect]"}});
}

TEST_F(ChiefExecutive, WhatCannotBeDoneIsRefusedWithAReason) {
    Found();
    // A full copy of the healthy company, from which each case starts, so that one case's
    // hindrance cannot leak into the next.
    const Company sound = Firm();
    const struct {
        void (*hinder)(Company& company);
        std::vector<const char*> presses;
        const char* reason;
    } CASES[] = {
        {[](Company& company) { company.value = -1; }, {"hireBtn"}, "not in a good financial situation"},
        {[](Company& company) { company.value = -1; }, {"developProductBtn"}, "not in a good financial situation"},
        {[](Company& company) { company.value = -1; }, {"Actions", "Sell Company"}, "debt-free"},
        {[](Company& company) { company.hiredYearCount = 4; }, {"hireBtn"}, "overloaded"},
        {[](Company& company) { company.downsizedYearCount = 4; }, {"downsizeBtn"}, "overloaded"},
        {[](Company& company) { company.employeeCount = 1; }, {"downsizeBtn"}, "cannot downsize"},
        {[](Company& company) { company.investedThisYear = true; }, {"Actions", "Invest Company"}, "next year"},
        {[](Company& company) { company.developedProductThisYear = true; }, {"developProductBtn"}, "already"},
        {[](Company&) { Life().money = 99'999; }, {"Actions", "Start Company"}, "at least $100k"},
        {[](Company&) { Life().money = 1e9; }, {"Actions", "Start Company"}, "next year"},
        {[](Company& company) { company.products.resize(5); }, {"developProductBtn"}, "too many"},
    };
    for (const auto& [hinder, presses, reason] : CASES) {
        // The assignment restores the company and yields a reference to it, which the case then
        // spoils in one respect. The player's money is not restored, so a case that depends on it
        // sets it.
        hinder(Firm() = sound);
        for (const char* press : presses) player.Press(press);
        // Exactly one dialog may be open: the refusal, with no form for the refused action beside
        // it.
        EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr(reason)));
    }
}

// At the highest place of the slider the price is bounded by what the company can pay for. If that
// would push it down to about a dollar, the form explains the refusal instead of making a nearly
// worthless product. For a batch of 1,000 the limit is 400: funds of 0 and 400.1 are refused, 480
// are enough.
TEST_F(ChiefExecutive, NoPriceFallsToNothingInAPoorCompany) {
    Found();
    const double batchAtADollar = Products::CalcProductInvestAmount(1, Firm().CalculateAvailableUnits());
    // The latter is left of a first product at the highest price.
    for (const double funds : {0.0, batchAtADollar + 0.1}) {
        Firm().value = funds;
        player.Press("developProductBtn");
        player.Choose("priceSlider", "100");
        player.Press("Develop");
        EXPECT_THAT(player.Reads(), HasSubstr("Sell goods or invest first")) << funds;
        Do({"Cancel"});
    }
    // A fifth more than the limit leaves room for a price above 1, and paying for it must not put
    // the company in debt.
    Firm().value = 1.2 * batchAtADollar;
    player.Press("developProductBtn");
    player.Choose("priceSlider", "100");
    Do({"Develop"});
    ASSERT_EQ(Firm().products.size(), 1);
    EXPECT_GT(Firm().products[0].price, 1);
    EXPECT_GE(Firm().value, 0);
}

TEST_F(ChiefExecutive, AnInvestmentEndsAtOnesOwnMoney) {
    Found();
    // The first sum has cents, which a slider working in whole dollars would leave behind; the
    // second is beyond the range of a 32-bit integer. In both cases the far end of the slider must
    // move the exact sum.
    for (const double money : {5'000.97, 7e9}) {
        Life().money = money;
        // Investing is allowed once a year, so the mark is cleared for the second round.
        Firm().investedThisYear = false;
        const double funds = Firm().value;
        for (const char* press : {"Actions", "Invest Company"}) player.Press(press);
        player.Choose("investmentSlider", "100");
        Do({"Invest"});
        EXPECT_EQ(Life().money, 0);
        EXPECT_DOUBLE_EQ(Firm().value, funds + money);
    }
}

TEST_F(ChiefExecutive, EachCompanyIsLedAndSoldByItself) {
    Found();
    // Enough for a second company, so the refusal that follows can only be due to the one founded
    // this year.
    Life().money = 400'000;
    for (const char* press : {"Actions", "Start Company"}) player.Press(press);
    EXPECT_THAT(player.Reads(), HasSubstr("next year"));
    Do({"Okay"});
    player.Age();
    OpenPanel();
    for (const char* press : {"Actions", "Start Company"}) player.Press(press);
    player.Type("nameInput", "Rye");
    Do({"Create"});
    // The new company becomes the displayed one at once. The test therefore has to pick Crumb
    // again before renaming and selling, as both act on the company on display.
    EXPECT_EQ(Firm().name, "Rye");
    player.Choose("companyDropdown", "Crumb");
    EXPECT_EQ(player.Shows("companyName"), "Crumb");
    for (const char* press : {"Actions", "Rename Company"}) player.Press(press);
    player.Type("inputField", "Crust");
    Do({"Rename"});
    // Renaming keeps the company's place in the list.
    EXPECT_THAT(CEOManager::Ceo().GetCompanyNames(), ElementsAre("Crust", "Rye"));
    Do({"Actions", "Sell Company", "Yes"});
    EXPECT_THAT(CEOManager::Ceo().GetCompanyNames(), ElementsAre("Rye"));
}

TEST_F(ChiefExecutive, OnlyTheProductThatWasPickedIsDeleted) {
    Found();
    // The middle one of three is deleted, so that taking the first or the last by mistake would
    // show in the names that remain.
    Firm().products = {{.name = "Oat"}, {.name = "Rye"}, {.name = "Bun"}};
    CEOManager::instance->UpdateTab();
    player.Choose("tabButtons", "Products");
    Do({"productList.1.deleteBtn", "Delete"});
    ASSERT_EQ(Firm().products.size(), 2);
    EXPECT_EQ(Firm().products[0].name + Firm().products[1].name, "OatBun");
}

// The dialog must name the worst case after hiring, with the rate of the size class that would be
// reached. From 1 person, 19 more make 20 at 3,000 each, or 60,000. From 300, 270 more make 570,
// which crosses into the next class at 50,000 each, or 28,500,000.
TEST_F(ChiefExecutive, HiringNamesTheMostThatItMayCostEachYear) {
    Found();
    const struct {
        double staff, mostUpkeep;
        const char *people, *upkeep;
    } CASES[] = {{1, 60'000, "up to 19 more people for Crumb", "-$60,000/yr"},
                 {300, 28'500'000, "up to 270 more people for Crumb", "-$28,500,000/yr"}};
    for (const auto& c : CASES) {
        Firm().employeeCount = c.staff;
        player.Press("hireBtn");
        EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr(c.people), HasSubstr(c.upkeep)));
        Do({"Cancel"});
        EXPECT_EQ(Firm().employeeCount, c.staff);
        Do({"hireBtn", "Hire"});
        EXPECT_GT(Firm().employeeCount, c.staff);
        // The line breaks around the number make it match a whole line, not a part of a longer
        // figure.
        EXPECT_THAT(player.Reads(), HasSubstr("\n" + ZtUtils::NumbersWithCommas(Firm().employeeCount) + "\n"));
        EXPECT_LE(Firm().employeeUpkeep, c.mostUpkeep);
    }
    ExpectGoals({{EMPLOYEES, Firm().employeeCount}});
    const double funds = Firm().value;
    CEOManager::instance->Advance();
    // There are no products, so the salaries are the one thing that moves the funds in this year.
    EXPECT_EQ(Firm().value, funds - Firm().employeeUpkeep);
}

TEST_F(ChiefExecutive, ALayoffAsksAndNamesTheMostThatMayGo) {
    Found();
    // At most nine tenths may go: 270 of 300, or 9 of 10. Somebody therefore remains, and a layoff
    // alone cannot empty a company.
    for (const auto& [staff, people] : {std::pair{300, "up to 270 of your 300"}, {10, "up to 9 of your 10"}}) {
        Firm().employeeCount = staff;
        player.Press("downsizeBtn");
        EXPECT_THAT(player.Reads(), HasSubstr(people));
        Do({"Cancel"});
        EXPECT_EQ(Firm().employeeCount, staff);
        Do({"downsizeBtn", "Lay Off"});
        EXPECT_LT(Firm().employeeCount, staff);
    }
    // Two layoffs were cancelled and two carried out; the cancelled ones must not use up the
    // year's limit.
    EXPECT_EQ(Firm().downsizedYearCount, 2);
}

TEST_F(ChiefExecutive, WhatRestockingAndInvestingWouldLockIsToBeDoneFirst) {
    Found();
    Do({"developProductBtn", "confirmBtn"});
    // Opens a form, keeps its text and cancels it, so that looking neither spends anything nor
    // sets a mark for the year.
    const auto reads = [&](std::initializer_list<const char*> presses) {
        for (const char* press : presses) player.Press(press);
        const std::string text = player.Reads();
        player.Press("Cancel");
        return text;
    };
    // Each braced list keeps its array alive for as long as the variable exists, so both can be
    // handed to the lambda again and again.
    const auto invest = {"Actions", "Invest Company"}, restock = {"latestProductObj.restockBtn"};
    EXPECT_THAT(reads(invest), testing::Not(HasSubstr("dividend"))) << "The first is due in a year.";
    player.Age();
    OpenPanel();
    EXPECT_THAT(reads(invest), HasSubstr("Collect this year's dividend"));
    EXPECT_THAT(reads(restock), HasSubstr("Sell first"));
    // Once the dividend is collected and the goods are sold, nothing is left to lose by investing
    // or restocking, and both reminders have to vanish.
    Companies::CollectDividends(Firm());
    player.AnswerAll();
    Do({"latestProductObj.sellBtn", "Sell"});
    EXPECT_THAT(reads(invest), testing::Not(HasSubstr("dividend")));
    EXPECT_THAT(reads(restock), testing::Not(HasSubstr("Sell first")));
}

TEST_F(ChiefExecutive, TheTabIsMarkedForAsLongAsADividendWaits) {
    Found();
    // Gives the picture on the third entry of the tab row. The cast is to a reference, so a widget
    // of another kind throws here instead of passing as an unmarked one.
    const auto marks = [&] { return dynamic_cast<ui::Choice&>(*player.Look("tabButtons")).GetOffers()[2].picture; };
    EXPECT_FALSE(HasBadge("Career"));
    player.Age();
    // Leaving and coming back counts as a visit. The badge has to survive it, because it stands
    // for uncollected money and not for something unread.
    player.Press("Diary");
    player.Press("Career");
    EXPECT_TRUE(HasBadge("Career"));
    EXPECT_NE(marks(), "");
    player.Choose("tabButtons", "Personal");
    player.Press("collectAllDividendsBtn");
    player.AnswerAll();
    EXPECT_FALSE(HasBadge("Career"));
    EXPECT_EQ(marks(), "");
    // Coming back opens the company page again, although the personal page was the last one
    // chosen.
    player.Press("Diary");
    player.Press("Career");
    EXPECT_TRUE(player.Look("developProductBtn"));
    EXPECT_THAT(player.Shows("tabButtons"), testing::StartsWith("[Company]"));
}

TEST_F(ChiefExecutive, DividendsComeOnceAYearAndThreeYearsOfDebtEndTheCompany) {
    Found();
    Companies::CollectAllDividends();
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("No Dividends")));
    CEOManager::instance->Advance();
    Firm().value = 1'000'000;
    // The second call must pay nothing. A dividend of 5% of 1,000,000 adds 50,000 to the 50,000 in
    // hand, while the company gives up 45,000 and keeps 955,000.
    for (int i = 0; i < 2; i++) Companies::CollectDividends(Firm());
    EXPECT_EQ(Life().money, 100'000);
    EXPECT_EQ(Firm().value, 955'000);
    EXPECT_TRUE(IsSmallPrint("in dividends"));

    // A good year ends the count.
    for (const auto& [funds, owned] : {std::pair{-1, 1}, {-1, 1}, {1, 1}, {-1, 1}, {-1, 1}, {-1, 0}}) {
        // Two years in debt, one good year and two more in debt leave the company standing; the
        // third debt year in a row ends it. Without the reset by the good year it would be gone at
        // the fourth step.
        Firm().value = funds;
        CEOManager::instance->Advance();
        EXPECT_EQ(CEOManager::Ceo().companyList.size(), owned);
        EXPECT_EQ(Life().totalCompanies, owned);
    }
    ExpectGoals({{BANKRUPT_COMPANY, 1}});
    player.AnswerAll();
    // With no company left the usual buttons disappear, and another may be started right away.
    EXPECT_FALSE(player.Look("hireBtn"));
    player.Press("startCompanyBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("New Company"));
}

// The arrest dialog must foretell the year in which debt will end a company, and the years in
// prison must then bear it out. With 300 people at 3,000 each, 1,800,000 lasts two years and is
// overdrawn in the third, so years 4, 5 and 6 are the three of debt. With the magnet, dividends
// leave the company by themselves and bring the end forward to year 5.
TEST_F(ChiefExecutive, PrisonTakesACompanyInTheYearThatWasNamed) {
    Found();
    // The founded company is removed first, so that each case owns just the one it describes.
    CEOManager::instance->LoseCompany(CEOManager::Ceo().companyList.at(0));
    const struct {
        double funds, staff;
        int yearsInDebt;
        bool hasMagnet;
        int lastYear;
        const char* loss;
    } CASES[] = {{1'800'000, 300, 0, false, 6, "take your company Crumb (in year 6) and up to"},
                 {1'800'000, 300, 0, true, 5, "take your company Crumb (in year 5) and up to"},
                 {-1, 1, 1, false, 2, "take your company Crumb (in year 2) and up to"},
                 {100'000, 1, 0, false, 100, "take up to"}};
    for (const auto& [funds, staff, yearsInDebt, hasMagnet, lastYear, loss] : CASES) {
        const auto company = std::make_shared<Company>(Company{
            .name = "Crumb", .iconPath = "c1", .employeeCount = staff, .value = funds, .numYearsInDebt = yearsInDebt});
        CEOManager::instance->OwnCompany(company);
        Account().ownedItems[LPItemType::MONEY_MAGNET] = hasMagnet;
        // A stay one year shorter than the fatal one must promise no loss, which pins the forecast
        // to the exact year. The last case has a single, unpaid person and no debt, so even 99
        // years cost nothing.
        EXPECT_EQ(CEOManager::GetLossInPrison(Life(), lastYear - 1), "");

        Life().crimeHistory[JailManager::ASSAULT] = 6;
        JailManager::instance->StartJailFlow(JailManager::ASSAULT);
        engine::Settle();
        EXPECT_THAT(player.Reads(), HasSubstr(loss));
        Do({"Go Peacefully"});
        // The comparison is of a count with a truth value: one company before the named year, none
        // from that year on.
        for (int year = 1; Life().isJailed; year++) {
            player.Age();
            EXPECT_EQ(CEOManager::Ceo().companyList.size(), year < lastYear) << loss << " after " << year;
        }
    }
    for (const double funds : {-1, 900'000})
        CEOManager::instance->OwnCompany(std::make_shared<Company>(Company{.employeeCount = 300, .value = funds}));
    // The company of the last case is still owned but not counted, since it never falls into debt.
    // The one at -1 ends in year 3; the one with 900,000 pays a single year, is overdrawn in the
    // second and ends in year 5.
    EXPECT_EQ(CEOManager::GetLossInPrison(Life(), 9), "2 companies (in years 3 to 5)");
}

TEST_F(ChiefExecutive, AStrangerOfThatYearKnowsHowLongACompanyHasLeft) {
    Found();
    Firm().value = -1;
    SocialManager::instance->alwaysEncounterFriend = true;
    // The meeting is arranged before the year passes but read afterwards. By then one of the three
    // debt years is over, so two remain and the text must say year 2, not 3.
    SocialManager::instance->RollFriendEncounter(SocialUtils::FriendEncounterType::RUN);
    CEOManager::instance->Advance();
    engine::Settle();
    EXPECT_THAT(player.Describe(), HasSubstr("(in year 2)"));
}

TEST_F(ChiefExecutive, WhoRetiresIsToldWhatASaleBringsUnlessThatIsNothing) {
    Found();
    const auto ask = [&] {
        for (const char* press : {"Actions", "Retire CEO"}) player.Press(press);
        const std::string text = player.Reads();
        player.Press("Never Mind");
        return text;
    };
    // Debt and empty funds alike bring nothing in a sale, so the advice to sell first must be
    // absent.
    for (const double funds : {-60e6, 0.0}) {
        Firm().value = funds;
        EXPECT_THAT(ask(), testing::Not(HasSubstr("Selling")));
    }
    Firm().value = 60e6;
    EXPECT_THAT(ask(), HasSubstr("Selling first brings 20 to 60% of its funds of $60,000,000."));
    // A company in debt is left out of the sum: it stays at 60,000,000 and does not drop to
    // 55,000,000.
    CEOManager::instance->OwnCompany(std::make_shared<Company>(Company{.value = -5e6}));
    EXPECT_THAT(ask(), HasSubstr("their funds of $60,000,000."));
    EXPECT_THAT(ask(), HasSubstr("unemployed"));
    // Another career has work for them.
    ProgressionUtils::EnterCareer(Tier2Type::HERO, {});
    EXPECT_THAT(player.Reads(), testing::Not(HasSubstr("unemployed")));
}

TEST_F(ChiefExecutive, TheFinancesCountOnlyDividendsThatComeByThemselves) {
    Found();
    for (const bool hasMagnet : {false, true}) {
        Account().ownedItems[LPItemType::MONEY_MAGNET] = hasMagnet;
        Firm().value = 1'000'000;
        Firm().dividendThisYear = false;
        // The forecast is taken before ageing and compared with what the year really brings.
        // Without the magnet it must be zero, as the 50,000 wait to be collected by hand; with it
        // they are counted and do arrive.
        const double before = Life().money, promised = AssetManager::instance->ledger.CalculateNetIncome(Life());
        EXPECT_EQ(promised > 0, hasMagnet);
        player.Press("Diary");
        player.Press("Assets");
        EXPECT_THAT(player.Reads(), HasSubstr(hasMagnet ? "Dividends\n" : "Dividends to Collect\n$50,000"));
        player.Age();
        EXPECT_EQ(Life().money - before, promised);
    }
}

// Both edges of the list are tried. One dollar short of 10 million gives place 1001, outside the
// thousand, and one dollar above 2 billion does not yet gain a place over the tenth. The goal
// rises at places 50, 10 and 1.
TEST_F(ChiefExecutive, TheRichListFollowsTheMoney) {
    Found();
    for (const auto& [money, place, goal] : {std::tuple{9'999'999.0, 1001, 0},
                                             {10e6, 1000, 0},
                                             {50e6, 500, 0},
                                             {500e6, 50, 1},
                                             {2e9, 10, 2},
                                             {2e9 + 1, 10, 2},
                                             {3e9, 1, 3}}) {
        CEOManager::Ceo().HandlePlayerForbisRanking(money);
        EXPECT_EQ(CEOManager::Ceo().ranking, place) << money;
        ExpectGoals({{FORBIS_RANKING, goal}});
    }
    Life().money = 3e9;
    CEOManager::instance->UpdateTab();
    player.Choose("tabButtons", "Personal");
    EXPECT_THAT(player.Reads(), HasSubstr("1\nAda Obi\n"));
}

// The promotion turns the employer itself into the player's company, unlike the ordinary way in,
// which costs $100,000 and is only looked at here before being declined.
TEST_F(ChiefExecutive, ThePromotionFromTheTopBringsTheEmployerAlong) {
    CareerManager::instance->SetJob(
        std::make_shared<Job>(DatabaseHelper::instance->GetJob(EduLevel(), Job::TOP_LEVEL)));
    OpenDoorTo(Tier2Type::CEO);
    for (const char* press : {"Career", "leaveJobBtn"}) player.Press(press);
    EXPECT_THAT(player.Reads(), HasSubstr("$100,000"));
    for (const char* press : {"No", "promoteBtn"}) player.Press(press);
    EXPECT_THAT(
        player.Reads(),
        testing::AllOf(
            HasSubstr(Life().currJob->company->name + " becomes yours, with at least 20 people and funds of $500,000."),
            HasSubstr("Your salary of " + ZtUtils::MoneyFormat(Life().currJob->salary) + "/yr will end")));
    Do({"Ok"});
    Restart();
    // Addresses are compared, not names: after a reload the job and the career must still share
    // one company object, or changes to one would be missed by the other.
    EXPECT_EQ(&Firm(), Life().currJob->company.get());
    // Funds are 25,000 a head, so the promised minimum of 20 people gives the 500,000 named in the
    // dialog.
    EXPECT_EQ(Firm().value, Firm().employeeCount * 25'000);
    EXPECT_EQ(Life().currJob->salary, 0);
    EXPECT_THAT(Diary(), testing::Not(HasSubstr("gave up")));
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::GENERAL)) << "Nothing is made yet";
}

// Closeness decides the share: 50 brings nothing, 51 the most valuable company and 81 the full
// list as well. The values 5, 9 and 9 put a tie at the top. The best one is also in the full list,
// yet the heir must end up with 3 companies and not 4.
TEST_F(ChiefExecutive, AnHeirGetsCompaniesByClosenessAndTakesThemAtSixteen) {
    GameData parent;
    parent.ceoData = std::make_shared<CEO>();
    for (const double value : {5, 9, 9})
        parent.ceoData->companyList.push_back(
            std::make_shared<Company>(Company{.name = "Rye",
                                              .iconPath = "c1",
                                              .employeeCount = 1,
                                              .value = value,
                                              .developedProductThisYear = true,
                                              .dividendThisYear = true,
                                              .numYearsInDebt = 2,
                                              .products = {{.name = "Crumb", .price = 1, .stock = 1}}}));
    Child child;
    for (const auto& [closeness, best, all] : {std::tuple{50, false, 0}, {51, true, 0}, {81, true, 3}}) {
        child.closeness = closeness;
        CEOManager::PassOnCompanies({parent, child, Life()});
        EXPECT_EQ(Life().inheritedCompany && Life().inheritedCompany->value == 9, best);
        EXPECT_EQ(Life().inheritedCompanies.size(), all);
    }

    // One year short of sixteen, so that the next year triggers the takeover, and the first answer
    // to each question accepts it.
    SetAge(15);
    player.answers = Player::Answers::FIRST;
    player.Age();
    EXPECT_EQ(Life().currentTier2, Tier2Type::CEO);
    EXPECT_EQ(Life().totalCompanies, 3);
    EXPECT_THAT(Diary(), HasSubstr("CEO of 3 companies"));
    EXPECT_EQ(Life().parent1->GetDescDetails1(), "Retired");
    // Whatever was done in the parent's last year.
    OpenPanel();
    // The marks of the parent's year are wiped so that the heir can act at once. The two years of
    // debt go too, since with them a single bad year would end the company.
    EXPECT_FALSE(Firm().developedProductThisYear);
    EXPECT_EQ(Firm().numYearsInDebt, 0);
    EXPECT_TRUE(Companies::MayCollect(Firm()));
    const CompanyProduct& product = Firm().products.at(0);
    EXPECT_FALSE(product.didHype || product.didStock || product.isRestocking);
    EXPECT_TRUE(player.TryPress("latestProductObj.sellBtn"));
}

TEST_F(ChiefExecutive, WhoHasSoldEverythingPromisesNoCompany) {
    Found();
    EXPECT_TRUE(GenerationsHelper::CheckCanInherit(Child()));
    // Leaves the question open for the caller, who has to answer it before asking again.
    const auto ask = [&] {
        for (const char* press : {"Actions", "Sell Company"}) player.Press(press);
        return player.Reads();
    };
    EXPECT_THAT(ask(), HasSubstr("funds of $100,000 go with it"));
    Do({"No"});
    Firm().products = {{.price = 10, .stock = 400}, {.price = 1, .stock = 80}};
    // Goods are valued at the 0.75 a sale would bring: (10 × 400 + 1 × 80) × 0.75 = 3,060.
    EXPECT_THAT(ask(), HasSubstr("funds of $100,000 and goods worth up to $3,060 go with it"));
    const double money = Life().money;
    Do({"Yes"});
    // The price is rolled between 20 and 60% of the funds of 100,000; the goods given away with
    // the company do not raise it.
    EXPECT_THAT(Life().money - money, AllOf(Ge(20'000), Le(60'000)));
    EXPECT_FALSE(GenerationsHelper::CheckCanInherit(Child()));
    EXPECT_THAT(EventsManager::instance->PickEventTypes(), ElementsAre(EventType::GENERAL));
    EXPECT_THAT(SpecialCareers::Of(Life())->obituary(Life()), testing::StartsWith("You placed"));
}

// The offer is saved while it is still unanswered, so closing the game must not lose it. After a
// refusal the reload must find neither the company nor the career.
TEST_F(ChiefExecutive, AnInheritanceOutlastsARestartButNotARefusal) {
    Life().inheritedCompany = std::make_shared<Company>(Company{.name = "Rye", .iconPath = "c1", .employeeCount = 1});
    CEOManager::OfferInheritance();
    Telling::ShowAndSave();
    Restart();
    ASSERT_TRUE(Life().inheritedCompany);
    CEOManager::OfferInheritance();
    engine::Settle();
    player.Press("No");
    Restart();
    EXPECT_FALSE(Life().inheritedCompany);
    EXPECT_FALSE(Life().InT2Career());
}

TEST_F(ChiefExecutive, OneWhoIsBornToItFoundsACompanyAtSixteen) {
    SetAge(15);
    Life().currentTier2 = Tier2Type::CEO;
    player.answers = Player::Answers::FIRST;
    player.Age();
    EXPECT_EQ(Life().totalCompanies, 1);
    // Founding moves money from the person to the company, so the two are added up; how the sum is
    // split between them does not matter.
    EXPECT_GE(Life().money + Firm().value, 749'000);
}

// The year is cut short by death before the inheritance is told. Opening the career tab in between
// must not use it up, and when the year is taken up again the diary has to mention it.
TEST_F(ChiefExecutive, ADeathAtSixteenDoesNotCostTheInheritance) {
    SetAge(15);
    Life().currentTier2 = Tier2Type::CEO;
    // Both switches are needed: one forces the death, the other lifts the block on dying by
    // chance.
    EventsManager::instance->instaDieOnAge = true;
    EventsManager::instance->disableRandomDeath = false;
    player.Age();
    ASSERT_TRUE(Life().isDead);
    TabManager::instance->ToggleTab(PanelType::CAREER);
    EventsManager::instance->HandleAnotherYear();
    EXPECT_THAT(Diary(), HasSubstr("from a distant relative"));
}

TEST_F(ChiefExecutive, ALostRecordIsReplacedWhenTheLifeIsLoaded) {
    Found();
    // The life is saved as one in this career but without its record. Loading must supply a new
    // one, and the panel and the next year then have to work with it.
    Life().ceoData = nullptr;
    SaveDataManager::instance->Save();
    Restart();
    ASSERT_TRUE(Life().ceoData);
    OpenPanel();
    player.Age();
}

}  // namespace
