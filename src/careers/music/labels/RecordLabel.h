// A record label: what it asks of a musician, and what it does for one.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>
#include <string>

enum class RecordLabelMultiType {
    PROMO_COST_DIST,
    FEATURING_COST_DIST,
    PERF_COST_DIST,
    NUM_PLATFORMS,
    VENUE_TIER,
    STUDIO_TIER
};

struct RecordLabel {
    static constexpr int TOP_TIER = 2;

    // Draws what it asks and what it does.
    static std::shared_ptr<RecordLabel> Create(std::string name, int tier);

    int GetFameRequired() const;
    std::string GetDisplayName() const { return "<b>" + name + "</b>"; }

    Guid id;
    std::string name;
    int tier = 0;
    OrderedMap<RecordLabelMultiType, double> multiplierMap;  // A cost is multiplied by one plus its value.
    bool attemptedThisYear = false;
    double numSongsRequired = 0, numPlaysRequired = 0, totalMusicalSkillRequired = 0;
    FIELDS(id, name, tier, multiplierMap, attemptedThisYear, numSongsRequired, numPlaysRequired,
           totalMusicalSkillRequired)
};

namespace MusicianUtils {

// Of the label that the player or their group has signed with.
double GetRecordLabelMultiplier(RecordLabelMultiType multiType, double defaultValue);

}  // namespace MusicianUtils
