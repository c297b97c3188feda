// What every area adds to the player's income, expenses and net worth.
#pragma once
#include "life/assets/money/Ledger.h"

Ledger MakeLedger();
