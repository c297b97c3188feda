/*
 * Builds the stars of the special careers, names them and finds them by career and id. A star is a
 * Person with a career type and a career record, and a stage name in that record takes the place
 * of the real name. The lookup by career hands out a reference into the current life's own table,
 * so whatever is changed through it changes that life.
 */
#include "life/fame/FamousPerson.h"

#include "careers/music/MusicianData.h"
#include "core/GameData.h"
#include "ui/Theme.h"
#include "ui/widgets/TagData.h"
#include "util/ZtUtils/Enums.h"

namespace {

constexpr IntRange STAR_AGES = {18, 65};

}  // namespace

std::shared_ptr<FamousPerson> FamousPerson::Create(Gender gender, int countryID, double fame) {
    auto star = std::make_shared<FamousPerson>();
    star->Generate(gender, {}, STAR_AGES.min, STAR_AGES.max, countryID);
    star->fame = fame;
    return star;
}

void FamousPerson::OnAdvance() {
    Person::OnAdvance();
    HandleEduForAge();
}

// The type is asked first. The cast then gives null as well when there is no record yet, or when
// the record is of another kind, so callers must check the result.
MusicianData* FamousPerson::GetMusicianData() const {
    return tier2Type == Tier2Type::MUSICIAN ? dynamic_cast<MusicianData*>(t2Data.get()) : nullptr;
}

std::string FamousPerson::GetFullName(bool bold, bool abbreviateFirst) const {
    return GetStageName().empty() ? Person::GetFullName(bold, abbreviateFirst) : GetStageName();
}

std::string FamousPerson::GetFirstName(bool bold) const {
    return GetStageName().empty() ? Person::GetFirstName(bold) : GetStageName();
}

// The stage name already stands whole in GetFirstName, so a surname beside it would be one name
// too many.
std::string FamousPerson::GetSurname(bool bold) const { return GetStageName().empty() ? Person::GetSurname(bold) : ""; }

std::vector<TagData> FamousPerson::GetStatusTags() const {
    std::vector<TagData> tags = Person::GetStatusTags();
    if (const std::string knownAs = t2Data ? t2Data->GetCareerTag(*this) : ""; !knownAs.empty())
        tags.push_back({.text = knownAs, .bkgColor = Colors().musicSkillColor});
    return tags;
}

namespace FameUtils {

OrderedMap<Tier2Type, FamousById> GenerateFamousPeopleDict() {
    OrderedMap<Tier2Type, FamousById> byCareer;
    for (const Tier2Type career : ZtUtils::GetEnumValues<Tier2Type>()) byCareer[career] = {};
    return byCareer;
}

FamousById& GetFamousPersonByTier2(Tier2Type tier2Type) { return Life().famousPeople[tier2Type]; }

std::shared_ptr<FamousPerson> GetFamousMusicianById(Guid id) {
    const FamousById& musicians = GetFamousPersonByTier2(Tier2Type::MUSICIAN);
    return musicians.contains(id) ? musicians.at(id) : nullptr;
}

// The mean of the levels: 40 and 61 give 50.5. An empty list gives 0 instead of dividing by zero.
double GetAvgFameLevel(const std::vector<std::shared_ptr<FamousPerson>>& famousPersonList) {
    double levels = 0;
    for (const auto& star : famousPersonList) levels += star->fame;
    return famousPersonList.empty() ? 0 : levels / double(famousPersonList.size());
}

Color GetFameBkgColor(bool isFamous) { return isFamous ? Colors().fameListColor : Colors().secondaryColor; }
Color GetFameBorderColor(bool isFamous) { return isFamous ? Colors().fameBorderColor : Colors().primaryColor2; }

}  // namespace FameUtils
