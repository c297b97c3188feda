/*
 * Fills the Career tab from the life it is given and shows one of two panels, for those with a job
 * and those without. CareerPanel::Update() refreshes only the panel that applies, which is why the
 * employed one can read the current job unchecked. The constructors tie the buttons to
 * CareerManager, and whenever that sets a job it calls Update() again.
 */
#include "life/activities/work/CareerPanel.h"

#include "core/GameData.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/CareerLists.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareerListData.h"
#include "ui/AnimationManager.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

using namespace CareerUtils;
using namespace ZtUtils;

namespace {

// Tests in the same order as DemandPromotion(), so the hint names the obstacle that a click would
// meet first.
std::string PromotionHint(const GameData& life) {
    if (life.currJob->isPartTime) return "Part-time work has no promotions.";
    if (life.yearPromoCount >= MAX_PROMO_PER_YEAR) return "You have already asked this year.";
    if (life.currJob->jobLevel == Job::TOP_LEVEL) return "This is the top of the ladder.";
    if (life.timeInRole < YEARS_BEFORE_PROMOTION)
        return fmt::format("No chance before {} years in the role.", YEARS_BEFORE_PROMOTION);
    return {};
}

// What a yes would make of the salary, and what a no takes.
std::string PromotionTerms(const GameData& life) {
    // Comes before the look at the next salary, since this step leaves the job's own ladder.
    if (CareerManager::CanBecomeCEO()) return "Next: CEO and owner, no salary";
    const Job& job = *life.currJob;
    const size_t next = job.jobLevel + 1;
    // Nothing is promised when there is no next rung: with five salaries, level 4 makes next 5,
    // which is past the end.
    if (job.isPartTime || next >= job.salaries.size()) return {};
    // The cost of a no is left out when the year's request is used up, as asking then costs
    // nothing, and when the chance reaches 100.
    const bool mayBeDenied = life.yearPromoCount < MAX_PROMO_PER_YEAR && GetPromotionChance(life) < 100;
    return fmt::format("Next: {}/yr{}", MoneyFormat(job.salaries[next]),
                       mayBeDenied ? fmt::format(" · a no: {} happiness", DENIED_HAPPINESS) : "");
}

}  // namespace

EmployedPanel::EmployedPanel() {
    // Levels count from 0 but the slider from 1, so the top level fills it and the lowest still
    // shows one rung.
    rank.Offer({.to = Job::TOP_LEVEL + 1});
    glitchIcon = AnimationManager::ceoIconGlitchObj;
    promoteBtn.onClick = [] { CareerManager::instance->DemandPromotion(); };
    employedFindJobBtn.onClick = [] { CareerManager::instance->ShowJobListings(); };
    employedViewCVBtn.onClick = [] { CareerManager::instance->ViewCV(); };
    leaveJobBtn.onClick = [] { CareerManager::instance->LeaveJob(); };
}

void EmployedPanel::Update(const GameData& life) {
    const Job& job = *life.currJob;
    jobPositionText = job.title;
    salaryText = MoneyBalanceFormat(job.salary);
    seniorityText = GetSeniorityName(job.jobLevel);
    rank = job.jobLevel + 1;
    timeInRoleText = StringWithCount(life.timeInRole, "year");
    specText = GetSpecName(GetSpec(job));
    specImage = GetSpecSpriteJobPath(GetSpec(job));
    ptbContainer.SetActive(job.isPartTime);
    promoteBtn.SetExtraText(PromotionTerms(life));

    companyImage = job.company->iconPath;
    companyText = job.company->name;
    ceoText = job.company->ceoName + ", CEO";
    employeeCountTxt = NumbersWithCommas(job.company->employeeCount, "Employees");
    companySizeTxt = job.company->corporateSizeName;
    HandleCEOPromo(life);
}

void EmployedPanel::HandleCEOPromo(const GameData& life) {
    // Somebody promoted to the top this year has used up the request, so the icon waits until
    // Advance() clears the count.
    glitchIcon.SetActive(CareerManager::CanBecomeCEO() && life.yearPromoCount < MAX_PROMO_PER_YEAR);
    // Reads the icon's state set just above, so the two lines can't be swapped. The icon takes the
    // hint's place, or the hint would call this the top of the ladder.
    promoHintText = glitchIcon.IsActive() ? "" : PromotionHint(life);
}

UnemployedPanel::UnemployedPanel() {
    findJobBtn.onClick = [] { CareerManager::instance->ShowJobListings(); };
    viewCVBtn.onClick = [] { CareerManager::instance->ViewCV(); };
    specialCareersBtn.onClick = CareerPanel::ShowSpecialCareersModal;
}

void UnemployedPanel::Update(const GameData& life) {
    statusText = life.GetJobTitle();
    hintText = EduUtils::IsInSchool(life) ? "Free to work part-time" : "Somebody is always hiring";
    int years = 0;
    // Adds up all levels in all fields: three years in one field and two in another make five.
    for (const auto& [spec, yearsByLevel] : life.workSpecHistory) years += GetSpecTotalYears(yearsByLevel);
    experienceText = StringWithCount(years, "year");
    // The button is hidden while its list would be empty.
    specialCareersBtn.SetActive(!ProgressionUtils::GetSpecialCareersDataList().empty());
}

void CareerPanel::Update(const GameData& life) {
    if (life.currJob) employedPanel.Update(life);
    else unemployedPanel.Update(life);
    ToggleEmploymentPanel(life.currJob != nullptr);
}

void CareerPanel::ToggleEmploymentPanel(bool employed) {
    employedPanel.SetActive(employed);
    unemployedPanel.SetActive(!employed);
}

// Needs no panel object, so the button can hold it directly. Each row brings the action that runs
// when it is picked.
void CareerPanel::ShowSpecialCareersModal() {
    ModalManager::instance->CreateNewListModal({
        .titleText = "Special Careers",
        .emptyText = "No Special Careers",
        .dataList = ListOf<SpecialCareerListObj>(ProgressionUtils::GetSpecialCareersDataList()),
        .OnBaseListDataSelected = OnPick<SpecialCareerListData>([](auto career) { career->buttonData.btnAction(); }),
    });
}
