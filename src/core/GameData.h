// One life, and everything of it that is saved. The rules that change it stand in the managers of the areas.
// An area's own records are only named here, so that changing one of them doesn't rebuild the game.
#pragma once
#include "core/EventLogEntry.h"
#include "core/Heirloom.h"
#include "core/ObitData.h"
#include "core/Stat.h"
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

struct AvatarData;
struct BodyData;
struct Child;
struct Friend;
struct Job;
struct Parent;
struct Partner;
struct PersonStatus;
struct Pet;
struct PlayerOtherSkills;
struct ResidenceData;
struct Sibling;
struct TagData;
struct WorldData;
enum class Trait;

struct GameData {
    static constexpr int ADULT_AGE = 18;
    template <class T> using List = std::vector<std::shared_ptr<T>>;

    // Has an identity and knows the version that made it. GameController::NewGame makes a life of it.
    GameData();
    bool operator==(const GameData& other) const { return id == other.id; }

    // Who it is
    std::string GetFullName(bool bold = false, bool abbreviateFirst = false) const;
    Gender GetGender() const;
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

    // Education. The levels are "1", "2" and the majors "3_0" to "3_4".
    std::string enrolledEduID;
    OrderedMap<std::string, int> eduHistory;  // Years completed.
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
    bool babyBornThisYear = false;
    int socialEnergyMax = 0, currSocialEnergy = 0;
    int clubbingCount = 0;

    // Money and possessions. Money changes through MoneyChange.
    double money = 0, netWorth = 0;
    double gymExpenses = 0, childExpenses = 0, carExpenses = 0, houseExpenses = 0;
    bool joinedGym = false, givingCharity = false;
    double charityAmount = 0, totalGivenCharity = 0;
    bool passedDriving = false;
    std::set<std::string> travelled;
    bool canTravel = false;
    std::vector<Heirloom> ownedHeirlooms;
    std::shared_ptr<ResidenceData> residenceData;
    bool ignoreHomelessThisLife = false;
    int homelessDuration = 0, hauntedDuration = 0;
    // With assets: ownedHouses, ownedCars, ownedBoats, ownedAircraft, housesToInherit and residenceHistory.
    // With activities: gymData.

    // Special careers
    std::optional<Tier2Type> currentTier2;
    std::vector<Tier2Type> enteredT2List;
    int totalCompanies = 0, refreshCount = 0;
    std::vector<std::string> previousCountryNames;
    int awardsCeremonyYear = 0;
    bool prodigyBoostUsed = false;
    std::shared_ptr<WorldData> worldData;
    // With special careers: ceoData, the inherited companies, heroData, criminalData and tuberData.
    // With leader: leaderData and monarchyData.
    // With music: musicianData and the famous groups.
    // With sports: sportsData and bigMatchAwards.
    // With fame: socialMediaData, sponsoredSlots and the famous people.

    // Jail
    bool isJailed = false;
    int yearsSentenced = 0, yearsRemaining = 0;
    std::string jailCrime;
    int jailNotoriety = 0;
    OrderedMap<int, int> crimeHistory;  // Convictions, by crime.
    int riotCount = 0, hangoutCount = 0, escapeCount = 0;

    FIELDS(id, version, createdVersion, lastModified, playTimeSeconds, isBeta, firstName, surrName, gender, country,
           displayCountry, background, avatar, avatarData, age, isDead, generationNum, isGenerations, genderPref,
           usedNpcSandbox, stats, bodyData, playerOtherSkills, isDepressed, yearsDepressed, luck, diseases,
           playerStatuses, deathMsg, fpDeathMsg, deathLPGain, deathWasSuicide, obitDataList, leaderObitString,
           currLPGain, anotherYearsLeft, anotherYearsInitCount, seenEventId, seenEventsType, yearsNoEvent,
           seenEventThisYear, eventsTriggered, eventLog, newEventLog, enrolledEduID, eduHistory, extraClasses,
           studyingHarder, tuition, classExpenses, currJob, timeInRole, workSpecHistory, maxJobLevel, yearPromoCount,
           jobExp, parent1, parent2, allowance, siblings, siblingsToSpawn, partner, yearsWithPartner, children, pets,
           friends, yearsWithoutNpcSpendTimeRequest, babyBornThisYear, socialEnergyMax, currSocialEnergy, clubbingCount,
           money, netWorth, gymExpenses, childExpenses, carExpenses, houseExpenses, joinedGym, givingCharity,
           charityAmount, totalGivenCharity, passedDriving, travelled, canTravel, ownedHeirlooms, residenceData,
           ignoreHomelessThisLife, homelessDuration, hauntedDuration, currentTier2, enteredT2List, totalCompanies,
           refreshCount, previousCountryNames, awardsCeremonyYear, prodigyBoostUsed, worldData, isJailed,
           yearsSentenced, yearsRemaining, jailCrime, jailNotoriety, crimeHistory, riotCount, hangoutCount, escapeCount)
};

// The life that is being lived: GameController's gameData. Throws when there is none.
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
