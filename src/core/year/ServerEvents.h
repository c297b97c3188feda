// Life events that the backend tells. They come from outside, so nothing of them is used as it arrives.
#pragma once
#include "staticdata/ZtEvent.h"
#include "util/Task.h"

#include <functional>

struct ServerEvents {
    // The event with harmless texts, numbers and picture, or nothing if it can't be played.
    std::optional<ZtEvent> Clean(ZtEvent event, int askedType) const;

    std::function<bool()> isOn;
    // Gives nothing when the request fails.
    std::function<Task<std::optional<ZtEvent>>(int eventType, int age)> fetch;
    // Pictures are loaded only from below this address: "https://host".
    std::string pictureOrigin;
};
