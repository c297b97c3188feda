// The members of the player's group are people: they grow older, fall out with the player, and die.
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/groups/FamousMusicians.h"
#include "careers/music/groups/GroupModals.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "life/fame/FamousPerson.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/together/SocialActionButton.h"

using namespace StageTelling;

namespace {

constexpr int CLOSENESS_LOSS = 50;

// The player's, if that person is in it.
MusicGroup* GroupWith(Guid personId) {
    // The pointer is good only until the next wait, as the group may be gone by then, so callers
    // ask again.
    return IsMusicianAndHasGroupMember(Life(), personId) ? SafeGetMusicianData().group.get() : nullptr;
}

void Dismiss(MusicGroup& group, Guid personId) {
    // Null for a friend who is no musician, and then there is no home to clear. A musician's home
    // is emptied only if it is this group, so one who belongs to another keeps it.
    if (const auto musician = FindMusician(personId))
        if (Guid& home = musician->GetMusicianData()->existingNpcGroupId; home == group.id) home = {};
    group.RemoveMember(personId, true);
    SafeGetMusicianData().musiciansInGroup.erase(personId);
}

Task<> KickMember(std::shared_ptr<Person> person) {
    if (!GroupWith(person->id)) co_return;
    // Copied as text before the question, because the group may have disbanded by the time the
    // news needs its name.
    const std::string name = BoldText(person->GetFullName()), groupName = GroupWith(person->id)->GetDisplayName();
    // The map doesn't hold the player, so a size of 1 means that the player would be left alone.
    const bool isLast = GroupWith(person->id)->membersMap.size() == 1;

    std::string question = fmt::format("Are you sure you want to kick {} from your group, {}?", name, groupName);
    question += isLast ? " It will <b>disband</b> without its last member." + GetGroupLossString()
                       : GetLostFameString(person->id);
    // The announced loss is capped at what there is: a closeness of 30 shows a loss of 30, and one
    // of 80 a loss of 50.
    question += OnNewLine(person->FormattedClosenessChangeString(-std::min(CLOSENESS_LOSS, person->GetCloseness())));
    const ModalAnswer isSure = co_await Modals().CreatePriorityBasicModal(
        "Kick Member?", question, "kick", {{"Kick", {}, ButtonThemeType::RED_BUTTON}, {"Cancel"}},
        {.bkgColor = Colors().negRedColor});
    // The member may have left while the question was open, so the group is looked up once more.
    if (!isSure || !GroupWith(person->id)) co_return;

    const std::string closeness =
        OnNewLine(person->FormattedClosenessChangeString(person->ChangeCloseness(-CLOSENESS_LOSS)));
    Dismiss(*GroupWith(person->id), person->id);
    // The member goes first and the group after, since Dismiss needs the group to be there still.
    if (isLast) HandleGroupLeave();
    SocialManager::instance->HidePersonDetails();

    Modals().CreateGenericRedModal(
        "Kicked",
        fmt::format(
            "You've kicked {} from the group! {} was not very happy about the decision...{}{}", name,
            person->HeOrShe(true), closeness,
            isLast ? "\n\nYou're the only member left in " + groupName + " so the group <b>disbanded</b>." : ""),
        IconOf(MusicianIcon::GROUP_BAND));
    Conclude(fmt::format("{} was kicked from {}!{}", name, groupName, closeness));
    ShowAndSave();
}

// Friends and family have their own way to be let go. Without this, a dead musician would stay on the line-up for ever.
Task<> MoveOnFrom(std::shared_ptr<Person> person) {
    if (!GroupWith(person->id)) co_return;
    const ModalAnswer isSure = co_await Modals().CreatePriorityBasicModal(
        "Move On",
        fmt::format("Do you want to move on and take {} off the line-up of {}?{}", BoldText(person->GetFullName()),
                    GroupWith(person->id)->GetDisplayName(), GetLostFameString(person->id)),
        IconOf(MusicianIcon::GROUP_BAND), {{"Move On"}, {"Cancel"}}, {.bkgColor = Colors().groupColor});
    // Membership isn't checked again here, because HandleGroupMemberCutTies returns at once for
    // somebody who is no longer in the group.
    if (!isSure) co_return;
    HandleGroupMemberCutTies(*person);
    SocialManager::instance->HidePersonDetails();
    ShowAndSave();
}

}  // namespace

namespace MusicianUtils {

void ShowGroupMember(const std::shared_ptr<Person>& person) {
    if (!GroupWith(person->id)) return;
    // The button's action holds the shared pointer itself, so the person lives as long as the
    // button does.
    const SocialActionButtonData kick = {
        {.btnText = "Kick from Group", .icon = "kick", .btnAction = [person] { KickMember(person); }},
        SocialAction::MUSIC_GROUP_KICK};
    const SocialActionButtonData moveOn = {
        {.btnText = "Move On", .icon = "icon:content-cut", .btnAction = [person] { MoveOnFrom(person); }},
        SocialAction::CUT_TIES};
    // A dead member who can't be let go by cutting ties gets Move On, and anybody else the kick.
    // UpdateOpen goes along as a callback that redraws the group's dialog if it is open.
    const bool isMournedHereAlone = person->isDead && !SocialUtils::CanCutTies(person.get());
    SocialManager::instance->ShowPersonDetails(person, {isMournedHereAlone ? moveOn : kick},
                                               GroupDetailsModal::UpdateOpen);
}

void GroupMembersAdvance() {
    if (!IsMusician(Life())) return;
    // Done even without a group, so that last year's recruits don't stay on offer.
    SafeGetMusicianData().recruitableMusicians.clear();
    // A copy of the pointer, so that the group outlives the loop whatever a death sets off.
    const std::shared_ptr<MusicGroup> group = SafeGetMusicianData().group;
    if (!group) return;
    for (const auto& member : group->GetMembersDataList(true)) {
        // Whoever has a relationship with the player is left out, as this step is not the one that
        // ages them.
        if (member->GetRelationship() != Relationship::NONE) continue;
        // The roll comes before the ageing, and a member it kills doesn't advance. Once the player
        // is dead there are no rolls, but living members still grow older.
        if (!Life().isDead) SocialManager::instance->RollPersonDeath(member);
        if (!member->isDead) member->OnAdvance();
    }
}

void HandleGroupMemberCutTies(const Person& person) {
    MusicGroup* group = GroupWith(person.id);
    if (!group) return;
    Dismiss(*group, person.id);
    const std::string news =
        fmt::format("{} {} {}...", BoldText(person.GetFullName()),
                    person.isDead ? "is no longer officially part of" : "has left the group,", group->GetDisplayName());
    Modals().CreateGenericRedModal(person.isDead ? "Removed From Group" : "Left Group", news,
                                   IconOf(MusicianIcon::GROUP_BAND));
    EventsManager::AddEvent(news);
}

void HandleGroupMemberBecamePartner(Guid personId) {
    if (MusicGroup* group = GroupWith(personId)) group->ChangeMemberType(personId, GroupMemberType::PARTNER);
}

std::string GetLostMemberString(const Person& person) {
    if (!GroupWith(person.id)) return {};
    // For a dead member there is no line about a lost bandmate, only the fame that a booked show
    // would lose.
    return (person.isDead ? "" : "\n" + StatChangeFormat("Lost bandmate", StringRed(person.GetFirstName()))) +
           GetLostFameString(person.id);
}

void UpdateGroupMemberDeathState(const Person& person) {
    // A partner whom the player met on stage is a second person there, and would play on.
    if (const auto musician = FindMusician(person.id)) musician->isDead = person.isDead;
    // Each group holds its own copy of the flag, so it is set wherever the person is listed, and
    // the combined skills are worked out again. A group found in more than one of these places is
    // updated twice, with the same result.
    const auto note = [&](MusicGroup& group) {
        if (!group.membersMap.contains(person.id)) return;
        group.membersMap.at(person.id).isDead = person.isDead;
        group.UpdateCombinedSkillMap();
    };
    for (const auto& [id, group] : Life().famousMusicGroups) note(*group);
    // The famous groups belong to the life and are done by now. What follows needs a career.
    if (!Life().musicianData) return;
    for (const auto& [id, group] : Life().musicianData->generatedGroups) note(*group);
    if (Life().musicianData->group) note(*Life().musicianData->group);
}

std::string WithGrownUps(const std::string& my) {
    std::vector<std::string> company, young;
    if (Life().IsMinor()) company.push_back(my + " " + SocialUtils::GetGuardianString());
    if (const auto& group = SafeGetMusicianData().group)
        for (const auto& member : group->GetMembersDataList(true))
            // A brother or sister is of the player's own family.
            if (member->age < SocialUtils::ADULT_AGE && member->GetRelationship() != Relationship::SIBLING)
                young.push_back(member->GetFirstName());
    // For an adult player, a young Ama alone gives " with Ama's family", while Ama and Ben share
    // one phrase that starts with "the families of". A young player's own guardian comes before
    // them.
    if (young.size() == 1) company.push_back(AppendPossessiveForName(young.front()) + " family");
    else if (!young.empty()) company.push_back("the families of " + PrettyListString(young));
    return company.empty() ? "" : " with " + PrettyListString(company);
}

}  // namespace MusicianUtils
