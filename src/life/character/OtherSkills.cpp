/*
 * Creates and hands out the trait, sport and music skills of a person, and the player's trait
 * points on top. Create builds the object and then draws its starting values, while the getters
 * fill a map that is still empty, as after loading older or bare data. The player's version
 * overrides the sport levels to start at zero, and its points are derived from the traits, so
 * traits must exist first.
 */
#include "life/character/OtherSkills.h"

#include "careers/sports/modifiers/SportModifier.h"
#include "life/character/traits/TraitUtils.h"
#include "util/ZtUtils/Collections.h"
#include "util/ZtUtils/Rolls.h"

namespace {

constexpr double STARTING_EXP_SPREAD_PCT = 30;
constexpr int BEGINNER_MIN_LEVEL = 1, BEGINNER_END_LEVEL = 3;

}  // namespace

std::shared_ptr<OtherSkills> OtherSkills::Create() {
    auto skills = std::make_shared<OtherSkills>();
    skills->Generate();
    return skills;
}

// Called from Create and not from a constructor, because InitSportSkillsMap is virtual and a base
// constructor would not reach the player's override.
void OtherSkills::Generate() {
    musicSkillExpDict = MusicianUtils::InitSkillExpMap();
    InitTraitsMap();
    InitSportSkillsMap();
}

void OtherSkills::InitTraitsMap() {
    const double firstLevel = TraitUtils::GetTraitExpLevelReq(1), secondLevel = TraitUtils::GetTraitExpLevelReq(2);
    traitExpMap.clear();
    traitExpMap.reserve(ALL_TRAITS.size());
    for (const Trait trait : ALL_TRAITS) {
        // Both ends of the range are varied separately for each trait, so starting experience
        // differs even before the final draw between them.
        const double from = ZtUtils::RandomPercentSymmetrical(firstLevel, STARTING_EXP_SPREAD_PCT);
        const double to = ZtUtils::RandomPercentSymmetrical(secondLevel, STARTING_EXP_SPREAD_PCT);
        traitExpMap[trait] = ZtUtils::RandomRange(from, to);
    }
}

OrderedMap<Trait, double>& OtherSkills::GetTraits() {
    if (traitExpMap.empty()) InitTraitsMap();
    return traitExpMap;
}

void OtherSkills::InitSportSkillsMap(std::optional<SportType> sport) {
    sportSkillMap = SportsUtils::InitSportSkillsMap(sport, BEGINNER_MIN_LEVEL, BEGINNER_END_LEVEL);
}

SportSkillMap& OtherSkills::GetSportSkillsMap() {
    // A virtual call: for the player this fills in zeros, for others a beginner's levels.
    if (sportSkillMap.empty()) InitSportSkillsMap();
    return sportSkillMap;
}

SportSkillMap OtherSkills::GetEffectiveSportSkillsMap() {
    // Sums into a fresh map, so that modifiers never end up in the stored levels.
    SportSkillMap skills = SportsUtils::InitSportSkillsMap({}, 0, 0);
    ZtUtils::AddDictionaryValues(skills, GetSportSkillsMap());
    for (const auto& [sport, modifiers] : sportModifiers) SportsUtils::AddModifiersToSportSkillMap(skills, modifiers);
    return skills;
}

MusicSkillExpMap& OtherSkills::GetMusicSkillExpDict() {
    if (musicSkillExpDict.empty()) musicSkillExpDict = MusicianUtils::InitSkillExpMap();
    return musicSkillExpDict;
}

std::shared_ptr<PlayerOtherSkills> PlayerOtherSkills::Create() {
    auto skills = std::make_shared<PlayerOtherSkills>();
    skills->Generate();
    // Has to follow Generate, which draws the traits that the points are counted from.
    skills->InitTraitPointsMap();
    return skills;
}

void PlayerOtherSkills::InitSportSkillsMap(std::optional<SportType> sport) {
    sportSkillMap = SportsUtils::InitSportSkillsMap(sport, 0, 0);
}

void PlayerOtherSkills::InitTraitPointsMap() {
    availableTraitPointsMap = TraitUtils::GenNewTraitPointsMap(GetTraits());
}

bool PlayerOtherSkills::HasSpentPoints() {
    // Works because the player's levels start at 0: a level above that means that something was
    // spent.
    return std::ranges::any_of(GetSportSkillsMap(), [](const auto& skill) { return skill.second > 0; });
}

OrderedMap<Trait, int>& PlayerOtherSkills::GetAvailablePointsMap() {
    if (availableTraitPointsMap.empty()) InitTraitPointsMap();
    return availableTraitPointsMap;
}
