// A chief executive who knows the trade and one who doesn't, and what must be true of any company.
#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOManager.h"
#include "careers/ceo/companies/Companies.h"
#include "careers/ceo/products/Products.h"
#include "player/Commands.h"
#include "player/LifeWatcher.h"
#include "progression/playtest/CareerStyle.h"
#include "progression/playtest/CareerWay.h"
#include "save/SaveDataManager.h"
#include "ui/gallery/Exhibits.h"

namespace {

constexpr double SEED_MONEY = 900'000, FUNDS_FOR_EACH_EMPLOYEE = 5e6, MOST_STAFF = 250,
                 SHARE_OF_FUNDS_FOR_A_PRODUCT = 0.95;
// A campaign costs a tenth of the stock, and pays only for a product that nobody has heard of.
constexpr int HYPE_TO_SELL_AT = 30;

// Begins with what a born CEO inherits.
class Founder : public CareerStyle {
protected:
    using CareerStyle::CareerStyle;

    // The displayed company, with its panel open.
    std::shared_ptr<Company> OpenCompany() {
        if (Life().isDead || Life().isJailed || Life().IsMinor()) return nullptr;
        if (Life().currentTier2 != Tier2Type::CEO) {
            Life().money = std::max(Life().money, SEED_MONEY);
            SaveDataManager::instance->Save();
        }
        if (!OpenCareer(Tier2Type::CEO) || !OpenTab("Career", "Company")) return nullptr;
        if (Life().money >= Companies::MIN_INVESTMENT) TryAction("startCompanyBtn");
        return CEOManager::instance->GetDisplayedCompany();
    }

    bool AnswerOwnDialog() override {
        if (Title() == "Hire") return player.TryPress("Hire");
        if (Title() == "Inheritance") return player.TryPress("Inherit All") || player.TryPress("Inherit");
        if (!Sees("InvestmentModal") || !player.Look("nameInput")) return false;
        player.Choose("investmentSlider", "85");
        return player.TryPress("confirmBtn");
    }
};

// Keeps a small staff, puts the funds into a dear product each year, hypes it and sells it off.
class Tycoon : public Founder {
public:
    explicit Tycoon(Player& player) : Founder(player) {}

    void SpendTheYear() override {
        const auto company = OpenCompany();
        if (!company) return;
        if (company->value > company->employeeCount * FUNDS_FOR_EACH_EMPLOYEE && company->employeeCount < MOST_STAFF)
            TryAction("hireBtn");
        OpenTab("Career", "Products");
        for (size_t i = 0; i < company->products.size(); i++) {
            if (company->products[i].hype < HYPE_TO_SELL_AT) TryAction(fmt::format("productList.{}.hypeBtn", i));
            TryAction(fmt::format("productList.{}.sellBtn", i));
        }
        if (const int count = int(company->products.size()); count == Products::MAX_PRODUCTS_PER_COMPANY) {
            if (player.Fancies(30)) TryAction(fmt::format("productList.{}.restockBtn", count - 2));
            TryAction(fmt::format("productList.{}.deleteBtn", count - 1));
        }
        OpenTab("Career", "Personal");
        TryAction("collectAllDividendsBtn");
        TryAction("developProductBtn");
    }

private:
    bool AnswerOwnDialog() override {
        for (const auto& [title, yes] :
             {std::pair{"Hype", "Hype"}, {"Sell Product", "Sell"}, {"Delete Product", "Delete"}})
            if (Title() == title) return player.TryPress(yes);
        if (Sees("RestockModal"))
            return player.TryPress(FieldAt<ui::Text>("errorText").Get().empty()
                                       ? FieldAt<ui::Input>("unitsInput").Get().empty() ? "maxStockBtn" : "confirmBtn"
                                       : "cancelBtn");
        if (!Sees("CompanyProductModal")) return Founder::AnswerOwnDialog();
        const auto& plan = dynamic_cast<CompanyProductModal&>(player.Front());
        const Company& company = *CEOManager::instance->GetDisplayedCompany();
        const double budget = SHARE_OF_FUNDS_FOR_A_PRODUCT * company.value - company.employeeUpkeep;
        for (int position = 100; position >= 0 && (position == 100 || plan.investmentAmount > budget); position--)
            player.Choose("priceSlider", std::to_string(position));
        return player.TryPress(plan.price > 0 && plan.investmentAmount <= budget ? "confirmBtn" : "cancelBtn");
    }
};

// Hires and hires, and makes nothing.
struct Spendthrift : Founder {
    explicit Spendthrift(Player& player) : Founder(player) {}

    void SpendTheYear() override {
        if (OpenCompany()) TryAction("hireBtn");
    }
};

struct CompanyWatch : Watch {
    using Watch::Watch;

    void BeforeYear() override { owned = Life().ceoData ? Life().ceoData->companyList.size() : 0; }
    void AfterYear() override {
        const GameData& life = Life();
        if (!life.ceoData || life.isDead) return;
        const auto& companies = life.ceoData->companyList;
        Expect(life.currentTier2 == Tier2Type::CEO, "keeps companies after retiring");
        Expect(life.totalCompanies == std::ssize(companies), "miscounts the companies");
        for (const auto& company : companies) {
            Expect(std::isfinite(company->value) && company->employeeCount >= 1, "a company that can't be",
                   company->name);
            Expect(company->numYearsInDebt < CEOManager::maxDebtYears, "a bankrupt company stays", company->name);
            for (const CompanyProduct& product : company->products)
                Expect(product.stock >= 0 && product.hype >= 0 && product.hype <= CompanyProduct::MAX_HYPE,
                       "a product that can't be", product.name);
        }
        if (companies.size() < owned) report.turns.push_back({"companies", "bankrupt"});
        if (life.ceoData->ranking <= 10) report.figures.try_emplace("rich ten at age", life.age);
        if (life.ceoData->ranking == 1) report.figures.try_emplace("richest at age", life.age);
        if (life.age == 50) report.turns.push_back({"a CEO at 50", life.ceoData->ranking <= 10 ? "top ten" : "below"});
    }

    size_t owned = 0;
};

const Enlist<Habit> HABITS = {{{"ceo"}, "founds a company, and hypes and sells its products", MakeHabit<Tycoon>},
                              {{"spendthrift"}, "founds companies and only hires", MakeHabit<Spendthrift>}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<CompanyWatch>};
const Enlist<Switch> SWITCHES = {SWITCH(CEOManager, hypeHack), SWITCH(CEOManager, popularityHack),
                                 SWITCH(CEOManager, skipRecruitLimit)};
const Enlist<CareerWay> WAYS = {{.career = Tier2Type::CEO,
                                 .style = "ceo",
                                 .qualify = [] { Life().money = std::max(Life().money, SEED_MONEY); },
                                 .answer = [](Player& player) { return player.TryPress("Retire CEO"); },
                                 .page = "Company",
                                 .wayOut = {"actionBtn", "retireBtn", "Retire"},
                                 .hasRecord = [](const GameData& life) { return life.ceoData != nullptr; },
                                 .panel = "CEOPanel",
                                 .income = "Dividends",
                                 .obituaryWords = "You were the CEO of"}};

void ShowInheritance() {
    Life().inheritedCompany =
        std::make_shared<Company>(Company{.name = "Rye & Daughters", .iconPath = "c1", .employeeCount = 1});
    CEOManager::OfferInheritance();
}

const Enlist<Exhibit> EXHIBITS = {{"Inherited company", ShowInheritance, true}};

}  // namespace
