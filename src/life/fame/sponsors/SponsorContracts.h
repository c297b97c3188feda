// The two deals that a sponsor makes with the player.
#pragma once
#include "life/assets/contracts/Contract.h"
#include "life/fame/sponsors/SponsorData.h"

// So much a year, for being seen in their clothes or shoes.
struct SponsorSlotContract : Contract {
    static constexpr int NEGOTIATION_CHANCES = 3;
    static constexpr int BREAK_CONTRACT_MONEY_PENALTY_PCT = 50;

    SponsorSlotContract() = default;
    SponsorSlotContract(ContractVariableValues initValues, int age, Guid sponsorID, SponsoredSlotType slotType);

    SponsorData& GetSponsor() const;
    // What it costs to end it at that age: nothing once it has run its course.
    double GetBreakPenalty(int age) const;

    std::string GetAmountLabel() const override { return "Annual Payout"; }
    DoubleRange GetAmountRange() const override;
    ContractDetails GetDetails() const override;
    std::string GetFellThroughText() const override;
    std::string GetIcon() const override;

    Guid sponsorID;
    SponsoredSlotType slotType = SponsoredSlotType::APPAREL;
    DERIVED_FIELDS(Contract, sponsorID, slotType)
};

// One payment, for praising a product. It lasts only as long as its negotiation, and is never saved.
struct EndorsementContract : Contract {
    static constexpr int NEGOTIATION_CHANCES = 3;

    EndorsementContract(double amount, int age, std::string endorsedProductName, Guid sponsorGuid);

    SponsorData& GetSponsor() const;

    std::string GetAmountLabel() const override { return "Payout"; }
    DoubleRange GetAmountRange() const override;
    ContractDetails GetDetails() const override;
    std::string GetFellThroughText() const override;
    std::string GetIcon() const override;

    std::string endorsedProductName;
    Guid sponsorGUID;
};

namespace FameUtils {

// The same terms as a fresh offer at that age, with all the NEGOTIATION_CHANCES of its kind.
template <class Kind> std::shared_ptr<Kind> CopyContractAsNew(const Kind& orig, int age) {
    auto offer = std::make_shared<Kind>(orig);
    offer->isSigned = offer->wasRejected = false;
    offer->initialValues = offer->negotiatedValues = orig.GetValuesToUse();
    offer->signedValues.reset();
    offer->ageGenerated = age;
    offer->negotiationsLeft = Kind::NEGOTIATION_CHANCES;
    return offer;
}

}  // namespace FameUtils
