// A count of any size, as mantissa times ten to the exponent, written with a short unit: "12.5k", "3qa".
// Made for positive numbers: zero and less are carried along, but never brought into normal form.
#pragma once
#include <compare>
#include <string>

struct BigNumber {
    BigNumber(double m, int e = 0) : mantissa(m), exponent(e) {}

    // Brings the mantissa between 1 and 10. Arithmetic and comparisons do that by themselves.
    void Calculate();
    std::string ToString() const;
    double ToDouble() const;

    BigNumber operator+(BigNumber other) const;
    BigNumber operator-(BigNumber other) const;
    BigNumber operator*(BigNumber other) const;
    BigNumber operator/(BigNumber other) const;
    std::partial_ordering operator<=>(BigNumber other) const;
    bool operator==(const BigNumber& other) const { return (*this <=> other) == 0; }

    double mantissa;
    int exponent;
};
