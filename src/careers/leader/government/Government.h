// Changing the government, which leads through years of anarchy.
#pragma once
#include "careers/leader/government/GovtStyle.h"
#include "util/Task.h"

struct PlayerCountry;

namespace Government {

// The list of styles, with the current one first. Nothing when none is picked.
Task<std::optional<GovtStyleID>> PickStyle(std::optional<GovtStyleID> current);
Task<> ShowGovtStyleModal();
Task<> SelectGovtStyle(GovtStyleID id);
void ShowBuffModal();

void EnterAnarchy(PlayerCountry& nation);
void GeneratePossibleAnarchyYears();
void HandleGovtStyleAdvance();

}  // namespace Government
