#include "Everything.h"

#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "careers/sports/leagues/SportLeague.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "player/Crosser.h"
#include "progression/playtest/CareerWay.h"
#include "ui/gallery/Exhibits.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Enums.h"

#include <fmt/format.h>

#include <chrono>

namespace {

constexpr int OPENINGS = 5, AGE = 25, YEARS = 5;
constexpr double FORTUNE = 1e6;

double MillisecondsToDraw(engine::Window& window, const ui::Action& open) {
    const auto start = std::chrono::steady_clock::now();
    open();
    window.Draw();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

// Only its look is timed: what an exhibit sets up for its dialog is no part of the opening.
void OpenExhibit(benchmark::State& state, const Exhibit& exhibit) {
    FreshPlayer player;
    OpenWindow(player);
    player.NewLife();
    engine::Window& window = player.Window();
    window.Show(nullptr);
    exhibit.open();
    engine::Settle();
    const ModalPtr modal = ModalManager::instance->Front();
    const auto open = [&] {
        window.Show(nullptr);
        window.Draw();
        return MillisecondsToDraw(window, [&] { window.Show(modal); });
    };
    state.counters["first ms"] = open();
    for (auto _ : state) state.SetIterationTime(open() / 1000);
    const bool isMoving = modal && modal->celebration.IsActive();  // Fireworks are watched for longer.
    if (!isMoving) state.counters[AT_REST] = PicturesAtRest(window);
    state.SetLabel(modal ? modal->Name() : "no dialog");
}

// Somebody in that career, in a world that has all its leagues.
struct Professional {
    explicit Professional(const CareerWay& way) {
        player.NewLife();
        Life().age = AGE;
        Life().money = FORTUNE;
        EventsManager::instance->disableRandomDeath = true;
        TabManager::instance->LevelLockTabs();
        for (const Task<> making = SportsUtils::ForceGenerateAllSportTeams(); !making.IsDone();) engine::RunFrames();
        if (!crosser.Enter(way.career)) throw std::runtime_error("Turned away from " + way.style);
    }
    void LiveYears() {
        for (int year = 0; year < YEARS && !Life().isDead; year++) {
            crosser.SpendTheYear();
            crosser.GrowOlder();
        }
    }

    FreshPlayer player;
    Crosser crosser{player};
};

// The panel is opened, and then each of its pages. The time is that of the slowest. The diary of a year comes last.
void OpenCareerFirstTime(benchmark::State& state, const CareerWay& way) {
    Professional life(way);
    Player& player = life.player;
    life.crosser.SpendTheYear();
    ModalManager::instance->DropAllModals();
    TabManager::instance->ToggleTab(PanelType::MISC);  // The window makes the look of the last panel at once.
    OpenWindow(player);
    const auto rest = [&](const std::string& page) {
        const int pictures = PicturesAtRest(player.Window());
        state.counters[AT_REST] += pictures;
        if (pictures > 0) state.SetLabel(page + " never rests");
    };
    for (auto _ : state) {
        double slowest = 0;
        const auto time = [&](const std::string& page, const ui::Action& open) {
            slowest = std::max<double>(slowest, state.counters[page] = MillisecondsToDraw(player.Window(), open));
            rest(page);
        };
        time("panel", [] { TabManager::instance->ToggleTab(PanelType::CAREER); });
        auto* pages = dynamic_cast<ui::Choice*>(player.Look("tabButtons"));
        for (int page = 1; pages && page < std::ssize(pages->GetOffers()); page++)
            time(pages->GetOffers()[page].text, [&] { pages->Enter(page); });
        state.SetIterationTime(slowest / 1000);
    }
    life.crosser.GrowOlder();
    TabManager::instance->CloseAllPanels();
    rest("diary");
}

// Its own, since a frame of a tool also waits for the workers.
double SecondsOfThisThread() {
    timespec now;
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &now);
    return double(now.tv_sec) + double(now.tv_nsec) / 1e9;
}

// The longest from one frame to the next in years of presses, matches and saves, without a window. The automatic
// player's own thinking counts too.
void LongestStretch(benchmark::State& state, const CareerWay& way) {
    Professional life(way);
    for (auto _ : state) {
        double longest = 0, last = SecondsOfThisThread();
        const auto watching = engine::OnEachFrame([&] {
            const double now = SecondsOfThisThread();
            longest = std::max(longest, now - std::exchange(last, now));
        });
        life.LiveYears();
        state.SetIterationTime(longest);
    }
}

template <class Subject> void Register(const std::string& name, void (*run)(benchmark::State&, const Subject&),
                                       const Subject& subject, int iterations) {
    benchmark::RegisterBenchmark(name.c_str(), run, subject)
        ->Iterations(iterations)
        ->UseManualTime()
        ->Unit(benchmark::kMillisecond);
}

}  // namespace

void RegisterEverything() {
    for (const Exhibit& exhibit : AllExhibits())
        Register(fmt::format("OpenExhibit/{}", exhibit.name), OpenExhibit, exhibit, OPENINGS);
    for (const CareerWay& way : Enlist<CareerWay>::All()) {
        Register(fmt::format("OpenCareerFirstTime/{}", ZtUtils::EnumName(way.career)), OpenCareerFirstTime, way, 1);
        Register(fmt::format("LongestStretch/{}", ZtUtils::EnumName(way.career)), LongestStretch, way, 1);
    }
}
