// Who is in a team, where they play and what number they wear. Only these functions change that, and each leaves every
// member either a starter at their own position or on the bench, with a number of their own.
// They don't refresh the team's strength: call UpdateCachedRosterStrength when the changes are done.
#pragma once
#include "careers/sports/teams/SportTeam.h"

namespace SportsUtils {

inline constexpr IntRange JERSEY_NUMBERS = {0, 99};

// Null is the player, who comes by Membership.h. FLEX is any position. Whoever started there goes to the bench, and a
// full team lets go of a reserve of whom it has two.
void AddMember(SportTeam& team, std::shared_ptr<Athlete> athlete, SportPosition position, bool shouldBench);
// The first on the bench who plays their position takes their place, and a new captain is chosen if need be.
void RemoveMember(SportTeam& team, Guid memberId);
// A new athlete who fits the team. It doesn't add them.
std::shared_ptr<Athlete> GenerateAthleteForTeam(const SportTeam& team, SportPosition position, int tier);
// Adds athletes a tier weaker than the team, until it is full.
void FillBenchMembers(SportTeam& team);
// Fills every open position, and while there is room gives each a reserve.
void AdjustTeamRoster(SportTeam& team);

// Their position stays vacant.
void SendMemberToBench(SportTeam& team, Guid memberId);
// At their own position, unless another is given. Here alone the player becomes a starter, which is an achievement.
void AssignToMainRoster(SportTeam& team, Guid memberId, std::optional<SportPosition> position = {});
void PutPlayerInMainRoster(SportTeam& team);
// Nothing happens when nobody else plays the player's position.
void ReplacePlayerFromMainRoster(SportTeam& team);
// Who it was, if the bench has anybody for that position.
std::optional<Guid> AssignRandomBenchMemberToMain(SportTeam& team, SportPosition position);
// A reserve stays one. A starter benches whoever played there, and the result is who took the old place: a reserve, or
// in a full team without one for it, the one who had to go.
std::optional<Guid> ChangeMemberPosition(SportTeam& team, Guid memberId, SportPosition newPosition);

// The starter with the most leadership, other than the player.
void SelectTeamCaptain(SportTeam& team);
// Throws for a number that is taken.
void SetJerseyNumber(SportTeam& team, Guid memberId, int newJerseyNum);
int GetAvailableJerseyNum(const SportTeam& team, SportPosition position);

// Two clubs may have the same star, but no team has one twice.
bool HasStar(const SportTeam& team, const Athlete& star);
OrderedMap<SportPosition, int> GetBenchPositionCount(const SportTeam& team);
// The empty id when nobody of that line-up plays such a position.
Guid GetRandomMemberIdForPositionTypes(const SportTeam& team, const RosterMap& rosterMap,
                                       const std::optional<std::vector<SportPositionType>>& positionTypes,
                                       std::vector<SportPosition> excludedPositions = {});

}  // namespace SportsUtils
