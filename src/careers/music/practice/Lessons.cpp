#include "careers/music/practice/Lessons.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicianData.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/practice/Bandmates.h"
#include "careers/music/practice/TakeLessonsModal.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "ui/images/MusicianImgHelper.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int MIN_AGE_LESSON = 6, LESSON_MIN_FOCUS = 10;
constexpr int BASIC_PRICE_FROM = 500, BASIC_PRICE_BELOW = 2000;
constexpr double BONUS_PER_CLOSENESS = 0.01;

constexpr char STUDIO_FOR_ALL[] = "You pay for the whole group, whoever comes";

std::string BoldName(MusicSkillType skill) { return BoldText(GetSkillData(skill).displayName); }

// True when the player was told that there is nothing left to learn.
bool RefuseMastered(MusicSkillType skill, const MusicSkillExpMap& skills) {
    if (GetSkillLevel(GetValue(skills, skill)) < MAX_SKILL_LEVEL) return false;
    Modals().CreateGenericConfirmModal(
        "Mastered",
        "You've maxed out your " + BoldName(skill) + " skills already. Lessons won't do anything more for you...",
        GetSkillData(skill).iconName);
    return true;
}

Task<> TakeBasicLesson(MusicSkillType skill) {
    if (Life().age < MIN_AGE_LESSON) {
        Modals().CreateGenericRedModal(
            "Too Young",
            fmt::format("You're too young for music lessons to have an effect on you.\n\nTry again at <b>Age {}</b>",
                        MIN_AGE_LESSON));
        co_return;
    }
    const int price = RandomRange(BASIC_PRICE_FROM, BASIC_PRICE_BELOW);
    const auto modal = Modals().Open<TakeLessonsModal>(Turn::AT_ONCE);
    modal->DisplayBasicLessonModal(skill, price);
    if (!co_await modal) co_return;
    if (!MoneyChange::HasEnoughMoney(price)) {
        Modals().ShowBrokeModal(price, "take a music lesson");
        co_return;
    }

    const double gain = CalcSkillGainFromPractice(LESSON_MIN_FOCUS, MusicStudioType::TINY);
    const std::string figures = "\n" + GetSkillGainString(skill, gain) + "\n" + MoneyChangeFormat(-price);
    MoneyChange::ChangeMoney(-price);
    Modals().CreateGenericConfirmModal("Lesson",
                                       "You took a lesson and improved your " + BoldName(skill) + " skill" + figures,
                                       GetSkillData(skill).iconName);
    EventsManager::AddEvent("I improved my " + BoldName(skill) + " skill with a lesson!" + figures);
    GainSkillExp(skill, gain);
    ShowAndSave();
}

std::string Invitation(std::optional<MusicSkillType> skill, const Bandmates& mates) {
    if (skill) return "Take a lesson at the studio to improve your " + BoldName(*skill) + " skill?";
    return "Take a lesson " + mates.Describe() + " at the studio and improve your musical skill?" +
           (mates ? "\n\n" + Italicize(STUDIO_FOR_ALL) : "");
}

Task<> HandleLesson(std::optional<MusicSkillType> presetSkill, Bandmates mates) {
    const std::string purpose =
        presetSkill ? "take a <b>" + GetSkillData(*presetSkill).displayName + " lesson</b>" : "";
    if (!CheckFocus(LESSON_MIN_FOCUS, true, purpose)) co_return;
    // The studio is rented for the whole group, whoever of it comes.
    const auto group = mates ? SafeGetMusicianData().group : nullptr;
    const int people = group ? group->GetMemberCount() : 1;

    const auto modal = Modals().Open<TakeLessonsModal>(Turn::AT_ONCE);
    modal->UpdateModal(Invitation(presetSkill, mates), presetSkill, LESSON_MIN_FOCUS, people);
    if (!co_await modal || !IsMusician(Life())) co_return;

    const MusicSkillType skill = modal->GetSkill();
    const MusicStudioData& studio = GetStudioData(modal->studioListObj.GetStudio());
    const double cost = GetStudioThisYear(studio.studioType).cost * people;
    if (RefuseMastered(skill, group ? group->combinedSkillExpMap : GetPlayerMusicSkillMap())) co_return;
    if (!CheckFocus(LESSON_MIN_FOCUS, true, purpose)) co_return;
    if (!MoneyChange::HasEnoughMoney(cost)) {
        Modals().ShowBrokeModal(cost, "take a lesson at " + studio.GetDisplayStudioName());
        co_return;
    }

    const std::string focusText = UseFocusAndGetChangeString(LESSON_MIN_FOCUS);
    const std::string closenessText = mates.GrowCloser();
    const double bonus = mates.GetClosenessBonus(BONUS_PER_CLOSENESS);
    const double gain = bonus * CalcSkillGainFromPractice(LESSON_MIN_FOCUS, studio.studioType);
    const std::string gainText = "\n" + GetSkillGainString(skill, gain);
    const std::string costText = "\n" + focusText + "\n" + MoneyChangeFormat(-cost);
    MoneyChange::ChangeMoney(-cost);

    Modals().CreateGenericConfirmModal(
        "Lesson",
        fmt::format("{} took a lesson at {} and improved your {} skill{}{}{}{}", mates ? "You and your group" : "You",
                    studio.GetDisplayStudioName(), BoldName(skill), Bandmates::TellOfBonus(bonus, "lesson", "your"),
                    gainText, closenessText, costText),
        GetSkillData(skill).iconName);
    EventsManager::AddEvent(fmt::format("{} {} skill with a lesson at {}!{}{}",
                                        mates ? "My group and I improved our" : "I improved my", BoldName(skill),
                                        studio.GetDisplayStudioName(), gainText, costText));
    mates.LearnWithPlayer(skill, gain);
    ShowAndSave();
}

}  // namespace

void MusicianUtils::AskMusicSkillLesson(MusicSkillType skill) {
    if (RefuseMastered(skill, GetPlayerMusicSkillMap())) return;
    if (IsMusician(Life())) HandleLesson(skill, {});
    else TakeBasicLesson(skill);
}

Task<> MusicianUtils::TakeLessons() {
    const auto mates =
        co_await Bandmates::AskWhether("Take Lesson...", "Invite group members to take a lesson with you",
                                       "Take a lesson by yourself", MusicianIcon::MUSIC_LESSON, STUDIO_FOR_ALL);
    if (mates) co_await HandleLesson({}, *mates);
}
