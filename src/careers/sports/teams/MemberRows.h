// A team's members as a list shows them. A row is of the moment in which it was made.
#pragma once
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/teams/SportTeam.h"
#include "life/character/avatar/AvatarData.h"

#include <functional>

// Where an athlete who could be bought plays now.
struct AthleteTradeData {
    Guid teamGUID;
    double salary = 0;
    std::string teamName, teamIcon;
};

struct MemberRowOptions {
    bool actionsEnabled = false, shortenName = false, showChevron = false, tradeMode = false;
    std::function<void()> onMemberDataChanged = {};
};

struct SportTeamMemberListData : MemberRowOptions {
    Guid id;
    TeamPtr team;
    std::shared_ptr<Athlete> athlete;  // Null for the player.
    SportPosition position = SportPosition::NONE;
    std::string name, nickname;
    int jerseyNum = 0;
    AvatarData avatarData;  // In the team's jersey.
    double height = 0, fameLevel = 0, salary = 0;
    double positionStrength = 0, positionStrengthPct = 0;
    int positionCondition = 0;
    bool inMainRoster = false, isCaptain = false, isPlayer = false, isInjured = false;
    SportModifierMap modifiers;
    std::optional<AthleteTradeData> tradeData;
};

struct SportTeamTradeModalData {
    TeamPtr currTeamData;
    SportTeamMemberListData athleteToTradeData;
    std::vector<SportTeamMemberListData> tradablePlayersDataList;
};

struct MemberListOptions {
    bool showMainRoster = true, showBench = true, captainOnTop = true, playerOnTop = true;
    std::optional<SportPosition> positionFilter = {};
    MemberRowOptions rows = {};
};

namespace SportsUtils {

// A copy of their face as it is today, in the team's jersey.
AvatarData GetMemberAvatar(const SportTeam& team, Guid memberId);
// Of an athlete or of the player. The line-up may be the team's own or that of a match.
SportTeamMemberListData GenerateMemberListData(const TeamPtr& team, Guid memberId, const RosterMap& rosterMap,
                                               const MemberRowOptions& options = {});
// The starters and then the bench, each from the attack to the defense.
std::vector<SportTeamMemberListData> GenTeamMemberDataList(const TeamPtr& team, const RosterMap& rosterMap,
                                                           const BenchMap& benchMap,
                                                           const MemberListOptions& options = {});
int GetPositionSortId(SportPosition position);

}  // namespace SportsUtils
