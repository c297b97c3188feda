/*
 * Fills the results screen of a match with two team cards, the statistics side by side and, for
 * professionals, a social media post. It reads the result of each side, so EndMatch has to come
 * first.
 */
#include "careers/sports/matches/SportTeamMatchResultsModal.h"

#include "careers/sports/SportsTexts.h"
#include "careers/sports/tables/SportTables.h"
#include "util/ZtUtils.h"

using namespace SportsUtils;

void SportMatchResultStatObj::UpdateObj(const SportMatchResultStatData& stat) {
    const char* suffix = stat.isPercent ? "%" : "";
    const double both = stat.team1Value + stat.team2Value;
    statLabelText = stat.statName;
    team1StatText = ZtUtils::NumbersWithCommas(stat.team1Value, suffix);
    team2StatText = ZtUtils::NumbersWithCommas(stat.team2Value, suffix);
    slider.Offer({0, 100, 0});
    // Values of 30 and 10 put the slider at 75. When both are 0 there is nothing to divide by, so
    // it gets 50 and is switched off.
    slider = both > 0 ? 100 * stat.team1Value / both : 50;
    slider.SetActive(both > 0);
}

void SportTeamMatchResultsModal::UpdateModal(SportTeamMatchData& match) {
    titleText = "Match Results";
    SetBkgColor(GetStaticData(match.sportType).sportColor);
    closeBtn.SetActive(false);
    for (const auto& [card, id] : {std::pair{&team1Obj, match.team1Id}, {&team2Obj, match.team2Id}}) {
        card->UpdateObj(match.GetTeam(id).get(), match.GetTeamMatchData(id).score);
        card->UpdateMatchResultBkg(match.GetTeamMatchData(id).matchResult);
    }
    std::vector<SportMatchResultStatData> rows = GenMatchResultStatDataList(match);
    // The score tells those.
    std::erase_if(rows, [&](const SportMatchResultStatData& row) {
        // The rows carry no statistic type, so they are recognized by the same display name that
        // GenMatchResultStatDataList gave them.
        return row.statName == GetSportStatName(match.sportType, SportStatType::WINS) ||
               row.statName == GetSportStatName(match.sportType, SportStatType::LOSSES);
    });
    matchStatsAdapter.Show<SportMatchResultStatObj>(rows);

    if (match.IsPro()) socialMediaPostBtn.Show(GenerateMatchResultSocialMediaPost(match));
    else socialMediaPostBtn.Hide();
    AnswerWith(confirmBtn, 0, [this] { socialMediaPostBtn.KeepIfUnposted(); });
}
