// Applying for a major, changing it, giving it up and finishing it.
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "core/texts/HealthRisk.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/school/EducationManager.h"
#include "life/fame/socialmedia/Posts.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/DropdownModal.h"
#include "ui/tabs/TabManager.h"

using namespace EduUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr char UNIVERSITY[] = "the local university";
// The rejection is kept as a negative change, ready for ChangeHappiness. ApplyButton turns the
// sign round, since it states the size of the risk.
constexpr int ACCEPTED_HAPPINESS = 5, REJECTED_HAPPINESS = -5, GRADUATED_HAPPINESS = 5;
// By major.
const std::array<std::string, NUM_MAJORS> GRADUATE_ACHIEVEMENTS = {
    AchievementUtils::GRAD_ART, AchievementUtils::GRAD_BSNS, AchievementUtils::GRAD_SCI, AchievementUtils::GRAD_ENG};

std::string PerYear(double tuition) { return BoldText(MoneyFormat(tuition) + "/yr"); }

// Beneath the question whether to study, which ends with what pays for it.
std::string PriceOfStudies(double tuition, const std::string& price) {
    // The hint is for somebody with no job, no tier 2 career and less money than the whole major
    // costs. If a major took 4 years at 10,000 a year, 39,999 in hand would bring the hint and
    // 40,000 would not.
    const bool needsJob = !Life().currJob && !Life().InT2Career() && Life().money < YEARS_OF_A_MAJOR * tuition;
    // Above the ordinary tuition a job is only said to help. OfferUniversity passes TUITION_COST
    // itself, so its hint is the second one.
    const char* hint =
        tuition > TUITION_COST ? " A part-time job helps to pay for it." : " A part-time job pays for it.";
    return (needsJob ? hint : "") + OnNewLine(StatChangeFormat("Tuition", price)) + MoneyAtHand();
}

// Whoever is sure to get in risks nothing.
BasicModalButtonData ApplyButton(const std::string& text) {
    // The chance is in percent. From 100 on, the button carries no warning.
    const bool mayBeRejected = GetAcceptanceChance(Life()) < 100;
    return {.text = text, .extraText = mayBeRejected ? HappinessRisk(-REJECTED_HAPPINESS) : ""};
}

// Makes the roll, changes the life and tells the result. It checks neither CanStudy nor an
// enrolment that is already there, and it doesn't save: both callers check first and call
// ShowAndSave afterwards.
void Apply(int spec, const std::string& cheer) {
    GameData& life = Life();
    const std::string name = GetSpecName(spec);
    if (!HandleRoll(GetAcceptanceChance(life))) {
        // A rejection touches neither the tuition nor the enrolment, so the player can apply
        // again. The happiness changes before the message is put together, because StatLine in it
        // comes after the change.
        ChangeHappiness(REJECTED_HAPPINESS);
        Modals().CreateGenericConfirmModal("Rejected",
                                           fmt::format("Your application has been rejected by {} for specializing in "
                                                       "<b>{}</b>.\n\n<i>(<b>Study harder</b> and try again!)</i>\n{}",
                                                       UNIVERSITY, name, StatLine()),
                                           "dropout");
        Conclude(
            fmt::format("I applied to {} for <b>{}</b> but was rejected. I was told to <b>study harder</b> and "
                        "try again.",
                        UNIVERSITY, name));
        return;
    }
    // Both are set before the message below, which reads the price and the icon back from the
    // life.
    life.tuition = GetTuitionFor(life, spec);
    life.enrolledEduID = GetEduID(spec);
    ChangeHappiness(ACCEPTED_HAPPINESS);
    Conclude(fmt::format("I got accepted into {}, specializing in <b>{}</b>.", UNIVERSITY, name));
    Modals().CreateBasicModal(
        "Accepted",
        fmt::format("You got accepted into {}, specializing in <b>{}</b>!\n\nYour tuition will be {}", UNIVERSITY, name,
                    PerYear(life.tuition)),
        GetStageIcon(life.enrolledEduID), {{cheer}}, {.turn = Turn::PRIORITY});
}

void Graduate() {
    // Reads the major and clears the enrolment in one step. From here on the player is no longer a
    // student, so HandleUniversityAdvance won't add another year to a finished major.
    const int spec = GetSpecByEduID(std::exchange(Life().enrolledEduID, {}));
    const auto news = [name = GetSpecName(spec)](const char* who) {
        return fmt::format(
            "After {} years of soul-crushing work, {} finally graduated with a specialization in <b>{}</b>.",
            YEARS_OF_A_MAJOR, who, name);
    };
    SocialMediaUtils::CreatePostableResultModal(
        news("you"), "gradhat", {SocialMediaTopic::CELEBRATION, "Graduated", news("I have"), "gradhat"});
    ChangeHappiness(GRADUATED_HAPPINESS);
    Conclude(news("I"));
    // The array is indexed by the number of the major, so its order has to follow the majors, and
    // a new one needs an entry here.
    AchievementManager::UpdateAchievement(GRADUATE_ACHIEVEMENTS.at(spec), 1, true);
}

}  // namespace

Task<> EducationManager::OfferUniversity() {
    std::vector<ui::Option> majors;
    // The majors are added in the order of their numbers from 0, so the position picked in the
    // dropdown is the number of the major. Leaving one out or sorting the list would make Apply
    // enrol the player in the wrong one.
    for (int spec = 0; spec < NUM_MAJORS; spec++) majors.push_back({GetSpecName(spec), GetStageIcon(GetEduID(spec))});
    const auto offer = Modals().CreateDropDownModal(
        "Education",
        fmt::format("Most of your classmates and friends have applied for <b>university</b>. Would you like to apply "
                    "for <b>university</b>?{}",
                    PriceOfStudies(TUITION_COST,
                                   fmt::format("{}, Arts {}", PerYear(TUITION_COST), PerYear(ARTS_TUITION_COST)))),
        "university", {ApplyButton("Apply Now"), {"Maybe Later"}}, majors);
    const ModalAnswer answer = co_await offer;
    // A dropped question counts as no answer at all: no diary line and no save.
    if (answer.wasDropped) co_return;
    // CanStudy is asked now, for the major picked, because the list offers them all. A major that
    // can't be studied ends in the same diary line as a no.
    if (answer && CanStudy(Life(), offer->dropdown.Get())) Apply(offer->dropdown.Get(), "Great");
    else EventsManager::AddEvent("I decided not to apply to university.");
    ShowAndSave();
}

Task<> EducationManager::EnrollUniversity(int chosenSpec) {
    // A student is passed on to SwitchMajor, which makes no roll and leaves happiness alone. Below
    // this point the player is not at university.
    if (IsAtUniversity(Life())) {
        co_await SwitchMajor(chosenSpec);
        co_return;
    }
    if (!CanStudy(Life(), chosenSpec)) co_return;
    // This price is for the question. Apply works it out again when it enrols the player.
    const double tuition = GetTuitionFor(Life(), chosenSpec);
    const auto question = Modals().CreateBasicModal(
        "Enroll",
        fmt::format("Do you want to enroll and specialize in <b>{}</b> at {}?{}", GetSpecName(chosenSpec), UNIVERSITY,
                    PriceOfStudies(tuition, PerYear(tuition))),
        "university", {ApplyButton("Yes"), {"No"}});
    // The life may have changed while the question was open. IsInSchool covers university too, so
    // a second question answered later can't enrol somebody who has got in meanwhile.
    if (!co_await question || IsInSchool(Life()) || !CanStudy(Life(), chosenSpec)) co_return;
    Apply(chosenSpec, "Celebrate");
    TabManager::instance->CloseAllPanels();
    ShowAndSave();
}

Task<> EducationManager::SwitchMajor(int chosenSpec) {
    // Asked before the question and again after the answer, because the player may have dropped
    // out or graduated in between.
    const auto maySwitch = [chosenSpec] { return IsAtUniversity(Life()) && CanStudy(Life(), chosenSpec); };
    if (!maySwitch()) co_return;
    // The old name has to be read now: once the enrolment changes, GetStudyString would give the
    // new major.
    const std::string current = GetStudyString(Life()), next = GetSpecName(chosenSpec);
    const auto question = Modals().CreateBasicModal(
        "Spec Switch",
        fmt::format(
            "You are currently specializing in <b>{}</b>. Do you want to switch your specialization to <b>{}</b>?",
            current, next),
        "enroll", {{"Switch"}, {"Never Mind"}});
    if (!co_await question || !maySwitch()) co_return;

    // Years are counted by major in eduHistory, so those of the old one stay there and the new one
    // goes on from its own count. After two years in one and a year in another, going back makes
    // the next year the third.
    Life().enrolledEduID = GetEduID(chosenSpec);
    // Begins with a space and no subject, so that "I" can go before it for the diary and "You" for
    // the message.
    const std::string news =
        fmt::format(" stopped specializing in <b>{}</b> and started specializing in <b>{}</b>!", current, next);
    EventsManager::AddEvent("I" + news);
    Modals().CreateGenericConfirmModal("Spec Switch", "You" + news, GetStageIcon(Life().enrolledEduID));
    ShowAndSave();
}

Task<> EducationManager::DropOut() {
    if (!IsInSchool(Life())) co_return;
    // In school but not at university means the compulsory years, which can't be left. The joke
    // changes nothing, so there is nothing to save.
    if (!IsAtUniversity(Life())) {
        Modals().CreateBasicModal(
            "Nice Try!", "You try to stop going to school, but you're scolded and dragged back against your will.",
            "crosswalk", {{"We'll Get 'Em Next Time"}}, {.turn = Turn::PRIORITY});
        co_return;
    }
    const auto question = Modals().CreateBasicModal(
        "Drop Out",
        fmt::format("Are you sure you want to stop studying for your <b>{}</b> degree?", GetStudyString(Life())),
        "dropout", {{"Yes"}, {"Never Mind"}});
    if (!co_await question || !IsAtUniversity(Life())) co_return;

    // Only the enrolment goes. The years in eduHistory stay, and a later return to this major
    // continues from them.
    Life().enrolledEduID.clear();
    EventsManager::AddEvent("I dropped out of university.");
    Modals().CreateGenericConfirmModal("Education", "You dropped out of university!", "dropout");
    ShowAndSave();
}

void EducationManager::HandleUniversityAdvance() {
    GameData& life = Life();
    if (!IsAtUniversity(life)) return;
    // A major without an entry starts from 0, so the first year counts as 1. The count rises
    // before the test for completion: with 3 years behind, the diary says year 4, and if that
    // completes the major, the player graduates in the same call.
    const int year = ++life.eduHistory[life.enrolledEduID];
    EventsManager::AddEvent(
        fmt::format("I continued studying in {}, specializing in <b>{}</b>. That was year <b>{}</b>.", UNIVERSITY,
                    GetStudyString(life), year));
    // Comes last because Graduate clears the enrolment, which the diary line above still needs.
    if (HasCompleted(life, life.enrolledEduID)) Graduate();
}
