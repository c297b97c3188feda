// Long lists: filling one with 1,000 people must take under 5 ms, and a tap must answer within its frame.
#include "FreshPlayer.h"
#include "engine/Loop.h"
#include "life/character/avatar/AvatarObject.h"
#include "life/people/friends/Friend.h"
#include "ui/gallery/Gallery.h"
#include "ui/gallery/GalleryPages.h"

#include <benchmark/benchmark.h>

namespace {

constexpr int PEOPLE = 1000, ROWS_IN_SIGHT = 12;

struct FriendRow : SelectableListObj {
    void UpdateObj(const Person& person) { avatarObj.UpdateObj(person); }

    AvatarObject avatarObj;
    SCREEN(FriendRow, avatarObj)
};

// The gallery's list of a thousand guests, drawn in a window.
GenericListAdapter& OpenGuests(Player& player) {
    Gallery::Open("Lists");
    auto& lists = *player.Front().Find<TabbedListView>("lists");
    lists.GoToTab(1);
    player.Window().Draw();
    return lists.GetAdapter(1);
}

void FillListWithPeople(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    std::vector<std::shared_ptr<Friend>> friends;
    for (int i = 0; i < PEOPLE; i++) friends.push_back(Friend::Create(Gender::female, 20, 60, 30));
    for (auto _ : state) {
        GenericListAdapter list(SelectionMode::MULTI_SELECT);
        list.SetItems<FriendRow>(friends);
        for (int i = 0; i < ROWS_IN_SIGHT; i++) list.GetRow(i);
    }
}
BENCHMARK(FillListWithPeople)->Unit(benchmark::kMillisecond);

// Every row in sight gets another record.
void RefillListInWindow(benchmark::State& state) {
    FreshPlayer player;
    GenericListAdapter& list = OpenGuests(player);
    auto guests = RecordsOf<GalleryGuest>(list.Data());
    list.UpdateSelectedItems({});
    for (auto _ : state) {
        std::rotate(guests.begin(), guests.begin() + ROWS_IN_SIGHT, guests.end());
        list.SetItems<GalleryGuestRow>(guests);
        state.PauseTiming();
        engine::RunFrames();
        state.ResumeTiming();
    }
}
BENCHMARK(RefillListInWindow)->Unit(benchmark::kMillisecond);

// Each tap fills the selection or frees it, and so changes every row.
void TapRowInWindow(benchmark::State& state) {
    FreshPlayer player;
    GenericListAdapter& list = OpenGuests(player);
    for (auto _ : state) list.At<GalleryGuestRow>(2).selectBtn.Click();
}
BENCHMARK(TapRowInWindow)->Unit(benchmark::kMillisecond);

}  // namespace
