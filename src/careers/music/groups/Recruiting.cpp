// Inviting friends, family and other musicians into a group.
#include "careers/music/MusicSwitches.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/groups/GroupRows.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Features.h"
#include "life/fame/FamousPerson.h"
#include "life/people/SocialUtils.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "ui/widgets/ActionButtons.h"

using namespace StageTelling;

namespace {

// Applies to friends and family; the musicians' list isn't filtered by age here.
constexpr int MIN_GROUP_INV_AGE = 16;
// A full offer is 15 unknown musicians and 2 stars, 17 people in all.
constexpr int NUM_RECRUIT_GROUP_GEN = 15, NUM_FAMOUS_RECRUIT_GROUP_GEN = 2;
constexpr DoubleRange RATE_PER_CLOSENESS = {1.1, 2.0};
constexpr double FAME_OF_A_STAR = 14;

// This year's: a few stars who play alone, and many who are still unknown.
const MusicianData::List<FamousPerson>& GetRecruitMusiciansDataList() {
    // The draw is made once and kept in the player's data, so each later call returns the same
    // people until that list is emptied. The reference below is needed for this: filling a copy
    // would lose the draw.
    MusicianData& musician = SafeGetMusicianData();
    auto& offered = musician.recruitableMusicians;
    if (!offered.empty()) return offered;

    auto soloists = GetValues(FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN));
    // The check for missing musician data comes first, because the second test reads from it.
    std::erase_if(soloists,
                  [](const auto& star) { return !star->GetMusicianData() || star->GetMusicianData()->IsInGroup(); });
    offered = GetRandomElementsFromList(musician.generatedRandomMusicians, NUM_RECRUIT_GROUP_GEN);
    for (const auto& star : GetRandomElementsFromList(soloists, NUM_FAMOUS_RECRUIT_GROUP_GEN)) offered.push_back(star);
    // Without shuffling, the stars would stand together at the end of the list. Saving right after
    // keeps this draw for the next time the game is loaded.
    Shuffle(offered);
    SaveDataManager::instance->Save();
    return offered;
}

// Gathers candidates from one of the two circles, then drops the dead, those already in the group
// and those who have refused. A refusal by either circle goes on the same list of ids.
MusicGroup::People WhoMayBeAsked(const MusicGroup& group, bool amongMusicians) {
    MusicGroup::People people;
    if (!amongMusicians)
        people = SocialUtils::GetSocialEntitiesDataList(MIN_GROUP_INV_AGE, false, true, true, true, false);
    // A musician who has become the player's partner is family now.
    else
        for (const auto& musician : GetRecruitMusiciansDataList())
            if (!Life().partner || Life().partner->id != musician->id) people.push_back(musician);
    std::erase_if(people, [&](const auto& person) {
        return person->isDead || group.membersMap.contains(person->id) ||
               Contains(SafeGetMusicianData().rejectedMusiciansList, person->id);
    });
    return people;
}

// The relationship to the player goes before fame, so a famous friend is stored as FRIEND and
// GetMemberEntity will look for them among friends. Only people outside those three roles are
// sorted into famous or random musicians.
GroupMemberType GetPersonMemberType(const Person& person) {
    switch (person.GetRelationship()) {
        case Relationship::SIBLING:
            return GroupMemberType::SIBLING;
        case Relationship::FRIEND:
            return GroupMemberType::FRIEND;
        case Relationship::PARTNER:
            return GroupMemberType::PARTNER;
        default:
            return FameUtils::GetFamousMusicianById(person.id) ? GroupMemberType::FAMOUS
                                                               : GroupMemberType::RANDOM_MUSICIAN;
    }
}

// Adds somebody who has accepted. A musician's title comes from their skills, anyone else's from
// their relation to the player.
void Welcome(MusicGroup& group, const std::shared_ptr<Person>& person) {
    const bool isMusician = person->Is<FamousPerson>();
    const std::string title = isMusician ? GetMusicianTypeStringFromSkills(GetPersonMusicSkillMap(*person), true)
                                         : person->GetRelationToPlayer(true);
    // Must come before AddMember: that call rebuilds the combined skills at once, and
    // GetMemberEntity looks in this store for a random musician. Stored later, the newcomer could
    // be missing from the rebuilt map.
    if (isMusician) SafeGetMusicianData().musiciansInGroup[person->id] = person;
    group.AddMember(
        {person->id, GetPersonMemberType(*person), person->GetFullName(), title, person->fame, person->GetGender()},
        true);
    // Fame of exactly 14 counts. RemoveMember doesn't lower this number, so it tells how many
    // stars were recruited, not how many are still there.
    if (person->fame >= FAME_OF_A_STAR) group.numFamousRecruited++;
    // The achievement receives the running total and not a step of one.
    AchievementManager::UpdateAchievement(AchievementUtils::MusicAchievement::FAMOUS_PEOPLE_IN_GROUP,
                                          group.numFamousRecruited, false);
}

}  // namespace

namespace MusicianUtils {

// The shared age lock for joining strangers' groups and inviting unknown musicians. It works on
// its own copy of the button, and hands that back with the requirement filled in.
ActionButtonWithDescData WithStrangers(ActionButtonWithDescData way) {
    way.reqText = fmt::format("Age {}", SocialUtils::ADULT_AGE);
    way.isUnlocked = !Life().IsMinor();
    return way;
}

// The group is taken as a shared pointer by value, so it stays alive while this coroutine waits
// for the two answers. The size check counts the living, so a dead member doesn't take up a place.
Task<> RecruitGroup(std::shared_ptr<MusicGroup> group) {
    if (group->GetMemberCount() >= MAX_GROUP_SIZE) {
        Modals().CreateGenericRedModal(
            "Full Group",
            fmt::format("You can't have more than {} members in a group (including yourself)!", MAX_GROUP_SIZE));
        co_return;
    }
    const ModalAnswer circle = co_await Modals().CreateTwoButtonSelectionModal(
        "Invite...", {"Friends & Family", "The people around you might have hidden musical skills!", "social_icon"},
        WithStrangers({"Other Musicians", "An existing musician from the industry", IconOf(MusicianIcon::SINGING)}),
        Colors().groupColor);
    // Closing must be told apart from choosing the second button, because the next line takes any
    // answer that isn't the first button to mean musicians.
    if (circle.IsClosed()) co_return;

    const bool amongMusicians = !circle;
    const auto person = co_await PickFrom<Person>(
        {.selectionMode = amongMusicians ? SelectionMode::SINGLE_SELECT_EXPANDABLE : SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = amongMusicians ? "Musicians" : "Friends & Siblings",
         .emptyText =
             amongMusicians ? "No Musicians" : fmt::format("No Friends or Siblings\nolder than {}", MIN_GROUP_INV_AGE),
         .dataList = ListOf<GroupRecruitListObj>(WhoMayBeAsked(*group, amongMusicians)),
         .bkgColor = amongMusicians ? Colors().musicianColor2 : Colors().siblings});
    // The pick may be empty, and the career may have ended while the list was open.
    if (!person || !IsMusician(Life())) co_return;
    // The cast throws if the person isn't a FamousPerson. It runs only for the musicians' circle,
    // whose list holds nothing else.
    HandleGroupRecruitResult(*group, person,
                             amongMusicians ? GetArtistInviteSuccessRate(dynamic_cast<FamousPerson&>(*person))
                                            : CalcPersonRecruitSuccessRate(*person));
}

// Adding one leaves a small chance even at closeness 0, where the rate is 1 or 2. At closeness 60
// it ranges from 61 × 1.1, about 67, to 122, which is cut to 100. The factor is drawn anew on each
// call, so two calls for one person can differ.
double CalcPersonRecruitSuccessRate(const Person& person) {
    return std::clamp(Round(RandomRangeInclusive(RATE_PER_CLOSENESS) * (person.GetCloseness() + 1)), 0.0, 100.0);
}

// Settles the invitation with a single roll, on which the switch that makes everyone accept takes
// precedence. The group may still have no name, so both messages have a wording without one.
void HandleGroupRecruitResult(MusicGroup& group, const std::shared_ptr<Person>& person, double successRate) {
    const std::string name = BoldText(person->GetFullName());
    const bool isNamed = !group.name.empty();
    if (Switches().inviteAlwaysAccept || HandleRoll(successRate)) {
        Welcome(group, person);
        const std::string joined = "joined " + (isNamed ? group.GetDisplayName() : "your group") + "!";
        Modals().CreateGenericGreenModal("Accepted", name + " accepted the invitation and has officially " + joined);
        // Comparing addresses limits the log line to the group the player is in now. For any other
        // group, the modal alone tells of the new member.
        if (&group == SafeGetMusicianData().group.get()) Conclude(name + " " + joined);
    } else {
        // WhoMayBeAsked hides the people on this list, so the same person can't be invited again
        // while their id stays there.
        SafeGetMusicianData().rejectedMusiciansList.push_back(person->id);
        Modals().CreateGenericRedModal(
            "Declined",
            fmt::format("{} declined the invitation to join your group{}.\n\n<i>{}</i>", name,
                        isNamed ? ", " + group.GetDisplayName() : "",
                        person->Is<FamousPerson>() ? "Next year brings other musicians. More fame would help!"
                                                   : "You may ask again next year. More closeness would help!"),
            "sad");
    }
    ShowAndSave();
}

}  // namespace MusicianUtils
