/*
 * Holds the table of extra classes and answers questions about it for the screens and the yearly
 * advance. The table is constant, while whether a class is taken lives in GameData::extraClasses,
 * under the number of the class. The texts and icons are built from a class's entry when they are
 * asked for, so a change to the table shows up in all of them. Nothing here changes the life or
 * takes money.
 */
#include "life/activities/school/ExtraClass.h"

#include "core/GameData.h"
#include "core/actions/MoneyChange.h"
#include "life/character/BaseStatUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

namespace EduUtils {

// The inner braces fill SubscriptionStaticData with name, icon and yearly cost. Then come the
// stat, the traits, the offer and the diary line. A new ExtraClass needs an entry here, because
// the lookups use at. The order of the entries is also the order of the yearly news.
const OrderedMap<ExtraClass, ExtraClassData> extraClassStaticDict = {
    {ExtraClass::TUTORING,
     {{"Tutoring", "Extra/tutor", 20'000},
      Stat::intelligence,
      {Trait::CONCENTRATION, Trait::DISCIPLINE},
      "Would you like to hire a tutor to help with your studies?",
      "I signed up for some tutoring, hoping to get just a little smarter."}},
    {ExtraClass::SPEECH,
     {{"Speech Class", "Extra/speech", 20'000},
      Stat::charisma,
      {Trait::LEADERSHIP},
      "Would you like to join a speech class to improve your public speaking skills?",
      "I joined a public speaking class to improve my way with words."}},
    {ExtraClass::CLOWN,
     {{"Circus Training", "Extra/circus", 50'000},
      Stat::happiness,
      {Trait::DEXTERITY, Trait::AGILITY},
      "Will you take up a red nose and learn the ways of the circus?",
      "I joined a clown class at the circus. I was given a red nose and some makeup to prepare."}},
    {ExtraClass::MARTIAL_ARTS,
     {{"Combat Basics", "Extra/martial", 20'000},
      Stat::health,
      {Trait::ENDURANCE, Trait::REACTION, Trait::DISCIPLINE},
      "Practice the sacred arts passed down for generations?",
      "I joined a martial arts class at Deity Dojo."}},
};

bool TakesClass(const GameData& life, ExtraClass extraClass) {
    // A class that was never joined has no entry, and one that was left has false; both count as
    // not taken. Using find keeps the question from adding entries.
    const auto found = life.extraClasses.find(int(extraClass));
    return found != life.extraClasses.end() && found->second;
}

std::vector<std::string> GetIconNamesForExtraClass(ExtraClass extraClass) {
    const ExtraClassData& data = extraClassStaticDict.at(extraClass);
    std::vector<std::string> icons = TraitUtils::GetTraitIcons(data.traits);
    // The traits fill the list first and the stat is then put in front, which gives the same order
    // as the names below. Combat Basics gives four icons: health, then its three traits.
    icons.insert(icons.begin(), BaseStatUtils::GetBaseStatStaticData(data.stat).imgName);
    return icons;
}

std::string GetStatChangeStringForExtraClass(ExtraClass extraClass) {
    const ExtraClassData& data = extraClassStaticDict.at(extraClass);
    // Starting with the stat lets each trait bring its own comma, so a class with one trait reads
    // "stat, trait" with nothing left over at the end.
    std::string names = BaseStatUtils::GetDispName(data.stat);
    for (const Trait trait : data.traits) names += ", " + TraitUtils::StaticData(trait).name;
    return names;
}

std::string GetExtraClassEnrollDesc(ExtraClass extraClass) {
    const ExtraClassData& data = extraClassStaticDict.at(extraClass);
    // Whether the player can pay is judged as the text is built. It only affects how the cost is
    // shown; EnrollExtraClass does the refusing.
    return fmt::format("{} <i>(Repeats every year)</i>\n\nCost: {}\n<i>Trains the following: <b>{}</b></i>.",
                       data.offerText,
                       ZtUtils::MoneyDisplayWithReq(data.cost, MoneyChange::HasEnoughMoney(data.cost), "/yr"),
                       GetStatChangeStringForExtraClass(extraClass));
}

}  // namespace EduUtils
