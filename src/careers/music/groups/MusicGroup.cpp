/*
 * Keeps a band's member list and the values derived from it: gender majority, combined skills and
 * genre. Members are stored as small records, and GetMemberEntity turns a record into the actual
 * person whenever skills or life status are needed. Adding or removing a member refreshes the
 * gender at once and the skills on request, so a caller that makes several changes can pass false
 * and rebuild once at the end. Skill gains go to the people first, and the combined map is then
 * rebuilt from them. The player has no record, and counts through the isPlayerGroup flag instead.
 */
#include "careers/music/groups/MusicGroup.h"

#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/FamousMusicians.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "life/fame/FameUtils.h"
#include "life/fame/FamousPerson.h"
#include "life/people/SocialUtils.h"
#include "util/GenderUtils.h"

using namespace StageTelling;

namespace {

constexpr int TITLE_SIZE = 25;

// Averages the genders' numeric codes and rounds: codes 0, 1 and 1 average 0.67, which gives 1. An
// empty group uses 0, which avoids dividing by zero. Dead members count, the player doesn't.
Gender GetGenderMajority(const MusicGroup& group) {
    double sum = 0;
    for (const auto& [id, member] : group.membersMap) sum += int(member.gender);
    return GenderUtils::GenderFromInt(group.membersMap.empty() ? 0 : RoundToInt(sum / double(group.membersMap.size())));
}

// Relies on the isDead flag saved in each record and not on the person, so names and counts are
// right only while that flag is kept up to date.
std::vector<std::string> LivingMembers(const MusicGroup& group) {
    std::vector<std::string> names;
    for (const auto& [id, member] : group.membersMap)
        if (!member.isDead) names.push_back(member.name);
    return names;
}

// An empty list means everybody alive. A list that becomes empty through the filter stays empty,
// so naming only dead people or outsiders gives nobody a gain.
MusicGroup::People WhoTookPart(const MusicGroup& group, MusicGroup::People listed) {
    if (listed.empty()) return group.GetMembersDataList(true);
    std::erase_if(listed, [&](const auto& person) {
        return SocialUtils::PersonNullOrDead(person) || !group.membersMap.contains(person->id);
    });
    return listed;
}

}  // namespace

std::string MusicianUtils::GetGenderedIdolIcon(Gender gender) {
    return IconOf(gender == Gender::male ? MusicianIcon::IDOL : MusicianIcon::IDOL_FEMALE);
}

std::shared_ptr<MusicGroup> MusicGroup::Create(std::string name, MusicGenre genre, bool isPlayerGroup) {
    auto group = std::make_shared<MusicGroup>();
    group->id = Guid::NewGuid();
    group->name = std::move(name);
    group->genre = genre;
    group->isPlayerGroup = isPlayerGroup;
    return group;
}

// Spaces are trimmed only for display; the stored name keeps them.
std::string MusicGroup::GetDisplayName() const { return BoldText(Trim(name)); }

std::string MusicGroup::GetGroupIconName() const {
    return genre == MusicGenre::IDOL ? GetGenderedIdolIcon(genderMajority) : GetGenreData(genre).iconName;
}

// The flag adds one for the player: with three living members and one dead, the player's group
// counts 4.
int MusicGroup::GetMemberCount() const { return isPlayerGroup + int(LivingMembers(*this).size()); }

// The player's own fame is the starting point in their group, zero in any other. Members count by
// the level saved in their record, not by the person's present fame.
int MusicGroup::GetGroupFameLevel() const {
    int level = isPlayerGroup ? FameUtils::GetCurrentFameLevel() : 0;
    for (const auto& [personId, member] : membersMap) level = std::max(level, ToInt(member.fameLevel));
    return level;
}

// Negative fame is raised to zero before storing. If AddUnique reports that nothing was added, the
// derived values are left alone.
void MusicGroup::AddMember(MemberMetadata member, bool shouldUpdateSkillsMap) {
    member.fameLevel = std::max(0.0, member.fameLevel);
    if (!AddUnique(membersMap, member.id, member)) return;
    genderMajority = GetGenderMajority(*this);
    if (shouldUpdateSkillsMap) UpdateCombinedSkillMap();
}

void MusicGroup::RemoveMember(Guid personId, bool shouldUpdateSkillsMap) {
    if (!membersMap.contains(personId)) return;
    membersMap.erase(personId);
    genderMajority = GetGenderMajority(*this);
    if (shouldUpdateSkillsMap) UpdateCombinedSkillMap();
}

// The type decides where GetMemberEntity searches, so it has to follow a change of relationship or
// the person won't be found.
void MusicGroup::ChangeMemberType(Guid personId, GroupMemberType newType) {
    if (membersMap.contains(personId)) membersMap.at(personId).groupMemberType = newType;
}

std::shared_ptr<Person> MusicGroup::GetMemberEntity(const MemberMetadata& member) {
    // The id is compared as well, because the lookup by role could return somebody else, such as a
    // later partner.
    const auto inLife = [&](Relationship role) -> std::shared_ptr<Person> {
        const auto person = SocialUtils::GetPersonByRelationship(role, member.id);
        return person && person->id == member.id ? person : nullptr;
    };
    switch (member.groupMemberType) {
        case GroupMemberType::FRIEND:
            return inLife(Relationship::FRIEND);
        case GroupMemberType::SIBLING:
            return inLife(Relationship::SIBLING);
        case GroupMemberType::PARTNER:
            return inLife(Relationship::PARTNER);
        // Recruits are looked up in the player's own store first. The player may have no musician
        // data, hence the null check, and whoever isn't there is sought among musicians in
        // general, as famous members are.
        case GroupMemberType::RANDOM_MUSICIAN:
            if (const MusicianData* player = Life().musicianData.get();
                player && player->musiciansInGroup.contains(member.id))
                return player->musiciansInGroup.at(member.id);
            [[fallthrough]];
        case GroupMemberType::FAMOUS:
            return MusicianUtils::FindMusician(member.id);
    }
    return nullptr;
}

// Members who can't be found are skipped even when the dead are wanted, so the result can be
// shorter than membersMap.
MusicGroup::People MusicGroup::GetMembersDataList(bool aliveOnly) const {
    People members;
    for (const auto& [personId, member] : membersMap)
        if (auto person = GetMemberEntity(member); person && !(aliveOnly && person->isDead)) members.push_back(person);
    return members;
}

std::string MusicGroup::GetMembersString(const People& filteredMembersList) const {
    std::vector<std::string> names;
    for (const auto& person : filteredMembersList) names.push_back(person->GetFullName());
    if (names.empty()) names = LivingMembers(*this);
    if (names.empty()) return {};
    return names.size() > 1 ? BoldText(double(names.size())) + " other members" : BoldText(names.front());
}

// The player comes first when it is their group. Dead members stay listed, struck through and
// without the gender colour.
std::string MusicGroup::GenGroupMembersDisplay() const {
    std::vector<std::string> lines;
    const auto add = [&](const std::string& who, const std::string& title) {
        lines.push_back(
            fmt::format("{} {} {}", BULLET_POINT, who, ApplyTextSizeOnString("(" + title + ")", TITLE_SIZE)));
    };
    if (isPlayerGroup) add(SafeGetMusicianData().GetArtistName(), "You");
    for (const auto& [personId, member] : membersMap) {
        const Color color = member.gender == Gender::male ? Colors().male : Colors().female;
        add(BoldText(member.isDead ? StrikethroughText(member.name) : StringColor(member.name, color)), member.title);
    }
    return CombineStringListToString(lines, "\n");
}

// The genre is checked after the new map is in place. If HIPHOP and IDOL share the top and the
// group plays IDOL, it stays with IDOL; it changes only when its genre is no longer among the
// best.
void MusicGroup::UpdateCombinedSkillMap(const People& personList) {
    combinedSkillExpMap =
        GetCombinedSkillMap(personList.empty() ? GetMembersDataList(true) : personList, isPlayerGroup);
    // Between equals, a group stays with what it plays.
    if (!Contains(GetTopGenres(combinedSkillExpMap), genre)) genre = GetTopGenreFromSkills(combinedSkillExpMap);
}

// The gains come first, since the rebuild reads the people's skills. It gets no list on purpose:
// everyone alive counts in the map, not just those who took part.
void MusicGroup::GainSkillExpAllMembers(MusicSkillType skillType, double change, const People& personsList) {
    if (isPlayerGroup) GainSkillExp(skillType, change);
    for (const auto& person : WhoTookPart(*this, personsList)) GainSkillExp(skillType, change, *person);
    UpdateCombinedSkillMap();
}

void MusicGroup::GainSkillExpForGenreForMembers(MusicGenre gainedIn, double skillExpGain, const People& personsList) {
    if (isPlayerGroup) GainSkillExpForGenre(gainedIn, skillExpGain);
    for (const auto& person : WhoTookPart(*this, personsList)) GainSkillExpForGenre(gainedIn, skillExpGain, *person);
    UpdateCombinedSkillMap();
}
