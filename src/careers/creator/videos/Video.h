// One upload, and how it is watched year after year.
#pragma once
#include "util/Fields.h"
#include "util/Ranges.h"

#include <string>

struct Video {
    bool RollViral() const;
    // A year of views, likes and revenue. `isRigged` is the shop's thumb on the scale.
    void CalculateViewGain(double subscribers, bool isViral, bool isRigged);

    std::string title, vidType, imgPath;
    double quality = 0, views = 0, viewGain = 0, increasePercentage = 0, likes = 0, dislikes = 0;
    int likeRatio = 50;
    double revenue = 0;  // A year.
    int yearsUploaded = 0;
    double subsOnCreation = 0, collabSubs = 0;
    bool beenViral = false, isTrending = false, isCollab = false, didTrend = false;
    FIELDS(title, vidType, imgPath, quality, views, viewGain, increasePercentage, likes, dislikes, likeRatio, revenue,
           yearsUploaded, subsOnCreation, collabSubs, beenViral, isTrending, isCollab, didTrend)
};

namespace VideoUtils {

inline constexpr double BEST_QUALITY = 100, HORRIBLE_QUALITY = 20;
inline constexpr double RIGGED_FACTOR = 1.05;

DoubleRange CalculateVidQuality(int energy, double money);
DoubleRange CalculateCollabVidQuality(double money);
// With that much even the worst outcome is the best.
double CalcMostUsefulMoney(int energy);
double CalcMostUsefulCollabMoney();
std::string GetVideoQualityString(double quality);
std::string GetVidQualityRangeString(DoubleRange quality);
std::string GetTypeImagePath(const std::string& videoType);
// " video", to go after a type's name. A music video has it already.
const char* GetVideoWord(const std::string& videoType);

// In percent. Anything from nothing is 100.
double IncreaseOf(double before, double gain);
// " (+12.5%)", or nothing.
std::string GetIncreaseString(double percentage);

}  // namespace VideoUtils
