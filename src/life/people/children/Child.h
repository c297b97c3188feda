// The player's son or daughter. A child grows by its diet, and keeps its body of every year, so that the next
// generation can begin at any age.
#pragma once
#include "life/character/body/BodyData.h"
#include "life/people/Person.h"
#include "life/people/children/Upbringing.h"

#include <optional>

struct Car;
struct House;
struct Parent;
struct Partner;

struct Child : Person {
    static constexpr int INIT_CLOSENESS_MIN = 40;
    static constexpr int INIT_CLOSENESS_MAX = 60;
    static constexpr int CLOSENESS_DECAY_MIN = 30;
    static constexpr int YEARS_TILL_CLOSENESS_DECAY = 5;

    // A biological child takes after the player and the other parent. An adopted one needs no other parent.
    static std::shared_ptr<Child> Create(Gender gender, std::shared_ptr<Parent> otherParent, bool isBiological,
                                         int age);

    Relationship GetRelationship() const override { return Relationship::CHILD; }
    void OnAdvance() override;
    void UpdateHeightAndWeightForAge() override;
    void SaveBodyDataToHistory();
    OrderedMap<int, BodyData>& GetBodyDataHistory() { return bodyDataHistory; }
    // Today's, or that of a year gone by. Null for a year that nobody remembers.
    const BodyData* GetBodyAt(int thatAge) const;
    const Diet& GetDiet();
    const EducationPlan& GetEduPlan();
    // What the diet and the school cost a year. Nothing, for a child who has moved out or died.
    void UpdateCost();
    // Names the school that fits the age, for a child under 18.
    void UpdateEdu();
    Studies GetStudies() const override { return {studyingHigherEdu, studySpec, yearsStudied}; }

    int ChangeCloseness(int closenessChange) override;
    void ResetYearsSinceTimeSpent() { ResetYearsSinceLastTimeSpent(); }
    double GetMaxInheritancePct() const { return closeness; }
    bool LivesAtHome() const { return !isDead && !movedOut; }
    void GenerateUnlockableStats() override;

    std::string GetRelationToPlayer(bool capitalizeResult = false) const override;
    std::string GetSonOrDaughter(bool capitalizeResult = false) const;
    std::string GetBiologicalStatus() const { return isBiological ? "Biological" : "Adopted"; }
    std::vector<TagData> GetStatusTags() const override;

    double cost = 0, remittance = 0;  // Both a year.
    int studySpec = 0;
    bool studyingHigherEdu = false;
    int yearsStudied = 0;
    bool movedOut = false;
    std::string onAdvanceWeightHeightChangeStr;  // Last year's growth, for the life log.
    OrderedMap<int, BodyData> bodyDataHistory;   // By age.
    std::shared_ptr<Partner> parent;
    std::shared_ptr<Parent> realParent;  // None for an adopted child.
    std::optional<Diet> diet;
    std::optional<EducationPlan> eduPlan;
    int dietChoice = 1, eduChoice = 1;
    std::string adoptionDesc;
    // Presents from the player, who has them again when going on as this child.
    std::vector<std::shared_ptr<House>> houses;
    std::vector<std::shared_ptr<Car>> cars;
    std::string toldFeeling, toldUpbringing;  // What the diary last said of them, which it says once.
    DERIVED_FIELDS(Person, cost, remittance, studySpec, studyingHigherEdu, yearsStudied, movedOut,
                   onAdvanceWeightHeightChangeStr, bodyDataHistory, parent, realParent, diet, eduPlan, dietChoice,
                   eduChoice, adoptionDesc, houses, cars, toldFeeling, toldUpbringing)

private:
    void TakeAfter(Parent& otherParent);
};
