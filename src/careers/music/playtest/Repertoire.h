// For trying out the stage: a musician who has songs to play, without the years of writing them.
#pragma once
#include "careers/music/MusicianData.h"
#include "careers/music/albums/Album.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/songs/Song.h"
#include "core/GameData.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"

// Released, and the group's when there is one.
inline MusicianData::List<Song> GiveSongs(int count, MusicGenre genre, int quality, double mastery) {
    // Writes finished songs straight into the record, without spending focus or opening a dialog.
    MusicianData& musician = MusicianUtils::SafeGetMusicianData();
    MusicianData::List<Song> songs;
    for (int i = 0; i < count; i++) {
        const auto song = songs.emplace_back(std::make_shared<Song>());
        song->id = Guid::NewGuid();
        // A song is stored at the end of its pass, so the count covers those before it and names
        // go on from there: after eight released songs comes number 9.
        song->name = "Your Last Train " + std::to_string(musician.GetReleasedSongsCount() + 1);
        song->artistName = musician.stageName;
        song->genre = genre;
        song->quality = song->popularity = quality;
        song->mastery = mastery;
        song->isReleased = true;
        song->isGroup = musician.group != nullptr;
        // A group of four divides the revenue by 4, a solo artist by 1.
        song->revenueDivideAmnt = musician.group ? musician.group->GetMemberCount() : 1;
        (musician.group ? musician.group->releasedSongs : musician.releasedSongs)[song->id] = song;
    }
    // The same objects as in the record, so a change through this list shows there too.
    return songs;
}

inline std::shared_ptr<Album> GiveAlbum(const MusicianData::List<Song>& songs) {
    const auto album = Album::Create("Warm Bread", songs);
    return MusicianUtils::SafeGetMusicianData().albums[album->id] = album;
}

// Ten followers above the threshold: level 3 gets the requirement for level 2 plus 10, level 0
// gets none.
inline void GiveFameLevel(int level) {
    SocialMediaUtils::GetProfile(Life()).followers = level > 0 ? FameUtils::GetFameRequiredForLevel(level - 1) + 10 : 0;
}
