/*
 * Writes numbers, money and their changes as text, with the device's decimal and group marks and
 * with tags for colour. Written does the rounding and grouping for most forms; the coloured ones
 * put sign, figure and suffix together and leave the colour to BySign, Change or Needed. A form
 * that sets its own minus through Sign has to write the absolute value, or the minus would stand
 * twice. The marks are read from engine::device during the call, so the device must be there
 * first.
 */
#include "util/ZtUtils/Formats.h"

#include "engine/Device.h"
#include "util/BigNumber.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Needs.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

#include <cmath>

namespace ZtUtils {

namespace {

// Keeps the minus on one line with its number.
constexpr char MINUS[] = "<nobr>-";
constexpr size_t DIGITS_IN_GROUP = 3;

// At most that many decimals, without zeros at their end. What rounds to zero has no minus, and no number is "0".
std::string Written(double number, int decimals, std::string_view groupSeparator) {
    if (std::isnan(number)) return "0";
    if (std::isinf(number)) return number < 0 ? "-∞" : "∞";
    const double scale = std::pow(10.0, decimals), size = std::abs(number);
    // The size is rounded without its sign, and a half goes up: 2.5 becomes 3, and -2.5 becomes
    // -3. From a quadrillion on, neighbouring doubles are an eighth or more apart, and the number
    // is left as it is.
    const double rounded = size < QUADRILLION ? std::round(size * scale) / scale : size;
    // fmt writes a point here whatever the locale, so the code below can search for it and put the
    // device's mark in its place.
    const std::string digits = fmt::format("{:.{}f}", rounded, decimals);
    // Without a point the end of the digits stands in for it, and the loop below takes them all.
    const size_t point = std::min(digits.find('.'), digits.size()), lastNeeded = digits.find_last_not_of('0');

    std::string text = number < 0 && rounded != 0 ? "-" : "";
    for (size_t i = 0; i < point; i++) {
        // Counts from the point backwards. The check of i keeps a separator from the front of
        // 123456, whose length is a multiple of three.
        if (i > 0 && (point - i) % DIGITS_IN_GROUP == 0) text += groupSeparator;
        text += digits[i];
    }
    // In "1234.50" the point is at 4 and the last needed digit at 5, so one decimal is added. With
    // no decimals, "0" has no needed digit and lastNeeded is npos, which is why decimals is asked
    // first.
    if (decimals > 0 && lastNeeded > point)
        text += engine::device->decimalMark + digits.substr(point + 1, lastNeeded - point);
    return text;
}

std::string Plus(bool isWanted) { return isWanted ? "+" : ""; }

// For the forms that write the number's size alone.
std::string Sign(double number, bool showPos) { return number < 0 ? MINUS : Plus(showPos); }

// Green or red, but for "$0" and "+0": nothing is neither better nor worse.
std::string BySign(double number, const std::string& figure, std::string_view suffix = "", bool onLight = true) {
    const std::string text = figure + std::string(suffix);
    // Looks at the written figure, so that an amount which rounds to zero stays plain too. The
    // suffix is kept out of the search, as a digit in it would colour a zero. ∞ has none of these
    // digits and stays plain as well.
    const bool isNothing = figure.find_first_of("123456789") == figure.npos;
    return isNothing ? text : StringConditionColor(text, number >= 0, onLight);
}

// A change that brings its own minus, with the plus and the colour that it lacks.
std::string Change(double number, bool showPos, const std::string& written, std::string_view suffix) {
    return BySign(number, Plus(showPos && number >= 0) + written, suffix);
}

}  // namespace

std::string Needed(const std::string& text, bool isMet, bool onLight) {
    // The cross tells it without the colour. The narrow no-break space behind it keeps it on one
    // line with the text.
    return StringConditionColor(isMet ? text : "✗\u202F" + text, isMet, onLight);
}

std::string NumbersWithCommas(double number, std::string_view suffix) {
    const std::string text = Written(number, 0, engine::device->groupSeparator);
    return suffix.empty() ? text : fmt::format("{} {}", text, suffix);
}

std::string NumbersWithCommasWithDecimals(double number) { return Written(number, 2, engine::device->groupSeparator); }

std::string NumbersWithDecimals(double number) { return Written(number, 2, ""); }

std::string GeneralNumber(double number) {
    // fmt would write "-0" for a negative zero and "inf" for infinity; Written has its own forms
    // for them.
    if (number == 0 || !std::isfinite(number)) return Written(number, 0, "");
    // Fifteen digits hide the dust that sums of decimals leave.
    return ReplaceAll(fmt::format("{:.15g}", number), ".", engine::device->decimalMark);
}

std::string NumbersWithCommasShortened(double number, bool shortenThousands, bool shortenMillions) {
    const struct {
        double size;
        const char* suffix;
        bool isWanted = true;
    } units[] = {{OCTILLION, "oc"},
                 {SEXTILLION, "sx"},
                 {QUINTILLION, "qi"},
                 {QUADRILLION, "qa"},
                 {TRILLION, "t"},
                 {BILLION, "b"},
                 {MILLION, "m", shortenMillions},
                 {THOUSAND, "k", shortenThousands}};
    // The largest unit comes first, so the first that fits is the right one: 1,500,000 is 1.5 with
    // "m", or 1,500 with "k" when millions aren't wanted but thousands are.
    for (const auto& unit : units)
        if (unit.isWanted && std::abs(number) >= unit.size && std::isfinite(number))
            return NumbersWithCommasWithDecimals(number / unit.size) + Italicize(unit.suffix);
    return NumbersWithCommasWithDecimals(number) + Italicize("");
}

std::string ToBigNumberString(double number, bool showPos, bool showChangeColor) {
    BigNumber big(number);
    big.Calculate();
    const std::string text = Plus(showPos && number > 0) + big.ToString();
    // The colour goes by the number itself and not through BySign, so a zero is coloured like a
    // negative number.
    return showChangeColor ? StringConditionColor(text, number > 0, false) : text;
}

// A minus anywhere in the text keeps the plus away, not just one in front.
std::string AddPositiveToNumberString(std::string_view s) { return Plus(!Contains(s, "-")).append(s); }

std::string AddPct(std::string_view orig) { return std::string(orig) + "%"; }

std::string GetDisplayTimestamp(int64_t seconds) {
    seconds = std::max<int64_t>(seconds, 0);
    // Hours run on past a day: 90,061 seconds are "25h 01m 01s".
    return fmt::format("{:02}h {:02}m {:02}s", seconds / 3600, seconds / 60 % 60, seconds % 60);
}

// Drops the sign, which is left to the callers.
std::string MoneyFormat(double amount) { return "$" + NumbersWithCommas(std::abs(amount)); }

std::string MoneyDisplayFormat(double amount, bool showPos, std::string_view endString, bool onLight) {
    // The check of amount keeps the plus from a zero; the shortened form below writes it there.
    return BySign(amount, Sign(amount, showPos && amount > 0) + MoneyFormat(amount), endString, onLight);
}

std::string MoneyDisplayFormatShortened(double amount, bool showPos, std::string_view endString) {
    return BySign(amount, Sign(amount, showPos) + "$" + NumbersWithCommasShortened(std::abs(amount)), endString);
}

std::string MoneyDisplayNoSign(double amount, std::string_view endString) {
    // A loss and a gain of 50 both read "$50" and differ by colour alone.
    return BySign(amount, MoneyFormat(amount), endString);
}

std::string MoneyBalanceFormat(double amount, bool shorten) {
    // A debt gets its minus and its colour. Other balances stay uncoloured.
    if (amount < 0) return shorten ? MoneyDisplayFormatShortened(amount) : MoneyDisplayFormat(amount);
    // Never rounded up: $49,999.60 doesn't buy what costs $50,000.
    if (!shorten) return MoneyFormat(std::floor(amount));
    // Climbs to the largest power of 1,000 that the amount reaches. With infinity the loop would
    // never end, hence the check.
    double unit = 1;
    while (std::isfinite(amount) && amount >= THOUSAND * unit) unit *= THOUSAND;
    const double step = unit / 100;  // Two digits follow the point.
    // Cuts to the step before the shortening can round: 1,239,999 has a step of 10,000 and goes on
    // as 1,230,000. Amounts under 1,000 go on uncut.
    return "$" + NumbersWithCommasShortened(unit > 1 ? std::floor(amount / step) * step : amount);
}

// Red whichever sign the amount has, but a zero stays plain.
std::string MoneyRed(double amount) { return BySign(-std::abs(amount), MoneyFormat(amount)); }

std::string MoneyDisplayFormatBrackets(double amount, bool showPos) {
    return "(" + Sign(amount, showPos) + MoneyFormat(amount) + ")";
}

std::string MoneyDisplayWithReq(double amount, bool condition, std::string_view endString) {
    // Without the condition the test is turned round: 500 becomes -500 and counts as not met. A
    // zero is met either way.
    return Needed(MoneyFormat(amount).append(endString), (condition ? amount : -amount) >= 0, true);
}

std::string MoneyDisplayFormatWithCheck(double currValue, double displayValue) {
    // Compares the exact values and not the rounded ones on show: 99.60 doesn't meet 100, though
    // it would be written as "$100".
    return Needed(MoneyFormat(displayValue), currValue >= displayValue, false);
}

std::string MoneyChangeFormat(double money, bool shorten) {
    // A change that rounds to zero, such as 0.4, gives an empty text without label or tags.
    if (std::round(money) == 0) return {};
    return StatChangeFormat("Money",
                            shorten ? MoneyDisplayFormatShortened(money, true) : MoneyDisplayFormat(money, true));
}

std::string StatChangeFormat(std::string_view label, std::string_view value) {
    // The value goes in as it comes, so the colour tags in it are kept.
    return fmt::format("<figure><i>{}:</i> {}</figure>", label, value);
}

std::string NumbersWithCommasColored(double number, bool showPos, std::string_view suffix) {
    // The number writes its own minus, so the tagged one that a suffix may bring along is taken
    // out. A bare hyphen in the suffix stays.
    return Change(number, showPos, NumbersWithCommas(number), ReplaceAll(suffix, MINUS, ""));
}

std::string NumbersWithCommasShortenedColored(double number, bool shortenThousands, bool showPos,
                                              std::string_view suffix) {
    return Change(number, showPos, NumbersWithCommasShortened(number, shortenThousands), ReplaceAll(suffix, MINUS, ""));
}

std::string NumberChangeDisplayFormat(double number, bool showPos, std::string_view suffix, bool withDecimal,
                                      bool spaceBeforeSuffix) {
    const std::string written = withDecimal ? NumbersWithCommasWithDecimals(number) : NumbersWithCommas(number);
    // The blanks belong to the figure and are written even when the suffix is empty.
    return Change(number, showPos, written + (spaceBeforeSuffix ? "  " : " "), suffix);
}

std::string NumberChangeDisplayFormatShortened(double number, bool showPos, std::string_view suffix) {
    return Change(number, showPos, NumbersWithCommasShortened(number) + " ", suffix);
}

std::string NumberChangeDisplayFormatOnDark(double number, bool showPos, std::string_view suffix,
                                            std::string_view prefix) {
    const std::string size = NumbersWithCommasShortened(std::abs(number));
    // The sign goes before the prefix, so -5 with the prefix "$" reads as minus, "$", 5. That is
    // why the size is written without its own minus.
    return BySign(number, fmt::format("{}{}{} ", Sign(number, showPos), prefix, size), suffix, false);
}

std::string NumberChangeDisplayFormatPCT(double number, bool showPos) {
    // Keeps more than two decimals, unlike PercentageNumberColored.
    return Change(number, showPos, GeneralNumber(number), "%");
}

std::string NumberChangeDisplayFormatReverse(double number, bool showPos) {
    // Negated for the colour alone: a rise is red and a fall green, while the text keeps the
    // number's own sign.
    return BySign(-number, Plus(showPos && number > 0) + GeneralNumber(number));
}

std::string PercentageNumberColored(double number, bool showPos, int turningPoint, bool showSign, bool onLight) {
    if (number == 0 || std::isnan(number)) return "0%";
    const std::string text = Plus(showSign && showPos && number > 0) + NumbersWithCommasWithDecimals(number) + "%";
    // Without showSign the distance from zero is compared: -60 then reaches a turning point of 50,
    // and with showSign it doesn't.
    return StringConditionColor(text, (showSign ? number : std::abs(number)) >= turningPoint, onLight);
}

std::string RedOrGreenStringThreshold(double number, double threshold, bool thresholdIncludedInLower, bool lowerIsRed) {
    // With a threshold of 10 that belongs to the lower side, 10 is lower: red if lowerIsRed, or
    // else green.
    const bool isLower = thresholdIncludedInLower ? number <= threshold : number < threshold;
    return StringConditionColor(NumbersWithCommas(number), isLower != lowerIsRed, false);
}

std::string StringColorRedGreenPlusMinus(std::string_view s) {
    const bool hasPlus = Contains(s, "+");
    // A plus wins over a minus in the same text, and a text with neither stays as it is.
    return hasPlus || Contains(s, "-") ? StringConditionColor(s, hasPlus) : std::string(s);
}

std::string NumbersWithCommasWithCheck(double currValue, double displayValue, std::string_view suffix) {
    // Shows the value that is asked for; the current one is just compared with it.
    return Needed(NumbersWithCommas(displayValue, suffix), currValue >= displayValue, false);
}

std::string StringStrikethroughFormat(std::string_view prevString, std::string_view newString) {
    constexpr int OLD_VALUE_SIZE = 30;
    return fmt::format("{} {}", ApplyTextSizeOnString(StrikethroughText(prevString), OLD_VALUE_SIZE), newString);
}

std::string MoneyStrikethroughFormat(double prevNum, double newNum) {
    // The old amount is written as its size, without sign or colour. The new one has both.
    return StringStrikethroughFormat(MoneyFormat(prevNum), MoneyDisplayFormat(newNum));
}

std::string NumberStrikethroughFormat(double prevNum, double newNum) {
    // Both numbers keep their minus, and neither is coloured.
    return StringStrikethroughFormat(NumbersWithCommas(prevNum), NumbersWithCommas(newNum));
}

}  // namespace ZtUtils
