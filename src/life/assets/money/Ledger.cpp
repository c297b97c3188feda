/*
 * Turns the ledger's rows into lines, sums and a forecast for one life. A row counts only if its
 * isThere agrees or is missing, and the flags then decide which sums it enters. Amounts are worked
 * out anew at each call.
 */
#include "life/assets/money/Ledger.h"

#include "core/GameData.h"
#include "life/people/children/Child.h"

namespace {

bool Has(const GameData& life, const LedgerRow& row) { return !row.isThere || row.isThere(life); }

}  // namespace

std::vector<Ledger::Line> Ledger::LinesOf(const std::vector<LedgerRow>& rows, const GameData& life) {
    std::vector<Line> lines;
    for (const LedgerRow& row : rows)
        if (Has(life, row)) lines.push_back({row.label, row.picture, row.amount(life), row.isUncollected});
    return lines;
}

// LinesOf shows uncollected rows too, so the lines on a page may add up to more than this sum.
double Ledger::SumOf(const std::vector<LedgerRow>& rows, const GameData& life) {
    double sum = 0;
    for (const LedgerRow& row : rows)
        if (Has(life, row) && !row.isUncollected) sum += row.amount(life);
    return sum;
}

double Ledger::CalculateBill(const GameData& life) const {
    double bill = 0;
    for (const LedgerRow& row : expenses)
        if (Has(life, row) && !row.isPaidApart) bill += row.amount(life);
    return bill;
}

double Ledger::CalculateWealth(const GameData& life) const { return life.money + SumOf(holdings, life); }

double Ledger::CalculateNextBalance(const GameData& life, double spent) const {
    const auto isDue = [&](const LedgerRow& row) { return Has(life, row) && !row.isUncollected && !row.isLate; };
    // With 100 in the bank, 500 of income, a gift of 200 and bills of 450, the balance goes 600,
    // 400, -50. The gift is affordable when its turn comes, though the bills then lead into debt.
    double balance = life.money - spent;
    for (const LedgerRow& row : income)
        if (isDue(row)) balance += row.amount(life);
    // Before any bill, and never into debt.
    for (const LedgerRow& row : expenses)
        if (row.isGift && row.amount(life) <= balance) balance -= row.amount(life);
    for (const LedgerRow& row : expenses)
        if (!row.isGift && isDue(row)) balance -= row.amount(life);
    return balance;
}

double CalculateTotalChildExpenses(const GameData& life) {
    double sum = 0;
    for (const auto& child : life.children)
        if (child->LivesAtHome()) sum += child->cost;
    return sum;
}
