// Making and breaking deals with sponsors.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/assets/contracts/Negotiation.h"
#include "life/assets/money/Debt.h"
#include "life/fame/FameManager.h"
#include "life/fame/sponsors/SponsorContracts.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Used both for the gain itself and for the line that reports it, so the two agree.
constexpr int ENDORSEMENT_EXP = 1000;
constexpr const char* ENDORSED_PRODUCTS[] = {"GLITTER BATH SALTS", "SELF-FOLDING SOCKS", "MOONLIGHT HOT SAUCE",
                                             "HEATED FLIP-FLOPS", "DIET GRAVY"};

std::string NameOfSlot(SponsoredSlotType slot) { return FameUtils::GetStaticData(slot).displayName; }

// A signed contract that still runs, or else this year's offer, which may have to be made first.
std::shared_ptr<SponsorSlotContract> TermsOf(SponsorData& sponsor, SponsoredSlotType slot) {
    // Signed contracts are searched before offers, so a running one wins over an offer for the
    // same slot. The test with contains comes first because at throws when the slot is missing.
    for (const SponsorData::Contracts* terms : {&sponsor.contracts, &sponsor.contractOffers})
        if (terms->contains(slot) && terms->at(slot)->IsValid(Life().age)) return terms->at(slot);
    // Stored as well as returned, in place of any offer the sponsor had for this slot, so what the
    // negotiation does to it can be found again later.
    return sponsor.contractOffers[slot] = sponsor.GenerateSlotContract(slot, Life().age);
}

// Keeps three records in step: the sponsor's contracts, its offers and the player's slots. Pass a
// pointer of your own and not the entry inside contractOffers, since that entry is erased here
// while the contract is still being read.
void GiveSlot(const std::shared_ptr<SponsorSlotContract>& signedContract) {
    SponsorData& sponsor = signedContract->GetSponsor();
    sponsor.contracts[signedContract->slotType] = signedContract;
    sponsor.contractOffers.erase(signedContract->slotType);
    Life().sponsoredSlots[signedContract->slotType] = sponsor.sponsorId;
}

// Takes the pointer by value so that the coroutine keeps the contract alive while it waits for the
// player; a reference could dangle by then.
Task<> NegotiateSlot(std::shared_ptr<SponsorSlotContract> terms) {
    const std::string name = terms->GetSponsor().name, slot = NameOfSlot(terms->slotType);
    // A rejected offer ends here, before the negotiation opens.
    if (terms->wasRejected) {
        Modals().CreateGenericConfirmModal("Try Again", name + " does not want to negotiate for " + slot +
                                                            " anymore this year...\n\nTry again next year!");
        co_return;
    }
    const Deal deal = co_await CreateContractNegotiateModal({.contract = terms});
    // Dropping out leaves without a save. An outcome such as FELL_THROUGH skips the signing but
    // still reaches ShowAndSave.
    if (deal == Deal::DROPPED) co_return;
    if (deal == Deal::SIGNED) {
        GiveSlot(terms);
        Modals().CreateGenericConfirmModal(
            "Signed", fmt::format("You have signed a contract with <b>{}</b> to sponsor your <b>{}</b>", name, slot),
            "autograph");
        EventsManager::AddEvent(fmt::format("I signed a contract with <b>{}</b> to sponsor my <b>{}</b>", name, slot));
    }
    ShowAndSave();
}

// Tells the player how it ended, whether signed or not, going by the contract's own isSigned. The
// caller shows and saves afterwards.
void HandleEndorsementContractResult(const EndorsementContract& contract) {
    SponsorData& sponsor = contract.GetSponsor();
    const std::string name = Bold(sponsor.name), product = Bold(contract.endorsedProductName);
    if (!contract.isSigned) {
        Modals().CreateGenericConfirmModal("Negotiation Failed",
                                           "Your endorsement negotiations with " + name + " have failed!", "autograph");
        return EventsManager::AddEvent("I was offered to take part in marketing " + product + " for " + name +
                                       " but we were unable to agree on the contract terms...");
    }
    // Paid in one sum when signed. An endorsement takes up none of the player's sponsored slots.
    const double payout = contract.GetValuesToUse().totalAmount;
    MoneyChange::ChangeMoney(payout);
    sponsor.relationship.GainExp(ENDORSEMENT_EXP);
    const std::string lines =
        MoneyChangeFormat(payout) + OnNewLine(ChangeLine("Relation with " + sponsor.name, ENDORSEMENT_EXP));
    Modals().CreateGenericConfirmModal("Endorsed", "You have successfully negotiated an endorsement contract with " +
                                                       name + " to promote their " + product + "\n\n" + lines);
    EventsManager::AddEvent("I have taken part in marketing " + product + " for " + name + "\n" + lines);
}

}  // namespace

void FameManager::ShowSponsorSlotNegotiateModal(SponsorData& sponsor, SponsoredSlotType slotType) {
    // TermsOf can create an offer, so it is called only once the player is known to be eligible; a
    // refusal leaves the sponsor's offers as they were.
    if (IsEligibleFor(sponsor)) NegotiateSlot(TermsOf(sponsor, slotType));
    else
        Modals().CreateGenericRedModal("Declined",
                                       Bold(sponsor.name) +
                                           " is looking for someone who meets the following criteria:\n\n" +
                                           sponsor.GetReqString(),
                                       "crossout");
}

void FameManager::HandleSponsorOffer(SponsoredSlotType slotType, SponsorData& sponsor) {
    // Unlike the refusal in ShowSponsorSlotNegotiateModal, which gives the sponsor's requirements,
    // this one lists those that the player misses.
    if (!sponsor.MeetsRequirements(Life())) {
        Modals().CreateGenericConfirmModal(
            "Denied", "You don't have what " + Bold(sponsor.name) + " is looking for... \nYou're not:\n\n" +
                          CombineStringListToString(sponsor.GetMissingReqStringList(Life()), "\n"));
        return;
    }
    // Who comes of their own accord has forgiven a rejection.
    if (const auto offer = GetExistingSponsorSlotContractOffer(sponsor, slotType); offer && offer->wasRejected)
        sponsor.contractOffers.erase(slotType);
    // With a rejected offer out of the way, TermsOf makes a new one, unless a signed contract is
    // still valid. Had it stayed, NegotiateSlot could have turned the player away.
    NegotiateSlot(TermsOf(sponsor, slotType));
}

// Takes the terms at hand without negotiating. It neither checks the sponsor's requirements nor
// calls ShowAndSave, so both are up to the caller.
void FameManager::SignWithSponsor(SponsoredSlotType slotType, SponsorData& sponsor) {
    const auto terms = TermsOf(sponsor, slotType);
    terms->SignContract();
    GiveSlot(terms);
}

std::shared_ptr<SponsorSlotContract> FameManager::GetExistingSponsorSlotContractOffer(const SponsorData& sponsor,
                                                                                      SponsoredSlotType slotType) {
    const auto offer = GetValue(sponsor.contractOffers, slotType);
    // An offer counts only in the year it was made: at 30, one generated at 29 gives null, though
    // it may still be in the map.
    return offer && offer->ageGenerated == Life().age ? offer : nullptr;
}

Task<> FameManager::HandleSponsorRenegotiate(SponsoredSlotType slotType, std::function<void()> onSucc) {
    const auto held = GetSponsorSlotContract(slotType);
    if (!held) co_return;
    auto offer = GetExistingSponsorSlotContractOffer(held->GetSponsor(), slotType);
    // The talks are about an offer kept beside the held contract, which stays in the sponsor's
    // contracts until GiveSlot puts the signed offer in its place. An offer already made this year
    // is taken up again.
    if (!offer) offer = held->GetSponsor().contractOffers[slotType] = FameUtils::CopyContractAsNew(*held, Life().age);

    const Deal deal = co_await CreateContractNegotiateModal({.contract = offer, .title = "Renegotiate"});
    if (deal == Deal::DROPPED) co_return;
    if (deal == Deal::SIGNED) {
        GiveSlot(offer);
        // Called once the new contract holds the slot but before ShowAndSave, so the callback
        // finds the new terms in place.
        if (onSucc) onSucc();
    }
    ShowAndSave();
}

Task<> FameManager::HandleBreakSponsorSlotContract(SponsoredSlotType slotType, std::function<void()> onBreak) {
    const auto contract = GetSponsorSlotContract(slotType);
    if (!contract) co_return;
    // Worked out once, before the question, so that the player is charged the figure they agreed
    // to. It is a positive cost, negated for display and payment: a penalty of 500 changes the
    // money by -500. At 0 the wording turns from breaking to ending.
    const double penalty = contract->GetBreakPenalty(Life().age);
    const std::string name = contract->GetSponsor().name, deal = NameOfSlot(slotType) + " contract with " + name;
    const std::string deed = penalty == 0 ? "End" : "Break";
    const std::string cost = penalty == 0 ? "It has run its course, so this costs you nothing."
                                          : "It will cost you " + MoneyDisplayNoSign(-penalty) + MoneyAtHand() +
                                                Debt::WarningLine(Life(), {.price = penalty});
    const ModalPtr question = Modals().CreateBasicModalV2(
        {.title = deed + " Contract",
         .description = fmt::format("Are you sure you want to {} your {}?\n\n{}", ToLower(deed), deal, cost),
         .imagePath = "autograph",
         .buttonDataList = {{deed + " Contract"}, {"Cancel"}},
         .options = {.turn = Turn::AT_ONCE},
         .overlayImgPath = "crossout"});
    // The slot is looked up again after the wait, because its contract may have ended or been
    // replaced while the question was open. In that case, as on Cancel, nothing is removed or
    // charged.
    if (!co_await question || GetSponsorSlotContract(slotType) != contract) co_return;

    // Runs before the removal, while the contract still holds its slot.
    if (onBreak) onBreak();
    // The local shared pointer keeps the contract alive through this call, which erases the
    // sponsor's own entry for it.
    RemoveSponsorSlotContract(*contract);
    if (penalty != 0) MoneyChange::ChangeMoney(-penalty);
    Modals().CreateGenericConfirmModal("Contract Terminated", "You have successfully ended your contract with " + name);
    EventsManager::AddEvent("I terminated my " + deal + (penalty != 0 ? "\n" + MoneyChangeFormat(-penalty) : ""));
    ShowAndSave();
}

void FameManager::RemoveSponsorSlotContract(const SponsorSlotContract& contract) {
    const SponsoredSlotType slot = contract.slotType;
    SponsorData& sponsor = contract.GetSponsor();
    // The slot may have gone to another sponsor since.
    if (GetValue(Life().sponsoredSlots, slot) == sponsor.sponsorId) Life().sponsoredSlots.erase(slot);
    // Goes even when the slot now belongs to another sponsor, whose claim on it is left alone.
    sponsor.contracts.erase(slot);
}

Task<> FameManager::GenerateEndorsementOffer() {
    const std::shared_ptr<SponsorData> sponsor = GetRandomFromList(GetEligibleSponsors());
    // Without a sponsor to pick there is no offer, and nothing is shown or saved.
    if (!sponsor) co_return;
    const double payout =
        Round(RandomRangeInclusive(FameUtils::GetSponsorTierStaticData(sponsor->tier).endorsementRange));
    const auto contract = std::make_shared<EndorsementContract>(
        payout, Life().age, GetRandomFromList(ENDORSED_PRODUCTS), sponsor->sponsorId);

    const Deal deal = co_await CreateContractNegotiateModal({.contract = contract});
    // A failed negotiation goes on too, since HandleEndorsementContractResult reports it. Any
    // other outcome ends here without an event or a save.
    if (deal != Deal::SIGNED && deal != Deal::FELL_THROUGH) co_return;
    HandleEndorsementContractResult(*contract);
    ShowAndSave();
}
