// Measures whether a wage pays for a life: the first rent, the first home, and the wealth of the middle years.
#include "core/GameData.h"
#include "life/activities/work/Job.h"
#include "life/assets/AssetManager.h"
#include "life/assets/renting/PropertyRentalContract.h"
#include "life/assets/residence/ResidenceData.h"
#include "player/LifeWatcher.h"

namespace {

constexpr double MILLION = 1e6;

// OnRest catches what happens first, while AfterYear takes samples at fixed ages. Both skip heirs.
struct LivingCostsWatch : Watch {
    using Watch::Watch;

    // An heir starts with a fortune that says nothing about wages.
    void OnRest() override {
        const GameData& life = Life();
        if (life.generationNum > 1) return;
        // emplace leaves an existing entry alone, so the first full-time salary stays and later
        // raises don't replace it.
        if (life.currJob && !life.currJob->isPartTime) report.figures.emplace("first pay", life.currJob->salary);
        const auto& offers = life.residenceData->availableRentals.items;
        // Waits for the first pay, which it divides by, and is then kept from the first rest that
        // has offers. A rent of 12,000 against a pay of 40,000 gives 30. The front offer is the
        // least as long as the list is sorted by rent.
        if (!offers.empty() && report.figures.contains("first pay"))
            report.figures.emplace("least rent, %",
                                   100 * offers.front()->GetAnnualRent() / report.figures["first pay"]);
        // Empty until there has been a first home, so lives without one add no figure.
        if (report.firstHomeAge) report.figures.emplace("first home at", *report.firstHomeAge);
    }

    void AfterYear() override {
        const GameData& life = Life();
        if (life.generationNum > 1 || life.isDead) return;
        const double worth = AssetManager::instance->CalculateNetWorth(life);
        // Turns sort a life into one of two outcomes, while the figures below hold the amounts
        // themselves.
        if (life.age == 28) report.turns.push_back({"at 28", life.money < 0 ? "in debt" : "free of debt"});
        if (life.age == 50) report.turns.push_back({"at 50", worth >= MILLION ? "millionaire" : "no millionaire"});
        if (life.age == 28) report.figures["money at 28"] = life.money;
        if (life.age == 50) report.figures["worth at 50"] = worth;
        if (life.age == 55) report.figures["worth at 55"] = worth;
        // Somebody out of work at 40 leaves no figure, rather than a 0 that would pull the pay
        // down.
        if (life.age == 40 && life.currJob) report.figures["pay at 40"] = life.currJob->salary;
        // Pushed again in each year of debt, so the entries add up to the number of such years.
        if (life.money < 0) report.turns.push_back({"years", "in debt"});
    }
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<LivingCostsWatch>};

}  // namespace
