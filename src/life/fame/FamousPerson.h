// The stars of the special careers, whom a life keeps in GameData::famousPeople.
#pragma once
#include "life/people/Person.h"
#include "progression/T2Data.h"
#include "progression/Tier2Type.h"
#include "util/Color.h"

struct MusicianData;

struct FamousPerson : Person {
    // Whoever makes one then gives them their career and its record.
    static std::shared_ptr<FamousPerson> Create(Gender gender, int countryID, double fame);

    void OnAdvance() override;

    // Null for anybody but a musician.
    MusicianData* GetMusicianData() const;

    // Who has a stage name goes by nothing else.
    std::string GetFullName(bool bold = false, bool abbreviateFirst = false) const override;
    std::string GetFirstName(bool bold = false) const override;
    std::string GetSurname(bool bold = false) const override;
    std::vector<TagData> GetStatusTags() const override;

    Tier2Type tier2Type = Tier2Type::CEO;
    std::shared_ptr<T2Data> t2Data;
    DERIVED_FIELDS(Person, tier2Type, t2Data)

private:
    std::string GetStageName() const { return t2Data ? t2Data->GetStageName() : ""; }
};

namespace FameUtils {

using FamousById = OrderedMap<Guid, std::shared_ptr<FamousPerson>>;

// Nobody yet, for every career.
OrderedMap<Tier2Type, FamousById> GenerateFamousPeopleDict();
FamousById& GetFamousPersonByTier2(Tier2Type tier2Type);
// Null for an id that no musician has.
std::shared_ptr<FamousPerson> GetFamousMusicianById(Guid id);
// The fame of a star is a level already, and no number of followers.
double GetAvgFameLevel(const std::vector<std::shared_ptr<FamousPerson>>& famousPersonList);

// For the row of somebody, or of a team, that may be famous.
Color GetFameBkgColor(bool isFamous);
Color GetFameBorderColor(bool isFamous);

}  // namespace FameUtils
