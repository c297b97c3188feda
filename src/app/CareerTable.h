// The special careers, a row each. careers/README.md says how one joins.
#pragma once
#include "progression/SpecialCareers.h"

struct TabData;

std::vector<CareerRow> MakeCareerTable();
// For each career, its panel in place of the Career tab's.
void AddCareerTabs(std::vector<TabData>& tabs);
