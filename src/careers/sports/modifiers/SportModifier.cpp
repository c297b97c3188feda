/*
 * Describes the modifiers an athlete can have, rolls them for new athletes and shows them to the
 * player. Table holds the texts, icon, leaning and roll range of each type, and both the modifier
 * methods and the rolling read from it, so a type must have a row there before it is used. Rolled
 * amounts live in the modifier objects, whose GetDesc puts them into the gaps of the table's
 * texts. The skill gifts take effect through AddModifiersToSportSkillMap, and other amounts can be
 * read with GetModifierAmount.
 */
#include "careers/sports/modifiers/SportModifier.h"

#include "careers/sports/tables/SportTables.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
#include "ui/lists/GeneralRows.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace SportsUtils::Constants;
using namespace ZtUtils;

namespace {

// The two chances are rolled separately, so an athlete can get both kinds or neither. The first is
// only the chance of a draw: 10 of the 15 candidates can be rolled, so with an even draw about 20
// in 100 athletes end up with such a modifier.
constexpr int ATHLETE_CHANCE_OF_MOD_PCT = 30, ATHLETE_CHANCE_OF_NEUTRAL_MOD_PCT = 70;
constexpr IntRange NEUTRAL_MODS_RANGE = {1, 2};

// The range is in percent and includes both ends. Icon and leaning keep their defaults, so every
// playstyle counts as positive.
SportModifierStaticData Playstyle(const char* name, const char* desc, SportMatchAction action) {
    return {.name = name, .desc = desc, .roll = PlaystyleModifierStaticData{action, {50, 70}}};
}

// One gift stands for a different skill in each sport. RollModifier looks the sport up in this
// map, so another sport would need an entry here too. The range is in levels, not percent.
SportModifierStaticData Gift(const char* name, SportSkillType inBasketball, SportSkillType inSoccer) {
    return {.name = name,
            .desc = "Natural skill! %mod_amount% better at %skill_dispname%",
            .roll = SportSkillModifierStaticData{{{SportType::BASKETBALL, inBasketball}, {SportType::SOCCER, inSoccer}},
                                                 {1, 6}}};
}

// The table is built on the first call and shared by all later ones, so the references that
// GetStaticData hands out stay valid. A row without a roll range keeps the empty alternative of
// the variant, which marks it as one that can't be rolled.
const OrderedMap<SportModifierType, SportModifierStaticData>& Table() {
    using enum SportModifierType;
    using enum SportSkillType;
    using Action = SportMatchAction;
    // clang-format off
    static const OrderedMap<SportModifierType, SportModifierStaticData> sportModifierStaticDataDict = {
        {TEAM_CAPTAIN, {"Team Captain", "Boosts team morale", "team_captain"}},
        {INJURED, {"Injury", "An injury is severely affecting your sport skills", "broken_bone", Trinary::NEGATIVE}},
        {HEIGHT_ADVANTAGE,
         {"Height Advantage", "Taller than the average. %mod_amount% more effective in offense", "height"}},
        {HEIGHT_DISADVANTAGE,
         {"Height Disadvantage", "Shorter than the average. %mod_amount% less effective in offense", "height",
          Trinary::NEGATIVE}},
        {OLD_AGE, {"Old Age", "No one can defeat the effects of old age", "old_age", Trinary::NEUTRAL}},
        {DRIBBLE_DEMON, Playstyle("Dribble Demon", "%pct_value% more likely to dribble when in possession of the ball",
                                  Action::DRIBBLE)},
        {SHOOTAHOLIC, Playstyle("Shot Taker",
                                "%pct_value% more likely to shoot their shot when in possession of the ball",
                                Action::SHOOT)},
        {ASSIST_MACHINE, Playstyle("Assist Machine", "%pct_value% more likely to pass when in possession of the ball",
                                   Action::PASS)},
        {DEFENSIVE_HUSTLE, Playstyle("Defensive Hustle", "Will put in %pct_value% more effort in defense",
                                     Action::BLOCK)},
        {PASSER,          Gift("Playmaker",       BBALL_PASSING,   SOCCER_PASSING)},
        {DRIBBLER,        Gift("Dribbler",        BBALL_DRIBBLING, SOCCER_DRIBBLING)},
        {SHOT_TAKER,      Gift("Shot Making",     BBALL_SHOOTING,  SOCCER_SHOOTING)},
        {DECENT_DEFENDER, Gift("Decent Defender", BBALL_DEFENDING, SOCCER_DEFENDING)},
        {BRITTLE_BONES, {"Brittle Bones", "Injury Prone! Will be %mod_amount% more prone to injuries", "modifier",
                         Trinary::NEGATIVE, ArbitraryModifierStaticData{{20, 40}}}},
        {DURABLE, {"Durable", "Tough as Nails! Will be %mod_amount% less prone to injury", "modifier",
                   Trinary::POSITIVE, ArbitraryModifierStaticData{{-40, -20}}}},
        {NEUTRAL, {"", "", "modifier", Trinary::NEUTRAL}},
    };
    // clang-format on
    return sportModifierStaticDataDict;
}

// Null when the draw falls on one that only circumstances give.
std::shared_ptr<SportModifier> RollModifier(SportType sport) {
    // Types without a roll range stay among the candidates and lower the chance of getting
    // anything. NEUTRAL is taken out because RollQuirk makes those. The list is put together once,
    // as the table doesn't change.
    static const auto candidates = [] {
        auto types = GetKeys(Table());
        std::erase(types, SportModifierType::NEUTRAL);
        return types;
    }();
    const SportModifierType type = GetRandomFromList(candidates);
    // The kind of data in the row decides which class is made, as get_if gives null for every kind
    // but the one that is held.
    const auto* roll = &Table().at(type).roll;
    if (const auto* style = std::get_if<PlaystyleModifierStaticData>(roll))
        return std::make_shared<PlaystyleModifier>(type, RandomRangeInclusive(style->pctRange));
    if (const auto* gift = std::get_if<SportSkillModifierStaticData>(roll))
        return std::make_shared<SportSkillModifier>(type, gift->sportSkillTypes.at(sport),
                                                    RandomRangeInclusive(gift->levelRange));
    // The amount keeps its sign: BRITTLE_BONES gets 20 to 40, and DURABLE gets -40 to -20.
    if (const auto* other = std::get_if<ArbitraryModifierStaticData>(roll))
        return std::make_shared<ArbitrarySportModifier>(type, RandomRangeInclusive(other->modAmountRange));
    return nullptr;
}

// The texts are copied from the database row into the quirk, because the table's row for NEUTRAL
// has an empty name and description.
std::shared_ptr<SportModifier> RollQuirk(bool isJunior) {
    const auto& rows = DatabaseHelper::instance->GetAllSportNeutralModData();
    DB_NETURAL_MOD_DATA row;
    // A junior draws again until a row comes up that isn't for adults only, so the data must hold
    // at least one of those. The row is declared before the loop because the condition reads it.
    do row = GetRandomFromList(rows);
    while (isJunior && row.adultsOnly);
    const auto quirk = std::make_shared<NeutralModifier>();
    quirk->descString = row.desc;
    quirk->name = row.title;
    quirk->dbDataID = row.id;
    return quirk;
}

Color ByTrinary(Trinary trinary, Color positive, Color neutral, Color negative) {
    return trinary == Trinary::POSITIVE ? positive : trinary == Trinary::NEUTRAL ? neutral : negative;
}

}  // namespace

// NeutralModifier overrides this, and the other kinds take their name from the table.
std::string SportModifier::GetName() const { return GetStaticData(modifierType).name; }
const std::string& SportModifier::GetBaseDesc() const { return GetStaticData(modifierType).desc; }
Trinary SportModifier::GetTrinary() const { return GetStaticData(modifierType).modTrinary; }

Color SportModifier::GetTrinaryColor(bool useDark) const {
    return useDark ? ByTrinary(GetTrinary(), Colors().posGreenColor, Colors().borders, Colors().darkRed)
                   : ByTrinary(GetTrinary(), Colors().sliderGreen, Colors().specialBkg, Colors().sliderRed);
}

Color SportModifier::GetTrinaryImgColor() const {
    return ByTrinary(GetTrinary(), Colors().posGreenColor, Colors().textInverse, Colors().darkRed);
}

std::string SportModifier::GetArrowIcon() const {
    const Trinary trinary = GetTrinary();
    return trinary == Trinary::POSITIVE  ? "white_arrow_up"
           : trinary == Trinary::NEUTRAL ? "white_minus"
                                         : "white_arrow_down";
}

// The sentence says which way it goes, so the amount has no sign.
std::string ArbitrarySportModifier::GetDesc() const {
    // A DURABLE of -30 reads "Will be 30% less prone to injury".
    const std::string amount = Underline(Bold(fmt::format("{}%", std::abs(modAmount))));
    // Playstyles use one gap and the remaining texts the other, so both are filled with the same
    // amount.
    return ReplaceAll(ReplaceAll(GetBaseDesc(), MOD_AMOUNT_REPLACE, amount), PCT_VALUE_REPLACE, amount);
}

std::string SportSkillModifier::GetDesc() const {
    // A gift of 3 reads "3 levels better at", followed by the name of the skill.
    const std::string levels = Underline(Bold(StringWithCount(modAmount, "level")));
    return ReplaceAll(ReplaceAll(GetBaseDesc(), MOD_AMOUNT_REPLACE, levels), SKILL_NAME_REPLACE,
                      GetStaticData(sportSkillType).GetDisplayName());
}

namespace SportsUtils {

const SportModifierStaticData& GetStaticData(SportModifierType type) { return Table().at(type); }

// A modifier without an amount, such as a quirk, gives 0 as well, so 0 doesn't prove that the type
// is absent.
int GetModifierAmount(const SportModifierMap& modifiers, SportModifierType type) {
    return modifiers.contains(type) ? modifiers.at(type)->GetAmount() : 0;
}

std::vector<std::shared_ptr<SportModifier>> GenerateSportModifiersForAthlete(SportType sport, bool isJunior) {
    std::vector<std::shared_ptr<SportModifier>> modifiers;
    // A draw that yields null is dropped and not repeated, so the returned list holds no null
    // entries.
    if (HandleWholeRoll(ATHLETE_CHANCE_OF_MOD_PCT))
        if (auto modifier = RollModifier(sport)) modifiers.push_back(std::move(modifier));
    if (HandleWholeRoll(ATHLETE_CHANCE_OF_NEUTRAL_MOD_PCT))
        for (int left = RandomRangeInclusive(NEUTRAL_MODS_RANGE); left > 0; left--)
            modifiers.push_back(RollQuirk(isJunior));
    return modifiers;
}

// The levels are added to the map that is passed in, so calling this twice on the same map counts
// them twice. A trained level of 10 with a gift of 4 becomes 14.
void AddModifiersToSportSkillMap(SportSkillMap& sportSkillMap, const SportModifierMap& sportModifiers) {
    for (const auto& [type, modifier] : sportModifiers)
        if (const auto* gift = dynamic_cast<const SportSkillModifier*>(modifier.get()))
            sportSkillMap[gift->sportSkillType] += gift->modAmount;
}

void ShowSportsModifiersModal(const SportModifierMap& modifiers) {
    std::vector<GenericIconListData> rows;
    // Neutral names stay uncolored, because the coloring knows only good and bad. An empty map
    // leaves no rows, and the modal then has its "No Modifiers" text.
    for (const auto& [type, modifier] : modifiers)
        rows.push_back({modifier->GetArrowIcon(),
                        modifier->GetTrinary() == Trinary::NEUTRAL
                            ? modifier->GetName()
                            : StringConditionColor(modifier->GetName(), modifier->GetTrinary() == Trinary::POSITIVE),
                        modifier->GetDesc()});
    ModalManager::instance->CreateNewListModal({.selectionMode = SelectionMode::DISABLED,
                                                .titleText = "Modifiers",
                                                .emptyText = "No Modifiers",
                                                .dataList = ListOf<GenericIconListObj>(rows),
                                                .bkgColor = Colors().sportsColor});
}

}  // namespace SportsUtils
