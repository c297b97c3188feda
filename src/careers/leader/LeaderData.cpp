/*
 * Finds nations and wars by their ids, and keeps troops and ranks consistent across them. A nation
 * refers to its war by id alone, so the questions about enemies and losses go through FindWar,
 * where null means peace.
 */
#include "careers/leader/LeaderData.h"

#include "util/ZtUtils/Strings.h"

#include <algorithm>

// The pointer is only borrowed: the player's nation lives in this object, the others in
// npcCountries.
Country* LeaderData::FindCountry(Guid id) {
    if (id == country.id) return &country;
    return FindNpcCountry(id).get();
}

std::shared_ptr<NpcCountry> LeaderData::FindNpcCountry(Guid id) const {
    const auto found = std::ranges::find(npcCountries, id, &NpcCountry::id);
    return found == npcCountries.end() ? nullptr : *found;
}

std::shared_ptr<WarData> LeaderData::FindWar(Guid warID) const {
    const auto found = warHistory.find(warID);
    return found == warHistory.end() ? nullptr : found->second;
}

NpcCountries LeaderData::GetAllies() const {
    NpcCountries allies;
    std::ranges::copy_if(npcCountries, std::back_inserter(allies), &NpcCountry::IsAlly);
    return allies;
}

bool LeaderData::IsOnTheMap(const std::string& countryName) const {
    return ZtUtils::ToLower(country.name) == ZtUtils::ToLower(countryName) ||
           std::ranges::find(npcCountries, countryName, &NpcCountry::name) != npcCountries.end();
}

bool LeaderData::IsEnemy(const Country& other) const {
    const auto war = FindWar(country.warID);
    return war && war->GetAllianceWithoutCountry(country).countryUnitsAliveDict.contains(other.id);
}

void LeaderData::ChangeMilitaryUnits(Country& nation, double change) {
    nation.AvailableMilitaryUnitsChange(change);
    if (const auto war = FindWar(nation.warID)) {
        double& deployed = war->GetAllianceWithCountry(nation).countryUnitsAliveDict[nation.id];
        // The front can't hold more than the units that aren't at home. If a loss leaves 50 units
        // with none at home, a front of 70 drops to 50.
        deployed = std::min(deployed, nation.militaryUnits - nation.availableUnits);
    }
}

void LeaderData::UpdateCountryRankings() {
    // The player goes in first and the sort is stable, which is what settles ties. Equal nations
    // still get different ranks.
    std::vector<Country*> all = {&country};
    for (const auto& npc : npcCountries) all.push_back(npc.get());
    std::ranges::stable_sort(all, std::greater(), &Country::rankValue);
    int rank = 1;
    for (Country* nation : all) nation->rank = rank++;
}
