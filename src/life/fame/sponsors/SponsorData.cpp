/*
 * Makes sponsors out of database rows and draws what is random about them from the table row of
 * their tier. Create draws a multiplier for each valid slot and then the requirements.
 * GenerateSlotContract later applies the stored multiplier to a freshly drawn salary, so a
 * sponsor's taste for a slot stays the same while its offers vary. The requirements sit in reqMap
 * behind a common base, so checks and texts can loop over them without knowing the kinds. Set the
 * tier before drawing anything, because multipliers, salaries and fame levels are all read from
 * its row.
 */
#include "life/fame/sponsors/SponsorData.h"

#include "core/GameData.h"
#include "life/fame/FameManager.h"
#include "life/fame/FameUtils.h"
#include "life/fame/sponsors/SponsorContracts.h"
#include "progression/Tier2StaticData.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/images/FameImgHelper.h"
#include "util/LevelCurve.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr double SPONSOR_LEVEL_REQ_BASE = 100, SPONSOR_LEVEL_REQ_POWER_BASE = 11.288;
// One curve serves both directions, so that GetLevel and GetExpForLevel can't drift apart.
constexpr LevelCurve CURVE = {SPONSOR_LEVEL_REQ_BASE, SPONSOR_LEVEL_REQ_POWER_BASE,
                              SponsorRelationship::SPONSOR_MAX_LEVEL};

constexpr IntRange CONTRACT_YEARS = {2, 5}, SPONSOR_STAT_REQ_RANGE = {50, 100};
constexpr Stat STATS_ASKED_FOR[] = {Stat::appearance, Stat::charisma,     Stat::happiness,
                                    Stat::health,     Stat::intelligence, Stat::karma};

// A save may name a row that the table doesn't have. Only the logo comes from there, so the sponsor's deals stand.
constexpr char LOGO_OF_UNKNOWN_SPONSOR[] = "office_building";

// clang-format off
constexpr std::array<SponsorTierStaticData, 4> TIERS = {{
    // Salary                          Slot multiplier  Fame      Endorsement
    {{40 * THOUSAND, 500 * MILLION},   {1, 1},          {1, 3},   {1, 5 * THOUSAND}},
    {{MILLION, 10 * MILLION},          {1, 3},          {10, 15}, {250 * THOUSAND, MILLION}},
    {{100 * THOUSAND, MILLION},        {1, 2},          {3, 10},  {10 * THOUSAND, 250 * THOUSAND}},
    {{10 * THOUSAND, 100 * THOUSAND},  {0.5, 1.5},      {1, 3},   {5 * THOUSAND, 10 * THOUSAND}},
}};
// clang-format on

}  // namespace

// The bound itself is enough: when 70 is asked for, a stat of 70 passes and 69 fails. Fame is
// compared in the same way, a career only for being the same one.
bool SponsorStatReq::MeetsReq(const GameData& gd) const { return GetValue(gd.stats, stat) >= req; }
bool SponsorT2Req::MeetsReq(const GameData& gd) const { return gd.currentTier2 == tier2Type; }
bool SponsorFameReq::MeetsReq(const GameData& gd) const { return FameUtils::GetFameLevel(gd) >= req; }

std::string SponsorStatReq::GetDisplayString() const {
    return StatChangeFormat(ToTitleCase(EnumName(stat)), BoldText(req));
}

std::string SponsorT2Req::GetDisplayString() const {
    // The lookup may give null, in which case the career is shown as blank.
    const Tier2StaticData* career = ProgressionUtils::GetStaticData(tier2Type);
    return StatChangeFormat("Career", Bold(career ? career->personTitleString : ""));
}

std::string SponsorFameReq::GetDisplayString() const {
    return StatChangeFormat("Fame", Bold(fmt::format("Level {}", req)));
}

int SponsorRelationship::GetLevel(double withExp) const { return CURVE.GetLevel(withExp); }

double SponsorRelationship::GetExpForLevel(int level) const { return CURVE.GetExpForLevel(level); }

void SponsorRelationship::HandleLevelUp(int prevLevel, int currLevel) {
    FameManager::HandleSponsorRelationshipLevelUp(prevLevel, currLevel, sponsorId);
}

std::shared_ptr<SponsorData> SponsorData::Create(const DB_FameSponsor& dbSponsorData) {
    auto sponsor = std::make_shared<SponsorData>();
    // The relationship needs its own copy of the id: it has no link back to its sponsor, and
    // HandleLevelUp passes on nothing else to name it. The two must stay equal.
    sponsor->sponsorId = sponsor->relationship.sponsorId = Guid::NewGuid();
    sponsor->tier = dbSponsorData.tier;
    sponsor->dbID = dbSponsorData.id;
    sponsor->name = dbSponsorData.name;
    sponsor->sponsorType = SponsorType(dbSponsorData.type);
    // The results are dropped on purpose. The first call for a slot draws its multiplier and
    // stores it, so a new sponsor starts with all of them settled.
    for (const SponsoredSlotType slot : FameUtils::VALID_SPONSOR_SLOT_TYPES)
        sponsor->GetSponsoredSlotTypeMultiplier(slot);
    sponsor->GenerateReqs();
    return sponsor;
}

// Not const, because a missing entry is drawn and kept here. The check comes first so that a
// multiplier, once drawn, is never drawn again; a sponsor loaded without one for this slot gets it
// on the first call.
double SponsorData::GetSponsoredSlotTypeMultiplier(SponsoredSlotType slotType) {
    if (!sponsoredSlotTypeMultipliers.contains(slotType))
        sponsoredSlotTypeMultipliers[slotType] =
            RandomRangeInclusive(FameUtils::GetSponsorTierStaticData(tier).slotTypeMultRange);
    return sponsoredSlotTypeMultipliers.at(slotType);
}

// For a tier 2 sponsor with a multiplier of 1.5, a drawn salary of 400,000 becomes an amount of
// 600,000, rounded to two decimals. The contract is only returned: putting it into contractOffers
// or contracts is left to the caller.
std::shared_ptr<SponsorSlotContract> SponsorData::GenerateSlotContract(SponsoredSlotType slotType, int age) {
    const int years = RandomRangeInclusive(CONTRACT_YEARS);
    const double salary = RandomRangeStdDevDynamic(FameUtils::GetSponsorTierStaticData(tier).salaryRange);
    const ContractVariableValues terms = {Round(salary * GetSponsoredSlotTypeMultiplier(slotType), 2), years};
    return std::make_shared<SponsorSlotContract>(terms, age, sponsorId, slotType);
}

// Assigning the whole map drops the former requirements, so that an old stat can't linger beside a
// new career. Contracts aren't touched. A tier 1 sponsor, for example, asks for a fame level from
// 10 to 15 and one thing more.
void SponsorData::GenerateReqs() {
    const auto fame = std::make_shared<SponsorFameReq>();
    fame->req = RandomRangeInclusive(FameUtils::GetSponsorTierStaticData(tier).fameMinRange);
    reqMap = {{SponsorReqType::FAME, fame}};

    // Either branch adds one entry under a key of its own, so the map ends up with two
    // requirements.
    if (HandleRoll(50.0)) {
        const auto career = std::make_shared<SponsorT2Req>();
        career->tier2Type = GetRandomFromList(FameUtils::GetSponsorableT2Types());
        reqMap[SponsorReqType::T2TYPE] = career;
    } else {
        const auto stat = std::make_shared<SponsorStatReq>();
        stat->stat = GetRandomFromList(STATS_ASKED_FOR);
        stat->req = RandomRangeStdDevDynamic(SPONSOR_STAT_REQ_RANGE);
        reqMap[SponsorReqType::STAT] = stat;
    }
}

// A line is added for each requirement that fails, even if its text is empty. MeetsRequirements
// relies on this, as it takes an empty list to mean that everything is met.
std::vector<std::string> SponsorData::GetMissingReqStringList(const GameData& gd) const {
    std::vector<std::string> lines;
    for (const auto& [type, req] : reqMap)
        if (!req->MeetsReq(gd)) lines.push_back(req->GetDisplayString());
    return lines;
}

std::string SponsorData::GetReqString(bool showPreamble) const {
    std::vector<std::string> lines;
    if (showPreamble) lines.push_back("Contract Requirements:");
    for (const auto& [type, req] : reqMap) lines.push_back(req->GetDisplayString());
    return CombineStringListToString(lines, "\n");
}

namespace FameUtils {

// The tier is itself the index, so the order of the rows matters: row 0 belongs to JOKE_TIER, row
// 1 to the grandest. With four rows, at() throws std::out_of_range for 4 or for a negative tier.
const SponsorTierStaticData& GetSponsorTierStaticData(int tier) { return TIERS.at(tier); }

SponsoredSlotTypeStaticData GetStaticData(SponsoredSlotType slotType) {
    // The rows follow the order of SponsoredSlotType, from APPAREL at 0 to DRINK at 2, and a new
    // slot needs its row in the same place. NONE is -1 and has no row.
    constexpr std::pair<const char*, FameIcon> SLOTS[] = {std::pair("Apparel", FameIcon::SPONSOR_APPAREL),
                                                          std::pair("Footwear", FameIcon::SPONSOR_FOOTWEAR),
                                                          std::pair("Beverage", FameIcon::SPONSOR_DRINK)};
    const auto& [name, icon] = RowOf(SLOTS, slotType);
    return {name, FameImgHelper::GetPath(icon)};
}

// GenerateReqs picks from this list, so leaving CRIMINAL out here keeps it from being drawn as a
// requirement.
std::vector<Tier2Type> GetSponsorableT2Types() {
    std::vector<Tier2Type> careers;
    for (const Tier2StaticData& career : ProgressionUtils::GetValidTier2s())
        if (career.type != Tier2Type::CRIMINAL) careers.push_back(career.type);
    return careers;
}

std::string GetImgPath(const SponsorData& sponsor) {
    // Only std::out_of_range is turned into the stand-by logo; other exceptions pass on to the
    // caller.
    try {
        return DatabaseHelper::instance->GetFameSponsorByID(sponsor.dbID).icon;
    } catch (const std::out_of_range&) { return LOGO_OF_UNKNOWN_SPONSOR; }
}

}  // namespace FameUtils
