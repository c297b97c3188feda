// How dear a gym or a doctor is.
#pragma once

enum class CostTier { BUDGET, STANDARD, PREMIUM, EXTRAVAGANT, PRESTIGIOUS };
