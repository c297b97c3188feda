// Somebody who buys, uses, repairs and sells everything that moves. No wage pays for a jet, so most of them begin
// their grown-up life with a fortune.
#include "core/GameData.h"
#include "life/assets/AssetType.h"
#include "player/PlayStyle.h"
#include "save/SaveDataManager.h"

#include <fmt/format.h>

namespace {

// One life in five gets nothing and has to make do with wages.
constexpr double FORTUNES[] = {0, 60'000, 2e6, 5e7, 3e9};
constexpr int ACTIVE_PERCENT = 60, BUYING_PERCENT = 35, SELLING_PERCENT = 15;
constexpr int SWITCHING_PERCENT = 25, REPAIRING_PERCENT = 30, INVITING_PERCENT = 50;
// Of what is in the purse.
constexpr double SHARE_FOR_A_VEHICLE = 0.3;

class Motorist : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        if (Life().age == MIN_ASSETS_AGE) {
            // Put straight into the balance, without an action of the game, and therefore saved by
            // hand.
            Life().money += FORTUNES[player.Pick(0, int(std::size(FORTUNES)) - 1)];
            SaveDataManager::instance->Save();
        }
        if (!player.Fancies(ACTIVE_PERCENT)) return;
        for (const char* kind : {"Cars", "Aircraft", "Boats"}) {
            // Opened afresh for each kind, since dealing with the last one may have led to another
            // tab. Without the tab or the buying button the year ends here.
            if (!OpenTab("Assets", "Vehicles") || !player.Look("buyVehicleBtn")) return;
            player.Choose("vehicleTypeToggleGroup", kind);
            if (player.Fancies(BUYING_PERCENT)) Buy();
            // A dialog left open by Buy would be in the way of the presses in SeeToOne.
            if (!player.HasDialog()) SeeToOne();
        }
        OpenTab("Assets", "Finances");
    }

private:
    bool WantsToGoOnAsChild() override { return true; }

    // Answers the dialog of a trip one press at a time and is called again while it stays open.
    bool AnswerOwnDialog() override {
        if (!Sees("UseVehicleModal")) return false;
        // Has to match the text that the modal builds from the size of its guest list.
        const bool hasGuests = FieldAt<ui::Text>("guestCountText").Get() != "0 Guests";
        // With guests chosen it sets off at once. With none it flips a coin each time, so an empty
        // invitation or a vehicle for one doesn't hold it up for long.
        player.Press(!hasGuests && player.Fancies(INVITING_PERCENT) ? "editGuestsBtn" : "useBtn");
        return true;
    }

    // Any that is within reach, or else one that isn't.
    void Buy() {
        player.Press("buyVehicleBtn");
        const auto field = [](int row, const char* name) { return fmt::format("listAdapter.{}.{}", row, name); };
        const int count = CountRows("listAdapter"), first = player.Pick(0, count - 1);
        int row = first;
        // Begins at a random row and goes round once: with 5 rows and a start at 3 it looks at 3,
        // 4, 0, 1, 2. If none is within reach, row is left at the last one looked at, so an
        // unaffordable vehicle is tried as well.
        for (int i = 0; i < count; i++) {
            row = (first + i) % count;
            const std::string price = ui::PlainText(FieldAt<ui::Text>(field(row, "priceText")).Get());
            // With 100,000 in the purse, prices up to 30,000 are within reach.
            if (PriceIn(price) <= Life().money * SHARE_FOR_A_VEHICLE) break;
        }
        player.Press(field(row, "selectBtn"));
        player.TryPress("Ok");
        AnswerDialogs();
    }

    void SeeToOne() {
        const int count = CountRows("vehicleListAdapter");
        if (count == 0) return;
        player.Press(fmt::format("vehicleListAdapter.{}.selectBtn", player.Pick(0, count - 1)));
        if (Sees("VehicleDetailsModal")) Maintain();
        // Debt forces a sale, otherwise it is a matter of chance. Cars have a button for driving
        // and the rest one for using, so the second is tried when the first fails.
        if (Life().money < 0 || player.Fancies(SELLING_PERCENT)) TryAction("sellBtn");
        else if (!TryAction("driveBtn")) TryAction("useBtn");
    }

    void Maintain() {
        // The toggle flips whatever is set, so over the years vehicles are seen both with and
        // without maintenance.
        if (player.Fancies(SWITCHING_PERCENT)) player.Press("maintenanceToggle");
        if (player.Fancies(REPAIRING_PERCENT)) TryAction("repairNowBtn", "VehicleDetailsModal");
    }
};

const Enlist<Habit> HABITS = {{{"motorist"}, "buys, uses, repairs and sells vehicles", MakeHabit<Motorist>}};

}  // namespace
