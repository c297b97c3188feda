// Falling out with somebody: words, blows, and the end of it.
#include "careers/music/groups/Groups.h"
#include "core/texts/Figures.h"
#include "life/activities/jail/JailManager.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/profile/PersonDetailsModal.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange ARGUMENT_CLOSENESS = {-15, -6};
constexpr int ASSAULT_KARMA = -5;
// ASSAULT_DAMAGE is a positive amount and is negated when drawn, unlike the closeness ranges,
// which are negative already and have the heaviest loss as their min.
constexpr IntRange ASSAULT_CLOSENESS = {-40, -21}, ASSAULT_DAMAGE = {5, 29};
constexpr int CUT_TIES_HAPPINESS = -30;

// The texts for one farewell, made before anything is removed, so they can still name the person
// afterwards.
struct Parting {
    std::string title, question, diaryLine, result;
};

Parting PartingFrom(const Person& person) {
    const std::string name = person.GetFirstName(true), who = SocialUtils::GetLostRelation(person) + ", " + name;
    if (person.isDead)
        return {"Move On", "Do you want to move on and forget about your " + who + "?",
                "I've moved on from the death of my " + who + ".",
                "You've moved on from the death of your " + who + "."};
    return {"Cut Ties", "Are you sure you want to cut ties with " + name + "?", "I cut ties with my " + who + ".",
            "You've cut ties with your " + who + ". Will you regret it?"};
}

// As much of it as there is to lose.
int DrawLoss(const Person& person, IntRange range) {
    // Both numbers are negative or zero, so the larger is the smaller loss: a draw of -30 at
    // closeness 10 gives max(-30, -10) = -10, and at closeness 0 nothing is lost.
    return std::max(RandomRangeInclusive(range), -person.GetCloseness());
}

// In percent. Each blow at the same person makes it likelier.
int ArrestChance(const Person& person) { return SocialUtils::NPC_ASSAULT_JAIL_RATE * (person.timesAssaulted + 2); }

ModalPtr AskToFight(const Person& person) {
    const std::string name = person.GetFirstName(true), loss = UpTo(ASSAULT_CLOSENESS.min, person);
    const auto ask = [&](const char* title, const std::string& question, const char* deed, const char* icon) {
        return Modals().CreatePriorityBasicModal(
            title, question, icon,
            {{.text = deed, .buttonThemeType = ButtonThemeType::RED_BUTTON, .extraText = loss}, {"Never Mind"}},
            {.showClose = true});
    };
    // HandlePersonAssault asks MayStrike again after the answer, so what is offered here must
    // match what it then does.
    if (!SocialUtils::MayStrike(person))
        return ask(person.Is<Child>() ? "Discipline" : "Fight", fmt::format("Shout at {}?", name), "Shout", "argue");
    // The chance grows with each blow and has no upper bound, so the figure shown is capped at
    // 100%.
    return ask(
        "Fight",
        Lines({fmt::format("Are you sure you want to attack {}?", name),
               fmt::format("{} risk of arrest: {}", StringRed(fmt::format("{}%", std::min(ArrestChance(person), 100))),
                           JailManager::DescribeSentence(JailManager::ASSAULT))}),
        "Fight", "fight");
}

// All that a fight comes to where a child is part of it.
void ShoutAt(const std::shared_ptr<Person>& person) {
    // Drawn before the dialog, so that its text and the later change agree. The energy is dealt
    // with right away as well, while karma, diary and closeness wait for the dialog's callback.
    const int loss = DrawLoss(*person, ASSAULT_CLOSENESS);
    const auto energy = SocialUtils::HandleSocialEnergyForAction(SocialAction::FIGHT);
    // Starts with a space and without a subject, so that "You" in the dialog and "I" in the diary
    // can share one story with the same phrases.
    const std::string row =
        ReplaceStrings(fmt::format(" shouted at {} about {}, until a door slammed.{}\n{}", person->GetFirstName(true),
                                   SocialUtils::GetArgueFlavour(*person),
                                   OnNewLine(person->FormattedClosenessChangeString(loss)), energy.Lines()));
    Modals().CreateGenericRedModal("Shouting Match", "You" + row, "argue", [=] {
        StatChange::ChangeStat(Stat::karma, ASSAULT_KARMA);
        Conclude("I" + row);
        person->ChangeCloseness(loss);
        ShowAndSave();
    });
}

// The caller must hold the person by shared pointer: the steps below drop references to them from
// the player's life, and person is still read after the first of these are gone.
void Forget(const Person& person) {
    SocialManager& social = *SocialManager::instance;
    GameData& life = Life();
    ChangeHappiness(CUT_TIES_HAPPINESS);
    StatChange::PrintStatChanges();

    // Walks over pointers to the fields themselves, so reset() empties the parent in the player's
    // life and not a copy.
    for (auto* parent : {&life.parent1, &life.parent2})
        if (*parent && (*parent)->id == person.id) parent->reset();
    if (const auto* sibling = dynamic_cast<const Sibling*>(&person)) social.RemoveSibling(*sibling);
    if (person.GetRelationship() == Relationship::FRIEND) social.RemoveFriend(person);
    PartWith(life, person);
    MusicianUtils::HandleGroupMemberCutTies(person);
    social.HidePersonDetails();
    ShowAndSave();
}

}  // namespace

void SocialManager::HandlePersonArgue(const PersonPtr& person) {
    const int loss = DrawLoss(*person, ARGUMENT_CLOSENESS);
    const std::string quarrel =
        ReplaceStrings(fmt::format("got into an argument with {} about {}. {} called ", person->GetFirstName(true),
                                   SocialUtils::GetArgueFlavour(*person), person->HeOrShe(true)));
    // The word is filled in first, because "a" or "an" depends on it. It is drawn once, for dialog
    // and diary alike.
    const std::string insult = PrependAOrAn(ReplaceStrings("%insult%"));
    const auto energy = SocialUtils::HandleSocialEnergyForAction(SocialAction::ARGUE);
    Modals().CreateGenericConfirmModal(
        "Argument",
        fmt::format("You {}you {}!{}\n{}", quarrel, insult, OnNewLine(person->FormattedClosenessChangeString(loss)),
                    energy.Lines()),
        "argue",
        [=] {
            EventsManager::AddEvent(fmt::format("I {}me {}!", quarrel, insult));
            person->ChangeCloseness(loss);
            ShowAndSave();
        },
        Turn::AT_ONCE);
}

// Takes the pointer by value, so the coroutine owns a share in the person while it waits; a
// reference could be dangling once the answer comes.
Task<> SocialManager::HandlePersonAssault(PersonPtr person) {
    if (!co_await AskToFight(*person)) co_return;
    if (!SocialUtils::MayStrike(*person)) co_return ShoutAt(person);

    // The phrases for a blow are in the past tense, so its story is too.
    const auto surprise = [name = person->GetFirstName(true)](const char* opening, const std::string& deed) {
        return fmt::format("While spending time together, {} {} and {}", opening, name, deed);
    };
    const int loss = DrawLoss(*person, ASSAULT_CLOSENESS);
    const auto energy = SocialUtils::HandleSocialEnergyForAction(SocialAction::FIGHT);
    const BodyPartType part = BodyData::GetRandomBodyPartType();
    const int damage = -RandomRangeInclusive(ASSAULT_DAMAGE);
    const std::string deed =
        Lines({SocialUtils::GetAssaultFlavour(person->HisOrHer(), part) + "!",
               BodyDataUtils::GetBodyHealthChangeString(part, BodyDataUtils::CalcDamage(part, damage, person.get()),
                                                        person->GetFirstName()),
               person->FormattedClosenessChangeString(loss), energy.Lines()});

    // Karma, closeness and arrest wait for this callback, but the injury does not: it is applied
    // as soon as the dialog has been made.
    Modals().CreateGenericRedModal("Assault", surprise("you surprised", deed), "fight", [=] {
        StatChange::ChangeStat(Stat::karma, ASSAULT_KARMA);
        Conclude(surprise("I surprised", deed));
        person->ChangeCloseness(loss);
        // Read before the count goes up, so the roll uses the chance that the question showed:
        // twice the rate for the first assault, three times the rate for the second.
        const int arrestChance = ArrestChance(*person);
        person->timesAssaulted++;
        if (HandleWholeRoll(arrestChance)) {
            PersonDetailsModal::Hide();
            JailManager::instance->StartJailFlow(JailManager::ASSAULT);
        }
        ShowAndSave();
    });
    // After the dialog, so that the news of an injury follows the blow.
    BodyDataUtils::HandleEntityBodyChange(person.get(), {part}, damage, true);
}

void SocialManager::HandleCutTies(const PersonPtr& person) {
    if (!SocialUtils::CanCutTies(person.get())) return;
    // The age limit for the living holds here as well as on the button: with a limit of 18, a
    // player of 17 gets no further.
    if (!person->isDead && Life().age < SocialUtils::AgeToPartFrom(*person)) return;
    if (person->GetRelationship() == Relationship::PARTNER) {
        LeavePartner();
        return;
    }
    if (const auto child = std::dynamic_pointer_cast<Child>(person)) return Disown(child);

    const Parting parting = PartingFrom(*person);
    // Two steps: pressing Cut writes the diary, and the person is removed only in the callback of
    // the second dialog. The copied pointer keeps them alive until Forget is done.
    const auto cut = [=] {
        EventsManager::AddEvent(parting.diaryLine);
        Modals().CreateGenericConfirmModal(
            "End of the Line", parting.result, "no_love", [person] { Forget(*person); }, Turn::AT_ONCE);
    };
    Modals().CreatePriorityBasicModal(
        parting.title,
        fmt::format("{}{}\n\n<i>There's no coming back from this</i>\n{}", parting.question, LostWith(*person),
                    ChangeLine("Happiness", CUT_TIES_HAPPINESS)),
        "no_love", {{"Cut", cut, ButtonThemeType::RED_BUTTON}, {"Never Mind"}});
}
