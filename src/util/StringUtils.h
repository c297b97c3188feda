// Words and sentences that only a few areas need. The everyday ones are in ZtUtils/Strings.h.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace Strings::StringUtils {

namespace CommonStrings {
inline constexpr char whatWillYouDo[] = "What will you do?";
}

// "A, B, and C"
std::string CombineWithCommasAnd(const std::vector<std::string>& items);
template <class List> std::string WasOrWere(const List& list) { return list.size() > 1 ? "were" : "was"; }

// Up to three capitals: "BLH" for the Blue Hawks.
std::string GenerateTeamAbbreviation(std::string_view teamName);
bool IsConsonant(char c);
// As a capital, counting from 1. '\0' when the word has fewer.
char FindNthConsonant(std::string_view word, int n);

// The value of a **key** token. Empty for an unknown key.
std::string GetCustomReplaceString(std::string_view toReplace);

void CopyToClipboard(const std::string& str);

}  // namespace Strings::StringUtils

namespace StringUtils = Strings::StringUtils;
