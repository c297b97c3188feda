// The real program as a fresh process: how soon its title is drawn, and how much memory a long life takes.
// The title may take twice as long as an empty window, and the game 120 MB.
#include "core/EventsManager.h"
#include "engine/Files.h"
#include "player/Player.h"
#include "player/TemporaryHome.h"

#include <benchmark/benchmark.h>
#include <fmt/format.h>
#include <signal.h>
#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include <fstream>
#include <thread>

namespace {

constexpr auto TIME_TO_LOAD = std::chrono::seconds(5);  // The looks made and read ahead included.

// Starts a program that lies beside this one, without a display.
pid_t Spawn(std::vector<std::string> words) {
    setenv("QT_QPA_PLATFORM", "offscreen", true);
    setenv("QT_QUICK_BACKEND", "software", true);
    words.front() = std::filesystem::read_symlink("/proc/self/exe").parent_path() / words.front();
    std::vector<char*> arguments;
    for (std::string& word : words) arguments.push_back(word.data());
    arguments.push_back(nullptr);
    pid_t process = 0;
    if (posix_spawn(&process, arguments.front(), nullptr, nullptr, arguments.data(), environ) != 0)
        throw std::runtime_error("Can't start " + words.front());
    return process;
}

double SecondsToRun(const std::vector<std::string>& words) {
    const auto start = std::chrono::steady_clock::now();
    int status = 0;
    waitpid(Spawn(words), &status, 0);
    if (status != 0) throw std::runtime_error(words.front() + " failed");
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
}

double PeakMegabytesOf(pid_t process) {
    std::ifstream status(fmt::format("/proc/{}/status", process));
    for (std::string word; status >> word;)
        if (double kilobytes = 0; word == "VmHWM:" && status >> kilobytes) return kilobytes / 1024;
    throw std::runtime_error("The game ended by itself");
}

}  // namespace

// The two take turns, so that a busy machine slows both alike.
static void TitleScreen(benchmark::State& state) {
    const TemporaryHome home;
    const std::vector<std::string> game = {"brindle", "--first-picture", "--home", engine::PrivateFolder()};
    SecondsToRun(game);  // The first start fills the caches of the disk and the fonts.
    double title = 0, empty = 0;
    for (auto _ : state) {
        empty += SecondsToRun({"emptywindow"});
        const double seconds = SecondsToRun(game);
        title += seconds;
        state.SetIterationTime(seconds);
    }
    state.counters["emptyWindowMs"] = 1000 * empty / double(state.iterations());
    state.counters["timesEmptyWindow"] = title / empty;
}
BENCHMARK(TitleScreen)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(20);

static void MemoryInALife(benchmark::State& state) {
    const TemporaryHome home;
    {
        Player player(1);
        player.Restart();
        player.NewLife();
        EventsManager::instance->disableRandomDeath = true;
        player.Age(80);
    }
    for (auto _ : state) {
        const pid_t game = Spawn({"brindle", "--home", engine::PrivateFolder()});
        std::this_thread::sleep_for(TIME_TO_LOAD);
        state.counters["peakMB"] = PeakMegabytesOf(game);
        kill(game, SIGTERM);
        waitpid(game, nullptr, 0);
    }
}
BENCHMARK(MemoryInALife)->Unit(benchmark::kSecond)->Iterations(1);
