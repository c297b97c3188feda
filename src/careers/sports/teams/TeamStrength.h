// How strong and how fit a team and its members are. Measuring a member also brings their modifiers up to date, and in
// a team that isn't the player's makes them as old as the player.
#pragma once
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/teams/SportTeam.h"
#include "life/character/body/BodyDataUtils.h"

namespace SportsUtils {

// 0 for a stranger, and for a vacant position. At their own position, unless another is given.
double CalcMemberPositionStrength(SportTeam& team, Guid memberId, std::optional<SportPosition> position = {});
double CalcPositionStrength(SportTeam& team, SportPosition position);
bool IsMemberStrongerThan(SportTeam& team, Guid member1Id, Guid member2Id, std::optional<SportPosition> position1 = {});
SportSkillMap GetMemberEffectiveSkillMap(const SportTeam& team, Guid memberId);
// None for a stranger.
SportModifierMap GetMemberModifiers(const SportTeam& team, Guid memberId);
// Height, injury, old age and captaincy.
void UpdateMemberModifiers(SportTeam& team, Guid memberId);

// What a member of that strength gives to each side of play.
TeamStrength CalcTeamPosStrength(SportPosition position, double memberStrength);
// The mean over the positions of each side.
TeamStrength CalcRosterStrength(SportTeam& team, const RosterMap& rosterMap);
// Of the starters, for the team's card.
void UpdateCachedRosterStrength(SportTeam& team);
TeamStrength GetMaxTeamStrength(SportType sport);
// The one number by which two teams are compared.
double GetTeamTotalStrength(SportTeam& team);

void UpdateTeamType(SportTeam& team);
// Offensive beats balanced, which beats defensive, which beats offensive.
bool StrongerOrEqual(SportPositionType type1, SportPositionType type2);

// In percent, of the body parts that the position uses: their own, unless another is given.
int GetMemberAvgPositionCondition(const SportTeam& team, Guid memberId, std::optional<SportPosition> position = {});
int GetMainRosterCondition(const SportTeam& team);
bool IsMemberInjured(const SportTeam& team, Guid memberId);
// Injured, or at less than half of their condition.
bool NeedsRest(const SportTeam& team, Guid memberId);
// To one of the parts that their position uses.
void HandleMemberBodyConditionChange(SportTeam& team, Guid memberId, int change, bool showModal,
                                     double customInjuryChance = BodyDataUtils::DEFAULT_INJURY_CHANCE);

}  // namespace SportsUtils
