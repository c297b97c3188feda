/*
 * Draws the School tab from the current life and hands what the player presses to
 * EducationManager, without changing the life itself. Each page's Update reads the life afresh, so
 * it has to run again after a change. The age locks are updated first, because they decide whether
 * the lists under them are shown. Cards of schools and majors are filled from a list of ids, while
 * the rows of extra classes are made once and then only refreshed.
 */
#include "life/activities/school/EduPanel.h"

#include "core/GameData.h"
#include "core/actions/MoneyChange.h"
#include "life/activities/hobbies/HobbyUtils.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/school/ExtraClass.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

using namespace EduUtils;

namespace {

std::string YearsText(const GameData& life, const std::string& eduID) {
    return fmt::format("{}/{} years", GetYearsCompleted(life, eduID), GetYearsToComplete(eduID));
}

// The one that is being studied, those that are finished, and then the rest.
std::vector<std::string> MajorsInOrder(const GameData& life) {
    std::vector<std::string> majors;
    for (int spec = 0; spec < NUM_MAJORS; spec++) majors.push_back(GetEduID(spec));
    // False sorts before true, so the current major comes first, then the finished ones, then the
    // rest, and a stable sort keeps their numbers in order within each group. Studying 3_2 with
    // 3_1 finished gives 3_2, 3_1, 3_0, 3_3.
    std::ranges::stable_sort(majors, {}, [&](const std::string& eduID) {
        return std::pair(eduID != life.enrolledEduID, !HasCompleted(life, eduID));
    });
    return majors;
}

}  // namespace

void EduCardObj::UpdateObj(const std::string& eduID) {
    const GameData& life = Life();
    // A finished stage is never current, even if its id is still enrolled. So exactly one of the
    // completed text, the drop button and the enroll button is shown.
    const bool isComplete = HasCompleted(life, eduID), isCurrent = !isComplete && life.enrolledEduID == eduID;
    icon = GetStageIcon(eduID);
    nameText = GetStageName(eduID);
    yearsText = YearsText(life, eduID);
    // The end of the slider is set before its value, since stages differ in length.
    years.Offer({.to = double(GetYearsToComplete(eduID))});
    years = GetYearsCompleted(life, eduID);

    completedText.SetActive(isComplete);
    dropBtn.SetActive(isCurrent);
    dropBtn.onClick = [] { EducationManager::instance->DropOut(); };
    enrollBtn.SetActive(!isComplete && !isCurrent);
    statusText = isCurrent ? "In Progress" : "";
    if (!IsMajor(eduID)) {
        // Schools are entered by age and not by a press, so the button only tells the age. The
        // return also keeps school ids away from the code below, which reads a major's number from
        // the id.
        enrollBtn.SetInteractable(false, fmt::format("Age {}", eduID == ELEMENTARY_ID ? ageElementary : ageHighschool));
        return;
    }
    const int spec = GetSpecByEduID(eduID);
    enrollBtn = IsAtUniversity(life) ? "Switch" : "Enroll";
    // The number is captured by value, because the press comes long after this method has
    // returned.
    enrollBtn.onClick = [spec] { EducationManager::instance->EnrollUniversity(spec); };
    // The price takes the place of the status only on majors that can be chosen, so "In Progress"
    // survives on the current one.
    if (enrollBtn.IsActive()) statusText = ZtUtils::MoneyFormat(GetTuitionFor(life, spec)) + "/yr";
}

EduStudiesPage::EduStudiesPage() : universityLock(ageUni) {
    // Happiness is stored as a loss from -14 to -5, so its ends are swapped and negated to read "5
    // to 14".
    studyHarderText =
        fmt::format("Takes {} to {} happiness a year and gives {} to {} intelligence", -STUDY_HAPPINESS.max,
                    -STUDY_HAPPINESS.min, STUDY_INTELLIGENCE.min, STUDY_INTELLIGENCE.max);
    // The handler keeps a pointer to this page, so the page must not be moved or copied away once
    // it is built.
    studyHarderToggle.onEnter = [this] {
        if (studyHarderToggle.Get()) EducationManager::instance->StudyHarder();
        else EducationManager::instance->StopStudy();
    };
}

void EduStudiesPage::Update() {
    const GameData& life = Life();
    studyText = GetStudyString(life);
    placeText = IsAtUniversity(life) ? fmt::format("Tuition {}/yr", ZtUtils::MoneyFormat(life.tuition)) : "";
    if (IsInSchool(life)) {
        progressLabel = "Completed";
        progressText = YearsText(life, life.enrolledEduID);
    } else if (life.age < ageElementary) {
        progressLabel = "School begins at";
        progressText = fmt::format("Age {}", ageElementary);
    } else {
        int degrees = 0;
        // Each degree adds true as 1, so two finished majors read "2 of 4".
        for (int spec = 0; spec < NUM_MAJORS; spec++) degrees += HasDegree(life, spec);
        progressLabel = "Degrees";
        progressText = fmt::format("{} of {}", degrees, NUM_MAJORS);
    }
    // Set from the life on every update, so it shows what is stored and not the last press.
    studyHarderToggle = life.studyingHarder;
    studyHarderToggle.SetInteractable(life.age >= ageElementary, fmt::format("Age {}", ageElementary));

    universityLock.UpdateTab(life.age);
    majors.SetActive(!universityLock.IsActive());
    // Under the lock the list gets no entries, so no cards are built that nobody can see.
    majors.Show<EduCardObj>(majors.IsActive() ? MajorsInOrder(life) : std::vector<std::string>());
    schools.Show<EduCardObj>(std::vector<std::string>{ELEMENTARY_ID, HIGH_SCHOOL_ID});
}

EduClassesPage::EduClassesPage() : classesLock(ageElementary) {}

void EduClassesPage::Update() {
    classesLock.UpdateTab(Life().age);
    extraClassObjList.SetActive(!classesLock.IsActive());
    const double joined = HobbyUtils::GetSubscriptionCosts(Life());
    for (const auto& [type, data] : extraClassStaticDict) {
        // A row is added only when the list is exactly as long as the class's number. This needs
        // the classes to run from 0 without gaps, and then later updates find each row at its own
        // index and add none.
        if (extraClassObjList.Count() == int(type)) {
            const auto row = std::make_shared<SubscriptionToggle>();
            row->statGainContainer.SetStatGainObjects(GetIconNamesForExtraClass(type));
            row->gainsText = GetStatChangeStringForExtraClass(type);
            // The type is copied into the handler, which outlives this loop.
            row->onSwitchedOn = [type = type] { EducationManager::instance->EnrollExtraClass(type); };
            row->onSwitchedOff = [type = type] { EducationManager::instance->CancelExtraClass(type); };
            extraClassObjList.Add(row);
        }
        const bool isOn = TakesClass(Life(), type);
        // A class that is on is already part of the joined costs and adds nothing. With 2,000 in
        // subscriptions, a new class at 500 asks for 2,500, a running one for 2,000.
        extraClassObjList.At<SubscriptionToggle>(int(type)).UpdateObj(
            data, isOn, MoneyChange::HasEnoughMoney(joined + (isOn ? 0 : data.cost)));
    }
}

EduPanel::EduPanel() {
    Configure({{"Studies", [this] { studiesPage.Update(); }, &studiesPage},
               {"Extra Classes", [this] { classesPage.Update(); }, &classesPage}});
}
