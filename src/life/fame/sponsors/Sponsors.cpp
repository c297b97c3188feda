// The sponsors of the world, and their year.
#include "core/WorldData.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/fame/FameManager.h"
#include "life/fame/sponsors/SponsorContracts.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int SPONSORS_TO_GEN = 12;  // Of each type.
// Drawn once a year for each slot held, not once for each sponsor.
constexpr IntRange SPONSOR_ANNUAL_SATISFACTION_GAIN = {2, 5};

// Nobody sponsors drinks.
constexpr std::pair<SponsoredSlotType, SponsorType> WHO_SPONSORS_WHAT[] = {
    {SponsoredSlotType::APPAREL, SponsorType::APPAREL}, {SponsoredSlotType::FOOTWEAR, SponsorType::APPAREL}};

WorldData& World() { return Life().GetWorldData(); }

// Builds the new map completely before it takes the place of the old one. Signed contracts live
// inside the sponsors and leave the world with them. The slots must be cleared too: Create hands
// out new Guids, so an entry left behind would name a sponsor that can no longer be found.
void ReplaceSponsors(const std::vector<SponsorType>& types) {
    GameData::ById<SponsorData> sponsors;
    for (const SponsorType type : types)
        for (const DB_FameSponsor& row : DatabaseHelper::instance->GetFameSponsors(int(type), SPONSORS_TO_GEN)) {
            const auto sponsor = SponsorData::Create(row);
            sponsors[sponsor->sponsorId] = sponsor;
        }
    World().allSponsors = std::move(sponsors);
    Life().sponsoredSlots = {};  // Their holders are gone.
}

}  // namespace

void FameManager::GenerateAllSponsors() { ReplaceSponsors(GetEnumValues<SponsorType>()); }

// Without overwriteData this does nothing as soon as the world has any sponsor, of whatever type.
// With it, sponsors of the other type go as well, since the whole map is replaced.
void FameManager::GenerateSponsors(SponsorType sponsorType, bool overwriteData) {
    if (overwriteData || World().allSponsors.empty()) ReplaceSponsors({sponsorType});
}

FameManager::Sponsors FameManager::GetEligibleSponsors() {
    Sponsors eligible;
    for (const auto& [id, sponsor] : World().allSponsors)
        if (IsEligibleFor(*sponsor)) eligible.push_back(sponsor);
    return eligible;
}

// The table turns the slot into a type of sponsor. Apparel and footwear lead to the same sponsors,
// and a drink slot matches no row, so its list is empty. A slot has one row at most, which keeps a
// sponsor from being listed twice.
FameManager::Sponsors FameManager::GetAllSponsorsForSponsorSlotType(SponsoredSlotType slotType, bool includeJoke) {
    Sponsors found;
    for (const auto& [slot, type] : WHO_SPONSORS_WHAT)
        for (const auto& [id, sponsor] : World().allSponsors)
            if (slot == slotType && sponsor->sponsorType == type &&
                (includeJoke || sponsor->tier != SponsorData::JOKE_TIER))
                found.push_back(sponsor);
    return found;
}

// The override lets the player pass with every sponsor, whatever the requirements say.
bool FameManager::IsEligibleFor(const SponsorData& sponsor) {
    return instance->overrideSponsorReqCheck || sponsor.MeetsRequirements(Life());
}

// Takes two steps: sponsoredSlots names the holder, and the holder's contracts have the deal.
// Whoever changes one must change the other, because a slot that is taken is expected to have its
// contract there. Null means that nobody holds the slot.
std::shared_ptr<SponsorSlotContract> FameManager::GetSponsorSlotContract(SponsoredSlotType slotType) {
    if (!Life().sponsoredSlots.contains(slotType)) return nullptr;
    return World().GetSponsorData(Life().sponsoredSlots.at(slotType))->contracts.at(slotType);
}

double FameManager::GetTotalSponsorRevenue() {
    double revenue = 0;
    for (const auto& [slot, sponsorId] : Life().sponsoredSlots)
        revenue += GetSponsorSlotContract(slot)->GetAnnualSalary();
    return revenue;
}

// A sponsor who holds two slots gains twice, but the story sums it up: draws of 3 and 4 are told
// as one gain of 7. That is why the gains are collected by sponsor and not by slot.
void FameManager::AdvanceSponsors() {
    OrderedMap<Guid, int> gains;
    for (const auto& [slot, sponsorId] : Life().sponsoredSlots) {
        const int gain = RandomRangeInclusive(SPONSOR_ANNUAL_SATISFACTION_GAIN);
        World().GetSponsorData(sponsorId)->relationship.GainExp(gain);
        gains[sponsorId] += gain;
    }
    // Without revenue there is neither a payment nor an event, though any satisfaction gained
    // above is kept.
    if (const double revenue = GetTotalSponsorRevenue(); revenue != 0) {
        MoneyChange::ChangeMoney(revenue);
        std::string story = "I received the payments from my sponsorship deals!\n" + MoneyChangeFormat(revenue);
        for (const auto& [sponsorId, gain] : gains)
            story +=
                "\n" +
                ChangeLine(AppendPossessiveForName(World().GetSponsorData(sponsorId)->name) + " satisfaction", gain);
        EventsManager::AddEvent(story);
    }
    // All sponsors ask for something new each year, including those with a deal. Running deals go
    // on, because only reqMap is redrawn.
    for (const auto& [id, sponsor] : World().allSponsors) sponsor->GenerateReqs();
}

// Only tells the player. The sponsor must be in the world under this id, as its name is read from
// there.
void FameManager::HandleSponsorRelationshipLevelUp(int prevLevel, int currLevel, Guid sponsorGuid) {
    Modals().CreateGenericConfirmModal("LEVEL UP",
                                       fmt::format("Relationship with <b>{}</b> increased from <b>{}</b> to <b>{}</b>",
                                                   World().GetSponsorData(sponsorGuid)->name, prevLevel, currLevel),
                                       "white_arrow_up");
}
