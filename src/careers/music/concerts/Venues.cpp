/*
 * Draws the year's venues from the database, at most five a tier, and decides who may play at
 * them. GenerateVenues walks the tiers, DrawVenues picks the rows, CreateVenue gives them a price,
 * a capacity and a country, and the finished list replaces the one in the musician data. GetVenues
 * reads that list and leaves out the bars when somebody is a minor. Age is tested both when
 * drawing and when reading, since the group can change in between.
 */
#include "careers/music/concerts/Venues.h"

#include "careers/music/concerts/StageTelling.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/RecordLabel.h"
#include "life/fame/FameUtils.h"
#include "life/people/Person.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/MusicianDB.h"
#include "staticdata/NameRows.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils/Steady.h"

using namespace StageTelling;

namespace {

struct VenueTier {
    const char* size;
    int fameReq;
    DoubleRange cost;
};
// A tier is the place in this table, so the order matters, and the database rows must use the same
// numbers, 0 to 4. The two highest tiers share the name "Mega" but differ in fame and cost.
constexpr VenueTier TIERS[] = {
    {"Small", 0, {0, 0}},     {"Medium", 5, {20e3, 100e3}}, {"Large", 10, {100e3, 1e6}},
    {"Mega", 15, {1e6, 5e6}}, {"Mega", 20, {5e6, 10e6}},
};
constexpr int VENUES_PER_TIER = 5, ALL_VENUES = 1000;
constexpr double LEAST_CAPACITY = 100, CAPACITY_PER_TIER = 20e3;
constexpr double COST_SPREAD_PCT = 5, LEAST_OF_CAPACITY = 0.75, MOST_OF_CAPACITY = 1.25;

// A tier outside the table gets the nearest row: 7 is read as 4, and -1 as 0.
const VenueTier& TierOf(int tier) { return TIERS[std::clamp(tier, 0, int(std::size(TIERS)) - 1)]; }

// The smallest places are around the corner. All others have a country of their own.
int CountryAround() {
    return CheckIfCountryInDB(Life().country) ? GetCountryIDFromString(Life().country)
                                              : DatabaseHelper::instance->GetRandomCountryID();
}

// A template, because it tests both database rows and finished venues. CreateVenue copies the icon
// unchanged, so both give the same answer.
template <class Venue> bool IsBar(const Venue& venue) { return venue.icon == "musician_bar"; }

bool AreAllAdults() {
    const auto& group = SafeGetMusicianData().group;
    return !Life().IsMinor() && (!group || std::ranges::all_of(group->GetMembersDataList(true), [](const auto& member) {
        return member->age >= GameData::ADULT_AGE;
    }));
}

std::vector<MusicianDB::Venue> DrawVenues(int tier) {
    DatabaseHelper& database = *DatabaseHelper::instance;
    if (AreAllAdults()) return database.GetPerformanceVenuesByTier(tier, VENUES_PER_TIER);
    // Bars have to go before five are picked. Drawing five and then dropping the bars could leave
    // a tier with fewer.
    auto rows = database.GetPerformanceVenuesByTier(tier, ALL_VENUES);
    std::erase_if(rows, IsBar<MusicianDB::Venue>);
    return GetElements(rows, VENUES_PER_TIER);
}

std::shared_ptr<MusicVenue> CreateVenue(const MusicianDB::Venue& row) {
    auto venue = std::make_shared<MusicVenue>();
    venue->tier = row.tier;
    venue->name = row.name;
    venue->icon = row.icon;
    venue->cost = Round(RandomPercentSymmetrical(RandomRangeInclusive(TierOf(row.tier).cost), COST_SPREAD_PCT));
    // For tier 2 the base is 100 + 2 * 20,000 = 40,100, and a share between 0 and 1 takes it from
    // 30,075 to 50,125. Apart from the tier, only the row's name goes in, with its placeholder
    // still unfilled.
    venue->capacity = Round((LEAST_CAPACITY + CAPACITY_PER_TIER * row.tier) *
                            std::lerp(LEAST_OF_CAPACITY, MOST_OF_CAPACITY, SteadyShare(row.name)));
    // Has to be set before the owner is named below, because the given name is drawn from this
    // country.
    venue->countryID = row.country_id ? *row.country_id : CountryAround();
    if (Contains(row.name, "%Name%")) {
        const std::string owner =
            DatabaseHelper::instance
                ->GetNameFromCountryID(GenderUtils::GetDBGenderString(Gender::any), *venue->countryID)
                .name.given_name;
        venue->name = ReplaceAll(row.name, "%Name%", owner);
    }
    return venue;
}

}  // namespace

std::string MusicVenue::GetId() const { return fmt::format("{}{}{}", tier, name, GetCountryID()); }

// A venue without a country counts as being at home.
bool MusicVenue::IsAbroad() const { return countryID && *countryID != Life().GetCurrentCountryID(); }

int MusicVenue::GetFameReq() const { return TierOf(tier).fameReq; }

bool MusicVenue::IsUnlocked() const {
    // Either way in is enough: tier 3 opens at fame level 15, or with a record label whose venue
    // value is at least 3.
    return FameUtils::GetCurrentFameLevel() >= GetFameReq() ||
           GetRecordLabelMultiplier(RecordLabelMultiType::VENUE_TIER, 0) >= tier;
}

void MusicianUtils::GenerateVenues() {
    MusicianData::List<MusicVenue> venues;
    for (int tier = 0; tier < std::ssize(TIERS); tier++)
        for (const auto& row : DrawVenues(tier)) venues.push_back(CreateVenue(row));
    // Stored only once the list is complete. Venues that something else still points to live on,
    // as they are held by shared pointers.
    SafeGetMusicianData().generatedVenues = std::move(venues);
}

bool MusicianUtils::MayPlayAt(const MusicVenue& venue) { return !IsBar(venue) || AreAllAdults(); }

std::vector<std::shared_ptr<MusicVenue>> MusicianUtils::GetVenues() {
    // This is a copy of the list, so hiding a bar doesn't remove it from the year's venues. It
    // shows again once everybody is an adult. The venues themselves are shared, not copied.
    auto venues = SafeGetMusicianData().generatedVenues;
    std::erase_if(venues, [](const auto& venue) { return !MayPlayAt(*venue); });
    return venues;
}

std::string MusicianUtils::GetVenueSizeString(int tier) { return TierOf(tier).size; }

void MusicVenueListObj::UpdateObj(const MusicVenue& venue) {
    ID = venue.GetId();
    icon = venue.icon;
    flagIcon = GetCountryFlagIconNameByCountryID(venue.GetCountryID());
    nameText = venue.name;
    sizeText = GetVenueSizeString(venue.tier);
    countryText = GetCountryStringFromID(venue.GetCountryID());
    costText = venue.cost > 0 ? PriceTag(venue.cost) : "Free";
    capacityText = NumbersWithCommasShortened(venue.capacity, false);
    recommendedFameText = std::to_string(venue.GetFameReq());
    // Tiers count from 0 and stars from 1, so the smallest venue still shows one star.
    starContainer.SetStars(venue.tier + 1);
    lockedText = ReplaceAll(GetLockedReqText(venue.GetFameReq()), "\n", " ");
    lockedText.SetActive(!venue.IsUnlocked());
    selectBtn = venue.name;
    selectBtn.SetInteractable(venue.IsUnlocked());
}
