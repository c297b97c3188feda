/*
 * Turns team members into rows ready for display. GenTeamMemberDataList takes ids from a line-up
 * and a bench, puts them in order and has GenerateMemberListData make the rows, which asks
 * GetMemberAvatar for the face. A member without an Athlete is taken for the player, whose details
 * come from the current Life(), so an id must belong to the team.
 */
#include "careers/sports/teams/MemberRows.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/GameData.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/fame/FameUtils.h"
#include "util/ZtUtils/Collections.h"

namespace SportsUtils {

using Row = SportTeamMemberListData;

AvatarData GetMemberAvatar(const SportTeam& team, Guid memberId) {
    const Athlete* athlete = team.GetMemberEntity(memberId);
    const auto& face = athlete ? athlete->avatarData : Life().avatarData;
    // Aging and whitening change this copy, so the stored face stays as it is. The player's face
    // goes through neither step.
    AvatarData avatar = face ? *face : AvatarData();
    if (athlete) AvatarUtils::FitToAge(avatar, athlete->age, false);
    if (athlete && athlete->age >= AvatarUtils::AGE_WHITE_HAIR) AvatarUtils::WhitenHair(avatar);
    avatar.sportsJerseyData = {team.sportType, team.teamColor, std::to_string(team.GetMemberJerseyNum(memberId))};
    return avatar;
}

Row GenerateMemberListData(const TeamPtr& team, Guid memberId, const RosterMap& rosterMap,
                           const MemberRowOptions& options) {
    Row row;
    // Assigns just the options part of the row; its own fields are filled below.
    static_cast<MemberRowOptions&>(row) = options;
    row.id = memberId;
    row.team = team;
    row.athlete = ZtUtils::GetValue(team->allTeamMembersMap, memberId);
    row.isPlayer = !row.athlete;

    row.position = team->GetMemberPosition(memberId);
    row.positionStrength = CalcMemberPositionStrength(*team, memberId);
    // The divisor is at least 1, so a maximum of 0 can't cause a division by zero. A strength of
    // 30 with a maximum of 60 gives 50.
    row.positionStrengthPct =
        100 * row.positionStrength / std::max(1.0, GetMaxStrengthForPosition(team->sportType, row.position));
    row.positionCondition = GetMemberAvgPositionCondition(*team, memberId);
    row.jerseyNum = team->GetMemberJerseyNum(memberId);
    row.avatarData = GetMemberAvatar(*team, memberId);
    row.height = BodyDataUtils::GetEntityHeight(row.athlete.get());
    row.inMainRoster = ZtUtils::Contains(ZtUtils::GetValues(rosterMap), memberId);
    row.isCaptain = team->teamCaptainId == memberId;
    row.isInjured = IsMemberInjured(*team, memberId);
    row.modifiers = GetMemberModifiers(*team, memberId);

    // Has to return here, because the lines below dereference row.athlete, which is null for the
    // player. Salary stays 0 and tradeData empty, even in trade mode.
    if (row.isPlayer) {
        row.name = Life().GetFullName(false, options.shortenName) + " (You)";
        row.nickname = Life().GetSportData().nickname;
        row.fameLevel = FameUtils::GetCurrentFameLevel();
        return row;
    }
    row.name = row.athlete->GetFullName(false, options.shortenName);
    row.nickname = row.athlete->GetNickname();
    row.fameLevel = row.athlete->fame;
    row.salary = row.athlete->salary;
    if (options.tradeMode) row.tradeData = {team->id, row.salary, team->name, team->GetProTeamIcon()};
    return row;
}

std::vector<Row> GenTeamMemberDataList(const TeamPtr& team, const RosterMap& rosterMap, const BenchMap& benchMap,
                                       const MemberListOptions& options) {
    std::vector<Row> rows;
    const auto addGroup = [&](const std::vector<Guid>& members) {
        // Marks where this group begins, so that sorting the bench leaves the starters before it
        // alone.
        const auto first = std::ssize(rows);
        for (const Guid id : members) {
            const SportPosition position = team->GetMemberPosition(id);
            // Without a filter the position is compared with itself and passes. Ids that have no
            // membership get no row.
            if (team->GetMembership(id) && position == options.positionFilter.value_or(position))
                rows.push_back(GenerateMemberListData(team, id, rosterMap, options.rows));
        }
        // The captain's -1 comes before the 0, 1 and 2 of the positions, but only within his own
        // group. Equal keys keep the order of the map.
        std::ranges::stable_sort(rows.begin() + first, rows.end(), {}, [&](const Row& row) {
            return options.captainOnTop && row.isCaptain ? -1 : GetPositionSortId(row.position);
        });
    };
    if (options.showMainRoster) addGroup(ZtUtils::GetValues(rosterMap));
    if (options.showBench) addGroup(ZtUtils::GetKeys(benchMap));
    // Done after both groups are in, so a benched player rises above the starters, too. The others
    // keep their order.
    if (options.playerOnTop) std::ranges::stable_partition(rows, &Row::isPlayer);
    return rows;
}

int GetPositionSortId(SportPosition position) {
    const SportPositionType type = GetStaticData(position).positionType;
    return type == SportPositionType::OFFENSIVE ? 0 : type == SportPositionType::BALANCED ? 1 : 2;
}

}  // namespace SportsUtils
