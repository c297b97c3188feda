// A professional athlete's life: the way in, the contract and its years, the ways out, and the panel.
#include "SportsTest.h"
#include "careers/leader/office/Office.h"
#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/contracts/Offers.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/panel/Rankings.h"
#include "careers/sports/playtest/Professionals.h"
#include "careers/sports/season/PlayerSeason.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/SecureGameData.h"
#include "core/death/Obituary.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/misc/MiscManager.h"
#include "life/assets/vehicles/Vehicle.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/playtest/OpenDoors.h"
#include "util/Chance.h"
#include "util/ZtUtils.h"

namespace {

using namespace SportsUtils;
using namespace testing;
using namespace AchievementUtils::SportAchievement::Pro;
constexpr SportType BASKETBALL = SportType::BASKETBALL;
constexpr SportLeagueType PROS = SportLeagueType::EURO;

// Dialogs stay open until a test presses something, so each test walks through them as a player
// would. The high skill keeps ability from standing in the way of a contract.
struct SportPro : SportsTest {
    SportPro() {
        player.answers = Player::Answers::ASK;
        SetOwnSkills(BASKETBALL, 99);
    }

    // Answers whatever is open with the first choice and then goes back to asking. Use it only
    // where the first choice does no harm to what is tested, since it really is taken.
    void Dismiss() {
        const auto before = std::exchange(player.answers, Player::Answers::FIRST);
        player.AnswerAll();
        player.answers = before;
    }
    void PressAll(std::initializer_list<const char*> buttons) {
        for (const char* button : buttons) player.Press(button);
    }
    // Ada has passed its tryouts, and sees the offer.
    TeamPtr GetOffer(bool isAbroad = false) {
        // Ends with the offer on the screen and nothing signed, so the returned team is not yet
        // the player's. Ghana is the home country; a team in Spain can be joined only by
        // emigrating.
        OpenDoorTo(Tier2Type::BASKETBALL);
        const TeamPtr team = TeamOf(PROS);
        team->countryID = ZtUtils::GetCountryIDFromString(isAbroad ? "Spain" : "Ghana");
        HandleTeamApplication(team);
        engine::Settle();
        player.Press("Okay");
        return team;
    }
    // Leaves the panel open, and no match to play.
    TeamPtr SignFor(double totalAmount, int years) {
        const TeamPtr team = MakeProAthlete(PROS, 99);
        // The first value is the pay for the whole term, not for a year: two million over two
        // years pays one million a year.
        team->contractData->signedValues = {totalAmount, years};
        team->upcomingMatchList.clear();
        // Starts every contract from an empty account, so that tests can state the money left as
        // an absolute amount.
        Life().money = 0;
        return team;
    }
    // The other side takes any proposal, or all but none.
    void Propose(Contract& contract, bool isWelcome) {
        // The adjustment outweighs anything the slider can ask for, so the outcome does not depend
        // on the terms. The talks must already be open when this is called.
        contract.negotiationDifficultyAdjustmentPCT = isWelcome ? -1e9 : 1e9;
        Chance::Seed(1);  // One in a hundred is accepted, whatever it asks.
        player.Choose("slider", "100");
        PressAll({"Negotiate", "Okay"});
    }
};

TEST_F(SportPro, AnAmateurGoesProFromTheCareersButtonAndTheOldTeamStaysInItsLeague) {
    Join(SportLeagueType::AMATUER_BASKETBALL);
    OpenDoorTo(Tier2Type::BASKETBALL);
    // Brings every professional team home, so that whichever comes first in the list can be joined
    // without emigrating.
    for (const auto& [id, team] : League(PROS).sportTeams) team->countryID = Life().GetCurrentCountryID();
    ProgressionUtils::OnT2ButtonPressed(Tier2Type::BASKETBALL);
    engine::Settle();
    player.Press("Ok");
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Recreational")));
    PressAll({"Old World League", "listAdapter.0.selectBtn", "Okay"});
    EXPECT_FALSE(Life().InT2Career()) << "before it is signed";
    player.Press("Accept");
    Dismiss();
    // The panel has to quote the same penalty that breaking the contract would cost.
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Pro Basketball Player"), HasSubstr("years left"),
                                      HasSubstr(ZtUtils::MoneyFormat(CalcPenalty(*GetPlayerProTeam())) + " to leave")));
    player.Press("matchesBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Next Match"));
    player.Press("closeBtn");

    SaveAndRestart();
    EXPECT_EQ(Life().currentTier2, Tier2Type::BASKETBALL);
    EXPECT_TRUE(GetPlayerProTeam()->contractData->isSigned);
    EXPECT_THAT(GetPlayerProTeam()->upcomingMatchList, Not(IsEmpty()));
    // The old amateur team must still be in its league, which would otherwise have shrunk.
    EXPECT_EQ(League(SportLeagueType::AMATUER_BASKETBALL).sportTeams.size(), 16u);
    // The offer was accepted as it stood, and this achievement takes successful talks.
    EXPECT_FALSE(AchievementManager::IsCompleted(PRO_TEAM_CONTRACT_SUCC));
    EXPECT_FALSE(GetPlayerProTeam()->IsPlayerBenched());
    // As the player is not benched, the first contract already counts as a starter's place.
    EXPECT_TRUE(AchievementManager::IsCompleted(Basketball::PRO_STARTER));
}

TEST_F(SportPro, AProfessionalLeagueSaysWhatStandsInTheWay) {
    // Reads the refusal and then drops it, so that the next one is not read together with the
    // last.
    const auto refusal = [&](SportLeagueType league) {
        HandleJoinLeague(league, false);
        engine::Settle();
        const std::string text = player.Reads();
        ModalManager::instance->DropAllModals();
        return text;
    };
    EXPECT_THAT(refusal(PROS), AllOf(HasSubstr("amateur achievements"), HasSubstr("Baller's Blueprint")));
    EXPECT_THAT(refusal(SportLeagueType::PREMIER), HasSubstr("Prospect's Pass"));
    OpenDoorTo(Tier2Type::BASKETBALL);
    // With the door opened only the age is left as an obstacle, so the text must no longer mention
    // achievements.
    Life().age = 17;
    EXPECT_THAT(refusal(PROS), AllOf(HasSubstr("Reach age 18"), Not(HasSubstr("achievements"))));
    // A contract in basketball must keep soccer closed even though its own door has just been
    // opened.
    SignFor(1e6, 2);
    OpenDoorTo(Tier2Type::SOCCER);
    EXPECT_THAT(refusal(SportLeagueType::PREMIER), HasSubstr("only be a professional in one sport"));
}

TEST_F(SportPro, ATeamAbroadIsJoinedOnlyByMovingThere) {
    const TeamPtr team = GetOffer(true);
    // With an empty account the cost of moving alone leads into debt, which has to be said before
    // anything happens.
    Life().money = 0;
    player.Press("Accept");
    EXPECT_THAT(player.Reads(), HasSubstr("put you in debt"));
    player.Press("Cancel");
    // Cancelling must leave no half-finished state: no team, no signature, no career and no
    // payment. The offer stays open, as it is accepted again below.
    EXPECT_FALSE(team->IsPlayerTeam() || team->contractData->isSigned || Life().InT2Career());
    EXPECT_EQ(Life().money, 0);

    PressAll({"Accept", "Emigrate"});
    EXPECT_EQ(GetPlayerProTeam(), team);
    EXPECT_EQ(Life().country, "Spain");
    EXPECT_EQ(Life().money, -MiscManager::emigrationCost);
}

TEST_F(SportPro, ADebtIsWeighedAgainstThePayOfTheClubAbroad) {
    const TeamPtr club = TeamOf(PROS);
    club->countryID = ZtUtils::GetCountryIDFromString("Spain");
    // The club needs the terms for both roles, since the loop takes it first as an athlete and
    // then as a coach.
    GenerateProSportTeamContract(*club);
    GenerateProTeamCoachContract(*club);
    const auto car = std::make_shared<Car>();
    car->price = 5'000;
    Life().ownedCars = {car};
    Life().money = -25'000;
    for (const bool asCoach : {false, true})
        for (const double pay : {1'000.0, 1e6}) {
            SCOPED_TRACE(fmt::format("as coach: {}, for {}", asCoach, pay));
            // The role that is not being taken gets the rest of the million. Reading the wrong
            // contract would therefore turn the answer round: an athlete offered 1,000 would be
            // judged by the coach's 999,000.
            club->contractData->signedValues = {asCoach ? 1e6 - pay : pay, 1};
            club->proTeamCoachContract->signedValues = {asCoach ? pay : 1e6 - pay, 1};
            asCoach ? HandleBecomeTeamCoach(club) : BecomeProAthlete(club);
            engine::Settle();
            // A pay of 1,000 cannot make up for a debt of 25,000 even with the car's 5,000 added,
            // while a million can. Only the low pay may bring the warning.
            EXPECT_EQ(ZtUtils::Contains(player.Reads(), "the bank may take your car"), pay < 1e6);
            // Leaves the club unjoined, so that the next round starts from the same state.
            player.Press("Cancel");
        }
}

TEST_F(SportPro, EmigratingBreaksTheContractAtItsPrice) {
    const TeamPtr club = SignFor(1e6, 2);
    const double penalty = CalcPenalty(*club);
    EXPECT_GT(penalty, 0);
    const double cost = MiscManager::emigrationCost + penalty;
    // One short of the price first, then exactly the price. The first try must change nothing,
    // which the check at the top of the next round confirms, and the second must leave an account
    // of 0.
    for (const double money : {cost - 1, cost}) {
        EXPECT_EQ(GetPlayerProTeam(), club);
        Life().money = money;
        MiscManager::instance->Emigrate();
        engine::Settle();
        // The penalty is announced by itself before the form that shows it added to the cost of
        // moving.
        EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(penalty)));
        player.Press("Ok");
        EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(cost)));
        // The contract may have led her there.
        player.Choose("dropdown", Life().country == "Spain" ? "Ghana" : "Spain");
        player.Press("Emigrate");
        if (money < cost) Dismiss();
    }
    EXPECT_EQ(Life().money, 0);
    EXPECT_THAT(GetPlayerTeams(), IsEmpty());
    // Leaving this way also uses up the year's tryout at the old club.
    EXPECT_TRUE(club->didTryoutThisYear);
}

TEST_F(SportPro, TheSeasonsPayCoversAnEmigration) {
    const TeamPtr club = SignFor(1e6, 2);
    // Five matches make this a season played, so half of the million is due on leaving.
    club->totalMatchesCompletedThisYear = 5;
    // Worked out beforehand, because the penalty depends on a contract that will be gone
    // afterwards. The account starts at 0, so the emigration can go through only if the pay
    // arrives before the price is taken.
    const double left = 500'000 - MiscManager::emigrationCost - CalcPenalty(*club);
    MiscManager::instance->Emigrate();
    engine::Settle();
    player.Press("Ok");
    player.Choose("dropdown", Life().country == "Spain" ? "Ghana" : "Spain");
    player.Press("Emigrate");
    EXPECT_EQ(Life().money, left);
}

TEST_F(SportPro, ABrokenContractWarnsOfADebt) {
    const TeamPtr club = SignFor(1e6, 2);
    const double penalty = CalcPenalty(*club);
    const auto car = std::make_shared<Car>();
    car->price = 5'000;
    car->upkeep = 600;
    // Each row sits at a limit: exactly the penalty leaves 0 and needs no warning, one less means
    // debt, and an account already below zero means deeper debt. With the car, its upkeep of 600
    // turns the remaining 0 into a debt on the birthday.
    const struct {
        double money;
        bool hasCar;
        const char* warning;
    } CASES[] = {{penalty, false, ""},
                 {penalty - 1, false, "This will put you in debt."},
                 {-1, false, "This will put you deeper in debt."},
                 {penalty, true, "Your birthday may put you in debt."},  // The pay that would have kept the car ends.
                 {0, true, "Next year, the bank may take your car."}};
    for (const auto& c : CASES) {
        SCOPED_TRACE(c.warning);
        Life().money = c.money;
        // The flag serves as the count, so the list holds the car once or not at all.
        Life().ownedCars.assign(c.hasCar, car);
        HandleBreakContract(club);
        engine::Settle();
        const std::string question = player.Reads();
        EXPECT_THAT(question, HasSubstr(c.warning));
        // Finding the expected warning would not reveal one too many, so debt and the bank may be
        // mentioned only where a warning is due.
        EXPECT_EQ(ZtUtils::Contains(question, "debt") || ZtUtils::Contains(question, "bank"), *c.warning != 0);
        player.Press("Cancel");
    }
}

TEST_F(SportPro, AgreedTermsBindOnlyWhenTheOfferIsAccepted) {
    const TeamPtr team = GetOffer();
    ProSportTeamContract& offer = *team->contractData;
    // Noted before the talks, because they change the terms of this same offer.
    const double first = offer.GetAnnualSalary();
    player.Press("Negotiate");
    Propose(offer, true);
    // The first press accepts the outcome of the talks and returns to the offer, still unsigned.
    // Only the second press, below, signs it.
    player.Press("Accept");
    EXPECT_STREQ(player.Front().Name(), "ProSportTeamContractModal");
    EXPECT_FALSE(offer.isSigned);

    player.Press("Accept");
    EXPECT_GT(GetProSalary(Life()), first);
    EXPECT_TRUE(AchievementManager::IsCompleted(PRO_TEAM_CONTRACT_SUCC));
}

TEST_F(SportPro, AfterTwoRejectedProposalsTheOfferCanOnlyBeTakenOrLeft) {
    const TeamPtr team = GetOffer();
    player.Press("Negotiate");
    // Two refusals use up the talks. The offer itself stands, but the button to negotiate is gone.
    for (int i = 0; i < 2; i++) Propose(*team->contractData, false);
    EXPECT_TRUE(AchievementManager::IsCompleted(PRO_TEAM_CONTRACT_FAIL));
    EXPECT_FALSE(player.TryPress("Negotiate"));
    player.Press("Decline");
    // Declining must leave no dialog behind and no trace of a career.
    EXPECT_FALSE(player.HasDialog() || Life().InT2Career() || team->IsPlayerTeam());
}

TEST_F(SportPro, AnOfferWaitsForItsAnswerAlsoWhenTheGameWasLeft) {
    GetOffer();
    SaveAndRestart();
    // Opens the league's list anew each time, because whether it shows an offer is settled when it
    // is built.
    const auto openList = [&] {
        HandleJoinLeague(PROS, false);
        engine::Settle();
        return player.Reads();
    };
    EXPECT_THAT(openList(), HasSubstr("See Offer"));
    PressAll({"See Offer", "Decline"});
    EXPECT_THAT(openList(), Not(HasSubstr("See Offer")));
}

TEST_F(SportPro, WhoWouldCoachIsToldToRetireFirstAndIsThenReady) {
    SignFor(1e6, 2);
    OpenDoorTo(Tier2Type::TEAM_COACH);
    const auto wouldCoach = [&] {
        ProgressionUtils::OnT2ButtonPressed(Tier2Type::TEAM_COACH);
        engine::Settle();
        player.Press("Ok");
        return player.Reads();
    };
    EXPECT_THAT(wouldCoach(), HasSubstr("Retire First"));
    EXPECT_FALSE(IsToldToRetireFirst(SportType::SOCCER)) << "It teaches no other sport.";
    // Leaves the team but not the career, so the player is still an athlete between two clubs and
    // has yet to retire.
    HandleLeaveSportsTeam(GetPlayerProTeam(), false);
    EXPECT_THAT(Obituary::Of(Life(), {}).text, HasSubstr("for the basketball"));
    Dismiss();
    EXPECT_THAT(wouldCoach(), HasSubstr("Retire First")) << "between two clubs, too";
    Dismiss();
    PressAll({"Actions", "Retire", "Retire", "Okay"});
    // Once retired, the step counts for good: signing again must not bring back the demand to
    // retire first.
    SignFor(1e6, 2);
    EXPECT_THAT(wouldCoach(), HasSubstr("leg up in coaching")) << "also when playing again";
}

TEST_F(SportPro, TheFiguresOfAMatchEarnTheirGoals) {
    using enum SportStatType;
    // The rows stay close to the limits. Two fouls are foul play in soccer, while basketball takes
    // five and four are not enough. Thirty points with nine assists and nine rebounds have only
    // one figure of ten or more and so make no double-double, and a triple-double earns the
    // double-double as well.
    const struct {
        SportType sport;
        SportStatMap stats;
        std::vector<std::string> goals;
    } CASES[] = {
        {SportType::SOCCER, {{FOULS, 1}, {POINTS, 3}}, {Soccer::PRO_HATTRICK}},
        {SportType::SOCCER, {{FOULS, 2}, {POINTS, 2}}, {Soccer::FOUL_PLAY}},
        {BASKETBALL, {{FOULS, 5}, {POINTS, 30}, {ASSISTS, 9}, {REBOUNDS, 9}}, {Basketball::FOUL_PLAY}},
        {BASKETBALL, {{FOULS, 4}, {ASSISTS, 10}, {BLOCKS, 10}}, {Basketball::PRO_DOUBLE_DOUBLE}},
        {BASKETBALL,
         {{POINTS, 10}, {ASSISTS, 10}, {STEALS, 10}},
         {Basketball::PRO_DOUBLE_DOUBLE, Basketball::PRO_TRIPLE_DOUBLE}},
    };
    for (const auto& [sport, stats, goals] : CASES) {
        // The account keeps its achievements from row to row, so without this the exact comparison
        // below would also find the earlier goals.
        Account().achievements.clear();
        HandleProMatchAchievements(sport, stats);
        EXPECT_THAT(ZtUtils::GetKeys(Account().achievements), UnorderedElementsAreArray(goals));
    }
}

TEST_F(SportPro, RolesWinsAndScoresCountForTheirSportAndLeague) {
    namespace Amateur = AchievementUtils::SportAchievement::Amateur;
    namespace Coach = AchievementUtils::SportAchievement::Coach;
    using Deed = void (*)(const SportTeam&);
    // A row without professional goals is checked in the amateur league only. Where the deed
    // counts for both, a professional earns the amateur goal too; wins are the exception and count
    // for their own league alone.
    const struct {
        Deed deed;
        const char *basketball, *soccer, *proBasketball = nullptr, *proSoccer = nullptr;
        bool countsForBoth = true;
    } CASES[] = {
        {HandleMatchWinAchievements, Amateur::Basketball::WINS, Amateur::Soccer::WINS, Basketball::PRO_WINS,
         Soccer::PRO_WINS, false},
        {HandleStarterAchievement, Amateur::Basketball::STARTER, Amateur::Soccer::STARTER, Basketball::PRO_STARTER,
         Soccer::PRO_STARTER},
        {HandleCaptainAchievement, Amateur::Basketball::CAPTAIN, Amateur::Soccer::CAPTAIN, Basketball::PRO_CAPTAIN,
         Soccer::PRO_CAPTAIN},
        {HandleStarsAchievement, Coach::DREAMTEAM, Coach::SUPERSTAR_SQUAD},
        {[](const SportTeam& team) { HandlePlayerAmateurScoreAchievements(team.sportType, 2, 2); },
         Amateur::Basketball::POINTS, Amateur::Soccer::GOALS},
    };
    // Returns every goal that the deed touched. The one for double digits is taken out because no
    // row is about it; it has its own check at the end.
    const auto earned = [](Deed deed, const SportTeam& team) {
        Account().achievements.clear();
        deed(team);
        std::vector<std::string> goals = ZtUtils::GetKeys(Account().achievements);
        std::erase(goals, Amateur::Basketball::DOUBLEDIGITS);
        return goals;
    };
    for (const SportType sport : {BASKETBALL, SportType::SOCCER}) {
        const TeamPtr team = SmallTeam(10, sport);
        // The goals for a team of stars need famous members; the other deeds are not meant to
        // depend on it.
        for (const auto& [id, athlete] : team->allTeamMembersMap) athlete->isFamous = true;
        for (const auto& row : CASES) {
            const bool isBasketball = sport == BASKETBALL;
            const std::string amateur = isBasketball ? row.basketball : row.soccer;
            // The same team is moved from league to league, so the league is the only thing that
            // differs between the two checks.
            team->sportLeagueType = GetAmateurLeague(sport);
            EXPECT_THAT(earned(row.deed, *team), ElementsAre(amateur));
            if (!row.proSoccer) continue;
            team->sportLeagueType = GetBestSportLeague(sport);
            std::vector<std::string> goals = {isBasketball ? row.proBasketball : row.proSoccer};
            if (row.countsForBoth) goals.push_back(amateur);
            EXPECT_THAT(earned(row.deed, *team), UnorderedElementsAreArray(goals));
        }
    }
    // Three goals make the hat-trick and ten points the double digits.
    HandlePlayerAmateurScoreAchievements(SportType::SOCCER, 1, 3);
    HandlePlayerAmateurScoreAchievements(BASKETBALL, 2, 10);
    for (const char* goal : {Amateur::Soccer::HATTRICK, Amateur::Basketball::DOUBLEDIGITS})
        EXPECT_TRUE(AchievementManager::IsCompleted(goal)) << goal;
}

TEST_F(SportPro, AContractPaysEachYearAndHoldsTheYearAfterItsLast) {
    SignFor(2e6, 2);
    Switches().skipMatchGeneration = true;
    // Two birthdays pass within the contract. No extension may come up before either of them, and
    // the diary counts down the time left.
    for (const char* left : {"I have 1 year left", "runs out this year"}) {
        EXPECT_FALSE(CheckContractExtension());
        Life().age++;
        PlayerSportTeamsAdvance();
        EXPECT_THAT(Diary(), HasSubstr(left));
    }
    // One million for each of the two birthdays.
    EXPECT_EQ(Life().money, 2e6);

    player.Press("advanceBtn");
    SaveAndRestart();  // In the middle of the talks.
    // Going back from the question about leaving must return to the offer, which can still be
    // accepted.
    PressAll({"advanceBtn", "Leave Team", "Cancel", "Accept"});
    EXPECT_EQ(Life().age, 22);
    // The new pay lies between 1 and 9 per cent above the old million a year.
    EXPECT_THAT(GetProSalary(Life()), AllOf(Ge(1.01e6), Le(1.09e6)));
    EXPECT_THAT(GetPlayerProTeam()->contractData->GetYearsRemaining(), AllOf(Ge(2), Le(5)));
}

TEST_F(SportPro, TalksOverAnExtensionCountLikeTheFirst) {
    // A modest raise of 2 should be agreed to sooner or later, and a demand of 100 refused.
    for (const auto& [raise, goal] : {std::pair{2, PRO_TEAM_CONTRACT_SUCC}, {100, PRO_TEAM_CONTRACT_FAIL}}) {
        // The outcome of a single talk is left to chance, so fresh contracts are tried, twenty at
        // the most, until the goal is reached. The check after the loop fails if it never is.
        for (int talks = 0; talks < 20 && !AchievementManager::IsCompleted(goal); talks++) {
            HandleContractExtensionOffer(SignFor(2e6, 2));
            engine::Settle();
            for (int proposal = 0; proposal < 2; proposal++) {
                auto& slider = dynamic_cast<ui::Slider&>(*player.Look("slider"));
                // Raises whatever the slider shows now, which may have moved since the first
                // proposal, and stops at 100.
                slider.Enter(std::min(100.0, slider.Get() + raise));
                if (!player.TryPress("Negotiate")) break;  // They have agreed to as much.
                player.Press("Okay");
            }
            // Tried rather than pressed, as the talks may have ended without anything to accept.
            player.TryPress("Accept");
            Dismiss();
        }
        EXPECT_TRUE(AchievementManager::IsCompleted(goal)) << goal;
    }
}

TEST_F(SportPro, WhoeverRefusesTheExtensionLeavesOnceAndCanLookForAnotherTeam) {
    // A season played in the final year, so that pay is still owed on leaving.
    SignFor(2e6, 2)->totalMatchesCompletedThisYear = 5;
    Life().age += 2;
    PressAll({"advanceBtn", "Leave Team"});
    // The pay is shown before the decision, and the account must then grow by exactly that amount,
    // once.
    EXPECT_THAT(player.Reads(), HasSubstr("Pay: +$1,000,000"));
    PressAll({"Leave", "Okay"});
    EXPECT_FALSE(player.HasDialog() || GetPlayerProTeam());
    EXPECT_EQ(Life().money, 1e6);
    // Only the team is lost. The career goes on, which is why the panel can offer to find another
    // one.
    EXPECT_EQ(Life().currentTier2, Tier2Type::BASKETBALL);
    player.Press("Find Team");
    EXPECT_THAT(player.Reads(), HasSubstr("Select League"));
}

TEST_F(SportPro, TheLastOfferForAnExtensionRisksThePlaceAndSaysSo) {
    SignFor(2e6, 2);
    Life().age += 2;
    player.Press("advanceBtn");
    // The first proposal carries no such risk and must not claim to. The second is the last, says
    // so, and costs the place when it is refused.
    for (const bool isLast : {false, true}) {
        Chance::Seed(1);  // One in a hundred is accepted, whatever it asks.
        EXPECT_EQ(ZtUtils::Contains(player.Reads(), "have to leave the team and lose contact"), isLast);
        player.Choose("slider", "100");
        PressAll({"Negotiate", "Okay"});
    }
    EXPECT_THAT(player.Reads(), HasSubstr("Expired Contract"));
    EXPECT_FALSE(GetPlayerProTeam());
}

TEST_F(SportPro, ASeasonIsPaidAfterItsLastMatchAndAYearOnlyOnce) {
    Switches().skipMatchGeneration = true;
    // Signing empties the account, so each call returns only what that one stay with a team has
    // paid. Jail serves as a way out that asks no questions about the contract.
    const auto leave = [&](int matchesPlayed) {
        SignFor(2e6, 2)->totalMatchesCompletedThisYear = matchesPlayed;
        EXPECT_THAT(JailManager::DescribeSentence(JailManager::ASSAULT), HasSubstr("your contract"));
        HandleJailed();
        Dismiss();
        return Life().money;
    };
    EXPECT_EQ(leave(0), 0);
    // Five matches complete the season and bring a full year's pay, one million of the two; with
    // none played there was nothing.
    EXPECT_EQ(leave(5), 1e6);
    EXPECT_EQ(leave(5), 0) << "another team's season, in the same year";

    SignFor(6e6, 2)->totalMatchesCompletedThisYear = 5;
    // Three million a year, less the one million already received in the same year, leaves two.
    EXPECT_EQ(GetProSalary(Life()), 2e6) << "A better contract pays the rest.";
    Life().age++;
    PlayerSportTeamsAdvance();
    // The new year starts afresh with the full three million.
    EXPECT_EQ(GetProSalary(Life()), 3e6);
    HandleJailed();
    // The two million came on the birthday. Going to jail right after it adds nothing, since no
    // match of the new year has been played.
    EXPECT_EQ(Life().money, 2e6) << "paid on the birthday";
}

TEST_F(SportPro, RetiringBreaksTheContractOrDoesNotHappen) {
    const TeamPtr team = SignFor(2e6, 4);
    Life().age++;
    // Retiring asks twice, and cancelling at the price must keep both the team and the career.
    PressAll({"Actions", "Retire", "Retire", "Cancel"});
    EXPECT_EQ(GetPlayerProTeam(), team);
    EXPECT_TRUE(IsProAthlete());

    PressAll({"Actions", "Retire", "Retire", "Break Contract"});
    // The penalty is taken from an empty account, so retiring may lead into debt.
    EXPECT_EQ(Life().money, -600'000);
    Dismiss();
    SaveAndRestart();
    EXPECT_FALSE(Life().InT2Career() || GetPlayerProTeam());
    // A career counts as entered once it is over, and the restart shows that this was saved.
    EXPECT_THAT(Life().GetEnteredT2List(), ElementsAre(Tier2Type::BASKETBALL));
}

TEST_F(SportPro, WhoseContractHasRunItsCourseIsNotAskedToBreakIt) {
    SignFor(2e6, 1);
    // The only year of the contract is over, though no extension has been talked about yet.
    Life().age++;
    PressAll({"Actions", "Retire"});
    // Leaves out the first letter to catch the word at the start of a sentence as well as within
    // one.
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("has run its course"), Not(HasSubstr("reak"))));
    player.Press("Retire");
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("there is no penalty"), Not(HasSubstr("reak"))));
    player.Press("Leave");
    EXPECT_FALSE(Life().InT2Career() || GetPlayerProTeam());
    EXPECT_EQ(Life().money, 0);
}

TEST_F(SportPro, SomebodyWithoutTheRecordOfAContractRetiresForFree) {
    // Without the record there is no penalty to work out, so the way out must neither fail nor
    // charge anything.
    SignFor(2e6, 4)->contractData = nullptr;
    PressAll({"Actions", "Retire", "Retire", "Leave"});
    EXPECT_FALSE(Life().InT2Career() || GetPlayerProTeam());
    EXPECT_EQ(Life().money, 0);
}

TEST_F(SportPro, AnotherCareerCostsTheContract) {
    SignFor(1e6, 2);
    // Refuses first and agrees second, in the same life: a refusal that changed anything would
    // spoil its own checks, and the second round needs the contract intact.
    for (const bool agrees : {false, true}) {
        ProgressionUtils::EnterCareer(Tier2Type::MUSICIAN, {});
        engine::Settle();
        player.Press(agrees ? "Break Contract" : "Cancel");
        EXPECT_EQ(Life().currentTier2, agrees ? Tier2Type::MUSICIAN : Tier2Type::BASKETBALL);
        EXPECT_EQ(!GetPlayerProTeam(), agrees);
        EXPECT_EQ(Life().money, agrees ? -200'000 : 0);
        // Basketball joins the careers behind the player only when the switch really happens.
        EXPECT_EQ(ZtUtils::Contains(Life().enteredT2List, Tier2Type::BASKETBALL), agrees);
    }
}

TEST_F(SportPro, SigningCostsNobodyACareerUnasked) {
    Office::FoundNation("Marlavia", "President", GovtStyleID::DEMOCRACY);
    Dismiss();
    const TeamPtr team = GetOffer();
    player.Press("Accept");
    EXPECT_THAT(player.Reads(), HasSubstr("step down as President of Marlavia"));
    player.Press("No");
    // Refusing keeps the office and does not use up the offer, which is accepted again on the next
    // line.
    EXPECT_TRUE(Life().leaderData && !GetPlayerProTeam());
    PressAll({"Accept", "Step Down"});
    EXPECT_TRUE(!Life().leaderData && GetPlayerProTeam() == team);
}

TEST_F(SportPro, TheYearsTowardsALifePointGoOnWithAnotherTeam) {
    const TeamPtr club = SignFor(1e6, 2);
    // Set by hand to a value that a career starting over would lose.
    Life().timeInRole = 9;
    AskToLeaveTeam(club);
    engine::Settle();
    player.Press("Break Contract");
    Dismiss();
    const TeamPtr next = TeamOf(PROS);
    // At home, so that joining raises no question about emigrating. The contract must exist before
    // the player can become its athlete.
    next->countryID = Life().GetCurrentCountryID();
    GenerateProSportTeamContract(*next);
    BecomeProAthlete(next);
    engine::Settle();
    EXPECT_EQ(GetPlayerProTeam(), next);
    EXPECT_EQ(Life().timeInRole, 9);
    // Changing clubs must not end the career in between, or basketball would already be listed
    // here.
    EXPECT_THAT(Life().enteredT2List, IsEmpty());
}

TEST_F(SportPro, ResettingAllProgressTakesTheTeamWithTheCareer) {
    // The cheats page is not shown everywhere; where it is missing there is nothing to press.
    if (!ZtUtils::ShouldShowCheats()) GTEST_SKIP();
    SignFor(1e6, 2);
    PressAll({"settingsBtn", "cheatsBtn", "Reset all progress"});
    EXPECT_FALSE(Life().InT2Career() || GetPlayerProTeam());
}

TEST_F(SportPro, ThePanelBearsLosingTheTeamToJail) {
    SignFor(1e6, 2);
    HandleJailed();
    Dismiss();
    EXPECT_EQ(GetProSalary(Life()), 0);
    // Opens each page without a team, which must not fail.
    for (const char* page : {"Tournaments", "Rankings", "Career"}) player.Choose("tabButtons", page);
    EXPECT_TRUE(player.Look("Find Team"));
    // There is nothing to manage without a team, so this tab must be missing and choosing it
    // throws.
    EXPECT_THROW(player.Choose("tabButtons", "Manage"), std::exception);
}

TEST_F(SportPro, ANicknameIsCleanedAndGoesWhenNothingOrTheOwnNameIsTyped) {
    SignFor(1e6, 2);
    // Spaces at the ends, tags and a leading article are removed: the first entry must come out
    // ending in Oven, without a bracket or a space in front.
    for (const auto& [typed, kept] :
         {std::pair{"  The <b>Oven  ", "Oven"}, {"Ada Obi", ""}, {"The Stove", "Stove"}, {"", ""}}) {
        PressAll({"Actions", "Change\nNickname"});
        player.Type("inputField", typed);
        player.Press("Confirm");
        const std::string& nickname = Life().GetSportData().nickname;
        EXPECT_EQ(nickname.empty(), std::string_view(kept).empty());
        // Compares only the end of the nickname, and adds what must not be left in it.
        EXPECT_THAT(nickname, AllOf(EndsWith(kept), Not(HasSubstr("<")), Not(StartsWith(" ")), Not(HasSubstr("Obi"))));
    }
}

TEST_F(SportPro, TheWinsInTheSeasonsTableAreThoseThatItRanksBy) {
    // The record in each row and the table that decides the ranking are kept separately, so every
    // team's wins are compared between the two.
    const auto expectThemToAgree = [] {
        auto& table = World().GetLeagueBigMatchQualificationTracker(BigMatchType::EURO_CUP);
        for (const SportRankDispData& row : GenSportRankingDataList(false))
            EXPECT_EQ(row.record.wins, ZtUtils::GetValue(table.winTracker, row.sportTeam->id)) << row.sportTeam->name;
    };
    const TeamPtr own = SignFor(1e6, 2);
    Switches().winAllMatch = true;
    const int winsBefore = GetAllTimeMatchRecord(*own).wins;
    const std::array<MatchPtr, 3> matches = {SportTeamMatchData::Create(own, TeamOf(PROS)),
                                             SportTeamMatchData::Create(own, TeamOf(PROS)),
                                             SportTeamMatchData::Create(own, TeamOf(PROS))};
    // Three kinds of match: an ordinary one, one of the tournament itself and one that qualifies
    // for it.
    matches[1]->bigMatchType = matches[2]->qualificationMatchBigMatchType = BigMatchType::EURO_CUP;
    // Five fouls in the first match, enough for the goal checked below, so booking a result must
    // also look at the player's own figures.
    matches[0]->GetTeam1Data().GetMatchStatsForMember(Life().id)[SportStatType::FOULS] = 5;
    for (const MatchPtr& match : matches) BookMatchResult(*match, {});
    EXPECT_EQ(AchievementManager::GetProgress(Basketball::PRO_WINS), 3);
    EXPECT_TRUE(AchievementManager::IsCompleted(Basketball::FOUL_PLAY));
    // Only one of the three wins counts for the season, while the all-time record takes them all.
    EXPECT_EQ(own->seasonMatchRecord.wins, 1);
    EXPECT_EQ(GetAllTimeMatchRecord(*own).wins, winsBefore + 3);
    expectThemToAgree();

    // The two must still agree after the player has left the team and signed again.
    HandleLeaveSportsTeam(own, false);
    MakeProAthlete(PROS, 99, 1);
    expectThemToAgree();
}

TEST_F(SportPro, TheHistoryThatTheRankingsShowOutlivesARestart) {
    SignFor(1e6, 2);
    // Saves before the rankings are opened, and the restart below does not save again. Whatever
    // the page shows must therefore be in that save already or come out the same when it is built
    // anew.
    Await(SaveDataManager::instance->SaveNow());
    player.Choose("tabButtons", "Rankings");
    player.Choose("rankingsPage.tabButtons", "All-Time");
    const auto history = [] {
        std::map<std::string, int> wins;
        for (const SportRankDispData& row : GenSportRankingDataList(true)) wins[row.sportTeam->name] = row.record.wins;
        return wins;
    };
    const auto shown = history();
    player.Restart();
    EXPECT_EQ(history(), shown);
}

TEST_F(SportPro, EqualTeamsShareARankAndOneThatHasHardlyPlayedHasNone) {
    const TeamPtr own = SignFor(1e6, 2);
    const std::vector<TeamPtr> others = ZtUtils::GetValues(League(PROS).sportTeams);
    // Checks that all 16 teams are listed, ranked or not, and returns the ranks of the first five
    // rows.
    const auto firstRanks = [](bool isAllTime) {
        std::vector<int> ranks;
        for (const SportRankDispData& row : GenSportRankingDataList(isAllTime)) ranks.push_back(row.rank);
        EXPECT_EQ(ranks.size(), 16u);
        return ZtUtils::GetElements(ranks, 5);
    };
    for (const TeamPtr& team : others) team->allTimeMatchRecord = {0, 9, 0};
    own->allTimeMatchRecord = {8, 0, 0};
    others[3]->allTimeMatchRecord = others[5]->allTimeMatchRecord = {10, 0, 0};
    others[7]->allTimeMatchRecord = {2, 0, 0};
    // The two teams with ten wins share rank 1, and the eight wins come next as 2. The team with
    // two matches is listed without a rank but still uses up a number, so the following row is 4.
    EXPECT_THAT(firstRanks(true), ElementsAre(1, 1, 2, SPORT_RANK_NR, 4));

    auto& table = World().GetLeagueBigMatchQualificationTracker(BigMatchType::EURO_CUP);
    // The season ranks by this table alone: three wins come first, the two teams with one win
    // share rank 2, and those without a win have no rank.
    table.winTracker = {{others[2]->id, 1}, {own->id, 1}, {others[9]->id, 3}};
    EXPECT_THAT(firstRanks(false), ElementsAre(1, 2, 2, SPORT_RANK_NR, SPORT_RANK_NR));
    // Among equals the player's own team is listed first.
    EXPECT_EQ(GenSportRankingDataList(false)[1].sportTeam, own);
}

}  // namespace
