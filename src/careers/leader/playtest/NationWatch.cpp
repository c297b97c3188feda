// No stock is negative, no more units are at hand than exist, nations and wars agree, and no nation is there twice.
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/wonders/Wonders.h"
#include "core/GameData.h"
#include "player/LifeWatcher.h"
#include "util/ZtUtils.h"

using namespace LeaderHelper;

namespace {

// Checks the world on both sides of a year, so that damage done by the player's actions is told
// from damage done by the year itself.
class NationWatch : public Watch {
public:
    using Watch::Watch;

    void BeforeYear() override {
        wasLeading = HasNation();
        if (wasLeading) CheckWorld();
    }
    void AfterYear() override {
        // Fails both ways: a nation without the leader's tier, and the tier without a nation.
        Expect(HasNation() == (Life().currentTier2 == Tier2Type::LEADER), "a leader and a nation don't come together");
        // Counts only a nation lost between the two calls. One given up earlier leaves wasLeading
        // false.
        if (wasLeading && !HasNation()) report.turns.push_back({"leaders lost office", "deposed"});
        if (!HasNation()) return;
        CheckWorld();
        report.figures["years as leader"] = Leader().yearsAsLeader;
        report.figures["rank of the nation"] = Nation().rank;
        report.figures["wars of the nation"] = Leader().warCount;
        report.figures["wonders"] = double(Wonders::GetCompletedWonders().size());
    }

private:
    void CheckWorld() {
        LeaderData& world = Leader();
        // Starts with the player's own nation and goes by lower case, so "Marlavia" and "marlavia"
        // are the same.
        std::set<std::string> names = {ZtUtils::ToLower(Nation().name)};
        CheckNation(Nation());
        for (const auto& npc : world.npcCountries) {
            CheckNation(*npc);
            Expect(names.insert(ZtUtils::ToLower(npc->name)).second, "a nation is there twice", npc->name);
            Expect(std::abs(npc->relations) <= NpcCountry::MAX_RELATIONS, "relations are out of range", npc->name);
        }
        for (const auto& [warID, war] : world.warHistory)
            for (const WarAlliance* side : {&war->alliance1, &war->alliance2}) {
                // A list shorter than Count() means that the side counts a country that isn't
                // found in the world.
                const auto members = side->GetCountryList(world);
                Expect(side->Count() > 0 && std::ssize(members) == side->Count(), "a war lacks members");
                for (const Country* member : members)
                    Expect(member->warID == warID, "a war's member is not in it", member->name);
            }
        Expect(Life().displayCountry == Nation().name, "a leader is shown with another country");
    }

    void CheckNation(const Country& nation) {
        // Population is tested less 1, as a nation needs at least one inhabitant: 0.5 fails, 1
        // passes.
        for (const double stock : {nation.population - 1, nation.goods, nation.landData.landSize, nation.militaryUnits,
                                   nation.availableUnits})
            Expect(std::isfinite(stock) && stock >= 0, "a nation's stock is negative or no number", nation.name);
        // May be negative, since a nation can be in debt.
        Expect(std::isfinite(nation.treasury), "a treasury is no number", nation.name);

        const auto war = Leader().FindWar(nation.warID);
        // Catches a warID without a war, and a war that doesn't list the nation.
        Expect(nation.IsAtWar() == (war && war->Has(nation)), "a nation is in a war that there isn't", nation.name);
        const double deployed =
            war ? ZtUtils::GetValue(war->GetAllianceWithCountry(nation).countryUnitsAliveDict, nation.id) : 0;
        // With 1000 units, 600 at home and 400 deployed just pass. The small margins allow for
        // rounding in doubles.
        Expect(deployed >= 0 && nation.availableUnits + deployed <= nation.militaryUnits * (1 + 1e-9) + 1e-3,
               "more units are at hand than exist", nation.name);
    }

    bool wasLeading = false;
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<NationWatch>};

}  // namespace
