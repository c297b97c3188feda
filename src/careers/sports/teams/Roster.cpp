/*
 * Decides who belongs to a team, who starts, who sits on the bench and who wears which number. A
 * member's own record, mainRosterMap, benchMap and jerseyNumMap tell the same story from different
 * sides, so a change to one has to reach the others. AddMember and RemoveMember change the
 * membership, while AssignToMainRoster and SendMemberToBench move people who are already in.
 * AdjustTeamRoster closes what gaps remain, first from the bench and then with generated athletes.
 */
#include "careers/sports/teams/Roster.h"

#include "careers/sports/SportAchievements.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "core/GameData.h"
#include "life/character/traits/TraitUtils.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr IntRange SYNERGY_WITH_A_NEW_PLAYER = {0, 29};

const std::vector<SportPosition>& PositionsOf(const SportTeam& team) {
    return GetTeamSportData(team.sportType).positionsList;
}

// Gives the member's own record for changing, whether athlete or player. A stranger's id throws,
// so most callers ask here before they touch a map.
SportsTeamData& PlaceOf(SportTeam& team, Guid memberId) {
    SportsTeamData* place = team.GetMembership(memberId);
    if (!place) throw std::invalid_argument("That is no member of " + team.name);
    return *place;
}

std::vector<Guid> ReservesAt(const SportTeam& team, SportPosition position) {
    std::vector<Guid> reserves;
    for (const auto& [id, theirs] : team.benchMap)
        if (theirs == position) reserves.push_back(id);
    return reserves;
}

// Leaves the position in the map with an empty id. It looks up the member's recorded position, so
// it has to run before that changes. For somebody who doesn't start there, nothing happens.
void Vacate(SportTeam& team, Guid memberId) {
    const SportPosition position = team.GetMemberPosition(memberId);
    if (GetValue(team.mainRosterMap, position) == memberId) team.mainRosterMap[position] = {};
}

// Where no position has two reserves, the team grows beyond its size.
void MakeRoomOnTheBench(SportTeam& team) {
    // With two reserves at one position and one at another, only the first position is crowded,
    // and one of its two has to go.
    std::vector<SportPosition> crowded;
    for (const auto& [position, count] : GetBenchPositionCount(team))
        if (count > 1) crowded.push_back(position);
    if (crowded.empty()) return;
    const std::vector<Guid> reserves = ReservesAt(team, GetRandomFromList(crowded));
    // There are at least two reserves here and the player can be just one of them, so the search
    // finds an athlete.
    const Guid leaver = *std::ranges::find_if_not(reserves, SportTeam::IsPlayerId);
    // Needs the athlete, whom the team can no longer look up once RemoveMember has run.
    LeaveSalaryToSuccessor(team, *team.GetMemberEntity(leaver));
    RemoveMember(team, leaver);
}

// The position must be set by now, since the usual number depends on it. The number is written
// both to the record and to the map.
void AssignRandomJerseyNumber(SportTeam& team, Guid memberId) {
    SportsTeamData& place = PlaceOf(team, memberId);
    place.jerseyNum = GetAvailableJerseyNum(team, place.position);
    team.jerseyNumMap[place.jerseyNum] = memberId;
}

void FillGap(SportTeam& team, SportPosition position, int tier, bool shouldBench) {
    const auto newcomer = GenerateAthleteForTeam(team, position, tier);
    AddMember(team, newcomer, position, shouldBench);
    PayNewcomer(team, *newcomer);
}

}  // namespace

// A null athlete means the player. Somebody who is a member already is refused before anything
// changes.
void AddMember(SportTeam& team, std::shared_ptr<Athlete> athlete, SportPosition position, bool shouldBench) {
    const Guid id = athlete ? athlete->id : Life().id;
    if (team.GetMembership(id)) throw std::invalid_argument("That is a member of " + team.name + " already");
    // Places in the line-up belong to real positions, so FLEX is swapped for a random one of the
    // sport's list.
    if (position == SportPosition::FLEX) position = GetRandomFromList(PositionsOf(team));

    // Membership comes first, because PlaceOf below throws for anybody who isn't a member yet.
    if (athlete) {
        team.allTeamMembersMap[id] = athlete;
    } else {
        team.playerData.emplace(PlayerSportTeamData()).joinAge = Life().age;
        team.teamSynergy = RandomRangeInclusive(SYNERGY_WITH_A_NEW_PLAYER);
    }
    SportsTeamData& place = PlaceOf(team, id);
    place.sportType = team.sportType;
    place.sportTeamId = team.id;
    place.position = position;

    // Whoever has to sit down for a new starter takes a place on the bench, too.
    const bool needsSeat = shouldBench || !GetValue(team.mainRosterMap, position).IsEmpty();
    // The newcomer isn't in benchMap yet, so he can't be picked as the one who leaves.
    if (needsSeat && team.NumSpotsLeft() < 1) MakeRoomOnTheBench(team);
    if (shouldBench) team.benchMap[id] = position;
    else AssignToMainRoster(team, id);
    // Follows the making of room, so the number of a reserve who has just left is free again.
    AssignRandomJerseyNumber(team, id);
}

void RemoveMember(SportTeam& team, Guid memberId) {
    const SportsTeamData& place = PlaceOf(team, memberId);
    // Copied, because the record may be gone once the membership is erased below.
    const SportPosition position = place.position;
    team.jerseyNumMap.erase(place.jerseyNum);
    team.benchMap.erase(memberId);

    if (GetValue(team.mainRosterMap, position) == memberId) {
        // The place is erased before a reserve moves up; otherwise AssignToMainRoster would find
        // the leaver there and send him to the bench. Without a reserve the place stays open until
        // AdjustTeamRoster or another caller fills it.
        team.mainRosterMap.erase(position);
        if (const auto reserves = ReservesAt(team, position); !reserves.empty()) AssignToMainRoster(team, reserves[0]);
    }
    team.allTeamMembersMap.erase(memberId);
    if (team.IsPlayerId(memberId)) {
        team.playerData.reset();
        team.upcomingMatchList.clear();
    }
    // Chosen at the end, so that a reserve who has just moved up can become captain and the leaver
    // can't.
    if (team.teamCaptainId == memberId) SelectTeamCaptain(team);
}

// Makes the athlete but doesn't add him. A team without a league draws from the best league of its
// sport. A negative tier becomes 0, as when FillBenchMembers asks for one below tier 0.
std::shared_ptr<Athlete> GenerateAthleteForTeam(const SportTeam& team, SportPosition position, int tier) {
    const bool isNational = team.sportLeagueType == SportLeagueType::NONE;
    return GenerateAthleteForPosition(team.sportType, team.id, position, std::max(0, tier), team.isJuniorTeam,
                                      isNational ? GetBestSportLeague(team.sportType) : team.sportLeagueType);
}

// Reserves are a tier below the team: tier 3 gets athletes of tier 2. Their positions are random,
// so some may get several and others none.
void FillBenchMembers(SportTeam& team) {
    for (int left = team.NumSpotsLeft(); left > 0; left--)
        FillGap(team, GetRandomFromList(PositionsOf(team)), team.tier - 1, true);
}

// Starters come first, because moving a reserve up can empty his position on the bench. The second
// loop then sees which positions have no reserve left.
void AdjustTeamRoster(SportTeam& team) {
    for (const SportPosition position : PositionsOf(team))
        if (GetValue(team.mainRosterMap, position).IsEmpty() && !AssignRandomBenchMemberToMain(team, position))
            FillGap(team, position, team.tier, false);

    if (team.NumSpotsLeft() < 1) return;
    for (const SportPosition position : PositionsOf(team))
        if (ReservesAt(team, position).empty()) FillGap(team, position, team.tier, true);
}

// The starting place stays empty afterwards, and filling it is up to the caller. Somebody already
// on the bench stays as he is.
void SendMemberToBench(SportTeam& team, Guid memberId) {
    if (team.benchMap.contains(memberId)) return;
    const SportPosition position = PlaceOf(team, memberId).position;
    Vacate(team, memberId);
    team.benchMap[memberId] = position;
}

void AssignToMainRoster(SportTeam& team, Guid memberId, std::optional<SportPosition> position) {
    SportsTeamData& place = PlaceOf(team, memberId);
    // Has to run before the new position is recorded, or the old place would keep his id. It also
    // means that a member who already starts there isn't found as his own holder and benched.
    Vacate(team, memberId);
    place.position = position.value_or(place.position);
    // The holder keeps his position and becomes a reserve for it. If a guard moves to center, the
    // old center sits down as a center and the guard's place is left empty.
    if (const Guid holder = GetValue(team.mainRosterMap, place.position); !holder.IsEmpty())
        SendMemberToBench(team, holder);
    team.benchMap.erase(memberId);
    team.mainRosterMap[place.position] = memberId;
    // A nation lines up whom it hasn't asked yet.
    if (SportTeam::IsPlayerId(memberId) && team.sportLeagueType != SportLeagueType::NONE)
        HandleStarterAchievement(team);
}

void PutPlayerInMainRoster(SportTeam& team) { AssignToMainRoster(team, Life().id); }

// Gives the player's place to the first athlete recorded at the same position, and
// AssignToMainRoster benches the player. With no such athlete the player goes on starting.
void ReplacePlayerFromMainRoster(SportTeam& team) {
    if (team.IsPlayerBenched()) return;
    for (const auto& [id, athlete] : team.allTeamMembersMap)
        if (athlete->sportsData.position == team.GetPlayerPosition()) return AssignToMainRoster(team, id);
}

// An empty id means that nobody sits on the bench for this position; then nothing changes and the
// result is empty.
std::optional<Guid> AssignRandomBenchMemberToMain(SportTeam& team, SportPosition position) {
    const Guid reserve = GetRandomFromList(ReservesAt(team, position));
    if (reserve.IsEmpty()) return {};
    AssignToMainRoster(team, reserve);
    return reserve;
}

// The result names whoever took over the old starting place, or is empty if nobody did. For a
// reserve just the record and the bench entry change, since no starting place is involved.
std::optional<Guid> ChangeMemberPosition(SportTeam& team, Guid memberId, SportPosition newPosition) {
    const SportPosition oldPosition = PlaceOf(team, memberId).position;
    if (newPosition == oldPosition) return {};
    if (team.benchMap.contains(memberId)) {
        team.benchMap[memberId] = PlaceOf(team, memberId).position = newPosition;
        return {};
    }
    // Read before the move, which overwrites this place.
    const Guid holder = GetValue(team.mainRosterMap, newPosition);
    AssignToMainRoster(team, memberId, newPosition);
    if (const auto reserve = AssignRandomBenchMemberToMain(team, oldPosition)) return reserve;
    // A full team has no room for somebody new, so the two change places.
    if (holder.IsEmpty() || team.NumSpotsLeft() >= 0) return {};
    AssignToMainRoster(team, holder, oldPosition);
    return holder;
}

// The starter with the highest leadership level wins, and on a tie the one found first. The player
// and empty places count as -1, which never beats the initial -1, so without an athlete in the
// line-up there is no captain.
void SelectTeamCaptain(SportTeam& team) {
    team.teamCaptainId = {};
    int best = -1;
    for (const auto& [position, id] : team.mainRosterMap) {
        Athlete* athlete = team.GetMemberEntity(id);
        const int leadership = athlete ? TraitUtils::GetTraitLevel(athlete->GetTraits()[Trait::LEADERSHIP]) : -1;
        if (leadership <= best) continue;
        best = leadership;
        team.teamCaptainId = id;
    }
}

void SetJerseyNumber(SportTeam& team, Guid memberId, int newJerseyNum) {
    SportsTeamData& place = PlaceOf(team, memberId);
    // The member's own present number counts as taken, too. The check comes before any change, so
    // a refusal leaves the old number in place.
    if (team.jerseyNumMap.contains(newJerseyNum)) throw std::invalid_argument("That number is taken");
    // Stores the new number in the record and frees the old one in the map in a single step.
    team.jerseyNumMap.erase(std::exchange(place.jerseyNum, newJerseyNum));
    team.jerseyNumMap[newJerseyNum] = memberId;
}

int GetAvailableJerseyNum(const SportTeam& team, SportPosition position) {
    if (const int usual = team.GenJerseyNum(position); !team.jerseyNumMap.contains(usual)) return usual;
    std::vector<int> unworn;
    for (int number = JERSEY_NUMBERS.min; number < JERSEY_NUMBERS.max; number++)
        if (!team.jerseyNumMap.contains(number)) unworn.push_back(number);
    return GetRandomFromList(unworn);
}

// Compares full names instead of ids, and only among famous members, so a namesake who isn't
// famous doesn't count.
bool HasStar(const SportTeam& team, const Athlete& star) {
    return star.isFamous && std::ranges::any_of(team.allTeamMembersMap, [&](const auto& member) {
               return member.second->isFamous && member.second->GetFullName() == star.GetFullName();
           });
}

// Positions without a reserve have no entry, so a count is at least 1.
OrderedMap<SportPosition, int> GetBenchPositionCount(const SportTeam& team) {
    OrderedMap<SportPosition, int> counts;
    for (const auto& [id, position] : team.benchMap) counts[position]++;
    return counts;
}

Guid GetRandomMemberIdForPositionTypes(const SportTeam& team, const RosterMap& rosterMap,
                                       const std::optional<std::vector<SportPositionType>>& positionTypes,
                                       std::vector<SportPosition> excludedPositions) {
    // Positions that are empty in the given line-up are ruled out as well, so the draw isn't spent
    // on a place where nobody stands. The list is the function's own copy, and the caller's stays
    // unchanged.
    for (const SportPosition position : PositionsOf(team))
        if (GetValue(rosterMap, position).IsEmpty()) excludedPositions.push_back(position);
    return GetValue(rosterMap, GetRandomPositionForType(team.sportType, positionTypes, excludedPositions));
}

}  // namespace SportsUtils
