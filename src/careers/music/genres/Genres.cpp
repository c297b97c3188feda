/*
 * Holds the table of genres and works out how good somebody is at them. MeanLevel turns the
 * experience in a genre's skills into one level, and the rounded level, the whole-number
 * proficiency and the search for the top genres all build on it. The table is looked up by the
 * number of the enum, so its order is part of the contract. Nothing here changes any state.
 */
#include "careers/music/genres/Genres.h"

#include "careers/music/skills/SkillLevels.h"
#include "meta/lifepoints/LPItemType.h"
#include "meta/lifepoints/LpUtils.h"
#include "ui/images/MusicianImgHelper.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

namespace {

constexpr bool EXPANSION = true;

MusicGenreData Row(MusicGenre genre, const char* name, MusicianIcon icon, std::vector<MusicSkillType> skills, int rowdy,
                   int relaxed, bool isExpansion = false) {
    // Only ROWDY and RELAXED get an entry. SKIP has none, so a lookup by action must allow for
    // that.
    return {genre,
            name,
            MusicianImgHelper::GetPath(icon),
            std::move(skills),
            {{MusicPerformanceActionType::ROWDY, rowdy}, {MusicPerformanceActionType::RELAXED, relaxed}},
            isExpansion};
}

double MeanLevel(MusicGenre genre, const MusicSkillExpMap& skills) {
    const auto& needed = MusicianUtils::GetGenreData(genre).skills;
    double sum = 0;
    for (const MusicSkillType skill : needed)
        if (skills.contains(skill)) sum += MusicianUtils::GetSkillLevel(skills.at(skill));
    // Divides by all the skills the genre needs, so one that was never trained counts as zero.
    // Levels 4, 6 and 2 with the fourth missing give 12 / 4 = 3, not 4.
    return sum / double(needed.size());
}

}  // namespace

std::string MusicGenreData::GetDesc() const {
    std::vector<std::string> names;
    for (const MusicSkillType skill : skills) names.push_back(MusicianUtils::GetSkillData(skill).displayName);
    return ZtUtils::CombineStringListToString(names, ", ");
}

// Asks for the purchase each time, so a genre opens as soon as the item is owned.
bool MusicGenreData::IsLocked() const { return isExpansion && !LpUtils::HasItem(LPItemType::MUSICIAN_MORE_GENRES); }

namespace MusicianUtils {

std::span<const MusicGenreData> GetGenres() {
    using enum MusicGenre;
    using enum MusicSkillType;
    using Icon = MusicianIcon;
    // Rows must stand in the order of the enum, because GetGenreData uses the genre as an index.
    // Expansion genres must stay at the end, since the choice in BecomeMusicianModal takes a place
    // among the unlocked ones for the genre's number.
    static const MusicGenreData GENRES[] = {
        Row(HIPHOP, "Hip Hop", Icon::HIPHOP, {DRUMS, RAPPING, DANCE, LYRICS}, 100, 20),
        Row(RAP, "Rap", Icon::RAP, {DRUMS, RAPPING, BASS, LYRICS}, 100, 20),
        Row(RNB, "R&B", Icon::RNB, {SINGING, COMPOSING, KEYBOARD, LYRICS}, 20, 100),
        Row(ROCK, "Rock", Icon::ROCK, {SINGING, GUITAR, BASS, DRUMS}, 100, 10),
        Row(POP, "Pop", Icon::POP, {SINGING, GUITAR, LYRICS, COMPOSING}, 100, 20),
        Row(JAZZ, "Jazz", Icon::JAZZ, {SINGING, KEYBOARD, TRUMPET, SAXOPHONE}, 10, 100),
        Row(EDM, "EDM", Icon::EDM, {BASS, DRUMS, KEYBOARD, COMPOSING}, 100, 20),
        Row(COUNTRY, "Country", Icon::COUNTRY, {BANJO, VIOLIN, GUITAR, COW_BELL}, 100, 20),
        Row(CLASSICAL, "Classical", Icon::CLASSICAL, {KEYBOARD, VIOLIN, TRUMPET, FLUTE}, 10, 100),
        Row(IDOL, "Idol", Icon::IDOL, {LYRICS, DANCE, SINGING, RAPPING}, 100, 20),
        Row(LOFI, "LoFi", Icon::LOFI, {KEYBOARD, DRUMS, COMPOSING, FLUTE}, 1, 100, EXPANSION),
        Row(FOLK, "Folk", Icon::FOLK, {GUITAR, DRUMS, BANJO, LYRICS}, 50, 100, EXPANSION),
        Row(BLUES, "Blues", Icon::BLUES, {GUITAR, KEYBOARD, TRUMPET, SAXOPHONE}, 20, 100, EXPANSION),
        Row(JAZZHOP, "JazzHop", Icon::JAZZHOP, {BASS, DRUMS, TRUMPET, SAXOPHONE}, 20, 100, EXPANSION),
        Row(NEWAGE, "New Age", Icon::NEWAGE, {BANJO, COW_BELL, FLUTE, DANCE}, 100, 10, EXPANSION),
    };
    // Catches a genre without a row, but not two rows that have changed places.
    static_assert(std::size(GENRES) == ZtUtils::ROWS_BY<MusicGenre>);
    return GENRES;
}

const MusicGenreData& GetGenreData(MusicGenre genre) { return GetGenres()[size_t(genre)]; }

MusicGenre GetGenreFromDatabaseId(int genreId) {
    using enum MusicGenre;
    // The place is the database number, counted from 0: 3 is Country here, but Rock in the table
    // above. An unknown number makes at() throw, and so does a negative one, which turns into a
    // huge index.
    static constexpr std::array BY_ID = {HIPHOP, RAP, RNB,  COUNTRY, POP,   ROCK,    IDOL,  CLASSICAL,
                                         JAZZ,   EDM, LOFI, FOLK,    BLUES, JAZZHOP, NEWAGE};
    return BY_ID.at(size_t(genreId));
}

double GetSkillLevelFromGenre(MusicGenre genre, const MusicSkillExpMap& skills, int roundAmt) {
    // A mean of 3.75 gives 4 with no decimals and 3.8 with one, while CalcMusicianGenreProficiency
    // makes it 3.
    return Round(MeanLevel(genre, skills), roundAmt);
}

int CalcMusicianGenreProficiency(MusicGenre genre, const MusicSkillExpMap& skills) {
    return ToInt(MeanLevel(genre, skills));
}

std::vector<MusicGenre> GetTopGenres(const MusicSkillExpMap& skills) {
    std::vector<MusicGenre> top;
    double topLevel = 0;
    for (const MusicGenreData& data : GetGenres()) {
        const double level = MeanLevel(data.genre, skills);
        // A higher level throws out what was collected, and an equal one joins it: levels 2, 3, 3
        // leave the last two. Without any skills every genre ties at 0 and all are returned, so
        // the random pick in GetTopGenreFromSkills has something to choose from. Locked genres
        // take part as well.
        if (level > topLevel) top.clear();
        topLevel = std::max(topLevel, level);
        if (level == topLevel) top.push_back(data.genre);
    }
    return top;
}

MusicGenre GetTopGenreFromSkills(const MusicSkillExpMap& skills) {
    return ZtUtils::GetRandomFromList(GetTopGenres(skills));
}

}  // namespace MusicianUtils
