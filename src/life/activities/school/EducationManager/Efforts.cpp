// What goes on every year until it is switched off: extra classes, which the yearly bill takes the fees of, and
// studying harder.
#include "core/actions/Telling.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/school/ExtraClass.h"
#include "life/character/traits/TraitUtils.h"

using namespace EduUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// RandomRangeInclusive draws from these with both ends possible, so a year of a class brings 5 to
// 9 for its stat, before WhatFits, and 15 to 29 experience for a trait.
constexpr IntRange CLASS_STAT_GAIN = {5, 9}, CLASS_TRAIT_GAIN = {15, 29};
constexpr int TOO_UNHAPPY_TO_STUDY = 5, MAX_INTELLIGENCE = 100;

// True means that the player was turned away and the caller must stop. EnrollExtraClass asks it
// twice, before the offer and after the answer.
bool RefuseIfBroke(const ExtraClassData& data) {
    return MiscManager::RefuseSubscription(data.cost, "sign up for " + ToLower(data.name));
}

}  // namespace

Task<> EducationManager::EnrollExtraClass(ExtraClass extraClass) {
    const ExtraClassData& data = extraClassStaticDict.at(extraClass);
    if (RefuseIfBroke(data)) co_return ShowAndSave();
    const auto offer = Modals().CreateBasicModal(data.name, GetExtraClassEnrollDesc(extraClass), data.icon,
                                                 {{"Join"}, {"Never Mind"}});
    // The question may have been open for a while, so everything is checked again: the class may
    // have been joined through another question, or the money spent. The order matters, because
    // RefuseIfBroke is reached only by somebody who said yes and isn't in the class yet. No fee is
    // taken here.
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
    // The entry stays in the map with false. TakesClass reads that the same way as a missing
    // entry, so the class can be joined again later.
    Life().extraClasses[int(extraClass)] = false;
    ShowAndSave();
}

void EducationManager::HandleExtraClassAdvance() {
    // Walks the table of classes, not the player's map, so the news comes in the table's order and
    // with its data at hand.
    for (const auto& [extraClass, data] : extraClassStaticDict) {
        if (!TakesClass(Life(), extraClass)) continue;
        // The draw is cut by WhatFits before it is applied. What is left also picks the wording
        // below: with 0 left, the diary says that the stat can't get any better, while the traits
        // still gain.
        const int statGain = StatChange::WhatFits(data.stat, RandomRangeInclusive(CLASS_STAT_GAIN));
        StatChange::ChangeStat(data.stat, statGain);
        std::string news =
            fmt::format("I attended <b>{}</b> and improved my traits{}", ToLower(data.name),
                        statGain > 0 ? " and stats!"
                                     : fmt::format(", but my <b>{}</b> can't get any better.", EnumName(data.stat)));
        // The gain is drawn anew for each trait, so Tutoring may bring 17 for one of its two
        // traits and 28 for the other. Each adds a line to the same piece of news.
        for (const Trait trait : data.traits) {
            const int gain = RandomRangeInclusive(CLASS_TRAIT_GAIN);
            TraitUtils::GainTraitExp(trait, gain);
            news += "\n" + TraitUtils::GetTraitGainString(trait, gain);
        }
        Conclude(news);
    }
}

Task<> EducationManager::StudyHarder() {
    // Happiness is quoted from max to min, the reverse of intelligence, because it is a loss: a
    // range of -4 to -2 would read "-2 to -4/yr", the milder figure first.
    const auto question = Modals().CreateBasicModal(
        "Study",
        fmt::format("Would you like to study harder? <i>(Repeats every year)</i>\n{}\n{}",
                    StatChangeFormat("Intelligence", StringGreen(fmt::format("+{} to {}/yr", STUDY_INTELLIGENCE.min,
                                                                             STUDY_INTELLIGENCE.max))),
                    StatChangeFormat("Happiness",
                                     StringRed(fmt::format("{} to {}/yr", STUDY_HAPPINESS.max, STUDY_HAPPINESS.min)))),
        "study", {{"Study"}, {"Never Mind"}});
    if (!co_await question) co_return UpdateTab();
    // This only sets the flag. The gain and the loss come in HandleStudyAdvance, when a year
    // passes.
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
    // A happiness of 5 ends the studying, 6 lets it go on. This comes before the test for full
    // intelligence, so an unhappy genius is stopped as well. The flag is cleared, and the player
    // has to choose to study again once they feel better.
    if (life.stats.at(Stat::happiness) <= TOO_UNHAPPY_TO_STUDY) {
        life.studyingHarder = false;
        EventsManager::AddEvent("My <b>unhappiness</b> has affected my studies and I can no longer concentrate.");
        Modals().CreateGenericConfirmModal(
            "Enough!", "Your <b>unhappiness</b> has affected your studies and you can no longer concentrate.", "sad",
            {}, Turn::NORMAL);
    } else if (life.stats.at(Stat::intelligence) == MAX_INTELLIGENCE) {
        // At 100 the flag stays on and no happiness is lost. This line returns each year until the
        // player stops, grows too unhappy or loses some intelligence.
        EventsManager::AddEvent(
            "I have already maxed out my <b>intelligence</b>. Further <b>studying</b> seems to be ineffective.");
    } else {
        // Near the maximum the gain is cut to what fits, but the happiness below is still paid in
        // full.
        StatChange::ChangeStat(Stat::intelligence,
                               StatChange::WhatFits(Stat::intelligence, RandomRangeInclusive(STUDY_INTELLIGENCE)));
        ChangeHappiness(STUDY_HAPPINESS);
        Conclude("I studied a bit harder and became a bit more <b>intelligent</b>.");
    }
}
