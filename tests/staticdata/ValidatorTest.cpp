/*
 * Feeds small files with one mistake each to the validator and checks that it names the right
 * file, line and fault. Reading and validating add to one list of problems, so mistakes of syntax
 * and of content are tested alike. Phrases used in source code are checked against a small folder
 * made for it. The last test goes the other way: it starts from the game's real data, removes one
 * needed row at a time, expects a complaint that names it, and puts the row back.
 */
#include "gamedata/Validator.h"

#include "gamedata/StoryIndex.h"
#include "staticdata/SmallData.h"
#include "util/ZtUtils/Strings.h"

using namespace gamedata;
using namespace testing;

namespace {

// As text, the problems can be matched in parts, and a failed test prints them readably.
std::vector<std::string> Lines(const Problems& problems) {
    std::vector<std::string> lines;
    for (const Problem& problem : problems) lines.push_back(problem.ToString());
    return lines;
}

std::string Car(std::string_view text, std::string_view outcomes = "{text: Done.}") {
    return "car:\n" + StoryLine(fmt::format("title: A, topic: sad, age: 18+, text: \"{}\"", text), outcomes);
}

TEST(Validator, TellsOfEachMistakeWithItsFileAndLine) {
    const std::string dateTiers = "# Tiers\ntier_id,cost_min,cost_max,satisfaction\n0,1,2,3\n";
    const struct {
        std::string file, text;
        int line;
        // A part of the message, enough to tell this mistake from others on the same line.
        std::string says;
    } cases[] = {
        {"tables/pets.csv", "name\nRex", 1, "No table"},
        {"tables/pet_name.csv", "# Pets\ntitle\nRex", 2, "must name the columns: name"},
        {"tables/pet_name.csv", "name\n\"Two\nlines\"\nRex, Jr", 4, "2 cells, but 1"},
        {"tables/pet_name.csv", "name\n\"Rex", 2, "quote"},
        {"tables/pet_name.csv", "name\nRex\nREX", 3, "also that of tables/pet_name.csv:2"},
        {"tables/pet_name.csv", "name\n%nickname%", 2, "%nickname% has no value"},
        {"tables/companies.csv", "name\nThe Nice Little Bakery & Co", 2, "24 letters at most"},
        {"tables/pet_play.csv", "past,present,id\nI played.,We play.,1", 2, "must hold ^petName^"},
        {"tables/region.csv", "Id,region,avatar\n1,moon,green", 2, "one of white, asian"},
        {"tables/date_tier.csv", dateTiers + "1,,2,3", 4, "cost_min is empty"},
        {"tables/date_tier.csv", dateTiers + "1,1.5,2,3", 4, "whole number"},
        {"tables/date_tier.csv", dateTiers + "1,1,3000000000,3", 4, "32 bits"},
        {"tables/date_tier.csv", dateTiers + "1,2,2,3", 4, "above cost_min"},
        {"tables/date_tier.csv", dateTiers + "3,1,2,3", 4, "2 or less"},
        {"tables/friend_encounter.csv", "id,description,min_age,max_age,isSchool,isJob\n1,a,0,9,0,0\n2,b,12,131,0,0", 1,
         "for age 9 to 11"},
        {"tables/love_encounter.csv", "description,age_min,age_max,id,trigger_id\nIt rains when you meet.,14,50,1,", 2,
         "It rains when me meet."},
        {"tables/pet_type.csv", "id,name,max_age,cost\n1,Mouse,3,5", 2, "11 or more"},
        {"tables/plastic_surgery.csv", "tier,cost,tier_id,succ_rate\nDear,9,0,9\nDearest,9,1,9", 2, "part of another"},
        {"tables/villain_scenario.csv", "id,rank,text\n1,d,^name^ waves.", 2, "must hold ^power^"},
        {"names/moon.yaml", "male: [Al]\nfemale: [Bo]", 1, "Add \"surnames:\""},
        {"phrases.yaml", "sad:\n  - blue\n  - blue", 3, "twice"},
        {"phrases.yaml", "sad:\n  - one: two", 2, "put it in quotes"},
        {"phrases.yaml", "sad:\n  - blue", 1, "with to_replace sport_match_pass"},
        {"phrases.yaml", "sad: [blue]\ninsult: [a %sad% sack]", 2, "%sad% stays as it is"},
        {"phrases.yaml", "so-so: [fine]", 1, "is no key"},
        {"phrases.yaml", "sad: ['far from {country}']", 1, "{country} has no value"},
        {"phrases.yaml", "war_alliance_sauce: [The Pact]", 1, "Add {country}"},
        {"phrases.yaml", "friend_encounter_run: ['Somebody overtakes you, twice.']", 1, "without \"you\""},
        {"events/car.yaml", "car:\n" + StoryLine("title: To ^country^, text: B., topic: sad, age: 18+"), 2, "A title"},
        {"events/car.yaml", Car("%top_tuber_name% honks at ^name^."), 2, "nothing else is replaced"},
        {"events/car.yaml", Car("It is a/an ^name^ or a/an ^country^."), 2, "Keep one"},
        {"events/car.yaml", "car:\n  - title: a: b", 2, "no YAML"},
        {"events/car.yaml", "bus:\n" + StoryLine("title: A"), 1, "no kind"},
        {"events/car.yaml", "car:\n" + StoryLine("title: A, text: B., topic: sad, age: old"), 2, "no range"},
        {"events/car.yaml", "car:\n" + StoryLine("title: A, text: B., age: 18+"), 2, "topic"},
        {"events/car.yaml", Car("One.") + Car("Two.").substr(5), 3, "Change one's title"},
        {"events/car.yaml", Car("One."), 1, "Fewer than 3 stories fit age 16 to 130"},
        {"events/car.yaml", Car("Your aunt says you'd be lost."), 2, "The diary would read: My aunt says"},
        {"events/car.yaml", Car("It is yours."), 2, "without \"yours\""},
        {"events/car.yaml", Car("Could you come?"), 2, "The diary would read: Could me come?"},
        {"events/car.yaml", Car("^partnerName^ honks."), 2, "^partnerName^ has no value"},
        {"events/car.yaml", Car("A.", "{text: Thank you.}"), 2, "first person"},
        {"events/car.yaml", ZtUtils::ReplaceAll(Car("A.", "{text: B., money: -5}"), "help out", "pay your way"), 2,
         "I wanted to pay your way"},
        {"events/car.yaml", Car("A.", "{text: B., hapiness: 2}"), 2, "\"hapiness\" means nothing"},
        {"events/car.yaml", Car("A.", "{text: B., closeness: 2}"), 2, "\"closeness\" means nothing"},
        {"events/car.yaml", Car("A.", "{text: B., karma: lots}"), 2, "must be a number"},
        {"events/car.yaml", Car("A.", "{text: B., jail: 0.5}"), 2, "go together"},
        {"events/car.yaml", Car("A.", "{text: B., jail: 0.5, charge: mime}"), 2, "no charge \"mime\""},
        {"events/car.yaml", Car("A.", "{next: Nowhere}"), 2, "title of a story in events/follow_up.yaml"},
        {"events/car.yaml",
         Car("A.", "{next: B}") + "follow_up:\n" + StoryLine("title: B, text: B., topic: sad, age: 0+", "{next: C}") +
             StoryLine("title: C, text: C., topic: sad, age: 0+", "{next: B}"),
         4, "in a circle"},
        {"events/nation.yaml", "nation:\n" + StoryLine("title: A, text: B., age: 19+"), 2, "{other_country}"},
        {"events/musician.yaml",
         "musician:\n" + StoryLine("title: A, text: B., topic: song, age: 19+, fame: 0-97") +
             StoryLine("title: B, text: C., topic: song, age: 19+, fame: 0-99") +
             StoryLine("title: C, text: D., topic: song, age: 19+, fame: 0-99"),
         1, "fame 98 to 99"},
        {"events/older_child.yaml",
         "older_child:\n" + StoryLine("title: A, text: B., topic: sad, age: 19+") +
             StoryLine("title: B, text: C., topic: sad, age: 19+") +
             StoryLine("title: C, text: D., topic: sad, age: 19+, child: 8-17"),
         1, "a child of 6 to 7"},
        {"events/car.yaml", "car:\n" + StoryLine("title: A, text: B., topic: sad, age: 18+, child: 6-9"), 2,
         "Only a story of an older child"},
        {"events/ceo.yaml",
         "ceo:\n" + StoryLine("title: A, text: B., topic: sad, age: 19+") +
             StoryLine("title: B, text: C., topic: sad, age: 19+") +
             StoryLine("title: C, text: D., topic: sad, age: 19+, staff: 20"),
         1, "Fewer than 3 stories fit age 19"},
    };
    for (const auto& c : cases) {
        Problems problems;
        // The reader may already find the mistake, as with an open quote, or leave it to the
        // validator; the case doesn't say which.
        Validate(ReadTables({{c.file, c.text}}, problems), problems);
        // With one file alone nearly all tables are absent, and the complaints about those would
        // bury the one that is tested.
        std::erase_if(problems, [&](const Problem& problem) { return problem.origin.file != c.file; });
        // Others may stand beside it: a single car story, for example, is also one of too few for
        // its ages.
        EXPECT_THAT(Lines(problems),
                    Contains(AllOf(StartsWith(fmt::format("data/{}:{}: ", c.file, c.line)), HasSubstr(c.says))))
            << c.text;
    }
}

struct ValidatorOnFiles : EngineTest {};

TEST_F(ValidatorOnFiles, FindsPhrasesThatOnlyTheCodeUses) {
    // Three things look like keys but must not count: one in a comment, the time format %H%M, and
    // the operator with spaces around it. Of the real keys, %sad% has a phrase and %glad% has
    // none.
    engine::WriteFile(home.folder / "Rule.cpp",
                      "// Fills %key%.\nSay(\"%sad% at %H%M\", a % b % c);\nSay(\"%glad%\");\n");
    Problems problems;
    CheckPhrasesOfCode(ReadTables({{"phrases.yaml", "sad: [blue]"}}, problems), home.folder, problems);
    // Exactly one problem, so a false alarm fails the test as well.
    EXPECT_THAT(Lines(problems), ElementsAre(HasSubstr("Rule.cpp:3 uses %glad%")));
}

// A row that the game can't do without, and the words that must name it once it is gone.
struct NeededRow {
    std::string_view table;
    // The position in the table's rows, which holds only as long as each removed row returns to
    // its old place.
    size_t index;
    std::string name;
};

// In groups, so that a short table is drawn as often as a long one.
std::vector<std::vector<NeededRow>> NeededRows(const Tables& tables) {
    std::vector<std::vector<NeededRow>> groups;
    // Makes one group of the rows whose key is in the given set, or of all rows if the set is
    // empty. The name repeats the validator's wording, so a change there has to be made here too.
    const auto add = [&](std::string_view table, std::string_view key, std::set<std::string> only = {}) {
        auto& group = groups.emplace_back();
        const auto& rows = tables.at(table).rows;
        for (size_t index = 0; index < rows.size(); index++)
            if (only.empty() || only.contains(rows[index][key]))
                group.push_back({table, index, fmt::format("{} has 0 rows with {} {}", table, key, rows[index][key])});
    };
    // The values that another table refers to. A row with such a key is needed because that
    // reference would lead nowhere without it.
    const auto usedBy = [&](std::string_view table, std::string_view column) {
        std::set<std::string> values;
        for (const Row& row : tables.at(table).rows) values.insert(row[column]);
        return values;
    };
    add("region", "region");
    add("region_country", "row_id", {"2", "3", "31", "34", "48", "61", "62", "75", "79"});
    // A country can be in this group and in the one above. That does no harm, since it is back in
    // its table before it can be drawn again.
    add("region_country", "row_id", usedBy("sport_pro_teams", "countryID"));
    add("salaries", "tier_id", usedBy("jobs", "salary_tier"));
    add("job_exp", "job_level");
    add("specialization", "spec_id");
    add("edu", "level");
    add("date_tier", "tier_id");
    add("quality_time", "id", {"56", "57", "58"});
    add("gifts", "id", {"50", "51", "52", "53"});
    add("houses", "id");
    add("car_class", "id");
    add("musician_famous_groups", "id");
    // Of the stories just those that follow another are needed by id; the rest are drawn by age
    // and type.
    add("events", "row_id", usedBy("event_actions", "chained_event_id"));

    // Outcomes are needed only where a choice has a single one. They are gathered by table, since
    // different kinds of stories keep their choices in different tables.
    std::map<std::string_view, std::vector<NeededRow>> onlyOutcomes;
    for (const auto& [id, story] : IndexStories(tables)) {
        const std::string_view table = story.kind->ItsChoices().table;
        std::map<std::string, int> counts;
        // Counts the story's outcomes per choice. With two for "pos" and one for "neg", just the
        // latter goes on the list.
        for (const Row* outcome : story.outcomes) counts[(*outcome)["type"]]++;
        // The index is the distance from the table's first row, which works because the outcomes
        // are pointers into that very list of rows.
        for (const Row* outcome : story.outcomes)
            if (counts[(*outcome)["type"]] == 1)
                onlyOutcomes[table].push_back({table, size_t(outcome - tables.at(table).rows.data()),
                                               fmt::format("\"{}\" has no outcome", (*story.event)["event_title"])});
    }
    for (const auto& [table, group] : onlyOutcomes) groups.push_back(group);
    return groups;
}

TEST_F(ValidatorOnFiles, NamesEachNeededRowThatIsDeleted) {
    Problems problems;
    Tables tables = ReadTables(LoadDataFiles(engine::PackagedPath("assets") / ".." / "data"), problems);
    Validate(tables, problems);
    // The data must be without problems at the start, or a complaint found later might have been
    // there before the deletion.
    ASSERT_THAT(Lines(problems), IsEmpty());

    auto groups = NeededRows(tables);
    for (int deleted = 0; deleted < 200; deleted++) {
        // Groups shrink as rows are drawn from them. An empty one has to go first, because there
        // would be nothing to pick from it.
        std::erase_if(groups, [](const auto& group) { return group.empty(); });
        // The upper end is not drawn, so the group's number stays within the list; the same holds
        // for the row picked next.
        auto& group = groups.at(ZtUtils::RandomRange(0, int(groups.size())));
        // Moving the chosen row to the end and taking it off there means that it is not drawn from
        // this group again.
        std::swap(group[ZtUtils::RandomRange(0, int(group.size()))], group.back());
        const NeededRow needed = group.back();
        group.pop_back();

        auto& rows = tables.at(needed.table).rows;
        // Deletes by the same swap with the last row. The other indexes stay valid because the row
        // is added again and the swap repeated before the next round.
        std::swap(rows[needed.index], rows.back());
        // A copy, since taking the row off the table destroys it and it is needed to restore the
        // table.
        const Row row = rows.back();
        rows.pop_back();
        problems.clear();
        // Checks just for what is missing, which is enough here and spares 200 runs of the whole
        // validation.
        CheckCompleteness(tables, problems);
        // One missing row can cause several complaints, so it is enough that one of them names it.
        EXPECT_THAT(Lines(problems), Contains(HasSubstr(needed.name)));
        rows.push_back(row);
        std::swap(rows[needed.index], rows.back());
    }
}

}  // namespace
