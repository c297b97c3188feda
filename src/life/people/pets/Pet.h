// An animal from the shelter, or a ghost that was caught.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"

#include <memory>
#include <string>
#include <vector>

struct Ghost;
struct PetType;
struct TagData;

struct Pet {
    static constexpr int MAX_FULLNESS = 100, MAX_AFFECTION = 100;

    // A little hungry and a little shy. Whoever offers it gives it its kind and its name.
    static std::shared_ptr<Pet> Create();
    static std::shared_ptr<Pet> Create(const Ghost& ghost);

    void FullnessChange(int change);
    void AffectionChange(int change);
    std::vector<TagData> GetStatusTags() const;

    Guid id;
    int fullness = 0, affection = 0;
    std::string type, name, desc;
    int age = 0, maxAge = 0;
    double cost = 0;
    std::string gender, avatarPath;
    bool isDead = false;
    int feedCount = 0, playCount = 0;  // This year.
    bool isUndead = false;
    std::shared_ptr<PetType> petType;  // None for a ghost.
    FIELDS(id, fullness, affection, type, name, desc, age, maxAge, cost, gender, avatarPath, isDead, feedCount,
           playCount, isUndead, petType)
};
