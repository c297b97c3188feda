// A timed agreement that can be haggled over: a lease, a sponsor's deal, a place in a team.
//
// A kind of contract derives from one of the three classes here, is named in SavedKinds, and overrides what the
// negotiation (Negotiation.h) should say and offer for it.
#pragma once
#include "util/Fields.h"
#include "util/Ranges.h"

#include <optional>
#include <string>
#include <vector>

struct ContractVariableValues {
    // In whole dollars. A contract without a length pays all in one year.
    double CalcAnnualProceeds() const;

    double totalAmount = 0;
    int years = 0;
    FIELDS(totalAmount, years)
};

struct PerpetualContractVariableValues {
    double CalcAnnualProceeds() const { return annualAmount; }

    double annualAmount = 0;
    FIELDS(annualAmount)
};

struct OneTimeContractVariableValues {
    double CalcAnnualProceeds() const { return totalAmount; }

    double totalAmount = 0;
    FIELDS(totalAmount)
};

// What there is to know about a contract: a few sentences, and figures side by side.
struct ContractDetails {
    struct Line {
        std::string text, iconName = {};
    };
    struct Figure {
        std::string label, value;
    };

    std::vector<Line> lines;
    std::vector<Figure> figures;
};

// So much money over so many years.
struct Contract {
    static constexpr char TOTAL_VALUE[] = "Total Value";

    Contract() = default;
    Contract(ContractVariableValues initValues, int age);
    virtual ~Contract() = default;

    // The signed terms, or else those negotiated so far.
    ContractVariableValues GetValuesToUse() const;
    double GetAnnualSalary() const { return GetValuesToUse().CalcAnnualProceeds(); }
    // An offer lasts for its year; what is signed lasts up to and including its last one.
    bool IsValid(int age) const;
    // For the kinds without a length: signed, or offered this year.
    bool IsValidUnsigned(int age) const { return isSigned || age == ageGenerated; }
    // All of them while it is unsigned.
    int GetYearsRemaining(int age) const;
    int GetYearsRemaining() const;
    bool EligibleForRenegotiation(int currAge) const { return GetYearsRemaining(currAge) < 1; }
    bool NoNegotiationsLeft() const { return negotiationsLeft < 1; }
    bool IsNegotiatedHigher() const { return GetNegotiatedChange() > 0; }
    bool IsNegotiatedLower() const { return GetNegotiatedChange() < 0; }
    virtual void SignContract();
    // Its length, salary and total, for a kind that shows them among its details.
    std::vector<ContractDetails::Figure> GenerateStringDataList() const;

    // The one amount that is haggled over: the yearly pay, unless a kind says otherwise.
    virtual double GetAmount() const;
    // Changes the negotiated terms.
    virtual void SetAmount(double amount);
    virtual std::string GetAmountLabel() const { return "Annual Salary"; }
    // What may be proposed. Unless a kind knows better: from half of the amount to half as much again.
    virtual DoubleRange GetAmountRange() const;
    virtual ContractDetails GetDetails() const { return {}; }
    // What follows "The negotiations have fallen through...".
    virtual std::string GetFellThroughText() const { return {}; }
    virtual std::string GetIcon() const { return "handshake"; }

    int ageGenerated = 0;
    bool wasRejected = false, isSigned = false;
    int negotiationsLeft = 0;  // Counter-offers that the other side will still hear.
    double negotiationDifficultyAdjustmentPCT = 0;
    std::optional<ContractVariableValues> initialValues, negotiatedValues, signedValues;
    FIELDS(ageGenerated, wasRejected, isSigned, negotiationsLeft, negotiationDifficultyAdjustmentPCT, initialValues,
           negotiatedValues, signedValues)

protected:
    // The negotiated amount less the one first offered.
    virtual double GetNegotiatedChange() const;
};

// So much a year, until one side ends it.
struct PerpetualContract : Contract {
    PerpetualContract() = default;
    PerpetualContract(double annualAmount, int age);

    PerpetualContractVariableValues GetPerpetualContractValues() const;
    double GetContractSalary() const { return GetPerpetualContractValues().annualAmount; }
    void SignContract() override;
    double GetAmount() const override;
    void SetAmount(double amount) override { p_negotiatedValues = {amount}; }
    std::string GetAmountLabel() const override { return "Annual Payout"; }

    std::optional<PerpetualContractVariableValues> p_initialValues, p_negotiatedValues, p_signedValues;
    DERIVED_FIELDS(Contract, p_initialValues, p_negotiatedValues, p_signedValues)

protected:
    double GetNegotiatedChange() const override;
};

// One sum, paid once.
struct OneTimeContract : Contract {
    OneTimeContract() = default;
    OneTimeContract(double totalAmount, int age);

    OneTimeContractVariableValues GetValuesToUse() const;
    double GetAnnualSalary() const { return GetValuesToUse().totalAmount; }
    void SignContract() override;
    double GetAmount() const override;
    void SetAmount(double amount) override { ot_negotiatedValues = {amount}; }

    std::optional<OneTimeContractVariableValues> ot_initialValues, ot_negotiatedValues, ot_signedValues;
    DERIVED_FIELDS(Contract, ot_initialValues, ot_negotiatedValues, ot_signedValues)

protected:
    double GetNegotiatedChange() const override;
};
