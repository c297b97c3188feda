// Recruiting sidekicks, choosing the one who comes along, and letting one go.
#pragma once
#include "util/Task.h"

#include <memory>
#include <vector>

struct HeroData;
struct Sidekick;

namespace Sidekicks {

// The registry: all weaker than the hero, and as far as the tables allow no name or power twice.
std::vector<std::shared_ptr<Sidekick>> GenerateSidekicks(const HeroData& hero, int age);
Task<> RecruitSideKick();

// These are about the one on the card.
void ToggleActiveSidekick(bool flag);
void ChangeSideKick(bool isNext);
Task<> DismissSideKick();

}  // namespace Sidekicks
