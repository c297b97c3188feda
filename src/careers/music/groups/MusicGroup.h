// A band: the player's, or one of the world's. Its members are people who live elsewhere, and are found by their ids.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/skills/MusicSkills.h"
#include "util/Fields.h"
#include "util/Gender.h"
#include "util/Guid.h"

#include <memory>
#include <string>

struct Album;
struct CoverSong;
struct Person;
struct RecordLabel;
struct Song;

// Where a member's person is kept.
enum class GroupMemberType { FRIEND, SIBLING, PARTNER, RANDOM_MUSICIAN, FAMOUS };

struct MemberMetadata {
    Guid id;
    GroupMemberType groupMemberType = GroupMemberType::FRIEND;
    std::string name, title;
    double fameLevel = 0;
    Gender gender = Gender::male;
    bool isDead = false;
    FIELDS(id, groupMemberType, name, title, fameLevel, gender, isDead)
};

struct MusicGroup {
    template <class T> using ById = OrderedMap<Guid, std::shared_ptr<T>>;
    using People = std::vector<std::shared_ptr<Person>>;

    static std::shared_ptr<MusicGroup> Create(std::string name, MusicGenre genre, bool isPlayerGroup);

    std::string GetDisplayName() const;
    std::string GetGroupIconName() const;
    // Who lives, and so the player too.
    int GetMemberCount() const;
    // That of its most famous member.
    int GetGroupFameLevel() const;

    void AddMember(MemberMetadata member, bool shouldUpdateSkillsMap);
    void RemoveMember(Guid personId, bool shouldUpdateSkillsMap);
    void ChangeMemberType(Guid personId, GroupMemberType newType);
    // Null for somebody who has left the player's life.
    static std::shared_ptr<Person> GetMemberEntity(const MemberMetadata& member);
    People GetMembersDataList(bool aliveOnly) const;

    // "3 other members", or the name of the only one. Without a list, it is all who live; where none does, it is empty.
    std::string GetMembersString(const People& filteredMembersList = {}) const;
    // A line for each.
    std::string GenGroupMembersDisplay() const;

    // The group's genre follows its skills. Without a list, they are those of its members.
    void UpdateCombinedSkillMap(const People& personList = {});
    // For the player, and for those living members who took part. Without a list, all did.
    void GainSkillExpAllMembers(MusicSkillType skillType, double change, const People& personsList = {});
    void GainSkillExpForGenreForMembers(MusicGenre gainedIn, double skillExpGain, const People& personsList = {});

    Guid id;
    std::string name;
    OrderedMap<Guid, MemberMetadata> membersMap;  // Never the player.
    MusicSkillExpMap combinedSkillExpMap;         // The best of all who live, skill by skill.
    MusicGenre genre = MusicGenre::HIPHOP;
    Gender genderMajority = Gender::male;
    bool isPlayerGroup = false;
    ById<Song> songs, releasedSongs;  // The first are drafts.
    ById<CoverSong> coveredSongs;
    ById<Album> albums;
    std::vector<Guid> songsIdsInAlbum;
    std::shared_ptr<RecordLabel> recordLabel;
    int dbGroupId = 0;
    bool isFamous = false;
    int numFamousRecruited = 0;
    FIELDS(id, name, membersMap, combinedSkillExpMap, genre, genderMajority, isPlayerGroup, songs, releasedSongs,
           coveredSongs, albums, songsIdsInAlbum, recordLabel, dbGroupId, isFamous, numFamousRecruited)
};

namespace MusicianUtils {

std::string GetGenderedIdolIcon(Gender gender);

}  // namespace MusicianUtils
