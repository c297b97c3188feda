#include "life/assets/contracts/Contract.h"

#include "core/GameData.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Strings.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr DoubleRange USUAL_RANGE = {0.5, 1.5};  // Times the amount.

template <class Terms> Terms FirstOf(const std::optional<Terms>& first, const std::optional<Terms>& second,
                                     const std::optional<Terms>& third = {}) {
    return first.value_or(second.value_or(third.value_or(Terms())));
}

}  // namespace

double ContractVariableValues::CalcAnnualProceeds() const { return Round(totalAmount / std::max(years, 1)); }

Contract::Contract(ContractVariableValues initValues, int age)
    : ageGenerated(age), initialValues(initValues), negotiatedValues(initValues) {}

ContractVariableValues Contract::GetValuesToUse() const {
    return FirstOf(signedValues, negotiatedValues, initialValues);
}

bool Contract::IsValid(int age) const {
    return age == ageGenerated || (isSigned && ageGenerated + GetValuesToUse().years >= age);
}

int Contract::GetYearsRemaining(int age) const {
    const int years = GetValuesToUse().years;
    return isSigned ? std::max(0, ageGenerated + years - age) : years;
}

int Contract::GetYearsRemaining() const { return GetYearsRemaining(Life().age); }

void Contract::SignContract() {
    signedValues = negotiatedValues;
    isSigned = true;
}

std::vector<ContractDetails::Figure> Contract::GenerateStringDataList() const {
    const ContractVariableValues terms = GetValuesToUse();
    const ContractDetails::Figure total = {TOTAL_VALUE, ZtUtils::MoneyFormat(terms.totalAmount)};
    if (terms.years == 0) return {total};
    return {{"Length", ZtUtils::StringWithCount(terms.years, "year")},
            {"Salary", ZtUtils::MoneyFormat(terms.CalcAnnualProceeds()) + "/yr"},
            total};
}

// What is on the table counts, also where a signed contract is negotiated anew.
double Contract::GetAmount() const { return FirstOf(negotiatedValues, initialValues).CalcAnnualProceeds(); }

void Contract::SetAmount(double amount) {
    const int years = FirstOf(negotiatedValues, initialValues).years;
    negotiatedValues = {amount * std::max(years, 1), years};
}

// Whole dollars: nobody bids in cents.
DoubleRange Contract::GetAmountRange() const {
    return {std::round(GetAmount() * USUAL_RANGE.min), std::round(GetAmount() * USUAL_RANGE.max)};
}

double Contract::GetNegotiatedChange() const {
    return initialValues && negotiatedValues ? negotiatedValues->totalAmount - initialValues->totalAmount : 0;
}

PerpetualContract::PerpetualContract(double annualAmount, int age)
    : p_initialValues({annualAmount}), p_negotiatedValues(p_initialValues) {
    ageGenerated = age;
}

PerpetualContractVariableValues PerpetualContract::GetPerpetualContractValues() const {
    return FirstOf(p_signedValues, p_negotiatedValues, p_initialValues);
}

void PerpetualContract::SignContract() {
    p_signedValues = p_negotiatedValues;
    isSigned = true;
}

double PerpetualContract::GetAmount() const { return FirstOf(p_negotiatedValues, p_initialValues).annualAmount; }

double PerpetualContract::GetNegotiatedChange() const {
    return p_initialValues ? PerpetualContract::GetAmount() - p_initialValues->annualAmount : 0;
}

OneTimeContract::OneTimeContract(double totalAmount, int age)
    : ot_initialValues({totalAmount}), ot_negotiatedValues(ot_initialValues) {
    ageGenerated = age;
}

OneTimeContractVariableValues OneTimeContract::GetValuesToUse() const {
    return FirstOf(ot_signedValues, ot_negotiatedValues, ot_initialValues);
}

void OneTimeContract::SignContract() {
    ot_signedValues = ot_negotiatedValues;
    isSigned = true;
}

double OneTimeContract::GetAmount() const { return FirstOf(ot_negotiatedValues, ot_initialValues).totalAmount; }

double OneTimeContract::GetNegotiatedChange() const {
    return ot_initialValues ? OneTimeContract::GetAmount() - ot_initialValues->totalAmount : 0;
}
