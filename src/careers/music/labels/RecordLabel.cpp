/*
 * Holds what labels of each tier usually ask and give, and draws single labels around those
 * numbers. Create() copies the drawn values into the label, while the fame asked for is read from
 * the table each time. GetRecordLabelMultiplier() is how other code gets at the benefits of the
 * current label.
 */
#include "careers/music/labels/RecordLabel.h"

#include "careers/music/MusicianData.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

struct Tier {
    int fame;
    double plays, songs, skill;
    double promoDiscount, featuringDiscount, perfDiscount;
    double platforms, venueTier, studioTier;
};
// One row per tier, lowest first, in the order of the fields above. TierOf() clamps to TOP_TIER,
// so the two must grow together.
constexpr Tier TIERS[] = {
    {3, 1e6, 5, 10, 0.04, 0.05, 0.04, 2, 1, 2},
    {5, 200e6, 15, 20, 0.07, 0.1, 0.07, 4, 2, 3},
    {7, 1e9, 25, 30, 0.15, 0.15, 0.1, 9, 3, 4},
};
constexpr double REQUIREMENT_SPREAD_PCT = 10, DISCOUNT_SPREAD_PCT = 50;

const Tier& TierOf(int tier) { return TIERS[std::clamp(tier, 0, RecordLabel::TOP_TIER)]; }

}  // namespace

std::shared_ptr<RecordLabel> RecordLabel::Create(std::string name, int tier) {
    using enum RecordLabelMultiType;
    const Tier& usual = TierOf(tier);
    // Negated because a cost is multiplied by one plus this value: -0.1 leaves 0.9 of the price.
    const auto discount = [](double share) { return -RandomPercentSymmetricalRounded(share, DISCOUNT_SPREAD_PCT, 2); };
    const auto label = std::make_shared<RecordLabel>();
    label->id = Guid::NewGuid();
    label->name = std::move(name);
    label->tier = tier;
    label->numPlaysRequired = RandomPercentSymmetrical(usual.plays, REQUIREMENT_SPREAD_PCT);
    label->numSongsRequired = RandomPercentSymmetrical(usual.songs, REQUIREMENT_SPREAD_PCT);
    label->totalMusicalSkillRequired = RandomPercentSymmetrical(usual.skill, REQUIREMENT_SPREAD_PCT);
    // The costs vary from label to label; platforms, venues and studios are fixed by the tier.
    label->multiplierMap = {{PROMO_COST_DIST, discount(usual.promoDiscount)},
                            {FEATURING_COST_DIST, discount(usual.featuringDiscount)},
                            {PERF_COST_DIST, discount(usual.perfDiscount)},
                            {NUM_PLATFORMS, usual.platforms},
                            {VENUE_TIER, usual.venueTier},
                            {STUDIO_TIER, usual.studioTier}};
    return label;
}

int RecordLabel::GetFameRequired() const { return TierOf(tier).fame; }

// Also works in a life without musician data. The default covers that, a missing label and a
// missing entry.
double MusicianUtils::GetRecordLabelMultiplier(RecordLabelMultiType multiType, double defaultValue) {
    const auto label = Life().musicianData ? Life().musicianData->GetRecordLabel() : nullptr;
    return label ? ZtUtils::GetValue(label->multiplierMap, multiType, defaultValue) : defaultValue;
}
