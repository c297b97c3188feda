/*
 * Keeps the rich list and finds the player's place on it. GenerateForbisTop10 draws the rivals,
 * AdvanceForbisTop10 moves their fortunes by a year, and HandlePlayerForbisRanking sets the
 * player's money against them. The rivals have to be drawn before a player richer than
 * TYCOON_WORTH is ranked, since that place comes from counting them.
 */
#include "careers/ceo/CEO.h"

#include "careers/standings/Standings.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr const char* TYCOONS[] = {"Cornelius Ashgrove",   "Adaeze Whitcombe",  "Hiro Salcedo",
                                   "Philippa Oduya-Marsh", "Leopold Brandvold", "Inez Takkenberg",
                                   "Ravindra Castellane",  "Odalys Fenwright",  "Barnaby Quillfeather"};
// The tycoons never sink below this. Beneath it the place goes by money alone.
constexpr double TYCOON_WORTH = 2e9;
constexpr double COUNTLESS_STAFF = 1e6;
constexpr IntRange LEAD_IN_MILLIONS = {10, 149}, YEAR_IN_BILLIONS = {-2, 6};
constexpr Standings::Mark RANKING_MARKS[] = {{10e6, 1000}, {50e6, 500}, {100e6, 100}, {500e6, 50}, {TYCOON_WORTH, 10}};

}  // namespace

std::vector<std::string> CEO::GetCompanyNames() const {
    std::vector<std::string> names;
    for (const auto& company : companyList) names.push_back(company->name);
    return names;
}

// The cap comes before the conversion, so a huge count held as a double still fits an int. It is 0
// without companies.
int CEO::GetLargestStaff() const {
    double largest = 0;
    for (const auto& company : companyList) largest = std::max(largest, company->employeeCount);
    return int(std::min(largest, COUNTLESS_STAFF));
}

void CEO::GenerateForbisTop10() {
    Forbis10.clear();
    for (const char* name : TYCOONS)
        Forbis10.push_back({name, TYCOON_WORTH + 1e6 * RandomRangeInclusive(LEAD_IN_MILLIONS)});
}

// A draw that would end below the floor is dropped whole, not cut to it: 2.05 billion stays as it
// is on -2 and becomes 5.05 billion on 3.
void CEO::AdvanceForbisTop10() {
    for (Rival& rival : Forbis10)
        if (const double worth = rival.worth + 1e9 * RandomRangeInclusive(YEAR_IN_BILLIONS); worth >= TYCOON_WORTH)
            rival.worth = worth;
}

void CEO::HandlePlayerForbisRanking(double money) {
    double place = Standings::PlaceBetween(RANKING_MARKS, money).value_or(UNRANKED);
    // A rival with exactly as much money stands ahead, so two rivals at or above the player give
    // place 3.
    if (money > TYCOON_WORTH)
        place = 1.0 + double(std::ranges::count_if(Forbis10, [&](const Rival& rival) { return rival.worth >= money; }));
    ranking = RoundToInt(place);
    Standings::ReportPlace(AchievementUtils::FORBIS_RANKING, place);
}
