// What sets one athlete apart in one sport: a way of playing, a gift, a quirk, or how things stand with them today.
// They are kept in the person's OtherSkills, at most one of each type.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Color.h"
#include "util/Ranges.h"

#include <map>
#include <memory>
#include <string>
#include <variant>
#include <vector>

// Those without a row in the table are never given.
enum class SportModifierType {
    TEAM_CAPTAIN,
    TEAM_SYNERGY,
    BODY_CONDITION,
    INJURED,
    TEAM_TYPE_ADVANTAGE,
    TEAM_TYPE_DISADVANTAGE,
    HEIGHT_ADVANTAGE,
    HEIGHT_DISADVANTAGE,
    OLD_AGE,
    PHYSIO,
    PASSOPHOBIA,
    PASSER,
    DRIBBLER,
    DRIBBLE_DISASTER,
    SHOT_TAKER,
    SHAKY_SHOOTER,
    DECENT_DEFENDER,
    DISGRACEFUL_DEFENCE,
    DURABLE,
    BRITTLE_BONES,
    DRIBBLE_DEMON,
    SHOOTAHOLIC,
    ASSIST_MACHINE,
    DEFENSIVE_HUSTLE,
    NEUTRAL
};
enum class Trinary { POSITIVE, NEUTRAL, NEGATIVE };

// What a modifier of each kind is rolled from.
struct PlaystyleModifierStaticData {
    SportMatchAction sportMatchAction;
    IntRange pctRange;
};
struct SportSkillModifierStaticData {
    std::map<SportType, SportSkillType> sportSkillTypes;
    IntRange levelRange;
};
struct ArbitraryModifierStaticData {
    IntRange modAmountRange;
};

struct SportModifierStaticData {
    std::string name, desc;
    std::string icon = "modifier";
    Trinary modTrinary = Trinary::POSITIVE;
    std::variant<std::monostate, PlaystyleModifierStaticData, SportSkillModifierStaticData, ArbitraryModifierStaticData>
        roll = {};
};

struct SportModifier {
    explicit SportModifier(SportModifierType modifierType = SportModifierType::NEUTRAL) : modifierType(modifierType) {}
    virtual ~SportModifier() = default;

    virtual std::string GetName() const;
    virtual std::string GetDesc() const { return GetBaseDesc(); }
    // In percent, or for a skill in levels.
    virtual int GetAmount() const { return 0; }
    const std::string& GetBaseDesc() const;
    Trinary GetTrinary() const;
    Color GetTrinaryColor(bool useDark = false) const;
    Color GetTrinaryImgColor() const;
    // Up for a help, down for a handicap.
    std::string GetArrowIcon() const;

    SportModifierType modifierType;
    FIELDS(modifierType)
};

// A quirk, which changes nothing in a match.
struct NeutralModifier : SportModifier {
    std::string GetName() const override { return name; }
    std::string GetDesc() const override { return descString; }

    std::string descString, name;
    int dbDataID = 0;
    DERIVED_FIELDS(SportModifier, descString, name, dbDataID)
};

struct ArbitrarySportModifier : SportModifier {
    explicit ArbitrarySportModifier(SportModifierType type = SportModifierType::DURABLE, int modAmount = 0)
        : SportModifier(type), modAmount(modAmount) {}
    std::string GetDesc() const override;
    int GetAmount() const override { return modAmount; }

    int modAmount;
    DERIVED_FIELDS(SportModifier, modAmount)
};

// A liking for one action of a match.
struct PlaystyleModifier : ArbitrarySportModifier {
    using ArbitrarySportModifier::ArbitrarySportModifier;
    DERIVED_FIELDS(ArbitrarySportModifier)
};

// Levels on top of those that were trained.
struct SportSkillModifier : SportModifier {
    SportSkillModifier() = default;
    SportSkillModifier(SportModifierType type, SportSkillType skill, int modAmount)
        : SportModifier(type), modAmount(modAmount), sportSkillType(skill) {}
    std::string GetDesc() const override;
    int GetAmount() const override { return modAmount; }

    int modAmount = 0;
    SportSkillType sportSkillType = SportSkillType::BBALL_PASSING;
    DERIVED_FIELDS(SportModifier, modAmount, sportSkillType)
};

using SportModifierMap = OrderedMap<SportModifierType, std::shared_ptr<SportModifier>>;

namespace SportsUtils {

namespace Constants {
// The gaps in the descriptions.
inline constexpr char MOD_AMOUNT_REPLACE[] = "%mod_amount%", PCT_VALUE_REPLACE[] = "%pct_value%";
inline constexpr char SKILL_NAME_REPLACE[] = "%skill_dispname%";
}  // namespace Constants

const SportModifierStaticData& GetStaticData(SportModifierType type);
// 0 for somebody who doesn't have it.
int GetModifierAmount(const SportModifierMap& modifiers, SportModifierType type);
// For a new athlete: perhaps one that matters, and then perhaps quirks.
std::vector<std::shared_ptr<SportModifier>> GenerateSportModifiersForAthlete(SportType sport, bool isJunior);
void AddModifiersToSportSkillMap(SportSkillMap& sportSkillMap, const SportModifierMap& sportModifiers);
void ShowSportsModifiersModal(const SportModifierMap& modifiers);

}  // namespace SportsUtils
