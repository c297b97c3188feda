// The English that the game's messages are put together with. All texts are UTF-8, and may be empty.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace ZtUtils {

// Plain text.

bool Contains(std::string_view text, std::string_view part);
std::string ReplaceAll(std::string_view text, std::string_view from, std::string_view to);
std::string Trim(std::string_view text);
// Two separators in a row have an empty piece between them.
std::vector<std::string> Split(std::string_view text, char separator);
// Keeps A to Z, a to z, digits, "." and "_".
std::string RemoveSpecialCharacters(std::string_view str);
// What follows the last "/".
std::string ShortenPathName(std::string_view iconPath);
std::string AppendNewLineIfNotEmpty(std::string_view s);
std::string RemoveLastCharFromString(std::string_view s);

// Capitals.

std::string ToLower(std::string_view text);
std::string ToUpper(std::string_view text);
// "new YORK" becomes "New York".
std::string ToTitleCase(std::string_view s);
// Here a word that is all capitals stays so: "lady Voltage II" becomes "Lady Voltage II".
std::string CapitalizeWords(std::string_view text);
std::vector<std::string> ToTitleCase(const std::vector<std::string>& list);
// Small letters, except at the start and after a punctuation mark.
std::string ToSentenceCase(std::string_view input);

// Grammar.

bool IsVowel(char c);
std::string GetAOrAn(std::string_view value);
std::string PrependAOrAn(std::string_view value, bool bold = false);
// "Ann's", "James'"
std::string AppendPossessiveForName(std::string_view name);
// A word that ends in "s" is taken for a plural.
std::string ChooseIsOrAre(std::string_view prevWord);
std::string AddSIfPluralOrNone(double count);
template <class T> std::string AddSIfPluralOrNone(const std::vector<T>& list) {
    return AddSIfPluralOrNone(double(list.size()));
}
std::string AddESIfPluralOrNone(double count);
// "1 song", "0 songs"
std::string StringWithCount(int64_t count, std::string_view suffix);
// "3 years", "less than a year"
std::string YearsSpent(int years);
// "21st"
std::string AddOrdinalIndicator(int number);
// Throws std::invalid_argument outside 1 to 3999.
std::string IntToRoman(int num);
// What a dialog told the player, as the diary tells it: "You won!" becomes "I won!".
std::string SecondToFirstPerson(std::string_view eventString);

// Lists.

// "A, B and C"
std::string PrettyListString(const std::vector<std::string>& list);
std::string StringListToStringWithCommas(const std::vector<std::string>& stringList, bool addAnd = false);
// A single item never gets a separator.
std::string CombineStringListToString(const std::vector<std::string>& strings, std::string_view separator,
                                      bool omitLastSeparator = true);
// In these two, a last item whose text also stands earlier doesn't count as the last.
std::string AddCharAfterEachStringInList(const std::vector<std::string>& stringList, std::string_view characterToAdd,
                                         bool skipLast = false, bool shouldBold = false);
// `skipLast` spares an only item just when `skipFirst` is set too.
std::string AddCharBeforeEachStringInList(const std::vector<std::string>& stringList, std::string_view characterToAdd,
                                          bool skipLast = false, bool skipFirst = false, bool shouldBold = false);

}  // namespace ZtUtils
