// What goes on every year until it is switched off: extra classes, which the yearly bill takes the fees of, and
// studying harder.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/school/ExtraClass.h"
#include "life/character/traits/TraitUtils.h"

using namespace EduUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange CLASS_STAT_GAIN = {5, 9}, CLASS_TRAIT_GAIN = {15, 29};
constexpr IntRange STUDY_INTELLIGENCE = {1, 9}, STUDY_HAPPINESS = {-14, -5};
constexpr int TOO_UNHAPPY_TO_STUDY = 5, MAX_INTELLIGENCE = 100;

bool RefuseIfBroke(const ExtraClassData& data) {
    if (MoneyChange::HasEnoughMoney(data.cost)) return false;
    Modals().ShowBrokeModal(data.cost, "sign up for " + ToLower(data.name));
    return true;
}

}  // namespace

Task<> EducationManager::EnrollExtraClass(ExtraClass extraClass) {
    const ExtraClassData& data = extraClassStaticDict.at(extraClass);
    if (RefuseIfBroke(data)) co_return ShowAndSave();
    const auto offer = Modals().CreateBasicModal(data.name, GetExtraClassEnrollDesc(extraClass), data.icon,
                                                 {{"Join"}, {"Never Mind"}});
    if (!co_await offer || TakesClass(Life(), extraClass) || RefuseIfBroke(data)) co_return UpdateTab();

    Life().extraClasses[int(extraClass)] = true;
    EventsManager::AddEvent(data.joinedText);
    ShowAndSave();
}

Task<> EducationManager::CancelExtraClass(ExtraClass extraClass) {
    const ExtraClassData& data = extraClassStaticDict.at(extraClass);
    const auto question =
        Modals().CreateBasicModal("Cancel Class", fmt::format("Would you like to stop doing {}?", ToLower(data.name)),
                                  data.icon, {{"Stop"}, {"Never Mind"}});
    if (!co_await question) co_return UpdateTab();
    Life().extraClasses[int(extraClass)] = false;
    ShowAndSave();
}

void EducationManager::HandleExtraClassAdvance() {
    for (const auto& [extraClass, data] : extraClassStaticDict) {
        if (!TakesClass(Life(), extraClass)) continue;
        StatChange::ChangeStat(data.stat, RandomRangeInclusive(CLASS_STAT_GAIN));
        std::string news = fmt::format("I attended <b>{}</b> and improved my traits and stats!", ToLower(data.name));
        for (const Trait trait : data.traits) {
            const int gain = RandomRangeInclusive(CLASS_TRAIT_GAIN);
            TraitUtils::GainTraitExp(trait, gain);
            news += "\n" + TraitUtils::GetTraitGainString(trait, gain);
        }
        Conclude(news);
    }
}

Task<> EducationManager::StudyHarder() {
    const auto question = Modals().CreateBasicModal(
        "Study", "Would you like to study harder?\n\n<i>You might become a bit more <b>intelligent</b> this way</i>",
        "study", {{"Study"}, {"Never Mind"}});
    if (!co_await question) co_return UpdateTab();
    Life().studyingHarder = true;
    ShowAndSave();
}

void EducationManager::StopStudy() {
    Life().studyingHarder = false;
    ShowAndSave();
}

void EducationManager::HandleStudyAdvance() {
    GameData& life = Life();
    if (!life.studyingHarder) return;
    if (life.stats.at(Stat::happiness) <= TOO_UNHAPPY_TO_STUDY) {
        life.studyingHarder = false;
        EventsManager::AddEvent("My <b>unhappiness</b> has affected my studies and I can no longer concentrate.");
        Modals().CreateGenericConfirmModal(
            "Enough!", "Your <b>unhappiness</b> has affected your studies and you can no longer concentrate.", "sad",
            {}, Turn::NORMAL);
    } else if (life.stats.at(Stat::intelligence) == MAX_INTELLIGENCE) {
        EventsManager::AddEvent(
            "I have already maxed out my <b>intelligence</b>. Further <b>studying</b> seems to be ineffective.");
    } else {
        StatChange::ChangeStat(Stat::intelligence, RandomRangeInclusive(STUDY_INTELLIGENCE));
        ChangeHappiness(STUDY_HAPPINESS);
        Conclude("I studied a bit harder and became a bit more <b>intelligent</b>.");
    }
}
