// Whom the player dates or has married, and who is offered on the dating cards. A partner's closeness is their
// satisfaction with the relationship.
#pragma once
#include "life/people/Person.h"

struct Partner : Person {
    static constexpr int MAX_SATISFACTION = 100;
    static constexpr int MIN_SATISFACTION = 0;
    enum Status { DATING, ENGAGED, MARRIED };

    static std::shared_ptr<Partner> Create(Gender gender, const std::string& country, int minAge, int maxAge);
    static std::shared_ptr<Partner> From(const Person& person);
    // Somebody who returned the player's feelings, and so starts out well satisfied.
    static std::shared_ptr<Partner> FromFriend(const Person& person);

    Relationship GetRelationship() const override { return Relationship::PARTNER; }
    void OnAdvance() override;
    void GenerateJobAndEdu() override;
    Studies GetStudies() const override { return {studyingHigherEdu, studySpec, yearsStudied}; }

    int GetCloseness() const override { return satisfaction; }
    int ChangeCloseness(int changeAmount) override { return ChangeSatisfaction(changeAmount); }
    int ChangeSatisfaction(int changeAmount);
    std::string GetClosenessSuffix() const override { return "Satisfaction"; }
    std::string GetRelationToPlayer(bool capitalizeResult = false) const override;
    std::string GetPartnerRelation(bool capitalizeResult = false) const;

    bool AtDateLimit() const { return dateCount >= dateLimit; }
    void ResetDateLimit() { dateCount = 0; }
    void GenerateZedevuInfo();
    // The one stat that nobody has before they become a partner.
    void DrawSanity();

    // Five stats in the order in which a growing satisfaction reveals them, appearance first.
    void GenerateUnlockableStats() override;
    OrderedMap<Stat, int>& GetUnlockableStats() override;
    static constexpr int SatisfactionToReveal(int place) { return 20 * place; }
    // Shows and hides them by the satisfaction as it is now.
    void RevealStats();

    int satisfaction = 0;
    int relationshipStatus = DATING;
    int breakupStrikes = 0;
    bool isEngaged = false;
    std::string zedevuDesc;  // The text of the dating profile.
    int dateLimit = 3, dateCount = 0, sexCount = 0;
    bool studyingHigherEdu = false;
    double netWorth = 0;
    int studySpec = 0, yearsStudied = 0;
    bool wasFriend = false;
    DERIVED_FIELDS(Person, satisfaction, relationshipStatus, breakupStrikes, isEngaged, zedevuDesc, dateLimit,
                   dateCount, sexCount, studyingHigherEdu, netWorth, studySpec, yearsStudied, wasFriend)
};
