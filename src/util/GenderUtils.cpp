/*
 * Converts genders between enum, number and text, and picks the words that go with them. Most
 * choices test for one gender and let the rest share the other word, so `any` and `they` need a
 * look in each function.
 */
#include "util/GenderUtils.h"

#include "util/ZtUtils/Rolls.h"
#include "util/ZtUtils/Strings.h"

namespace GenderUtils {

Gender RandomGender() { return GenderFromInt(ZtUtils::RandomRangeInclusive(0, 1)); }

Gender GenderFromString(std::string_view gender) {
    const std::string name = ZtUtils::ToLower(gender);
    if (name == UNIVERSAL_FEMALE_STRING) return Gender::female;
    if (name == "they" || name == UNIVERSAL_THEY_STRING) return Gender::they;
    return name == "any" || name.empty() ? Gender::any : Gender::male;
}

// Keeps a number outside 0 to 3 from becoming an enum value without a name: 7 gives `male`.
Gender GenderFromInt(int i) { return i >= 0 && i <= int(Gender::they) ? Gender(i) : Gender::male; }

int ToInt(Gender gender) { return int(GenderFromInt(int(gender))); }

// `any` is written as "male", so it doesn't survive a trip through text and back.
std::string ToString(Gender gender) {
    if (gender == Gender::they) return UNIVERSAL_THEY_STRING;
    return gender == Gender::female ? UNIVERSAL_FEMALE_STRING : UNIVERSAL_MALE_STRING;
}

std::string GetDBGenderString(Gender gender) {
    // Rolls again at each call, so keep the result where one person needs a steady answer. `they`
    // gets "male" without a roll.
    if (gender == Gender::any) return ZtUtils::HandleWholeRoll(50) ? DB_MALE_STRING : DB_FEMALE_STRING;
    return gender == Gender::female ? DB_FEMALE_STRING : DB_MALE_STRING;
}

bool IsMale(Gender gender) { return gender == Gender::male; }

bool IsMale(std::string_view gender) { return ZtUtils::ToLower(gender) == UNIVERSAL_MALE_STRING; }

// `any` and `they` count as not male here, and give "mother".
std::string FatherOrMother(Gender gender) { return IsMale(gender) ? "father" : "mother"; }

std::string FatherOrMother(std::string_view gender) {
    return FatherOrMother(IsMale(gender) ? Gender::male : Gender::female);
}

std::string HisOrHer(Gender gender, bool capitalize) {
    const char* word = IsMale(gender) ? "his" : "her";
    return capitalize ? ZtUtils::ToTitleCase(word) : word;
}

std::string MonarchTitle(Gender gender) {
    return gender == Gender::male ? "King" : gender == Gender::female ? "Queen" : "Monarch";
}

std::string TitleFor(Gender gender, const std::string& title) {
    // The match is exact: "Queen" for a male becomes "King", while "queen" stays.
    const bool isMonarch = title == "King" || title == "Queen" || title == "Monarch";
    return isMonarch ? MonarchTitle(gender) : title;
}

}  // namespace GenderUtils
