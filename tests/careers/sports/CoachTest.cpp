// A professional coach's life as the player leads it: getting the job, the budget, sponsors, trades and the ways out.
#include "SportsTest.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/budget/CoachBudgetModal.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/coach/CoachCareer.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/Joining.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/matches/MatchFlow.h"
#include "careers/sports/playtest/Coaches.h"
#include "careers/sports/practice/Practice.h"
#include "careers/sports/roles/Roles.h"
#include "careers/sports/season/PlayerSeason.h"
#include "careers/sports/sponsors/TeamSponsors.h"
#include "careers/sports/teams/TeamStrength.h"
#include "careers/sports/trades/SportTeamTradeModal.h"
#include "careers/sports/trades/Trades.h"
#include "core/SecureGameData.h"
#include "life/activities/work/Job.h"
#include "life/fame/sponsors/SponsorData.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementKeys.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/playtest/OpenDoors.h"
#include "save/DataSaver.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

namespace {

using namespace SportsUtils;
using namespace testing;
namespace Feats = AchievementUtils::SportAchievement::Coach;
// Plays a professional coach's career through the dialogs: getting hired, splitting the budget,
// signing sponsors, trading athletes, practising and leaving. The tests share one sum, the base
// budget and sponsor money less the athletes' salaries, from which healing, training and
// recruitment are paid. EditBudget sets that sum to a known amount, so later checks can name exact
// figures. Most tests set up a team, act through buttons or direct calls, settle the engine and
// then compare money, rosters and progress. The last ones damage the saved world on purpose and
// check what is mended.
constexpr SportType BASKETBALL = SportType::BASKETBALL;
constexpr SportLeagueType EURO = SportLeagueType::EURO;

struct SportCoaching : SportsTest {
    // Questions are left to the test to answer, and unplayed matches are kept from getting in the
    // way of ageing. A test that restarts the game sets the switch again.
    SportCoaching() {
        player.answers = Player::Answers::ASK;
        Switches().skipMatchCheck = true;
    }

    void Dismiss() {
        for (Patience patience; player.TryPress("Okay"); patience.Wane()) {}
    }
    void Slide(const char* path, double value) { player.Choose(path, std::to_string(value)); }
    // The path has to lead to a slider on the screen. Any other kind of control ends the test with
    // a bad cast.
    double Slid(const char* path) { return dynamic_cast<ui::Slider&>(*player.Look(path)).Get(); }
    int Rows(const char* path) { return dynamic_cast<ui::List&>(*player.Look(path)).Count(); }
    // Looks at the front dialog alone, so one that waits behind it doesn't count. With no dialog
    // at all the answer is false.
    static bool Sees(const char* title) {
        const ModalPtr front = ModalManager::instance->Front();
        return front && front->titleText.Get() == title;
    }
    static double Progress(const char* key) { return AchievementManager::GetProgress(key); }
    static void SetLevel(int level) {
        CoachLevel& own = Life().GetSportData().GetCoachData(BASKETBALL).coachLevel;
        // The experience that completes the level before is where the wanted one begins: for level
        // 20, that of level 19.
        own.exp = own.GetExpForLevel(level - 1);
    }
    // Leaves exactly that much to split, and the year's dialog open for editing.
    TeamPtr EditBudget(double allocatable, int tier = 0) {
        const TeamPtr team = MakeProCoach(EURO, tier);
        // The salaries are added because they are taken off first, which leaves exactly the wanted
        // amount.
        team->baseBudget = CalcAllPlayersSalaryTotal(*team) + allocatable;
        // The yearly dialog opens for a budget not yet set, so the mark has to be cleared before
        // the check.
        team->coachSportTeamData.budgetSetThisYear = false;
        CheckInitCoachBudgetSet();
        engine::Settle();
        player.Press("Okay");
        return team;
    }
    void SignBestOffer(const SportTeam& team) {
        // Slots fill from the front, so the number of deals is also the index of the first free
        // slot: with two signed, it is slot 2.
        player.Press(fmt::format("teamSponsorsListComponent.{}.selectBtn", team.sponsorDealData.size()));
        player.Press("listAdapter.0.selectBtn");
        player.Press("Accept");
    }
    void Apply(const TeamPtr& team) {
        HandleTeamCoachApplication(team);
        engine::Settle();
    }
};

// Level and clipboard are both required. The refusal has to tell a newcomer about both, and about
// where to gain the level.
TEST_F(SportCoaching, ALeagueWantsItsLevelAndTheClipboard) {
    EXPECT_FALSE(CanBecomeProCoach(EURO));
    engine::Settle();
    EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Coaching Level 20 (former pros of the sport begin at 21)"),
                                      HasSubstr("amateur team, in the Hobby tab"), HasSubstr("changes every year"),
                                      HasSubstr("Coach's Clipboard")));
    OpenDoorTo(Tier2Type::TEAM_COACH);
    // Tries both sides of the limit: 19 is refused and 20 accepted.
    SetLevel(19);
    EXPECT_FALSE(CanBecomeProCoach(EURO));
    SetLevel(20);
    EXPECT_TRUE(CanBecomeProCoach(EURO));
    EXPECT_FALSE(CanBecomeProCoach(SportLeagueType::NBA));
    // SetLevel raises the basketball level, which is no help in a soccer league.
    EXPECT_FALSE(CanBecomeProCoach(SportLeagueType::LA_LIGA));
}

TEST_F(SportCoaching, ARetiredProfessionalBeginsReadyForTheSecondLeagueOfTheirSport) {
    OpenDoorTo(Tier2Type::TEAM_COACH);
    // An entry in this list is what makes the player a former professional of basketball.
    Life().enteredT2List = {Tier2Type::BASKETBALL};
    ProgressionUtils::OnT2ButtonPressed(Tier2Type::TEAM_COACH);
    engine::Settle();
    player.Press("Ok");
    EXPECT_TRUE(Sees("Experienced"));
    Dismiss();
    EXPECT_TRUE(Sees("Select League"));
    EXPECT_TRUE(CanBecomeProCoach(EURO));
    EXPECT_EQ(GetPlayerCoachLevel(BASKETBALL).GetCurrLevel(), 21);
    // The head start belongs to the sport once played; soccer still begins at level 1.
    EXPECT_EQ(GetPlayerCoachLevel(SportType::SOCCER).GetCurrLevel(), 1);

    // The grant lifts a coach up to 21 but must not pull a better one down.
    SetLevel(30);
    Await(GrantFormerProExperience());
    EXPECT_EQ(GetPlayerCoachLevel(BASKETBALL).GetCurrLevel(), 30);
}

TEST_F(SportCoaching, AnOfferStandsForItsYearAndSoDoesARejection) {
    OpenDoorTo(Tier2Type::TEAM_COACH);
    const TeamPtr team = TeamOf(EURO, 2);
    SetLevel(20);
    // Level 20 opens the league, but not this stronger team in it.
    Apply(team);
    EXPECT_TRUE(Sees("Not Good Enough"));
    Dismiss();
    player.Press("closeBtn");

    SetLevel(50);
    Apply(team);
    // Kept to compare later: applying again within the year must meet the same contract, not draw
    // a fresh one.
    const auto offer = team->proTeamCoachContract;
    player.Press("Cancel");
    player.Press("closeBtn");
    offer->wasRejected = true;
    Apply(team);
    EXPECT_TRUE(Sees("Rejected"));
    EXPECT_EQ(team->proTeamCoachContract, offer);
}

// Accepting abroad asks three questions in a row. Backing out of the last one must leave country,
// amateur team, job and contract untouched.
TEST_F(SportCoaching, NobodyMovesAbroadBeforeTheLastYes) {
    OpenDoorTo(Tier2Type::TEAM_COACH);
    SetLevel(50);
    const TeamPtr amateurs = TeamOf(SportLeagueType::AMATUER_BASKETBALL), team = TeamOf(EURO);
    JoinAsCoach(amateurs);
    Life().currJob = std::make_shared<Job>(
        Job{.title = "Dishwasher", .company = std::make_shared<Company>(Company{.name = "Selwyn Marsh"})});
    const auto applyAndAnswer = [&](const char* answer) {
        Apply(team);
        EXPECT_THAT(player.Reads(), AllOf(HasSubstr("Permanent"), Not(HasSubstr("years"))));
        player.Press("Accept");
        player.Press("Emigrate");
        player.Press(answer);
    };
    applyAndAnswer("Cancel");
    EXPECT_EQ(Life().country, "Ghana");
    EXPECT_EQ(GetPlayerTeam(BASKETBALL), amateurs);
    EXPECT_TRUE(Life().currJob);
    EXPECT_FALSE(team->proTeamCoachContract->isSigned);

    ProTeamCoachContract& offer = *team->proTeamCoachContract;
    // The same offer is still on the table, now 1,000 higher than first made, and signing it above
    // that first amount counts as dealmaking.
    offer.SetAmount(offer.GetAmount() + 1000);
    applyAndAnswer("Okay");
    EXPECT_EQ(Progress(Feats::COACH_DEALMAKING), 1);
    EXPECT_EQ(Life().GetCurrentCountryID(), team->countryID);
    EXPECT_EQ(GetCoachedProTeam(), team);
    EXPECT_FALSE(Life().currJob);
    EXPECT_THAT(Diary(), HasSubstr("I gave up my job as a Dishwasher at Selwyn Marsh."));
    EXPECT_THAT(team->upcomingMatchList, Not(IsEmpty()));
    EXPECT_GT(GetAllocatableBudget(*team), 0);
    EXPECT_EQ(Progress(Feats::BIG_LEAGUE), 1);
    EXPECT_EQ(ProgressionUtils::GetPlayerT2JobTitle(Tier2Type::TEAM_COACH, Life()), "Pro Basketball Coach");

    int reminders = 0;
    // Gives each dialog its first answer until the budget opens, and counts the reminders on the
    // way. A true value adds one.
    for (Patience patience; !ModalManager::instance->Find<CoachBudgetModal>() && player.HasDialog(); patience.Wane()) {
        reminders += Sees("Unconfirmed Budget");
        ModalManager::instance->Front()->Answer(0);
        engine::Settle();
    }
    EXPECT_EQ(reminders, 1);
    EXPECT_TRUE(player.Look("Save"));
}

// Four cases: at home or abroad, with three offers left or just one. In each, the salary about to
// be lost has to be mentioned on exactly one page.
TEST_F(SportCoaching, AContractSaysOnceWhatItEndsAtHomeAndAbroadAndInItsLastOffer) {
    OpenDoorTo(Tier2Type::TEAM_COACH);
    SetLevel(50);
    const TeamPtr team = TeamOf(EURO);
    for (const auto& [country, offers] : {std::pair{"Ghana", 3}, {"Ghana", 1}, {"Spain", 3}, {"Spain", 1}}) {
        // The same team is moved between countries, so that nothing else differs from case to
        // case.
        team->countryID = ZtUtils::GetCountryIDFromString(country);
        // Taking the post ends the job, so each case needs a new one.
        Life().currJob = std::make_shared<Job>(Job{
            .title = "Dishwasher", .salary = 31'000, .company = std::make_shared<Company>(Company{.name = "Marsh"})});
        GenerateProTeamCoachContract(*team);
        team->proTeamCoachContract->negotiationsLeft = offers;
        int timesSaid = 0;
        const auto agree = [&](const char* button) {
            // Counts before pressing, since the press replaces the page that was read.
            timesSaid += ZtUtils::Contains(player.Reads(), "$31,000/yr");
            player.Press(button);
        };
        ProgressionUtils::OnT2ButtonPressed(Tier2Type::TEAM_COACH);
        engine::Settle();
        agree("Ok");
        ModalManager::instance->DropAllModals();
        Apply(team);
        agree("Accept");
        // A team in the player's own country asks nothing more, while one abroad has two further
        // questions.
        if (team->countryID != Life().GetCurrentCountryID())
            for (const char* button : {"Emigrate", "Okay"}) agree(button);
        EXPECT_EQ(timesSaid, 1) << country << " with offers left: " << offers;
        EXPECT_EQ(GetCoachedProTeam(), team);

        // Undoes the hiring step by step. Without the contract removed and the country restored,
        // the next case would start from this one's end.
        ModalManager::instance->DropAllModals();
        HandleLeaveSportsTeam(team, false);
        ProgressionUtils::HandleTier2Leave();
        team->proTeamCoachContract = nullptr;
        Life().displayCountry = Life().country = "Ghana";
    }
}

// Sliders accept any amount but settle on the dearest tier it pays for. Save keeps a draft, and
// Confirm puts it into effect.
TEST_F(SportCoaching, ASliderFallsBackToWhatItBuysAndOnlyConfirmCounts) {
    const TeamPtr team = EditBudget(1'000'000);
    player.Press("Cancel");
    EXPECT_EQ(player.Shows("asksToEdit"), "[on]");
    player.Press("Edit");
    player.Press("Save");
    EXPECT_EQ(player.Shows("asksToEdit"), "[off]") << "Who saves for trades may go on";
    player.Press("Edit");
    Slide("healingSlider.slider", 700'000);
    Slide("trainingSlider.slider", 900'000);
    // 700,000 falls back to 366,591. That leaves 633,409 of the million, so 900,000 for training
    // falls back to 603,358.
    EXPECT_EQ(Slid("healingSlider.slider"), 366'591);
    EXPECT_EQ(Slid("trainingSlider.slider"), 603'358);
    // Without the training's share 396,642 is left, which again reaches no further than the same
    // tier.
    Slide("healingSlider.slider", 900'000);
    EXPECT_EQ(Slid("healingSlider.slider"), 366'591) << "The training has its share.";
    // 30,051 is left, enough for the tier of 30,000 but not for another step, so the button can't
    // be pressed a second time.
    player.Press("recruitmentSlider.moreBtn");
    EXPECT_FALSE(player.TryPress("recruitmentSlider.moreBtn"));
    player.Press("trainingSlider.infoBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("$221,866"));
    player.Press("closeBtn");
    player.Press("trainingSlider.lessBtn");
    EXPECT_EQ(Slid("trainingSlider.slider"), 221'866);
    player.Press("Save");
    // The saved draft has not raised the number of practices yet. It becomes 6 after Confirm.
    EXPECT_EQ(GetMaxPracticesForTeam(*team), 3);

    player.Press("Edit");
    // This change is cancelled, so the training's 221,866 is still in the sum confirmed below.
    Slide("trainingSlider.slider", 0);
    player.Press("Cancel");
    player.Press("Confirm");
    EXPECT_EQ(GetMaxPracticesForTeam(*team), 6);
    EXPECT_EQ(GetMaxNumberPlayersScouted(*team), 4);
    // The rest is 381,543, which stays unspent and is not shared out.
    EXPECT_EQ(GetUnallocatedBudget(*team), 1'000'000 - 366'591 - 221'866 - 30'000);
    EXPECT_FALSE(player.HasDialog()) << player.Reads();
}

TEST_F(SportCoaching, AFingerAndTheArrowKeysFindTheTiersOfABudget) {
    EditBudget(1'000'000);
    engine::Window& window = player.Window();
    // A click in the middle asks for 500,000, and the slider settles on the tier below it.
    window.Click(window.PlaceOf(*player.Look("recruitmentSlider.slider")).value());  // Half of it.
    EXPECT_EQ(Slid("recruitmentSlider.slider"), 215'691);
    for (int i = 0; i < 3; i++) window.PressKey("Tab");
    // Each key starts from the price before it, so the row walks down two tiers and up again.
    for (const auto& [key, price] :
         {std::pair{"Left", 80'481}, {"Left", 30'000}, {"Right", 80'481}, {"PgUp", 215'691}}) {
        window.PressKey(key);
        EXPECT_EQ(Slid("recruitmentSlider.slider"), price);
    }
}

// Checks the fitting without any dialog. First each share falls to a tier, then shares are lowered
// until the sum fits the budget.
TEST(SportBudgets, WhatNoLongerFitsCostsAsFewTiersAsPossible) {
    const auto fitted = [](double heal, double practice, double recruitment, double budget) {
        const SportTeamBudgetAllocation result =
            SportTeamBudgetAllocation{heal, practice, recruitment}.FittedTo(budget);
        return std::array{result.healAllocation, result.practiceAllocation, result.recruitmentAllocation};
    };
    EXPECT_THAT(fitted(700'000, 604'000, 30'000, 2e6), ElementsAre(366'591, 603'358, 30'000));
    // The three shares add up to 999,949, one more than the budget. Lowering the training by one
    // tier is enough, so the other two stay.
    EXPECT_THAT(fitted(366'591, 603'358, 30'000, 999'948), ElementsAre(366'591, 221'866, 30'000));
    // 35,000 can't hold even a low tier of each, so the training and recruitment go and healing
    // keeps a small one.
    EXPECT_THAT(fitted(366'591, 603'358, 30'000, 35'000), ElementsAre(18'640, 0, 0));
    // A budget below zero gives zeros, not negative shares.
    EXPECT_THAT(fitted(366'591, 603'358, 30'000, -1), ElementsAre(0, 0, 0));
}

// The salary is paid before the budget is asked for. Stopping in between, even with a restart,
// must not pay it twice.
TEST_F(SportCoaching, TheYearPaysOnceAndWaitsForABudgetThatHoldsInTheNextYear) {
    const TeamPtr team = MakeProCoach(EURO);
    const double salary = team->proTeamCoachContract->GetAnnualSalary(), before = Life().money;
    // No match is left and some have been played, so the full salary is due.
    team->upcomingMatchList.clear();
    team->totalMatchesCompletedThisYear = 5;
    EXPECT_EQ(CalcSeasonPay(*team), salary);
    player.Press("Age");
    EXPECT_EQ(CalcSeasonPay(*team), 0);
    EXPECT_TRUE(Sees("Team Budget"));
    EXPECT_EQ(Life().money, before + salary);
    // The money has arrived but the birthday waits for the budget.
    EXPECT_EQ(Life().age, 20);

    ASSERT_TRUE(Await(SaveDataManager::instance->SaveNow()));
    player.Restart();
    Switches().skipMatchCheck = true;
    ModalManager::instance->DropAllModals();
    player.Press("Age");
    EXPECT_EQ(Life().money, before + salary);
    // Confirming the budget also finishes the year that was waiting for it.
    player.Press("Confirm");
    EXPECT_EQ(Life().age, 21);
    // The team is looked up again, because the pointer from above belongs to the world before the
    // restart.
    EXPECT_TRUE(HasValidAllocation(*GetCoachedProTeam()));
}

TEST_F(SportCoaching, SponsorsFillTheirSlotsAndLosingOneShrinksTheSplit) {
    const TeamPtr team = EditBudget(0);
    // With nothing to split, a share worked out as zero divided by zero would show up as "nan".
    EXPECT_THAT(player.Reads(), Not(HasSubstr("nan")));
    player.Press("teamSponsorsListComponent.0.selectBtn");
    const int offered = Rows("listAdapter");
    // The last row asks for more stars than this team has, so choosing it brings an explanation
    // instead of a contract.
    player.Press(fmt::format("listAdapter.{}.selectBtn", offered - 1));
    EXPECT_THAT(player.Reads(), HasSubstr("your team is currently a 1-star team"));
    player.Press("Okay");
    player.Press("closeBtn");

    for (int i = 0; i < 3; i++) SignBestOffer(*team);
    EXPECT_EQ(Progress(Feats::BUDGET_BOOSTER), 3);
    // A sponsor who has signed is no longer on offer.
    EXPECT_EQ(std::ssize(GetSportTeamSponsorOffers(*team)), offered - 3);
    const double funding = CalcTotalSponsorFunding(*team);
    // The team had nothing of its own to split, so this healing is paid with sponsor money alone.
    Slide("healingSlider.slider", funding);
    player.Press("Save");
    player.Press("Edit");
    player.Press("teamSponsorsListComponent.0.selectBtn");
    player.Press("Break Contract");
    player.Press("Cancel");
    player.Press("Confirm");
    EXPECT_LT(CalcTotalSponsorFunding(*team), funding);
    // Losing a sponsor takes away money already allotted, so the split has to shrink for the rest
    // not to fall below zero.
    EXPECT_GE(GetUnallocatedBudget(*team), 0);
}

TEST_F(SportCoaching, TheMarketIsNewEveryYearAndWithoutThoseWhoWalkedAway) {
    const TeamPtr team = MakeProCoach(EURO);
    const std::vector<SponsorOfferPtr> offers = GetSportTeamSponsorOffers(*team);
    EXPECT_FALSE(offers[0]->NoNegotiationsLeft());
    // One more than the first amount is enough to count as a negotiation when it is signed.
    offers[0]->SetAmount(offers[0]->GetAmount() + 1);
    offers[0]->SignContract();
    HandleSportTeamSponsorOfferSigned(*team, offers[0]);
    EXPECT_EQ(Progress(Feats::SPONSOR_NEGOTIATOR), 1);
    offers[1]->wasRejected = true;
    // The first offer is signed and the second rejected, so this year's list begins with the
    // third.
    EXPECT_THAT(GetSportTeamSponsorOffers(*team), ElementsAreArray(offers.begin() + 2, offers.end()));

    Life().age++;
    const std::vector<SponsorOfferPtr> next = GetSportTeamSponsorOffers(*team);
    // One fewer than in the first year, and each of them drawn at the new age. The signed deal
    // goes on paying beside them.
    EXPECT_EQ(next.size(), offers.size() - 1);
    EXPECT_THAT(next, Each(Pointee(Field(&Contract::ageGenerated, Life().age))));
    EXPECT_EQ(CalcTotalSponsorFunding(*team), offers[0]->GetContractSalary());
}

TEST_F(SportCoaching, ASlotIsPaidFromTheBudgetOrWithLifePointsAndEachCostsMore) {
    const TeamPtr team = EditBudget(0);
    const auto buy = [&](const char* how) {
        player.Press("expandSlotButton");
        player.Press(how);
    };
    EXPECT_FALSE(player.TryPress("expandSlotButton")) << "while one is free";
    for (int i = 0; i < 3; i++) SignBestOffer(*team);
    // Sets what is left to exactly 7,000,000. If 2,000,000 were left, this would subtract minus
    // 5,000,000 and so add the difference.
    team->baseBudget -= GetAllocatableBudget(*team) - 7'000'000;
    buy("Use Team Budget");
    Dismiss();
    // The first extra slot costs 6,082,202 and leaves 917,798.
    EXPECT_EQ(GetAllocatableBudget(*team), 7'000'000 - 6'082'202);
    SignBestOffer(*team);
    team->baseBudget -= GetAllocatableBudget(*team) - 7'000'000;
    // The same 7,000,000 doesn't pay for the next slot, whose price has risen.
    buy("Use Team Budget");
    EXPECT_TRUE(Sees("No Budget"));
    Dismiss();

    Account().lifePoints = 25;
    buy("Use LP");
    ModalManager::instance->Front()->Answer(0);
    engine::Settle();
    Dismiss();
    // Ten life points pay for the slot that the budget couldn't, and the budget stays untouched.
    EXPECT_EQ(Account().lifePoints, 15);
    EXPECT_EQ(GetAllocatableBudget(*team), 7'000'000);
    EXPECT_EQ(Rows("teamSponsorsListComponent"), 5);
}

TEST_F(SportCoaching, TradedAthletesTakeEachOthersPlaces) {
    const TeamPtr own = MakeProCoach(EURO), other = TeamOf(EURO, 2);
    // All four pairings of starter and reserve. Each athlete has to take over the other's position
    // and standing, not keep their own.
    for (const auto& [starts, otherStarts] : {std::pair{true, true}, {true, false}, {false, true}, {false, false}}) {
        const auto find = [](const SportTeam& team, SportPosition position, bool isStarter) {
            if (isStarter) return team.mainRosterMap.at(position);
            for (const auto& [id, theirs] : team.benchMap)
                if (theirs == position) return id;
            // An empty id means that nobody on the bench plays this position.
            return Guid();
        };
        // Both athletes are sought for the same position, so the trade leaves no gap in either
        // team.
        const SportPosition position = own->GetMemberPosition(own->teamCaptainId);
        const Guid lost = find(*own, position, starts), received = find(*other, position, otherStarts);
        const int members = own->GetMemberCount(), otherMembers = other->GetMemberCount();
        ExchangeAthletes(*own, lost, *other, received);
        EXPECT_EQ(own->GetMemberPosition(received), position);
        EXPECT_EQ(own->IsMemberInMainRoster(received), starts);
        EXPECT_EQ(other->IsMemberInMainRoster(lost), otherStarts);
        EXPECT_EQ(own->GetMemberCount(), members);
        EXPECT_EQ(other->GetMemberCount(), otherMembers);
        // Looks for contradictions after each pairing, since the next one trades on with the same
        // two teams.
        EXPECT_THAT(FindSportsFaults(), IsEmpty());
    }
}

TEST_F(SportCoaching, ATradeStaysWithinTheBudgetAtTheSalaryAgreed) {
    const TeamPtr team = MakeProCoach(EURO);
    const Guid lost = team->teamCaptainId;
    team->GetMemberEntity(lost)->salary = 1'000'000;
    // Leaves nothing to spend, so a newcomer can be paid with no more than the 1,000,000 of the
    // athlete given up.
    team->baseBudget = CalcAllPlayersSalaryTotal(*team);
    HandleAthleteTrade(team, lost);
    engine::Settle();
    const auto scouted =
        RecordsOf<SportTeamMemberListData>(ModalManager::instance->Find<SportTeamTradeModal>()->tradablePlayers.Data());
    // Stops the test if the list has another length, as its first row is used below.
    ASSERT_EQ(scouted.size(), 3);
    for (const auto& row : scouted) EXPECT_GT(row->salary, 0);
    const auto wanted = scouted[0]->athlete;
    // 100 more than the trade frees, so accepting has to fail and leave the team as it was.
    wanted->salary = 1'000'100;

    player.Press("tradablePlayers.0.selectBtn");
    player.Press("Accept");
    EXPECT_THAT(player.Reads(), HasSubstr("Budget Available: $1,000,000"));
    player.Press("Okay");
    player.Press("Cancel");
    EXPECT_TRUE(team->GetMemberEntity(lost));

    // The athlete's own salary still stands at 1,000,100. The trade goes through because the
    // agreed amount counts, and it leaves 100,000 of the million.
    World().athleteTradeContracts.at(wanted->id)->SetAmount(900'000);
    player.Press("tradablePlayers.0.selectBtn");
    player.Press("Accept");
    EXPECT_TRUE(Sees("TRADE COMPLETE"));
    EXPECT_EQ(team->GetMemberEntity(wanted->id), wanted.get());
    EXPECT_EQ(GetAllocatableBudget(*team), 100'000);
    EXPECT_EQ(Progress(Feats::BUDGET_EFFICIENCY), 1);
    EXPECT_EQ(Progress(Feats::TEAM_TRANSFER), 1);
}

TEST_F(SportCoaching, StarsWhoCameWithoutATradeCount) {
    const TeamPtr team = MakeProCoach(EURO);
    int stars = 0;
    // Sets the mark for everyone, true for the first four and false for the rest, so stars from
    // the generated team don't disturb the count.
    for (const auto& [id, athlete] : team->allTeamMembersMap) athlete->isFamous = stars++ < 4;
    PlayerSportTeamsAdvance();
    EXPECT_EQ(Progress(Feats::DREAMTEAM), 0);
    // The last member becomes the fifth star, which is enough for the achievement.
    team->allTeamMembersMap.back().second->isFamous = true;
    PlayerSportTeamsAdvance();
    EXPECT_EQ(Progress(Feats::DREAMTEAM), 1);
}

// Two reasons keep an athlete off the list: talks that failed this year, and a star whom the team
// already has.
TEST_F(SportCoaching, WhoHasRefusedATradeIsNotScoutedAgainThatYear) {
    const TeamPtr team = MakeProCoach(EURO);
    team->sportTeamBudgetAllocationData.reset();
    const auto scout = [&] { return GeneratePossibleTrades(*team, team->teamCaptainId); };
    const std::vector<SportTeamMemberListData> all = scout();
    const auto talks = std::make_shared<AthleteTradeContract>(all[0].salary, Life().age, *team);
    talks->wasRejected = true;
    // Puts failed talks on record directly, instead of haggling until the athlete refuses.
    World().athleteTradeContracts[all[0].id] = talks;
    EXPECT_EQ(scout().size(), all.size() - 1);
    // Two clubs may have the same star, but no team has one twice.
    Athlete &star = *all[1].athlete, &own = *team->GetMemberEntity(team->benchMap.begin()->first);
    star.isFamous = own.isFamous = true;
    // A star is recognised by name and fame, so copying both makes this reserve the same star as
    // the second athlete on the list.
    own.SetFirstName(star.GetFirstName());
    own.SetLastName(star.GetSurname());
    EXPECT_EQ(scout().size(), all.size() - 2);
    // The star's double would arrive at a club that already has that star, so this club must not
    // be suggested. One search could miss it by chance, hence forty.
    for (int search = 0; search < 40; search++)
        for (const auto& row : GeneratePossibleTrades(*team, own.id)) EXPECT_NE(row.team, all[1].team);
    own.isFamous = false;
    Life().age++;
    // Without the double and in a new year, both athletes are back on the list.
    EXPECT_EQ(scout().size(), all.size());
}

TEST_F(SportCoaching, WhoFillsAGapIsPaidFromTheBudgetWhichNeverGrows) {
    const TeamPtr team = MakeProCoach(EURO);
    const auto replaceAReserve = [&](double left) {
        RemoveMember(*team, team->benchMap.begin()->first);
        // The sum is taken after the reserve has left, so the gap frees no money beyond the amount
        // given.
        const double budget = team->baseBudget = CalcAllPlayersSalaryTotal(*team) + left;
        FillBenchMembers(*team);
        EXPECT_EQ(team->baseBudget, budget);
        return GetAllocatableBudget(*team);
    };
    // The newcomer costs 200,000 when there is enough. With 50,000 left the salary is cut to that,
    // and the budget ends at zero rather than below it.
    EXPECT_EQ(replaceAReserve(1'000'000), 800'000);
    EXPECT_EQ(replaceAReserve(50'000), 0);

    // Who has to make way leaves their salary to the next.
    for (const auto& [id, athlete] : team->allTeamMembersMap) athlete->salary = 500'000;
    const double paid = CalcAllPlayersSalaryTotal(*team);
    const SportPosition position = team->benchMap.begin()->second;
    // The newcomer takes a place that is already filled, and the one who makes way leaves 500,000,
    // so the total stays the same.
    AddMember(*team, NewAthlete(*team, position, 10), position, true);
    EXPECT_EQ(CalcAllPlayersSalaryTotal(*team), paid);
}

TEST_F(SportCoaching, MovingStartersAroundFreesNoMoneyAndCostsNobodyTheirPlace) {
    const TeamPtr team = MakeProCoach(EURO);
    // Fills the squad first, since a gap closed during the moves would look like a new member.
    FillBenchMembers(*team);
    const auto squad = ZtUtils::GetKeys(team->allTeamMembersMap);
    const double budget = GetAllocatableBudget(*team);
    for (int move = 0; move < 8; move++) {
        // Even moves start from a starter and odd ones from a reserve, while the row chosen below
        // runs from 1 to 4, so both are tried with different targets.
        ChangeTeamPosition(team, move % 2 ? team->benchMap.begin()->first : team->mainRosterMap.begin()->second);
        engine::Settle();
        player.Press(fmt::format("listAdapter.{}.selectBtn", 1 + move % 4));
        Dismiss();
        EXPECT_LE(GetAllocatableBudget(*team), budget);
        EXPECT_THAT(ZtUtils::GetKeys(team->allTeamMembersMap), UnorderedElementsAreArray(squad));
        EXPECT_EQ(team->GetMainRosterCount(), 5);
    }
    // Moves may cost something, but all eight together less than 2,000,000.
    EXPECT_GT(GetAllocatableBudget(*team), budget - 2'000'000);
}

TEST_F(SportCoaching, IsWarnedOfWornStartersButNotOfWornReserves) {
    const TeamPtr team = MakeProCoach(EURO);
    // One starter and one reserve are equally worn, so a warning that counted both would say 2.
    for (const Guid id : {team->teamCaptainId, team->benchMap.begin()->first})
        for (auto& [type, part] : team->GetMemberEntity(id)->GetBodyData().GetBodyPartMap())
            BodyDataUtils::GetEntityPartData(type, team->GetMemberEntity(id)).health = 10;
    PlayTeamMatch(team->upcomingMatchList.front());
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("1 of your starters is worn out"));
}

TEST_F(SportCoaching, APracticeTellsWhatItDidToTheTeamsBar) {
    const TeamPtr team = MakeProCoach(EURO);
    // Makes room for the 25,000,000 of healing, which the team couldn't pay otherwise.
    team->baseBudget += 25'000'000;
    team->teamSynergy = 100;
    // Worn with healing, fresh with healing, and fresh without. The condition can rise in the
    // first case alone.
    for (const auto& [health, spent] : {std::pair{0, 25e6}, {100, 25e6}, {100, 0.0}}) {
        SetSportTeamBudgetAllocation(*team, {.healAllocation = spent, .ageGenerated = Life().age});
        for (const auto& [id, athlete] : team->allTeamMembersMap)
            for (const BodyPartType part : ALL_BODY_PARTS)
                BodyDataUtils::GetEntityPartData(part, athlete.get()) = {part, health};
        const int before = GetMainRosterCondition(*team);
        TeamPracticeAction(team);
        engine::Settle();
        player.Press("Ok");
        // Other news may come before the report. If there is neither the report nor an Okay to
        // press, the test stops and shows the page.
        for (Patience patience; !Sees("Practiced"); patience.Wane())
            ASSERT_TRUE(player.TryPress("Okay")) << player.Reads();
        const int change = GetMainRosterCondition(*team) - before;
        EXPECT_EQ(change > 0, health == 0);
        // The format prints the sign as well, so a rise of 5 reads "+5". Without a change, the
        // report has to say something else.
        EXPECT_THAT(player.Reads(), HasSubstr(change ? fmt::format("Team Condition: {:+}\n", change) : "recover!"));
        EXPECT_THAT(player.Reads(), Not(HasSubstr("Synergy")));
        Dismiss();
    }
    EXPECT_GT(Progress(Feats::PLAYER_DEVLOPER), 0);
}

TEST_F(SportCoaching, AClubThatHiresTheCoachOfASquadOfStarsHasABillion) {
    Life().gender = "male";
    const TeamPtr team = MakeProCoach(SportLeagueType::PREMIER);
    // Brings the stars of the whole league into one team, each for a member who isn't one. After a
    // trade HasStar is true for that star, which ends the matter for the rest of the inner loop.
    for (const auto& [id, other] : World().FindLeague(SportLeagueType::PREMIER)->sportTeams)
        for (const auto& star : ZtUtils::GetValues(other->allTeamMembersMap))
            for (const auto& own : ZtUtils::GetValues(team->allTeamMembersMap))
                if (star->isFamous && !own->isFamous && !HasStar(*team, *star))
                    ExchangeAthletes(*team, own->id, *other, star->id);
    EXPECT_EQ(Progress(Feats::TEAM_BUDGET_BILLION), 0);

    // Every hiring draws the salaries anew, and about every second draw is enough.
    for (int tries = 0; tries < 20 && CalcTotalBudget(*team) < ZtUtils::BILLION; tries++) {
        HandleLeaveSportsTeam(team, false);
        GenerateProTeamCoachContract(*team);
        team->proTeamCoachContract->SignContract();
        Await(HandleBecomeTeamCoach(team));
    }
    EXPECT_EQ(Progress(Feats::TEAM_BUDGET_BILLION), 1);
}

TEST_F(SportCoaching, ASponsorThatASaveHasLostHoldsNoYearUp) {
    const TeamPtr team = MakeProCoach(EURO);
    const std::vector<SponsorOfferPtr> offers = GetSportTeamSponsorOffers(*team);
    for (const int index : {0, 1}) {
        offers[index]->SignContract();
        HandleSportTeamSponsorOfferSigned(*team, offers[index]);
    }
    EXPECT_EQ(DataSaver::MendContradictions(Life()), "");
    // The third offer was never signed and the first one was. Losing either sponsor has to be
    // mended, and only the second deal survives.
    for (const int index : {2, 0}) {
        World().allSponsors.erase(offers[index]->sponsorGuid);
        EXPECT_THAT(DataSaver::MendContradictions(Life()), HasSubstr("sponsor"));
    }
    EXPECT_THAT(ZtUtils::GetValues(team->sponsorDealData), ElementsAre(offers[1]));
    // The year must still pass and ask for its budget after two sponsors have vanished.
    player.Press("Age");
    player.Press("Confirm");
    EXPECT_EQ(Life().age, 21);
}

TEST_F(SportCoaching, WrongRowsInASaveCostOnlyTheLogos) {
    const TeamPtr team = EditBudget(0);
    SignBestOffer(*team);
    const double funding = CalcTotalSponsorFunding(*team);
    ASSERT_GT(funding, 0);
    player.Press("Save");
    // Neither number belongs to a row of the data, as if the tables had changed since the save.
    // Offers and funding have to do without those rows.
    for (const auto& [id, sponsor] : World().allSponsors) sponsor->dbID = -7;
    team->proTeamDBDataID = 9999;

    player.Press("Edit");
    player.Press("teamSponsorsListComponent.1.selectBtn");
    EXPECT_GT(Rows("listAdapter"), 0);
    EXPECT_EQ(CalcTotalSponsorFunding(*team), funding);
    EXPECT_EQ(team->GetProTeamIcon(), "");
}

TEST_F(SportCoaching, WhoseLeagueASaveHasLostLooksForAnotherTeam) {
    MakeProCoach(EURO);
    // Removes the league with the coached team in it. Mending takes the team away but leaves the
    // player in the coaching career.
    World().sportLeagues.erase(EURO);
    EXPECT_NE(DataSaver::MendContradictions(Life()), "");
    EXPECT_THAT(GetPlayerTeams(), IsEmpty());
    EXPECT_EQ(Life().currentTier2, Tier2Type::TEAM_COACH);
}

// The first question leaves the price out and the second one names it. The player can still turn
// back there without losing anything.
TEST_F(SportCoaching, RetiringAsksTwiceAndCostsOneSalary) {
    const TeamPtr team = MakeProCoach(EURO);
    const double salary = team->proTeamCoachContract->GetAnnualSalary(), before = Life().money;
    const auto retire = [&](const char* answer) {
        RetireProCoach();
        engine::Settle();
        EXPECT_THAT(player.Reads(), Not(HasSubstr(ZtUtils::MoneyFormat(salary))));
        player.Press("Retire");
        EXPECT_THAT(player.Reads(), HasSubstr(ZtUtils::MoneyFormat(salary)));
        player.Press(answer);
    };
    retire("Cancel");
    EXPECT_EQ(GetCoachedProTeam(), team);
    EXPECT_EQ(Life().money, before);

    retire("Leave");
    EXPECT_EQ(Life().money, before - salary);
    EXPECT_FALSE(Life().InT2Career());
    // The split goes with its coach, so the next one doesn't inherit it.
    EXPECT_FALSE(team->sportTeamBudgetAllocationData);
    EXPECT_THAT(Life().enteredT2List, ElementsAre(Tier2Type::TEAM_COACH));
}

TEST_F(SportCoaching, AnotherCareerTakesTheSamePenalty) {
    // The coach is hired before the money is read, because declarations in one statement are
    // worked out from left to right.
    const double salary = MakeProCoach(EURO)->proTeamCoachContract->GetAnnualSalary(), before = Life().money;
    OpenDoorTo(Tier2Type::HERO);
    ProgressionUtils::OnT2ButtonPressed(Tier2Type::HERO);
    engine::Settle();
    player.Press("Ok");
    // Switching careers goes through the same penalty as retiring: one yearly salary, taken once.
    player.Press("Leave");
    EXPECT_EQ(Life().currentTier2, Tier2Type::HERO);
    EXPECT_THAT(GetPlayerTeams(), IsEmpty());
    EXPECT_EQ(Life().money, before - salary);
}

}  // namespace
