/*
 * Ties each kind of team modifier to its texts, its range of percentages and the class that
 * carries it, then makes, filters and reads modifiers by their type. A new one is built from its
 * table row and kept in the team's map under that type. GetTeamModifiers copies the map without
 * what no longer applies, and HandleSportTeamMatchModifiers narrows that copy to what acts in a
 * match. The copies share their modifiers with the team, so a change to one is seen in both.
 */
#include "careers/sports/modifiers/SportTeamModifier.h"

#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/teams/SportTeam.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;
using enum SportTeamModifierType;

namespace {

constexpr int CHANCE_OF_MOD_PCT = 70;
// What a random draw can give. UNDERPAID has a row in the table but is left out here, so no draw
// yields it. Whatever is added needs a row too, or at() throws when the modifier is made.
constexpr SportTeamModifierType INBORN[] = {PASSING_FOCUS, OFFENSIVE, DEFENSIVE,          SYNERGISTIC,
                                            UNDERDOGS,     OVERDOGS,  HIGH_STAKES_RISERS, HEALTHCARE_CONNECTS};

struct TableRow {
    SportModifierStaticData texts;
    IntRange buffPctRange;
    // Makes the derived class, since the overrides of GetPct and GetMultiplier would be lost on a
    // plain SportTeamModifier.
    std::shared_ptr<SportTeamModifier> (*make)();
};

template <class Kind> TableRow Row(const char* name, IntRange buffPctRange, const char* desc) {
    return {
        {name, desc}, buffPctRange, []() -> std::shared_ptr<SportTeamModifier> { return std::make_shared<Kind>(); }};
}

// clang-format off
const std::map<SportTeamModifierType, TableRow> sportTeamModifierStaticData = {
    {PASSING_FOCUS, Row<PassingFocusMod>("Passing Playmakers", {15, 40},
        "Sharing is Caring. Passing skill for each team member is increased by %mod_amount% during matches")},
    {OFFENSIVE, Row<OffensiveMod>("Offense Organization", {10, 30},
        "More Passion. More Aggression. Each member of the team will be %mod_amount% more effective in offense")},
    {DEFENSIVE, Row<DefensiveMod>("Defensive Emphasis", {10, 30},
        "Defense! Defense! Each member of the team will be %mod_amount% more effective in defense")},
    {SYNERGISTIC, Row<SynergisticMod>("Synergistic Soul", {30, 60},
        "Teamwork dream, works. The team works together more effectively, %mod_amount% bonus Team Synergy gain")},
    {UNDERDOGS, Row<UnderDogsMod>("Underdogs", {10, 20},
        "Everything to gain. %mod_amount% boost in skills when facing a stronger team")},
    {OVERDOGS, Row<OverdogsMod>("Overdogs", {10, 20},
        "Cocksure Confidence. %mod_amount% boost in skills when facing a weaker team")},
    {HIGH_STAKES_RISERS, Row<HighStakesRisersMod>("Rise to the Occasion", {5, 15},
        "RISE. RISE. Team becomes %mod_amount% stronger when playing on the big stage (tournaments)")},
    {HEALTHCARE_CONNECTS, Row<HealthcareConnectsMod>("Rapid Recovery Network", {20, 40},
        "Healthy Team. Happy Team. Team members recover %mod_amount% more after a match!")},
    {UNDERPAID, Row<UnderpaidMod>("Underpaid", {UnderpaidMod::PCT, UnderpaidMod::PCT},
        "Player salary requirements exceed Team Budget!! Player effectiveness reduced by %mod_amount%!")},
};
// clang-format on

}  // namespace

std::string SportTeamModifier::GetName() const { return SportsUtils::GetStaticData(type).name; }
double SportTeamModifier::GetMultiplier() const { return MultFromPct(GetPct()); }

std::string SportTeamModifier::GetDesc() const {
    // The texts say themselves whether it is a gain or a loss, so the sign is dropped: -10 reads
    // as 10%, in red.
    const std::string amount = Bold(fmt::format("{}%", std::abs(GetPct())));
    return ReplaceAll(SportsUtils::GetStaticData(type).desc, SportsUtils::Constants::MOD_AMOUNT_REPLACE,
                      GetPct() < 0 ? StringRed(amount) : StringGreen(amount));
}

namespace SportsUtils {

const SportModifierStaticData& GetStaticData(SportTeamModifierType type) {
    return sportTeamModifierStaticData.at(type).texts;
}

std::shared_ptr<SportTeamModifier> CreateTeamModifier(SportTeamModifierType type) {
    const TableRow& row = sportTeamModifierStaticData.at(type);
    const auto modifier = row.make();
    modifier->type = type;
    modifier->buffPct = RandomRangeInclusive(row.buffPctRange);
    return modifier;
}

double GetMultiplier(const SportTeamModifierMap& modifiers, SportTeamModifierType type) {
    return modifiers.contains(type) ? modifiers.at(type)->GetMultiplier() : 1;
}

SportTeamModifierMap GetTeamModifiers(const SportTeam& team) {
    SportTeamModifierMap modifiers = team.sportTeamModifiers;
    // Only the copy loses it. The team keeps the modifier, which counts again once the player
    // coaches it and it is underfunded.
    if (!team.playerIsCoach || !IsUnderfunded(team)) modifiers.erase(UNDERPAID);
    return modifiers;
}

void HandleSportTeamModifierGen(SportTeam& team) {
    if (HandleWholeRoll(CHANCE_OF_MOD_PCT)) GenerateSportTeamModifier(team);
}

void GenerateSportTeamModifier(SportTeam& team) {
    const SportTeamModifierType type = GetRandomFromList(INBORN);
    // A second draw of the same type replaces the first, amount and all; one of another type
    // stands beside it.
    team.sportTeamModifiers[type] = CreateTeamModifier(type);
}

SportTeamModifierMap HandleSportTeamMatchModifiers(SportTeam& team, bool isUnder, bool hasHighStakes) {
    SportTeamModifierMap active;
    for (const auto& [type, modifier] : GetTeamModifiers(team)) {
        if (type == SYNERGISTIC || type == HEALTHCARE_CONNECTS) continue;
        if (type == HIGH_STAKES_RISERS && !hasHighStakes) continue;
        // Catches overdogs too, which derive from UnderDogsMod. Both stay in the result, and the
        // one that doesn't fit the match gives a multiplier of 1: with isUnder true, overdogs of
        // 15% change nothing.
        if (auto* dogs = dynamic_cast<UnderDogsMod*>(modifier.get())) dogs->isUnder = isUnder;
        active[type] = modifier;
    }
    return active;
}

}  // namespace SportsUtils
