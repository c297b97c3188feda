// Names and the countries that they come from.
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "util/Errors.h"
#include "util/ZtUtils/Steady.h"
#include "util/ZtUtils/Strings.h"

namespace {

// For the people of a country that the database doesn't know.
constexpr const char* BODY_TYPES[] = {"white", "asian", "black", "brown"};

// A culture is as likely as it has names.
constexpr char NAME_SETS[] = "SELECT name_set FROM Name WHERE gender = ?";
// DISTINCT gives each name the same weight, however many rows repeat it. The name set is bound
// first, then the gender.
constexpr char GIVEN_NAMES[] = "SELECT DISTINCT given_name FROM Name WHERE name_set = ? AND gender = ?";
// Takes no gender, because one entry can hold both forms; FormOf picks the right one afterwards.
constexpr char SURNAMES[] = "SELECT DISTINCT surname FROM Name WHERE name_set = ?";

const std::string& AnyNameSet(DataService& ds, const std::string& region) {
    // Here the cultures of a region are drawn from their own table, so the number of names they
    // have plays no part, unlike with NAME_SETS.
    return ds.Any("SELECT name_set FROM name_set_region WHERE region = ?", {region});
}

const std::string& AnyGivenName(DataService& ds, const std::string& nameSet, const std::string& gender) {
    return ds.Any(GIVEN_NAMES, {nameSet, gender});
}

// Some surnames are "Ivanov/Ivanova".
std::string FormOf(const std::string& surname, const std::string& gender) {
    const size_t slash = surname.find('/');
    if (slash == surname.npos) return surname;
    // "Ivanov/Ivanova" gives "Ivanova" for "female" and "Ivanov" for anything else. The comparison
    // is exact, so "Female" would get the male form; callers lower the gender first.
    return gender == "female" ? surname.substr(slash + 1) : surname.substr(0, slash);
}

// The two halves are drawn apart, or every Maria of a culture would have the same surname.
Name AnyName(DataService& ds, const std::string& nameSet, const std::string& gender) {
    return {gender, nameSet, AnyGivenName(ds, nameSet, gender), FormOf(ds.Any(SURNAMES, {nameSet}), gender)};
}

// Its row among the peoples of the region, whichever of its forms is given.
const Name* FindSurname(DataService& ds, const std::string& surname, const std::string& region) {
    // The slashes around both sides make only whole forms match: "/ivanov/ivanova/" contains
    // "/ivanova/" but not "/ivan/". The result is null when no people of the region has the
    // surname.
    return ds.FirstOrNull<Name>(
        "SELECT * FROM Name WHERE name_set IN (SELECT name_set FROM name_set_region WHERE region = ?)"
        " AND instr('/' || lower(surname) || '/', '/' || lower(?) || '/')",
        {region, surname});
}

Name AnyNameOfGender(DataService& ds, const std::string& gender) {
    return AnyName(ds, ds.Any(NAME_SETS, {gender}), gender);
}

std::string AnyGender() { return ZtUtils::GetRandomFromList({"male", "female"}); }

const RegionCountry& AnyCountry(DataService& ds, const std::string& region) {
    return ds.Any<RegionCountry>("SELECT * FROM region_country WHERE region = ?", {region});
}

DbPlayerData WithSomeHome(DataService& ds, const Name& name) {
    // Goes from culture to region to country, so the home fits the name. Region and avatar of the
    // result stay blank.
    const auto& region = ds.Any("SELECT region FROM name_set_region WHERE name_set = ?", {name.name_set});
    return {.name = name, .regionCountry = AnyCountry(ds, region)};
}

const Region& RegionOf(DataService& ds, const RegionCountry& country) {
    return ds.First<Region>("SELECT * FROM region WHERE region = ?", {country.region});
}

// Turns a missing country into an exception that names what was asked for, so the lookups built on
// it can return references.
const RegionCountry& Known(const RegionCountry* country, const std::string& askedFor) {
    if (!country) throw std::out_of_range("The game database has no country " + askedFor + ".");
    return *country;
}

}  // namespace

DbPlayerData DatabaseHelper::GetInitData() {
    // The region comes first, and both name and country are drawn from it, so they agree. The
    // reference is still used after further queries, so the data service must keep earlier results
    // in place.
    const Region& region = ds.Any<Region>("SELECT * FROM region");
    const std::string& nameSet = AnyNameSet(ds, region.region);
    const Name name = AnyName(ds, nameSet, AnyGender());
    // Joins gender and body type, as in "female_asian", the same form that GetPlayerAvatar builds.
    return {name, region, AnyCountry(ds, region.region), name.gender + "_" + region.avatar};
}

Name DatabaseHelper::GetParentName(const std::string& nameSet, const std::string& lastName, const std::string& gender) {
    // The surname is taken as it stands, without choosing a form, and gender stays empty. The
    // gender also reaches the query as given, not lowered as in GetName with a country.
    return {.name_set = nameSet, .given_name = AnyGivenName(ds, nameSet, gender), .surname = lastName};
}

std::string DatabaseHelper::GetFamilySurname(const std::string& gender, const std::string& lastName,
                                             const std::string& country) {
    // For a daughter of "Ivanov" this finds "Ivanov/Ivanova" and returns "Ivanova". An unknown
    // country throws.
    const Name* known = FindSurname(ds, lastName, GetRegion(country).region);
    // One that has a single form stays as the player writes it: McKay.
    return known && ZtUtils::Contains(known->surname, "/") ? FormOf(known->surname, ZtUtils::ToLower(gender))
                                                           : lastName;
}

std::string DatabaseHelper::GetFamilyGivenName(const std::string& gender, const std::string& lastName,
                                               const std::string& country) {
    const std::string& region = GetRegion(country).region;
    const Name* known = FindSurname(ds, lastName, region);
    // These serve when the surname is unknown. Its hash picks one, so siblings get the same
    // culture within a run: a hash of 17 over 5 sets gives index 2. The region needs at least one
    // set, as the size is the divisor.
    const auto& all = ds.Query<std::string>("SELECT name_set FROM name_set_region WHERE region = ?", {region});
    // A surname that no people of the country has still makes one family.
    return AnyGivenName(ds, known ? known->name_set : all.at(std::hash<std::string>()(lastName) % all.size()),
                        ZtUtils::ToLower(gender));
}

DbPlayerData DatabaseHelper::GetName(const std::string& gender) {
    return WithSomeHome(ds, AnyNameOfGender(ds, gender));
}

DbPlayerData DatabaseHelper::GetNameFromCountry(const std::string& gender, const std::string& country) {
    // The name comes from the peoples of the country's region, but the home is drawn anew and can
    // be another country where that culture lives.
    return WithSomeHome(ds, GetName(gender, country));
}

DbPlayerData DatabaseHelper::GetNameFromCountryID(const std::string& gender, int countryID) {
    const std::string& region = GetRegion(countryID).region;
    return {.name = AnyName(ds, AnyNameSet(ds, region), ZtUtils::ToLower(gender)),
            .regionCountry = AnyCountry(ds, region)};
}

Name DatabaseHelper::GetName(const std::string& gender, const std::string& country) {
    return AnyName(ds, AnyNameSet(ds, GetRegion(country).region), ZtUtils::ToLower(gender));
}

std::string DatabaseHelper::GetNameOfCeo(const std::string& company) {
    // The same company and lists give the same pick, so a CEO needn't be stored. The part put
    // before the company name gives each draw its own key.
    const auto steady = [&](const char* part, const std::vector<std::string>& names) {
        return ZtUtils::GetSteadyFromList(names, part + company);
    };
    const std::string gender = steady("Gender of ", {"male", "female"});
    // Each pick narrows the next: gender limits the cultures, and culture limits both names. The
    // list repeats a culture for each of its names, so large ones stay likelier. Editing these
    // names may give existing companies another CEO.
    const std::string nameSet = steady("People of ", ds.Query<std::string>(NAME_SETS, {gender}));
    const std::string surname = steady("Surname of ", ds.Query<std::string>(SURNAMES, {nameSet}));
    return steady("Name of ", ds.Query<std::string>(GIVEN_NAMES, {nameSet, gender})) + " " + FormOf(surname, gender);
}

const std::vector<RegionCountry>& DatabaseHelper::GetCountries() {
    return ds.Query<RegionCountry>("SELECT * FROM region_country ORDER BY country");
}

std::string DatabaseHelper::GetRandomCountry() { return ds.Any("SELECT country FROM region_country"); }

int DatabaseHelper::GetRandomCountryID() { return ds.Any<int>("SELECT row_id FROM region_country"); }

int DatabaseHelper::GetCountryIDByCountryName(const std::string& name) {
    return Known(GetRegionCountryFromString(name), name).row_id;
}

const RegionCountry* DatabaseHelper::GetRegionCountryByCountryID(int countryID) {
    // The id is row_id, not the Id column. An unknown one gives null here but throws in GetRegion.
    return ds.FirstOrNull<RegionCountry>("SELECT * FROM region_country WHERE row_id = ?", {countryID});
}

const RegionCountry* DatabaseHelper::GetRegionCountryFromString(const std::string& countryNameString) {
    const auto* found = ds.FirstOrNull<RegionCountry>("SELECT * FROM region_country WHERE country = ? COLLATE NOCASE",
                                                      {countryNameString});
    if (found) return found;
    // The database knows the capitals of plain letters only.
    const std::string lowered = ZtUtils::ToLower(countryNameString);
    // The loop variable must stay a reference: the returned address points into the data service's
    // list, and a copy would be gone after the loop.
    for (const RegionCountry& country : GetCountries())
        if (ZtUtils::ToLower(country.country) == lowered) return &country;
    return nullptr;
}

const Region& DatabaseHelper::GetRegion(const std::string& country) {
    return RegionOf(ds, Known(GetRegionCountryFromString(country), country));
}

const Region& DatabaseHelper::GetRegion(int countryID) {
    return RegionOf(ds, Known(GetRegionCountryByCountryID(countryID), std::to_string(countryID)));
}

std::string DatabaseHelper::GetRaceString(const std::string& country) {
    try {
        return GetRegion(country).avatar;
    } catch (const std::exception&) {
        Errors::Report("Error while getting race string for country: " + country);
        // An unknown country still gets a look, but a random one, so two calls for it can differ.
        return ZtUtils::GetRandomFromList(BODY_TYPES);
    }
}

std::string DatabaseHelper::GetPlayerAvatar(const std::string& gender, const std::string& country) {
    // Unlike GetRaceString, this lets the exception for an unknown country through.
    return gender + "_" + GetRegion(country).avatar;
}
