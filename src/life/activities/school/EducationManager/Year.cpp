// A year of education, and the twelve that everybody spends at school.
#include "core/actions/Telling.h"
#include "life/activities/school/EduPanel.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/school/EducationManager.h"
#include "life/fame/socialmedia/Posts.h"
#include "ui/tabs/TabManager.h"

using namespace EduUtils;

// The schooling is brought up to date first, then the milestones are told, then the year's studies
// are counted. The ages are compared for equality, so each milestone is told in one year only.
void EducationManager::Advance() {
    GameData& life = Life();
    SetSchoolingForAge(life);
    if (life.age == ageElementary && !life.isJailed) {
        EventsManager::AddEvent("I started <b>elementary school</b>. I can now study harder and take extra classes.");
    } else if (life.age == ageHighschool && !life.isJailed) {
        // In jail the start of a school goes unmentioned. The end of high school below is told
        // even there, but without the celebration and the offer.
        EventsManager::AddEvent("I graduated from <b>elementary school</b>.\nI started <b>high school</b>.");
    } else if (life.age == ageUni) {
        EventsManager::AddEvent("I graduated from <b>high school</b>.");
        if (!life.InT2Career() && !life.monarchyData && !life.isJailed) {
            SocialMediaUtils::CreatePostableResultModal(
                "You've finished <b>high school</b>! You throw your graduation hat up with everybody else!", "gradhat",
                {SocialMediaTopic::CELEBRATION, "Graduated",
                 "I've finished <b>high school</b>! I throw my graduation hat up with everybody else!", "gradhat"});
            // Nobody awaits this, so the year goes on while the question is open. The call below
            // finds no enrolment yet, and a major accepted later gets its first year at the next
            // Advance.
            OfferUniversity();
        }
    }
    HandleUniversityAdvance();
    HandleExtraClassAdvance();
    // Studying comes last and judges the happiness that the steps above have left. A student at 2
    // who has just graduated gains 5 and, at 7, stays above the limit of 5.
    HandleStudyAdvance();
}

void EducationManager::UpdateTab() { TabManager::instance->GetPanel<EduPanel>(PanelType::EDUCATION)->UpdateTab(); }

// A child from a save that knew no school takes their seat.
void EducationManager::Reset() { SetSchoolingForAge(Life()); }

// Clears the flags in the life and no more: it neither saves nor refreshes, which is left to the
// caller. The finished years in eduHistory stay. The loop sets keys that are already there, so the
// map doesn't grow.
void EducationManager::DropOutAll() {
    GameData& life = Life();
    life.enrolledEduID.clear();
    for (const int extraClass : ZtUtils::GetKeys(life.extraClasses)) life.extraClasses[extraClass] = false;
    life.studyingHarder = false;
}
