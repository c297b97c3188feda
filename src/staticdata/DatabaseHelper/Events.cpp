// Life events with their three choices, and the phrases that texts drop in. A choice that the data lacks stays blank.
#include "staticdata/DataService.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils/Strings.h"

namespace {

// The fields carry the names of the columns, because ResultRow matches them by name.
// GetEventByRowID moves them into the differently named members of ZtEvent.
struct EventRow {
    int row_id = 0, event_type = 0, action_group_id = 0, social_media_topic_id = 0;
    std::string event_string, event_title, icon_path;
    FIELDS(row_id, event_type, action_group_id, social_media_topic_id, event_string, event_title, icon_path)
};

// Several rows may share a group and a type, and one of them is rolled, so the same event can turn
// out differently each time. The aliases matter: a column whose name matches no field would be
// ignored, and that field would keep its default.
EventAction DrawAction(DataService& ds, int group, const char* type) {
    const auto* action = ds.AnyOrNull<EventAction>(
        "SELECT action_string AS actionString, action_string AS originalActionString, type, result, karma, health,"
        " life_exp AS lifeExp, money, happiness, appearance, charisma, intelligence, job_effect AS jobEffect,"
        " jail_chance, jail_type, injury_chance AS injuryChance, IFNULL(relationship, 0) AS relationship,"
        " chained_event_id AS chainedEventId FROM event_actions WHERE action_group_id = ? AND type = ?",
        {group, type});
    // The blank action sets relationship to 0, as IFNULL does for a row without one.
    return action ? *action : EventAction{.relationship = 0};
}

// Takes the first match instead of rolling, unlike the actions of other events.
LeaderEventAction LeaderAction(DataService& ds, int group, const char* type) {
    const auto* row = ds.FirstOrNull<LeaderEventAction>(
        "SELECT * FROM leader_event_actions WHERE action_group_id = ? AND type = ?", {group, type});
    return row ? *row : LeaderEventAction();
}

SportEventAction DrawSportAction(DataService& ds, int group, const char* type) {
    const auto* row = ds.AnyOrNull<SportEventAction>(
        "SELECT * FROM sport_event_actions WHERE actionGroupID = ? AND type = ?", {group, type});
    SportEventAction action = row ? *row : SportEventAction();
    // Runs on the copy, since the kept row is const, and also for a blank action, so that its
    // calculated values are set too.
    action.PopulateCalculatedValues();
    return action;
}

// The event type decides which table is asked and which members are filled; those of the other
// kinds stay as they were. Sport actions name the three choices "0", "1" and "2", where the other
// tables have "pos", "neg" and "neu".
void DrawChoices(DataService& ds, ZtEvent& event) {
    const int group = event.actionGroupID;
    if (event.eventType == EventType::TEAM) {
        auto& sport = event.eventSportData.emplace(ZtEvent::SportEventData());
        sport.posAction = DrawSportAction(ds, group, "0");
        sport.negAction = DrawSportAction(ds, group, "1");
        sport.neuAction = DrawSportAction(ds, group, "2");
    } else if (event.eventType == EventType::NATION) {
        event.leaderPosAction = LeaderAction(ds, group, "pos");
        event.leaderNegAction = LeaderAction(ds, group, "neg");
        event.leaderNeuAction = LeaderAction(ds, group, "neu");
    } else {
        event.posAction = DrawAction(ds, group, "pos");
        event.negAction = DrawAction(ds, group, "neg");
        event.neuAction = DrawAction(ds, group, "neu");
    }
}

}  // namespace

std::optional<ZtEvent> DatabaseHelper::GetEvent(int eventType, const EventReader& reader) {
    const bool isByFame = eventType == EventType::MUSICIAN;
    // Upper limits are exclusive, and NULL means no limit: min_age 18 with max_age 30 fits ages 18
    // to 29. The fame limits count only when ?3 is 1. For other types the child's age and the
    // staff are passed as 0, so an event that needs more than that is not drawn. Passing 0 also
    // keeps the number of kept answers down, because each different set of values is stored as a
    // question of its own.
    const int* id = ds.AnyOrNull<int>(
        "SELECT row_id FROM events WHERE event_type = ?1 AND min_age <= ?2 AND (max_age > ?2 OR max_age IS NULL)"
        " AND (NOT ?3 OR (fame_min <= ?4 AND (fame_max > ?4 OR fame_max IS NULL)))"
        " AND (child_min IS NULL OR (child_min <= ?5 AND (child_max > ?5 OR child_max IS NULL)))"
        " AND (staff_min IS NULL OR staff_min <= ?6)",
        {eventType, reader.age, isByFame, isByFame ? reader.fameLevel : 0,
         eventType == EventType::OLDER_CHILD ? reader.childAge : 0, eventType == EventType::CEO ? reader.staff : 0});
    return id ? GetEventByRowID(*id) : std::nullopt;
}

// Checks neither age nor any other condition, so it also serves a caller who already knows which
// event must come. The choices are drawn anew on each call.
std::optional<ZtEvent> DatabaseHelper::GetEventByRowID(int rowID) {
    const auto* row = ds.FirstOrNull<EventRow>("SELECT * FROM events WHERE row_id = ?", {rowID});
    if (!row) return {};
    ZtEvent event{.eventId = row->row_id,
                  .eventType = row->event_type,
                  .eventString = row->event_string,
                  .eventTitle = row->event_title,
                  .actionGroupID = row->action_group_id,
                  .eventIcon = row->icon_path,
                  .socialMediaTopic = TopicOfDbId(row->social_media_topic_id)};
    // Must follow the filling of the event, whose type and action group it reads.
    DrawChoices(ds, event);
    return event;
}

const DatabaseHelper::Texts& DatabaseHelper::GetUniqueReplaceStrings() {
    // Grouping leaves one row for each key, and MIN(rowid) sorts the keys by first appearance:
    // rows with a, b, a give a, b.
    return ds.Query<std::string>("SELECT to_replace FROM string_replace GROUP BY to_replace ORDER BY MIN(rowid)");
}

const DatabaseHelper::Texts& DatabaseHelper::GetPhrases(const std::string& key) {
    // The key is compared as given, so it must come without its percent signs.
    return ds.Query<std::string>("SELECT result FROM string_replace WHERE to_replace = ?", {key});
}
