// Venues, stars, songs and labels.
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "staticdata/MusicianDB.h"

using namespace MusicianDB;

std::string DatabaseHelper::GetBarName() {
    // Bars are recognised by their icon, so a venue given another icon drops out of this draw.
    return ds.Any("SELECT name FROM musician_venue WHERE icon = 'musician_bar'");
}

const std::vector<Venue>& DatabaseHelper::GetPerformanceVenues() {
    // No order is asked for, so callers shouldn't rely on positions in the list.
    return ds.Query<Venue>("SELECT * FROM musician_venue");
}

std::vector<Venue> DatabaseHelper::GetPerformanceVenuesByTier(int tier, int numResults) {
    // Only venues of exactly this tier qualify, not those below it. The result is the caller's own
    // list, while the getters for whole tables return a reference.
    return ds.Some<Venue>(numResults, "SELECT * FROM musician_venue WHERE tier = ?", {tier});
}

const std::vector<FamousArtist>& DatabaseHelper::GetFamousMusicians() {
    // This filter is missing from the group and solo queries below, so those can return artists
    // that this list lacks. A row whose gender is NULL is left out too.
    return ds.Query<FamousArtist>("SELECT * FROM musician_famous_artists WHERE gender != 3");
}

const std::vector<FamousArtist>& DatabaseHelper::GetFamousMusiciansFromGroup(int groupId) {
    return ds.Query<FamousArtist>("SELECT * FROM musician_famous_artists WHERE group_id = ?", {groupId});
}

const std::vector<FamousArtist>& DatabaseHelper::GetSoloFamousMusicians() {
    // A solo artist is one without a group. "= NULL" would match nothing, hence IS NULL.
    return ds.Query<FamousArtist>("SELECT * FROM musician_famous_artists WHERE group_id IS NULL");
}

const std::vector<FamousGroup>& DatabaseHelper::GetFamousMusicianGroups() {
    // A group carries no list of members; GetFamousMusiciansFromGroup finds them from the artists'
    // side.
    return ds.Query<FamousGroup>("SELECT * FROM musician_famous_groups");
}

const std::vector<Song>& DatabaseHelper::GetSongs() { return ds.Query<Song>("SELECT * FROM musician_songs"); }

const std::vector<RecordLabel>& DatabaseHelper::GetRecordLabels() {
    return ds.Query<RecordLabel>("SELECT * FROM musician_record_label");
}

std::vector<RecordLabel> DatabaseHelper::GetRecordLabelsByTier(int tier, int numResults) {
    return ds.Some<RecordLabel>(numResults, "SELECT * FROM musician_record_label WHERE tier = ?", {tier});
}

const DatabaseHelper::Texts& DatabaseHelper::GetMusicianRandomSongs() {
    return ds.Query<std::string>("SELECT name FROM musician_random_songs");
}

const DatabaseHelper::Texts& DatabaseHelper::GetMusicianRandomNames() {
    return ds.Query<std::string>("SELECT name FROM musician_random_artists");
}

const DatabaseHelper::Texts& DatabaseHelper::GetMusicianRandomGroupNames() {
    return ds.Query<std::string>("SELECT name FROM musician_random_groups");
}
