// The people in the player's life: their years, their news, and all that the player does with them.
// It changes the life and then calls UpdateTab; the screens fill their own fields.
// Each section has a source file of its name, in SocialManager/ or in the folder of its topic.
#pragma once
#include "life/people/SocialUtils.h"
#include "staticdata/EverydayRows.h"
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <optional>

class BaseModal;
class DiaryStory;
struct Partner;
struct Pet;
struct SocialActionButtonData;

enum class NpcLifeEventType { WEDDING, GRADUATION, FUNERAL };
enum class GraveAction { PAY_RESPECT, DESECRATE, LEAVE };

class SocialManager : public BnSingletonManager<SocialManager> {
public:
    // Dialogs keep their people alive, also those who have left the life meanwhile.
    using PersonPtr = std::shared_ptr<Person>;
    using PartnerPtr = std::shared_ptr<Partner>;
    using ChildPtr = std::shared_ptr<Child>;

    static constexpr int maxPartners = 30, maxChildren = 20, infirtileAge = 65;

    // Tab

    // The Social tab, its energy and the open sheet of a person show the life as it is now.
    void UpdateTab() override;
    // Opens the tab at that child.
    void ShowChild(const Child& child);
    // Another life has become the current one.
    void ResetForLife();

    // Year

    // A step or a person that fails is reported, and the rest of the family has its year all the same.
    void Advance() override;
    void ResetSocialEnergy(const std::function<void()>& runAfter = {});
    void HandleNoClosePersonDebuff();
    static int CalcNoClosePersonDebuff();
    void UnsatisfiedBreakupRoll();
    void ParentsAdvance();
    void SiblingAdvance();
    void PetsAdvance();
    void FriendsAdvance();

    // PartnerYear

    void PartnerAdvance();
    // A death on the player's birthday ends that year for everybody else. Where that leaves a young couple a year
    // apart, the partner has their birthday now.
    void KeepCoupleOfAnAge();
    void PartnerEndOfYear();
    // What a partner who finds no work takes on the next birthday, give or take a fifth.
    static double ExpectPartnersKeep(const GameData& life);
    static std::string SatisfactionChangeString(int change);

    // ChildrenYear

    void ChildrenAdvance();
    // On the next birthday, if nothing has changed until then.
    static double ExpectMoneySentHome(const GameData& life);
    // A year of the diet and the school that the player chose.
    void ChildSettingsAdvance(Child& child);
    // Tells the change in the diary, and returns that line.
    static std::string ChangeChildStat(Child& child, Stat stat, int change);
    static std::string ClosenessChangeString(const Child& child, int change);

    // Deaths

    void RollParentDeath(Parent& parent);
    void ParentDeath(Parent& parent);
    void RollPartnerDeath();
    void PartnerDeath();
    // A child, a sibling or a friend.
    void RollPersonDeath(const PersonPtr& entity);
    void PersonDeath(const PersonPtr& entity);
    void RollPetDeath(Pet& pet);
    void PetDeath(Pet& pet);
    static std::string GetYoungDeathReason();

    // Siblings

    void RollForSibling();
    void CheckForSiblingsToSpawn();
    // Without a record, somebody new is born.
    void SpawnSibling(std::shared_ptr<Sibling> existingSiblingData, int age, bool isBiological);
    // The other children of the life that ended, as the heir's brothers and sisters.
    static std::vector<std::shared_ptr<Sibling>> GenerateSiblingsToSpawn(const Child& childToPlayAs,
                                                                         const GameData& gd);
    // Brings in those who are born by the heir's age, and returns the diary's line about them.
    static std::string HandleInitialSiblings(GameData& gd);
    void RemoveSibling(const Sibling& sibling);

    // Encounters

    void RollFriendEncounter(SocialUtils::FriendEncounterType encounterType);
    static std::shared_ptr<Friend> GenerateFriend(int minAge, int maxAge);
    void AddFriend(std::shared_ptr<Friend> newFriend);
    void RemoveFriend(const Person& formerFriend);

    // Invitations

    void RollForNpcWedding();
    void NPCWedding(const PersonPtr& entity);
    void CheckIfInvitedToGraduation(const PersonPtr& entity);
    // `inDiary` has told of the death, and the answer follows it.
    std::shared_ptr<BaseModal> InviteToFuneral(const PersonPtr& entity, const std::string& reason,
                                               const DiaryStory& inDiary);
    void HandleAttendNpcLifeEvent(Person& entity, NpcLifeEventType npcLifeEventType, double cost);
    void HandleDeclineNPCLifeEvent(Person& entity, NpcLifeEventType npcLifeEventType, bool wasBroke);

    // FindLove. Nothing here happens with somebody whom SocialUtils::MayDate refuses.

    // Opens the dating cards.
    void FindLove();
    std::vector<PartnerPtr> GeneratePartnerList();
    static PartnerPtr GeneratePartner(int minAge, int maxAge);
    // In percent.
    double GetMatchChance(const Partner& match) const;
    bool CheckIfMatch(const Partner& match) const;
    // A card was swiped to the right.
    void LikeCandidate(const PartnerPtr& candidate);
    void DateCandidate(const PartnerPtr& candidate);
    void HookUpWith(const PartnerPtr& candidate);

    // Feelings

    void ChangeGenderPref(bool isComingOfAge);
    // The yearly roll for a stranger who catches the player's eye.
    void GenerateLoveEncounter();
    void HandleMatch(const PartnerPtr& newPartner);

    // Dates

    void GenerateDate();
    // Whether it took place.
    bool HandleDateResults(const Date& date);

    // Births. Nothing here happens with somebody whom SocialUtils::MayHaveSex refuses.

    void HandlePartnerSexButton();
    // Without anybody, it is the partner. Who wants a baby isn't asked about protection.
    void Sex(PartnerPtr sexPartner = nullptr, bool wantsBaby = false);
    void SexResult(const Partner& sexPartner);
    // The child joins the family once it has its name.
    void GiveBirthChild(bool usedProtec, const PartnerPtr& partner);
    // A name is the only way out of the dialog.
    static void AskForBabysName(const Child& baby, const std::string& news,
                                std::function<void(const std::string&)> onNamed);

    // Marriage

    // The one place where the partner changes. Null ends the relationship. False, and nothing changes, for somebody
    // whom the player may not date.
    bool SetPartner(PartnerPtr partner);
    // Whether the player and the partner are old enough to get engaged and married.
    static bool MayMarry(const Partner& partner);
    void Propose();
    void Wedding();
    // `choice` is a row of the weddings on offer.
    void HoldWedding(const std::vector<PersonPtr>& guests, int choice, int cost);
    Task<> LeavePartner();
    void UnsatisfiedBreakup();

    // Children

    // Null without children.
    ChildPtr GetDisplayedChild();
    // The living ones, in their order. A young one is under 18.
    static std::vector<ChildPtr> GetAliveChildren();
    static bool HasYoungChild();
    // Drawn from among them. Null without one.
    static ChildPtr GetYoungChild();
    void RenameChild(const ChildPtr& child);
    // Without a child, it is the displayed one.
    void Disown(ChildPtr child, bool showModal = true);
    void ActuallyDisown(ChildPtr child, bool updateTab = true);

    // Adoption

    static constexpr int MIN_AGE_TO_ADOPT = 21;
    // Opens the orphanage.
    void AdoptChild();
    // Asks first.
    Task<> AdoptOrphan(ChildPtr orphan);
    static std::vector<ChildPtr> GenerateChildAdoptionList();

    // Pets

    static bool OldEnoughForPet();
    void AdoptPet();
    static std::vector<std::shared_ptr<Pet>> GeneratePetAdoptionList();
    // The caller saves.
    void AdoptGhostPet(const Ghost& ghost);
    void FeedPet(Guid petId);
    void PlayPet(Guid petId);
    void RenamePet(Guid petId);
    // One that has died is buried.
    void AbandonPet(Guid petId);

    // PersonActions

    // The one way to somebody's sheet. `specialBtns` are the caller's own buttons; `callback` runs when it closes.
    void ShowPersonDetails(const PersonPtr& person);
    void ShowPersonDetails(const PersonPtr& person, const std::vector<SocialActionButtonData>& specialBtns,
                           std::function<void()> callback = {}, bool hideActions = false);
    void HidePersonDetails();
    // What the player can do with that person right now. It is asked again after every action.
    std::vector<SocialActionButtonData> GetPersonActions(const PersonPtr& person,
                                                         const std::vector<SocialActionButtonData>& specialBtns);

    // SpendTime

    void HandleSpendTimeAction(const PersonPtr& person);
    static std::vector<QualityTime> GenQualityTimeDataList(const Person& person);
    void HandleSocialSpendTimeResults(const QualityTime& qualityTime, const PersonPtr& entity, bool playerInitiated);
    // The yearly roll for somebody who asks for the player's time.
    void RollNPCSpendTime();
    void NpcRequestsSpendTime(const PersonPtr& entity);
    void HandleSocialSpendTimeDeclined(const QualityTime& qualityTime, Person& entity, bool forcedBrokeDecline);

    // Gifts

    Task<> HandleGifting(PersonPtr person);
    static std::vector<Gift> GenMiscGiftDataList();
    void BuyGift(const Gift& gift, Person& person);

    // Quarrels

    void HandlePersonArgue(const PersonPtr& person);
    // Asks first. Between two adults it may be a case for the police.
    Task<> HandlePersonAssault(PersonPtr person);
    // Also moves on from the dead.
    void HandleCutTies(const PersonPtr& person);

    // Confession. Nothing happens with somebody whom SocialUtils::MayDate refuses.

    // Asks first.
    Task<> HandlePersonConfess(PersonPtr person);

    // Graves

    void VisitGrave(const PersonPtr& entity);
    void HandleGraveAction(const Person& entity, GraveAction action);

    // Wellbeing

    // For life points.
    void BuySocialEnergyRefill();
    static void ShowCurrentPlayerStatusModal();

    // The place in the life's children of the one whom the tab shows.
    int displayedChild = 0;

    // What the current event offers to do with the partner.
    std::optional<Date> GeneratedDate;
    // The partner says so in a dialog only in the first of the years in a row.
    bool hasShownNotSatisfied = false;

    // For trying things out: `switch` in tools/playtest.
    bool disableRelationshipDeaths = false;
    bool parentsInstaDie = false, partnerInstaDie = false, childInstaDie = false, petInstaDie = false;
    bool alwaysBaby = false, alwaysSex = false, alwaysMatch = false, alwaysSibling = false;
    bool skipSocialEnergyChecks = false, skipNPCSpendTime = false, confessAlwaysSucceeds = false;
    bool alwaysEncounterFriend = false, alwaysFriend = false, alwaysEncounterLove = false;
    bool skipWeddingCheck = false, easyMaxCloseness = false;

private:
    // A sibling's or a friend's. False when they died.
    bool LiveOneYear(const PersonPtr& person);
    // Runs one step of the year, or one person's share of it.
    static void Guarded(const std::function<void()>& step);
};
