// One life, and everything of it that is saved. The rules that change it stand in the managers of the areas.
// An area's own records are only named here, so that changing one of them doesn't rebuild the game.
#pragma once
#include "core/death/ObitData.h"
#include "core/diary/EventLogEntry.h"
#include "core/generations/Heirloom.h"
#include "core/stats/Stat.h"
#include "progression/Tier2Type.h"
#include "util/Fields.h"
#include "util/Gender.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

struct Aircraft;
struct AvatarData;
struct BigMatchAward;
struct Boat;
struct BodyData;
struct Car;
struct CEO;
struct Child;
struct Company;
struct CriminalData;
struct FamousPerson;
struct Friend;
struct HeroData;
struct House;
struct Job;
struct LeaderData;
struct MusicGroup;
struct MusicianData;
struct Parent;
struct Partner;
struct PersonStatus;
struct Pet;
struct PlayerGymData;
struct PlayerOtherSkills;
struct PlayerSportsData;
struct ResidenceData;
struct ResidenceHistoryData;
struct Sibling;
struct SocialMediaData;
struct TagData;
struct TuberData;
struct WorldData;
enum class SponsoredSlotType;
enum class Trait;

struct GameData {
    static constexpr int ADULT_AGE = 18;
    template <class T> using List = std::vector<std::shared_ptr<T>>;
    template <class T> using ById = OrderedMap<Guid, std::shared_ptr<T>>;

    // Has an identity and knows the version that made it. GameController::NewGame makes a life of it.
    GameData();
    bool operator==(const GameData& other) const { return id == other.id; }

    // Who it is
    std::string GetFullName(bool bold = false, bool abbreviateFirst = false) const;
    Gender GetGender() const;
    // A ruler's title follows.
    void SetGender(std::string newGender);
    int GetCurrentCountryID() const;
    std::string GetJobTitle() const;
    std::vector<TagData> GetPlayerTags() const;
    bool IsMinor() const { return age < ADULT_AGE; }
    bool InT2Career() const { return currentTier2 && currentTier2 != Tier2Type::NONE; }
    bool HasResidence() const;
    bool HasChildren() const { return !children.empty(); }
    // A living one.
    bool HasPartner() const;

    // To tell this life from its copy in the cloud.
    std::string GetDataSummary() const;
    std::string GetComparisonString() const;

    // Those of the child that the player goes on as, or else drawn anew.
    void InitStats(const Child* child = nullptr);
    void InitBodyData();
    void SetBodyData(const BodyData& body);

    // What an older save lacks is made when it is first asked for.
    BodyData& GetBodyData();
    PlayerOtherSkills& SafeGetOtherSkills();
    OrderedMap<Trait, double>& GetTraits();
    WorldData& GetWorldData();
    PlayerGymData& GetGymData();
    PlayerSportsData& GetSportData();
    List<PersonStatus>& GetPlayerStatuses() { return playerStatuses; }
    std::vector<Tier2Type>& GetEnteredT2List() { return enteredT2List; }

    Guid id;
    std::string version, createdVersion;
    std::string lastModified;  // Whole seconds since 1970.
    int64_t playTimeSeconds = 0;
    bool isBeta = false;

    // The character
    std::string firstName, surrName, gender;
    std::string country, displayCountry;  // They differ for somebody who leads a nation of their own.
    std::string background, avatar;
    std::shared_ptr<AvatarData> avatarData;
    int age = 0;
    bool isDead = false;
    int generationNum = 0;
    bool isGenerations = false;
    int genderPref = 0;  // The Gender of partners.
    bool usedNpcSandbox = false;

    // Stats, body and health. Stats change through StatChange.
    OrderedMap<Stat, int> stats;
    std::shared_ptr<BodyData> bodyData;
    std::shared_ptr<PlayerOtherSkills> playerOtherSkills;
    bool isDepressed = false;
    int yearsDepressed = 0, luck = 0;
    std::vector<std::string> diseases;
    List<PersonStatus> playerStatuses;

    // Death
    std::string deathMsg, fpDeathMsg;  // In the second and in the first person.
    int deathLPGain = 0;
    bool deathWasSuicide = false;
    // The steps of the year that came after it, for a revival. Null while the life goes on, and in an older save.
    std::optional<std::vector<std::string>> yearStepsMissed;
    std::vector<ObitData> obitDataList;
    std::string leaderObitString;
    // These are the life's and not the account's, so that they stay with their save slot.
    int currLPGain = 0;                                   // Life points that are paid out at death.
    int anotherYearsLeft = 0, anotherYearsInitCount = 0;  // The safe years after a revival, and the revivals so far.

    // Life events and the diary
    std::vector<int> seenEventId;
    OrderedMap<int, std::vector<std::string>> seenEventsType;
    int yearsNoEvent = 0;
    bool seenEventThisYear = false;
    std::vector<std::string> eventsTriggered;
    std::string eventLog;  // Years as one text, until they are turned into entries.
    std::vector<EventLogEntry> newEventLog;

    // Education, by the ids of EduUtils.h.
    std::string enrolledEduID;
    OrderedMap<std::string, int> eduHistory;  // Years completed. "3_4" is there too, and stays 0.
    OrderedMap<int, bool> extraClasses;
    bool studyingHarder = false;
    double tuition = 0, classExpenses = 0;

    // Work
    std::shared_ptr<Job> currJob;
    int timeInRole = 0;
    OrderedMap<int, OrderedMap<int, int>> workSpecHistory;  // Years, by specialisation and job level.
    int maxJobLevel = 0, yearPromoCount = 0, jobExp = 0;

    // People
    std::shared_ptr<Parent> parent1, parent2;
    double allowance = 0;
    List<Sibling> siblings, siblingsToSpawn;
    std::shared_ptr<Partner> partner;
    int yearsWithPartner = 0;
    List<Child> children;
    List<Pet> pets;
    List<Friend> friends;
    int yearsWithoutNpcSpendTimeRequest = 0;
    int toldOfLonelinessAt = 0;  // The age.
    bool babyBornThisYear = false;
    int socialEnergyMax = 0, currSocialEnergy = 0;
    int clubbingCount = 0;

    // Free time
    bool joinedGym = false, givingCharity = false;
    std::shared_ptr<PlayerGymData> gymData;
    double charityAmount = 0, totalGivenCharity = 0;
    bool passedDriving = false;
    std::set<std::string> travelled;
    bool canTravel = false;
    bool hasBeenAbroad = false;  // To live or to perform there.
    std::vector<Heirloom> ownedHeirlooms;

    // Money and vehicles. Money changes through MoneyChange.
    double money = 0, netWorth = 0;
    int yearsInDebt = 0;
    int saddenedByPricesAt = -1;  // The age. It happens once a year.
    double gymExpenses = 0, childExpenses = 0, carExpenses = 0, houseExpenses = 0;
    List<Car> ownedCars;
    List<Boat> ownedBoats;
    List<Aircraft> ownedAircraft;

    // Homes
    std::shared_ptr<ResidenceData> residenceData;
    List<ResidenceHistoryData> residenceHistory;
    List<House> ownedHouses, housesToInherit;
    bool ignoreHomelessThisLife = false;
    int homelessDuration = 0, hauntedDuration = 0;

    // Fame
    std::shared_ptr<SocialMediaData> socialMediaData;
    OrderedMap<SponsoredSlotType, Guid> sponsoredSlots;  // The sponsor of each.
    OrderedMap<Tier2Type, ById<FamousPerson>> famousPeople, previousFamousPeople;

    // Special careers
    std::optional<Tier2Type> currentTier2;
    std::vector<Tier2Type> enteredT2List;

    // Chief executive
    std::shared_ptr<CEO> ceoData;
    std::shared_ptr<Company> inheritedCompany;
    List<Company> inheritedCompanies;
    int totalCompanies = 0;

    // Video creator
    std::shared_ptr<TuberData> tuberData;

    // Crime boss
    std::shared_ptr<CriminalData> criminalData;
    int refreshCount = 0;

    // Super hero
    std::shared_ptr<HeroData> heroData;
    std::vector<int> toldVillainScenes;  // The latest last. A new career as a hero goes on with them.

    // Leader
    std::shared_ptr<LeaderData> leaderData, monarchyData;  // The second is the throne that an heir may take.
    std::vector<std::string> previousCountryNames;

    // Music
    std::shared_ptr<MusicianData> musicianData;
    ById<MusicGroup> famousMusicGroups, previousFamousMusicGroups;
    int awardsCeremonyYear = 0;
    bool prodigyBoostUsed = false;

    // Sports
    std::shared_ptr<PlayerSportsData> sportsData;
    List<BigMatchAward> bigMatchAwards;
    std::shared_ptr<WorldData> worldData;

    // Jail
    bool isJailed = false;
    int yearsSentenced = 0, yearsRemaining = 0;
    std::string jailCrime;
    int jailNotoriety = 0;
    OrderedMap<int, int> crimeHistory;  // Convictions, by crime.
    int riotCount = 0, hangoutCount = 0, escapeCount = 0;

    // clang-format off
    FIELDS(id, version, createdVersion, lastModified, playTimeSeconds, isBeta,
           // The character
           firstName, surrName, gender, country, displayCountry, background, avatar, avatarData, age, isDead,
           generationNum, isGenerations, genderPref, usedNpcSandbox,
           // Stats, body and health
           stats, bodyData, playerOtherSkills, isDepressed, yearsDepressed, luck, diseases, playerStatuses,
           // Death
           deathMsg, fpDeathMsg, deathLPGain, deathWasSuicide, yearStepsMissed, obitDataList, leaderObitString,
           currLPGain, anotherYearsLeft, anotherYearsInitCount,
           // Life events and the diary
           seenEventId, seenEventsType, yearsNoEvent, seenEventThisYear, eventsTriggered, eventLog, newEventLog,
           // Education
           enrolledEduID, eduHistory, extraClasses, studyingHarder, tuition, classExpenses,
           // Work
           currJob, timeInRole, workSpecHistory, maxJobLevel, yearPromoCount, jobExp,
           // People
           parent1, parent2, allowance, siblings, siblingsToSpawn, partner, yearsWithPartner, children, pets, friends,
           yearsWithoutNpcSpendTimeRequest, toldOfLonelinessAt, babyBornThisYear, socialEnergyMax, currSocialEnergy,
           clubbingCount,
           // Free time
           joinedGym, givingCharity, gymData, charityAmount, totalGivenCharity, passedDriving, travelled, canTravel,
           hasBeenAbroad, ownedHeirlooms,
           // Money and vehicles
           money, netWorth, yearsInDebt, saddenedByPricesAt, gymExpenses, childExpenses, carExpenses, houseExpenses, ownedCars, ownedBoats,
           ownedAircraft,
           // Homes
           residenceData, residenceHistory, ownedHouses, housesToInherit, ignoreHomelessThisLife, homelessDuration,
           hauntedDuration,
           // Fame
           socialMediaData, sponsoredSlots, famousPeople, previousFamousPeople,
           // Special careers
           currentTier2, enteredT2List,
           // Chief executive
           ceoData, inheritedCompany, inheritedCompanies, totalCompanies,
           // Video creator
           tuberData,
           // Crime boss
           criminalData, refreshCount,
           // Super hero
           heroData, toldVillainScenes,
           // Leader
           leaderData, monarchyData, previousCountryNames,
           // Music
           musicianData, famousMusicGroups, previousFamousMusicGroups, awardsCeremonyYear, prodigyBoostUsed,
           // Sports
           sportsData, bigMatchAwards, worldData,
           // Jail
           isJailed, yearsSentenced, yearsRemaining, jailCrime, jailNotoriety, crimeHistory, riotCount, hangoutCount,
           escapeCount)
    // clang-format on
};

// The life that is being lived: GameController's gameData. Throws when there is none, and on a worker.
GameData& Life();
// False until the first life is made or loaded.
bool HasLife();

// Ties a wait to the life in which it began:
//     const LifeToken life;
//     co_await ...;
//     if (!life.IsCurrent()) co_return;
class LifeToken {
public:
    LifeToken();
    // False once another life was made or loaded, even the same one again. A life that has died is still current.
    bool IsCurrent() const;

private:
    std::weak_ptr<GameData> life;
};
