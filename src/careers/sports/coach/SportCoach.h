// Who coaches a team when the player doesn't.
#pragma once
#include "careers/sports/SportTypes.h"
#include "life/people/Person.h"

struct SportCoach : Person {
    static std::shared_ptr<SportCoach> Create(SportType sport, std::string teamName, int tier);

    // In percent. Drawn when it is first asked for.
    int GetMatchHealAmount();
    std::string GetStrictnessString() const;

    // Coaching is their job.
    void GenerateJobAndEdu() override { HandleEduForAge(); }
    std::vector<TagData> GetStatusTags() const override;
    std::vector<DisplayTextData> GetDisplayTextList() override;
    std::string GetDescDetails1() const override;
    std::string GetDescDetails2() const override;
    std::string FormattedClosenessChangeString(int closenessChange) const override;

    SportType sportType = SportType::BASKETBALL;
    std::string teamName;
    int tier = 0;
    int bodyConditionSwapThreshold = 0;  // Who falls below it in a match is taken off.
    int strictnessLevel = 0, healAmount = 0;
    DERIVED_FIELDS(Person, sportType, teamName, tier, bodyConditionSwapThreshold, strictnessLevel, healAmount)
};
