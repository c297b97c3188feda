// What a leader does at home, all of it paid from the treasury.
#pragma once
#include "util/Task.h"

struct GameData;

namespace Domestic {

void ShowActionPanel();
Task<> IncreasePopulation();
Task<> IncreaseMilitary();
Task<> AppeaseCitizens();

// For one km².
double CalcLandPurchaseAmountBuffed();
Task<> ExpandLand();

// What a withdrawal would bring the leader, and what all of a year's would.
double CalcWithdrawal();
double CalcYearlyWithdrawals();
// How many a year may have.
int CountWithdrawals();
bool HasWithdrawalLeft();
// A leader whose financier does it every year.
bool WithdrawsYearly(const GameData& life);
Task<> WithdrawTreasury();
// Without a question.
void HandleWithdrawTreasury();

}  // namespace Domestic
