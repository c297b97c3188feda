// Every number that the player reads is written here, with the digit groups and the decimal mark of their country.
// `showPos` asks for a plus sign. Green is zero or more and red is less, where nothing else is said.
#pragma once
#include <cstdint>
#include <string>
#include <string_view>

namespace ZtUtils {

// Plain numbers.

// "1,235", or "1,235 fans".
std::string NumbersWithCommas(double number, std::string_view suffix = {});
// "1,234.57"
std::string NumbersWithCommasWithDecimals(double number);
// "1234.57"
std::string NumbersWithDecimals(double number);
// "1234.567": as many digits as it needs.
std::string GeneralNumber(double number);
// "1.23<i>m</i>"
std::string NumbersWithCommasShortened(double number, bool shortenThousands = true, bool shortenMillions = true);
// "2.5m", and in full below 10,000. Its colour is red for zero too.
std::string ToBigNumberString(double number, bool showPos = false, bool showChangeColor = false);
std::string AddPositiveToNumberString(std::string_view s);
std::string AddPct(std::string_view orig);
// "25h 01m 01s"
std::string GetDisplayTimestamp(int64_t seconds);

// Money, in whole dollars.

// "$1,500": neither sign nor colour.
std::string MoneyFormat(double amount);
// "-$1,500" in colour. Zero never has a sign or a colour.
std::string MoneyDisplayFormat(double amount, bool showPos = false, std::string_view endString = {},
                               bool onLight = true);
// "-$1.5k" in colour.
std::string MoneyDisplayFormatShortened(double amount, bool showPos = false, std::string_view endString = {});
std::string MoneyDisplayNoSign(double amount, std::string_view endString = {});
// What somebody has or earns. That is no change for the better, so only a debt has a colour.
std::string MoneyBalanceFormat(double amount, bool shorten = false);
std::string MoneyRed(double amount);
// "(-$1,500)", without colour.
std::string MoneyDisplayFormatBrackets(double amount, bool showPos = false);
// A price: green when the condition holds, or when it is nothing.
std::string MoneyDisplayWithReq(double amount, bool condition, std::string_view endString = {});
// A price: green when the player has more than that.
std::string MoneyDisplayWithReq(double amount, std::string_view endString = {});
// Without this one, a literal would be taken for the condition.
inline std::string MoneyDisplayWithReq(double amount, const char* endString) {
    return MoneyDisplayWithReq(amount, std::string_view(endString));
}
// `displayValue`, green when `currValue` reaches it.
std::string MoneyDisplayFormatWithCheck(double currValue, double displayValue);
// The line "Money: +$1,500", or nothing for less than a dollar.
std::string MoneyChangeFormat(double money, bool shorten = false);

// Changes, in colour. Zero has none.

// The line "Happiness: +5" of an outcome or the diary.
std::string StatChangeFormat(std::string_view label, std::string_view value);
// The suffix follows without a space.
std::string NumbersWithCommasColored(double number, bool showPos = false, std::string_view suffix = {});
std::string NumbersWithCommasShortenedColored(double number, bool shortenThousands = false, bool showPos = false,
                                              std::string_view suffix = {});
// A space follows the number, with or without a suffix.
std::string NumberChangeDisplayFormat(double number, bool showPos = false, std::string_view suffix = {},
                                      bool withDecimal = false, bool spaceBeforeSuffix = false);
std::string NumberChangeDisplayFormatShortened(double number, bool showPos = false, std::string_view suffix = {});
std::string NumberChangeDisplayFormatOnDark(double number, bool showPos = false, std::string_view suffix = {},
                                            std::string_view prefix = {});
std::string NumberChangeDisplayFormatPCT(double number, bool showPos = false);
// For what is worse when there is more of it.
std::string NumberChangeDisplayFormatReverse(double number, bool showPos = false);
// Green from the turning point up; without `showSign` only its size counts. "0%" has no colour.
std::string PercentageNumberColored(double number, bool showPos = true, int turningPoint = 0, bool showSign = true,
                                    bool onLight = true);
std::string RedOrGreenStringThreshold(double number, double threshold, bool thresholdIncludedInLower = false,
                                      bool lowerIsRed = true);
// Green when it holds a plus, else red when it holds a minus.
std::string StringColorRedGreenPlusMinus(std::string_view s);
// A requirement: `displayValue`, green when `currValue` reaches it.
std::string NumbersWithCommasWithCheck(double currValue, double displayValue, std::string_view suffix = {});

// An old value struck through, and the new one beside it.

std::string StringStrikethroughFormat(std::string_view prevString, std::string_view newString);
std::string MoneyStrikethroughFormat(double prevNum, double newNum);
std::string NumberStrikethroughFormat(double prevNum, double newNum);

}  // namespace ZtUtils
