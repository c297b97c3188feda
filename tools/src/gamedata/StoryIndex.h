// The rows of the four event tables, put together as stories again.
#pragma once
#include "gamedata/EventKinds.h"
#include "gamedata/Tables.h"

namespace gamedata {

struct Story {
    const EventKind* kind;
    const Row* event;
    std::vector<const Row*> outcomes;
    std::vector<const Story*> followUps;
};

// By row id.
using StoryIndex = std::map<std::string_view, Story>;
StoryIndex IndexStories(const Tables& tables);

}  // namespace gamedata
