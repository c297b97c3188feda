// All that the game's code takes for granted of its tables. A rule that asks for a new key, tier or age adds it here.
#include "gamedata/StoryIndex.h"
#include "gamedata/Validator.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/ranges.h>

#include <algorithm>
#include <set>
#include <unordered_map>
#include <unordered_set>

namespace gamedata {
namespace {

using Values = std::vector<std::string>;

constexpr int TOP_FAME_LEVEL = 99;
constexpr int OLDER_CHILD_FROM = 6, OLDER_CHILD_TO = 17;

// A match puts these together. CheckPhrasesOfCode finds all that the code spells out.
constexpr std::string_view PHRASE_KEYS =
    "sport_match_aim|sport_match_bent|sport_match_block|sport_match_dribble|sport_match_dunk|sport_match_forward|"
    "sport_match_header|sport_match_hook|sport_match_intercept|sport_match_miss_basketball|sport_match_miss_soccer|"
    "sport_match_no_steal|sport_match_out|sport_match_pass|sport_match_possession|sport_match_score|"
    "sport_match_steal|sport_match_three|sport_match_volley";

Values Words(std::string_view list) { return ZtUtils::Split(list, '|'); }

// Both ends are included: Numbers(-1, 3) gives five texts, "-1" to "3". They are compared with
// cells as text, so a cell "01" doesn't serve for "1".
Values Numbers(int first, int last) {
    Values numbers;
    for (int number = first; number <= last; number++) numbers.push_back(std::to_string(number));
    return numbers;
}

// Counts the rows that fit each age, or each level of fame.
class Coverage {
public:
    // The round brackets matter: they make that many zeros, where braces would make a list of one
    // number. counts[i] stands for first + i.
    Coverage(int first, int last) : first(first), counts(last - first + 1) {}

    // `from` is included and `beyond` is not: Add(16, 18) counts for 16 and 17. A row without
    // `from` counts nowhere, and one without `beyond` has no upper limit.
    void Add(std::optional<double> from, std::optional<double> beyond) {
        for (int at = first; int& count : counts) count += from && *from <= at && (!beyond || at < *beyond), at++;
    }

    // "3 to 5", for each stretch that has fewer rows.
    Values Gaps(int least) const {
        // With first 14, counts of 3, 1, 0, 3 and least 3, the result is "15 to 16". With least 0
        // there are no gaps, which is how the kind follow_up asks for nothing.
        Values gaps;
        for (size_t start = 0; start < counts.size(); start++) {
            if (counts[start] >= least) continue;
            size_t end = start;
            while (end + 1 < counts.size() && counts[end + 1] < least) end++;
            gaps.push_back(start == end ? std::to_string(first + start)
                                        : fmt::format("{} to {}", first + start, first + end));
            // The loop's own step then goes on behind the stretch, so that no part of it is told
            // again.
            start = end;
        }
        return gaps;
    }

private:
    int first;
    std::vector<int> counts;
};

// Some rows of a table, and what is asked of them.
class Need {
public:
    // Begins with all rows of the table. It keeps pointers to them, so the tables must stay in
    // place as long as a Need is in use.
    Need(const Table& table, Problems& problems) : table(table), problems(problems) {
        for (const Row& row : table.rows) rows.push_back(&row);
    }

    // Returns a narrower copy and leaves this one as it was, so calls can be chained. The cell
    // must equal the value exactly, capitals included, and an empty value picks the rows whose
    // cell is empty.
    Need Where(std::string_view column, std::string_view value) const {
        Need narrower = *this;
        const size_t index = table.schema->IndexOf(column);
        std::erase_if(narrower.rows, [&](const Row* row) { return row->cells[index] != value; });
        // Grows with each call, so that a complaint names all the conditions its rows were picked
        // by.
        narrower.condition += fmt::format(" with {} {}", column, value.empty() ? "empty" : value);
        return narrower;
    }

    void AtLeast(int count) const {
        if (std::ssize(rows) < count) Lacks("", rows.size(), count);
    }

    // That many for each value, whatever its capitals.
    void Each(std::string_view column, const Values& values, int count = 1) const {
        // The keys are views into the cells, which outlive this call.
        std::unordered_map<std::string_view, int> counts;
        const size_t index = table.schema->IndexOf(column);
        for (const Row* row : rows) counts[row->cells[index]]++;
        for (const std::string& value : values) {
            // A value that no cell has gets an entry of 0 here, which adds nothing when later
            // values look through the counts.
            int found = counts[value];
            for (const auto& [cell, others] : counts)
                if (found < count && cell != value && ZtUtils::ToLower(cell) == ZtUtils::ToLower(value))
                    found += others;
            // Other spellings were added only while the exact one fell short: with a count of 2,
            // one "Music" and one "music" are enough.
            if (found < count) Lacks(fmt::format(" with {} {}", column, value), found, count);
        }
    }

    // Tells whether the age in the `to` column still belongs to the row's range.
    enum UpperEnd { EXCLUDED, INCLUDED };
    void EveryAge(int youngest, int oldest, std::string_view from, std::string_view to, UpperEnd end = EXCLUDED) const {
        Coverage ages(youngest, oldest);
        // Coverage leaves out its upper end, so INCLUDED adds one: 14 to 49 is passed on as 14 and
        // 50. An empty `to` cell counts as 0 here, so such a row covers age 0 at most, whereas in
        // CheckAges it has no upper limit.
        for (const Row* row : rows) ages.Add(row->Number(from), row->Number(to).value_or(0) + (end == INCLUDED));
        for (const std::string& gap : ages.Gaps(1)) Lacks(" for age " + gap, 0, 1);
    }

    // Complains of each row for which `isSound` doesn't hold.
    template <class IsSound> void Every(IsSound isSound, std::string_view otherwise) const {
        for (const Row* row : rows)
            if (!isSound(*row)) problems.push_back({row->origin, std::string(otherwise)});
    }

    // The different values of a column.
    Values Of(std::string_view column) const {
        // The set also sorts the values. CheckCareers relies on that order for its binary search.
        std::set<std::string_view> values;
        const size_t index = table.schema->IndexOf(column);
        for (const Row* row : rows) values.insert(row->cells[index]);
        return {values.begin(), values.end()};
    }

private:
    void Lacks(const std::string& more, size_t found, int count) const {
        // An empty table is told of once.
        if (table.rows.empty()) return;
        // The table's home is named instead of a row, because what is told of is rows that aren't
        // there.
        problems.push_back(
            {table.Home(), fmt::format("{} has {} rows{}{}, and the game needs {}. Add {}.", table.schema->name, found,
                                       condition, more, count, count - found)});
    }

    const Table& table;
    Problems& problems;
    std::vector<const Row*> rows;
    // The text of all Where calls so far, put behind the number of rows in a complaint.
    std::string condition;
};

// Lets the checks below write need("jobs") for a fresh Need of all rows of that table.
struct Needs {
    Need operator()(std::string_view table) const { return {tables.at(table), problems}; }

    const Tables& tables;
    Problems& problems;
};

// The test that is returned keeps views of both texts, so they must outlive it. String literals
// do.
auto Holds(std::string_view column, std::string_view token) {
    return [=](const Row& row) { return ZtUtils::Contains(row[column], token); };
}

void CheckWorld(const Needs& need) {
    // These lists come from the data itself: a new region at once asks for a country and a name
    // set, and a new name set for a region and for thirty names of each gender.
    const Values regions = need("region").Of("region"), nameSets = need("Name").Of("name_set");
    need("region_country").Each("region", regions);
    // The favourites of the national teams.
    need("region_country").Each("row_id", Words("2|3|31|34|48|61|62|75|79"));
    need("name_set_region").Each("region", regions);
    need("name_set_region").Each("name_set", nameSets);
    // A list of thirty strangers should repeat no name.
    for (const char* gender : {"male", "female"}) need("Name").Where("gender", gender).Each("name_set", nameSets, 30);

    need("jobs").Each("spec_req", Numbers(-1, 3));
    // What a student of 16 chooses from.
    need("jobs").Where("spec_req", "-1").Where("min_age", "16").AtLeast(10);
    need("job_exp").Each("job_level", Numbers(0, 4));
    need("specialization").Each("spec_id", Numbers(0, 3));
    // Its tuition is found by that name.
    need("specialization").Where("spec_id", "0").Where("spec_string", "Arts").AtLeast(1);
    need("edu").Each("level", Numbers(0, 3));
    // Looks at the rows of level 3 alone. The line before makes sure that there is one.
    need("edu").Where("level", "3").Every(Holds("achieved_str", "{}"), "achieved_str must hold {}, for the major.");
}

void CheckEveryday(const Needs& need) {
    need("string_replace").Each("to_replace", Words(PHRASE_KEYS));
    // The adoption list shows that many different ones.
    need("string_replace").Each("to_replace", {"adoption_desc"}, 20);
    need("string_replace")
        .Where("to_replace", "war_alliance_sauce")
        .Every(Holds("result", "{country}"), "An alliance is named after its leader. Add {country}.");
    // The oldest age of a row still belongs to it in this table, unlike in the two encounter
    // tables below.
    need("quality_time").EveryAge(0, OLDEST, "min_age", "max_age", Need::INCLUDED);
    // These are for the famous only.
    need("quality_time").Each("id", Numbers(56, 58));
    need("gifts").Each("id", Numbers(50, 53));

    const Values giftTypes = Words("practical|expensive|joke|food|meaningful");
    need("gifts").Each("type", giftTypes);
    // The reverse of the line before: that one asks for a gift of each type, this one refuses
    // types that aren't in the list. Both overlook capitals.
    need("gifts").Every([&](const Row& gift) { return std::ranges::count(giftTypes, ZtUtils::ToLower(gift["type"])); },
                        fmt::format("type must be one of {}.", fmt::join(giftTypes, ", ")));

    need("date_tier").Each("tier_id", Numbers(0, 2));
    need("dates").Each("tier_id", Numbers(0, 2));
    // Encounters with a trigger_id don't count, so those without one must cover the ages 14 to 49
    // by themselves.
    need("love_encounter").Where("trigger_id", "").EveryAge(14, 49, "age_min", "age_max");
    // These fit anywhere, so they also serve at school, where meeting people begins, and at work.
    need("friend_encounter").Where("isSchool", "0").Where("isJob", "0").EveryAge(6, OLDEST, "min_age", "max_age");
    need("weddings").AtLeast(3);
    // The shelter shows that many different kinds.
    need("pet_type").AtLeast(20);
    // Assault, and fleeing from the police.
    need("jail_type").Each("id", Words("0|4"));
    need("jail_hangout").Each("isGood", Numbers(0, 1));
    need("plastic_surgery").AtLeast(3);
    // Of gives each tier once, so several rows of the same tier don't count as a clash.
    const Values clinics = need("plastic_surgery").Of("tier");
    // Counts the tiers whose name holds this row's tier. It is always found in itself, so 1 means
    // in no other. Tiers "Good" and "Very Good" would give 2 for "Good", which is refused.
    const auto isToldApart = [&](const Row& row) {
        return std::ranges::count_if(clinics, [&](const auto& name) { return ZtUtils::Contains(name, row["tier"]); }) ==
               1;
    };
    need("plastic_surgery").Every(isToldApart, "tier is part of another one's name. Change one of them.");
}

void CheckCareers(const Needs& need) {
    // Fifteen sidekicks may all be of one type, and are all different.
    for (const char* table : {"hero_names", "villain_names", "powers"}) need(table).Each("type", Numbers(0, 2), 15);
    need("villain_scenario").Each("rank", Words("d|c|b|a|s"));
    need("villain_scenario").Every(Holds("text", "^power^"), "text must hold ^power^.");
    need("hero_avatars").Each("gender", Words("male|female"));
    need("criminal_missions").Each("difficulty", Numbers(1, 3), 2);
    need("tuber_top_names").AtLeast(10);
    need("tuber_channel_names").AtLeast(13);
    // Sorted by Of, as the binary search below needs. An unsorted list could make it miss a name
    // that both tables have.
    const Values channels = need("tuber_channel_names").Of("name");
    need("tuber_top_names")
        .Every([&](const Row& star) { return !std::ranges::binary_search(channels, star["name"]); },
               "A small channel has this name too. Change one of them.");
    // Each of these has a picture of its own.
    need("video_type")
        .Each("name", Words("Cooking|Review|Podcast|Beauty|Documentary|Music Video|Music|Meme|Let's Play|"
                            "Skits|Flex|Clickbait|Vlog"));
    need("tuber_sponsors").Each("tier", Numbers(1, 3), 10);
    need("fame_sponsors").Each("type", Numbers(1, 2), 12);
    // Asked apart from the type: no type needs a sponsor of every tier.
    need("fame_sponsors").Each("tier", Numbers(0, 3));
    // A league has sixteen teams.
    need("sport_team_names").Each("sport_type", Numbers(0, 1), 16);
    need("sport_pro_teams").Each("leagueID", Numbers(1, 4), 16);
    need("sport_famous_athletes").Each("leagueType", Numbers(0, 1));
    need("sport_neutral_mods").AtLeast(2);
}

// The ids of houses follow the order of HOUSE_TYPES, counted from 1. Moving a word in that list
// therefore asks for other ids in the table.
void CheckAssets(const Needs& need) {
    // A kind of house is found by its number.
    for (int number = 1; const std::string& type : Words(HOUSE_TYPES))
        need("houses").Where("id", std::to_string(number++)).Where("type", type).AtLeast(1);
    need("house_icons").Each("houseType", Numbers(1, 11));
    // A class has one star more than its id.
    need("car_class").Each("id", Numbers(0, 3));
    // Takes the ids from the table, so a class added beyond the four above needs a brand as well.
    need("car_brands").Each("class_id", need("car_class").Of("id"));
    need("boat_types").Each("tier", Numbers(0, 4));
    need("boat_brands").Each("tier", Numbers(0, 4));
    need("boat_names").Each("tier", Numbers(3, 4));
    // Here the kind is the name of a column, and a "1" in it marks a brand that makes such planes.
    // One brand may serve for several kinds.
    for (const char* kind : {"prop", "jet", "heli"}) need("plane_brands").Each(kind, {"1"});
    // Both types of scenario are asked for with both types of vehicle, so four combinations need a
    // row.
    for (const char* isGood : {"0", "1"})
        need("vehicle_events").Where("scenario_type", isGood).Each("vehicle_type", Numbers(0, 1));
}

void CheckMusic(const Needs& need) {
    need("musician_venue").Each("tier", Numbers(0, 4), 5);
    need("musician_venue").Each("icon", {"musician_bar"});
    // A world has five groups and fifteen soloists, and an heir's world has others.
    need("musician_famous_groups").AtLeast(10);
    // Soloists are the artists whose group_id is empty. Members of groups don't count here.
    need("musician_famous_artists").Where("group_id", "").AtLeast(30);
    need("musician_famous_artists").Each("group_id", need("musician_famous_groups").Of("id"), 2);
    // Fifteen genres with four songs each ask for at least 60 songs.
    need("musician_songs").Each("genre_id", Numbers(0, 14), 4);
    need("musician_record_label").Each("tier", Numbers(0, 2), 5);
}

// Checks that what a cell refers to is there. A schema column with a linkedTable must find each of
// its filled cells in the linkedColumn of that table.
void CheckLinks(const Tables& tables, const Table& table, Problems& problems) {
    for (const Column& column : table.schema->columns) {
        if (column.linkedTable.empty()) continue;
        const Table& linked = tables.at(column.linkedTable);
        const size_t from = table.schema->IndexOf(column.name), to = linked.schema->IndexOf(column.linkedColumn);
        // Gathered once for each linked column, so that the rows below need one quick lookup each.
        std::unordered_set<std::string_view> targets;
        for (const Row& row : linked.rows) targets.insert(row.cells[to]);
        for (const Row& row : table.rows) {
            const std::string& cell = row.cells[from];
            // An empty cell is no link. The comparison is exact, so other capitals count as
            // missing.
            if (cell.empty() || targets.contains(cell)) continue;
            const std::string advice =
                column.name == "chained_event_id"
                    ? "\"next:\" must be the title of a story in events/follow_up.yaml."
                    : fmt::format("Correct {}, or add it to {}.", column.name, linked.Home().file);
            problems.push_back({row.origin, fmt::format("{} has 0 rows with {} {}. {}", column.linkedTable,
                                                        column.linkedColumn, cell, advice)});
        }
    }
}

// Searches the follow-ups in depth. `visited` keeps it from running forever in a circle that the
// goal isn't part of: with A to B, B to C and C to B, the search from A ends with false and the
// one from B with true. So the stories in a circle are told of, and not those that merely lead
// into it.
bool LeadsTo(const Story& story, const Story& goal, std::set<const Story*>& visited) {
    return std::any_of(story.followUps.begin(), story.followUps.end(), [&](const Story* next) {
        return next == &goal || (visited.insert(next).second && LeadsTo(*next, goal, visited));
    });
}

void CheckChoicesAndChains(const StoryIndex& stories, Problems& problems) {
    // Must be complete before the loop below, as a story may be followed by one that comes earlier
    // in the index.
    std::set<const Story*> reached;
    for (const auto& [id, story] : stories) reached.insert(story.followUps.begin(), story.followUps.end());

    for (const auto& [id, story] : stories) {
        const Row& event = *story.event;
        const auto complain = [&](const std::string& text) {
            problems.push_back({event.origin, fmt::format("\"{}\" {}", event["event_title"], text)});
        };
        // The index runs along with the types, because CHOICE_NAMES has the same order: "pos" is
        // told as kind, and so is the "0" of a team's story.
        for (size_t index = 0; const std::string_view type : story.kind->ItsChoices().types) {
            const auto isOfType = [&](const Row* outcome) { return (*outcome)["type"] == type; };
            // Also true when there are no outcomes at all. Such a story gets three complaints, one
            // for each choice.
            if (std::none_of(story.outcomes.begin(), story.outcomes.end(), isOfType))
                complain(fmt::format("has no outcome for its {} choice. Write one.", CHOICE_NAMES[index]));
            index++;
        }
        // The set must be new for each story. Stories left in it by an earlier search would be
        // passed over, and a circle could go unseen.
        if (std::set<const Story*> visited; LeadsTo(story, story, visited))
            complain("follows itself in a circle. Replace one \"next:\" by an ending.");
        // Only stories of this kind must be reached from another one. Those of other kinds may
        // stand alone.
        if (story.kind->type == EventType::FOLLOW_UP && !reached.contains(&story))
            complain("follows nothing. Name it in some \"next:\", or delete it.");
    }
}

// Counts how many stories of one kind fit each age, and complains of the stretches with fewer than
// storiesPerAge. For two kinds it does the same with fame or with the age of the child.
void CheckAges(const StoryIndex& stories, const EventKind& kind, Problems& problems) {
    Coverage ages(kind.youngest, kind.oldest), fame(0, TOP_FAME_LEVEL), childAges(OLDER_CHILD_FROM, OLDER_CHILD_TO);
    for (const auto& [id, story] : stories) {
        // A company of one has to do without those that need a staff.
        if (story.kind != &kind || story.event->Number("staff_min")) continue;
        // max_age is the first age that no longer fits, and a story without one fits to the end.
        ages.Add(story.event->Number("min_age"), story.event->Number("max_age"));
        fame.Add(story.event->Number("fame_min"), story.event->Number("fame_max"));
        // A story without child_min fits from 0 on. Without that replacement Coverage would count
        // it nowhere.
        childAges.Add(story.event->Number("child_min").value_or(0), story.event->Number("child_max"));
    }
    const auto complain = [&](std::string_view what, const Coverage& coverage) {
        for (const std::string& gap : coverage.Gaps(kind.storiesPerAge))
            problems.push_back({{fmt::format("events/{}.yaml", kind.name)},
                                fmt::format("Fewer than {} stories fit {} {}. Write one, or widen one's range.",
                                            kind.storiesPerAge, what, gap)});
    };
    complain("age", ages);
    // Fame was counted for the other kinds too, but is asked of this one alone.
    if (kind.type == EventType::MUSICIAN) complain("fame", fame);
    if (kind.type == EventType::OLDER_CHILD) complain("a child of", childAges);
}

}  // namespace

// Each table is first checked by itself and for its links, then come the needs of the game, and
// last the stories, which are put together from several tables.
void CheckCompleteness(const Tables& tables, Problems& problems) {
    for (const auto& [name, table] : tables) {
        // That one is filled by developers only.
        if (table.rows.empty() && name != "DB_SportTeamStatData")
            problems.push_back({table.Home(), fmt::format("{} has no rows. Write some.", name)});
        // Done for an empty table as well, where it finds nothing to check.
        CheckLinks(tables, table, problems);
    }
    for (const auto check : {CheckWorld, CheckEveryday, CheckCareers, CheckAssets, CheckMusic})
        check({tables, problems});

    // Built once for all the checks below, which compare stories by their address and so need to
    // share one index.
    const StoryIndex stories = IndexStories(tables);
    CheckChoicesAndChains(stories, problems);
    for (const EventKind& kind : EVENT_KINDS) CheckAges(stories, kind, problems);
}

}  // namespace gamedata
