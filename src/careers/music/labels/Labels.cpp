/*
 * Draws the record labels of a musician's life, measures the player against what they ask, and
 * carries out signing and leaving. GetSigningRequirements() is the common base: the list rows,
 * MaySignWith(), the search for the next label and the one for a label that notices the player all
 * judge by it. A pick in the list goes to SignWithRecordLabel(), which ends in a deal, a refusal
 * or an explanation. The labels are shared objects in the musician's data, so a refusal marked on
 * one is seen wherever that label is used.
 */
#include "careers/music/labels/Labels.h"

#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/LabelScreens.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "meta/lifepoints/LPItemType.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/MusicianDB.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"
#include "ui/modal/ListModalData.h"
#include "util/ZtUtils/Needs.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// Asked for once per tier, so three tiers give at most 15 labels.
constexpr int LABELS_PER_TIER = 5;
// The chance is rolled after the requirements are met, so meeting them does not guarantee a deal.
// Signing gains as much happiness as a refusal costs.
constexpr int SIGNING_CHANCE = 90, HAPPINESS_AT_STAKE = 5;
constexpr int GROUP_TOP_LABEL_CHANCE = 2, GROUP_LOWER_LABEL_CHANCE = 30;
// A label that hears the player in the street asks no fame, and only this much of the rest.
constexpr double SHARE_FOR_DISCOVERY = 0.6;

// Null without a label. The caller shares ownership, so the label outlives its removal from the
// musician's data, which ViewRecordLabel() counts on.
std::shared_ptr<RecordLabel> CurrentLabel() { return SafeGetMusicianData().GetRecordLabel(); }

// Lists the requirements that are met too; Describe() tells them apart by colour.
void ShowMissingRequirements(const RecordLabel& label) {
    std::string text = "You don't meet the signing requirements for " + label.GetDisplayName() + "...\n";
    for (const LabelRequirement& requirement : GetSigningRequirements(label))
        text += "\n" + BoldText(requirement.name) + "\n" + requirement.Describe();
    Modals().CreateGenericRedModal("Missing Requirements", text, "sad");
}

// The mark makes MaySignWith() and SignWithRecordLabel() turn the player away from now on. It has
// to be set before ShowAndSave() to be part of what is saved.
void BeRefused(RecordLabel& label) {
    label.attemptedThisYear = true;
    ChangeHappiness(-HAPPINESS_AT_STAKE);
    // Left without its last word, so that the modal can end it with "you!" and the player's own
    // account with "me!".
    const std::string story =
        "After some back and forth discussion, " + label.GetDisplayName() + " has refused to sign ";
    Modals().CreateGenericRedModal("Rejected", story + "you!\n" + StatLine(), "sad");
    Conclude(story + "me!");
    ShowAndSave();
}

}  // namespace

// The rounding is only for show, as IsMet() compares with the exact number. For whole counts both
// agree: 5 misses 5.3 and the 6 shown, and 6 reaches both.
std::string LabelRequirement::Describe() const {
    // Of a label that wants 5.3 songs, five are too few.
    return fmt::format("{} (Yours: {})", Needed(NumbersWithCommasShortened(std::ceil(needed), false), IsMet()),
                       NumbersWithCommasShortened(yours, false));
}

namespace MusicianUtils {

// Replaces the old list instead of adding to it. The tiers are added from the lowest up, and
// GetEligibleRecordLabel() relies on that order.
void GenerateRecordLabels() {
    auto& labels = SafeGetMusicianData().generatedRecordLabels;
    labels.clear();
    for (int tier = 0; tier <= RecordLabel::TOP_TIER; tier++)
        for (const MusicianDB::RecordLabel& row :
             DatabaseHelper::instance->GetRecordLabelsByTier(tier, LABELS_PER_TIER))
            labels.push_back(RecordLabel::Create(row.name, row.tier));
}

// Run this after GenerateRecordLabels(), since the groups share labels from that list instead of
// getting their own copies.
void GenRecordLabelsForGroups() {
    const MusicianData& musician = SafeGetMusicianData();
    MusicianData::List<RecordLabel> top, lower;
    for (const auto& label : musician.generatedRecordLabels)
        (label->tier == RecordLabel::TOP_TIER ? top : lower).push_back(label);
    for (const auto& [id, group] : musician.generatedGroups) {
        // A famous group gets a top label without a roll. The second roll happens only when the
        // first fails, and a group that misses both keeps its recordLabel as it was.
        if (group->isFamous || HandleWholeRoll(GROUP_TOP_LABEL_CHANCE)) group->recordLabel = GetRandomFromList(top);
        else if (HandleWholeRoll(GROUP_LOWER_LABEL_CHANCE)) group->recordLabel = GetRandomFromList(lower);
    }
}

// The order is part of the contract: GetEligibleRecordLabel() unpacks the four by position. Fame
// comes from the label's tier, while the other three were drawn for this label. The player's side
// is read at the time of the call, so don't keep the result across changes.
std::array<LabelRequirement, 4> GetSigningRequirements(const RecordLabel& label) {
    const MusicianData& musician = SafeGetMusicianData();
    return {
        {{"Fame Level", double(label.GetFameRequired()), double(FameUtils::GetCurrentFameLevel())},
         {"Total Skill Level", label.totalMusicalSkillRequired, double(GetTotalSkillLevel(GetPlayerMusicSkillMap()))},
         {"Total Released Songs", label.numSongsRequired, double(musician.GetReleasedSongsCount())},
         {"Total Song Plays", label.numPlaysRequired, musician.GetAllSongsTotalPlays()}}};
}

bool MaySignWith(const RecordLabel& label) {
    return !label.attemptedThisYear && std::ranges::all_of(GetSigningRequirements(label), &LabelRequirement::IsMet);
}

// Works on a copy of the list, so that striking labels from it leaves the musician's own list
// whole.
std::shared_ptr<RecordLabel> GetNextRecordLabel() {
    const auto own = CurrentLabel();
    auto labels = SafeGetMusicianData().generatedRecordLabels;
    // Without a label everything is struck, and on the top tier nothing matches. Both leave the
    // list empty, which gives null below. Testing own first also keeps it from being read when
    // null.
    std::erase_if(labels, [&](const auto& label) { return !own || label->tier != own->tier + 1; });
    // Each requirement adds its share, at most 1, so that plenty of one can't make up for a lack
    // of another. With shares of 0.8, 1, 0.75 and 0.5 a label scores 3.05. One that meets all four
    // but has refused this year scores 4 - 1 = 3 and comes after it.
    const auto nearness = [](const std::shared_ptr<RecordLabel>& label) {
        double met = label->attemptedThisYear ? -1 : 0;
        for (const LabelRequirement& asked : GetSigningRequirements(*label))
            met += std::min(1.0, asked.yours / asked.needed);
        return met;
    };
    const auto nearest = std::ranges::max_element(labels, {}, nearness);
    return nearest == labels.end() ? nullptr : *nearest;
}

// Without a label the list is searched from the lowest tier up, so a small label is the first to
// notice a newcomer.
std::shared_ptr<RecordLabel> GetEligibleRecordLabel() {
    auto labels = SafeGetMusicianData().generatedRecordLabels;
    if (const auto own = CurrentLabel()) {
        // Other labels of the same tier stay in; the own one is told apart by its name.
        std::erase_if(labels, [&](const auto& label) { return label->name == own->name || label->tier < own->tier; });
        std::ranges::reverse(labels);  // The best come first: another small one is no reason to change.
    }
    // The share must be exceeded, not just reached: of a skill of 20 asked for, 12 is too little
    // and 13 is enough.
    const auto isNear = [](const LabelRequirement& asked) { return asked.yours > SHARE_FOR_DISCOVERY * asked.needed; };
    for (const auto& label : labels)
        if (const auto [fame, skill, songs, plays] = GetSigningRequirements(*label);
            isNear(skill) && isNear(songs) && isNear(plays))
            return label;
    // Reached when no label is near. The lowest tier left then steps in, but only with the life
    // point item on. For a signed player, that is still no lower than their own tier.
    const auto smallest = std::ranges::min_element(labels, {}, &RecordLabel::tier);
    return smallest != labels.end() && LpUtils::IsItemOn(LPItemType::MUSICIAN_GET_NOTICED) ? *smallest : nullptr;
}

// The list offers each label, whatever its standing. The checks wait until one is picked, in
// SignWithRecordLabel().
void OpenRecordLabelList() {
    Modals().CreateNewListModal({.selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
                                 .titleText = "Record Labels",
                                 .emptyText = "No Record Labels",
                                 .dataList = ListOf<RecordLabelListObj>(SafeGetMusicianData().generatedRecordLabels),
                                 .OnBaseListDataSelected = OnPick<RecordLabel>(SignWithRecordLabel),
                                 .bkgColor = Colors().recordLabelColor});
}

// The order of the cases matters. An earlier refusal holds even when the switch is on, and the
// switch skips both requirements and luck. Asking with requirements missing costs nothing; only a
// lost roll leads to BeRefused(), with its mark and its loss of happiness.
void SignWithRecordLabel(const std::shared_ptr<RecordLabel>& recordLabel) {
    if (recordLabel->attemptedThisYear)
        Modals().CreateGenericRedModal(
            "Already Rejected",
            recordLabel->GetDisplayName() + " has already rejected you this year... Try again next year!", "sad");
    else if (Switches().recordLabelAlwaysAccepts) ActuallySignRecordLabel(recordLabel);
    else if (!MaySignWith(*recordLabel)) ShowMissingRequirements(*recordLabel);
    else if (HandleWholeRoll(SIGNING_CHANCE)) ActuallySignRecordLabel(recordLabel);
    else BeRefused(*recordLabel);
}

// Checks nothing itself: whether the label agrees must be settled before the call.
void ActuallySignRecordLabel(const std::shared_ptr<RecordLabel>& recordLabel) {
    MusicianData& musician = SafeGetMusicianData();
    musician.SetRecordLabel(recordLabel);
    ChangeHappiness(HAPPINESS_AT_STAKE);

    const std::string name = recordLabel->GetDisplayName(), icon = GetRecordLabelTierImage(recordLabel->tier);
    SocialMediaUtils::CreatePostableResultModal(
        "After a bit of negotiation you are now officially signed with " + name + "!", icon,
        {SocialMediaTopic::MUSICIAN_GENERAL, "Record Deal!", "Signed a record deal with " + name + "!", icon});
    Conclude("After a bit of negotiation I am now officially signed with " + name + "!");
    // Tiers start at 0 and the achievement's levels at 1, so a top label reports 3.
    AchievementManager::UpdateAchievement(AchievementUtils::MUSICIAN_LABEL_LEVEL, recordLabel->tier + 1, false);
    if (musician.group && musician.group->isPlayerGroup)
        AchievementManager::UpdateAchievement(AchievementUtils::MusicAchievement::OWN_GROUP_RISE, 1, false);
    ShowAndSave();
}

// Asks twice: the details modal must be answered with its leave button, and then the question with
// yes. Any other answer ends it with nothing changed.
Task<> ViewRecordLabel() {
    const auto label = CurrentLabel();
    if (!label || !co_await CreateRecordLabelDetailsModal(*label)) co_return;
    const std::string name = label->GetDisplayName(), icon = GetRecordLabelTierImage(label->tier);
    // The warning about not being taken back appears when the player would fail MaySignWith()
    // today, as when plays or fame have fallen short of what the label asks.
    const YesNoModalData question = {
        .title = "Leave Label",
        .description = "Are you sure you want to break your contract with your record label, " + name +
                       "?\n\n<i>You will lose all benefits given by the label" +
                       (MaySignWith(*label) ? "" : ", and it won't take you back yet") + "</i>",
        .imagePath = icon,
        .yesText = "Leave",
        .noText = "Cancel",
        .isDangerous = true};
    // The label may have changed while the question was open, so leaving goes ahead only if it is
    // still the same object.
    if (!co_await Modals().CreateGenericYesNoModal(question) || CurrentLabel() != label) co_return;

    // In a group that has no label, it is the player's own.
    MusicianData& musician = SafeGetMusicianData();
    // The comparison keeps this line from dropping a different label that the player holds.
    if (musician.recordLabel == label) musician.recordLabel = nullptr;
    musician.SetRecordLabel(nullptr);
    Modals().CreateGenericRedModal("Left", "You officially terminated your contract with " + name + "!", icon);
    EventsManager::AddEvent("I left my current record label, " + name);
    ShowAndSave();
}

// Tiers 0, 1 and 2 give bronze, silver and gold. Any other number gets the plain label icon
// instead of reading past the array, so a new tier needs an entry here and in
// GetRecordLabelTierColor().
std::string GetRecordLabelTierImage(int tier) {
    using enum MusicianIcon;
    static constexpr std::array RECORDS = {RECORD_BRONZE, RECORD_SILVER, RECORD_GOLD};
    return MusicianImgHelper::GetPath(tier >= 0 && tier <= RecordLabel::TOP_TIER ? RECORDS[tier] : RECORD_LABEL);
}

Color GetRecordLabelTierColor(int tier) {
    const ThemeDataClass& theme = Colors();
    // Built on each call, unlike the icons, because the colours come from the current theme.
    const std::array medals = {theme.bronzeColor, theme.silverColor, theme.goldColor};
    return tier >= 0 && tier <= RecordLabel::TOP_TIER ? medals[tier] : theme.textColor;
}

// The full price appears only when at least 1 is saved: 1,000 against 960 shows both, 10 against
// 9.50 just the price to pay.
std::string GetDiscountedPriceText(double fullPrice, double price) {
    return (fullPrice - price < 1 ? "" : StrikethroughText(MoneyFormat(fullPrice)) + " ") +
           MoneyDisplayWithReq(price, MoneyChange::HasEnoughMoney(price));
}

std::string GetRecordLabelHelpBannerText() {
    const auto label = CurrentLabel();
    if (!label) return {};
    // The stored share is negative, so -0.1 turns into the 10 of "reducing by 10%".
    const double percent = -100 * GetRecordLabelMultiplier(RecordLabelMultiType::FEATURING_COST_DIST, 0);
    return label->GetDisplayName() + " is reducing artist costs by " + BoldText(NumbersWithCommas(percent)) + "%!";
}

std::string GetRecordLabelLossHelperString() {
    const auto label = CurrentLabel();
    return label ? Italicize("You'll lose your record deal with " + label->GetDisplayName()) : "";
}

// The label is looked up during the call, so the text is empty if the label has already been taken
// away.
std::string GetRecordLabelLostString() {
    const auto label = CurrentLabel();
    return label ? "\n\n" +
                       Italicize("Your record deal with " + label->GetDisplayName() + " was " + StringRed("terminated"))
                 : "";
}

}  // namespace MusicianUtils
