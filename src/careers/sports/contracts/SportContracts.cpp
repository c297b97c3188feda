/*
 * Builds the contracts of professional sport and supplies what their negotiation needs: the range
 * of amounts, the texts and the number of chances. The two functions that make a team's offer draw
 * a yearly salary by the team's tier, multiply it by the drawn years and store the contract on the
 * team. A contract keeps its team as a guid and a league rather than a pointer, and GetTeam looks
 * the pair up in the world when a text needs it. The age at which an offer was made decides
 * whether it still stands or is drawn anew.
 */
#include "careers/sports/contracts/SportContracts.h"

#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "life/fame/sponsors/SponsorData.h"
#include "util/ZtUtils.h"

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

// The top one is left for those who negotiate.
constexpr int SALARY_BANDS = 4;

const SponsorData& SponsorOf(const SportTeamSponsorOffer& offer) {
    return *Life().GetWorldData().GetSponsorData(offer.sponsorGuid);
}

}  // namespace

std::shared_ptr<SportTeam> TeamContract::GetTeam() const {
    return Life().GetWorldData().GetSportTeam(sportTeamGuid, sportLeagueType);
}

// Without a team the figures are still given and the lines stay empty.
ContractDetails TeamContract::GetDetails() const {
    ContractDetails details = {.lines = {}, .figures = GenerateStringDataList()};
    if (const auto team = GetTeam())
        details.lines = {{GetCountryStringFromID(team->countryID), GetCountryFlagIconNameByCountryID(team->countryID)},
                         {"Team: " + team->GetDisplayName()}};
    return details;
}

// The base takes just the plain terms out of initValues, so the two bonuses are stored here. Guid
// and league are set in the body because they are members of TeamContract, which has no
// constructor that takes them.
ProSportTeamContract::ProSportTeamContract(ProSportContractVariableValues initValues, int age,
                                           SportPosition initialPosition, Guid teamId, SportLeagueType league)
    : TeamContract(initValues, age),
      winningBonusPct(initValues.winningBonusPct),
      bigWinBonusPct(initValues.bigWinBonusPct),
      initialPosition(initialPosition) {
    sportTeamGuid = teamId;
    sportLeagueType = league;
    negotiationsLeft = NEGOTIATION_CHANCES;
}

// Hides the function of the same name in Contract and doesn't override it. Called through a
// reference to Contract or TeamContract, it gives the terms without the bonuses.
ProSportContractVariableValues ProSportTeamContract::GetValuesToUse() const {
    return {Contract::GetValuesToUse(), winningBonusPct, bigWinBonusPct};
}

// The league's whole range, not the band of the team's tier, so the talks have room above the
// salary that the offer opened with.
DoubleRange ProSportTeamContract::GetAmountRange() const { return GetStaticData(sportLeagueType).annualSalaryRange; }

std::string ProSportTeamContract::GetFellThroughText() const {
    const auto team = GetTeam();
    return team ? team->GetDisplayName() + " no longer wants to negotiate..." : "";
}

ProTeamCoachContract::ProTeamCoachContract(ContractVariableValues initValues, int age, Guid teamId,
                                           SportLeagueType league)
    : TeamContract(initValues, age) {
    sportTeamGuid = teamId;
    sportLeagueType = league;
    negotiationsLeft = Constants::Coach::CONTRACT_NEGOTIATIONS_PER_YEAR;
}

DoubleRange ProTeamCoachContract::GetAmountRange() const { return GetStaticData(sportLeagueType).coachSalaryRange; }

ContractDetails ProTeamCoachContract::GetDetails() const {
    ContractDetails details = TeamContract::GetDetails();
    // Replaces the base's figures: the drawn years would mislead for a contract that doesn't end
    // with them, so the yearly pay is shown instead of a total.
    details.figures = {{"Length", "Permanent"}, {"Salary", MoneyFormat(GetAnnualSalary()) + "/yr"}};
    return details;
}

SportTeamSponsorOffer::SportTeamSponsorOffer(double annualAmount, int age, Guid sponsorId, SportLeagueType league,
                                             int offerTier)
    : PerpetualContract(annualAmount, age),
      sponsorGuid(sponsorId),
      sportLeagueType(league),
      sportTeamOfferTier(offerTier) {
    negotiationsLeft = Constants::Coach::SPORT_TEAM_SPONSOR_CONTRACT_NEGOTIATIONS_PER_YEAR;
}

DoubleRange SportTeamSponsorOffer::GetAmountRange() const {
    return GetSponsorPayoutRange(sportLeagueType, sportTeamOfferTier);
}

ContractDetails SportTeamSponsorOffer::GetDetails() const {
    // Tiers count from 0 and stars from 1: a stored tier of 2 is shown as 3.
    return {.lines = {{GenerateSummary(*this)}},
            .figures = {{"League", GetStaticData(sportLeagueType).name},
                        {"Team Tier", StringWithCount(sportTeamOfferTier + 1, "star")}}};
}

std::string SportTeamSponsorOffer::GetIcon() const { return FameUtils::GetImgPath(SponsorOf(*this)); }

AthleteTradeContract::AthleteTradeContract(double totalAmount, int age, const SportTeam& acquiringTeam)
    : OneTimeContract(totalAmount, age) {
    // Worked out once, from the scout tier that the buying team has now. A later change of tier
    // doesn't alter a contract already made.
    negotiationsLeft = Constants::BASE_MAX_NEGOTIATIONS_PER_YEAR +
                       GetCurrScoutTierData(acquiringTeam).additionalAthleteContractNegotiations;
}

namespace SportsUtils {

void GenerateProSportTeamContract(SportTeam& team) {
    // Keeps the open offer as it is, haggled terms included, instead of drawing new ones in the
    // same year.
    if (HasOpenOffer(team)) return;
    const SportLeagueStaticData& league = GetStaticData(team.sportLeagueType);
    const int years = RandomRangeInclusive(league.contractLengthRange);
    // The tier is the index of the band: tier 0 draws from the first of the four, tier 2 from the
    // third. A salary of 50,000 over 3 years then becomes terms of 150,000 and 3.
    const double salary = Round(RandomRangeInclusive(league.annualSalaryRange.SplitRange(SALARY_BANDS).at(team.tier)));
    const ProSportContractVariableValues terms = {{salary * years, years},
                                                  double(RandomRangeInclusive(league.winGameBonusPctRange)),
                                                  double(RandomRangeInclusive(league.bigWinBonusPctRange))};
    team.contractData =
        std::make_shared<ProSportTeamContract>(terms, Life().age, SportPosition::FLEX, team.id, team.sportLeagueType);
}

void GenerateProTeamCoachContract(SportTeam& team) {
    // Unlike an athlete's offer, this one stands for the year whether signed or not. One made at
    // another age is replaced.
    if (team.proTeamCoachContract && team.proTeamCoachContract->ageGenerated == Life().age) return;
    const double salary =
        Round(RandomRangeInclusive(RangeOfTier(GetStaticData(team.sportLeagueType).coachSalaryRange, team.tier)));
    const int years = RandomRangeInclusive(Constants::Coach::CONTRACT_DURATION_RANGE);
    team.proTeamCoachContract = std::make_shared<ProTeamCoachContract>(ContractVariableValues{salary * years, years},
                                                                       Life().age, team.id, team.sportLeagueType);
}

bool HasOpenOffer(const SportTeam& team) {
    // An unanswered offer lapses with the birthday: made at 24, it is no longer open at 25, and
    // GenerateProSportTeamContract may replace it.
    return team.contractData && !team.contractData->isSigned && team.contractData->ageGenerated == Life().age;
}

// 1 year left still runs, 0 has ended.
bool IsContractEnded(const SportTeam& team) { return team.contractData && team.contractData->GetYearsRemaining() < 1; }

DoubleRange GetSponsorPayoutRange(SportLeagueType league, int teamTier) {
    return RangeOfTier(GetStaticData(league).sponsorPayoutRange, teamTier);
}

std::string GenerateSummary(const SportTeamSponsorOffer& offer) {
    return AppendPossessiveForName(SponsorOf(offer).name) + " team sponsorship offer";
}

}  // namespace SportsUtils
