// The base of what a special career saves, so that a famous person can hold the record of any of them.
#pragma once
#include "util/Fields.h"

#include <string>

struct GameData;
struct Person;

struct T2Data {
    virtual ~T2Data() = default;

    // What fame asks of a career: the name that its stars go by, if not their own, and a word on what they do.
    virtual std::string GetStageName() const { return {}; }
    virtual std::string GetCareerTag(const Person&) const { return {}; }
    // How much further the player's posts reach, for a career with a row in SocialMediaUtils.cpp.
    virtual double GetFameMult(const GameData&) const { return 1; }

    FIELDS()
};
