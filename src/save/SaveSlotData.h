// What the list of lives shows of one, so that it need not be loaded for that.
#pragma once
#include "util/Fields.h"

#include <cstdint>
#include <memory>
#include <string>

struct AvatarData;

// On its own, a free slot.
struct EmptySlotData {
    int slotId = 0;
    FIELDS(slotId)
};

struct SaveSlotData : EmptySlotData {
    bool operator==(const SaveSlotData& other) const {
        return firstName == other.firstName && surrName == other.surrName && country == other.country &&
               age == other.age && generationNum == other.generationNum;
    }

    std::string firstName, surrName, gender, country, jobTitle;
    int age = 0, generationNum = 0;
    bool isDead = false;
    std::shared_ptr<AvatarData> avatarData;
    int64_t playTimeSeconds = 0;
    int fameLevel = 0;
    DERIVED_FIELDS(EmptySlotData, firstName, surrName, gender, country, jobTitle, age, generationNum, isDead,
                   avatarData, playTimeSeconds, fameLevel)
};
