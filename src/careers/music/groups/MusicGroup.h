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
