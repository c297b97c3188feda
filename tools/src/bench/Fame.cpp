// The Fame tab and the feed open within 30 ms, and a feed of 1,000 posts scrolls within 1.3 times the same in QML
// alone.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "core/GameData.h"
#include "life/fame/socialmedia/SocialMediaData.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"

#include <benchmark/benchmark.h>
#include <fmt/format.h>

#include <chrono>

namespace {

// A turn scrolls 80 frames of 40 pixels, which is 3200 pixels down the list.
constexpr int POSTS = 1000, FRAMES = 80, TURNS = 20;
constexpr double PIXELS_A_FRAME = 40;

// What SocialMediaPostListObj shows, without a screen behind it.
constexpr char POST_IN_QML[] = R"(Listing {
    id: post; width: rows.width; picture: "👋"; tone: Theme.hobby; label: "@sleepyOtter"
    Body { text: `Rode night train ${index} to the end of the line, and back.`; lineHeight: 22 }
    Caption { text: "#travel #globeTrotter" }
    Picture { parent: post; name: "🦊"; x: 68; y: x; edgeOn: "dark" }
    foot: RowLayout {
        Picture { name: "thumb-up"; size: 16 } Caption { text: index }
        Picture { name: "thumb-down"; size: 16 } Caption { text: index }
        Picture { name: "account-multiple"; size: 16 } Caption { text: "+" + index }
    }
})";

// The window belongs to the player, who must outlive the returned reference.
engine::Window& LiveWithPosts(Player& player) {
    OpenWindow(player);
    player.NewLife();
    for (int i = 0; i < POSTS; i++)
        Life().socialMediaData->AddPost(std::make_shared<SocialMediaPost>(
            SocialMediaTopic::TRAVEL, "Travel", fmt::format("Rode night train {} to the end of the line, and back.", i),
            "wave"));
    player.Window().Draw();
    return player.Window();
}

// Its argument: 0 for the tab, 1 for the feed.
void OpenFame(benchmark::State& state) {
    FreshPlayer player;
    // LiveWithPosts is called once, as an argument, so writing the posts is no part of an opening.
    TimeOpening(
        state, LiveWithPosts(player),
        [&] { state.range() ? ShowSocialMedia() : TabManager::instance->ToggleTab(PanelType::FAME); },
        [] {
            // Both are closed whichever was opened, so one way of closing serves the tab and the
            // feed.
            ModalManager::instance->DropAllModals();
            TabManager::instance->CloseAllPanels();
        });
}
BENCHMARK(OpenFame)->DenseRange(0, 1)->Unit(benchmark::kMillisecond)->UseRealTime();
// The same function with a single round. Its other name matches the pattern for first openings in
// Figures.cpp, which allows 50 ms instead of 30.
BENCHMARK(OpenFame)->Name("OpenFameFirstTime")->DenseRange(0, 1)->Iterations(1)->Unit(benchmark::kMillisecond);

// Gives the mean time of a frame while the item called rows is scrolled. The first Draw comes
// before the clock starts, so that building a list just shown is not counted as scrolling.
double SecondsAFrame(engine::Window& window) {
    window.Draw();
    const auto start = std::chrono::steady_clock::now();
    for (int frame = 1; frame <= FRAMES; frame++) {
        window.SetProperty("rows", "contentY", frame * PIXELS_A_FRAME);
        window.Draw();
    }
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count() / FRAMES;
}

// Each turn scrolls the plain QML list and then the game's feed, so that a machine that slows down
// or speeds up midway affects both sums.
void ScrollFeed(benchmark::State& state) {
    FreshPlayer player;
    engine::Window& window = LiveWithPosts(player);
    double game = 0, alone = 0;
    for (auto _ : state) {
        // Doubled braces come out of fmt as single ones. The two single pairs take the number of
        // posts and the delegate.
        window.ShowLook(
            fmt::format("import QtQuick.Layouts\nSheet {{ tall: true; Rows {{ id: rows; spacing: Theme.gap; model: {}; "
                        "delegate: {} }} }}",
                        POSTS, POST_IN_QML));
        alone += SecondsAFrame(window);

        const auto feed = std::make_shared<SocialMediaModal>();
        feed->UpdateModal();
        window.Show(feed);
        const double seconds = SecondsAFrame(window);
        game += seconds;
        // Only the game's feed is reported as the time. It is already a mean for one frame, so the
        // report reads as milliseconds a frame.
        state.SetIterationTime(seconds);
        window.Show(nullptr);
    }
    // Both sums have one mean from each turn, so their ratio needs no division by the turns: 0.12
    // s against 0.10 s gives 1.2, within the 1.3 that Figures.cpp allows.
    state.counters["timesQmlAlone"] = game / alone;
}
BENCHMARK(ScrollFeed)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(TURNS);

}  // namespace
