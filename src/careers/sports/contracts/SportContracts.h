// The four deals of professional sport: an athlete's, a coach's, a team sponsor's, and the purchase of an athlete.
// Each knows what the negotiation (life/assets/contracts/Negotiation.h) should say and offer for it.
#pragma once
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportTypes.h"
#include "life/assets/contracts/Contract.h"
#include "util/Guid.h"

#include <memory>

struct SportTeam;

struct ProSportContractVariableValues : ContractVariableValues {
    double winningBonusPct = 0, bigWinBonusPct = 0;
};

// What the player's two kinds of contract with a team share.
struct TeamContract : Contract {
    using Contract::Contract;

    // Null once its league is no more.
    std::shared_ptr<SportTeam> GetTeam() const;
    ContractDetails GetDetails() const override;

    Guid sportTeamGuid;
    SportLeagueType sportLeagueType = SportLeagueType::NBA;
    DERIVED_FIELDS(Contract, sportTeamGuid, sportLeagueType)
};

struct ProSportTeamContract : TeamContract {
    static constexpr int NEGOTIATION_CHANCES = SportsUtils::Constants::BASE_MAX_NEGOTIATIONS_PER_YEAR;

    ProSportTeamContract() = default;
    ProSportTeamContract(ProSportContractVariableValues initValues, int age, SportPosition initialPosition, Guid teamId,
                         SportLeagueType league);

    ProSportContractVariableValues GetValuesToUse() const;
    DoubleRange GetAmountRange() const override;
    std::string GetFellThroughText() const override;

    double winningBonusPct = 0, bigWinBonusPct = 0;       // Nobody haggles over these.
    SportPosition initialPosition = SportPosition::FLEX;  // In an extension, the one that the player has.
    DERIVED_FIELDS(TeamContract, winningBonusPct, bigWinBonusPct, initialPosition)
};

// It doesn't end when its years have run out.
struct ProTeamCoachContract : TeamContract {
    ProTeamCoachContract() = default;
    ProTeamCoachContract(ContractVariableValues initValues, int age, Guid teamId, SportLeagueType league);

    DoubleRange GetAmountRange() const override;
    ContractDetails GetDetails() const override;

    DERIVED_FIELDS(TeamContract)
};

struct SportTeamSponsorOffer : PerpetualContract {
    SportTeamSponsorOffer() = default;
    SportTeamSponsorOffer(double annualAmount, int age, Guid sponsorId, SportLeagueType league, int offerTier);

    DoubleRange GetAmountRange() const override;
    ContractDetails GetDetails() const override;
    std::string GetIcon() const override;

    Guid sponsorGuid;
    SportLeagueType sportLeagueType = SportLeagueType::NBA;
    int sportTeamOfferTier = 0;  // A team of a lower tier may not take it.
    DERIVED_FIELDS(PerpetualContract, sponsorGuid, sportLeagueType, sportTeamOfferTier)
};

struct AthleteTradeContract : OneTimeContract {
    AthleteTradeContract() = default;
    AthleteTradeContract(double totalAmount, int age, const SportTeam& acquiringTeam);

    DERIVED_FIELDS(OneTimeContract)
};

namespace SportsUtils {

// The team's offer to the player as an athlete. One of this year stands.
void GenerateProSportTeamContract(SportTeam& team);
// The same as its coach.
void GenerateProTeamCoachContract(SportTeam& team);
// The player has passed this year's tryouts and not answered yet.
bool HasOpenOffer(const SportTeam& team);
// False for a team without one.
bool IsContractEnded(const SportTeam& team);

DoubleRange GetSponsorPayoutRange(SportLeagueType league, int teamTier);
// "Swift's team sponsorship offer"
std::string GenerateSummary(const SportTeamSponsorOffer& offer);

}  // namespace SportsUtils
