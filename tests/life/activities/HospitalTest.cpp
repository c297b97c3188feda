/*
 * Checks what a treatment costs and does, first by asking the rules for quotes and then by
 * visiting the hospital page as a player. Treat presses the button, notes the title of the answer
 * and clears the dialogs, so that tests can repeat it and tell success, failure and refusal apart.
 * The legs are the patient throughout the visits, and their health is set by hand to make them
 * need care.
 */
#include "core/SecureGameData.h"
#include "life/activities/FreeTimeFixture.h"
#include "life/activities/hospital/HospitalRules.h"
#include "life/activities/misc/MiscManager.h"
#include "meta/lifepoints/LPItemType.h"

using enum BodyPartType;
using enum CostTier;
using testing::HasSubstr;

namespace {

struct Hospital : FreeTimeFixture {
    // A reference into the life's own body, so a test can harm the legs and read the result
    // through it.
    static BodyPartData& Legs() { return Life().GetBodyData().GetBodyPartData(LEGS); }

    // Gives the title of the answer, and goes back to the hospital.
    std::string Treat() {
        player.Press("Treat");
        const std::string title = player.Shows("titleText");
        // The doctor dropdown can be found again once the answers are gone. Patience keeps a page
        // that never returns from looping forever.
        for (Patience patience; !player.Look("doctor"); patience.Wane()) player.Press("Okay");
        return title;
    }
};

TEST_F(Hospital, PricesFollowThePartTheDoctorTheAgeAndTheCard) {
    // At 15 the budget and standard doctors are free, at 16 the budget one takes 70, while a
    // premium one charges even a child of 5. The card takes a fifth off: 24,000 * 0.8 = 19,200.
    const struct {
        BodyPartType part;
        CostTier doctor;
        int age;
        bool hasCard;
        double cost;
    } cases[] = {{HEAD, BUDGET, 15, false, 0},      {HEAD, BUDGET, 16, false, 70},
                 {LEGS, STANDARD, 15, true, 0},     {FEET, PREMIUM, 5, false, 24'000},
                 {FEET, PREMIUM, 30, true, 19'200}, {HEAD, EXTRAVAGANT, 30, false, 2'100'000}};
    for (const auto& [part, doctor, age, hasCard, cost] : cases)
        EXPECT_EQ(MiscUtils::QuoteTreatment(part, doctor, age, hasCard).cost, cost);
    EXPECT_EQ(MiscUtils::QuoteTreatment(ARMS, EXTRAVAGANT, 30, true).chance, 100);
    EXPECT_EQ(SpanOf([] { return MiscUtils::CalcHospitalBodyPartConditionChange({ARMS}, EXTRAVAGANT); }),
              std::pair(89, 100));
}

TEST_F(Hospital, EveryTryIsPaidAndOnlyFourSuccessesAYearAreGiven) {
    // Set before the page opens. No body part is picked by hand before the loop, so the page
    // itself must offer the legs.
    Legs().isInjured = true;
    player.Press("minPanelBtn");
    player.Press("Hospital");
    EXPECT_THAT(player.Reads(), HasSubstr("????"));

    int tries = 0, successes = 0;
    // The health goes back to 10 before each try, so that there is something to treat and a
    // success shows as a rise. The refused try ends the loop uncounted.
    for (std::string answer; Legs().health = 10, (answer = Treat()) != "Refused"; tries++) {
        ASSERT_LT(tries, 100);
        successes += answer == "Success";
        EXPECT_EQ(Legs().health > 10, answer == "Success");
    }
    EXPECT_EQ(successes, 4);
    EXPECT_FALSE(Legs().isInjured);
    // Failures cost as much as successes, the refusal nothing: seven tries would come to 385.
    EXPECT_EQ(Life().money, MONEY - 55 * tries);

    Account().ownedItems[LPItemType::TRAUMA_TEAM_PLAT] = true;
    // Lifts the limit of four for another try. The refused round left the legs at 10, and the card
    // brings 55 down to 44.
    Life().GetBodyData().ResetYearlyHeals();
    player.Press("bodyParts.3.selectBtn");
    Treat();
    EXPECT_EQ(Life().money, MONEY - 55 * tries - 44);
}

TEST_F(Hospital, TreatsNeitherTheHealthyNorWhoCannotPayAndThenCallsBack) {
    int callbacks = 0;
    MiscManager::VisitHospital([&] { callbacks++; });
    EXPECT_EQ(Treat(), "Healthy");
    Legs().health = 10;
    player.Press("bodyParts.3.selectBtn");
    // Costs more than the 100,000 she has, so neither health nor money may change.
    player.Choose("doctor", "Renowned Surgeon");
    EXPECT_EQ(Treat(), "Broke");
    EXPECT_EQ(Legs().health, 10);
    EXPECT_EQ(Life().money, MONEY);
    player.Press("closeBtn");
    EXPECT_EQ(callbacks, 1);
}

}  // namespace
