// Where the player's money comes from, where it goes and what it has become. The yearly bill, the net worth and the
// finances page all read these rows; app/LedgerTable.cpp fills them, so that a new area is a new row there.
#pragma once
#include <functional>
#include <string>
#include <vector>

struct GameData;

struct LedgerRow {
    std::string label, picture;
    std::function<double(const GameData&)> amount;  // Never negative.
    std::function<bool(const GameData&)> isThere;   // Without it, every life has the row.
    bool isLate = false;                            // Paid once the year's debt has been dealt with.
    bool isPaidApart = false;                       // An expense that a step of its own charges and tells of.
    bool isGift = false;                            // Left out by whoever lacks the money for it.
    double GameData::* keptIn = nullptr;            // Where the life keeps what the last bill asked for it.
    bool isUncollected = false;                     // An income that counts only once the player has taken it.
};

struct Ledger {
    struct Line {
        std::string label, picture;
        double amount = 0;
        bool isUncollected = false;
    };

    // The rows that this life has, with their amounts.
    static std::vector<Line> LinesOf(const std::vector<LedgerRow>& rows, const GameData& life);
    static double SumOf(const std::vector<LedgerRow>& rows, const GameData& life);

    // What the year to come brings, as far as anybody can know.
    double CalculateNetIncome(const GameData& life) const { return SumOf(income, life) - CalculateTotalExpenses(life); }

    double CalculateTotalExpenses(const GameData& life) const { return SumOf(expenses, life); }
    // The expenses that aren't paid apart.
    double CalculateBill(const GameData& life) const;
    double CalculateWealth(const GameData& life) const;
    // What the next birthday leaves of the money by the time that the bank looks for a debt, if this much is spent now.
    double CalculateNextBalance(const GameData& life, double spent = 0) const;

    std::vector<LedgerRow> income;    // A year. Only shown: whoever pays it tells of it.
    std::vector<LedgerRow> expenses;  // A year.
    std::vector<LedgerRow> holdings;  // What things are worth, beside the money.
};

// For the living who haven't moved out.
double CalculateTotalChildExpenses(const GameData& life);
