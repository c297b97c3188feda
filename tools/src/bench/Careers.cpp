// The year of a channel and of a group of companies that have grown as large as they get.
#include "FreshPlayer.h"
#include "careers/ceo/CEO.h"
#include "careers/ceo/CEOManager.h"
#include "careers/creator/TuberData.h"
#include "careers/creator/TuberManager.h"
#include "core/GameData.h"

#include <benchmark/benchmark.h>

namespace {

// Measures TuberManager::Advance on one channel that lives through all the rounds, so each year
// begins with whatever the last one left, apart from the subscribers.
void YearOf500Videos(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    Life().tuberData = std::make_shared<TuberData>();
    TuberManager::instance->Init();
    for (int i = 0; i < 500; i++)
        TuberManager::Tuber().channel.AddVideo({.title = "Toast", .vidType = "Meme", .imgPath = "memes", .quality = 70},
                                               false);
    for (auto _ : state) {
        // Set again before each year, so that gains or losses of the last one do not change the
        // size of the audience being measured.
        TuberManager::Tuber().channel.subscribers = 1e6;
        TuberManager::instance->Advance();
    }
}
// A fixed count keeps the number of years lived on the one channel the same on every machine.
BENCHMARK(YearOf500Videos)->Unit(benchmark::kMillisecond)->Iterations(50);

void YearOfTenCompanies(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    Life().age = 30;
    CEOManager::instance->InitCEO();
    // Ten companies with five products each make fifty products for every Advance to go through.
    for (int i = 0; i < 10; i++)
        CEOManager::instance->OwnCompany(std::make_shared<Company>(
            Company{.name = "Crumb", .employeeCount = 100, .value = 1e12, .products = {5, {.name = "Rye"}}}));
    for (auto _ : state) {
        // Hype is put back to 90 each year, so that a product's rise or fall does not carry over.
        // These fifty assignments are inside the timed loop.
        for (const auto& company : CEOManager::Ceo().companyList)
            for (CompanyProduct& product : company->products) product.hype = 90;
        CEOManager::instance->Advance();
    }
}
BENCHMARK(YearOfTenCompanies)->Unit(benchmark::kMillisecond)->Iterations(50);

}  // namespace
