// The world of sport around one life. It goes on with or without the player, and an heir gets a new one.
// It stays empty until somebody asks for a league or a sponsor. Its rules are in careers/sports.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>
#include <vector>

struct AthleteTradeContract;
struct BigMatchData;
struct BigMatchQualificationTracker;
struct LeagueBigMatchQualificationTracker;
struct NationalBigMatchQualificationTracker;
struct SponsorData;
struct SportLeague;
struct SportTeam;
struct SportTeamSponsorOffer;
enum class BigMatchType;
enum class SponsorType;
enum class SportLeagueType;
enum class SportType;

struct WorldData {
    template <class Key, class Record> using Shelf = OrderedMap<Key, std::shared_ptr<Record>>;
    using OffersByTier = OrderedMap<int, std::vector<std::shared_ptr<SportTeamSponsorOffer>>>;

    // Null until it is made.
    SportLeague* FindLeague(SportLeagueType type) const;
    std::vector<SportLeague*> GetAllLeaguesForSportType(SportType sport) const;
    // Of all leagues, without the player's.
    std::vector<std::shared_ptr<SportTeam>> GetAllWorldTeams() const;
    // In its league, or with the player. Null for a team that is no more.
    std::shared_ptr<SportTeam> GetSportTeam(Guid id, SportLeagueType league) const;
    // They are made anew when they are next needed.
    void ResetAmateurSportLeagues();
    // The map of an older save. Null for a sport without teams.
    Shelf<Guid, SportTeam>* GetSportTeamsForSport(SportType sport);

    OrderedMap<BigMatchType, int>& GetBigMatchTrackers() { return bigMatchTrackers; }
    // Every cycle begins anew.
    void ResetBigMatchTrackers();
    // Made when it is first asked for, of the kind that the big match has. The other two throw for the wrong kind.
    BigMatchQualificationTracker& GetBigMatchQualificationTracker(BigMatchType type);
    LeagueBigMatchQualificationTracker& GetLeagueBigMatchQualificationTracker(BigMatchType type);
    NationalBigMatchQualificationTracker& GetNationalBigMatchQualificationTracker(BigMatchType type);

    OrderedMap<BigMatchType, int>& GetBigMatchNumberCounters() { return bigMatchNumberCounters; }
    // Drawn when it is first asked for.
    int GetBigMatchNumberCounter(BigMatchType type);
    void IncrementBigMatchNumberCounter(BigMatchType type);

    Shelf<Guid, SponsorData>& GetAllSponsors() { return allSponsors; }
    std::vector<std::shared_ptr<SponsorData>> GetAllSponsorsOfType(SponsorType type) const;
    // Throws for an id that no sponsor has.
    const std::shared_ptr<SponsorData>& GetSponsorData(Guid id) const { return allSponsors.at(id); }
    void ClearSportTeamSponsorOffers() { sportTeamSponsorOffers.clear(); }

    Shelf<SportLeagueType, SportLeague> sportLeagues;
    Shelf<Guid, SportTeam> basketballTeams, soccerTeams;  // Of saves from before the leagues.

    OrderedMap<BigMatchType, int> bigMatchTrackers;        // The years that have passed of each one's cycle.
    OrderedMap<BigMatchType, int> bigMatchNumberCounters;  // The edition that is shown with its name.
    Shelf<BigMatchType, BigMatchQualificationTracker> bigMatchQualificationTrackers;
    Shelf<BigMatchType, BigMatchData> ongoingBigMatches;  // Qualified for, running, or ended this year.

    Shelf<Guid, SponsorData> allSponsors;  // Empty until FameManager::GenerateAllSponsors.
    OrderedMap<SportLeagueType, OffersByTier> sportTeamSponsorOffers;
    Shelf<Guid, AthleteTradeContract> athleteTradeContracts;  // By athlete.
    FIELDS(sportLeagues, basketballTeams, soccerTeams, bigMatchTrackers, bigMatchNumberCounters,
           bigMatchQualificationTrackers, ongoingBigMatches, allSponsors, sportTeamSponsorOffers, athleteTradeContracts)
};
