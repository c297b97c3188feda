/*
 * Builds new teams and answers questions about a team's name, members, size and coach. Create
 * picks the concrete class by sport, and that class decides which jersey number is suggested. A
 * member is looked up by id, among the athletes first and then in playerData, and position and
 * number are read from whatever was found. The line-up and the bench are only read here, so a new
 * team has both empty.
 */
#include "careers/sports/teams/SportTeam.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/Roster.h"
#include "core/GameData.h"
#include "core/texts/PlaceNames.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
#include "util/StringUtils.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

// Stops short of 0 and 1, so a random team colour is never pure black or pure white.
constexpr DoubleRange COLOR_CHANNEL = {0.02, 0.9};
constexpr IntRange FIRST_SYNERGY = {25, 99};
constexpr int MAX_SYNERGY = 100;

using enum SportPosition;
// They wear 1 to 11.
const std::vector CLASSIC_LINE_UP = {GOALKEEPER, RIGHT_BACK,   LEFT_BACK,         CENTER_BACK, CENTER_BACK_2,
                                     SWEEPER,    RIGHT_WINGER, CENTER_MIDFIELDER, STRIKER,     ATTACKING_MIDFIELDER,
                                     LEFT_WINGER};
// Begins right after the classic 1 to 11, so a reserve's number can't take one that belongs to a
// starting position.
constexpr IntRange RESERVE_NUMBERS = {12, 26};

std::string InColorOfSide(const SportTeam& team, const std::string& text) {
    const ThemeDataClass& theme = Colors();
    return StringColor(text, team.IsPlayerTeam() ? theme.primaryColor : theme.negRedColor);
}

}  // namespace

TeamPtr SportTeam::Create(SportType sport, int tier, std::string name, bool isJuniorTeam, SportLeagueType league,
                          std::string shortFormName) {
    // The first branch is converted to TeamPtr because the two shared pointers have no common type
    // otherwise.
    const TeamPtr team =
        IsBasketball(sport) ? TeamPtr(std::make_shared<BasketballTeam>()) : std::make_shared<SoccerTeam>();
    team->id = Guid::NewGuid();
    team->sportType = sport;
    team->sportLeagueType = league;
    team->tier = tier;
    team->isJuniorTeam = isJuniorTeam;
    // Has to come before the name is moved away on the next line, as the abbreviation is made from
    // it.
    team->shortFormName = shortFormName.empty() ? StringUtils::GenerateTeamAbbreviation(name) : shortFormName;
    team->name = std::move(name);

    const auto channel = [] { return float(RandomRangeInclusive(COLOR_CHANNEL)); };
    team->teamColor = {channel(), channel(), channel(), 1};
    // Reads team->name, because the parameter was moved from above.
    team->coach = SportCoach::Create(sport, Bold(team->name), tier);
    team->teamSynergy = RandomRangeInclusive(FIRST_SYNERGY);
    return team;
}

int BasketballTeam::GenJerseyNum(SportPosition) const { return RandomRangeInclusive(JERSEY_NUMBERS); }

// The place in the classic line-up plus one: CENTER_BACK is fourth, at index 3, and gets 4. If
// somebody wears 4 already, the result is a random number from 12 to 26, which may be taken as
// well.
int SoccerTeam::GenJerseyNum(SportPosition position) const {
    const int classic = IndexOf(CLASSIC_LINE_UP, position) + 1;
    return jerseyNumMap.contains(classic) ? RandomRangeInclusive(RESERVE_NUMBERS) : classic;
}

std::string SportTeam::GetDisplayName(bool shortForm, bool colored) const {
    const std::string bold = Bold(shortForm ? shortFormName : WithArticle(name));
    return colored ? InColorOfSide(*this, bold) : bold;
}

std::string SportTeam::GetOpeningName(bool colored) const {
    // Matches only an article right behind the bold tag, so a "the" further on in the name stays
    // small. It depends on Bold wrapping the name directly, with any colour outside it.
    return ReplaceAll(GetDisplayName(false, colored), "<b>the ", "<b>The ");
}

std::string SportTeam::GetProTeamIcon() const {
    // The league is asked first: a team without one shows its flag whatever its database row is.
    if (sportLeagueType == SportLeagueType::NONE) return GetCountryFlagIconNameByCountryID(countryID);
    if (proTeamDBDataID == NO_PRO_TEAM_ROW) return "";
    // A team whose row a save names wrongly goes without a crest, as amateurs do.
    try {
        return DatabaseHelper::instance->GetProSportTeamDBData(proTeamDBDataID).icon;
    } catch (const std::out_of_range&) { return ""; }
}

bool SportTeam::IsPro() const { return !IsAmateurLeague(sportLeagueType); }
bool SportTeam::IsPlayerId(Guid memberId) { return memberId == Life().id; }

// The pointer is borrowed from the map's shared pointer, so don't keep it beyond the member's stay
// in the team.
Athlete* SportTeam::GetMemberEntity(Guid memberId) const {
    const auto member = allTeamMembersMap.find(memberId);
    return member == allTeamMembersMap.end() ? nullptr : member->second.get();
}

const SportsTeamData* SportTeam::GetMembership(Guid memberId) const {
    if (const Athlete* athlete = GetMemberEntity(memberId)) return &athlete->sportsData;
    // A player who only coaches has no playerData and gets null like a stranger. The pointer leads
    // into the optional itself and is void once that is reset.
    return playerData && IsPlayerId(memberId) ? &*playerData : nullptr;
}

SportsTeamData* SportTeam::GetMembership(Guid memberId) {
    // Without as_const this would call itself for ever. The const may be cast away since this
    // overload runs only on a team that isn't const.
    return const_cast<SportsTeamData*>(std::as_const(*this).GetMembership(memberId));
}

SportPosition SportTeam::GetMemberPosition(Guid memberId) const {
    const SportsTeamData* place = GetMembership(memberId);
    return place ? place->position : NONE;
}

// A stranger gives 0, which is also a number that can be worn, so 0 alone doesn't tell that
// somebody is missing.
int SportTeam::GetMemberJerseyNum(Guid memberId) const {
    const SportsTeamData* place = GetMembership(memberId);
    return place ? place->jerseyNum : 0;
}

bool SportTeam::IsMemberInMainRoster(Guid memberId) const {
    // The empty id marks a vacant position. Without the first test it would pass for a starter as
    // soon as one position is open.
    return !memberId.IsEmpty() && Contains(GetValues(mainRosterMap), memberId);
}

bool SportTeam::IsPlayerBenched() const { return benchMap.contains(Life().id); }

std::string SportTeam::GetMemberName(Guid memberId) const {
    if (const Athlete* athlete = GetMemberEntity(memberId))
        return athlete->GetNickname().empty() ? athlete->GetFullName(true) : athlete->GetNickname();
    if (!IsPlayerId(memberId)) return {};
    const std::string& nickname = Life().GetSportData().nickname;
    return nickname.empty() ? Bold("You") : nickname;
}

// Expects the id of a member or of the player, since whoever has no athlete here is called "You".
std::string SportTeam::GetMemberNameWithPosition(Guid memberId, bool colored) const {
    if (memberId.IsEmpty()) return {};
    const Athlete* athlete = GetMemberEntity(memberId);
    const std::string who = !athlete                         ? Bold("You")
                            : athlete->GetNickname().empty() ? athlete->GetFullName(false, true)
                                                             : athlete->GetNickname();
    const SportPosition position = GetMemberPosition(memberId);
    return fmt::format("{} [{}]", colored ? InColorOfSide(*this, who) : who,
                       StringColor(GetStaticData(position).shortenedName, GetSportPositionColor(position)));
}

int SportTeam::GetMaxMemberCount() const { return GetTeamSportData(sportType).maxTotalMemberCount; }
int SportTeam::GetMaxRosterCount() const { return GetTeamSportData(sportType).maxActiveRosterCount; }

// Counts filled positions only: with five positions of which two are vacant it gives 3, while
// GetMemberCount counts all five.
int SportTeam::GetMainRosterCount() const {
    return int(std::ranges::count_if(mainRosterMap, [](const auto& entry) { return !entry.second.IsEmpty(); }));
}

std::string SportTeam::GetCoachName() const {
    // Comes first because the coach object may still be there while the player does the job.
    if (playerIsCoach) return Bold("You");
    return coach ? Bold("Coach ") + coach->GetFirstName() : Bold("Coach");
}

// With no coach to please, closeness counts as full, and a change to it comes to 0.
int SportTeam::GetCoachCloseness() const { return GetCoach() ? coach->GetCloseness() : Person::MAX_CLOSENESS; }
int SportTeam::ChangeCoachCloseness(int change) { return GetCoach() ? coach->ChangeCloseness(change) : 0; }
// Held between 0 and 100: at 95, a change of 10 stops at 100 and returns 5.
int SportTeam::ChangeTeamSynergy(int change) { return ChangeIntRespectMinMax(teamSynergy, change, 0, MAX_SYNERGY); }
