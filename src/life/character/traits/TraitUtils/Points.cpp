// The player's trait points. Each one that is spent is a level of a sport skill.
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/character/traits/TraitUtils.h"

#include <algorithm>

namespace {

int Sum(const auto& amounts) {
    int sum = 0;
    for (const auto& [key, amount] : amounts) sum += amount;
    return sum;
}

}  // namespace

bool TraitUtils::HasAvailableTraitAllocations() {
    return std::ranges::any_of(ALL_TRAITS, [&skills = Life().SafeGetOtherSkills()](Trait trait) {
        return skills.GetAvailablePointsForTrait(trait) > 0;
    });
}

void TraitUtils::CheckAndGiveBonusTraits(PlayerOtherSkills& skills) {
    // Spent points live on as sport skill levels, so the two sums together are all that was ever
    // received.
    const int total = Sum(skills.GetAvailablePointsMap()) + Sum(skills.GetSportSkillsMap());
    // With traits at levels 5 and 10 the due is 6 + 12 = 18. A record holding 15 gets 1 and 2
    // more, reaches 18 and is left alone the next time.
    if (total >= Sum(GenNewTraitPointsMap(skills.GetTraits()))) return;
    for (const Trait trait : ALL_TRAITS)
        skills.AddAvailablePointsForTrait(trait,
                                          CalcBonusPointsForTraitLevel(GetTraitLevel(skills.GetTraits()[trait])));
}
