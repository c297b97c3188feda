// Record labels: who there is, what they ask, signing with one and leaving it.
#pragma once
#include "util/Color.h"
#include "util/Task.h"

#include <array>
#include <memory>
#include <string>

struct RecordLabel;

// One thing that a label asks for, beside what the player has of it.
struct LabelRequirement {
    bool IsMet() const { return yours >= needed; }
    // "5 (Yours: 3)", the first in green or red.
    std::string Describe() const;

    const char* name;
    double needed, yours;
};

namespace MusicianUtils {

void GenerateRecordLabels();
// For the groups that the player may join.
void GenRecordLabelsForGroups();

std::array<LabelRequirement, 4> GetSigningRequirements(const RecordLabel& label);
// Whether it is worth asking: it may still refuse.
bool MaySignWith(const RecordLabel& label);
// Of those one tier above the player's own, the one that is nearest to signing them. Null on top, or without a label.
std::shared_ptr<RecordLabel> GetNextRecordLabel();
// Which one would notice the player in the street, or null. Who is signed hears from the best of the others.
std::shared_ptr<RecordLabel> GetEligibleRecordLabel();

void OpenRecordLabelList();
// Asks it, and it may say no.
void SignWithRecordLabel(const std::shared_ptr<RecordLabel>& recordLabel);
void ActuallySignRecordLabel(const std::shared_ptr<RecordLabel>& recordLabel);
// The one that the player has, and the way to leave it.
Task<> ViewRecordLabel();

std::string GetRecordLabelTierImage(int tier);
Color GetRecordLabelTierColor(int tier);
// In green while the player can pay it, and after the full price, struck through, when a label pays a part.
std::string GetDiscountedPriceText(double fullPrice, double price);
// These are empty without a label: over the artists to feature, before a change of group, and after it.
std::string GetRecordLabelHelpBannerText();
std::string GetRecordLabelLossHelperString();
std::string GetRecordLabelLostString();

}  // namespace MusicianUtils
