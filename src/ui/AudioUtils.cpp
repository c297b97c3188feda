/*
 * Chooses the music for a life and builds the file names of pieces and effects. SituationOf first
 * reduces the life to the few facts that matter, and GetBgmType then decides from these alone, so
 * the choice can be made without a GameData. FileOf turns a type into a path below assets, using
 * the enum's own name unless a table gives another.
 */
#include "ui/AudioUtils.h"

#include "careers/leader/LeaderData.h"
#include "careers/music/genres/Genres.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Enums.h"

#include <map>

namespace AudioUtils {
namespace {

constexpr int LEAST_LEVEL_FOR_GENRE_MUSIC = 2;

// Those whose files aren't named as the code names them.
const std::map<BGMType, std::string> BGM_KEYS = {
    {BGMType::leader_war_bgm, "war_bgm"},
    {BGMType::pro_sport, "pro_sport_bgm"},
};

const std::map<SFXType, std::string> SFX_KEYS = {
    {SFXType::musician_applause_small, "applause_smol"},     {SFXType::musician_applause_mid, "applause_medium"},
    {SFXType::musician_applause_large, "applause_max"},      {SFXType::musician_drum_roll, "musician_drumroll"},
    {SFXType::musician_award_presentation, "musician_tada"}, {SFXType::musician_crowd_disappoint, "musician_aww"},
};

// So leader_war_bgm becomes "war_bgm" through its table, while ceo_bgm, which has no entry, keeps
// its own name.
template <class Type> std::string KeyOf(Type type, const std::map<Type, std::string>& keys) {
    return keys.contains(type) ? keys.at(type) : std::string(ZtUtils::EnumName(type));
}

// A career without an entry here gets main_bgm. MUSICIAN needs none, because GetBgmType handles it
// before it looks here.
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
    // Both parts are needed: the first marks the life as a musician's, the second holds the
    // experience that the genres are ranked by. The result stays empty if either is missing.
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
    // The order decides: a leader who is jailed during a war hears jail_bgm, and war comes before
    // the leader's usual music.
    if (situation.isJailed) return BGMType::jail_bgm;
    if (situation.career == Tier2Type::LEADER && situation.isAtWar) return BGMType::leader_war_bgm;
    if (situation.career == Tier2Type::MUSICIAN) {
        if (!situation.topGenre) return {};
        return GetMusicianBgmType(*situation.topGenre);
    }
    return CAREER_BGM.contains(situation.career) ? CAREER_BGM.at(situation.career) : BGMType::main_bgm;
}

BGMType GetMusicianBgmType(TopGenre top) {
    // A genre is heard only from level 2 on: ROCK at level 3 gives musician_bgm_rock, at level 1
    // musician_bgm_rnb, which is also the fallback for a genre without an entry in GENRE_BGM.
    const bool hasOwnMusic = RoundToInt(top.level) >= LEAST_LEVEL_FOR_GENRE_MUSIC && GENRE_BGM.contains(top.genre);
    return hasOwnMusic ? GENRE_BGM.at(top.genre) : BGMType::musician_bgm_rnb;
}

std::string FileOf(BGMType type) { return "music/" + KeyOf(type, BGM_KEYS) + ".ogg"; }

// For example, musician_drum_roll lies in "sounds/musician_drumroll.ogg".
std::string FileOf(SFXType type) { return "sounds/" + KeyOf(type, SFX_KEYS) + ".ogg"; }

}  // namespace AudioUtils
