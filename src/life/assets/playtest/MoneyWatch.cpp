// Money neither comes from nowhere nor vanishes: a birthday changes the balance only by amounts that the diary names,
// and what an action costs or brings is named there or in the dialog that tells of it.
#include "core/GameData.h"
#include "core/actions/MoneyChange.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "player/LifeWatcher.h"
#include "player/Player.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>
#include <numeric>

using namespace ZtUtils;

namespace {

// In full or shortened.
bool Names(std::string_view text, double change) {
    // The sign is dropped, as the texts may word a loss in their own way. Amounts below 1 pass as
    // named.
    const double amount = std::abs(change);
    return amount < 1 || Contains(text, MoneyFormat(amount)) ||
           Contains(text, ui::PlainText(MoneyDisplayFormatShortened(amount)));
}

std::string LatestYears(size_t count) {
    const auto& years = Life().newEventLog;
    std::string text;
    // The min keeps the unsigned subtraction from wrapping: with one year in the log and a count
    // of 2 the loop starts at 0.
    for (size_t year = years.size() - std::min(years.size(), count); year < years.size(); year++)
        for (const std::string& paragraph : ParagraphsOf(years[year])) text += ui::PlainText(paragraph) + "\n";
    return text;
}

// Collects each change that MoneyChange reports and strikes it off once a text names it. Between
// birthdays a dialog or the diary will do; for the birthday itself it has to be the diary.
class MoneyWatch : public Watch {
public:
    explicit MoneyWatch(LifeWatcher& watcher) : Watch(watcher), lifeId(Life().id) {
        // There is one such hook for the whole program, so two of these watches at a time would
        // take it from each other. It captures this, which is why the destructor clears it.
        MoneyChange::onChange = [this](double change) {
            // Changes in another life, such as an heir's, aren't this watch's concern.
            if (Life().id == lifeId) changes.push_back(change);
        };
    }
    ~MoneyWatch() override { MoneyChange::onChange = nullptr; }

    void OnRest() override {
        // During a birthday the dialogs don't count, so the changes are left for AfterYear.
        if (isBirthday || changes.empty() || !player.HasDialog()) return;
        // The dialog is read once, into told, and not again for each change. What it doesn't name
        // stays in the list for the next dialog or the diary.
        std::erase_if(changes, [told = player.Reads()](double change) { return Names(told, change); });
    }
    void BeforeYear() override {
        // Settles the actions of the past year first, so that changes holds only the birthday's
        // amounts afterwards.
        ExpectAllNamed(1, "nothing names what an action did to the money");
        isBirthday = true;
        balance = Life().money;
    }
    void AfterYear() override {
        isBirthday = false;
        // Starts from the balance before the birthday: 1,000 with changes of -200 and +50 has to
        // end at 850.
        const double booked = std::accumulate(changes.begin(), changes.end(), balance);
        // Allows a cent for each change, plus a share of the balance for the limits of double:
        // about 0.002 when both sums are near a billion.
        const double rounding = 0.01 * double(changes.size()) + 1e-12 * (std::abs(balance) + std::abs(booked));
        Expect(std::abs(Life().money - booked) <= rounding, "money changed without MoneyChange");
        // Comes after the check of the sum, so a death excuses only the missing names in the
        // diary.
        if (Life().isDead) changes.clear();
        ExpectAllNamed(2, "the diary doesn't name what a birthday did to the money");
        CheckVehicles();
    }

private:
    void ExpectAllNamed(size_t years, std::string_view fault) {
        if (changes.empty()) return;
        const std::string diary = LatestYears(years);
        // exchange empties the list before the loop, so the next stretch starts without old
        // changes.
        for (const double change : std::exchange(changes, {}))
            Expect(Names(diary, change), fault, fmt::format("{:+.2f}", change));
    }
    void CheckVehicles() {
        // One set for both lists, so a car that also turns up among the vehicles is reported.
        std::set<Guid> ids;
        for (const auto& car : Life().ownedCars) Expect(ids.insert(car->id).second, "a car is owned twice");
        for (const auto& vehicle : AssetUtils::GetOwnedVehicles(Life())) {
            Expect(ids.insert(vehicle->id).second && vehicle->isOwned, "a vehicle isn't owned exactly once");
            Expect(vehicle->condition >= 0 && vehicle->condition <= Vehicle::PERFECT_CONDITION,
                   "a vehicle's condition is out of range");
        }
    }

    Guid lifeId;
    std::vector<double> changes;  // Those that haven't been found named yet.
    double balance = 0;
    bool isBirthday = false;
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<MoneyWatch>};

}  // namespace
