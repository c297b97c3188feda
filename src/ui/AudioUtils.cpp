#include "ui/AudioUtils.h"

#include "careers/leader/LeaderData.h"
#include "careers/music/genres/Genres.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "util/Rounding.h"

#include <map>

namespace AudioUtils {
namespace {

constexpr int LEAST_LEVEL_FOR_GENRE_MUSIC = 2;

const std::map<BGMType, std::string> BGM_KEYS = {
    {BGMType::main_bgm, "main_bgm"},
    {BGMType::jail_bgm, "jail_bgm"},
    {BGMType::ceo_bgm, "ceo_bgm"},
    {BGMType::tuber_bgm, "tuber_bgm"},
    {BGMType::criminal_bgm, "criminal_bgm"},
    {BGMType::hero_bgm, "hero_bgm"},
    {BGMType::leader_war_bgm, "war_bgm"},
    {BGMType::leader_bgm, "leader_bgm"},
    {BGMType::musician_bgm_hiphop, "musician_bgm_hiphop"},
    {BGMType::musician_bgm_rap, "musician_bgm_rap"},
    {BGMType::musician_bgm_rnb, "musician_bgm_rnb"},
    {BGMType::musician_bgm_country, "musician_bgm_country"},
    {BGMType::musician_bgm_pop, "musician_bgm_pop"},
    {BGMType::musician_bgm_rock, "musician_bgm_rock"},
    {BGMType::musician_bgm_jazz, "musician_bgm_jazz"},
    {BGMType::musician_bgm_edm, "musician_bgm_edm"},
    {BGMType::musician_bgm_idol, "musician_bgm_idol"},
    {BGMType::musician_bgm_classical, "musician_bgm_classical"},
    {BGMType::sport_match_bgm, "sport_match_bgm"},
    {BGMType::haunted_bgm, "haunted_bgm"},
    {BGMType::pro_sport, "pro_sport_bgm"},
};

const std::map<SFXType, std::string> SFX_KEYS = {
    {SFXType::jail_door_close, "jail_door_close"},
    {SFXType::musician_applause_small, "applause_smol"},
    {SFXType::musician_applause_mid, "applause_medium"},
    {SFXType::musician_applause_large, "applause_max"},
    {SFXType::musician_drum_roll, "musician_drumroll"},
    {SFXType::musician_award_presentation, "musician_tada"},
    {SFXType::musician_crowd_disappoint, "musician_aww"},
    {SFXType::musician_drum_hit, "musician_drum_hit"},
    {SFXType::musician_rhythm_clap, "musician_rhythm_clap"},
    {SFXType::sport_whistle, "sport_whistle"},
    {SFXType::sport_cheer, "sport_cheer"},
    {SFXType::sport_match_intermission, "sport_match_intermission"},
    {SFXType::basketball_dribble, "basketball_dribble"},
    {SFXType::basketball_drop, "basketball_drop"},
    {SFXType::basketball_buzzer, "basketball_buzzer"},
    {SFXType::basketball_ball_catch, "basketball_ball_catch"},
    {SFXType::basketball_net_shot, "basketball_net_shot"},
    {SFXType::basketball_dunk, "basketball_dunk"},
    {SFXType::basketball_rim, "basketball_rim"},
    {SFXType::basketball_ambience, "basketball_ambience"},
    {SFXType::basketball_block, "basketball_block"},
    {SFXType::basketball_steal, "basketball_steal"},
    {SFXType::soccer_kick, "soccer_kick"},
    {SFXType::soccer_kick_hard, "soccer_kick_hard"},
    {SFXType::soccer_kick_quick, "soccer_kick_quick"},
    {SFXType::soccer_goal, "soccer_goal"},
    {SFXType::soccer_ambience, "soccer_ambience"},
    {SFXType::ghost_woo, "ghost_woo"},
    {SFXType::ghost_fade, "ghost_fade"},
    {SFXType::ghost_fail, "ghost_fail"},
    {SFXType::door_creak, "door_creak"},
};

const std::map<Tier2Type, BGMType> CAREER_BGM = {
    {Tier2Type::CEO, BGMType::ceo_bgm},           {Tier2Type::HERO, BGMType::hero_bgm},
    {Tier2Type::CRIMINAL, BGMType::criminal_bgm}, {Tier2Type::TUBER, BGMType::tuber_bgm},
    {Tier2Type::LEADER, BGMType::leader_bgm},     {Tier2Type::BASKETBALL, BGMType::pro_sport},
    {Tier2Type::SOCCER, BGMType::pro_sport},      {Tier2Type::TEAM_COACH, BGMType::pro_sport},
};

const std::map<MusicGenre, BGMType> GENRE_BGM = {
    {MusicGenre::HIPHOP, BGMType::musician_bgm_hiphop},
    {MusicGenre::RAP, BGMType::musician_bgm_rap},
    {MusicGenre::RNB, BGMType::musician_bgm_rnb},
    {MusicGenre::ROCK, BGMType::musician_bgm_rock},
    {MusicGenre::POP, BGMType::musician_bgm_pop},
    {MusicGenre::JAZZ, BGMType::musician_bgm_jazz},
    {MusicGenre::EDM, BGMType::musician_bgm_edm},
    {MusicGenre::COUNTRY, BGMType::musician_bgm_country},
    {MusicGenre::CLASSICAL, BGMType::musician_bgm_classical},
};

// Of several that are as good, always the same: the music must not change without a reason.
std::optional<TopGenre> TopGenreOf(const GameData& life) {
    if (!life.musicianData || !life.playerOtherSkills) return {};
    const MusicSkillExpMap& skills = life.playerOtherSkills->musicSkillExpDict;
    const MusicGenre genre = MusicianUtils::GetTopGenres(skills).front();
    return TopGenre{genre, MusicianUtils::GetSkillLevelFromGenre(genre, skills)};
}

}  // namespace

Situation SituationOf(const GameData& life) {
    return {.isJailed = life.isJailed,
            .career = life.currentTier2.value_or(Tier2Type::NONE),
            .isAtWar = life.leaderData && life.leaderData->country.IsAtWar(),
            .topGenre = TopGenreOf(life)};
}

std::optional<BGMType> GetBgmType(const Situation& situation) {
    if (situation.isJailed) return BGMType::jail_bgm;
    if (situation.career == Tier2Type::LEADER && situation.isAtWar) return BGMType::leader_war_bgm;
    if (situation.career == Tier2Type::MUSICIAN) {
        if (!situation.topGenre) return {};
        return GetMusicianBgmType(*situation.topGenre);
    }
    return CAREER_BGM.contains(situation.career) ? CAREER_BGM.at(situation.career) : BGMType::main_bgm;
}

BGMType GetMusicianBgmType(TopGenre top) {
    const bool hasOwnMusic = RoundToInt(top.level) >= LEAST_LEVEL_FOR_GENRE_MUSIC && GENRE_BGM.contains(top.genre);
    return hasOwnMusic ? GENRE_BGM.at(top.genre) : BGMType::musician_bgm_rnb;
}

std::string FileOf(BGMType type) { return "music/" + BGM_KEYS.at(type) + ".ogg"; }

std::string FileOf(SFXType type) { return "sounds/" + SFX_KEYS.at(type) + ".ogg"; }

}  // namespace AudioUtils
