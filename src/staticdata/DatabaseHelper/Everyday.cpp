// Injuries, outings, gifts, encounters, pets, jail and surgery.
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "util/Errors.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

namespace {

// What all outings of one tier share. GetDate looks it up and copies it into the outing it draws,
// so a price or satisfaction changed here holds for the whole tier.
struct DateTier {
    int cost_min = 0, cost_max = 0, satisfaction = 0;
    FIELDS(cost_min, cost_max, satisfaction)
};

}  // namespace

InjuryEvent DatabaseHelper::GetInjury() {
    using ZtUtils::ToLower;
    // Injury and body part come from separate tables and are drawn independently, so any injury
    // can meet any body part. The text for both has to make sense in every pairing.
    const auto& injury = ds.Any<InjuryEvent>("SELECT * FROM injury");
    return {ToLower(injury.name), ToLower(injury.past_tense), ToLower(ds.Any("SELECT name FROM body_part"))};
}

std::string DatabaseHelper::GetDisease() { return ds.Any("SELECT name FROM diseases"); }

QualityTime DatabaseHelper::GetQualityTime(int age, bool generateCost) {
    // Both ends count: a row for 6 to 12 still fits at 12. ?1 stands twice in the query but is
    // bound once.
    auto activity = ds.Any<QualityTime>("SELECT * FROM quality_time WHERE min_age <= ?1 AND max_age >= ?1", {age});
    // `auto` made a copy of the row, so the price drawn here belongs to this offer alone.
    if (generateCost) activity.generatedCost = Round(ZtUtils::RandomRange(activity.min_cost, activity.max_cost));
    return activity;
}

std::vector<QualityTime> DatabaseHelper::GetQualityTimes() {
    // No price is drawn for these, unlike in GetQualityTime with generateCost.
    return ZtUtils::ShuffleListAndGetAsNew(ds.Query<QualityTime>("SELECT * FROM quality_time"));
}

std::vector<Gift> DatabaseHelper::GetMiscGifts() {
    return ZtUtils::ShuffleListAndGetAsNew(ds.Query<Gift>("SELECT * FROM gifts"));
}

Date DatabaseHelper::GetDate(int tierID) {
    const auto& tier = ds.First<DateTier>("SELECT * FROM date_tier WHERE tier_id = ?", {tierID});
    Date date = ds.Any<Date>("SELECT * FROM dates WHERE tier_id = ?", {tierID});
    // The tier sets the price, whatever the row itself held: with a tier of 50 to 80, each of its
    // outings costs something in that range.
    date.cost = ZtUtils::RandomRange(tier.cost_min, tier.cost_max);
    date.satisfaction = tier.satisfaction;
    return date;
}

LoveEvent DatabaseHelper::GetLoveEvent(int age, std::optional<int> trigger) {
    if (trigger)
        return ds.Any<LoveEvent>("SELECT * FROM love_encounter WHERE trigger_id = ?2 AND age_min < ?1 AND age_max > ?1",
                                 {age, *trigger});
    // In SQL nothing equals NULL, so "no trigger" needs a statement of its own. It also keeps
    // triggered encounters out of the ordinary draws.
    return ds.Any<LoveEvent>("SELECT * FROM love_encounter WHERE trigger_id IS NULL AND age_min <= ?1 AND age_max > ?1",
                             {age});
}

std::optional<FriendEncounter> DatabaseHelper::GetFriendEncounter(int age, bool isSchool, bool isJob) {
    try {
        // Rows with both flags at 0 fit everyone. Other rows must match both flags: a pupil with a
        // job gets rows marked 1 and 1, but none marked for school alone. max_age itself is
        // already too old.
        return ds.Any<FriendEncounter>(
            "SELECT * FROM friend_encounter WHERE min_age <= ?1 AND max_age > ?1"
            " AND ((isSchool = ?2 AND isJob = ?3) OR (isSchool = 0 AND isJob = 0))",
            {age, isSchool, isJob});
    } catch (const std::exception& error) {
        // A failed draw is reported and becomes an empty result, so callers have to handle having
        // no encounter.
        Errors::Report(fmt::format("FRIEND ENCOUNTERS exception: {}", error.what()));
        return {};
    }
}

const std::vector<Wedding>& DatabaseHelper::GetWeddings() {
    return ds.Query<Wedding>("SELECT * FROM weddings ORDER BY tier");
}

std::string DatabaseHelper::GetZedevuDesc() { return ds.Any("SELECT name FROM zedevu_desc"); }

std::string DatabaseHelper::GetPetName() { return ds.Any("SELECT name FROM pet_name"); }

PetType DatabaseHelper::GetPetType() { return ds.Any<PetType>("SELECT * FROM pet_type"); }

PetPlay DatabaseHelper::GetPetPlay() { return ds.Any<PetPlay>("SELECT * FROM pet_play"); }

std::string DatabaseHelper::GetPetDesc() { return ds.Any("SELECT name FROM pet_desc"); }

JailType DatabaseHelper::GetJailType(int jailType) {
    return ds.Any<JailType>("SELECT * FROM jail_type WHERE id = ?", {jailType});
}

// Gives all rows with this id, where GetJailType draws a single one of them.
const std::vector<JailType>& DatabaseHelper::GetJailTypes(int jailType) {
    return ds.Query<JailType>("SELECT * FROM jail_type WHERE id = ?", {jailType});
}

JailHangOut DatabaseHelper::GetJailHangOut() { return ds.Any<JailHangOut>("SELECT * FROM jail_hangout"); }

const std::vector<PlasticSurgery>& DatabaseHelper::GetPlasticSurgery() {
    return ds.Query<PlasticSurgery>("SELECT * FROM plastic_surgery ORDER BY tier_id");
}

DatabaseHelper::Texts DatabaseHelper::GetSocialAvatarPaths(const std::string& gender) {
    // SQL's || joins the folder to each name: "male" gives "Social/Males/" followed by the name.
    // Sorting by rowid keeps the order of the table.
    return ds.Query<std::string>("SELECT ?2 || name FROM social_avatars WHERE gender = ?1 ORDER BY rowid",
                                 {gender, fmt::format("Social/{}s/", ZtUtils::ToTitleCase(gender))});
}
