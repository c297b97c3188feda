// The rules that the player's whole social life shares: who may do what with whom, social energy, closeness, and
// finding the people of this life.
#pragma once
#include "core/GameData.h"
#include "life/people/Person.h"
#include "life/people/children/Upbringing.h"
#include "life/people/family/Ghost.h"
#include "util/Ranges.h"

struct Child;
struct Friend;
struct Parent;
struct Sibling;
enum class BodyPartType;

enum class LifeStage { baby, toddler, child, teen, adult };

enum class SocialAction {
    SPEND_TIME,
    GIFT,
    ARGUE,
    FIGHT,
    CONFESS,
    PROPOSE,
    WEDDING,
    CUT_TIES,
    VISIT_GRAVE,
    SEX,
    RENAME_CHILD,
    CLUBBING,
    MUSIC_GROUP_INVITE,
    MUSIC_GROUP_KICK,
    VIEW_MUSICAL_SKILLS
};

struct SocialActionStaticData {
    int energyCost = 0, energyMaxGainMin = 0, energyMaxGainMax = 0;
};

// The two lines that end an action's dialog and its entry in the log.
struct SocialEnergyActionResult {
    SocialEnergyActionResult(int energyUsed, int maxGain);
    std::string Lines() const { return socialEnergyUsedString + "\n" + socialEnergyMaxGainString; }

    std::string socialEnergyUsedString, socialEnergyMaxGainString;
};

namespace SocialUtils {

inline constexpr int ADULT_AGE = GameData::ADULT_AGE;
inline constexpr int MIN_DATING_AGE = 14;
inline constexpr int MAX_SIBLINGS = 10;
inline constexpr int MAX_GIFTS_TO_LOAD = 10;
inline constexpr int MAX_QUALITY_TIME_LOAD = 10;
inline constexpr int MIN_SPEND_TIME_AGE = 6;
inline constexpr int YEARLY_SPEND_TIME_CHANCE_PCT = 3;
inline constexpr int NPC_ASSAULT_JAIL_RATE = 20;
inline constexpr int PARTNER_PROPOSAL_REQ = 80, PROPOSAL_REJECTED_SATISFACTION = -10;
inline constexpr int PARTNER_UNSATISFIED_THRESHOLD = 10;
inline constexpr int SATISFACTION_A_HEART = 10;
inline constexpr int NPC_WEDDING_CHANCE = 50;
inline constexpr double NPC_WEDDING_ATTENDANCE_COST_MIN = 500, NPC_WEDDING_ATTENDANCE_COST_MAX = 5000;
inline constexpr int NPC_WEDDING_DECLINE_PENALTY_MIN = 20, NPC_WEDDING_DECLINE_PENALTY_MAX = 50;
inline constexpr int NPC_WEDDING_ATTEND_GAIN_MIN = 40, NPC_WEDDING_ATTEND_GAIN_MAX = 70;
inline constexpr int NPC_GRAD_DECLINE_PENALTY_MIN = 10, NPC_GRAD_DECLINE_PENALTY_MAX = 30;
inline constexpr int NPC_GRAD_ATTEND_GAIN_MIN = 20, NPC_GRAD_ATTEND_GAIN_MAX = 40;
inline constexpr int SIBLING_FUNERAL_CLOSENESS_THRESHOLD = 60, FRIEND_FUNERAL_CLOSENESS_THRESHOLD = 80;
inline constexpr int FUNERAL_DONATION_MIN = 100, FUNERAL_DONATION_MAX = 200;
inline constexpr int FRIEND_ENCOUNTER_RATE_RANDOM = 10, FRIEND_ENCOUNTER_RATE_CLUB = 80;
inline constexpr int FRIEND_ENCOUNTER_RETALIATE_RATE = 20;
inline constexpr int FRIEND_ACCEPT_RATE = 50;
inline constexpr int FRIEND_CONFESS_SUCCESS_RATE = 70;
inline constexpr int MAX_ADOPTION_PET_GEN = 20, MAX_ADOPTION_CHILD_GEN = 20;
inline constexpr int MOVE_OUT_AGE = 23, MOVE_OUT_YEAR_MIN = 4;
inline constexpr int HEALTHY_CHILD_CLOSENESS = 5;  // A year.
inline constexpr char STR_VISIT_GRAVE[] = "Visit Grave";
inline constexpr int SOCIAL_ENERGY_INIT_MIN = 10, SOCIAL_ENERGY_INIT_MAX = 20;
inline constexpr int SOCIAL_ENERGY_MIN = 0, SOCIAL_ENERGY_MAX = 200;
inline constexpr int CLOSE_PERSON_MIN_CLOSENESS = 60;
inline constexpr int NO_CLOSE_PERSON_DEBUFF_BASE = -1, NO_CLOSE_PERSON_DEBUFF_START_AGE = 21;

enum class FriendEncounterType { RANDOM, CLUB, DARTS, RUN, EAT };

struct FriendEncounterData {
    std::string descString;
    IntRange ageRange;  // Of the person met.
    int friendEncounterRate = 0;
    std::string descForMinors = descString;
};

extern const OrderedMap<FriendEncounterType, FriendEncounterData> friendEncounterStaticDict;  // All but RANDOM.
extern const OrderedMap<SocialAction, SocialActionStaticData> socialActionsDict;
extern const std::vector<Diet> dietList;
extern const std::vector<EducationPlan> eduPlanList;
extern const std::vector<Ghost> staticGhostList;

// Who may do what with whom. These stand inside every operation that leads there, and decide whether its button exists.

// Two adults, or two of the same age from 14 on, who will come of age together.
constexpr bool MayDate(int age, int otherAge) {
    return (age >= ADULT_AGE && otherAge >= ADULT_AGE) || (age == otherAge && age >= MIN_DATING_AGE);
}
// Also for everything that leads to a pregnancy.
constexpr bool MayHaveSex(int age, int otherAge) { return age >= ADULT_AGE && otherAge >= ADULT_AGE; }
// Drink, drugs and clubs, and talk of them.
constexpr bool MayDrinkTogether(int age, int otherAge) { return age >= ADULT_AGE && otherAge >= ADULT_AGE; }
// With a child on either side, a fight is one of words, and nobody is wounded.
constexpr bool MayStrike(int age, int otherAge) { return age >= ADULT_AGE && otherAge >= ADULT_AGE; }
// The same for the player and a living person. Family is never a date or a lover.
bool MayDate(const Person& person);
bool MayHaveSex(const Person& person);
bool MayDrinkTogether(const Person& person);
bool MayStrike(const Person& person);
// Time, gifts, quarrels and invitations. A child has them with family and with other children, and keeps the friends
// who come of age a little earlier.
bool MayBeAlone(const Person& person);
// Whether one of the two looks after the other at water, at night and far from home.
bool HasGrownUpOfFamily(const Person& person);

// By the kind of person alone: MayDate has the last word.
bool CanConfess(const Person* person);
bool CanCutTies(const Person* person);
// From when the player may part for ever with somebody who lives.
int AgeToPartFrom(const Person& person);
bool CheckPlayerInvitedFuneral(const Person* entity);
bool IsUnderAgeForEntityAction(const Person* entity);

// Social energy
void InitSocialEnergy(GameData& gameData);
// Whether the player has that much.
bool CheckSocialEnergy(int socialEnergyRequired, bool showNoEnergyModal = true);
SocialEnergyActionResult HandleSocialEnergyForAction(SocialAction action);
void UseSocialEnergy(int amount);
// Returns what the maximum really gained.
int IncreaseSocialEnergyMax(int min, int max);
int CalcSocialEventEnergyCost(int costPerPerson, int peopleCount, int maxSocialEnergyUsage);
std::string GetSocialEnergyChangeString(int amountUsed);
std::string GetSocialEnergyMaxChangeString(int amount);
// A trip with guests. Returns what the maximum really gained.
int HandleUseVehicleSocialEnergy(int energyUsed);

// Closeness
void HandleClosenessDecay(Person& person);
int SpendTimeClosenessGain();
std::string GetClosenessChangeString(int change, const Person& entity);
// The line tells what came to whoever it brought the most.
std::string ChangeClosenessAndGetChangeString(const std::vector<std::shared_ptr<Person>>& personList, int change,
                                              const std::string& label = "Group Closeness");

// Words
LifeStage GetLifeStage(int age);
std::string BoyOrGirl(Gender gender, bool capitalizeResult = false);
// A given name for a child of this family, which nobody living in it has.
std::string DrawChildsName(const std::string& gender);
std::string GetAssaultFlavour(const std::string& hisOrHer);
std::string GetAssaultFlavour(const std::string& hisOrHer, BodyPartType bodyPartType);
// "parents", "mother", "dead parents"
std::string GetParentsString();
// Who looks after a player under 18: "mother", or the "aunt" of one who has lost both parents.
std::string GetGuardianString();
// What a lost one was: nobody mourns a "contact", however long ago they last met.
std::string GetLostRelation(const Person& person);
// What the player chats or argues about with that person: fit for both their ages, its tokens still to be replaced.
std::string GetEncounterChatFlavour(const Person& person);
std::string GetArgueFlavour(const Person& person);

// The people of this life. Where there is nobody, the answer is null or an empty list.
inline bool PersonNullOrDead(const Person* person) { return !person || person->isDead; }
template <class Kind> bool PersonNullOrDead(const std::shared_ptr<Kind>& person) { return !person || person->isDead; }
template <class Kind> std::vector<std::shared_ptr<Kind>> GetAliveFromNPCList(std::vector<std::shared_ptr<Kind>> list) {
    std::erase_if(list, PersonNullOrDead<Kind>);
    return list;
}
bool HasAliveParent();
bool IsBothParentsDead();
bool HasAliveFriend();
bool HasAliveSibling();
std::vector<std::shared_ptr<Parent>> GetAliveParents();
std::vector<std::shared_ptr<Child>> GetDependentChildren();
std::shared_ptr<Parent> GetParent(Guid id);
std::shared_ptr<Parent> GetRandomParent(bool getAlive = true);
std::shared_ptr<Friend> GetRandomFriend(bool getAlive = true);
std::shared_ptr<Sibling> GetRandomSibling(bool getAlive = true);
std::shared_ptr<Person> GetPersonByRelationship(Relationship relationship, Guid guid);
// Who can be invited: partner, parents, siblings, friends. `closeOnly` holds for the last two.
std::vector<std::shared_ptr<Person>> GetSocialEntitiesDataList(int minAge, bool includeParents, bool includeSiblings,
                                                               bool includeFriends, bool includePartner,
                                                               bool closeOnly);

}  // namespace SocialUtils
