// A skipped match takes under 5 ms. A watched one holds 60 frames a second at the highest speed, so a frame has 16 ms,
// also at the end of its log. Frames are drawn without a graphics card.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/live/SportTeamMatchModal.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/playtest/MatchSimulation.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/Membership.h"
#include "core/GameData.h"
#include "engine/Loop.h"
#include "ui/modal/ModalManager.h"

#include <benchmark/benchmark.h>

#include <chrono>

using namespace SportsUtils;

namespace {

constexpr SportType BASKETBALL = SportType::BASKETBALL, SOCCER = SportType::SOCCER;

// Of a team of the sport's best league, so that many shots go in.
struct Coach : FreshPlayer {
    explicit Coach(SportType sport) {
        NewLife();
        Life().age = 25;
        const SportLeagueType league = GetBestSportLeague(sport);
        for (const Task<> making = CheckAndGenSportLeagueFromType(league); !making.IsDone();) engine::RunFrames();
        auto teams = FindCurrentLeague(league)->sportTeams.begin();
        own = teams->second;
        other = (++teams)->second;
        JoinAsCoach(own);
    }

    TeamPtr own, other;
};

// Including its line-up, its result and all that follows from it.
void MatchSkipped(benchmark::State& state, SportType sport) {
    const Coach coach(sport);
    for (auto _ : state) {
        MatchState skipped(SportTeamMatchData::Create(coach.own, coach.other));
        skipped.FastSimulateMatch();
        BookMatchResult(*skipped.match, {.wasSkipped = true});
        HandlePostMatch(*skipped.match, false);
    }
}

void MatchUnseen(benchmark::State& state, SportType sport) {
    Coach coach(sport);
    for (auto _ : state) SimulateWholeMatch(coach, coach.own, coach.other, false);
}

// The time is the mean frame of the last round.
void MatchFrame(benchmark::State& state, SportType sport, bool showsLog) {
    Coach coach(sport);
    engine::Window& window = coach.Window();
    std::vector<double> frames;
    for (auto _ : state) {
        const MatchPtr match = SportTeamMatchData::Create(coach.own, coach.other);
        SportTeamMatchModal::ShowModal(match);
        engine::Settle();
        auto& screen = dynamic_cast<SportTeamMatchModal&>(coach.Front());
        double seconds = 0, count = 0;
        while (!match->isBooked) {
            coach.TryPress("Okay");
            screen.nextBtn.Click();
            if (showsLog) screen.matchLogBtn.Click();
            window.Draw();
            for (seconds = count = 0; screen.pauseBtn.IsActive();) {
                const auto start = std::chrono::steady_clock::now();
                engine::RunFrames();
                if (!screen.pauseBtn.IsActive()) break;  // That one opened a dialog.
                window.Draw();
                frames.push_back(std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
                seconds += frames.back();
                count++;
            }
        }
        state.SetIterationTime(seconds / count);
        state.counters["log lines"] = screen.matchLogListAdapter.Count();
        coach.TryPress("Okay");  // The result, which has fireworks after a victory.
        state.counters[AT_REST] = PicturesAtRest(window);
        ModalManager::instance->DropAllModals();
    }
    std::ranges::sort(frames);
    state.counters["99 in 100 under ms"] = 1000 * frames[frames.size() * 99 / 100];
}

BENCHMARK_CAPTURE(MatchSkipped, basketball, BASKETBALL)->Iterations(100)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(MatchSkipped, soccer, SOCCER)->Iterations(100)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(MatchUnseen, basketball, BASKETBALL)->Iterations(20)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(MatchUnseen, soccer, SOCCER)->Iterations(20)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(MatchFrame, teams, SOCCER, false)->Iterations(3)->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(MatchFrame, log, BASKETBALL, true)->Iterations(3)->UseManualTime()->Unit(benchmark::kMillisecond);

}  // namespace
