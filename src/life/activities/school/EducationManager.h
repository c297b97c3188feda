// The player's education: school, which follows their age, a major that they choose, and the efforts beside both.
// Each topic has a source file in EducationManager/.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

enum class ExtraClass;

class EducationManager : public BnSingletonManager<EducationManager> {
public:
    void Advance() override;
    void UpdateTab() override;
    // Another life has become the current one.
    void Reset();

    // University

    // For a student, this is a switch.
    Task<> EnrollUniversity(int chosenSpec);
    Task<> SwitchMajor(int chosenSpec);
    Task<> DropOut();
    // Ends the enrolment and every effort, without a word.
    void DropOutAll();

    // Efforts

    Task<> EnrollExtraClass(ExtraClass extraClass);
    Task<> CancelExtraClass(ExtraClass extraClass);
    Task<> StudyHarder();
    void StopStudy();

private:
    Task<> OfferUniversity();
    void HandleUniversityAdvance();
    void HandleExtraClassAdvance();
    void HandleStudyAdvance();
};
