/*
 * Implements the two kinds of sponsor deal on top of Contract. A deal stores only the Guid of its
 * sponsor and looks the sponsor up in the current life's world whenever it needs the tier, name or
 * logo, so that world must still hold the sponsor. The tier in turn picks the pay range: salaries
 * for a slot, endorsement fees for a product.
 */
#include "life/fame/sponsors/SponsorContracts.h"

#include "core/GameData.h"
#include "core/WorldData.h"
#include "util/ZtUtils.h"

using namespace FameUtils;
using namespace ZtUtils;

namespace {

std::string RetractedBy(const SponsorData& sponsor) {
    return "You were unable to come to an agreement with " + sponsor.name + " and they have retracted their offer!";
}

}  // namespace

SponsorSlotContract::SponsorSlotContract(ContractVariableValues initValues, int age, Guid sponsorID,
                                         SponsoredSlotType slotType)
    : Contract(initValues, age), sponsorID(sponsorID), slotType(slotType) {
    // Set in the body because the field belongs to the base, which a member initializer list can't
    // reach.
    negotiationsLeft = NEGOTIATION_CHANCES;
}

SponsorData& SponsorSlotContract::GetSponsor() const { return *Life().GetWorldData().GetSponsorData(sponsorID); }

// The penalty is half of the whole amount, however many years are left: a deal of 300,000 costs
// 150,000 to break in its first year and in its last, until EligibleForRenegotiation turns true
// and it drops to 0.
double SponsorSlotContract::GetBreakPenalty(int age) const {
    return EligibleForRenegotiation(age)
               ? 0
               : Round(GetValuesToUse().totalAmount * BREAK_CONTRACT_MONEY_PENALTY_PCT / 100, 2);
}

DoubleRange SponsorSlotContract::GetAmountRange() const {
    return GetSponsorTierStaticData(GetSponsor().tier).salaryRange;
}

ContractDetails SponsorSlotContract::GetDetails() const {
    const SponsoredSlotTypeStaticData slot = GetStaticData(slotType);
    return {.lines = {{"Contract with " + Bold(GetSponsor().name)},
                      {"Sponsoring your " + Bold(slot.displayName)},
                      {"Years Before Renegotiable: " + BoldText(GetYearsRemaining())}},
            .figures = {{TOTAL_VALUE, MoneyFormat(GetValuesToUse().totalAmount)},
                        {GetAmountLabel(), MoneyFormat(GetAnnualSalary()) + "/year"}}};
}

std::string SponsorSlotContract::GetFellThroughText() const { return RetractedBy(GetSponsor()); }
std::string SponsorSlotContract::GetIcon() const { return GetImgPath(GetSponsor()); }

// The 0 is the length in years, as a single payment has no term. The product name is moved into
// the field, so within the body the parameter of the same name must not be read.
EndorsementContract::EndorsementContract(double amount, int age, std::string endorsedProductName, Guid sponsorGuid)
    : Contract({amount, 0}, age), endorsedProductName(std::move(endorsedProductName)), sponsorGUID(sponsorGuid) {
    negotiationsLeft = NEGOTIATION_CHANCES;
}

SponsorData& EndorsementContract::GetSponsor() const { return *Life().GetWorldData().GetSponsorData(sponsorGUID); }

DoubleRange EndorsementContract::GetAmountRange() const {
    return GetSponsorTierStaticData(GetSponsor().tier).endorsementRange;
}

ContractDetails EndorsementContract::GetDetails() const {
    return {
        .lines = {{StatChangeFormat("Brand", GetSponsor().name)}, {StatChangeFormat("Product", endorsedProductName)}},
        .figures = GenerateStringDataList()};
}

std::string EndorsementContract::GetFellThroughText() const { return RetractedBy(GetSponsor()); }
std::string EndorsementContract::GetIcon() const { return GetImgPath(GetSponsor()); }
