// What sets each file of data/events apart.
#pragma once
#include "staticdata/EventType.h"

#include <string_view>

namespace gamedata {

// No need of the data reaches beyond it.
inline constexpr int OLDEST = 130;

struct EventKind {
    // The table of its choices, and the names that it gives to the group and to the three buttons.
    struct Choices {
        std::string_view table, group, button, result;
        std::string_view types[3];
    };
    static constexpr Choices ORDINARY{
        "event_actions", "action_group_id", "action_string", "result", {"pos", "neg", "neu"}};
    static constexpr Choices OF_NATION{
        "leader_event_actions", "action_group_id", "action_string", "result", {"pos", "neg", "neu"}};
    static constexpr Choices OF_TEAM{
        "sport_event_actions", "actionGroupID", "actionString", "resultString", {"0", "1", "2"}};

    const Choices& ItsChoices() const {
        return type == EventType::NATION ? OF_NATION : type == EventType::TEAM ? OF_TEAM : ORDINARY;
    }
    // Its outcomes can be posted, and so it needs a topic.
    bool IsPosted() const {
        return &ItsChoices() == &ORDINARY && type != EventType::JAIL && type != EventType::ATHLETE;
    }

    std::string_view name;
    int type;
    // Every age from one to the other needs that many stories.
    int youngest, oldest, storiesPerAge;
    // The tokens that have a value in this kind only.
    std::string_view tokens;
};

inline constexpr std::string_view CHILD_TOKENS = "@childName@ @childHe@ @childhis@";

inline constexpr EventKind EVENT_KINDS[] = {
    {"general", EventType::GENERAL, 0, OLDEST, 3},
    {"job", EventType::JOB, 14, OLDEST, 3, "^company^"},
    {"school", EventType::SCHOOL, 6, 17, 3},
    {"partner", EventType::PARTNER, 19, OLDEST, 3, "^partnerName^ ^partnerFirstName^ ^dateName^ ^dateCost^"},
    {"early_childhood", EventType::EARLY_CHILDHOOD, 1, 6, 3},
    {"young_child", EventType::YOUNG_CHILD, 19, OLDEST, 3, CHILD_TOKENS},
    {"older_child", EventType::OLDER_CHILD, 19, OLDEST, 3, CHILD_TOKENS},
    {"car", EventType::CAR, 16, OLDEST, 3},
    {"ceo", EventType::CEO, 19, OLDEST, 3},
    {"parent", EventType::PARENT, 1, 17, 3, "^parentDesignation^"},
    {"hero", EventType::HERO, 19, OLDEST, 3},
    {"jail", EventType::JAIL, 18, OLDEST, 3},
    {"follow_up", EventType::FOLLOW_UP, 0, 0, 0},
    {"criminal", EventType::CRIMINAL, 19, OLDEST, 3, "^orgName^"},
    {"creator", EventType::CREATOR, 19, OLDEST, 3},
    {"nation", EventType::NATION, 19, OLDEST, 3, "{other_country} {treasury_amount}"},
    {"leader", EventType::LEADER, 19, OLDEST, 3},
    {"musician", EventType::MUSICIAN, 19, OLDEST, 3},
    {"team", EventType::TEAM, 12, OLDEST, 3, "^coachName^ ^teammateName^"},
    {"athlete", EventType::ATHLETE, 19, OLDEST, 3, "^pro_sport_team^"},
};

// As the stories call the three buttons, in the order of Choices::types.
inline constexpr std::string_view CHOICE_NAMES[] = {"kind", "selfish", "sideways"};

}  // namespace gamedata
