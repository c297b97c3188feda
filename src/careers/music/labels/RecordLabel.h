// A record label: what it asks of a musician, and what it does for one.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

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
