/*
 * Declares the tables of the game database as data: for each one its columns, the rules for their
 * cells and, where it isn't a CSV file of its own, its source. Short helpers build the usual kinds
 * of column, and modifiers chained to them return changed copies, so a later modifier can replace
 * what an earlier one set. The tables are grouped by subject, and Schema() joins the groups once
 * into the list that everyone shares. Names, words and links are views of literals, so nothing
 * here may be built from a text that goes away.
 */
#include "gamedata/Schema.h"

#include <fmt/format.h>

namespace gamedata {
namespace {

// The plain kinds below set a name and a type only. Such a cell must be filled, and a number has
// no bounds, until a modifier says otherwise.
Column Text(std::string_view name) { return {name, Column::Type::TEXT}; }
Column Whole(std::string_view name) { return {name, Column::Type::WHOLE}; }
Column Real(std::string_view name) { return {name, Column::Type::REAL}; }
// Unique but not bounded. A range added to it also limits the rows: Key("tier_id").Between(0, 2)
// leaves room for three, with 0, 1 and 2.
Column Key(std::string_view name) { return Whole(name).Unique(); }
// Has no upper end, and must be filled: "none" is written as 0, unless Optional() is added.
Column Amount(std::string_view name) { return Whole(name).From(0); }
// Must be filled as well, so "no" is a 0 and not an empty cell. Columns that may stay empty add
// Optional().
Column Flag(std::string_view name) { return Whole(name).Between(0, 1); }
// Counts in hundredths, unlike Chance below: one in four is 25 here and 0.25 there.
Column Percent(std::string_view name) { return Whole(name).Between(0, 100).Optional(); }
// A 25 meant as percent lies outside this range, so it can't pass for a certainty.
Column Chance(std::string_view name) { return Real(name).Between(0, 1).Optional(); }
// The only one of these helpers that allows numbers below 0, for gains and losses alike. An empty
// cell is allowed, so an outcome names just what it changes.
Column Change(std::string_view name) { return Whole(name).Between(-100, 100).Optional(); }
// Links to row_id, not to Id, though region_country has both and both are unique.
Column Country(std::string_view name) { return Whole(name).LinksTo("region_country", "row_id"); }
// A region is linked by its text, not by its number, so renaming one in `region` means renaming it
// in the tables that use this too.
Column Region() { return Text("region").LinksTo("region", "region"); }
Column Gender() { return Text("gender").OneOf("male|female"); }
// The number of a genre, with 15 values from 0 to 14. Artists, groups and songs share this range,
// so it is changed for the three at once.
Column Genre() { return Whole("genre_id").Between(0, 14); }
// The name is left to the caller, because the tables call this number sport_type in one place and
// leagueType in another.
Column Sport(std::string_view name) { return Whole(name).Between(0, 4); }
// Ties an outcome to its story. It is indexed and not unique, since a story has several choices,
// and a choice may have several outcomes, all with the same number.
Column Group(std::string_view name) { return Whole(name).Indexed().LinksTo("events", "action_group_id"); }
// The words for the three choices in the ordinary and the nation's outcomes. The team's table
// doesn't use this: its type is 0, 1 or 2.
Column Choice() { return Text("type").OneOf("pos|neg|neu"); }

TableSchema Names(std::string_view table) { return {table, {Text("name").Unique()}}; }
// For names that the game puts where a player could type one. `taken` is the number of letters
// that go before the name, and the room for the name shrinks by as much.
TableSchema OfferedNames(std::string_view table, int taken = 0) {
    return {table, {Text("name").Unique().Typed(taken)}};
}
// The column hero_names has the same range for its type, but is written out there because its
// names are also held to the length of a typed one.
TableSchema NamesByPower(std::string_view table) {
    return {table, {Text("name").Unique(), Whole("type").Between(0, 2)}};
}
// The name is not unique here, so the same one may stand in two tiers. Both ends belong to the
// range: 3 and 4 allow two tiers.
TableSchema NamesByTier(std::string_view table, int lowest, int highest) {
    return {table, {Text("name"), Whole("tier").Between(lowest, highest)}};
}

// In `salaries` the columns form a chain: min is at least 0, each max is at least the one before
// it, and max_5 is at most 2,000,000. So every step lies between these ends, though only the first
// and last state them. A row of 100, 200, 300, 250 fails at max_3, as 250 is below 300. The `Name`
// table is filled by ReadNames, whose name_set is the stem of the file, and name_set_region must
// use those stems.
std::vector<TableSchema> World() {
    return {
        {"region", {Key("Id"), Text("region").Unique(), Text("avatar").OneOf("white|asian|black|brown")}},
        {"region_country",
         {Key("Id"), Region().Indexed(), Text("country").Unique(), Whole("size").Between(0, 4),
          Whole("govt_style").Between(0, 5), Key("row_id"), Text("iso_code").Unique(), Text("color1").Optional(),
          Text("color2").Optional(), Text("color3").Optional()}},
        {"name_set_region", {Key("Id"), Region(), Text("name_set").LinksTo("Name", "name_set")}},
        {"Name", {Gender(), Text("name_set").Indexed(), Text("given_name"), Text("surname")}, "names"},
        {"jobs",
         {Key("row_id"), Text("base_name").Unique(), Text("name_1"), Text("name_2"), Text("name_3"), Text("name_4"),
          Whole("salary_tier").LinksTo("salaries", "tier_id"), Text("spec_req").OneOf("-1|0|1|2|3"),
          Text("rawSpecReq").Optional(), Whole("min_age").Between(16, 18)}},
        {"salaries",
         {Key("tier_id"), Text("salary_tier"), Amount("min"), Whole("max_1").NotBelow("min"),
          Whole("max_2").NotBelow("max_1"), Whole("max_3").NotBelow("max_2"), Whole("max_4").NotBelow("max_3"),
          Whole("max_5").NotBelow("max_4").Between(0, 2'000'000)}},
        {"job_exp", {Key("job_level").Between(0, 4), Amount("exp_to_level"), Amount("exp_per_year")}},
        {"specialization", {Key("spec_id").Between(0, 3), Text("spec_string"), Text("level_mapping").Optional()}},
        {"edu",
         {Key("level").Between(0, 3), Text("lvl_str"), Amount("age_start"), Text("achieved_str"), Amount("duration")}},
    };
}

// The YAML readers write these columns by name, so a column renamed here must be renamed there,
// "millitary" included. An upper end is the first value outside the span, hence Above and not
// NotBelow: the single age 18 is stored as 18 and 19, and equal ends would hold nobody. The three
// tables of outcomes point to a story by action_group_id, and a follow-up points to the row_id of
// an event. AsText() changes how a number is kept, not its limits.
std::vector<TableSchema> Stories() {
    return {
        {"events",
         {Key("row_id"), Whole("event_type").Indexed(), Amount("min_age"), Whole("max_age").Optional().Above("min_age"),
          Whole("fame_min").Optional().Between(0, 99), Whole("fame_max").Optional().Above("fame_min"),
          Whole("child_min").Optional().Between(6, 17), Whole("child_max").Optional().Above("child_min"),
          Whole("staff_min").Optional(), Text("event_string"), Text("event_title"), Whole("action_group_id"),
          Text("icon_path"), Whole("social_media_topic_id").Optional()},
         "events"},
        {"event_actions",
         {Whole("row_id"), Group("action_group_id"), Choice(), Text("action_string"), Text("result").Optional(),
          Change("karma").AsText(), Change("health").AsText(), Change("life_exp").AsText(),
          Change("happiness").AsText(), Change("appearance").AsText(), Change("charisma").AsText(),
          Real("money").Optional().AsText(), Change("intelligence"), Whole("relationship").Optional(),
          Flag("job_effect").Optional(), Chance("injury_chance"), Chance("jail_chance"),
          Whole("jail_type").Optional().LinksTo("jail_type", "id"),
          Whole("chained_event_id").Optional().LinksTo("events", "row_id")},
         "events"},
        {"leader_event_actions",
         {Group("action_group_id"), Choice(), Text("action_string"), Text("result"), Change("country_friendship"),
          Real("treasury").Optional(), Real("goods").Optional(), Real("population").Optional(), Real("land").Optional(),
          Real("millitary").Optional(), Change("country_happiness")},
         "events"},
        {"sport_event_actions",
         {Group("actionGroupID"),        Text("actionString"),           Text("resultString"),
          Text("resultPastString"),      Percent("injuryChance"),        Change("happinessMin"),
          Change("happinessMax"),        Change("charismaMin"),          Change("charismaMax"),
          Change("coachClosenessMin"),   Change("coachClosenessMax"),    Percent("kickChance"),
          Percent("demoteChance"),       Percent("promoteChance"),       Change("teamSynergyGainMin"),
          Change("teamSynergyGainMax"),  Change("teammateClosenessMin"), Change("teammateClosenessMax"),
          Flag("getStarter").Optional(), Text("type").OneOf("0|1|2"),    Text("result").Optional()},
         "events"},
        {"string_replace", {Text("to_replace").Indexed(), Text("result")}, "phrases.yaml"},
    };
}

// Mind the two kinds of upper end: quality_time lets max_age equal min_age, while the encounters
// need a larger one. The names in jail_type are unique whatever their capitals, and the story
// reader relies on that, as it finds a charge by name with capitals ignored. Texts in pet_play
// must hold their token in `present` only.
std::vector<TableSchema> Everyday() {
    return {
        {"injury", {Text("name"), Text("past_tense")}},
        Names("body_part"),
        Names("diseases"),
        {"quality_time",
         {Key("id"), Text("description"), Text("description_past"), Text("icon_path"), Real("min_cost").From(0),
          Real("max_cost").NotBelow("min_cost"), Text("title"), Text("sauce"), Amount("min_age"),
          Whole("max_age").NotBelow("min_age"), Amount("alone_from").Optional()}},
        {"gifts",
         {Key("id"), Text("name").Unique(), Text("type"), Text("icon"), Real("min_cost").From(0),
          Real("max_cost").NotBelow("min_cost")}},
        {"date_tier",
         {Key("tier_id").Between(0, 2), Amount("cost_min"), Whole("cost_max").Above("cost_min"),
          Whole("satisfaction")}},
        {"dates",
         {Whole("tier_id").LinksTo("date_tier", "tier_id"), Text("description").Unique(), Text("description_past"),
          Text("icon_path")}},
        {"love_encounter",
         {Text("description"), Amount("age_min"), Whole("age_max").Above("age_min"), Key("id"),
          Whole("trigger_id").Optional()}},
        {"friend_encounter",
         {Key("id"), Text("description"), Amount("min_age"), Whole("max_age").Above("min_age"), Flag("isSchool"),
          Flag("isJob")}},
        {"weddings",
         {Text("id").Unique(), Key("tier"), Text("description"), Amount("min_cost"),
          Whole("max_cost").NotBelow("min_cost")}},
        Names("zedevu_desc"),
        Names("pet_name"),
        Names("pet_desc"),
        // The shelter draws ages from 1 up to a tenth of max_age.
        {"pet_type", {Key("id"), Text("name").Unique(), Whole("max_age").From(11), Amount("cost")}},
        {"pet_play", {Text("past"), Text("present").Holding("^petName^"), Key("id")}},
        {"jail_type",
         {Whole("id"), Text("name").Unique(), Whole("min_sentence").From(1),
          Whole("max_sentence").Above("min_sentence")}},
        {"jail_hangout", {Key("id"), Text("first_person"), Text("second_person"), Flag("isGood")}},
        {"plastic_surgery",
         {Text("tier").Unique(), Amount("cost"), Key("tier_id"), Whole("succ_rate").Between(0, 100)}},
        {"social_avatars", {Gender(), Text("name")}},
    };
}

// In criminal_missions each requirement and reward must be filled, so a mission without one has a
// 0 there. The statistics in DB_SportTeamStatData have no bounds, but none of their cells may be
// empty. The tables with a Country column need the country's row_id to exist in region_country.
std::vector<TableSchema> Careers() {
    return {
        OfferedNames("companies"),
        Names("product_type"),
        {"hero_names", {Text("name").Unique().Typed(), Whole("type").Between(0, 2)}},
        NamesByPower("villain_names"),
        NamesByPower("powers"),
        {"villain_scenario", {Key("id"), Text("rank").OneOf("d|c|b|a|s"), Text("text").Holding("^name^")}},
        {"hero_avatars", {Gender(), Text("name")}},
        OfferedNames("criminal_org_name"),
        {"criminal_missions",
         {Text("mission_type_name"), Whole("type"), Text("icon"), Text("title"), Text("description").Unique(),
          Whole("difficulty").Between(1, 3), Amount("goon_req"), Amount("arms_req"), Amount("drugs_req"),
          Amount("extortion_req"), Amount("reward_money"), Amount("reward_goons"), Amount("reward_arms"),
          Amount("reward_drugs"), Amount("reward_extortion")}},
        Names("tuber_top_names"),
        OfferedNames("tuber_channel_names"),
        Names("video_type"),
        NamesByTier("tuber_sponsors", 1, 3),
        {"fame_sponsors",
         {Key("id"), Text("name").Unique(), Whole("tier").Between(0, 3), Whole("type").Between(1, 2), Text("icon")}},
        {"sport_team_names", {Text("name").Unique(), Sport("sport_type")}},
        {"sport_pro_teams",
         {Key("id"), Text("name").Unique(), Country("countryID"), Whole("leagueID").Between(1, 4), Text("icon")}},
        {"sport_famous_athletes",
         {Text("firstName"), Text("lastName"), Text("nickname").Optional(), Whole("skinColor").Between(0, 3),
          Whole("tier").Between(1, 2), Country("countryID"), Sport("leagueType")}},
        {"sport_neutral_mods", {Key("id"), Text("title").Unique(), Text("desc"), Whole("adultsOnly").Between(0, 1)}},
        {"DB_SportTeamStatData",
         {Real("points"), Real("shots"), Real("shots_made"), Real("shot_pct"), Real("assists"), Real("steals"),
          Real("blocks"), Real("fouls"), Real("three_pt"), Real("three_pt_made"), Real("three_pt_pct"),
          Real("rebounds"), Real("turnovers"), Real("touches"), Real("red_card"), Whole("run_id"),
          Whole("position_id")}},
    };
}

// A house names its type by word, while house_icons gives it by number, counted from 1 in the
// order of HOUSE_TYPES: Castle is 8. The upper end of 11 is the length of that list, so a new type
// must go at its end, and the range must grow with it. Where a pair uses NotBelow, both ends may
// be equal, which fixes the value.
std::vector<TableSchema> Assets() {
    return {
        {"houses",
         {Key("id"), Text("type").OneOf(HOUSE_TYPES), Amount("price_min"), Whole("price_max").NotBelow("price_min"),
          Amount("sqft_min"), Whole("sqft_max").NotBelow("sqft_min"), Amount("bedroom_min"),
          Whole("bedroom_max").NotBelow("bedroom_min"), Amount("bath_min"), Whole("bath_max").NotBelow("bath_min"),
          Flag("is_special"), Amount("spawn_rate_weight")}},
        {"house_icons", {Key("id").From(1), Whole("houseType").Between(1, 11), Text("icon")}},
        {"car_engine", {Text("name").Unique(), Amount("price_premium")}},
        {"car_body", {Text("name").Unique(), Amount("price_premium")}},
        {"car_class",
         {Text("name"), Amount("multiplier_min"), Whole("multiplier_max").NotBelow("multiplier_min"), Key("id")}},
        {"car_brands", {Text("name").Unique(), Whole("class_id").LinksTo("car_class", "id")}},
        {"boat_types",
         {Key("id"), Text("name"), Whole("tier").Between(0, 4), Amount("size_ft_min"),
          Whole("size_ft_max").NotBelow("size_ft_min"), Amount("capacity_min"),
          Whole("capacity_max").NotBelow("capacity_min"), Text("icon_name")}},
        NamesByTier("boat_names", 3, 4),
        NamesByTier("boat_brands", 0, 4),
        {"plane_brands", {Text("name").Unique(), Flag("prop"), Flag("jet"), Flag("heli")}},
        {"vehicle_events", {Text("event_string"), Flag("vehicle_type"), Flag("scenario_type")}},
    };
}

// An artist without a group leaves group_id empty; a filled one must be the id of a group. A
// random artist's name is five letters shorter than a typed one at most, since "Lil' " counts its
// apostrophe and its space.
std::vector<TableSchema> Music() {
    return {
        {"musician_venue",
         {Key("id"), Text("name").Unique(), Whole("tier").Between(0, 4), Text("icon"),
          Country("country_id").Optional()}},
        {"musician_famous_groups", {Key("id"), Text("name").Unique(), Genre()}},
        {"musician_famous_artists",
         {Key("id"), Text("name"), Genre(), Whole("gender").Between(0, 3), Country("country_id"),
          Whole("group_id").Optional().Indexed().LinksTo("musician_famous_groups", "id")}},
        {"musician_songs", {Key("id"), Text("name"), Genre()}},
        {"musician_record_label", {Key("id"), Text("name").Unique(), Whole("tier").Between(0, 2)}},
        Names("musician_random_songs"),
        OfferedNames("musician_random_artists", 5),  // "Lil' "
        OfferedNames("musician_random_groups"),
    };
}

}  // namespace

// Built at the first call and kept until the program ends, so references to a table or column stay
// good. The order of the groups is the order of the tables in the list.
const std::vector<TableSchema>& Schema() {
    static const auto schema = [] {
        std::vector<TableSchema> all;
        // The elements of an initializer list are const, so the tables are copied out of it. That
        // happens once.
        for (const auto& group : {World(), Stories(), Everyday(), Careers(), Assets(), Music()})
            all.insert(all.end(), group.begin(), group.end());
        return all;
    }();
    return schema;
}

// Compares the exact spelling, capitals included: "Id" and "id" are two names. In `salaries`,
// "max_1" gives 3, after tier_id, salary_tier and min.
size_t TableSchema::IndexOf(std::string_view column) const {
    for (size_t index = 0; index < columns.size(); index++)
        if (columns[index].name == column) return index;
    // A wrong column name is a mistake in the code and not in the data, so it is thrown and not
    // collected as a problem.
    throw std::logic_error(fmt::format("The table {} has no column {}.", name, column));
}

}  // namespace gamedata
