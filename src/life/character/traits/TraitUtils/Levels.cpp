// The traits' names, and the curve from experience to levels and points.
#include "core/texts/Figures.h"
#include "life/character/traits/TraitUtils.h"
#include "ui/images/PlayerImgHelper.h"
#include "util/LevelCurve.h"
#include "util/ZtUtils.h"

namespace TraitUtils {

// Levels, requirements and progress bars all come from this one curve, which keeps them in
// agreement. A level is worked out from the experience each time it is asked for, so a change to
// these numbers also shifts the levels of lives already begun.
static constexpr LevelCurve CURVE = {TRAIT_REQ_BASE, TRAIT_REQ_POWER_BASE, MAX_TRAIT_LEVEL};

// StaticData looks traits up here without a fallback, so a new trait needs an entry here as well
// as in ALL_TRAITS.
const OrderedMap<Trait, TraitStaticData> traitStaticDataDict = {
    {Trait::ACCURACY, {"Accuracy", PlayerImgHelper::GetPath(PlayerIcon::ACCURACY)}},
    {Trait::STRENGTH, {"Strength", PlayerImgHelper::GetPath(PlayerIcon::STRENGTH)}},
    {Trait::DEXTERITY, {"Dexterity", PlayerImgHelper::GetPath(PlayerIcon::DEXTERITY)}},
    {Trait::ENDURANCE, {"Endurance", PlayerImgHelper::GetPath(PlayerIcon::ENDURANCE)}},
    {Trait::AGILITY, {"Agility", PlayerImgHelper::GetPath(PlayerIcon::AGILITY)}},
    {Trait::REACTION, {"Reaction", PlayerImgHelper::GetPath(PlayerIcon::REACTION)}},
    {Trait::DISCIPLINE, {"Discipline", PlayerImgHelper::GetPath(PlayerIcon::DISCIPLINE)}},
    {Trait::LEADERSHIP, {"Leadership", PlayerImgHelper::GetPath(PlayerIcon::LEADERSHIP)}},
    {Trait::CONCENTRATION, {"Concentration", PlayerImgHelper::GetPath(PlayerIcon::CONCENTRATION)}},
};

const TraitStaticData& StaticData(Trait trait) { return traitStaticDataDict.at(trait); }

std::vector<std::string> GetTraitIcons(const std::vector<Trait>& traits) {
    std::vector<std::string> icons;
    for (const Trait trait : traits) icons.push_back(StaticData(trait).icon);
    return icons;
}

// Levels below 1 cost nothing and are not put to the curve.
double GetTraitExpLevelReq(int level) { return level < 1 ? 0 : CURVE.GetExpForLevel(level); }

int GetTraitLevel(double experience) { return CURVE.GetLevel(experience); }

int GetAvgTraitLevel(const OrderedMap<Trait, double>& traits) {
    double mean = 0;
    // Divided inside the loop, so an empty map never divides by zero and comes out as the level of
    // no experience.
    for (const auto& [trait, experience] : traits) mean += experience / double(traits.size());
    return GetTraitLevel(mean);
}

double GetTraitCurrProgress(double experience) { return CURVE.GetBar(experience).done; }

double GetTraitNextLevelReq(double experience) { return CURVE.GetBar(experience).needed; }

double GetTraitProgressPct(double experience) { return CURVE.GetBar(experience).GetPct(); }

std::string GetTraitProgressString(double experience) { return CURVE.GetBar(experience).GetText(); }

// The total of extra points up to a level, not those of that level alone: 4 gives 0, 5 gives 1 and
// 14 gives 2. For a gain, take the difference of two calls.
int CalcBonusPointsForTraitLevel(int level) { return level / BONUS_POINTS_LEVEL; }

// What the traits have earned altogether, as if nothing had been spent: level 12 gives 12 + 2 =
// 14. It goes through ALL_TRAITS, so a trait missing from the map still gets an entry.
OrderedMap<Trait, int> GenNewTraitPointsMap(const OrderedMap<Trait, double>& traits) {
    OrderedMap<Trait, int> points;
    for (const Trait trait : ALL_TRAITS) {
        const int level = GetTraitLevel(ZtUtils::GetValue(traits, trait));
        points[trait] = level + CalcBonusPointsForTraitLevel(level);
    }
    return points;
}

std::string GetTraitDisplayForDropdown(Trait trait, int pointsForTrait) {
    return fmt::format("{} ({})", StaticData(trait).name, pointsForTrait);
}

std::string GetTraitGainString(Trait trait, double gain) { return ChangeLine(StaticData(trait).name, gain); }

}  // namespace TraitUtils
