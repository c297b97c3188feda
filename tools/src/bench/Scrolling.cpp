// One frame of 10,000 rows in a quick scroll, drawn without a graphics card. A list of the game may cost 1.3 times the
// same list in QML alone. A list of faces should cost little more than the same list without them.
#include "FreshPlayer.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/people/friends/Friend.h"
#include "ui/lists/DynamicLoadingListComponent.h"
#include "ui/lists/GeneralRows.h"

#include <benchmark/benchmark.h>
#include <fmt/ranges.h>

#include <chrono>

namespace {

// Measures the frames of a list while it is scrolled in even steps. Scroll moves whatever list the
// window shows, so the list must be put there first. ScrollRows compares the game's list with the
// same rows in bare QML, and ScrollFaces compares rows with and without faces. Both report the
// time themselves through SetIterationTime, which keeps the making of a list out of the result,
// and add the ratio of their two sums as a counter.
constexpr int ROWS = 10'000, TURNS = 30, FRAMES_TO_WARM_UP = 20, FRAMES_A_TURN = 60;
// A scroll goes from 40 to 3,200 pixels in 80 frames, of which the last 60, from 840 pixels on,
// are measured.
constexpr double PIXELS_A_FRAME = 40;

// What RankListObj and GenericIconListObj show, without a screen behind it.
constexpr char RANK_IN_QML[] =
    R"(Standing { width: rows.width; place: `<b>${index}</b>`; label: "Runner " + index; end: index })";
constexpr char PRESENT_IN_QML[] =
    R"(ListRow { width: rows.width; picture: "🎁"; label: "Present " + index; caption: `Wrapped ${index} times` })";

void FillWithRanks(GenericListAdapter& list) {
    std::vector<RankListData> ranks;
    for (int i = 0; i < ROWS; i++) ranks.push_back({i, i, fmt::format("Runner {}", i)});
    list.SetItems<RankListObj>(ranks);
}

void FillWithPresents(GenericListAdapter& list) {
    std::vector<GenericIconListData> presents;
    for (int i = 0; i < ROWS; i++)
        presents.push_back({"🎁", fmt::format("Present {}", i), fmt::format("Wrapped {} times", i)});
    list.SetItems<GenericIconListObj>(presents);
}

struct FrameSeconds {
    double mean = 0, slowest = 0;
};

FrameSeconds Scroll(engine::Window& window) {
    FrameSeconds frames;
    for (int frame = 1; frame <= FRAMES_TO_WARM_UP + FRAMES_A_TURN; frame++) {
        const auto start = std::chrono::steady_clock::now();
        window.SetProperty("rows", "contentY", frame * PIXELS_A_FRAME);
        window.Draw();
        // These frames are drawn but not counted, so the cost of first showing the list doesn't
        // distort the mean.
        if (frame <= FRAMES_TO_WARM_UP) continue;
        const double seconds = std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count();
        // Adding a sixtieth of each frame gives the mean directly: 60 frames of 0.002 s add up to
        // 0.002 s.
        frames.mean += seconds / FRAMES_A_TURN;
        frames.slowest = std::max(frames.slowest, seconds);
    }
    return frames;
}

// The two take turns, so that a busy machine slows both alike.
void ScrollRows(benchmark::State& state, void (*fill)(GenericListAdapter&), const char* rowInQml) {
    FreshPlayer player;
    engine::Window& window = player.Window();
    const auto list = std::make_shared<DynamicLoadingListComponent>();
    // Sums of the mean frame over all turns. Both have the same number of turns, so their ratio is
    // that of the averages: 0.039 s to 0.030 s gives 1.3.
    double game = 0, alone = 0;
    for (auto _ : state) {
        // The id has to be "rows", the name by which Scroll sets contentY.
        window.ShowLook(
            fmt::format("import QtQuick.Layouts\nRows {{ id: rows; model: {}; delegate: {} }}", ROWS, rowInQml));
        alone += Scroll(window).mean;

        fill(list->listAdapter);  // Anew, since a row is made only once.
        window.Show(list);
        const double seconds = Scroll(window).mean;
        game += seconds;
        state.SetIterationTime(seconds);
        // Takes the game's list off the window before the next turn fills it again.
        window.Show(nullptr);
    }
    state.counters["timesQmlAlone"] = game / alone;
}
BENCHMARK_CAPTURE(ScrollRows, ranks, FillWithRanks, RANK_IN_QML)
    ->Unit(benchmark::kMillisecond)
    ->UseManualTime()
    ->Iterations(TURNS);
BENCHMARK_CAPTURE(ScrollRows, presents, FillWithPresents, PRESENT_IN_QML)
    ->Unit(benchmark::kMillisecond)
    ->UseManualTime()
    ->Iterations(TURNS);

// Nobody's face has been painted before.
void ScrollFaces(benchmark::State& state) {
    constexpr int PEOPLE = 100;
    FreshPlayer player;
    player.NewLife();
    engine::Window& window = player.Window();
    // Joining with quotes and a comma makes a QML array of strings, one row for each. Doubled
    // braces come out of fmt::format as single ones.
    const auto scroll = [&](const std::vector<std::string>& faces) {
        window.ShowLook(fmt::format(R"(Rows {{ id: rows; model: ["{}"]; delegate: ListRow {{
            width: rows.width; person: modelData; label: "Friend " + index; caption: `Met ${{index}} years ago` }} }})",
                                    fmt::join(faces, R"(", ")")));
        return Scroll(window);
    };
    double withFaces = 0, withTexts = 0, slowest = 0;
    for (auto _ : state) {
        std::vector<std::string> faces(PEOPLE);
        withTexts += scroll(faces).mean;
        // New friends each turn, so their faces are new as well. Making them isn't timed, as only
        // what Scroll measures is reported.
        for (std::string& face : faces)
            face = AvatarUtils::PictureOf(*Friend::Create(Gender::any, 6, 65, 0)->avatarData);
        const FrameSeconds frames = scroll(faces);
        withFaces += frames.mean;
        // Kept over all turns, since one long frame would vanish in the mean.
        slowest = std::max(slowest, frames.slowest);
        state.SetIterationTime(frames.mean);
    }
    state.counters["slowestFrameMs"] = 1000 * slowest;
    state.counters["timesTexts"] = withFaces / withTexts;
}
BENCHMARK(ScrollFaces)->Unit(benchmark::kMillisecond)->UseManualTime()->Iterations(TURNS);

}  // namespace
