/*
 * Checks sponsors from the offer to the end of a contract: who qualifies, what a slot pays each
 * year, and what it costs to break or renew it. Most tests sign a contract directly through Sign,
 * move the player's age to reach a certain year, and then go through the dialogs. Age is the clock
 * here, since contracts and offers both count from the age at which they were made. The amounts
 * follow from one contract of a million over four years, which is 250,000 a year.
 */
#include "core/WorldData.h"
#include "life/LifeFixture.h"
#include "life/fame/FameManager.h"
#include "life/fame/socialmedia/SocialMediaData.h"
#include "life/fame/sponsors/SponsorContracts.h"
#include "life/fame/sponsors/SponsorsPage.h"
#include "ui/tabs/TabManager.h"

using testing::ElementsAre;
using testing::HasSubstr;
using testing::StartsWith;

namespace {

constexpr SponsoredSlotType SHIRT = SponsoredSlotType::APPAREL, SHOES = SponsoredSlotType::FOOTWEAR;

struct Sponsors : LifeFixture {
    Sponsors() {
        SetAge(30);
        Life().money = 0;
        player.answers = Player::Answers::ASK;
        // The sponsors have to exist before one can be picked. The override lets the player sign
        // without the fame they ask for, and the test of the requirements turns it off again.
        FameManager::GenerateAllSponsors();
        FameManager::instance->overrideSponsorReqCheck = true;
        sponsor = FameManager::GetAllSponsorsForSponsorSlotType(SHOES, false).front();
    }
    // A million over four years.
    void Sign(SponsoredSlotType slot) {
        // Puts the offer in place first, as negotiating would, and then signs it without any
        // dialog.
        sponsor->contractOffers[slot] =
            std::make_shared<SponsorSlotContract>(ContractVariableValues{1e6, 4}, Life().age, sponsor->sponsorId, slot);
        FameManager::SignWithSponsor(slot, *sponsor);
    }
    void Ask() {
        FameManager::ShowSponsorSlotNegotiateModal(*sponsor, SHOES);
        player.AnswerAll();
    }
    // Row 1 is the shoes, so a test has to sign SHOES for this to show its contract.
    void OpenSlot() {
        TabManager::instance->ToggleTab(PanelType::FAME);
        player.Press("sponsoredEquipmentListAdapter.1.selectBtn");
    }

    // A shared object, so changes to its offers and requirements are seen by the game. After a
    // restart it still holds the sponsor as it was before.
    std::shared_ptr<SponsorData> sponsor;
};

TEST_F(Sponsors, TheWorldHasTwoDozenWhoEachAskForFameAndOneThingMore) {
    // Signed only so that making new sponsors has a slot to clear.
    Sign(SHOES);
    FameManager::GenerateAllSponsors();
    EXPECT_TRUE(Life().sponsoredSlots.empty());
    EXPECT_EQ(Life().GetWorldData().allSponsors.size(), 24);
    for (const auto& [id, each] : Life().GetWorldData().allSponsors) {
        EXPECT_EQ(each->reqMap.size(), 2);
        EXPECT_THAT(ui::PlainText(each->GetReqString(true)), StartsWith("Contract Requirements:\nFame: Level "));
        EXPECT_FALSE(each->MeetsRequirements(Life()));
    }
    EXPECT_THAT(FameUtils::GetSponsorableT2Types(), testing::Not(testing::Contains(Tier2Type::CRIMINAL)));
    EXPECT_TRUE(FameManager::GetAllSponsorsForSponsorSlotType(SponsoredSlotType::DRINK, true).empty());
    // Pairs on both sides of a step: 126 is still level 1 and 127 is level 2. A million shows that
    // the level stops at 20.
    for (const auto& [exp, level] : {std::pair(0, 1), {126, 1}, {127, 2}, {1127, 10}, {1128, 11}, {1'000'000, 20}})
        EXPECT_EQ(SponsorRelationship().GetLevel(exp), level) << exp;
}

TEST_F(Sponsors, OnlyWhoMeetsTheRequirementsGetsAContractAndItIsSaved) {
    FameManager::instance->overrideSponsorReqCheck = false;
    const auto fame = std::make_shared<SponsorFameReq>();
    const auto charm = std::make_shared<SponsorStatReq>();
    fame->req = 1;
    // Asks for just what the player has, so fame alone is missing until the 2000 followers provide
    // it.
    charm->req = Life().stats[Stat::appearance];
    sponsor->reqMap = {{SponsorReqType::FAME, fame}, {SponsorReqType::STAT, charm}};
    Ask();
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Declined")));

    Life().socialMediaData->followers = 2000;
    Ask();
    player.Press("confirmBtn");
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Signed")));
    const double revenue = FameManager::GetTotalSponsorRevenue();
    EXPECT_GT(revenue, 0);

    player.Restart();
    EXPECT_EQ(FameManager::GetTotalSponsorRevenue(), revenue);
    EXPECT_EQ(FameManager::GetSponsorSlotContract(SHOES)->GetSponsor().GetReqString(), sponsor->GetReqString());
}

TEST_F(Sponsors, AnOfferIsNotPaidAndLastsForItsYear) {
    Sign(SHOES);
    // The contract ended at 34 and the player is now 35, yet it goes on paying. Cancelling the new
    // offer must leave its 250,000 as the only revenue.
    Life().age += 5;
    Ask();
    player.Press("cancelBtn");
    EXPECT_EQ(FameManager::GetTotalSponsorRevenue(), 250'000);

    sponsor->contractOffers.at(SHOES)->wasRejected = true;
    Ask();
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Try Again")));
    // A rejection holds for the year of the offer. A year later a new offer starts with three
    // tries.
    Life().age++;
    Ask();
    EXPECT_EQ(sponsor->contractOffers.at(SHOES)->negotiationsLeft, 3);
}

TEST_F(Sponsors, BreakingCostsHalfOfAllUntilItHasRunItsCourse) {
    for (const int years : {0, 4}) {
        Sign(SHOES);
        Life().age += years;
        // The tab is toggled, so a panel still open from the first round would be closed instead
        // of opened.
        TabManager::instance->CloseAllPanels();
        OpenSlot();
        player.Press("Break Contract");
        EXPECT_THAT(player.Reads(), HasSubstr(years == 0 ? "It will cost you $500,000" : "this costs you nothing"));
        player.Press(years == 0 ? "Break Contract" : "End Contract");
        EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Contract Terminated")));
        // Holds in both rounds: the first takes half the million from a balance of 0, and the
        // second, after four years, takes nothing more.
        EXPECT_EQ(Life().money, -500'000);
        EXPECT_FALSE(FameManager::GetSponsorSlotContract(SHOES));
    }
}

TEST_F(Sponsors, ARenegotiationGoesOnWhereItWasLeft) {
    Sign(SHOES);
    OpenSlot();
    EXPECT_FALSE(player.TryPress("Renegotiate"));
    player.Press("closeBtn");
    Life().age += 4;
    CreateSponsoredSlotDetailsModal(SHOES);
    player.Press("Renegotiate");
    const auto offer = sponsor->contractOffers.at(SHOES);
    // Changes the open offer itself. Cancelling leaves the old 250,000 in force, and opening it
    // again has to continue with 300,000 rather than a new offer.
    offer->SetAmount(300'000);
    player.Press("cancelBtn");
    EXPECT_EQ(FameManager::GetTotalSponsorRevenue(), 250'000);

    player.Press("Renegotiate");
    player.Press("confirmBtn");
    EXPECT_EQ(FameManager::GetTotalSponsorRevenue(), 300'000);
    EXPECT_EQ(offer->GetYearsRemaining(), 4);
    EXPECT_FALSE(player.TryPress("Renegotiate"));
}

TEST_F(Sponsors, TwoSlotsPayTwiceAndAreToldOnce) {
    Sign(SHIRT);
    Sign(SHOES);
    FameManager::AdvanceSponsors();
    // Two slots at 250,000 each, paid by the same sponsor.
    EXPECT_EQ(Life().money, 500'000);
    EXPECT_GE(sponsor->relationship.exp, 4);
    EXPECT_EQ(std::ranges::count(LastInDiary(), '\n'), 2);
}

TEST_F(Sponsors, AnEndorsementPaysAtOnceAndMakesAFriend) {
    FameManager::GenerateEndorsementOffer();
    player.AnswerAll();
    player.Press("confirmBtn");
    EXPECT_THAT(DialogTexts(), ElementsAre(HasSubstr("from 1 to 10"), StartsWith("Endorsed")));
    EXPECT_GT(Life().money, 0);
}

}  // namespace
