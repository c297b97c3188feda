/*
 * Carries an athlete's contract from first offer to extension. CreateProTeamDetailsModal shows the
 * offer in team.contractData again and again until it is signed, declined or dropped, with rounds
 * of haggling in between. AdvanceAthleteContract pays the year and puts the years left in the
 * diary, and CheckContractExtension starts new talks when none remain. The extension is built from
 * the old contract and kept apart from the team until it is signed, so talks that are dropped
 * leave the team as it was.
 */
#include "careers/sports/contracts/Offers.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportAchievements.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/contracts/ContractScreens.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/joining/Leaving.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "core/texts/Figures.h"
#include "life/assets/contracts/Negotiation.h"
#include "life/fame/socialmedia/Posts.h"
#include "progression/achievements/AchievementManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr IntRange RAISE_PCT = {1, 9};

// First offers and extensions both negotiate through here, so a failed deal is counted for the
// achievement in one place. Talks that were cancelled or dropped don't count.
Task<Deal> Negotiate(NegotiationData talks) {
    const Deal deal = co_await CreateContractNegotiateModal(std::move(talks));
    if (deal == Deal::FELL_THROUGH)
        AchievementManager::UpdateAchievement(AchievementUtils::SportAchievement::Pro::PRO_TEAM_CONTRACT_FAIL, 1, true);
    co_return deal;
}

// Agreeing on the terms binds nobody yet: only "Accept" signs. False when the life has gone meanwhile.
Task<bool> NegotiateOffer(std::shared_ptr<ProSportTeamContract> offer) {
    if (co_await Negotiate({.contract = offer}) == Deal::DROPPED) co_return false;
    // Done after signed, cancelled and failed talks alike. HasOpenOffer counts only an unsigned
    // contract, so a flag left set would end the offer before the player has accepted it.
    offer->isSigned = false;
    offer->signedValues.reset();
    co_return true;
}

// Reads the terms from team.contractData, so the new contract must already be there when this is
// called.
void TellOfExtension(const SportTeam& team) {
    const ContractVariableValues terms = team.contractData->GetValuesToUse();
    const std::string news = fmt::format("I have re-signed with {} on a <b>{}-year</b> contract worth {}",
                                         team.GetDisplayName(), terms.years, MoneyDisplayFormat(terms.totalAmount));
    EventsManager::AddEvent(news);
    SocialMediaUtils::CreatePostableResultModal("You have re-signed with " + team.GetDisplayName(), "autograph",
                                                {SocialMediaTopic::PRO_SPORT, "Signed", news, "autograph"});
}

void TellOfExpiry(const SportTeam& team) {
    Refuse("Expired Contract",
           fmt::format("Your contract with {} has expired. You have left the team...{}", team.GetDisplayName(),
                       OnNewLine(SeasonPayLine(team))),
           "clipboard_check");
    EventsManager::AddEvent(
        fmt::format("My contract with {} has expired. I have left the team...", team.GetDisplayName()));
}

}  // namespace

Task<> CreateProTeamDetailsModal(TeamPtr team) {
    const LifeToken life;
    while (life.IsCurrent() && !Life().isDead) {
        const auto modal = Modals().Open<ProSportTeamContractModal>(Turn::PRIORITY);
        modal->Init(team);
        const ModalAnswer answer = co_await modal;
        // A dropped dialog is no refusal: the offer stays on the team. Only "Decline" clears it,
        // just below.
        if (answer.wasDropped) co_return;
        if (answer.IsClosed()) {
            team->contractData = nullptr;
            co_return ShowAndSave();
        }
        // True for "Accept", although its number is 0, and false for NEGOTIATE. When
        // BecomeProAthlete gives false, the loop shows the offer once more.
        if (answer) {
            if (co_await BecomeProAthlete(team)) co_return;
        } else if (!co_await NegotiateOffer(team->contractData)) {
            co_return;
        }
    }
}

void AdvanceAthleteContract(const SportTeam& team) {
    if (!team.contractData) return;
    // Called before the years are looked at, so the last year, with 0 left, goes through the
    // payout too.
    HandleProTeamAnnualPayout(team);
    const int years = team.contractData->GetYearsRemaining();
    EventsManager::AddEvent(years == 0 ? fmt::format("My contract with {} runs out this year", team.GetDisplayName())
                                       : fmt::format("I have <b>{}</b> year{} left in my contract with {}", years,
                                                     ZtUtils::AddSIfPluralOrNone(years), team.GetDisplayName()));
}

bool CheckContractExtension() {
    const TeamPtr team = GetPlayerProTeam();
    if (!team || team->playerIsCoach || !IsContractEnded(*team)) return false;
    EventsManager::instance->GetAdvanceBlockerData(AdvanceBlockerType::SPORT_CONTRACT_EXTENSION).Cancel();
    // Not awaited: the caller gets its true while the talks may still be open.
    HandleContractExtensionOffer(team);
    return true;
}

std::shared_ptr<ProSportTeamContract> GenerateContractExtension(const SportTeam& team) {
    ProSportContractVariableValues terms = team.contractData->GetValuesToUse();
    // Taken from the old terms before the lines below overwrite years and total. With 100,000 a
    // year and a drawn raise of 5, the salary is 100,000 * 105 / 100 = 105,000, and over 3 years
    // the total is 315,000. The bonus percentages stay as they were.
    const double salary = Round(terms.CalcAnnualProceeds() * (100 + RandomRangeInclusive(RAISE_PCT)) / 100);
    terms.years = RandomRangeInclusive(GetStaticData(team.sportLeagueType).contractLengthRange);
    terms.totalAmount = salary * terms.years;
    return std::make_shared<ProSportTeamContract>(terms, Life().age, team.GetPlayerPosition(), team.id,
                                                  team.sportLeagueType);
}

Task<> HandleContractExtensionOffer(TeamPtr team) {
    // Needs a contract on the team, since the new terms start from it. CheckContractExtension
    // makes sure of that through IsContractEnded.
    const auto offer = GenerateContractExtension(*team);
    const std::string name = team->GetDisplayName();
    const NegotiationData talks = {
        .contract = offer,
        .additionalInfo = fmt::format("You have been offered a contract extension from {}\n\n<i>Your contract has "
                                      "expired, extend the contract or leave the team behind...</i>",
                                      name),
        .lastOfferWarning =
            "You can make <b>one more offer</b>. If it is refused, you have to leave the team "
            "and lose contact with everybody in it." +
            OnNewLine(LostTournamentLines(*team)),
        .cancelText = "Leave Team",
        .cancelQuestion = YesNoModalData{
            .title = "Leave Team?",
            .description = fmt::format("If you leave the negotiations now you will be removed from {}! {}{}", name,
                                       LOSES_CONTACT, OnNewLine(LeavingLines(*team))),
            .imagePath = "leave_job",
            .yesText = "Leave",
            .noText = "Cancel",
            .isDangerous = true}};
    const Deal deal = co_await Negotiate(talks);
    // The ended contract is still on the team, so the next CheckContractExtension finds it and
    // offers again.
    if (deal == Deal::DROPPED) co_return;

    if (deal == Deal::SIGNED) {
        team->contractData = offer;
        HandleSigningAchievement(*offer);
        TellOfExtension(*team);
    } else {
        // Told before the player is taken off the team, while its season pay can still be read.
        // One who cancelled has already confirmed leaving in cancelQuestion and gets no such news;
        // the flag on the next line tells the two cases apart.
        if (deal == Deal::FELL_THROUGH) TellOfExpiry(*team);
        HandleLeaveSportsTeam(team, deal == Deal::CANCELLED);
    }
    ShowAndSave();
}

}  // namespace SportsUtils
