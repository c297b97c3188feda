// The player's gains in experience, with the levels and points that they bring.
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/character/traits/TraitUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Theme.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"

namespace {

constexpr int LEVEL_OF_ACHIEVEMENT = 10;

// The level before and after a single gain, which may span several levels.
struct Rise {
    int Levels() const { return newLevel - oldLevel; }
    // The difference of two running totals, so no step is lost in a long jump: from level 4 to 11
    // it is 11 / 5 - 4 / 5, which is 2.
    int BonusPoints() const {
        return TraitUtils::CalcBonusPointsForTraitLevel(newLevel) - TraitUtils::CalcBonusPointsForTraitLevel(oldLevel);
    }

    int oldLevel, newLevel;
};

// Stores the gain in the current life and pays out the points of any new levels. Both GainTraitExp
// and AddTraitGains go through here, so the payout is the same with or without a dialog.
Rise AddExperience(Trait trait, double gain) {
    // Asked for first: points that an older save lacks are worked out from the experience before this gain.
    int& points = Life().SafeGetOtherSkills().GetAvailablePointsMap()[trait];
    const int oldLevel = TraitUtils::GetPlayerTraitLevel(trait);
    // This line also writes the new experience, which is why the old level had to be read before
    // it.
    const Rise rise = {oldLevel, TraitUtils::GetTraitLevel(Life().GetTraits()[trait] += gain)};
    if (rise.Levels() > 0) {
        // From level 4 to 6 that is 2 points for the levels and 1 extra, so 3.
        points += rise.Levels() + rise.BonusPoints();
        const auto isMastered = [](const auto& entry) {
            return TraitUtils::GetTraitLevel(entry.second) >= LEVEL_OF_ACHIEVEMENT;
        };
        // Counted after the gain is stored, so a trait that has just reached the level is
        // included.
        AchievementManager::UpdateAchievement(AchievementUtils::TRAIT_LEVELS,
                                              double(std::ranges::count_if(Life().GetTraits(), isMastered)), false);
    }
    return rise;
}

}  // namespace

namespace TraitUtils {

int GetPlayerTraitLevel(Trait trait) { return GetTraitLevel(Life().GetTraits()[trait]); }

// The flag only silences the dialog; the experience and the points are given either way. The text
// names the two kinds of points apart, though AddExperience has already added them together.
bool GainTraitExp(Trait trait, double gain, bool showLevelUpModal) {
    const Rise rise = AddExperience(trait, gain);
    if (rise.Levels() <= 0) return false;
    if (showLevelUpModal) {
        std::string text = fmt::format(
            "You have reached the next <b>trait</b> level!\n\n<b>{}</b> {} trait point{} gained from level up",
            rise.Levels(), StaticData(trait).name, ZtUtils::AddSIfPluralOrNone(rise.Levels()));
        if (rise.BonusPoints() > 0)
            text += fmt::format("\nYou've gained <b>{}</b> extra point{}", rise.BonusPoints(),
                                ZtUtils::AddSIfPluralOrNone(rise.BonusPoints()));
        ModalManager::instance->CreateLevelUpModal("Level Up", text, StaticData(trait).icon,
                                                   fmt::format("Level {}", rise.oldLevel),
                                                   fmt::format("Level {}", rise.newLevel), {}, Colors().traitColor);
    }
    return true;
}

void GainMultiTraitExp(const OrderedMap<Trait, int>& gains, bool showLevelUpModal) {
    const std::vector<LevelUpListData> rows = AddTraitGains(gains);
    if (showLevelUpModal) ShowLevelUps(rows, Turn::AT_ONCE);
}

// Applies all the gains, but only traits that rose get a row. A jump of several levels is one row,
// from the first level to the last.
std::vector<LevelUpListData> AddTraitGains(const OrderedMap<Trait, int>& gains) {
    std::vector<LevelUpListData> rows;
    for (const auto& [trait, gain] : gains) {
        const Rise rise = AddExperience(trait, gain);
        if (rise.Levels() > 0)
            rows.push_back({StaticData(trait).name, StaticData(trait).icon, rise.oldLevel, rise.newLevel});
    }
    return rows;
}

void ShowLevelUps(const std::vector<LevelUpListData>& rows, Turn turn) {
    // Gains without a new level open no dialog.
    if (rows.empty()) return;
    ModalManager::instance->CreateLevelUpListModal(
        {.title = "Level Up",
         .desc =
             "Your traits have leveled up! You've gained some <b>trait points to allocate</b> into your other skills",
         .iconName = "skills",
         .levelUpDataList = rows},
        turn);
}

std::vector<GainsListData> GenTraitsGainDataList(const OrderedMap<Trait, int>& gains) {
    std::vector<GainsListData> rows;
    // Each row holds the progress so far and the gain apart. Once AddTraitGains has run, the
    // stored experience includes the gain, and the bar would start where it ought to end.
    for (const auto& [trait, gain] : gains) {
        const double experience = Life().GetTraits()[trait];
        // Nothing to show for a gain of 0, nor for a trait that has no level left to reach.
        if (gain == 0 || GetTraitLevel(experience) == MAX_TRAIT_LEVEL) continue;
        rows.push_back({StaticData(trait).name, StaticData(trait).icon, GetTraitCurrProgress(experience),
                        GetTraitNextLevelReq(experience), double(gain)});
    }
    return rows;
}

}  // namespace TraitUtils
