/*
 * Fills the diplomacy screen with the player's nation on top and a sortable list of the others
 * below. Update writes the upper part, then either shows the list as it stands or sorts it anew,
 * and both ways end in ShowList, which builds the rows. The sorts reorder the leader's own
 * npcCountries, so the order outlives the page. Row buttons hand over to Diplomacy and Wars with
 * an id alone.
 */
#include "careers/leader/diplomacy/DiplomacyPage.h"

#include "careers/leader/LeaderHelper.h"
#include "careers/leader/diplomacy/Diplomacy.h"
#include "careers/leader/wars/Wars.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace LeaderHelper;
using namespace ZtUtils;

namespace {

// These are positions in the list that OfferSorts passes to Init, so the two must change together.
enum Sort { BY_RANK, BY_WAR_STATUS };

// IsAtWar comes first so that a nation at peace is never matched, whatever its warID holds.
bool IsInPlayerWar(const Country& npc) { return npc.IsAtWar() && npc.warID == Nation().warID; }

}  // namespace

void CountryRow::UpdateObj(const NpcCountry& npc) {
    flagIcon = GetCountryFlagIconName(npc.name);
    rankText = fmt::format("Rank #{}", npc.rank);
    nameText = npc.name;
    sizeText = GetSizeName(npc.size);
    populationText = NumbersWithCommasShortened(Round(npc.population), false);
    wealthText = MoneyBalanceFormat(npc.treasury, true);
    militaryText = NumbersWithCommasShortened(Round(npc.militaryUnits), false);
    goodsText = NumbersWithCommasShortened(Round(npc.goods), false);
    nukesText = NumbersWithCommas(npc.nukeCount);
    relationsText = Signed(npc.relations);
    relationsFlavText = npc.GetRelationStatus();
    relationsFlavText.SetColor(npc.IsAlly() || npc.IsAdversary() ? std::optional(GetConditionColor(npc.IsAlly()))
                                                                 : std::nullopt);

    const bool isEnemy = Leader().IsEnemy(npc);
    atWarText.SetActive(npc.IsAtWar());
    // A war the player has no part in reads "At War" in the military colour. Only in a shared war
    // does the side matter.
    atWarText = !IsInPlayerWar(npc) ? "At War" : isEnemy ? "Your Enemy" : "On Your Side";
    atWarText.SetColor(IsInPlayerWar(npc) ? GetConditionColor(!isEnemy) : Colors().militaryColor);
}

void CountryListingObj::UpdateObj(const NpcCountry& npc) {
    CountryRow::UpdateObj(npc);
    for (ui::Button* deal : {&tradeBtn, &giftBtn, &bribeBtn}) deal->SetInteractable(!npc.IsAtWar(), "At war");
    // Peace is asked for again so that "Friends" does not replace "At war" as the reason on a
    // closed button. Trade stays open at full relations.
    if (!npc.IsAtWar() && npc.relations >= NpcCountry::MAX_RELATIONS)
        for (ui::Button* present : {&giftBtn, &bribeBtn}) present->SetInteractable(false, "Friends");
    // Only a nation in the player's own war is closed here. One that fights others can still have
    // war declared on it.
    warBtn.SetInteractable(!IsInPlayerWar(npc), "At war");
    warStatusBtn.SetActive(npc.IsAtWar());
    // The handlers copy ids and hold no reference to npc, since a click comes long after this
    // call.
    tradeBtn.onClick = [id = npc.id] { Diplomacy::TradeCountry(id); };
    giftBtn.onClick = [id = npc.id] { Diplomacy::GiftCountry(id); };
    bribeBtn.onClick = [id = npc.id] { Diplomacy::BribeCountry(id); };
    warBtn.onClick = [id = npc.id] { Wars::DeclareWar(id); };
    warStatusBtn.onClick = [warID = npc.warID] { Wars::ShowWarStatusModal(warID); };
}

void DiplomacyPage::Update() {
    const LeaderData& leader = Leader();
    const PlayerCountry& nation = leader.country;
    flagIcon = GetCountryFlagIconName(nation.name);
    nameText = nation.name;
    rankText = fmt::format("Rank #{}", nation.rank);
    sizeText = GetSizeName(nation.size);
    militaryText = NumbersWithCommasShortened(Round(nation.militaryUnits));
    goodsText = NumbersWithCommasShortened(Round(nation.goods));
    conqueredCountText = fmt::format("{} conquered", leader.conquestCount);
    conqueredCountText.SetActive(leader.conquestCount > 0);

    const auto war = leader.FindWar(nation.warID);
    atWarText.SetActive(bool(war));
    if (war) atWarText = fmt::format("At War ({})", StringWithCount(war->yearsAtWar, "yr"));
    ownCountryInfoBtn.SetActive(bool(war));
    ownCountryInfoBtn.onClick = [warID = nation.warID] { Wars::ShowWarStatusModal(warID); };

    sortingObject.SetActive(!leader.npcCountries.empty());
    // Same nation and same year: the rows get fresh figures but keep their order and the scroll
    // position.
    if (sortedNation == nation.id && sortedYear == leader.yearsAsLeader) return ShowList();
    // The sorts are set up only for a new nation, so a new year applies again whichever sort the
    // player chose.
    if (sortedNation != nation.id) OfferSorts();
    sortedNation = nation.id;
    sortedYear = leader.yearsAsLeader;
    sortingObject.ApplyCurrentSort();
}

// Descending swaps the operands instead of negating the test, which keeps the comparison strict.
// Equal keys therefore keep their earlier order both ways: sorting by rank and then by war status
// leaves each war group in rank order.
template <class Key> SortingItem DiplomacyPage::SortBy(std::string text, bool startsDescending, Key key) {
    const auto sort = [this, key](bool isDescending) {
        std::ranges::stable_sort(Leader().npcCountries, [&](const auto& a, const auto& b) {
            return isDescending ? key(*b) < key(*a) : key(*a) < key(*b);
        });
        ShowList();
        countryListAdapter.ScrollTo(0);
    };
    return {std::move(text), sort, startsDescending};
}

void DiplomacyPage::OfferSorts() {
    // The war key adds two bools: 0 at peace, 1 in a war of others, 2 in the player's war, so
    // descending puts the player's war on top.
    sortingObject.Init(
        {SortBy("Sort by Rank", true, [](const NpcCountry& npc) { return npc.rankValue; }),
         SortBy("Sort by War Status", true, [](const NpcCountry& npc) { return IsInPlayerWar(npc) + npc.IsAtWar(); }),
         SortBy("Sort by Alphabetical", false, [](const NpcCountry& npc) { return ToLower(npc.name); }),
         SortBy("Sort by Relation", true, [](const NpcCountry& npc) { return npc.relations; })},
        Nation().IsAtWar() ? BY_WAR_STATUS : BY_RANK);
}

void DiplomacyPage::ShowList() { countryListAdapter.SetItems<CountryListingObj>(Leader().npcCountries); }
