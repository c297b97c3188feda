// The messages between the game and its backend. Names and order of the members are the backend's.
#pragma once
#include "util/Fields.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

struct EventAction;
struct ZtEvent;
namespace json {
class Reader;
}

namespace NetworkData {

// Written as a list of numbers. Read as that, or as a text in base 64.
struct Bytes : std::vector<uint8_t> {
    Bytes() = default;
    explicit Bytes(std::string_view text) : vector(text.begin(), text.end()) {}
    std::string ToString() const { return {begin(), end()}; }
    void Read(json::Reader& reader);
};
template <class Table> void ReadValue(json::Reader& reader, Bytes& bytes) { bytes.Read(reader); }

// Requests

struct GameDataRequestData {
    int slotNum = 0;
    Bytes data;
    bool shouldOverride = false;
    FIELDS(slotNum, data, shouldOverride)
};

struct SecureGameDataRequestData {
    bool shouldOverride = false;
    Bytes data;
    FIELDS(shouldOverride, data)
};

struct EventRequestData {
    int eventType = 0, age = 0;
    FIELDS(eventType, age)
};

struct ResponseTimeData {
    std::string endpoint;
    int64_t responseCode = 0;
    int64_t responseTime = 0;  // Milliseconds.
    FIELDS(endpoint, responseCode, responseTime)
};

// Responses

struct SlotData {
    double modified = 0;
    Bytes data;
    FIELDS(modified, data)
};
using SecureGameDataResponseData = SlotData;

struct GameDataResponseData {
    SlotData data;
    FIELDS(data)
};

struct EventActionData {
    // Rolls each change that has both its ends.
    EventAction ToEventAction() const;

    std::string actionString, actionResultString;
    int injuryChance = 0, jailChance = 0, jailReason = 0, jobEffectChance = 0, jobEffect = 0;
    std::optional<double> moneyMin, moneyMax;
    std::optional<int> karmaMin, karmaMax, healthMin, healthMax, happinessMin, happinessMax, appearanceMin,
        appearanceMax, charismaMin, charismaMax, intMin, intMax, relationMin, relationMax;
    FIELDS(actionString, actionResultString, injuryChance, jailChance, jailReason, jobEffectChance, jobEffect, moneyMin,
           moneyMax, karmaMin, karmaMax, healthMin, healthMax, happinessMin, happinessMax, appearanceMin, appearanceMax,
           charismaMin, charismaMax, intMin, intMax, relationMin, relationMax)
};

struct ActionsObj {
    std::optional<EventActionData> posAction, neuAction, negAction;
    FIELDS(posAction, neuAction, negAction)
};

struct EventResponseData {
    // Just as it was told: ServerEvents::Clean makes it fit to be played.
    ZtEvent ToZtEvent() const;

    std::string eventString, iconName;
    int eventType = 0;
    std::string eventTitle;
    int socialMediaTopicId = 0;
    std::string iconURL;
    ActionsObj actions;
    FIELDS(eventString, iconName, eventType, eventTitle, socialMediaTopicId, iconURL, actions)
};

}  // namespace NetworkData
