// Visiting somebody's grave.
#include "life/people/SocialManager/Telling.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int RESPECT_HAPPINESS = 1;
// The upper end counts too: respect earns 1 or 2 karma, and desecration costs 2 or 3.
constexpr IntRange RESPECT_KARMA = {1, 2}, DESECRATION_KARMA = {-3, -2};
// Whoever was less close than this is not missed.
constexpr int GRUDGE_BELOW = 20, SPITE_HAPPINESS = 1, SHAME_HAPPINESS = -2;

// What one choice at the grave tells and changes. The two numbers stay 0 unless the choice sets
// them.
struct Visit {
    std::string title, text, icon, diaryLine;
    int happiness = 0, karma = 0;
};

// Desecration costs karma in any case, but happiness depends on closeness: at 19 the player gains
// 1, at 20 loses 2. The karma is drawn here, so each call may give another result.
Visit VisitOf(const Person& entity, GraveAction action) {
    if (action == GraveAction::PAY_RESPECT)
        return {"Respects",        "You pay your respects and take your leave afterward.",
                "grave_flowers",   "I paid my respects and took my leave afterward.",
                RESPECT_HAPPINESS, RandomRangeInclusive(RESPECT_KARMA)};
    if (action == GraveAction::DESECRATE)
        return {"Disrespects",
                "You do some unspeakable things at and around the grave...",
                "grave_exclaimation",
                "I desecrated the grave, and hoped that nobody saw.",
                entity.GetCloseness() < GRUDGE_BELOW ? SPITE_HAPPINESS : SHAME_HAPPINESS,
                RandomRangeInclusive(DESECRATION_KARMA)};
    // Leaving gives no numbers, so neither happiness nor karma moves.
    return {"Gotta Go", fmt::format("You promptly leave {} grave...", AppendPossessiveForName(entity.GetFirstName())),
            "basic_run", "I promptly left the grave."};
}

}  // namespace

void SocialManager::VisitGrave(const PersonPtr& entity) {
    const std::string name = entity->GetFirstName(true), relation = SocialUtils::GetLostRelation(*entity);
    const auto doing = [&](GraveAction action) {
        // The choice is made after VisitGrave has returned. Holding the shared pointer keeps the
        // person alive until then.
        return [this, entity, action] { HandleGraveAction(*entity, action); };
    };
    ModalButtonList choices = {{"Pay Respects", doing(GraveAction::PAY_RESPECT)}};
    // Minors can only pay their respects or leave.
    if (!Life().IsMinor()) choices.push_back({"Desecrate", doing(GraveAction::DESECRATE)});
    choices.push_back({"Leave", doing(GraveAction::LEAVE)});
    EventsManager::AddEvent(fmt::format("I went to the grave of {}, my {}", name, relation));
    Modals().CreatePriorityBasicModal(
        "Just Visiting", fmt::format("You arrive at the grave of {}, your {}.\n\nWhat will you do?", name, relation),
        "dead", choices);
}

void SocialManager::HandleGraveAction(const Person& entity, GraveAction action) {
    const Visit visit = VisitOf(entity, action);
    // Both changes have to be made before the modal is built, because StatLine puts them into its
    // text.
    ChangeHappiness(visit.happiness);
    StatChange::ChangeStat(Stat::karma, visit.karma);
    Modals().CreateBasicModal(visit.title, visit.text + "\n\n" + StatLine(), visit.icon, {{OKAY}});
    Conclude(visit.diaryLine);
    // Saving comes last, so that the changed stats and the diary line are in it.
    ShowAndSave();
}
