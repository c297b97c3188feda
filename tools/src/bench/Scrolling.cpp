// One frame of a list in a quick scroll, drawn without a graphics card. A list of the game may cost 1.3 times the same
// list in QML alone.
#include "player/Player.h"
#include "ui/lists/DynamicLoadingListComponent.h"
#include "ui/lists/GeneralRows.h"

#include <benchmark/benchmark.h>
#include <fmt/format.h>

namespace {

constexpr int ROWS = 10'000, FRAMES = 600;
constexpr double PIXELS_A_FRAME = 40;

void Scroll(benchmark::State& state, engine::Window& window) {
    window.Draw();
    for (double place = 0; auto _ : state) {
        window.SetProperty("rows", "contentY", place += PIXELS_A_FRAME);
        window.Draw();
    }
}

}  // namespace

static void ScrollRowsInQmlAlone(benchmark::State& state) {
    Player player(1);
    player.Window().ShowLook(fmt::format(R"(Rows {{
        id: rows
        model: {}
        delegate: ListRow {{ width: rows.width; picture: "🎁"; label: "Present " + index; caption: "Wrapped " + index + " times" }}
    }})",
                                         ROWS));
    Scroll(state, player.Window());
}
BENCHMARK(ScrollRowsInQmlAlone)->Unit(benchmark::kMillisecond)->Iterations(FRAMES);

static void ScrollRowsOfTheGame(benchmark::State& state) {
    Player player(1);
    player.Restart();
    std::vector<GenericIconListData> presents;
    for (int i = 0; i < ROWS; i++)
        presents.push_back({"wrapped_gift", fmt::format("Present {}", i), fmt::format("Wrapped {} times", i)});
    const auto list = std::make_shared<DynamicLoadingListComponent>();
    list->listAdapter.SetItems<GenericIconListObj>(presents);
    player.Window().Show(list);
    Scroll(state, player.Window());
}
BENCHMARK(ScrollRowsOfTheGame)->Unit(benchmark::kMillisecond)->Iterations(FRAMES);
