// A musician in a group works on two sides: alone, and with the group. Each has its own name, skills and shelves.
#pragma once
#include "careers/music/MusicianData.h"
#include "careers/music/skills/MusicSkills.h"
#include "util/Task.h"

#include <optional>

// Points into the life, so it is never kept across a wait.
struct Side {
    // Without a group there is only the player's own.
    static Side Of(bool isGroup);

    bool isGroup;
    Guid artistId;
    std::string artistName;
    int memberCount;
    const MusicSkillExpMap& skills;
    MusicianData::ById<Song>&drafts, &releasedSongs;
    MusicianData::ById<CoverSong>& covers;
    MusicianData::ById<Album>& albums;
    std::vector<Guid>& songsIdsInAlbum;
};

namespace MusicianUtils {

// Whether it is done with the group. Who has none isn't asked, and who closes the dialog gives no answer.
Task<std::optional<bool>> AskSide(std::string title, std::string groupDesc, std::string soloDesc);

}  // namespace MusicianUtils
