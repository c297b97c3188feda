#include "careers/music/songs/Song.h"

#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/groups/MusicGroup.h"
#include "core/GameData.h"
#include "life/fame/FameUtils.h"
#include "life/fame/FamousPerson.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

namespace {

constexpr double POPULARITY_PER_FAME_LEVEL = 4, SHARE_OF_FEATURED_FAME = 0.5, INIT_POPULARITY_SPREAD_PCT = 5;

}  // namespace

std::string Song::GetDisplaySongName() const {
    return ZtUtils::BoldText(featuredArtistName.empty() ? name : name + " ft. " + featuredArtistName);
}

bool Song::IsPlayerSong() const {
    const MusicianData* player = Life().musicianData.get();
    if (!player) return false;
    return player->FindOwnSong(id) || player->FindCoverSong(id) || (player->group && player->group->id == artistId);
}

double Song::GetTotalPlays() const { return isReleased ? MusicianUtils::SumOfPlays(platformPlaysMap) : 0; }

void Song::ChangeMastery(double changeAmount) {
    if (!std::isfinite(mastery)) mastery = 0;
    ZtUtils::ChangeDoubleRespectMinMax(mastery, changeAmount, 0, SONG_MASTERY_MAX);
}

int Song::CalcInitSongPopularity() const {
    double fame = FameUtils::GetCurrentFameLevel() + 1;
    if (const auto star = featuredArtistId ? FameUtils::GetFamousMusicianById(*featuredArtistId) : nullptr)
        fame = std::ceil(fame + star->fame * SHARE_OF_FEATURED_FAME);
    return ToInt(ZtUtils::RandomPercentSymmetrical(fame * POPULARITY_PER_FAME_LEVEL, INIT_POPULARITY_SPREAD_PCT));
}

void Song::PopularityChange(int change) {
    ZtUtils::ChangeIntRespectMinMax(popularity, change, SONG_POPULARITY_MIN, SONG_POPULARITY_MAX);
    if (popularity < SONG_POPULARITY_MAX || maxPopularityReached) return;
    maxPopularityReached = true;
    AchievementManager::UpdateAchievement(AchievementUtils::SONG_POPULARITY, 1, true);
}

int Song::GetRanking() const {
    const MusicianData& player = MusicianUtils::SafeGetMusicianData();
    for (const auto* chart : {&player.topSongsAllTime, &player.topSongsYear})
        for (size_t place = 0; place < chart->size(); place++)
            if ((*chart)[place].get() == this) return int(place) + 1;
    return -1;
}

std::string Song::GetRankingString() const {
    const int ranking = GetRanking();
    return ranking < 0 ? "N/A" : "#" + std::to_string(ranking);
}
