/*
 * Compares the texts of the ZtUtils number formats, markup included, with exact expected ones.
 * Unit letters stand in italics, gains and losses take their colours from PALETTE, and negative
 * money opens with a nobr tag. The tables dwell on edges where rounding, sign, zero or a threshold
 * decides. They count on the usual separators of the device, which one test swaps for a while.
 */
#include "engine/Device.h"
#include "engine/Markup.h"
#include "support/GameTest.h"
#include "support/TextCases.h"
#include "ui/Palette.h"
#include "util/ZtUtils.h"

#include <cmath>

using namespace ZtUtils;

// Takes the colour from PALETTE, so that a new shade there does not break the tables.
static std::string Green(const std::string& text) { return "<color=#" + PALETTE.gain.Hex() + ">" + text + "</color>"; }
static std::string Red(const std::string& text) { return "<color=#" + PALETTE.loss.Hex() + ">" + text + "</color>"; }

TEST(Formats, PlainNumbers) {
    // Rounding comes before grouping, so 999.6 is 1,000, and a half goes away from zero. Hours do
    // not turn into days: 90061 seconds are 25 * 3600 + 60 + 1.
    ExpectTexts({
        {NumbersWithCommas(-1234567.5), "-1,234,568"},
        {NumbersWithCommas(100, "fans"), "100 fans"},
        {NumbersWithCommas(999.6), "1,000"},
        {NumbersWithCommasWithDecimals(1234.5), "1,234.5"},
        {NumbersWithCommasWithDecimals(1200), "1,200"},
        {NumbersWithCommasWithDecimals(-0.05), "-0.05"},
        {NumbersWithDecimals(1234.567), "1234.57"},
        {GeneralNumber(0.1 + 0.2), "0.3"},
        {BoldText(1500), "<b>1500</b>"},
        {AddPositiveToNumberString("5"), "+5"},
        {AddPositiveToNumberString("-5"), "-5"},
        {GetDisplayTimestamp(90061), "25h 01m 01s"},
    });
}

TEST(Formats, ShortenedNumbers) {
    // The unit is chosen before rounding, so 999999999 is 1,000m and not 1b. The two flags switch
    // off thousands and millions, but not billions. ToBigNumberString leaves -20000 whole.
    ExpectTexts({
        {NumbersWithCommasShortened(512), "512<i></i>"},
        {NumbersWithCommasShortened(-2500), "-2.5<i>k</i>"},
        {NumbersWithCommasShortened(2500, false), "2,500<i></i>"},
        {NumbersWithCommasShortened(1234567), "1.23<i>m</i>"},
        {NumbersWithCommasShortened(1234567, true, false), "1,234.57<i>k</i>"},
        {NumbersWithCommasShortened(999999999), "1,000<i>m</i>"},
        {NumbersWithCommasShortened(1e9, false, false), "1<i>b</i>"},
        {NumbersWithCommasShortened(3e15), "3<i>qa</i>"},
        {NumbersWithCommasShortened(2e27), "2,000<i>oc</i>"},
        {ToBigNumberString(9999), "9,999"},
        {ToBigNumberString(12500), "12.5k"},
        {ToBigNumberString(999999), "1000k"},
        {ToBigNumberString(-20000), "-20,000"},
        {ToBigNumberString(2500000, true, true), Green("+2.5m")},
        {ToBigNumberString(0, true, true), Red("0")},
        {ToBigNumberString(1e180), "1nqq"},
        {ToBigNumberString(1e183), "1e183"},
    });
}

TEST(Formats, Money) {
    // MoneyFormat drops the sign. A balance is cut, not rounded, so 49,999.6 does not read as
    // 50,000. Having exactly the price is enough, and a price of 0 is green even when the check
    // says false.
    ExpectTexts({
        {MoneyFormat(-1500), "$1,500"},
        {MoneyDisplayFormat(-1500), Red("<nobr>-$1,500")},
        {MoneyDisplayFormat(20, true, "/yr"), Green("+$20/yr")},
        {MoneyDisplayFormat(0, true, "/yr"), "$0/yr"},
        {MoneyDisplayFormatShortened(0, true), "+$0<i></i>"},
        {MoneyDisplayFormatShortened(-1500), Red("<nobr>-$1.5<i>k</i>")},
        {MoneyDisplayNoSign(-3), Red("$3")},
        {MoneyBalanceFormat(49'999.6), "$49,999"},
        {MoneyBalanceFormat(49'999.6, true), "$49.99<i>k</i>"},
        {MoneyBalanceFormat(1'230'000, true), "$1.23<i>m</i>"},
        {MoneyRed(3), Red("$3")},
        {MoneyRed(0), "$0"},
        {MoneyDisplayFormatBrackets(0, true), "(+$0)"},
        {MoneyDisplayWithReq(5, false, "!"), Red("✗\u202F$5!")},
        {MoneyDisplayWithReq(0, false), Green("$0")},
        {MoneyDisplayFormatWithCheck(5, 5), Green("$5")},
        {MoneyChangeFormat(12), "<figure><i>Money:</i> " + Green("+$12") + "</figure>"},
        {MoneyStrikethroughFormat(10, 8), "<size=30><s>$10</s></size> " + Green("$8")},
    });
}

TEST(Formats, Changes) {
    // Reaching a threshold is enough unless the flag asks for more: 5 against 5 is green, then
    // red. Where less is better the colours turn round. In a text with both signs the plus
    // decides. NumbersWithCommasWithCheck writes the 1,000 needed, not the 999 there.
    ExpectTexts({
        {NumbersWithCommasColored(0, true, "%"), "+0%"},
        {NumbersWithCommasColored(10, true), Green("+10")},
        {NumbersWithCommasShortenedColored(-2500), Red("-2,500<i></i>")},
        {NumberChangeDisplayFormat(-5, true), Red("-5 ")},
        {NumberChangeDisplayFormat(1.25, true, "kg", true, true), Green("+1.25  kg")},
        {NumberChangeDisplayFormatShortened(2500, true, "fans"), Green("+2.5<i>k</i> fans")},
        {NumberChangeDisplayFormatOnDark(-2500, true, "a year", "$"), Red("<nobr>-$2.5<i>k</i> a year")},
        {NumberChangeDisplayFormatPCT(0, true), "+0%"},
        {NumberChangeDisplayFormatReverse(0, true), "0"},
        {NumberChangeDisplayFormatReverse(2.5, true), Red("+2.5")},
        {PercentageNumberColored(0), "0%"},
        {PercentageNumberColored(2, true, 3), Red("+2%")},
        {PercentageNumberColored(-5, true, 3, false), Green("-5%")},
        {RedOrGreenStringThreshold(5, 5), Green("5")},
        {RedOrGreenStringThreshold(5, 5, true), Red("5")},
        {RedOrGreenStringThreshold(4, 5, false, false), Green("4")},
        {StringColorRedGreenPlusMinus("-1 to +1"), Green("-1 to +1")},
        {StringColorRedGreenPlusMinus("1"), "1"},
        {NumbersWithCommasWithCheck(999, 1000, "fans"), Red("✗\u202F1,000 fans")},
        {StringColor("x", "ff0000"), "<color=#ff0000>x</color>"},
        {StringColor("x", "#ff0000"), "<color=#ff0000>x</color>"},
    });
}

TEST(Formats, OddNumbersStayReadable) {
    // -0.4 rounds to a negative zero, whose sign must not show. NAN reads as 0, while infinity
    // keeps its sign.
    ExpectTexts({
        {NumbersWithCommas(-0.0), "0"},
        {NumbersWithCommas(-0.4), "0"},
        {NumberChangeDisplayFormatPCT(-0.0), "0%"},
        {NumbersWithCommas(NAN), "0"},
        {NumbersWithCommas(-INFINITY), "-∞"},
        {NumbersWithCommasShortened(INFINITY), "∞<i></i>"},
        {ToBigNumberString(INFINITY), "∞"},
        {NumbersWithCommasWithDecimals(1e18), "1,000,000,000,000,000,000"},
    });
}

TEST(Formats, FollowTheCountryOfTheDevice) {
    // The device is global, so the old one is kept and put back at the end; otherwise later tests
    // would read swapped separators.
    auto usual = std::exchange(engine::device, std::make_unique<engine::Device>());
    engine::device->groupSeparator = ".";
    engine::device->decimalMark = ",";
    ExpectTexts({{NumbersWithCommasWithDecimals(1200000.5), "1.200.000,5"}, {GeneralNumber(2.5), "2,5"}});
    engine::device = std::move(usual);
}

TEST(Formats, ALineStillBreaksAfterADebt) {
    // The nobr tag before a debt is never closed, so its effect must end with the amount: the
    // words after it keep ordinary spaces, where a line can break.
    EXPECT_THAT(engine::ToStyledText(MoneyDisplayFormat(-5) + " is all I own", PALETTE.soft),
                testing::EndsWith(" is all I own"));
}
