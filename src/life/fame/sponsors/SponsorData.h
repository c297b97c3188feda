// A company that pays the famous and their teams. A life has two dozen, in WorldData::allSponsors.
#pragma once
#include "core/stats/Stat.h"
#include "progression/Tier2Type.h"
#include "util/Guid.h"
#include "util/Levels.h"

struct DB_FameSponsor;
struct GameData;
struct SponsorSlotContract;

enum class SponsorType { APPAREL = 1, RESTAURANT };
// What a sponsor can pay the player to be seen with.
enum class SponsoredSlotType { APPAREL, FOOTWEAR, DRINK, NONE = -1 };
enum class SponsorReqType { STAT, T2TYPE, FAME };

// What a sponsor asks of the player. The base asks nothing.
struct SponsorReq {
    virtual ~SponsorReq() = default;
    virtual bool MeetsReq(const GameData&) const { return true; }
    virtual std::string GetDisplayString() const { return {}; }

    double req = 0;
    FIELDS(req)
};

struct SponsorStatReq : SponsorReq {
    bool MeetsReq(const GameData& gd) const override;
    std::string GetDisplayString() const override;

    Stat stat = Stat::appearance;
    DERIVED_FIELDS(SponsorReq, stat)
};

struct SponsorT2Req : SponsorReq {
    bool MeetsReq(const GameData& gd) const override;
    std::string GetDisplayString() const override;

    Tier2Type tier2Type = Tier2Type::CEO;
    DERIVED_FIELDS(SponsorReq, tier2Type)
};

struct SponsorFameReq : SponsorReq {
    bool MeetsReq(const GameData& gd) const override;
    std::string GetDisplayString() const override;

    DERIVED_FIELDS(SponsorReq)
};

// How well a sponsor and the player get on. It only grows.
struct SponsorRelationship : Levelupable {
    static constexpr int SPONSOR_MAX_LEVEL = 20;

    SponsorRelationship() { maxLevel = SPONSOR_MAX_LEVEL; }
    int GetLevel(double withExp) const override;
    double GetExpForLevel(int level) const override;
    void HandleLevelUp(int prevLevel, int currLevel) override;

    Guid sponsorId;
    DERIVED_FIELDS(Levelupable, sponsorId)
};

struct SponsorData {
    static constexpr int JOKE_TIER = 0, MOST_STARS = 3;
    using Contracts = OrderedMap<SponsoredSlotType, std::shared_ptr<SponsorSlotContract>>;

    // Draws its multipliers and requirements. The constructor draws nothing, and is for loading.
    static std::shared_ptr<SponsorData> Create(const DB_FameSponsor& dbSponsorData);

    // None for a joke.
    int GetTierStars() const { return tier == JOKE_TIER ? 0 : MOST_STARS + 1 - tier; }
    // Drawn when it is first asked for.
    double GetSponsoredSlotTypeMultiplier(SponsoredSlotType slotType);
    std::shared_ptr<SponsorSlotContract> GenerateSlotContract(SponsoredSlotType slotType, int age);

    // A level of fame, and either a stat or a career.
    void GenerateReqs();
    bool MeetsRequirements(const GameData& gd) const { return GetMissingReqStringList(gd).empty(); }
    std::vector<std::string> GetMissingReqStringList(const GameData& gd) const;
    // One a line.
    std::string GetReqString(bool showPreamble = false) const;

    Guid sponsorId;
    int tier = 0;  // 1 is the grandest, 3 the corner shop.
    int dbID = 0;
    std::string name;
    SponsorType sponsorType = SponsorType::APPAREL;
    Contracts contracts;       // Only what was signed.
    Contracts contractOffers;  // What is on the table, for a first contract or in place of one.
    OrderedMap<SponsoredSlotType, double> sponsoredSlotTypeMultipliers;
    OrderedMap<SponsorReqType, std::shared_ptr<SponsorReq>> reqMap;
    SponsorRelationship relationship;
    FIELDS(sponsorId, tier, dbID, name, sponsorType, contracts, contractOffers, sponsoredSlotTypeMultipliers, reqMap,
           relationship)
};

struct SponsorTierStaticData {
    DoubleRange salaryRange, slotTypeMultRange;
    IntRange fameMinRange;
    DoubleRange endorsementRange;
};

struct SponsoredSlotTypeStaticData {
    std::string displayName, iconName;
};

namespace FameUtils {

inline constexpr SponsoredSlotType VALID_SPONSOR_SLOT_TYPES[] = {SponsoredSlotType::APPAREL,
                                                                 SponsoredSlotType::FOOTWEAR, SponsoredSlotType::DRINK};

// These two throw for a tier or a slot that doesn't exist.
const SponsorTierStaticData& GetSponsorTierStaticData(int tier);
SponsoredSlotTypeStaticData GetStaticData(SponsoredSlotType slotType);
std::vector<Tier2Type> GetSponsorableT2Types();
// The key of its icon.
std::string GetImgPath(const SponsorData& sponsor);

}  // namespace FameUtils
