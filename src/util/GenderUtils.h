// Between a gender, its names and the words that go with it.
#pragma once
#include "util/Gender.h"

#include <string>
#include <string_view>

namespace GenderUtils {

inline constexpr char UNIVERSAL_MALE_STRING[] = "male", UNIVERSAL_FEMALE_STRING[] = "female",
                      UNIVERSAL_THEY_STRING[] = "other";
inline constexpr char DB_MALE_STRING[] = "male", DB_FEMALE_STRING[] = "female";

// Male or female.
Gender RandomGender();

// No text gives `any`, and one that names no gender gives `male`.
Gender GenderFromString(std::string_view gender);
Gender GenderFromInt(int i);
int ToInt(Gender gender);
// "female", "other" for `they`, else "male".
std::string ToString(Gender gender);
// The database knows "male" and "female" only. For `any`, chance decides.
std::string GetDBGenderString(Gender gender);

bool IsMale(Gender gender);
bool IsMale(std::string_view gender);
std::string FatherOrMother(Gender gender);
std::string FatherOrMother(std::string_view gender);
std::string HisOrHer(Gender gender, bool capitalize = false);
// "King", "Queen" or "Monarch".
std::string MonarchTitle(Gender gender);
// Those three follow who bears them. Any other title stays.
std::string TitleFor(Gender gender, const std::string& title);

}  // namespace GenderUtils
