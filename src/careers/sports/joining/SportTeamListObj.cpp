/*
 * Fills a row of the team list with what counts for the role: the level asked of a coach, or the
 * skills asked of an athlete and the chance at the tryouts.
 */
#include "careers/sports/joining/SportTeamListObj.h"

#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/teams/Tryouts.h"
#include "core/texts/Figures.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Needs.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;

void SportTeamListObj::UpdateObj(const TeamOnOffer& offer) {
    const SportTeam& team = *offer.team;
    ID = team.name;
    teamInfo.UpdateObj({.team = team, .includeModsInTag = true});
    selectBtn = offer.coachMode ? "Apply" : HasOpenOffer(team) ? "See Offer" : "Try Out";
    if (offer.coachMode) {
        rateText =
            Needed(fmt::format("Requires Coach Level: <b>{}</b>", team.coachLevelReq), MeetsTeamCoachLevelReq(team));
        requirementsText = GetCoachLevelReqString(team, true);
        return;
    }
    // A team with an open offer is left unmarked: its tryout is over, but the button still leads
    // to the contract.
    if (!HasOpenOffer(team)) MarkOnceAYear(selectBtn, team.didTryoutThisYear);
    // Rounded before it is compared, so the colour fits the number shown: 49.6 reads as 50% and
    // counts as 50.
    const double rate = Round(CalcExpectedTryoutRate(team));
    rateText = "Success Rate: " + Bold(StringConditionColor(fmt::format("{}%", rate), rate >= 50));
    requirementsText = GetSkillReqString(team, true);
}
