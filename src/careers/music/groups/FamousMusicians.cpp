/*
 * Fills the world with musicians made from database rows and random names. CreateMusician builds
 * one person with skills, title and career, and SetLineUp binds people and their group to each
 * other. The results go into the life's maps of stars and famous groups, or into the player's own
 * lists. Stars must come first, because the step for small groups also offers the player some of
 * the famous ones. Stars and groups of a former life are kept out by comparing names.
 */
#include "careers/music/groups/FamousMusicians.h"

#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/GameData.h"
#include "core/LifeSteps.h"
#include "life/fame/FamousPerson.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/MusicianDB.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils.h"

using namespace MusicianUtils;
using namespace ZtUtils;

namespace {

using MusicianPtr = std::shared_ptr<FamousPerson>;

constexpr int TOTAL_FAMOUS_MUSICIANS = 15, TOTAL_FAMOUS_GROUPS_GEN = 5;
constexpr int TOTAL_GROUPS_GEN = 15, FAMOUS_GROUPS_TO_INCLUDE = 3;
constexpr IntRange SMALL_GROUP_SIZE = {2, 5};
constexpr IntRange OTHER_SKILL_LEVELS = {0, 2};
constexpr double SKILL_SPREAD_PCT = 25;
constexpr double ARTIST_BASE_COST = 1e6, FEATURE_SHARE = 0.5, FEATURE_SPREAD_PCT = 20;

struct Calibre {
    IntRange fame, skillLevels;
};
// Stars and unknowns don't overlap: 14 to 20 against 2 to 10 in fame. The skill levels here are
// for the genre's own skills, and the others get OTHER_SKILL_LEVELS.
constexpr Calibre STAR = {{14, 20}, {15, 20}}, UNKNOWN = {{2, 10}, {2, 10}};

DatabaseHelper& Database() { return *DatabaseHelper::instance; }

MusicianPtr CreateMusician(const std::string& stageName, Gender gender, int countryID, MusicGenre genre,
                           const Calibre& calibre) {
    const MusicianPtr person = FamousPerson::Create(gender, countryID, RandomRangeInclusive(calibre.fame));
    person->tier2Type = Tier2Type::MUSICIAN;
    person->t2JobTitle = "Musician";
    // The skills are stored first, since the title below is worked out from them.
    const MusicSkillExpMap& skills = GetPersonMusicSkillMap(*person) =
        GenNpcSkillExpMapForGenre(genre, calibre.skillLevels, OTHER_SKILL_LEVELS);

    const auto career = MusicianData::Create(-1, Trim(stageName));
    career->mainGenre = genre;
    career->musicianTitle = GetMusicianTypeStringFromSkills(skills, true);
    person->t2Data = career;
    return person;
}

double GetFeaturedArtistCost(const FamousPerson& star) {
    // With a fame of 19 the base is 20 * 1,000,000, and half of it, 10 million, is the price
    // before the random spread. The + 1 keeps the price above zero at fame 0.
    return Round(RandomPercentSymmetrical((star.fame + 1) * ARTIST_BASE_COST, FEATURE_SPREAD_PCT) * FEATURE_SHARE);
}

MusicianPtr GenerateFamousMusician(const MusicianDB::FamousArtist& row) {
    const MusicianPtr star = CreateMusician(row.name, GenderUtils::GenderFromInt(row.gender), row.country_id,
                                            GetGenreFromDatabaseId(row.genre_id), STAR);
    star->GetMusicianData()->featureCost = GetFeaturedArtistCost(*star);
    FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN)[star->id] = star;
    return star;
}

// Ties both ends: each career gets the group's id, and the group gets an entry with copies of the
// name, title and fame. A later change to the person doesn't reach that entry by itself. The
// combined skills come last, from the same people.
void SetLineUp(MusicGroup& group, const std::vector<MusicianPtr>& musicians, GroupMemberType type) {
    for (const MusicianPtr& musician : musicians) {
        MusicianData& career = *musician->GetMusicianData();
        career.existingNpcGroupId = group.id;
        group.AddMember(
            {musician->id, type, career.stageName, career.musicianTitle, musician->fame, musician->GetGender()}, false);
    }
    group.UpdateCombinedSkillMap({musicians.begin(), musicians.end()});
}

void GenerateFamousGroups() {
    auto rows = Database().GetFamousMusicianGroups();
    // Compared by name, because RememberParentsGroup keeps the former group as a newly created one
    // without its database id.
    for (const auto& [id, former] : Life().previousFamousMusicGroups)
        std::erase_if(rows, [&name = former->name](const auto& row) { return row.name == name; });

    for (const auto& row : GetRandomElementsFromList(rows, TOTAL_FAMOUS_GROUPS_GEN)) {
        const auto group = MusicGroup::Create(row.name, GetGenreFromDatabaseId(row.genre_id), false);
        group->isFamous = true;
        group->dbGroupId = row.id;
        std::vector<MusicianPtr> stars;
        for (const auto& artist : Database().GetFamousMusiciansFromGroup(row.id))
            stars.push_back(GenerateFamousMusician(artist));
        SetLineUp(*group, stars, GroupMemberType::FAMOUS);
        Life().famousMusicGroups[group->id] = group;
    }
}

void GenerateSoloStars() {
    auto rows = Database().GetSoloFamousMusicians();
    // The row's name is trimmed as in CreateMusician, or a stray space would let a former star
    // return.
    for (const auto& [id, former] : GetValue(Life().previousFamousPeople, Tier2Type::MUSICIAN))
        std::erase_if(rows, [name = former->GetFullName()](const auto& row) { return Trim(row.name) == name; });
    for (const auto& row : GetRandomElementsFromList(rows, TOTAL_FAMOUS_MUSICIANS)) GenerateFamousMusician(row);
}

// Deals out names, each once while there are any left.
class NameDeck {
public:
    NameDeck(const std::vector<std::string>& all, const std::string& taken) : names(ShuffleListAndGetAsNew(all)) {
        std::erase(names, taken);
    }
    // Starts over at the front when the names run out: with 3 names, the fourth draw gives the
    // first again. It needs at least one name, because their count is the divisor.
    const std::string& Draw() { return names.at(drawn++ % names.size()); }

private:
    std::vector<std::string> names;
    size_t drawn = 0;
};

}  // namespace

namespace MusicianUtils {

MusicSkillExpMap GenNpcSkillExpMapForGenre(MusicGenre genre, IntRange relevantLevels, IntRange otherLevels) {
    MusicSkillExpMap skills = InitSkillExpMap();
    for (const MusicSkillType skill : GetKeys(skills)) {
        const int level =
            RandomRangeInclusive(Contains(GetGenreData(genre).skills, skill) ? relevantLevels : otherLevels);
        // The spread is applied to the experience and not to the level, so two skills with the
        // same level drawn can still differ.
        skills[skill] = Round(RandomPercentSymmetrical(GetSkillExpReqForLevel(level), SKILL_SPREAD_PCT));
    }
    return skills;
}

std::shared_ptr<FamousPerson> FindMusician(Guid id) {
    // The player's own list is searched first. A life without a music career goes straight to the
    // stars.
    if (const MusicianData* player = Life().musicianData.get())
        for (const auto& musician : player->generatedRandomMusicians)
            if (musician->id == id) return musician;
    return FameUtils::GetFamousMusicianById(id);
}

void GenerateFamousMusiciansAndGroups(bool forceGen) {
    FameUtils::FamousById& stars = FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN);
    if (!forceGen && !stars.empty()) return;
    // Those who play with the player stay.
    FameUtils::FamousById bandmates;
    for (const auto& [id, star] : stars)
        if (IsMusicianAndHasGroupMember(Life(), id)) bandmates[id] = star;
    // This is a reference to the life's own map, so the line drops everybody but the bandmates,
    // and the generators below add to what is left.
    stars = bandmates;
    Life().famousMusicGroups.clear();
    GenerateFamousGroups();
    GenerateSoloStars();
}

void RememberParentsGroup(const Succession& succession) {
    const auto& career = succession.oldLife.musicianData;
    if (!career || !career->group || !career->group->isFamous) return;
    // Its name will do: the heir needn't carry its songs along.
    const auto group = MusicGroup::Create(career->group->name, career->group->genre, false);
    succession.newLife.previousFamousMusicGroups[group->id] = group;
}

Task<> GenerateMusicWorld(bool forceGen) {
    if (!forceGen || !Life().musicianData || FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN).empty()) co_return;
    GenerateFamousMusiciansAndGroups(true);
    GenerateRandomGroupsAndMusicians();  // They name some of the famous groups.
}

void GenerateRandomGroupsAndMusicians() {
    GenerateFamousMusiciansAndGroups(false);
    MusicianData& player = SafeGetMusicianData();
    // The list generatedRandomMusicians isn't cleared along with these, so FindMusician can still
    // find its earlier people by id.
    player.generatedGroups.clear();
    player.recruitableMusicians.clear();
    // These are the same objects as in famousMusicGroups, not copies, so a change to one shows in
    // both places.
    for (const auto& famous : GetRandomElementsFromList(GetValues(Life().famousMusicGroups), FAMOUS_GROUPS_TO_INCLUDE))
        player.generatedGroups[famous->id] = famous;

    // The player's own group name and stage name are taken out of the decks, so that nobody made
    // here bears them.
    NameDeck groupNames(Database().GetMusicianRandomGroupNames(), player.group ? player.group->name : "");
    NameDeck stageNames(Database().GetMusicianRandomNames(), player.stageName);
    for (int i = 0; i < TOTAL_GROUPS_GEN; i++) {
        const auto group = MusicGroup::Create(groupNames.Draw(), RandomEnumValue<MusicGenre>(), false);
        // Starts as two to five null pointers, which the loop below fills through its reference.
        std::vector<MusicianPtr> musicians(RandomRangeInclusive(SMALL_GROUP_SIZE));
        for (MusicianPtr& musician : musicians) {
            const Gender gender = GenderUtils::RandomGender();
            musician =
                CreateMusician(stageNames.Draw(), gender, Database().GetRandomCountryID(), group->genre, UNKNOWN);
            player.generatedRandomMusicians.push_back(musician);
        }
        SetLineUp(*group, musicians, GroupMemberType::RANDOM_MUSICIAN);
        player.generatedGroups[group->id] = group;
    }
}

}  // namespace MusicianUtils
