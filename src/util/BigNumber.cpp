/*
 * Keeps a number as a mantissa and a power of ten, so it can grow past the range of a double.
 * Calculate brings a positive mantissa to at least 1 and below 10, and the arithmetic and the
 * comparison go through it. ToString picks its unit from the exponent as it stands, so it relies
 * on a number that is already in that form.
 */
#include "util/BigNumber.h"

#include "util/ZtUtils/Formats.h"

#include <cmath>

namespace {

// Thousands, millions, billions and so on.
constexpr const char* UNITS[] = {"k",  "m",   "b",   "t",   "qa",   "qi",   "sx",   "sp",   "oc",   "no",
                                 "dc", "ud",  "dd",  "td",  "qad",  "qid",  "sxd",  "spd",  "ocd",  "nd",
                                 "vg", "uvg", "dvg", "tvg", "qavg", "qivg", "sxvg", "spvg", "ocvg", "nvg",
                                 "tg", "utg", "dtg", "ttg", "qatg", "qitg", "sxtg", "sptg", "octg", "ntg",
                                 "qd", "uqd", "dqd", "tqd", "qaqd", "qiqd", "sxqd", "spqd", "ocqd", "nqd",
                                 "qq", "uqq", "dqq", "tqq", "qaqq", "qiqq", "sxqq", "spqq", "ocqq", "nqq"};
constexpr int FIRST_SHORTENED_EXPONENT = 4;

BigNumber Normal(BigNumber number) {
    number.Calculate();
    return number;
}

}  // namespace

void BigNumber::Calculate() {
    // These have no finite logarithm to take a shift from, so they stay as they are.
    if (mantissa <= 0 || !std::isfinite(mantissa)) return;
    // A mantissa of 450 with exponent 2 shifts by 2 and becomes 4.5 with exponent 4.
    const int shift = int(std::floor(std::log10(mantissa)));
    mantissa /= std::pow(10.0, shift);
    exponent += shift;
}

std::string BigNumber::ToString() const {
    if (mantissa == 0) return "0";
    if (exponent < FIRST_SHORTENED_EXPONENT) return ZtUtils::NumbersWithCommas(ToDouble());
    // Exponents 4 and 5 give unit 0, and 6 to 8 give unit 1. So 1.5 with exponent 7 is 15 and "m".
    // The table ends at exponent 182.
    const int unit = exponent / 3 - 1;
    if (unit >= std::ssize(UNITS)) return ZtUtils::NumbersWithDecimals(mantissa) + "e" + std::to_string(exponent);
    return ZtUtils::NumbersWithDecimals(mantissa * std::pow(10.0, exponent % 3)) + UNITS[unit];
}

double BigNumber::ToDouble() const { return mantissa * std::pow(10.0, exponent); }

BigNumber BigNumber::operator+(BigNumber other) const {
    // Measured in the larger of the two, so that nothing overflows.
    const int common = std::max(exponent, other.exponent);
    const auto scaled = [common](BigNumber number) {
        // 5e3 + 2e4 is added as 0.5 + 2 at exponent 4.
        return number.mantissa * std::pow(10.0, number.exponent - common);
    };
    return Normal({scaled(*this) + scaled(other), common});
}

BigNumber BigNumber::operator-(BigNumber other) const { return *this + BigNumber(-other.mantissa, other.exponent); }

BigNumber BigNumber::operator*(BigNumber other) const {
    other.Calculate();
    return Normal({mantissa * other.mantissa, exponent + other.exponent});
}

BigNumber BigNumber::operator/(BigNumber other) const {
    other.Calculate();
    return Normal({mantissa / other.mantissa, exponent - other.exponent});
}

std::partial_ordering BigNumber::operator<=>(BigNumber other) const {
    const BigNumber left = Normal(*this), right = Normal(other);
    // Between positive numbers the exponent can decide only once both are normalised: 50 with
    // exponent 3 is more than 1 with exponent 4.
    if (left.exponent != right.exponent) return left.exponent <=> right.exponent;
    return left.mantissa <=> right.mantissa;
}
