#include "careers/music/songs/Song.h"

#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/groups/MusicGroup.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"

std::string Song::GetDisplaySongName() const {
    return ZtUtils::BoldText(featuredArtistName.empty() ? name : name + " ft. " + featuredArtistName);
}

bool Song::IsPlayerSong() const {
    const MusicianData* player = Life().musicianData.get();
    if (!player) return false;
    // A cover has the id of the song that it covers, so it is looked for among the covers alone.
    const auto holds = [this](const auto& owner, const auto& covers) {
        return IsCover() ? covers.contains(id) : owner.releasedSongs.contains(id) || owner.songs.contains(id);
    };
    return holds(*player, player->newCoveredSongs) ||
           (player->group && holds(*player->group, player->group->coveredSongs));
}

double Song::GetTotalPlays() const { return isReleased ? MusicianUtils::SumOfPlays(platformPlaysMap) : 0; }

void Song::ChangeMastery(double changeAmount) {
    if (!std::isfinite(mastery)) mastery = 0;
    ZtUtils::ChangeDoubleRespectMinMax(mastery, changeAmount, 0, SONG_MASTERY_MAX);
}
