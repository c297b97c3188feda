#include "careers/music/labels/RecordLabel.h"

#include "careers/music/MusicianData.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"

double MusicianUtils::GetRecordLabelMultiplier(RecordLabelMultiType multiType, double defaultValue) {
    const auto label = Life().musicianData ? Life().musicianData->GetRecordLabel() : nullptr;
    return label ? ZtUtils::GetValue(label->multiplierMap, multiType, defaultValue) : defaultValue;
}
