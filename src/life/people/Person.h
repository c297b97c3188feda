// Anybody who is not the player: who they are, what they do, and how close the two of you are.
//
// Persons are held by shared_ptr and made by the Create or From of their kind. The default constructor draws nothing,
// and is for loading. Making a person reads the life, so it belongs to the main thread.
#pragma once
#include "core/stats/Stat.h"
#include "util/Fields.h"
#include "util/Gender.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>
#include <string>
#include <vector>

struct AvatarData;
struct BodyData;
struct DbPlayerData;
struct DisplayTextData;
struct EduLevel;
struct Job;
struct OtherSkills;
struct TagData;
enum class Trait;

enum class Relationship { NONE, PARENT, CHILD, FRIEND, PARTNER, SIBLING };

enum class GiftType { Practical, Expensive, Joke, Food, Meaningful };
std::string_view NameOf(GiftType type);

// Kinds of gift, each with whether the player has found it out.
using GiftMap = OrderedMap<GiftType, bool>;

// The way to a degree.
struct Studies {
    bool areGoingOn = false;
    int major = 0, years = 0;
};

struct Person : std::enable_shared_from_this<Person> {
    static constexpr int MAX_CLOSENESS = 100;
    static constexpr int CLOSE_FRIEND_CLOSENESS = 60;
    static constexpr int YEARS_TILL_CLOSENESS_DECAY = 4;
    static constexpr int CLOSENESS_DECAY_MIN = 0;
    static constexpr int MAX_GIFT_YEARLY = 2;
    static constexpr int MAX_QUALITY_TIME_YEARLY = 2;
    static constexpr int MIN_CLOSENESS_TO_INV_WEDDING = 60;
    static constexpr int NUM_SPEND_TIME_UNLOCK = 2;
    // A year earlier than the player.
    static constexpr int HIGH_SCHOOL_AGE = 13;
    // Whoever studies has a degree by then, and who has none stays without.
    static constexpr int GRADUATE_AGE = 25;
    static constexpr int ANY_COUNTRY_ID = -1;

    // An age drawn from a real range stays within 6 to 65. Without a country, the person lives in the player's.
    static std::shared_ptr<Person> Create(Gender gender, const std::string& country, int minAge, int maxAge,
                                          int countryID = ANY_COUNTRY_ID);
    static std::shared_ptr<Person> Create(Gender gender, int age);

    Person();
    Person(const Person&) = delete;
    virtual ~Person();

    template <class Kind> bool Is() const { return dynamic_cast<const Kind*>(this) != nullptr; }
    virtual Relationship GetRelationship() const { return Relationship::NONE; }

    // One more year. The dead stay as they are.
    virtual void OnAdvance();
    virtual void UpdateHeightAndWeightForAge();
    void ResetYearlyFlags() { yearlyGiftCount = yearlyQualityTimeCount = 0; }

    // Name and gender
    virtual std::string GetFullName(bool bold = false, bool abbreviateFirst = false) const;
    virtual std::string GetFirstName(bool bold = false) const;
    virtual std::string GetSurname(bool bold = false) const;
    virtual void SetFirstName(const std::string& value);
    virtual void SetLastName(const std::string& value);
    void GenerateName();
    void GenerateName(const std::string& personCountry);
    Gender GetGender() const;
    void SetGender(Gender newGender);
    bool IsMale() const;
    std::string HeOrShe(bool capitalize = false) const;
    std::string HimOrHer(bool capitalize = false) const;
    std::string HisOrHer(bool capitalize = false) const;

    // Closeness
    virtual int GetCloseness() const { return closeness; }
    // Returns what really changed, within 0 to 100.
    virtual int ChangeCloseness(int closenessChange);
    virtual std::string GetRelationToPlayer(bool capitalizeResult = false) const;
    virtual std::string GetClosenessDescString(bool capitalize = false) const;
    virtual std::string GetClosenessSuffix() const { return "Closeness"; }
    virtual std::string FormattedClosenessChangeString(int closenessChange) const;
    void ResetYearsSinceLastTimeSpent() { yearsSinceLastSpendTime = 0; }

    // Up to and including 18. What people may do together is decided by SocialUtils::MayDate and its neighbours.
    bool IsMinor() const { return age < 19; }
    bool CanSpendTime() const { return yearlyQualityTimeCount < MAX_QUALITY_TIME_YEARLY; }
    bool CanReceiveGift() const { return yearlyGiftCount < MAX_GIFT_YEARLY; }
    bool CanGetMarried() const { return !isDead && !isMarried && age > 25; }
    bool WouldInvitePlayerToWedding() const { return closeness > MIN_CLOSENESS_TO_INV_WEDDING; }

    // School and work
    virtual void GenerateJobAndEdu();
    // A stranger's schooling is drawn. Who is known goes on with theirs, and keeps what they have at the end of it.
    void HandleEduForAge();
    void HandleJobForAge();
    void CompleteHigherEdu();
    double CalculateJobChance() const;
    virtual Studies GetStudies() const { return {isStudyingHigherEdu, higherEduStudySpec, higherEduYearsStudied}; }
    void GoOnWith(const Studies& studies);
    // At school or at university.
    bool IsStudent() const;

    // What the player can find out
    virtual void GenerateUnlockableStats();
    virtual OrderedMap<Stat, int>& GetUnlockableStats();
    // 0 while the stat is hidden.
    int GetUnlockableStat(Stat stat) const;
    void GenerateGiftLikes();
    void GenerateGiftDislikes();
    GiftMap& GetGiftLikes();
    GiftMap& GetGiftDislikes();
    bool LikesGift(GiftType type) { return GetGiftLikes().contains(type); }
    bool DislikesGift(GiftType type) { return GetGiftDislikes().contains(type); }
    // The entries that are still to be found out.
    static GiftMap GetUnlockedGiftMap(const GiftMap& map);
    // After time spent together: what the player learned, or nothing.
    std::string HandleSpendTimeUnlocks();

    // For cards and dialogs
    virtual std::string ToString() const;
    virtual std::string GetDescDetails1() const;
    virtual std::string GetDescDetails2() const;
    std::string GetGiftLikesString();
    std::string GetGiftDislikesString();
    virtual std::vector<DisplayTextData> GetDisplayTextList();
    std::vector<DisplayTextData> GetPersonInfoTextList();
    virtual std::vector<TagData> GetStatusTags() const;

    // What an older save lacks is made when it is first asked for.
    int GetStat(Stat stat) const;
    BodyData& GetBodyData();
    OtherSkills& SafeGetOtherSkills();
    OrderedMap<Trait, double>& GetTraits();

    Guid id;
    std::shared_ptr<DbPlayerData> name;
    std::shared_ptr<AvatarData> avatarData;
    std::string avatarPath;  // A picture to show instead of the face.
    std::string gender;
    OrderedMap<Stat, int> stats;
    int numInjuries = 0, numDiseases = 0;
    int age = 0;
    int playerAgeDiff = 0;     // How much older than the player one who has died would be today.
    std::shared_ptr<Job> job;  // None: unemployed.
    std::string t2JobTitle;    // A special career or "Retired", shown instead of the job.
    int genderInt = 0;
    std::string genderStr;
    int deathAge = 0;  // 0: not settled. That of an heir's parent is known from the life before.
    double money = 0;
    std::string country, displayCountry;
    int countryID = 0;
    bool hasMatured = false;
    int timesAssaulted = 0;
    bool isBiological = false, isDead = false, isMarried = false, isBFF = false;
    bool reachedMinCloseness = false, reachedMaxCloseness = false, isFriendzoned = false;
    std::shared_ptr<EduLevel> edu;
    bool isStudyingHigherEdu = false;
    int higherEduYearsStudied = 0, higherEduStudySpec = 0;
    int closeness = 0;
    int yearsSinceLastSpendTime = 0, yearlyGiftCount = 0, yearlyQualityTimeCount = 0, totalSpendTimeCount = 0;
    OrderedMap<Stat, int> unlockableStats;  // Not 0: the player sees that stat.
    GiftMap giftLikesMap, giftDislikesMap;
    std::shared_ptr<OtherSkills> otherSkills;
    std::shared_ptr<BodyData> bodyData;
    double fame = 0;
    FIELDS(id, name, avatarData, avatarPath, gender, stats, numInjuries, numDiseases, age, playerAgeDiff, job,
           t2JobTitle, genderInt, genderStr, deathAge, money, country, displayCountry, countryID, hasMatured,
           timesAssaulted, isBiological, isDead, isMarried, isBFF, reachedMinCloseness, reachedMaxCloseness,
           isFriendzoned, edu, isStudyingHigherEdu, higherEduYearsStudied, higherEduStudySpec, closeness,
           yearsSinceLastSpendTime, yearlyGiftCount, yearlyQualityTimeCount, totalSpendTimeCount, unlockableStats,
           giftLikesMap, giftDislikesMap, otherSkills, bodyData, fame)

protected:
    // The steps of a factory. They are no constructors, because they ask the kind how it studies, works and hides.
    void Generate(Gender wanted, const std::string& homeCountry, int minAge, int maxAge,
                  int homeCountryID = ANY_COUNTRY_ID);
    // The same human being in another role: name, face, job, education, skills and body are shared with the source.
    void TakeOver(const Person& source);

    // "Step-Mother", "son"
    std::string FamilyWord(const char* male, const char* female, bool capitalize) const;

private:
    Person& operator=(const Person&) = default;  // For TakeOver alone.
};
