/*
 * Builds a child and carries it through its years. Create draws the stats and body of a biological
 * child from the player and the other parent, and growth up to adulthood then follows the diet.
 * The body is stored under the child's age before the yearly step changes it, and GetBodyAt reads
 * it back from there. Diet and school plan get a default the first time they are asked for, so
 * growth and cost code can rely on having one. The cost is a stored figure, so UpdateCost has to
 * run again after a change of age, diet, plan or home.
 */
#include "life/people/children/Child.h"

#include "core/GameData.h"
#include "life/activities/school/EduUtils.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/SocialUtils.h"
#include "life/people/family/Parent.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/EduLevel.h"
#include "ui/Theme.h"
#include "ui/widgets/TagData.h"
#include "util/ZtUtils.h"

namespace {

// What a child has of its parents' mean.
constexpr DoubleRange INHERITED_SHARE = {0.8, 1.2};
constexpr int MAX_STAT = 100;
constexpr int BALANCED_DIET = 1, PUBLIC_SCHOOL = 1;

}  // namespace

std::shared_ptr<Child> Child::Create(Gender gender, std::shared_ptr<Parent> otherParent, bool isBiological, int age) {
    if (isBiological && !otherParent) throw std::invalid_argument("A biological child needs another parent.");
    auto child = std::make_shared<Child>();
    child->Generate(gender, {}, age, age);
    child->isBiological = isBiological;
    if (isBiological) {
        child->SetFirstName(SocialUtils::DrawChildsName(child->gender));
        // TakeAfter reads the other parent through the pointer that the next line moves from, so
        // it has to come first.
        child->TakeAfter(*otherParent);
        child->realParent = std::move(otherParent);
    }
    *child->edu = {};
    child->job = nullptr;
    return child;
}

void Child::TakeAfter(Parent& otherParent) {
    GameData& life = Life();
    for (const Stat stat : {Stat::health, Stat::intelligence, Stat::appearance}) {
        // Parents with 70 and 80 have a mean of 75, so the child's stat is drawn between 60 and
        // 90. Two parents with 100 give a range of 80 to 120, and whatever lands above 100 is cut
        // back to 100.
        const int mean = std::max(0, (life.stats[stat] + otherParent.GetStat(stat)) / 2);
        stats[stat] = std::min(
            MAX_STAT, ZtUtils::RandomRange(ToInt(mean * INHERITED_SHARE.min), ToInt(mean * INHERITED_SHARE.max)));
    }
    // Charisma comes from the player alone, anywhere from 0 up to the player's own. The clamp
    // keeps the upper end of the range from falling below its lower end.
    stats[Stat::charisma] = ZtUtils::RandomRange(0, std::clamp(life.stats[Stat::charisma], 0, MAX_STAT));
    closeness = ZtUtils::RandomRange(INIT_CLOSENESS_MIN, INIT_CLOSENESS_MAX);
    *bodyData = BodyData(GetGender(), life.GetBodyData(), otherParent.GetBodyData());
    AvatarManager::InheritSkin(*this, {life.avatarData, otherParent.avatarData});
}

void Child::OnAdvance() {
    SaveBodyDataToHistory();
    Person::OnAdvance();
}

void Child::UpdateHeightAndWeightForAge() {
    // From ADULT_AGE on the growth text is no longer rewritten and keeps its last value, which is
    // why ChildSettingsAdvance tells it only below that age.
    if (age >= SocialUtils::ADULT_AGE) return Person::UpdateHeightAndWeightForAge();
    BodyData& body = GetBodyData();
    // The body is changed in place by the next two calls, so the old figures must be taken first
    // for the differences in the text.
    const double heightBefore = body.GetHeight(), weightBefore = body.GetWeight();
    body.HandleAnnualHeightChange(age, GetDiet().heightMultiplier);
    body.HandleAnnualWeightChange(age, GetDiet().weightMultiplier);
    onAdvanceWeightHeightChangeStr =
        BodyDataUtils::GetHeightChangeString(body.GetHeight() - heightBefore, GetFirstName()) + "\n" +
        BodyDataUtils::GetWeightChangeString(body.GetWeight() - weightBefore, GetFirstName());
}

void Child::SaveBodyDataToHistory() { bodyDataHistory[age] = GetBodyData(); }

const BodyData* Child::GetBodyAt(int thatAge) const {
    // The current age is answered from the live body, because the history gets its entry for an
    // age only when SaveBodyDataToHistory runs.
    if (thatAge == age) return bodyData.get();
    const auto then = bodyDataHistory.find(thatAge);
    return then == bodyDataHistory.end() ? nullptr : &then->second;
}

const Diet& Child::GetDiet() {
    // The default is stored, not just returned, so later reads and the dropdown agree: dietChoice
    // starts at the same index 1, as eduChoice does for the school plan.
    if (!diet) diet = SocialUtils::dietList[BALANCED_DIET];
    return *diet;
}

const EducationPlan& Child::GetEduPlan() {
    if (!eduPlan) eduPlan = SocialUtils::eduPlanList[PUBLIC_SCHOOL];
    return *eduPlan;
}

void Child::UpdateCost() {
    // With a diet of 1,000 and a plan of 3,000, a child at home costs 4,000 from ageElementary
    // until the year before ageUni, and 1,000 at other ages.
    const bool isAtSchool = age >= EduUtils::ageElementary && age < EduUtils::ageUni;
    cost = LivesAtHome() ? GetDiet().cost + (isAtSchool ? GetEduPlan().cost : 0) : 0;
}

void Child::UpdateEdu() {
    // From ageUni on no branch applies, so the text already there is kept.
    if (age < EduUtils::ageElementary) edu->achieved_spec = "Not In School";
    else if (age < EduUtils::ageHighschool) edu->achieved_spec = "Elementary School";
    else if (age < EduUtils::ageUni) edu->achieved_spec = "High School";
}

int Child::ChangeCloseness(int closenessChange) {
    const int change = Person::ChangeCloseness(closenessChange);
    // The exchange is reached only when closeness is at the limit. It sets the flag and returns
    // its old value, so the achievement is counted once per child even if closeness comes back to
    // the limit later.
    if (closeness == 0 && !std::exchange(reachedMinCloseness, true))
        AchievementManager::UpdateAchievement(AchievementUtils::CHILD_CLOSE_MIN, 1, true);
    if (closeness == MAX_CLOSENESS && !std::exchange(reachedMaxCloseness, true))
        AchievementManager::UpdateAchievement(AchievementUtils::CHILD_CLOSE_MAX, 1, true);
    return change;
}

void Child::GenerateUnlockableStats() { unlockableStats = {{Stat::intelligence, 1}}; }

std::string Child::GetRelationToPlayer(bool capitalizeResult) const { return GetSonOrDaughter(capitalizeResult); }

std::string Child::GetSonOrDaughter(bool capitalizeResult) const {
    return FamilyWord("Son", "Daughter", capitalizeResult);
}

std::vector<TagData> Child::GetStatusTags() const {
    return {
        {.text = GetSonOrDaughter(true), .bkgColor = isBiological ? Colors().biologicalColor : Colors().adoptedColor}};
}
