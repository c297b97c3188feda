// The weddings, graduations and funerals of siblings and friends.
#include "core/actions/MoneyChange.h"
#include "core/diary/DiaryStory.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "util/ZtUtils/Tables.h"

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// The gate is inclusive: somebody at exactly 70 invites the player, somebody at 69 does not.
constexpr int GRADUATION_CLOSENESS = 70;
constexpr int TOO_POOR_HAPPINESS = -5, GRIEVING_ALONE_HAPPINESS = -20;

// One row for each kind of event, found through RowOf by the enum value, so the rows must stand in
// the order of NpcLifeEventType. The funeral row gives no closeness ranges: missing a funeral
// costs happiness instead.
struct Ceremony {
    const char *word, *title, *icon;
    // RandomRangeInclusive can draw both ends, so the rows take MAX - 1 to keep MAX itself out.
    // closenessLost is written as an amount to lose and is negated where it is used.
    IntRange happiness, closenessGained, closenessLost;
};

// By NpcLifeEventType.
constexpr Ceremony CEREMONIES[] = {
    {"wedding",
     "Making Memories",
     "wedding",
     {3, 19},
     {NPC_WEDDING_ATTEND_GAIN_MIN, NPC_WEDDING_ATTEND_GAIN_MAX - 1},
     {NPC_WEDDING_DECLINE_PENALTY_MIN, NPC_WEDDING_DECLINE_PENALTY_MAX - 1}},
    {"graduation",
     "Making Memories",
     "gradhat",
     {1, 9},
     {NPC_GRAD_ATTEND_GAIN_MIN, NPC_GRAD_ATTEND_GAIN_MAX - 1},
     {NPC_GRAD_DECLINE_PENALTY_MIN, NPC_GRAD_DECLINE_PENALTY_MAX - 1}},
    {"funeral", "In Loving Memory", "peace_pigeon", {-10, -4}},
};

// A child goes for free. A cost of 0 also drops the sentence about the price and skips the check
// for money.
double WhatItCosts(double price) { return EventsManager::instance->IsChildhood() ? 0 : price; }

std::string PriceToAttend(double cost) {
    return cost > 0 ? fmt::format("It will cost you {} to attend. ", Bold(MoneyDisplayFormat(cost))) : "";
}

// The money is counted when the player answers.
ModalButtonList Answers(const std::shared_ptr<Person>& person, NpcLifeEventType type, double cost) {
    // Both actions hold the person by shared pointer, so the person outlasts the wait for an
    // answer. The cost is copied too, so the sum charged is the one that was quoted.
    const auto attend = [=] {
        // Without the test for a cost, a player in debt would be turned away from a free event.
        // Having exactly the price is enough: with 300 asked, 300 attends and 299 counts as a
        // refusal for lack of money.
        if (cost > 0 && Life().money < cost) SocialManager::instance->HandleDeclineNPCLifeEvent(*person, type, true);
        else SocialManager::instance->HandleAttendNpcLifeEvent(*person, type, cost);
    };
    const int mostLost = RowOf(CEREMONIES, type).closenessLost.max;
    return {{"Attend", attend},
            {.text = "Don't Go",
             .action = [=] { SocialManager::instance->HandleDeclineNPCLifeEvent(*person, type, false); },
             .extraText = type == NpcLifeEventType::FUNERAL ? UpTo(GRIEVING_ALONE_HAPPINESS, "happiness")
                                                            : UpTo(-mostLost, *person)}};
}

// The list is taken by value, so thinning it out leaves the player's own siblings and friends
// untouched.
template <class Kind> std::shared_ptr<Person> DrawReadyToMarry(std::vector<std::shared_ptr<Kind>> people) {
    std::erase_if(people,
                  [](const auto& person) { return !person->CanGetMarried() || !person->WouldInvitePlayerToWedding(); });
    return GetRandomFromList(people);
}

}  // namespace

// Siblings come first: a friend is drawn only when no sibling is ready. The chance is rolled once,
// after the draw, so many candidates do not make a wedding likelier than one.
void SocialManager::RollForNpcWedding() {
    if (!CanBeInvited()) return;
    PersonPtr candidate = DrawReadyToMarry(Life().siblings);
    if (!candidate) candidate = DrawReadyToMarry(Life().friends);
    if (candidate && HandleWholeRoll(NPC_WEDDING_CHANCE)) NPCWedding(candidate);
}

void SocialManager::NPCWedding(const PersonPtr& entity) {
    const double cost =
        WhatItCosts(Round(RandomRange(NPC_WEDDING_ATTENDANCE_COST_MIN, NPC_WEDDING_ATTENDANCE_COST_MAX)));
    // Set before the player answers, so the wedding happens even if they stay away. From then on a
    // Confess button on this person's sheet is locked as "Married".
    entity->isMarried = true;
    const std::string news = entity->GetRelationToPlayer() + " " + entity->GetFirstName(true) + " is getting married";
    EventsManager::AddEvent("My " + news + " and has invited me to their wedding.");
    Modals().CreateBasicModal(
        "You're Invited!",
        fmt::format("Your {} and has invited you to their wedding.\n\n{}Will you go?", news, PriceToAttend(cost)),
        "wedding_invitation", Answers(entity, NpcLifeEventType::WEDDING, cost));
}

void SocialManager::CheckIfInvitedToGraduation(const PersonPtr& entity) {
    if (entity->closeness < GRADUATION_CLOSENESS || !CanBeInvited()) return;
    Modals().CreateBasicModal(Bold(AppendPossessiveForName(entity->GetFirstName())) + " Graduation",
                              entity->GetFirstName(true) +
                                  " is graduating from high school and you have been invited "
                                  "to attend the ceremony!\n\nWill you show up?",
                              "graduation_invitation", Answers(entity, NpcLifeEventType::GRADUATION, 0));
}

ModalPtr SocialManager::InviteToFuneral(const PersonPtr& entity, const std::string& reason, const DiaryStory& inDiary) {
    const double cost = WhatItCosts(RandomRange(FUNERAL_DONATION_MIN, FUNERAL_DONATION_MAX));
    ModalButtonList answers = Answers(entity, NpcLifeEventType::FUNERAL, cost);
    // Each answer is wrapped so that its outcome goes through inDiary.GoOn. The former action is
    // moved into the wrapper before the wrapper takes its place.
    for (BasicModalButtonData& answer : answers)
        answer.action = [inDiary, outcome = std::move(answer.action)] { inDiary.GoOn(outcome); };
    return Modals().CreateBasicModal(
        "Rest in Peace",
        fmt::format("Your {}, {}, has passed away at age <b>{}</b> {}.\n\n{}Will you go to their funeral?",
                    entity->GetRelationToPlayer(), entity->GetFirstName(true), entity->age, reason,
                    PriceToAttend(cost)),
        "dead", answers);
}

void SocialManager::HandleAttendNpcLifeEvent(Person& entity, NpcLifeEventType npcLifeEventType, double cost) {
    const Ceremony& ceremony = RowOf(CEREMONIES, npcLifeEventType);
    const bool isFuneral = npcLifeEventType == NpcLifeEventType::FUNERAL;
    const std::string whose = Bold(AppendPossessiveForName(entity.GetFirstName()));
    const std::string story =
        isFuneral ? "I found solace with the other grievers at the funeral and celebrated " + whose + " life."
                  : fmt::format("I had a great time at {} {}!", whose, ceremony.word);

    MoneyChange::ChangeMoney(-cost);
    ChangeHappiness(ceremony.happiness);
    if (!isFuneral) entity.isBFF = true;
    const int closer = entity.ChangeCloseness(RandomRangeInclusive(ceremony.closenessGained));
    const std::string lines = AppendNewLineIfNotEmpty(entity.FormattedClosenessChangeString(closer)) +
                              (cost != 0 ? MoneyChangeFormat(-cost) : "");

    const auto topic = isFuneral ? SocialMediaTopic::SAD : SocialMediaTopic::CELEBRATION;
    SocialMediaUtils::CreatePostableResultModal(story + "\n\n" + AppendNewLineIfNotEmpty(StatLine()) + lines,
                                                ceremony.icon, {topic, ceremony.title, story, ceremony.icon})
        ->titleText = ceremony.title;
    // Without a line on closeness or money the story would end in a bare line break, so it is
    // trimmed.
    Conclude(Trim(story + "\n" + lines));
    UpdateTab();
}

void SocialManager::HandleDeclineNPCLifeEvent(Person& entity, NpcLifeEventType npcLifeEventType, bool wasBroke) {
    const Ceremony& ceremony = RowOf(CEREMONIES, npcLifeEventType);
    const std::string name = entity.GetFirstName(true);
    // Empty unless the player tried to go, so it can be put in front of either story.
    const auto excuse = [&](const std::string& occasion) {
        return wasBroke ? "I wanted to attend " + occasion + " but I did not have enough money...\n" : "";
    };

    std::string inDialog, inDiary;
    if (npcLifeEventType == NpcLifeEventType::FUNERAL) {
        const std::string opening = excuse(AppendPossessiveForName(name) + " funeral");
        static constexpr char LOSS[] = "feel a deep sense of loss as I attempt to find comfort";
        ChangeHappiness(GRIEVING_ALONE_HAPPINESS);
        inDialog = fmt::format("{}I {} by myself.\n\n{}", opening, LOSS, StatLine());
        inDiary =
            fmt::format("{}I did not attend {} funeral and {} alone.", opening, AppendPossessiveForName(name), LOSS);
    } else {
        // A plain refusal costs closeness alone; being too poor costs 5 happiness as well.
        if (wasBroke) ChangeHappiness(TOO_POOR_HAPPINESS);
        // The excuse can name the wedding outright: a graduation is offered at a cost of 0, so its
        // invitation does not end in a refusal for lack of money.
        const std::string story = fmt::format("{}{} was disappointed that I couldn't make it to {} {}.\n",
                                              excuse("the wedding"), name, entity.HisOrHer(), ceremony.word);
        // The draw is an amount to lose, so a draw of 8 is passed on as -8.
        const std::string closenessLine = entity.FormattedClosenessChangeString(
            entity.ChangeCloseness(-RandomRangeInclusive(ceremony.closenessLost)));
        inDialog = story + "\n" + StatLine() + closenessLine;
        inDiary = story + closenessLine;
    }
    Modals().CreateBasicModal("Declined", inDialog, "sad", {{OKAY}});
    Conclude(Trim(inDiary));
    UpdateTab();
}
