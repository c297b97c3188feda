// A life event: a short story with three choices. It is made anew for each draw and never saved.
#pragma once
#include "life/fame/socialmedia/SocialMediaTopic.h"
#include "staticdata/EventType.h"
#include "util/Fields.h"

#include <optional>
#include <string>

enum class SportType;
enum class Stat;

// A choice of an ordinary event.
struct EventAction {
    // 0 for a stat that no story changes.
    int GetStatChangeAmount(Stat stat) const;

    std::string actionString, originalActionString;
    std::string type;  // "pos", "neg" or "neu"
    int karma = 0, health = 0, lifeExp = 0;
    double money = 0;
    int happiness = 0, appearance = 0, charisma = 0, intelligence = 0;
    int jobEffect = 0;  // 1: the job is at risk
    int jobEffectChance = 0;
    double jail_chance = 0;  // 0 to 1
    int jail_type = 0;
    double injuryChance = 0;  // 0 to 1
    std::string result;
    std::optional<int> relationship;
    bool savesPeople = false;  // In a hero's story: relationship is how many.
    // The event that follows in place of a result, or 0. Load it with GetEventByRowID when the choice is taken.
    int chainedEventId = 0;
    FIELDS(actionString, originalActionString, type, karma, health, lifeExp, money, happiness, appearance, charisma,
           intelligence, jobEffect, jobEffectChance, jail_chance, jail_type, injuryChance, result, relationship,
           chainedEventId)
};

// A choice of a leader who deals with another country.
struct LeaderEventAction {
    int action_group_id = 0;
    std::string action_string, type, result;
    int country_friendship = 0;
    double treasury = 0, goods = 0, population = 0, land = 0, millitary = 0;
    int country_happiness = 0;
    FIELDS(action_group_id, action_string, type, result, country_friendship, treasury, goods, population, land,
           millitary, country_happiness)
};

// A choice of a player in a team. Its chances are in a hundred.
struct SportEventAction {
    // What was rolled from the ranges when the event was drawn.
    struct Calculated {
        int teammateClosenessChange = 0, teamSynergyChange = 0, coachClosenessChange = 0;
        int happinessChange = 0, charismaChange = 0;
    };

    void PopulateCalculatedValues();

    std::string actionString, resultString, resultPastString;
    int injuryChance = 0;
    int happinessMin = 0, happinessMax = 0, charismaMin = 0, charismaMax = 0;
    int coachClosenessMin = 0, coachClosenessMax = 0;
    int kickChance = 0, demoteChance = 0, promoteChance = 0;
    int teamSynergyGainMin = 0, teamSynergyGainMax = 0, teammateClosenessMin = 0, teammateClosenessMax = 0;
    int getStarter = 0;  // 1: the teammate of the story is a starter
    std::string type;    // "0" positive, "1" negative, "2" neutral
    std::string result;
    Calculated calculated;
    FIELDS(actionString, resultString, resultPastString, injuryChance, happinessMin, happinessMax, charismaMin,
           charismaMax, coachClosenessMin, coachClosenessMax, kickChance, demoteChance, promoteChance,
           teamSynergyGainMin, teamSynergyGainMax, teammateClosenessMin, teammateClosenessMax, getStarter, type, result)
};

struct ZtEvent {
    struct SportEventData {
        SportType sportType{};
        SportEventAction posAction, neuAction, negAction;
    };

    int eventId = 0;  // below 0 for an event of the backend
    int eventType = 0;
    std::string eventString, eventTitle;
    int actionGroupID = 0;
    EventAction posAction, negAction, neuAction;  // blank for NATION and TEAM, which have their own
    std::string eventIcon;
    LeaderEventAction leaderPosAction, leaderNegAction, leaderNeuAction;
    SocialMediaTopic socialMediaTopic = SocialMediaTopic::GENERAL;
    std::optional<SportEventData> eventSportData;
    bool isServerEvent = false;
    std::string eventImgURL, serverImgName;
};
