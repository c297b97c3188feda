/*
 * Measures how strong and how fit a team's members are, and builds the team's figures from that.
 * CalcMemberPositionStrength is the base: it refreshes the member's modifiers, adds them to a copy
 * of the skills and rates the result for a position. The roster strength, the total and the team
 * type all sum it over a roster, so asking for them writes to the members too. Condition and
 * injury come from the body parts that a member's position uses. A null entity stands for the
 * player throughout.
 */
#include "careers/sports/teams/TeamStrength.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/athletes/AthleteBodies.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;
using enum SportPositionType;

namespace SportsUtils {
namespace {

constexpr int INJURY_AMOUNT = 50, CAPTAIN_AMOUNT = 1;
constexpr int FIRST_OLD_AGE = 60;

// A member without an Athlete is taken to be the player, and so is a stranger. Callers that must
// tell them apart check the membership or the position first.
OtherSkills& SkillsOf(const SportTeam& team, Guid memberId) {
    Athlete* athlete = team.GetMemberEntity(memberId);
    return athlete ? athlete->SafeGetOtherSkills() : Life().SafeGetOtherSkills();
}

BodyData& BodyOf(const SportTeam& team, Guid memberId) {
    return BodyDataUtils::GetEntityBodyData(team.GetMemberEntity(memberId));
}

// The player's rivals are always of the player's own generation. Nothing is drawn, as this may come after the save.
void UpdateMemberAgeAndHeight(Athlete& athlete) {
    BodyData& body = athlete.GetBodyData();
    athlete.age = Life().age;
    // The height is set for the new age before the weight, which is worked out from the same body.
    body.HandleInitHeight(athlete.age);
    body.SetWeight(BodyDataUtils::CalcWeightForAge(body, athlete.age, body.GetBaseWeightVal()));
}

}  // namespace

double CalcMemberPositionStrength(SportTeam& team, Guid memberId, std::optional<SportPosition> position) {
    const SportPosition own = team.GetMemberPosition(memberId);
    // This must come before the entity is used: a stranger or an empty id has no Athlete to
    // dereference below.
    if (own == SportPosition::NONE) return 0;
    if (!team.IsPlayerTeam()) UpdateMemberAgeAndHeight(*team.GetMemberEntity(memberId));
    // The modifiers are read a few lines down, so a new injury or a new captain has to be entered
    // first.
    UpdateMemberModifiers(team, memberId);

    OtherSkills& trained = SkillsOf(team, memberId);
    // A copy, so that the modifiers count for this one rating and don't pile up in the trained
    // skills.
    SportSkillMap skills = trained.GetSportSkillsMap();
    AddModifiersToSportSkillMap(skills, trained.GetSportModifiers(team.sportType));
    return CalcPositionStrength(skills, position.value_or(own), team.sportType);
}

double CalcPositionStrength(SportTeam& team, SportPosition position) {
    return CalcMemberPositionStrength(team, GetValue(team.mainRosterMap, position));
}

// The given position applies to the first member alone, and the second is measured at their own.
// Equal strength gives false.
bool IsMemberStrongerThan(SportTeam& team, Guid member1Id, Guid member2Id, std::optional<SportPosition> position1) {
    const double first = CalcMemberPositionStrength(team, member1Id, position1);
    return first > CalcMemberPositionStrength(team, member2Id);
}

SportSkillMap GetMemberEffectiveSkillMap(const SportTeam& team, Guid memberId) {
    return SkillsOf(team, memberId).GetEffectiveSportSkillsMap();
}

SportModifierMap GetMemberModifiers(const SportTeam& team, Guid memberId) {
    if (!team.GetMembership(memberId)) return {};
    // A copy again: old age is added to what is returned and never reaches the stored map.
    SportModifierMap modifiers = SkillsOf(team, memberId).GetSportModifiers(team.sportType);
    // Not kept with the others: in the end every athlete of the world would save it.
    if (const Athlete* athlete = team.GetMemberEntity(memberId); (athlete ? athlete->age : Life().age) >= FIRST_OLD_AGE)
        modifiers[SportModifierType::OLD_AGE] = std::make_shared<SportModifier>(SportModifierType::OLD_AGE);
    return modifiers;
}

void UpdateMemberModifiers(SportTeam& team, Guid memberId) {
    if (!team.GetMembership(memberId)) return;
    Athlete* athlete = team.GetMemberEntity(memberId);
    SportModifierMap& modifiers = SkillsOf(team, memberId).GetSportModifiers(team.sportType);
    // Brings one modifier in line with the facts: erased when it no longer holds, replaced when
    // its amount differs, and otherwise left as the same object. Repeated calls therefore change
    // nothing.
    const auto keep = [&](SportModifierType type, bool holds, int amount) {
        if (!holds) modifiers.erase(type);
        else if (GetModifierAmount(modifiers, type) != amount)
            modifiers[type] = std::make_shared<ArbitrarySportModifier>(type, amount);
    };

    using enum SportModifierType;
    // A multiplier of 0.08 gives 8 and keeps the advantage, while -0.05 gives -5 and keeps the
    // disadvantage with its sign. At 0, as for each junior team, both are erased.
    const int heightPct = team.isJuniorTeam ? 0 : ToInt(GetSportHeightMulti(athlete) * 100);
    keep(HEIGHT_ADVANTAGE, heightPct > 0, heightPct);
    keep(HEIGHT_DISADVANTAGE, heightPct < 0, heightPct);
    keep(INJURED, IsMemberInjured(team, memberId), INJURY_AMOUNT);
    keep(TEAM_CAPTAIN, team.teamCaptainId == memberId, CAPTAIN_AMOUNT);
}

// A member of strength 80 gives {80, 0} in an offensive position, {0, 80} in a defensive one and
// {80, 80} in a balanced one.
TeamStrength CalcTeamPosStrength(SportPosition position, double memberStrength) {
    const SportPositionType type = GetStaticData(position).positionType;
    return {type == DEFENSIVE ? 0 : memberStrength, type == OFFENSIVE ? 0 : memberStrength};
}

TeamStrength CalcRosterStrength(SportTeam& team, const RosterMap& rosterMap) {
    TeamStrength sum, places;
    for (const auto& [position, id] : rosterMap) {
        // Strength 1 turns the share into a count of places. With an offensive 80, a balanced 60
        // and a defensive 70, offense is (80 + 60) / 2 = 70 and defense is (60 + 70) / 2 = 65. An
        // entry whose member rates 0 still counts as a place and pulls the mean down.
        const TeamStrength share = CalcTeamPosStrength(position, 1);
        const double strength = CalcMemberPositionStrength(team, id);
        sum = {sum.offense + share.offense * strength, sum.defense + share.defense * strength};
        places = {places.offense + share.offense, places.defense + share.defense};
    }
    // The lower bound of 1 keeps a side without any position at 0 instead of dividing by zero.
    return {sum.offense / std::max(places.offense, 1.0), sum.defense / std::max(places.defense, 1.0)};
}

void UpdateCachedRosterStrength(SportTeam& team) {
    team.cachedRosterStrength = CalcRosterStrength(team, team.mainRosterMap);
}

// A mean of positions that each go up to 99.
TeamStrength GetMaxTeamStrength(SportType) { return {MAX_SPORT_SKILL_LEVEL, MAX_SPORT_SKILL_LEVEL}; }

double GetTeamTotalStrength(SportTeam& team) {
    double total = 0;
    for (const auto& [position, id] : team.mainRosterMap) {
        const TeamStrength strength = CalcTeamPosStrength(position, CalcMemberPositionStrength(team, id));
        // A balanced position counts on both sides: an offensive 80 and a balanced 60 make 80 +
        // 120 = 200.
        total += strength.offense + strength.defense;
    }
    return total;
}

void UpdateTeamType(SportTeam& team) {
    double attack = 0, defense = 0;
    for (const auto& [position, id] : team.mainRosterMap) {
        const SportPositionType type = GetStaticData(position).positionType;
        // Balanced positions would add the same to both sides, so they are left out of the
        // comparison.
        if (type != BALANCED) (type == OFFENSIVE ? attack : defense) += CalcMemberPositionStrength(team, id);
    }
    const auto [weaker, stronger] = std::minmax(attack, defense);
    const bool isLopsided = PercentageDifference(weaker, stronger, 100, true) >= TEAM_BALANCED_TYPE_THRESHOLD_PCT;
    // With nobody of any strength on either side there is nothing to lean towards, so the team is
    // balanced.
    team.positionType = !isLopsided || stronger == 0 ? BALANCED : attack > defense ? OFFENSIVE : DEFENSIVE;
}

bool StrongerOrEqual(SportPositionType type1, SportPositionType type2) {
    const SportPositionType beaten = type1 == OFFENSIVE ? BALANCED : type1 == BALANCED ? DEFENSIVE : OFFENSIVE;
    return type2 == type1 || type2 == beaten;
}

int GetMemberAvgPositionCondition(const SportTeam& team, Guid memberId, std::optional<SportPosition> position) {
    if (!team.GetMembership(memberId)) return 0;
    return GetAverageConditionForPosition(position.value_or(team.GetMemberPosition(memberId)), BodyOf(team, memberId));
}

int GetMainRosterCondition(const SportTeam& team) {
    int sum = 0;
    for (const auto& [position, id] : team.mainRosterMap) sum += GetMemberAvgPositionCondition(team, id);
    // Whole-number division: 80 and 75 over a count of two make 77. An empty roster gives 0.
    return sum / std::max(team.GetMainRosterCount(), 1);
}

bool IsMemberInjured(const SportTeam& team, Guid memberId) {
    return BodyOf(team, memberId).HasInjury(GetAffectedBodyPartTypesForPosition(team.GetMemberPosition(memberId)));
}

bool NeedsRest(const SportTeam& team, Guid memberId) {
    constexpr int WORN_BELOW = 50;
    // The membership is asked first because a stranger's condition is 0, which would otherwise
    // pass for worn out. A condition of exactly 50 needs no rest.
    return team.GetMembership(memberId) &&
           (IsMemberInjured(team, memberId) || GetMemberAvgPositionCondition(team, memberId) < WORN_BELOW);
}

void HandleMemberBodyConditionChange(SportTeam& team, Guid memberId, int change, bool showModal,
                                     double customInjuryChance) {
    const auto parts = GetAffectedBodyPartTypesForPosition(team.GetMemberPosition(memberId));
    // A random part is drawn below, which needs a list that isn't empty.
    if (parts.empty()) return;
    const SportModifierMap& modifiers = SkillsOf(team, memberId).GetSportModifiers(team.sportType);
    for (const auto type : {SportModifierType::BRITTLE_BONES, SportModifierType::DURABLE})
        if (change < 0) change = RoundToInt(MultFromPct(GetModifierAmount(modifiers, type)) * change);
    BodyDataUtils::HandleEntityBodyChange(team.GetMemberEntity(memberId), {GetRandomFromList(parts)}, change, showModal,
                                          customInjuryChance);
}

}  // namespace SportsUtils
