/*
 * Shows one of the player's children and lets the player change its diet and school plan.
 * ChildTab::UpdateTab asks SocialManager for the chosen child, hands it to ChildPanel::UpdateObj,
 * and then refills the picker and the buttons. The chosen index lives in SocialManager, so the
 * picker's callback writes it there and redraws the tab. A new diet or plan goes straight into the
 * child and is saved at once. ShowUpbringing redraws the part that depends on these choices, and
 * needs a child to have been set by UpdateObj.
 */
#include "life/people/children/ChildTab.h"

#include "core/GameData.h"
#include "core/generations/GenerationsHelper.h"
#include "core/texts/Figures.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/Job.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/children/Conception.h"
#include "life/people/love/Partner.h"
#include "save/SaveDataManager.h"
#include "staticdata/EduLevel.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

// The options keep the order of the plans, so a position in the dropdown is also the index into
// the plan list. The callbacks below and the stored dietChoice and eduChoice depend on that.
template <class Plans> std::vector<ui::Option> OptionsOf(const Plans& plans) {
    std::vector<ui::Option> options;
    for (const auto& plan : plans) options.push_back({plan.name});
    return options;
}

std::string Yearly(double amount) { return QuietZero(MoneyDisplayFormat(amount, false, "/yr")); }

// The partner is tested first because the other two conditions dereference it. UpdateTab relies on
// this too when it passes the partner to WhyNoBaby.
bool MayTryForBaby() {
    const GameData& life = Life();
    return life.partner && SocialUtils::MayHaveSex(*life.partner) && life.partner->GetGender() != PlayerBirthRole();
}

}  // namespace

ChildPanel::ChildPanel() {
    actionBtn.onClick = [this] { SocialManager::instance->ShowPersonDetails(child); };
    dietDropdown.Offer(OptionsOf(SocialUtils::dietList));
    dietDropdown.onEnter = [this] {
        // The panel and its callbacks exist before UpdateObj has given it a child.
        if (!child) return;
        child->dietChoice = dietDropdown.Get();
        // The index and the plan itself are both kept: the dropdown is set from dietChoice, while
        // growth and cost read diet. They have to change together.
        child->diet = SocialUtils::dietList.at(child->dietChoice);
        // This also brings the child's cost up to date, so it comes before the save.
        ShowUpbringing();
        SaveDataManager::instance->Save();
    };
    eduDropdown.Offer(OptionsOf(SocialUtils::eduPlanList));
    eduDropdown.onEnter = [this] {
        if (!child) return;
        child->eduChoice = eduDropdown.Get();
        child->eduPlan = SocialUtils::eduPlanList.at(child->eduChoice);
        ShowUpbringing();
        SaveDataManager::instance->Save();
    };
}

// newChild must not be null. UpdateTab calls this only when there is a child to show.
void ChildPanel::UpdateObj(std::shared_ptr<Child> newChild) {
    child = std::move(newChild);
    childAvatarObj.UpdateObj(*child);
    childNameText = child->GetFullName();
    childJobText = child->GetDescDetails1();
    // An adult without a job still gets this line, while a younger child gets it only with a job.
    childJobText.SetActive(!child->isDead && (child->job || child->age >= SocialUtils::ADULT_AGE));
    childEduText = child->edu && !child->edu->achieved_spec.empty() ? child->edu->achieved_spec : "Uneducated";

    std::vector<TagData> tags = child->GetStatusTags();
    // Death is tested first, so a child who moved out and then died is tagged only as dead.
    if (child->isDead) tags.push_back({"Dead"});
    else if (child->movedOut) tags.push_back({"Moved Out"});
    childTagGroup.SetTags(tags);
    childInheritanceText = Lines(
        {GenerationsHelper::GetMaxInheritanceDispString(*child), GenerationsHelper::GetAssetsInheritString(*child)});
    childInheritanceText.SetActive(!child->isDead);

    childHeartMeter = child->closeness;
    childHealthStatItem = child->GetStat(Stat::health);
    childIntelligenceStatItem = child->GetStat(Stat::intelligence);
    childAppearanceStatItem = child->GetStat(Stat::appearance);

    childSalaryText = Yearly(child->job ? child->job->salary : 0);
    childRemitText = Yearly(child->remittance);
    // These two fields are the counterpart of those at the end of ShowUpbringing: a living child
    // shows either its income or its upbringing, and a dead one shows neither.
    for (ui::Field* field : {&childSalaryText, &childRemitText}) field->SetActive(child->movedOut && !child->isDead);
    ShowUpbringing();
}

void ChildPanel::ShowUpbringing() {
    // The cost is worked out again before it is displayed below, since the age, diet or plan may
    // have changed since the last time.
    child->UpdateCost();
    dietDropdown = child->dietChoice;
    eduDropdown = child->eduChoice;
    const bool hasGraduated = child->age >= EduUtils::ageUni;
    // The school can be chosen from ageElementary up to, but not including, ageUni. The text gives
    // the reason for a locked choice: too old reads "Finished", too young names the starting age.
    eduDropdown.SetInteractable(child->age >= EduUtils::ageElementary && !hasGraduated,
                                hasGraduated ? "Finished" : fmt::format("Age {}", EduUtils::ageElementary));
    childCostText = MoneyDisplayNoSign(-child->cost, "/yr");
    childHealthText = fmt::format("+{} closeness/yr", SocialUtils::HEALTHY_CHILD_CLOSENESS);
    for (ui::Field* field :
         std::initializer_list<ui::Field*>{&dietDropdown, &eduDropdown, &childCostText, &childHealthText})
        field->SetActive(child->LivesAtHome());
}

ChildTab::ChildTab() {
    childSelectorDropdown.onEnter = [this] {
        SocialManager::instance->displayedChild = childSelectorDropdown.Get();
        UpdateTab();
    };
    sexBtn.onClick = [] { SocialManager::instance->Sex(Life().partner, true); };
    adoptBtn.onClick = noChildAdoptBtn.onClick = [] { SocialManager::instance->AdoptChild(); };
}

void ChildTab::UpdateTab() {
    SocialManager& social = *SocialManager::instance;
    // GetDisplayedChild also pulls displayedChild back into range, so it has to run before that
    // index is given to the picker below.
    const auto child = social.GetDisplayedChild();
    if (child) childPanel.UpdateObj(child);
    childPanel.SetActive(child != nullptr);
    noChildPanel.SetActive(!child);

    std::vector<ui::Option> children;
    for (const auto& each : Life().children)
        children.push_back({fmt::format("{} (Age {})", each->GetFirstName(), each->age)});
    childSelectorDropdown.SetActive(children.size() > 1);
    childSelectorDropdown.Offer(std::move(children));
    // The index points into the options, so it is set after they have been offered.
    childSelectorDropdown = social.displayedChild;

    const bool mayAdopt = Life().age >= SocialManager::MIN_AGE_TO_ADOPT;
    sexBtn.SetActive(MayTryForBaby());
    if (sexBtn.IsActive()) {
        // An empty text means that nothing stands in the way, and then the button can be pressed.
        const std::string whyNot = WhyNoBaby(*Life().partner);
        sexBtn.SetInteractable(whyNot.empty(), whyNot);
        sexBtn.SetExtraText(CostOfABaby());
    }
    // Beside a child, the adopt button stays hidden until the player is old enough. With no child,
    // the other button is shown at any age but locked until then, with the needed age as the
    // reason.
    adoptBtn.SetActive(child && mayAdopt);
    noChildAdoptBtn.SetActive(!child);
    noChildAdoptBtn.SetInteractable(mayAdopt, fmt::format("Age {}", SocialManager::MIN_AGE_TO_ADOPT));
}
