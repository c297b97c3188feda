// What sets a whole team apart. Amounts are in percent. The constructors draw nothing: see CreateTeamModifier.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Fields.h"
#include "util/Guid.h"

#include <memory>
#include <string>
#include <vector>

struct SportModifierStaticData;
struct SportTeam;

// No team ever has STAR_PLAYER or HIGH_STAKES_CHOKERS.
enum class SportTeamModifierType {
    PASSING_FOCUS,
    STAR_PLAYER,
    OFFENSIVE,
    DEFENSIVE,
    SYNERGISTIC,
    UNDERDOGS,
    OVERDOGS,
    HIGH_STAKES_RISERS,
    HIGH_STAKES_CHOKERS,
    HEALTHCARE_CONNECTS,
    UNDERPAID
};

// The table in the source file says how large each type is, and what it promises.
struct SportTeamModifier {
    virtual ~SportTeamModifier() = default;

    std::string GetName() const;
    std::string GetDesc() const;
    virtual int GetPct() const { return buffPct; }
    virtual double GetMultiplier() const;

    SportTeamModifierType type = SportTeamModifierType::SYNERGISTIC;
    int buffPct = 0;
    FIELDS(type, buffPct)
};

// clang-format off
struct PassingFocusMod : SportTeamModifier        { DERIVED_FIELDS(SportTeamModifier) };
struct OffensiveMod : SportTeamModifier           { DERIVED_FIELDS(SportTeamModifier) };
struct DefensiveMod : SportTeamModifier           { DERIVED_FIELDS(SportTeamModifier) };
struct SynergisticMod : SportTeamModifier         { DERIVED_FIELDS(SportTeamModifier) };
struct HighStakesRisersMod : SportTeamModifier    { DERIVED_FIELDS(SportTeamModifier) };
struct HealthcareConnectsMod : SportTeamModifier  { DERIVED_FIELDS(SportTeamModifier) };
// clang-format on

// The same for every team: older saves hold far more.
struct UnderpaidMod : SportTeamModifier {
    static constexpr int PCT = -10;
    int GetPct() const override { return PCT; }

    DERIVED_FIELDS(SportTeamModifier)
};

// Counts against a stronger team.
struct UnderDogsMod : SportTeamModifier {
    double GetMultiplier() const override { return isUnder ? SportTeamModifier::GetMultiplier() : 1; }

    bool isUnder = false;  // In the match that was last begun.
    DERIVED_FIELDS(SportTeamModifier, isUnder)
};

// Counts against any other.
struct OverdogsMod : UnderDogsMod {
    double GetMultiplier() const override { return isUnder ? 1 : SportTeamModifier::GetMultiplier(); }

    DERIVED_FIELDS(UnderDogsMod)
};

using SportTeamModifierMap = OrderedMap<SportTeamModifierType, std::shared_ptr<SportTeamModifier>>;

namespace SportsUtils {

const SportModifierStaticData& GetStaticData(SportTeamModifierType type);
// Draws its amount.
std::shared_ptr<SportTeamModifier> CreateTeamModifier(SportTeamModifierType type);
// 1 for a team that doesn't have it.
double GetMultiplier(const SportTeamModifierMap& modifiers, SportTeamModifierType type);

// All that the team has today. Its players are underpaid only until its coach leaves, or can pay them.
SportTeamModifierMap GetTeamModifiers(const SportTeam& team);

// Most new teams get one.
void HandleSportTeamModifierGen(SportTeam& team);
void GenerateSportTeamModifier(SportTeam& team);
// Those of the team's modifiers that act in a match. High stakes are a tournament, or a tiebreaker for one.
SportTeamModifierMap HandleSportTeamMatchModifiers(SportTeam& team, bool isUnder, bool hasHighStakes);

}  // namespace SportsUtils
