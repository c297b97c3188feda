/*
 * Joins event rows with their outcome rows by id in two passes, so that the stories exist before
 * an outcome or a follow-up looks for them, and points into the tables, which must outlive the
 * index.
 */
#include "gamedata/StoryIndex.h"

namespace gamedata {

StoryIndex IndexStories(const Tables& tables) {
    StoryIndex stories;
    for (const Row& event : tables.at("events").rows) {
        const auto type = event.Number("event_type");
        for (const EventKind& kind : EVENT_KINDS)
            if (kind.type == type) stories.emplace(event["row_id"], Story{&kind, &event});
    }
    for (const auto* choices : {&EventKind::ORDINARY, &EventKind::OF_NATION, &EventKind::OF_TEAM}) {
        for (const Row& outcome : tables.at(choices->table).rows) {
            const auto story = stories.find(outcome[choices->group]);
            if (story == stories.end()) continue;
            story->second.outcomes.push_back(&outcome);
            if (choices != &EventKind::ORDINARY || outcome["chained_event_id"].empty()) continue;
            // Map nodes keep their place, even when the map is returned, so this pointer stays
            // valid.
            if (const auto next = stories.find(outcome["chained_event_id"]); next != stories.end())
                story->second.followUps.push_back(&next->second);
        }
    }
    return stories;
}

}  // namespace gamedata
