/*
 * Turns experience into levels, words and averages, and finds the skill map of the player or of
 * somebody else. Levels, requirements and progress bars all come from one CURVE, so they agree
 * with each other. Maps of several people are merged by taking the best of each skill, which
 * decides what a group can play.
 */
#include "careers/music/skills/SkillLevels.h"

#include "careers/music/songs/Song.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "life/people/Person.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/LevelCurve.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

using namespace ZtUtils;

namespace {

constexpr double SKILL_REQ_BASE = 100, SKILL_REQ_POWER_BASE = 11.288;
constexpr LevelCurve CURVE = {SKILL_REQ_BASE, SKILL_REQ_POWER_BASE, MusicianUtils::MAX_SKILL_LEVEL};

// Must run from the highest level down, because GetSkillLevelExpertiseString takes the first row
// that fits.
constexpr std::pair<int, const char*> EXPERTISE_FROM[] = {
    {16, "Expert"}, {11, "Professional"}, {6, "Advanced"}, {3, "Intermediate"}};

}  // namespace

namespace MusicianUtils {

const MusicSkillData& GetSkillData(MusicSkillType skill) {
    using enum MusicSkillType;
    using Icon = MusicianIcon;
    using MusicianImgHelper::GetPath;
    // The rows follow the order of the enum. A new skill needs its row here in the same place. The
    // table is static, so the references handed out stay valid.
    static const MusicSkillData SKILLS[] = {
        {GUITAR, "Guitar", GetPath(Icon::GUITAR), "Guitarist"},
        {KEYBOARD, "Piano", GetPath(Icon::KEYBOARD), "Pianist"},
        {BASS, "Bass", GetPath(Icon::BASS), "Bassist"},
        {DRUMS, "Drums", GetPath(Icon::DRUMS), "Drummer"},
        {VIOLIN, "Violin", GetPath(Icon::VIOLIN), "Violinist"},
        {TRUMPET, "Trumpet", GetPath(Icon::TRUMPET), "Trumpeter"},
        {FLUTE, "Flute", GetPath(Icon::FLUTE), "Flutist"},
        {COW_BELL, "Cow Bell", GetPath(Icon::COWBELL), "Cow-Beller"},
        {SINGING, "Singing", GetPath(Icon::SINGING), "Singer"},
        {RAPPING, "Rapping", GetPath(Icon::RAPPING), "Rapper"},
        {DANCE, "Dancing", GetPath(Icon::DANCE), "Dancer"},
        {COMPOSING, "Producing", GetPath(Icon::COMPOSING), "Composer"},
        {LYRICS, "Lyric Writing", GetPath(Icon::LYRICS), "Lyricist"},
        {BANJO, "Banjo", GetPath(Icon::BANJO), "Banjoist"},
        {SAXOPHONE, "Saxophone", GetPath(Icon::SAX), "Saxophonist"},
    };
    return RowOf(SKILLS, skill);
}

int GetSkillLevel(double exp) { return CURVE.GetLevel(exp); }

// Levels below 1 take no experience and never reach the curve.
double GetSkillExpReqForLevel(int level) { return level < 1 ? 0 : CURVE.GetExpForLevel(level); }

double GetSkillProgress(double exp) { return CURVE.GetBar(exp).GetPct(); }

std::string GetSkillProgressText(double exp) { return CURVE.GetBar(exp).GetText(); }

int GetCurrSkillLevel(MusicSkillType skill) { return GetSkillLevel(GetValue(GetPlayerMusicSkillMap(), skill)); }

int GetTotalSkillLevel(const MusicSkillExpMap& skills) {
    int total = 0;
    for (const auto& [skill, exp] : skills) total += GetSkillLevel(exp);
    return total;
}

std::string GetSkillLevelExpertiseString(int level) {
    // Level 12 passes over Expert at 16 and stops at Professional at 11. Level 2 fits no row and
    // is a Novice.
    for (const auto& [from, word] : EXPERTISE_FROM)
        if (level >= from) return word;
    return "Novice";
}

std::string GetMusicianTypeStringFromSkills(const MusicSkillExpMap& skills, bool includeExpertise) {
    if (skills.empty()) return "Musician";
    // On a tie the first skill in the map wins. A best skill of GUITAR at level 12 gives
    // "Professional Guitarist".
    const auto& [skill, exp] =
        *std::max_element(skills.begin(), skills.end(), [](auto& a, auto& b) { return a.second < b.second; });
    return (includeExpertise ? GetSkillLevelExpertiseString(GetSkillLevel(exp)) + " " : "") + GetSkillData(skill).noun;
}

double GetAvgSkillFromList(const MusicSkillExpMap& skills, const std::vector<MusicSkillType>& list) {
    double sum = 0;
    for (const MusicSkillType skill : list) sum += GetValue(skills, skill);
    // An empty list gives 0 instead of a division by zero.
    return list.empty() ? 0 : sum / double(list.size());
}

double GetAvgSkillPctFromMap(const MusicSkillExpMap& skills) {
    // The experience is averaged first and only then made a level, so the percentage moves in
    // steps of whole levels.
    return GetSkillLevel(GetAvgSkillFromList(skills, GetKeys(skills))) * 100.0 / MAX_SKILL_LEVEL;
}

// Scales quality from 0 to 100 onto the levels, so a quality of 50 takes half of MAX_SKILL_LEVEL.
// A quality of 0 takes no level, and IsTooHard then never holds.
double CalcSongGenreProficiencyLevel(const Song& song) { return song.quality * MAX_SKILL_LEVEL / 100.0; }

MusicSkillExpMap& GetPlayerMusicSkillMap() { return GetPlayerMusicSkillMap(Life()); }
MusicSkillExpMap& GetPlayerMusicSkillMap(GameData& life) { return life.SafeGetOtherSkills().GetMusicSkillExpDict(); }
MusicSkillExpMap& GetPersonMusicSkillMap(Person& person) { return person.SafeGetOtherSkills().GetMusicSkillExpDict(); }

const MusicSkillExpMap& GetPersonMusicSkillMap(const Person& person) {
    // Shared by everyone without otherSkills, so that reading a const Person changes nothing. It
    // is static because a reference to it is returned.
    static const MusicSkillExpMap UNTRAINED = InitSkillExpMap();
    return person.otherSkills ? person.otherSkills->GetMusicSkillExpDict() : UNTRAINED;
}

MusicSkillExpMap GetCombinedSkillMap(MusicSkillExpMap a, const MusicSkillExpMap& b) {
    // Writes only to keys that a already has, so the loop stays valid. Skills found only in b are
    // left out, which is why the overload below starts from a map with every skill.
    for (const auto& [skill, experience] : a) a[skill] = std::max(experience, GetValue(b, skill));
    return a;
}

MusicSkillExpMap GetCombinedSkillMap(const std::vector<std::shared_ptr<Person>>& persons, bool includePlayer) {
    MusicSkillExpMap best = InitSkillExpMap();
    if (includePlayer) best = GetCombinedSkillMap(std::move(best), GetPlayerMusicSkillMap());
    // Missing and dead people add nothing. With nobody left and no player, each skill stays at
    // zero.
    for (const auto& person : persons)
        if (person && !person->isDead) best = GetCombinedSkillMap(std::move(best), GetPersonMusicSkillMap(*person));
    return best;
}

}  // namespace MusicianUtils
