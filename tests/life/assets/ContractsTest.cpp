/*
 * Checks how long a contract holds and what it pays, how likely a proposal is to be accepted, and
 * the dialog in which the player haggles. The first two work on contracts alone. The dialog tests
 * start a negotiation with Begin, move the slider and press buttons, then read the outcome from
 * the Deal and from the contract they share with the dialog.
 */
#include "life/assets/contracts/Contract.h"
#include "life/assets/contracts/Negotiation.h"
#include "support/LifeTest.h"
#include "ui/modal/ModalManager.h"
#include "util/Chance.h"

namespace {

// An offer made at the age of 30, the age from which the tests count its years.
std::shared_ptr<Contract> Offer(double total, int years, int tries = 3) {
    auto contract = std::make_shared<Contract>(ContractVariableValues{total, years}, 30);
    contract->negotiationsLeft = tries;
    return contract;
}

TEST(Contracts, AnOfferLastsItsYearAndASignedOneToItsEnd) {
    const auto contract = Offer(1'000'000, 3);
    EXPECT_EQ(contract->GetAnnualSalary(), 333'333);
    EXPECT_TRUE(contract->IsValid(30));
    EXPECT_FALSE(contract->IsValid(31));
    // Unsigned, it has its whole term ahead whatever the age.
    EXPECT_EQ(contract->GetYearsRemaining(50), 3);

    contract->SignContract();
    // A signed contract no longer changes: the salary below is still a third of 1,000,000, rounded
    // down.
    contract->SetAmount(5);
    EXPECT_EQ(contract->GetAnnualSalary(), 333'333);
    // Signed at 30 for three years, it holds up to and including 33.
    EXPECT_TRUE(contract->IsValid(33));
    EXPECT_FALSE(contract->IsValid(34));
    EXPECT_FALSE(contract->EligibleForRenegotiation(32));
    // Seven years past the end gives 0, not a negative number.
    EXPECT_EQ(contract->GetYearsRemaining(40), 0);
}

TEST(Contracts, TheChanceFallsWithWhatIsAsked) {
    const struct {
        double amount, difficulty, proposal;
        bool inverse;
        int chance;
    } CASES[] = {{1000, 0, 1100, false, 94}, {1000, 0, 1500, false, 74}, {1000, 0, 900, false, 100},
                 {1000, 0, 9000, false, 1},  {1000, 50, 900, true, 96},  {1000, 50, 1200, true, 100},
                 {0, 0, 50, false, 1},       {0, 0, 50, true, 100}};
    for (const auto& [amount, difficulty, proposal, inverse, chance] : CASES) {
        PerpetualContract contract(amount, 30);
        contract.negotiationDifficultyAdjustmentPCT = difficulty;
        EXPECT_EQ(GetNegotiationSuccPct(contract, proposal, inverse), chance) << amount << " to " << proposal;
    }
}

struct Negotiations : LifeTest {
    Task<Deal> Begin(NegotiationData data) {
        // Leaves the dialogs open for the test to answer.
        player.answers = Player::Answers::ASK;
        return CreateContractNegotiateModal(std::move(data));
    }
    void Propose(const std::string& position) {
        player.Choose("slider", position);
        // Seeded right before the press, so the draw doesn't depend on what used chance earlier.
        Chance::Seed(1);  // What is sure fails one time in 101, and what is hopeless succeeds as often.
        player.Press("Negotiate");
    }
};

TEST_F(Negotiations, AnAcceptedCounterOfferIsWhatGetsSigned) {
    const auto contract = Offer(150'000, 3);
    const auto deal = Begin({.contract = contract, .customRange = DoubleRange{40'000, 90'000}});
    // The left end of the slider is $40,000 a year, or 120,000 over three years. Asking for less
    // than the offered 50,000 a year is as good as sure.
    Propose("0");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("accepted"));
    player.Press("Okay");
    // The agreed counter-offer is still just an offer. It takes "Accept" to sign it.
    EXPECT_FALSE(contract->isSigned);
    player.Press("Accept");
    EXPECT_EQ(deal.Result(), Deal::SIGNED);
    EXPECT_EQ(contract->GetValuesToUse().totalAmount, 120'000);
    EXPECT_TRUE(contract->IsNegotiatedLower());
    EXPECT_EQ(contract->negotiationsLeft, 2);
}

TEST_F(Negotiations, TheLastRejectionEndsThem) {
    const auto contract = Offer(1000, 1, 2);
    const auto deal = Begin({.contract = contract, .customRange = DoubleRange{0, 1e6}});
    // Asks 1,000,000 where 1000 is offered. The first no leaves one attempt, and the second ends
    // the talks with the offer unchanged.
    Propose("100");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("$1,000,000 was rejected"));
    player.Press("Okay");
    Propose("100");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("fallen through"));
    player.Press("Okay");
    EXPECT_EQ(deal.Result(), Deal::FELL_THROUGH);
    EXPECT_TRUE(contract->wasRejected);
    EXPECT_EQ(contract->GetAmount(), 1000);
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(Negotiations, TheSliderFindsTheirOfferAgainBetweenTwoSteps) {
    const auto contract = Offer(1'234'567, 1);
    const auto deal = Begin({.contract = contract, .customRange = DoubleRange{0, 1e7}});
    player.Choose("slider", "40");
    // Step 12 stands for 1,200,000, but their offer of 1,234,567 lies between it and the next. The
    // slider has to give back the exact offer, and accepting that uses up no attempt.
    player.Choose("slider", "12");
    player.Press("Accept");
    EXPECT_EQ(contract->GetAnnualSalary(), 1'234'567);
    EXPECT_EQ(contract->negotiationsLeft, 3);
}

TEST_F(Negotiations, TheBudgetAndTheQuestionHoldAfterACounterOffer) {
    const auto contract = std::make_shared<OneTimeContract>(1000, 30);
    contract->negotiationsLeft = 1;
    // Declared before the deal, because the callback keeps a reference to it.
    int left = 0;
    const auto deal = Begin({.contract = contract,
                             .maxAcceptableValue = 1200,
                             .maxAcceptableValueReason = "Over budget",
                             .shouldInverse = true,
                             .cancelText = "Leave",
                             .cancelQuestion = YesNoModalData{"Leave?", "", "sad", [&] { left++; }}});
    // The payer offers the most the slider allows, which is accepted but lies above the limit of
    // 1200.
    Propose("100");
    player.Press("Okay");
    // The one attempt is used up, so there is no slider left to move.
    EXPECT_ANY_THROW(player.Choose("slider", "0"));
    player.Press("Accept");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Over budget"));
    player.Press("Okay");

    player.Press("Leave");
    player.Press("No");
    // Saying no to the question returns to the negotiation. Leaving takes a yes, which runs the
    // callback once.
    EXPECT_FALSE(deal.IsDone());
    player.Press("Leave");
    player.Press("Yes");
    EXPECT_EQ(deal.Result(), Deal::CANCELLED);
    EXPECT_EQ(left, 1);
    EXPECT_FALSE(contract->isSigned || contract->wasRejected);
}

}  // namespace
