/*
 * Fills the finances page from the rows of the ledger and puts a warning on it when a debt
 * threatens. Update reads the current life afresh, turns the rows into lines, and passes income
 * and expenses to ShowLines, which sorts them and makes one LedgerListObj for each. Nothing here
 * changes the life, so Update may run again after any change.
 */
#include "life/assets/money/FinancesPage.h"

#include "core/GameData.h"
#include "life/assets/AssetManager.h"
#include "life/assets/money/Debt.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>
#include <algorithm>

using namespace ZtUtils;

namespace {

using Lines = std::vector<Ledger::Line>;

std::string Yearly(double amount) { return QuietZero(MoneyDisplayFormat(amount, true, "/yr")); }
// Shortened where it would not fit.
std::string Holding(double amount) { return MoneyBalanceFormat(amount, std::abs(amount) >= 10 * MILLION); }

// The largest first.
void ShowLines(ui::List& list, Lines lines, int sign, double largest) {
    // Sorted while the amounts still have no sign. After the sign is applied, the greatest expense
    // would come last.
    std::ranges::stable_sort(lines, std::greater(), &Ledger::Line::amount);
    std::vector<LedgerListObj::Data> rows;
    for (Ledger::Line& line : lines) {
        line.amount *= sign;
        rows.push_back({line, largest});
    }
    list.Show<LedgerListObj>(rows);
}

}  // namespace

void LedgerListObj::UpdateObj(const Data& data) {
    icon = data.line.picture;
    labelText = data.line.label;
    amountText = data.line.isUncollected ? Holding(data.line.amount) : Yearly(data.line.amount);
    share.Offer({0, 1, 0});
    // An expense of -300 beside a largest line of 1,200 gives 0.25. Where no line has an amount,
    // the share is 0 instead of a division by zero.
    share = data.largest > 0 ? std::abs(data.line.amount) / data.largest : 0;
}

void FinancesPage::Update() {
    const GameData& life = Life();
    const Ledger& ledger = AssetManager::instance->ledger;

    netWorthText = Holding(ledger.CalculateWealth(life));
    std::string warning = Debt::Warning(life);
    // Only for somebody in debt whose next year won't clear it, and whom Debt::Warning had nothing
    // to tell.
    if (warning.empty() && life.money < 0 && ledger.CalculateNextBalance(life) < 0) {
        warning = "Debt costs happiness every year.";
        if (!life.ownedCars.empty() || !life.ownedHouses.empty())
            warning += " Once it is more than your cars and houses are worth, the bank takes them all.";
    }
    debtWarning = warning;
    debtWarning.SetActive(!warning.empty());

    Lines holdings = Ledger::LinesOf(ledger.holdings, life);
    // The three texts below are built in one pass, so the same line in each belongs to the same
    // holding.
    holdings.insert(holdings.begin(), {"Balance", {}, life.money});
    std::vector<std::string> names, texts, values;
    for (const Ledger::Line& line : holdings) {
        names.push_back(line.label);
        texts.push_back(Holding(line.amount));
        values.push_back(fmt::format("{:.0f}", line.amount));
    }
    holdingNames = CombineStringListToString(names, "\n");
    holdingTexts = CombineStringListToString(texts, "\n");
    holdingValues = CombineStringListToString(values, "\n");

    netIncomeText = Yearly(ledger.CalculateNetIncome(life));
    expensesText = Yearly(-ledger.CalculateTotalExpenses(life));

    const Lines coming = Ledger::LinesOf(ledger.income, life), going = Ledger::LinesOf(ledger.expenses, life);
    // One scale for both lists, so that an expense can be compared with an income at a glance.
    double largest = 0;
    for (const Lines* lines : {&coming, &going})
        for (const Ledger::Line& line : *lines) largest = std::max(largest, line.amount);
    ShowLines(incomeList, coming, 1, largest);
    ShowLines(expenseList, going, -1, largest);
}
