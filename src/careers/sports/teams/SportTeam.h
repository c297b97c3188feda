// One team, and what can be asked about who is in it. Members go by their ids, and the player by the life's: the
// player is never in allTeamMembersMap, so where a person is wanted, null stands for them.
//
// What changes a team stands beside this file: Roster.h, TeamStrength.h, TeamRecords.h, Tryouts.h and Membership.h.
#pragma once
#include "careers/sports/athletes/Athlete.h"
#include "careers/sports/coach/BudgetTiers.h"
#include "careers/sports/coach/CoachData.h"
#include "careers/sports/modifiers/SportTeamModifier.h"
#include "careers/sports/stats/MatchHistory.h"
#include "careers/sports/stats/MatchRecord.h"
#include "util/Color.h"

struct ProSportTeamContract;
struct ProTeamCoachContract;
struct SportCoach;
struct SportTeamMatchData;
struct SportTeamSponsorOffer;

// Who starts at each position. The empty id leaves it vacant.
using RosterMap = OrderedMap<SportPosition, Guid>;
using BenchMap = OrderedMap<Guid, SportPosition>;

struct TeamStrength {
    bool operator==(const TeamStrength&) const = default;

    double offense = 0, defense = 0;
    FIELDS(offense, defense)
};

// The player's totals with one team.
struct SportTeamPlayerStats {
    double points = 0;
    int matchesPlayed = 0, wins = 0;
    FIELDS(points, matchesPlayed, wins)
};

struct SportTeam {
    static constexpr int NO_PRO_TEAM_ROW = -1;

    // It has a colour, a coach and a synergy, but no members. Without a short name it takes its initials.
    static std::shared_ptr<SportTeam> Create(SportType sport, int tier, std::string name, bool isJuniorTeam,
                                             SportLeagueType league, std::string shortFormName = {});
    virtual ~SportTeam() = default;
    // It may be taken.
    virtual int GenJerseyNum(SportPosition position) const = 0;

    // In bold, as it stands in a sentence: "the Bahamas".
    std::string GetDisplayName(bool shortForm = false, bool colored = false) const;
    // At the head of one: "The Bahamas".
    std::string GetOpeningName(bool colored = false) const;
    // A flag for a national team, and nothing for amateurs.
    std::string GetProTeamIcon() const;
    bool IsPro() const;
    bool IsPlayerTeam() const { return playerData || playerIsCoach; }
    static bool IsPlayerId(Guid memberId);

    // Null for the player, and for a stranger.
    Athlete* GetMemberEntity(Guid memberId) const;
    // Their place in this team. Null for a stranger.
    SportsTeamData* GetMembership(Guid memberId);
    const SportsTeamData* GetMembership(Guid memberId) const;
    SportPosition GetMemberPosition(Guid memberId) const;
    SportPosition GetPlayerPosition() const { return playerData ? playerData->position : SportPosition::NONE; }
    int GetMemberJerseyNum(Guid memberId) const;
    bool IsMemberInMainRoster(Guid memberId) const;
    bool IsPlayerCaptain() const { return IsPlayerId(teamCaptainId); }
    bool IsPlayerBenched() const;
    std::string GetMemberName(Guid memberId) const;
    // "A. Obi [PG]"
    std::string GetMemberNameWithPosition(Guid memberId, bool colored) const;

    // A vacant position counts as a member.
    int GetMemberCount() const { return int(mainRosterMap.size() + benchMap.size()); }
    int GetMaxMemberCount() const;
    int GetMaxRosterCount() const;
    int GetMainRosterCount() const;
    int GetBenchCount() const { return int(benchMap.size()); }
    int NumSpotsLeft() const { return GetMaxMemberCount() - GetMemberCount(); }

    // Null while the player coaches.
    SportCoach* GetCoach() const { return playerIsCoach ? nullptr : coach.get(); }
    std::string GetCoachName() const;
    int GetCoachCloseness() const;
    // These two return what really changed.
    int ChangeCoachCloseness(int change);
    int ChangeTeamSynergy(int change);

    Guid id;
    std::string name, shortFormName;
    Color teamColor;
    SportType sportType = SportType::BASKETBALL;
    SportLeagueType sportLeagueType = SportLeagueType::NONE;
    int tier = 0;  // 0 to 2, shown as one to three stars.
    bool isJuniorTeam = false;
    int countryID = 0, proTeamDBDataID = NO_PRO_TEAM_ROW;

    // Who is in it
    OrderedMap<Guid, std::shared_ptr<Athlete>> allTeamMembersMap;
    std::optional<PlayerSportTeamData> playerData;
    RosterMap mainRosterMap;
    BenchMap benchMap;
    OrderedMap<int, Guid> jerseyNumMap;
    Guid teamCaptainId;
    std::shared_ptr<SportCoach> coach;

    // How it plays
    SportPositionType positionType = SportPositionType::BALANCED;
    TeamStrength cachedRosterStrength;
    int teamSynergy = 0;
    SportTeamModifierMap sportTeamModifiers;
    int mostRecentHealedAmount = 0;

    // Getting in
    SportSkillMap minSkillReqDict;
    bool didTryoutThisYear = false;
    std::shared_ptr<ProSportTeamContract> contractData;  // Offered, or signed.
    int coachLevelReq = 0;
    std::shared_ptr<ProTeamCoachContract> proTeamCoachContract;

    // When the player is its coach
    bool playerIsCoach = false;
    CoachSportTeamData coachSportTeamData;
    double baseBudget = 0, sponsorSlotSpentBudget = 0;
    int expandedSlots = 0;
    std::vector<double> vacantSalaries;  // Of those who had to leave. Their successors take them over.
    OrderedMap<Guid, std::shared_ptr<SportTeamSponsorOffer>> sponsorDealData;  // By sponsor.
    std::optional<SportTeamBudgetAllocation> sportTeamBudgetAllocationData;

    // Its matches. Only the player's teams have a schedule.
    std::vector<std::shared_ptr<SportTeamMatchData>> upcomingMatchList;
    std::vector<SportTeamMatchHistoryData> newMatchHistoryList;
    std::vector<std::shared_ptr<SportTeamMatchData>> matchHistoryList;  // As older saves have it.
    MatchRecord seasonMatchRecord;
    std::optional<MatchRecord> allTimeMatchRecord;
    SportTeamPlayerStats sportTeamPlayerStats;
    int skippedMatchesThisYear = 0, totalMatchesCompletedThisYear = 0;

    FIELDS(id, name, shortFormName, teamColor, sportType, sportLeagueType, tier, isJuniorTeam, countryID,
           proTeamDBDataID, allTeamMembersMap, playerData, mainRosterMap, benchMap, jerseyNumMap, teamCaptainId, coach,
           positionType, cachedRosterStrength, teamSynergy, sportTeamModifiers, mostRecentHealedAmount, minSkillReqDict,
           didTryoutThisYear, contractData, coachLevelReq, proTeamCoachContract, playerIsCoach, coachSportTeamData,
           baseBudget, sponsorSlotSpentBudget, expandedSlots, vacantSalaries, sponsorDealData,
           sportTeamBudgetAllocationData, upcomingMatchList, newMatchHistoryList, matchHistoryList, seasonMatchRecord,
           allTimeMatchRecord, sportTeamPlayerStats, skippedMatchesThisYear, totalMatchesCompletedThisYear)
};

struct BasketballTeam : SportTeam {
    int GenJerseyNum(SportPosition position) const override;
    DERIVED_FIELDS(SportTeam)
};

struct SoccerTeam : SportTeam {
    int GenJerseyNum(SportPosition position) const override;
    DERIVED_FIELDS(SportTeam)
};

using TeamPtr = std::shared_ptr<SportTeam>;
using TeamsById = OrderedMap<Guid, TeamPtr>;
