// Meeting a stranger who may become a friend.
#include "core/stats/PlayerStatusUtils.h"
#include "core/texts/Figures.h"
#include "core/texts/HealthRisk.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/school/EduUtils.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/fame/FameUtils.h"
#include "life/people/SocialManager/Telling.h"
#include "life/people/friends/Friend.h"
#include "life/people/friends/PersonEncounterModal.h"
#include "staticdata/DatabaseHelper.h"

using namespace SocialUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

// Years that the stranger is older than the player.
constexpr IntRange AT_SCHOOL = {-1, 1}, IN_THE_WORLD = {-2, 15};
// From the start of elementary school to the year before university.
constexpr IntRange SCHOOL_AGES = {EduUtils::ageElementary, EduUtils::ageUni - 1};
constexpr int MIN_AGE_WITHOUT_SCHOOL_OR_JOB = 20;
// In percentage points, and in proportion below that: a charisma of 50 adds 15.
constexpr int CHAT_CHANCE_AT_FULL_CHARISMA = 30;  // On top of FRIEND_ACCEPT_RATE.
constexpr int NEW_FRIEND_HAPPINESS = 15, AWKWARD_HAPPINESS = -10;
constexpr int ASSAULT_KARMA = -5, BEATEN_HAPPINESS = -15, BEATEN_DAMAGE = 5;

// The ages are those of the stranger, in years of life and not as a difference to the player.
// AgesToMeet may still change them.
struct Encounter {
    std::string description;
    IntRange ages;
};

std::optional<Encounter> DrawEverydayEncounter() {
    const GameData& life = Life();
    // School goes before work, so a pupil with a job meets people at school.
    const bool isSchool = EduUtils::IsInSchool(life);
    // A chief executive may have kept the old job's desk, but not its boss.
    const bool isJob = !isSchool && life.currJob && !life.InT2Career();
    if (!isSchool && !isJob && life.age < MIN_AGE_WITHOUT_SCHOOL_OR_JOB) return {};

    const auto row = DatabaseHelper::instance->GetFriendEncounter(life.age, isSchool, isJob);
    if (!row) return {};
    const IntRange older = isSchool ? AT_SCHOOL : IN_THE_WORLD;
    // A pupil of 12 meets people of 11 to 13, and a worker of 30 meets people of 28 to 45.
    return Encounter{row->description, {life.age + older.min, life.age + older.max}};
}

// Wherever it is, children meet children and grown-ups meet grown-ups.
IntRange AgesToMeet(IntRange ages) {
    const int age = Life().age;
    // For a grown-up the range is only raised where it reaches below ADULT_AGE. Raising both ends
    // keeps the minimum from passing the maximum.
    if (!Life().IsMinor()) return {std::max(ages.min, ADULT_AGE), std::max(ages.max, ADULT_AGE)};
    // For a minor the place's own range is dropped: it is a year around the player's age, held
    // within the school years, so a child below them still meets one of the youngest pupils.
    return {std::clamp(age + AT_SCHOOL.min, SCHOOL_AGES.min, SCHOOL_AGES.max),
            std::clamp(age + AT_SCHOOL.max, SCHOOL_AGES.min, SCHOOL_AGES.max)};
}

// isCertain skips the roll and nothing else. An everyday encounter may still find no fitting row,
// and the club still turns away who may not drink there.
std::optional<Encounter> RollEncounter(FriendEncounterType type, bool isCertain) {
    if (type == FriendEncounterType::RANDOM)
        return isCertain || HandleWholeRoll(FRIEND_ENCOUNTER_RATE_RANDOM) ? DrawEverydayEncounter() : std::nullopt;

    // RANDOM has to be dealt with before this, and any other type needs an entry, as at() throws
    // without one.
    const FriendEncounterData& kind = friendEncounterStaticDict.at(type);
    if (type == FriendEncounterType::CLUB && !MayDrinkTogether(Life().age, kind.ageRange.min)) return {};
    if (!isCertain && !HandleWholeRoll(kind.friendEncounterRate)) return {};
    return Encounter{Life().IsMinor() ? kind.descForMinors : kind.descString, kind.ageRange};
}

bool IsFamous() { return FameUtils::IsPerkActive(FamePerk::FAME_FRIEND_ENCOUNTERS); }

// Fame or alwaysFriend makes a chat certain to succeed. RollFriendEncounter asks the same question
// to decide whether to show the risk on the button.
bool MayChatFade() { return !IsFamous() && !SocialManager::instance->alwaysFriend; }

// It tells the outcome but doesn't save, which is left to the caller. Name and topic are fixed
// once, so that modal and diary agree.
void Chat(const std::shared_ptr<Friend>& stranger) {
    const std::string name = stranger->GetFirstName(true), topic = ReplaceStrings(GetEncounterChatFlavour(*stranger));
    const int charisma = Life().stats.at(Stat::charisma);
    // Charisma is multiplied before the division, since dividing a whole number below 100 first
    // would give 0.
    const int chance = FRIEND_ACCEPT_RATE + charisma * CHAT_CHANCE_AT_FULL_CHARISMA / 100;
    if (MayChatFade() && !HandleWholeRoll(chance)) {
        // Made before the modal, whose StatLine reports it.
        ChangeHappiness(AWKWARD_HAPPINESS);
        Modals().CreateGenericRedModal(
            "No Vibes",
            fmt::format("You and {} exchanged names and started to chat about {}, but {}.\n\nYou awkwardly went on "
                        "with your day.\n{}{}",
                        name, topic, StringRed("the conversation faded quickly"), StatLine(),
                        charisma < 100 ? "\n\n<i>More <b>charisma</b> keeps conversations going</i>" : ""),
            "friend_ignore");
        return Conclude("I tried to have a chat with " + name + " but it ended in awkward silence...");
    }

    const std::string outcome =
        StringGreen("gained a new friend") + "!\n" + StatChangeFormat("Added to friend list", name);
    Modals().CreateGenericGreenModal(
        "Vibes",
        IsFamous()
            ? name + " was eager to become your friend!\n\n...<i>cuz you're famous</i>"
            : fmt::format("You and {} exchanged names and started talking about {}.\n\nAfter an enjoyable chat and "
                          "exchanging contact info, you feel like you {}",
                          name, topic, outcome),
        "become_friends");
    ChangeHappiness(NEW_FRIEND_HAPPINESS);
    Conclude(fmt::format("I had an enjoyable chat with {} about {}. I feel like I {}", name, topic, outcome));
    // Only here does the stranger enter the player's life. After a failed chat, an assault or
    // being ignored, nobody is added to the friends.
    SocialManager::instance->AddFriend(stranger);
}

// The karma is lost in any case. Then comes the roll for arrest, and only who gets away with it
// can be struck back.
void Assault(const Friend& stranger) {
    const std::string name = stranger.GetFirstName(true);
    // The flavour is drawn once and kept, so the diary tells the same story as the modal.
    const std::string story = ReplaceStrings(
        fmt::format("You walked up to {} and {}!\n\n%assault_reaction%", name, GetAssaultFlavour(stranger.HisOrHer())));
    // It runs after Assault has returned, so it copies the name and the story and leaves the
    // reference to the stranger alone.
    Modals().CreateGenericConfirmModal("Assault!", story, "fight", [=] {
        StatChange::ChangeStat(Stat::karma, ASSAULT_KARMA);
        Conclude(SecondToFirstPerson(story));
        // Saved before the rolls, so the assault is on record whatever follows.
        ShowAndSave();
        if (HandleWholeRoll(NPC_ASSAULT_JAIL_RATE)) {
            JailManager::instance->StartJailFlow(JailManager::ASSAULT);
            // Leaving here keeps arrest and beating apart.
            return;
        }
        if (!HandleWholeRoll(FRIEND_ENCOUNTER_RETALIATE_RATE)) return;
        // Comes before the injury's text is put together, so that StatLine can include the loss.
        ChangeHappiness(BEATEN_HAPPINESS);
        BodyDataUtils::HandleRandomPlayerBodyDamage(
            BEATEN_DAMAGE, Lines({name + " recovered and in a confused rage, pushed you to the ground!", StatLine()}),
            true, true);
        StatChange::ChangeStat(Stat::health, -BEATEN_DAMAGE);
        // The injury has told of both losses already.
        StatChange::ClearChangeHistory();
    });
}

}  // namespace

// The rest of the year may have cost health since they met, or brought a company closer to its end.
void PersonEncounterModal::OnShow() {
    // A sentence saddens more than a beating, and nobody gets both.
    buttons.btn2.SetExtraText(fmt::format("{}% risk of arrest: {}", NPC_ASSAULT_JAIL_RATE,
                                          JailManager::DescribeSentence(JailManager::ASSAULT, BEATEN_DAMAGE)));
}

void SocialManager::RollFriendEncounter(FriendEncounterType encounterType) {
    // The dead, the jailed and the homeless meet nobody, not even with alwaysEncounterFriend.
    if (Life().isDead || Life().isJailed || PlayerStatusUtils::IsHomeless()) return;
    const std::optional<Encounter> encounter = RollEncounter(encounterType, alwaysEncounterFriend);
    if (!encounter) return;

    const IntRange ages = AgesToMeet(encounter->ages);
    // The stranger exists before the player chooses, because the modal shows them. The actions
    // share the pointer, so whoever is shown is the one who is chatted with or struck.
    const auto stranger = GenerateFriend(ages.min, ages.max);
    // Filled in once, as the modal and all three actions use the same text.
    const std::string story = ReplaceStrings(encounter->description);
    Modals().Open<PersonEncounterModal>()->UpdateModal(
        "Encounter", story, *stranger,
        {{.text = "Chat",
          .action = AfterTelling(story,
                                 [stranger] {
                                     Chat(stranger);
                                     ShowAndSave();
                                 }),
          .extraText = MayChatFade() ? HappinessRisk(-AWKWARD_HAPPINESS) : ""},
         {.text = MayStrike(*stranger) ? "Assault" : "",
          .action = AfterTelling(story, [stranger] { Assault(*stranger); })},
         {"Ignore", AfterTelling(story, [] {
              EventsManager::AddEvent("I left it at that, and went on with my day.");
              ShowAndSave();
          })}});
}

std::shared_ptr<Friend> SocialManager::GenerateFriend(int minAge, int maxAge) {
    return Friend::Create(Gender::any, minAge, maxAge, Life().age);
}

void SocialManager::AddFriend(std::shared_ptr<Friend> newFriend) {
    // Looked up by id, so adding the same friend twice leaves one entry. The tab is refreshed in
    // both cases.
    if (!GetPersonByRelationship(Relationship::FRIEND, newFriend->id)) Life().friends.push_back(std::move(newFriend));
    UpdateTab();
}

void SocialManager::RemoveFriend(const Person& formerFriend) {
    // As in RemoveSibling, the id is copied because the friend may be destroyed during the
    // erasure.
    std::erase_if(Life().friends, [id = formerFriend.id](const auto& other) { return other->id == id; });
    UpdateTab();
}
