/*
 * Fills the views of a record label: a row in the list of labels, and the modal for the one that
 * the player has signed with. Both pass the label on to the same benefits block, and the row adds
 * an entry for each signing requirement. The modal embeds such a row to show the next better
 * label. Requirements are worked out anew on each update, so a view shows the player's state at
 * that moment.
 */
#include "careers/music/labels/LabelScreens.h"

#include "careers/music/concerts/Venues.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/practice/MusicStudio.h"
#include "core/actions/Telling.h"

using namespace MusicianUtils;
using namespace ZtUtils;

void RecordLabelBenefits::UpdateObj(const RecordLabel& label) {
    using enum RecordLabelMultiType;
    const auto value = [&](RecordLabelMultiType type) { return GetValue(label.multiplierMap, type); };
    // Cost changes are stored as negative shares, so -0.07 comes out as "-7%", with its minus
    // sign.
    const auto discount = [&](RecordLabelMultiType type) {
        return StringGreen(NumbersWithCommas(100 * value(type)) + "%");
    };
    numPlatformsText = NumbersWithCommas(value(NUM_PLATFORMS));
    numVenuesText = GetVenueSizeString(ToInt(value(VENUE_TIER)));
    numStudiosText = GetStudioSizeString(ToInt(value(STUDIO_TIER)));
    promoCostText = discount(PROMO_COST_DIST);
    perfCostText = discount(PERF_COST_DIST);
    featuringCostText = discount(FEATURING_COST_DIST);
}

void LabelRequirementObj::UpdateObj(const LabelRequirement& requirement) {
    nameText = requirement.name;
    valueText = requirement.Describe();
}

void RecordLabelListObj::UpdateObj(const RecordLabel& label) {
    const auto asked = GetSigningRequirements(label);
    const auto met = std::ranges::count_if(asked, &LabelRequirement::IsMet);
    // A refusal this year goes before the count, since the label turns the player away even with
    // all requirements met.
    const std::string standing = label.attemptedThisYear    ? StringRed("Rejected you this year")
                                 : met == std::ssize(asked) ? StringGreen("Requirements met")
                                                            : fmt::format("{} of {} requirements", met, asked.size());
    icon = GetRecordLabelTierImage(label.tier);
    nameText = label.name;
    // The best label is of the first tier.
    tierText = fmt::format("Tier {} · {}", RecordLabel::TOP_TIER + 1 - label.tier, standing);
    // Stars rise with the tier while the number in the text falls: tier 2 reads "Tier 1" and gets
    // three stars.
    starContainer.SetStars(label.tier + 1);
    benefits.UpdateObj(label);
    requirements.Show<LabelRequirementObj>(asked);
}

void RecordLabelDetailsModal::UpdateModal(const RecordLabel& recordLabel) {
    SetStory(recordLabel.name, {}, GetRecordLabelTierImage(recordLabel.tier));
    SetBkgColor(GetRecordLabelTierColor(recordLabel.tier));
    starContainer.SetStars(recordLabel.tier + 1);
    benefits.UpdateObj(recordLabel);
    AnswerWith(leaveBtn, 0);

    // This starts from the player's current label, not from recordLabel, so the two are expected
    // to be the same. On null, both widgets are hidden and the row must not be filled.
    const auto next = GetNextRecordLabel();
    nextLabelText.SetActive(next != nullptr);
    nextLabel.SetActive(next != nullptr);
    if (!next) return;
    nextLabelText = MaySignWith(*next)
                        ? "To sign with this better label, leave " + recordLabel.GetDisplayName() + " first:"
                        : "The nearest better label:";
    nextLabel.UpdateObj(*next);
    // The row is borrowed from the list, where it can be picked. Here it is only for reading, so
    // it has no button and starts expanded.
    nextLabel.selectBtn.SetActive(false);
    nextLabel.isExpanded = true;
}

ModalPtr CreateRecordLabelDetailsModal(const RecordLabel& recordLabel) {
    const auto modal = Telling::Modals().Open<RecordLabelDetailsModal>(Turn::AT_ONCE);
    modal->UpdateModal(recordLabel);
    return modal;
}
