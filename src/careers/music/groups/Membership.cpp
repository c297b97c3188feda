// Joining, forming and leaving a group.
#include "careers/music/Focus.h"
#include "careers/music/MusicSwitches.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/GroupModals.h"
#include "careers/music/groups/GroupRows.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/skills/SkillLevels.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/widgets/ActionButtons.h"

using namespace StageTelling;

namespace {

using GroupPtr = std::shared_ptr<MusicGroup>;

// Both bounds are percentages. The upper one applies before a famous group's pride is subtracted
// and the lower one after it, so no deduction can push the rate below 1.
constexpr double LEAST_JOIN_RATE = 1, MOST_JOIN_RATE = 99;
// Every member of a famous group takes half of this off the rate.
constexpr IntRange STAR_PRIDE = {20, 29};
// The base is 2 for each entry in the group's member map, which leaves out the player: four others
// give 8 before the random spread.
constexpr double HAPPINESS_PER_MEMBER = 2, HAPPINESS_SPREAD_PCT = 50;

// Checked again after each wait on a picker or form, because the player may have stopped being a
// musician or gained a group in the meantime. The career check comes first, so the group is read
// only for a musician.
bool IsSolo() { return IsMusician(Life()) && !SafeGetMusicianData().group; }

// The player's own record deal ends here.
void BecomeMember(const GroupPtr& group) {
    // Joining and forming both end up here. Callers must build any text about the old record deal
    // first, because the label is gone after the next line. The player flag must be set before the
    // skill map is rebuilt below, since that rebuild uses it to decide whether the player's skills
    // count.
    MusicianData& musician = SafeGetMusicianData();
    musician.recordLabel = nullptr;
    musician.group = group;
    group->isPlayerGroup = true;
    // The player may know them from an earlier group: one has become their partner since, died, or left their life.
    if (Life().partner) group->ChangeMemberType(Life().partner->id, GroupMemberType::PARTNER);
    // The loop walks a list of keys and not the map, because RemoveMember erases from the map on
    // the way. Passing false puts off the skill rebuild, which then happens once after the loop,
    // when the dead are marked and the lost are gone.
    for (const Guid id : GetKeys(group->membersMap)) {
        MemberMetadata& member = group->membersMap.at(id);
        if (const auto person = MusicGroup::GetMemberEntity(member)) member.isDead = person->isDead;
        else group->RemoveMember(id, false);
    }
    group->UpdateCombinedSkillMap();
    // While the player is in it, a famous group isn't listed among the world's famous ones.
    // HandleGroupLeave puts it back.
    Life().famousMusicGroups.erase(group->id);
    ChangeHappiness(
        ToInt(RandomPercentSymmetrical(HAPPINESS_PER_MEMBER * double(group->membersMap.size()), HAPPINESS_SPREAD_PCT)));
}

// Rolls once for the request. A refusal records the group's id and changes nothing else about
// membership; an acceptance goes through BecomeMember, then the announcement, the log line and the
// achievement.
void AskToJoin(const GroupPtr& group) {
    MusicianData& musician = SafeGetMusicianData();
    const std::string name = group->GetDisplayName();
    if (!Switches().inviteAlwaysAccept && !HandleRoll(CalcPlayerGroupJoinSuccessRate(*group))) {
        // JoinGroup leaves out the groups whose ids are on this list, so the same group can't be
        // asked again while its id stays there.
        musician.rejectedMusiciansList.push_back(group->id);
        Modals().CreateGenericRedModal("Rejected",
                                       name +
                                           " rejected your request to join their group!\n\n"
                                           "<i>You may ask again next year. More skill and fame would help!</i>",
                                       "sad");
        return ShowAndSave();
    }

    // These plain pointers are read before BecomeMember, which clears the player's label. The
    // player's one isn't used after the comparison below, while the group still holds its own
    // label when the message is built. Labels are compared by name, so a player already signed to
    // the group's label is told of no loss.
    const RecordLabel *theirs = group->recordLabel.get(), *own = musician.recordLabel.get();
    const std::string lostDeal = own && theirs && own->name == theirs->name ? "" : GetRecordLabelLostString();
    BecomeMember(group);
    SocialMediaUtils::CreatePostableResultModal(
        fmt::format("You are now officially a member of {}{}{}!{}", group->isFamous ? "the famous group, " : "", name,
                    theirs ? ", who are signed under " + theirs->GetDisplayName() : "", lostDeal),
        group->GetGroupIconName(),
        {SocialMediaTopic::MUSICIAN_GENERAL, "Joined a group!", "I'm now officially part of " + name + "!",
         group->GetGroupIconName()});
    Conclude(musician.GetArtistName() + " is now a member of " + name + "!");
    if (group->isFamous)
        AchievementManager::UpdateAchievement(AchievementUtils::MusicAchievement::JOIN_FAMOUS_GROUP, 1, false);
    ShowAndSave();
}

// Offers the generated groups that haven't refused the player and still have a living member who
// can be found. The list is a copy, so filtering and sorting leave the player's own data as it
// was.
Task<> JoinGroup() {
    const MusicianData& musician = SafeGetMusicianData();
    std::vector<GroupPtr> groups = GetValues(musician.generatedGroups);
    std::erase_if(groups, [&](const GroupPtr& group) {
        return Contains(musician.rejectedMusiciansList, group->id) || group->GetMembersDataList(true).empty();
    });
    // Ascending order puts the least famous groups first, and groups of equal fame keep the order
    // they had.
    std::ranges::stable_sort(groups, {}, &MusicGroup::GetGroupFameLevel);

    const GroupPtr group = co_await PickFrom<MusicGroup>({.selectionMode = SelectionMode::SINGLE_SELECT_EXPANDABLE,
                                                          .titleText = "Groups",
                                                          .emptyText = "No Groups",
                                                          .extraInfoText = GetRecordLabelLossHelperString(),
                                                          .dataList = ListOf<JoinGroupListObj>(groups),
                                                          .bkgColor = Colors().groupColor});
    if (group && IsSolo()) AskToJoin(group);
}

// Focus is checked before the form opens but spent only once the form is confirmed and the player
// is still solo, so backing out costs nothing.
Task<> FormGroup() {
    if (!CheckFocus(NewGroupModal::FORM_GROUP_FOCUS_COST)) co_return;
    const auto form = Modals().Open<NewGroupModal>(Turn::AT_ONCE);
    form->UpdateModal();
    if (!co_await form || !IsSolo()) co_return;

    // Both strings must be made before BecomeMember: the first call spends the focus, and the
    // second describes a record deal that is about to be cleared.
    const std::string focusLine = UseFocusAndGetChangeString(NewGroupModal::FORM_GROUP_FOCUS_COST);
    const std::string lostDeal = GetRecordLabelLostString();
    const GroupPtr group = form->tempGroup;
    BecomeMember(group);
    // One ending serves two sentences: the modal puts "You and ..." before it, and the log puts
    // "... and I".
    const std::string news = fmt::format("officially formed the group, {}!\n{}", group->GetDisplayName(), focusLine);
    Modals().CreateBasicModal("New Group", "You and " + group->GetMembersString() + " " + news + lostDeal,
                              IconOf(MusicianIcon::GROUP_BAND), {{"Great!"}},
                              {.bkgColor = Colors().musicianColor, .turn = Turn::PRIORITY});
    Conclude(group->GetMembersString() + " and I " + news);
    ShowAndSave();
}

// The player knows only their own part.
double MasteryAlone(const Song& song) { return song.mastery / song.GetRevenueDivideAmnt(); }

// They move, so that a group which takes the player back doesn't hold them a second time.
template <class Works> void TakeAlong(Works& groups, Works& own) { own = Combine(std::exchange(groups, {}), own); }

}  // namespace

namespace MusicianUtils {

// A player in a group goes straight to its details. Anyone else chooses between joining, which
// WithStrangers locks for minors, and forming a group, which has no such lock here.
void ShowGroups() {
    if (SafeGetMusicianData().group) return Modals().Open<GroupDetailsModal>(Turn::AT_ONCE)->UpdateModal();
    Modals().CreateTwoButtonSelectionModal("Groups",
                                           WithStrangers({"Join Group", "Look for an existing group to join",
                                                          IconOf(MusicianIcon::GROUP_BAND), [] { JoinGroup(); }}),
                                           {"Form Group", "Make your own group with friends or other musicians",
                                            IconOf(MusicianIcon::MUSIC_GROUP), [] { FormGroup(); }},
                                           Colors().groupColor);
}

// The ratio of the player's skill and fame to the group's is rounded to a whole number before it
// becomes a percentage, so it acts as a threshold. With 12 against 20, 0.6 rounds to 1, giving
// 100, capped at 99. With 8 against 20, 0.4 rounds to 0, and the floor makes it 1. A famous group
// of four that rolls 24 takes off 24 × 0.5 × 4 = 48, leaving 51. That roll is new on each call, so
// two calls for the same famous group can differ.
double CalcPlayerGroupJoinSuccessRate(const MusicGroup& group) {
    const double theirs = GetSkillLevelFromGenre(group.genre, group.combinedSkillExpMap) + group.GetGroupFameLevel();
    const double own = GetSkillLevelFromGenre(group.genre, GetPlayerMusicSkillMap()) + FameUtils::GetCurrentFameLevel();
    const double penalty = group.isFamous ? RandomRangeInclusive(STAR_PRIDE) * 0.5 * group.GetMemberCount() : 0;
    // Who is more than half as good as they are is good enough.
    return std::max(LEAST_JOIN_RATE, std::min(MOST_JOIN_RATE, Round(own / std::max(theirs, 1.0)) * 100) - penalty);
}

// Asks first, then does the leaving through HandleGroupLeave. The name and label are taken
// beforehand because the closing message still needs them after the deal is cleared.
Task<> LeaveGroup() {
    const GroupPtr group = SafeGetMusicianData().group;
    if (!group) co_return;
    const std::string name = group->GetDisplayName();
    const auto label = SafeGetMusicianData().GetRecordLabel();
    // Nobody else keeps a group of the player's own going.
    const char* howLong = SafeGetMusicianData().generatedGroups.contains(group->id) ? "" : " for good";
    const ModalAnswer isSure = co_await Modals().CreatePriorityBasicModal(
        "Leave Group", "Are you sure you want to leave " + name + howLong + "?" + GetGroupLossString(),
        IconOf(MusicianIcon::SONG), {{"Leave", {}, ButtonThemeType::RED_BUTTON}, {"Cancel"}},
        {.showClose = true, .bkgColor = Colors().negRedColor});
    // The answer may come after the career has ended or the group has changed, so the player must
    // still be in the very group the question was about.
    if (!isSure || !IsMusician(Life()) || SafeGetMusicianData().group != group) co_return;

    HandleGroupLeave();
    Modals().CreateGenericRedModal(
        "Left",
        fmt::format("You've officially left {0}{1} and are now a <b>solo artist</b>!\n\n"
                    "Your <b>song mastery</b> with all songs from {0} is now reduced...",
                    name, label ? ", <b>losing</b> your record deal with " + label->GetDisplayName() + "," : ""),
        IconOf(MusicianIcon::MIC_DROP));
    Conclude("I left " + name + " and went solo");
    ShowAndSave();
}

// A preview for the question, so it must run while the player still has a group, which it
// dereferences without a check. It changes nothing: mastery is worked out here with the same
// MasteryAlone that HandleGroupLeave later applies.
std::string GetGroupLossString() {
    const MusicGroup& group = *SafeGetMusicianData().group;
    MusicianData::List<Song> songs = GetValues(group.releasedSongs);
    for (const auto& [id, cover] : group.coveredSongs) songs.push_back(cover);
    // Each term is divided by the song count, which makes both sums averages and avoids dividing
    // by zero when there are no songs. Two songs with mastery 80 and 40 give 40 + 20 = 60
    // together; if each has a divisor of 2, the player alone keeps 20 + 10 = 30.
    double together = 0, alone = 0;
    for (const auto& song : songs) {
        together += song->mastery / double(songs.size());
        alone += MasteryAlone(*song) / double(songs.size());
    }

    std::string losses;
    if (const auto label = SafeGetMusicianData().GetRecordLabel())
        losses += "\n" + StatChangeFormat("Lost record deal", label->GetDisplayName());
    // Comparing the rounded figures avoids a line that would show the same percentage on both
    // sides.
    if (Round(together) != Round(alone))
        losses += "\n" + StatChangeFormat("Mastery of its " + StringWithCount(std::ssize(songs), "song"),
                                          StringRed(fmt::format("{}% → {}%", Round(together), Round(alone))));
    if (!group.songs.empty())
        losses += "\n" + StatChangeFormat("Drafts you can't release", BoldText(double(group.songs.size())));
    return losses + GetLostFameString();
}

// An empty id means the player is the one leaving; otherwise it is a member who goes. With no
// performance or tour ahead there is nothing to report, and the group isn't touched.
std::string GetLostFameString(Guid lostMember) {
    const MusicianData& musician = SafeGetMusicianData();
    if (musician.GetUpcomingPerformances().empty() && musician.tours.empty()) return {};
    // Works on a copy, so erasing the member here doesn't remove them from the real group. If the
    // player has fame 5 and the members 8 and 12, losing the 12 leaves 8, while the player leaving
    // falls back to 5.
    MusicGroup others = *musician.group;
    others.membersMap.erase(lostMember);
    const int before = GetPerformingFameLevel();
    const int left = lostMember.IsEmpty() ? FameUtils::GetCurrentFameLevel() : others.GetGroupFameLevel();
    if (left == before) return {};
    return "\n" + StatChangeFormat("Fame on stage", StringRed(fmt::format("{} → {}", before, left)));
}

// Splits the shared work between player and group. The player's link is cut first, so a second
// call finds no group and returns.
void HandleGroupLeave() {
    MusicianData& musician = SafeGetMusicianData();
    const GroupPtr group = std::exchange(musician.group, nullptr);
    if (!group) return;

    const auto forgetTheOthers = [](const auto& songs) {
        for (const auto& [id, song] : songs) song->mastery = MasteryAlone(*song);
    };
    // This must come before the songs are moved, because it walks the group's own maps and they
    // are empty afterwards. A song with mastery 60 and a divisor of 3 is left with 20.
    forgetTheOthers(group->releasedSongs);
    forgetTheOthers(group->coveredSongs);
    TakeAlong(group->songs, musician.songs);
    TakeAlong(group->releasedSongs, musician.releasedSongs);
    TakeAlong(group->coveredSongs, musician.newCoveredSongs);
    TakeAlong(group->albums, musician.albums);
    for (const Guid id : std::exchange(group->songsIdsInAlbum, {})) musician.songsIdsInAlbum.push_back(id);

    // The order matters from here on. The player flag must drop before the skill map is rebuilt,
    // or the player's skills would still count. With the recruited musicians cleared,
    // GetMemberEntity looks for members of that type through FindMusician instead.
    musician.recordLabel = nullptr;
    musician.musiciansInGroup.clear();
    group->isPlayerGroup = false;
    group->UpdateCombinedSkillMap();
    if (group->isFamous) Life().famousMusicGroups[group->id] = group;
    GroupDetailsModal::UpdateOpen();
}

}  // namespace MusicianUtils
