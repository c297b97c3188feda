// Life events as data/WRITING.md shows them: a story becomes a row of `events`, each outcome a row of its choices.
#include "gamedata/EventKinds.h"
#include "gamedata/Readers.h"
#include "life/fame/socialmedia/SocialMediaTopic.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/ranges.h>
#include <yaml-cpp/yaml.h>

#include <algorithm>
#include <span>

namespace gamedata {
namespace {

// What an outcome may hold besides its text, and the column that it goes to.
struct Effect {
    // How Fill turns the written value into cells. RANGE fills two columns, CHARGE and FOLLOW_UP
    // turn a name into an id, and the others fill one cell directly.
    enum Form { NUMBER, RANGE, YES_OR_NO, CHARGE, FOLLOW_UP };

    std::string_view key, column;
    Form form = NUMBER;
    std::string_view onlyIn;  // the kinds of stories; empty for all
};

// Both "closeness" and "saved" go to `relationship`; onlyIn decides which word a kind of story may
// use. "injury" and "jail" are parts of 1 here, while the chances of a team are percents: the same
// word "injury" takes 0.25 here and 25 there.
constexpr Effect ORDINARY_EFFECTS[] = {
    {"happiness", "happiness"},
    {"health", "health"},
    {"intelligence", "intelligence"},
    {"appearance", "appearance"},
    {"charisma", "charisma"},
    {"karma", "karma"},
    {"money", "money"},
    {"closeness", "relationship", Effect::NUMBER, "partner young_child older_child follow_up"},
    {"saved", "relationship", Effect::NUMBER, "hero follow_up"},
    {"injury", "injury_chance"},
    {"fired", "job_effect", Effect::YES_OR_NO},
    {"jail", "jail_chance"},
    {"charge", "jail_type", Effect::CHARGE},
    {"next", "chained_event_id", Effect::FOLLOW_UP},
};

// The keys are what a writer types, the columns what the table has, so "military" has to lead to
// "millitary".
constexpr Effect NATION_EFFECTS[] = {
    {"happiness", "country_happiness"},
    {"friendship", "country_friendship"},
    {"treasury", "treasury"},
    {"goods", "goods"},
    {"land", "land"},
    {"military", "millitary"},
};

// A range goes to two columns, whose names end in "Min" and "Max".
constexpr Effect TEAM_EFFECTS[] = {
    {"happiness", "happiness", Effect::RANGE},
    {"charisma", "charisma", Effect::RANGE},
    {"coach", "coachCloseness", Effect::RANGE},
    {"teammate", "teammateCloseness", Effect::RANGE},
    {"synergy", "teamSynergyGain", Effect::RANGE},
    {"promote", "promoteChance"},
    {"demote", "demoteChance"},
    {"kick", "kickChance"},
    {"injury", "injuryChance"},
    {"starter", "getStarter", Effect::YES_OR_NO},
};

// A hash (FNV-1a), so that a saved life still knows which stories it has seen when others are added or moved.
std::string IdOf(std::string_view kind, std::string_view title) {
    // Kind and title both go in, so two kinds may share a title. A changed title gives a new id,
    // and a saved life takes the story for another one. The steps and the text before them must
    // stay as they are for the same reason.
    uint32_t hash = 2166136261;
    for (const unsigned char letter : fmt::format("{}:{}", kind, title)) hash = (hash ^ letter) * 16777619;
    // Dropping one bit keeps the id within 2147483647, the most that a signed 32-bit number holds.
    // An id of 0 is raised to 1.
    return std::to_string(std::max(1u, hash >> 1));
}

// Reads one story of one kind. It keeps references only, so the source and the kind must outlive
// it. The row of the story comes first, since its id is the group of each outcome.
class StoryReader {
public:
    StoryReader(const Source& source, const EventKind& kind) : source(source), kind(kind) {}

    void Read(const YAML::Node& node) {
        const auto story =
            source.Block(node, {"title", "icon", "age", "text", "choices"}, {"topic", "fame", "child", "staff"});
        // Block has complained about what is missing, so this just leaves the story out, before a
        // row is added and before at() could throw.
        for (const char* key : {"title", "icon", "age", "text", "choices"})
            if (!story.contains(key)) return;

        Row& event = source.tables.at("events").Add(source.At(node));
        event["event_title"] = source.Text(story.at("title"));
        // The title must be in place first, as the id is made from it. The story and its group of
        // outcomes share one number.
        event["row_id"] = event["action_group_id"] = IdOf(kind.name, event["event_title"]);
        event["event_type"] = std::to_string(kind.type);
        event["event_string"] = source.Text(story.at("text"));
        event["icon_path"] = source.Text(story.at("icon"));
        ReadSpan(story.at("age"), event["min_age"], event["max_age"]);

        // True in both wrong cases: a musician's story without fame, and another story with it.
        // The span is read only when the two agree.
        if (story.contains("fame") != (kind.type == EventType::MUSICIAN))
            source.Complain(node, "Every story of a musician needs a \"fame:\", and no other may have one.");
        else if (story.contains("fame")) ReadSpan(story.at("fame"), event["fame_min"], event["fame_max"]);

        if (story.contains("child")) {
            if (kind.type != EventType::OLDER_CHILD)
                source.Complain(node, "Only a story of an older child may have a \"child:\".");
            // Read even after the complaint, so a mistake in the span shows up in the same run.
            ReadSpan(story.at("child"), event["child_min"], event["child_max"]);
        }

        if (story.contains("staff")) {
            if (kind.type != EventType::CEO) source.Complain(node, "Only a story of a CEO may have a \"staff:\".");
            event["staff_min"] = source.Text(story.at("staff"));
        }

        // A topic may be given for other kinds too; only the posted ones must have it.
        if (story.contains("topic")) event["social_media_topic_id"] = TopicId(story.at("topic"));
        else if (kind.IsPosted()) source.Complain(node, "Its outcomes can be posted. Add a \"topic:\".");

        const auto choices = source.Block(story.at("choices"), {CHOICE_NAMES[0], CHOICE_NAMES[1], CHOICE_NAMES[2]});
        // Goes by CHOICE_NAMES and not by the order in the file, because the same index picks the
        // type. A choice that is missing has been reported by Block and is passed over.
        for (size_t index = 0; index < std::size(CHOICE_NAMES); index++)
            if (const auto choice = choices.find(std::string(CHOICE_NAMES[index])); choice != choices.end())
                ReadChoice(choice->second, event["row_id"], kind.ItsChoices().types[index]);
    }

private:
    // "9-14", "60+" or "18", with both ends. The database leaves the upper end out.
    void ReadSpan(const YAML::Node& node, std::string& from, std::string& beyond) const {
        const std::string text = source.Text(node);
        // "60+" loses its sign and leaves one end, and `beyond` stays empty. "18" has one end that
        // is both front and back, so it gives 18 and 19. "9-14" gives 9 and 15. "9-14+" is
        // refused, as it has two ends and is open.
        const bool isOpen = text.ends_with('+');
        const auto ends = ZtUtils::Split(text.substr(0, text.size() - isOpen), '-');
        const bool hasForm = ends.size() == 1 || (ends.size() == 2 && !isOpen);
        if (!hasForm || !ParseNumber(ends.front()) || !ParseNumber(ends.back())) {
            source.Complain(node, fmt::format("\"{}\" is no range. Write it as 9-14 or 60+.", text));
            // min_age may not be empty, so a 0 is put in after the complaint.
            from = "0";
            return;
        }
        from = ends.front();
        // Both ends have been parsed above, so the value is there to be taken.
        if (!isOpen) beyond = fmt::format("{}", *ParseNumber(ends.back()) + 1);
    }

    std::string TopicId(const YAML::Node& node) const {
        const std::string name = source.Text(node);
        for (const TopicName& topic : STORY_TOPICS)
            if (topic.dispName == name) return std::to_string(topic.dbId);
        source.Complain(node, fmt::format("There is no topic \"{}\". Take one from WRITING.md.", name));
        return {};
    }

    void ReadChoice(const YAML::Node& node, const std::string& group, std::string_view type) {
        const auto choice = source.Block(node, {"do", "then"});
        // Block lets only these two keys through, so fewer than two means that one is missing and
        // reported.
        if (choice.size() < 2) return;
        const auto outcomes = source.List(choice.at("then"));
        if (kind.type == EventType::NATION && outcomes.size() > 1)
            source.Complain(outcomes[1], "A nation's choice has one outcome only. Delete this one.");

        const EventKind::Choices& columns = kind.ItsChoices();
        Table& table = source.tables.at(columns.table);
        for (const YAML::Node& outcome : outcomes) {
            // Each outcome gets a row of its own, and the group, type and button text are repeated
            // in each.
            Row& row = table.Add(source.At(outcome));
            row[columns.group] = group;
            row["type"] = type;
            row[columns.button] = source.Text(choice.at("do"));
            for (const auto& [key, value] : source.Entries(outcome)) {
                if (key == "text") row[columns.result] = source.Text(value);
                else ReadEffect(key, value, row);
            }
            // Must come after the entries, since the text is filled in there, wherever it stands
            // in the outcome.
            if (kind.type == EventType::TEAM) row["resultPastString"] = row[columns.result];
            // Compares addresses: the kinds with ordinary outcomes share one Choices object. Only
            // their table has a row_id, and the checks below use keys that only they have.
            if (&columns != &EventKind::ORDINARY) continue;
            // The row has been added already, so the first one gets 1.
            row["row_id"] = std::to_string(table.rows.size());
            // Asking a bare text for a key would throw, and the rest of the file would be lost.
            // Entries has complained about it.
            if (outcome.IsMap()) CheckCompanions(outcome);
        }
    }

    // A key counts as present even with nothing after it. An outcome with "next:" alone passes;
    // one with "text:" and "jail:" but no "charge:" doesn't.
    void CheckCompanions(const YAML::Node& outcome) const {
        if (outcome["next"] && outcome.size() > 1)
            source.Complain(outcome, "A follow-up takes the place of the outcome. Delete all but \"next:\".");
        if (!outcome["next"] && !outcome["text"]) source.Complain(outcome, "Add \"text:\".");
        if (bool(outcome["jail"]) != bool(outcome["charge"]))
            source.Complain(outcome, "\"jail:\" and \"charge:\" go together. Add the other.");
        if (outcome["injury"] && !outcome["health"])
            source.Complain(outcome, "\"injury:\" is the chance that it costs health. Add \"health:\" with how much.");
    }

    std::span<const Effect> Effects() const {
        if (kind.type == EventType::NATION) return NATION_EFFECTS;
        if (kind.type == EventType::TEAM) return TEAM_EFFECTS;
        return ORDINARY_EFFECTS;
    }

    void ReadEffect(const std::string& key, const YAML::Node& node, Row& row) const {
        std::vector<std::string_view> known;
        // `known` is needed only if nothing matches, and by then it holds each key that this kind
        // of story may use.
        for (const Effect& effect : Effects()) {
            if (!effect.onlyIn.empty() && !ZtUtils::Contains(effect.onlyIn, kind.name)) continue;
            if (effect.key == key) return Fill(effect, node, row);
            known.push_back(effect.key);
        }
        source.Complain(node, fmt::format("\"{}\" means nothing here. Is it one of {}?", key, fmt::join(known, ", ")));
    }

    // The validator finds what is no number.
    void Fill(const Effect& effect, const YAML::Node& node, Row& row) const {
        const std::string value = source.Text(node);
        switch (effect.form) {
            case Effect::NUMBER:
                row[effect.column] = value;
                break;
            case Effect::RANGE: {
                constexpr std::string_view TO = " to ";
                const size_t middle = value.find(TO);
                // "2 to 5" gives 2 and 5. Without " to " the search finds nothing, substr takes
                // the whole text, and a plain "3" becomes both ends.
                row[fmt::format("{}Min", effect.column)] = value.substr(0, middle);
                row[fmt::format("{}Max", effect.column)] =
                    middle == value.npos ? value : value.substr(middle + TO.size());
                break;
            }
            case Effect::YES_OR_NO:
                // Other words, such as "yes", go in unchanged, and the limits of the column rule
                // them out.
                row[effect.column] = value == "true" ? "1" : value == "false" ? "0" : value;
                break;
            case Effect::CHARGE:
                row[effect.column] = ChargeId(node, value);
                break;
            case Effect::FOLLOW_UP:
                // The id is computed from the title without looking for the story, so a follow-up
                // may stand later or in another file. The title must match to the letter; the link
                // to `events` in the schema is what shows a wrong one.
                row[effect.column] = IdOf("follow_up", value);
                break;
        }
    }

    // Relies on jail_type being filled from its CSV file before any story is read.
    std::string ChargeId(const YAML::Node& node, const std::string& name) const {
        for (const Row& charge : source.tables.at("jail_type").rows)
            if (ZtUtils::ToLower(charge["name"]) == ZtUtils::ToLower(name)) return charge["id"];
        source.Complain(node, fmt::format("There is no charge \"{}\". Add it to tables/jail_type.csv.", name));
        return {};
    }

    const Source& source;
    const EventKind& kind;
};

}  // namespace

void ReadStories(const Source& source, const YAML::Node& root) {
    for (const auto& [name, stories] : source.Entries(root)) {
        // The name is captured under its own name because it comes from a structured binding.
        const auto* kind = std::find_if(std::begin(EVENT_KINDS), std::end(EVENT_KINDS),
                                        [&name = name](const EventKind& known) { return known.name == name; });
        if (kind == std::end(EVENT_KINDS)) {
            source.Complain(root, fmt::format("There is no kind of story \"{}\". Take one from EventKinds.h.", name));
            // Only this block is passed over; the other kinds in the file are still read.
            continue;
        }
        for (const YAML::Node& story : source.List(stories)) StoryReader(source, *kind).Read(story);
    }
}

}  // namespace gamedata
