// What the player is worth, and where a year's money comes from and goes.
#pragma once
#include "engine/Screen.h"
#include "life/assets/money/Ledger.h"

struct LedgerListObj : ui::Screen {
    struct Data {
        Ledger::Line line;  // An expense is negative.
        double largest = 0;
    };

    ui::Picture icon;
    ui::Text labelText, amountText;
    ui::Slider share;  // Of the largest line.
    SCREEN(LedgerListObj, icon, labelText, amountText, share)

    void UpdateObj(const Data& data);
};

struct FinancesPage : ui::Screen {
    ui::Text netWorthText, netIncomeText, expensesText, debtWarning;
    // The pieces of the net worth: their names, their amounts as texts and as numbers, each a line.
    ui::Text holdingNames, holdingTexts, holdingValues;
    ui::List incomeList, expenseList;
    SCREEN(FinancesPage, netWorthText, netIncomeText, expensesText, debtWarning, holdingNames, holdingTexts,
           holdingValues, incomeList, expenseList)

    void Update();
};
