/*
 * Plays whole matches between two teams by driving LiveMatch directly, and sums up a series of
 * them. The simulate command makes sure that the league exists, draws the teams, and hands each
 * pair to SimulateWholeMatch, which returns the finished match with both teams healed. The match
 * then goes to a Tally, its log lines are checked for repeats, and the first side's figures are
 * written to the table, one row for each position. The tally is printed once, after the last
 * match. Two smaller commands, watch and tap, work on the match that is open on the screen
 * instead.
 */
#include "careers/sports/playtest/MatchSimulation.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/live/LiveMatch.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/GameData.h"
#include "engine/Loop.h"
#include "life/character/traits/TraitUtils.h"
#include "player/Commands.h"
#include "player/Player.h"
#include "util/ZtUtils.h"

#include <fstream>
#include <set>

using namespace SportsUtils;
using namespace ZtUtils;
using enum SportStatType;

namespace {

// The header and the rows both walk this list, so a figure added here appears in both, at the same
// place.
constexpr std::pair<SportStatType, const char*> COLUMNS[] = {{POINTS, "points"},
                                                             {SHOTS, "shots"},
                                                             {SHOTS_MADE, "shots_made"},
                                                             {SHOT_PERCENTAGE, "shot_pct"},
                                                             {ASSISTS, "assists"},
                                                             {STEALS, "steals"},
                                                             {BLOCKS, "blocks"},
                                                             {FOULS, "fouls"},
                                                             {THREE_POINTERS, "three_pt"},
                                                             {THREE_POINTERS_MADE, "three_pt_made"},
                                                             {THREE_POINTERS_PERCENTAGE, "three_pt_pct"},
                                                             {REBOUNDS, "rebounds"},
                                                             {TURNOVERS, "turnovers"},
                                                             {TOUCHES, "touches"},
                                                             {RED_CARD, "red_card"}};

void MakeFit(SportTeam& team) {
    std::vector<Guid> members = GetKeys(team.allTeamMembersMap);
    // The player is kept apart from the map of members, and has to be added or would stay hurt.
    if (team.playerData) members.push_back(Life().id);
    for (const Guid id : members) {
        Athlete* athlete = team.GetMemberEntity(id);
        for (const BodyPartType type : ALL_BODY_PARTS) {
            BodyPartData& part = BodyDataUtils::GetEntityPartData(type, athlete);
            // The change is the part's whole maximum, enough even for one that is down to zero.
            part.ChangeHealth(part.maxHealth, true);
        }
        // The modifiers are renewed only once all parts are healed, so they rest on the final
        // health.
        UpdateMemberModifiers(team, id);
    }
}

// How the stronger teams fared.
struct Favorites {
    // The outcome is above zero if the stronger team won and below if it lost. Zero, from a tie or
    // from equal strengths, counts as a match only, so the two shares needn't add up to 100: six
    // wins and three losses in ten give 60 and 30.
    void Add(double outcome) {
        matches++;
        wins += outcome > 0;
        losses += outcome < 0;
    }
    void Print(const std::string& who) const {
        // A group without matches prints nothing, which also keeps the division from a zero.
        if (matches == 0) return;
        fmt::print("{} won {:.0f}% and lost {:.0f}% of {}\n", who, 100 * wins / matches, 100 * losses / matches,
                   matches);
    }

    double matches = 0, wins = 0, losses = 0;
};

// What a series of matches comes to.
struct Tally {
    void Add(SportTeamMatchData& match) {
        const int first = match.GetTeam1Data().score, second = match.GetTeam2Data().score;
        higher.push_back(std::max(first, second));
        lower.push_back(std::min(first, second));
        wins += first > second;
        ties += first == second;
        const double one = GetTeamTotalStrength(*match.GetTeam1()), other = GetTeamTotalStrength(*match.GetTeam2());
        // The gap is a percentage of the two teams' mean strength: 55 against 45 gives 200 * 10 /
        // 100 = 20.
        const double gap = 200 * std::abs(one - other) / (one + other);
        // Each match counts for the total and for one group by gap. For a gap of 7, upper_bound
        // finds the group of 10 and the step back leads to 5; for 20 it finds the end and leads to
        // the last. The group of 0 must stay, so that there is always one to step back to.
        for (Favorites* some : {&favorites, &std::prev(favoritesByGap.upper_bound(ToInt(gap)))->second})
            some->Add((one - other) * (first - second));
        goalless += first + second == 0;
        for (const auto& [trait, gain] : match.matchTraitExpGain) totalTraitGainDict[trait] += gain;
    }
    void Hear(const std::vector<std::string>& log) {
        lines += std::ssize(log);
        // The set holds each line once, so ten lines of which seven differ make three repeats.
        // Lines are compared within one match, not across matches.
        repeats += std::ssize(log) - std::ssize(std::set(log.begin(), log.end()));
    }
    void Print() {
        // This sorts the scores in place, so after printing, the two lists no longer pair up by
        // match. For an even number it takes the upper of the middle two: index 2 of four. At
        // least one match must have been added before.
        const auto median = [](std::vector<int>& scores) {
            return std::ranges::sort(scores), scores[scores.size() / 2];
        };
        const double count = double(higher.size());
        fmt::print("DID {} matches: median {}-{}, the first team won {:.0f}%, ties {:.0f}%, at 0-0 {:.0f}%\n", count,
                   median(higher), median(lower), 100 * wins / count, 100 * ties / count, 100 * goalless / count);
        favorites.Print("The stronger team");
        for (const auto& [gap, some] : favoritesByGap) some.Print(fmt::format("  stronger by {}% and up, it", gap));
        if (lines) fmt::print("{:.0f} lines a match, {:.1f} of them said before\n", lines / count, repeats / count);
        for (const auto& [trait, gain] : totalTraitGainDict)
            fmt::print("{}: {:.0f}\n", TraitUtils::StaticData(trait).name, gain);
    }

    std::vector<int> higher, lower;
    long wins = 0, ties = 0, goalless = 0, lines = 0, repeats = 0;
    Favorites favorites;
    std::map<int, Favorites> favoritesByGap = {{0, {}}, {5, {}}, {10, {}}, {20, {}}};  // Each up to the next.
    std::map<Trait, double> totalTraitGainDict;
};

SportLeagueType ReadLeague(Words& words) {
    const std::string sport = words.Next(), level = words.Next();
    const std::map<std::string, int> tiers = {{"amateur", SportLeagueStaticData::AMATEUR_TIER},
                                              {"second", SportLeagueStaticData::SECOND_TIER},
                                              {"top", SportLeagueStaticData::TOP_TIER}};
    // The sport is checked by name first, because the comparison in the loop only tells soccer
    // from the rest and would take any other word for basketball.
    if (tiers.contains(level) && (sport == "soccer" || sport == "basketball"))
        for (const SportLeagueStaticData& league : GetAllLeagueData())
            if (league.tier == tiers.at(level) && (league.sportType == SportType::SOCCER) == (sport == "soccer"))
                return league.sportLeagueType;
    throw std::runtime_error("A league is basketball or soccer, and amateur, second or top");
}

void StartSimulationRun(Player& player, Words& words) {
    const SportLeagueType league = ReadLeague(words);
    const int runs = AsNumber(words.Next(), 1);
    const std::string way = words.Next(), file = words.Rest();
    // A wrong word or file stops the command here, before any match is played.
    if (way != "played" && way != "skipped") throw std::runtime_error("Matches are played or skipped");
    std::ofstream table(file);
    // Without a file name the stream doesn't open, and all that is written to it later is dropped.
    // Only a name that was given and can't be opened is an error.
    if (!file.empty() && !table) throw std::runtime_error("Can't write " + file);
    WriteSimulationHeader(table);

    // The league may have to be generated over several frames, and it has to be there before its
    // teams are read below.
    const Task<> making = CheckAndGenSportLeagueFromType(league);
    while (!making.IsDone()) engine::RunFrames();
    const std::vector<TeamPtr> others = GetValues(FindCurrentLeague(league)->sportTeams);
    const TeamPtr own = GetPlayerTeam(GetStaticData(league).sportType);
    Tally tally;
    for (int run = 1; run <= runs; run++) {
        std::vector<TeamPtr> teams = GetRandomFromList(others, 2);
        // Only the first side's figures are saved, so the player's team takes that place.
        if (own && own->sportLeagueType == league) teams[0] = own;
        std::vector<std::string> log;
        const MatchPtr match = SimulateWholeMatch(player, teams[0], teams[1], way == "skipped",
                                                  [&](std::string line) { log.push_back(std::move(line)); });
        tally.Add(*match);
        tally.Hear(log);

        SportMatchTeamData& side = match->GetTeam1Data();
        std::map<SportPosition, SportStatMap> byPosition;
        // Members who share a position are added together, so a row describes the position and not
        // a person.
        for (const auto& [id, stats] : side.matchStatsMap)
            for (const auto& [stat, value] : stats) AddToStat(byPosition[side.GetMemberPosition(id)], stat, value);
        for (const auto& [position, id] : side.matchRosterMap)
            SaveSportMatchSimulationResult(table, run, int(position), byPosition[position]);
    }
    tally.Print();
}

// Unlike `press`, this doesn't wait for the match to come to rest.
void Watch(Player& player, Words& words) {
    const std::string text = words.Rest();
    if (auto* next = dynamic_cast<ui::Button*>(player.Look("nextBtn"))) next->Click();
    // One run of frames comes before the first look, to let the click take effect. Without any
    // text the search succeeds at once, and the command stops after that run.
    do engine::RunFrames();
    while (player.Look("pauseBtn") && player.Describe().find(text) == std::string::npos);
}

void Tap(Player& player, Words& words) {
    auto* button = dynamic_cast<ui::Button*>(player.Look(words.Rest()));
    // The cast gives null both for a name that isn't on the screen and for something that isn't a
    // button.
    if (!button) throw std::runtime_error("There is no such button");
    button->Click();
}

const Enlist<Command> COMMANDS = {
    {"tap BUTTON", "presses it and lets no frame pass, to see what goes by itself: a match's line-up", Tap},
    {"watch TEXT", "plays the open match until its screen shows that text, or it stops", Watch},
    {"simulate SPORT amateur|second|top N played|skipped [FILE.csv]",
     "runs N matches of that league, all of them your team's if it is there; the file gets each position's figures",
     StartSimulationRun}};

}  // namespace

MatchPtr SimulateWholeMatch(Player& player, const TeamPtr& team1, const TeamPtr& team2, bool isSkipped,
                            std::function<void(std::string)> onLog) {
    LiveMatch live(SportTeamMatchData::Create(team1, team2));
    // The listener is set before anything is played, so it also hears what a skipped match says.
    live.onLog = std::move(onLog);
    if (isSkipped) live.FastSimulateMatch();
    // After a skipped match this loop plays only what rounds are left, if any. EndRound runs once
    // a round's time is used up, and before the next check for the last round.
    for (; !live.IsLastRound(); live.EndRound()) {
        live.StartRound().Result();
        while (live.RoundTimeLeft() > 0) {
            // A play may stop at a dialog and can't end until that is answered, so Okay is pressed
            // until the task is done.
            const Task<> play = live.PlayOnce();
            while (!play.IsDone()) player.Press("Okay");  // The player comes off or on.
            play.Result();
        }
    }
    // The same teams may meet again in a later run, and would otherwise start it with the injuries
    // of this one.
    MakeFit(*team1);
    MakeFit(*team2);
    return live.match;
}

void WriteSimulationHeader(std::ostream& table) {
    for (const auto& [stat, name] : COLUMNS) table << name << ',';
    table << "run_id,position_id\n";
}

void SaveSportMatchSimulationResult(std::ostream& table, int runID, int position_id,
                                    const SportStatMap& matchStatDict) {
    for (const auto& [stat, name] : COLUMNS) table << GetValue(matchStatDict, stat) << ',';
    table << runID << ',' << position_id << '\n';
}
