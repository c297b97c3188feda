// The tables of everyday life: injuries, outings, gifts, encounters, pets, jail and surgery.
#pragma once
#include "util/Fields.h"

#include <string>

// All in lower case: "I have <past_tense> my <body_part>".
struct InjuryEvent {
    std::string name, past_tense, body_part;
    FIELDS(name, past_tense, body_part)
};

// Something to do with a relative.
struct QualityTime {
    int id = 0;
    std::string description, description_past, icon_path;
    double min_cost = 0, max_cost = 0;
    std::string title, sauce;
    int min_age = 0, max_age = 0;  // of the younger one, both included
    int alone_from = 0;            // until the younger one is so old, a grown-up of the family comes along
    double generatedCost = 0;      // what this offer costs, once that is drawn
    FIELDS(id, description, description_past, icon_path, min_cost, max_cost, title, sauce, min_age, max_age, alone_from,
           generatedCost)
};

struct Gift {
    int id = 0;
    std::string name;
    std::string type;  // the name of a GiftType, in any case
    std::string icon;
    double min_cost = 0, max_cost = 0;
    double generatedCost = 0;
    FIELDS(id, name, type, icon, min_cost, max_cost, generatedCost)
};

// An outing with the partner.
struct Date {
    std::string description, description_past;
    int cost = 0, tier_id = 0, satisfaction = 0;
    std::string icon_path;
    FIELDS(description, description_past, cost, tier_id, satisfaction, icon_path)
};

struct LoveEvent {
    std::string description;
    int age_min = 0, age_max = 0, id = 0, trigger_id = 0;
    FIELDS(description, age_min, age_max, id, trigger_id)
};

struct FriendEncounter {
    int id = 0;
    std::string description;
    FIELDS(id, description)
};

struct Wedding {
    std::string id;
    int tier = 0;
    std::string description;
    int min_cost = 0, max_cost = 0;
    FIELDS(id, tier, description, min_cost, max_cost)
};

struct PetType {
    int id = 0;
    std::string name;
    int max_age = 0, cost = 0;
    FIELDS(id, name, max_age, cost)
};

struct PetPlay {
    std::string past, present;  // with "^petName^"
    int id = 0;
    FIELDS(past, present, id)
};

// A charge, with its sentence in years.
struct JailType {
    int id = 0;
    std::string name;
    int min_sentence = 0, max_sentence = 0;
    FIELDS(id, name, min_sentence, max_sentence)
};

struct JailHangOut {
    int id = 0;
    std::string first_person, second_person;
    bool isGood = false;
    FIELDS(id, first_person, second_person, isGood)
};

struct PlasticSurgery {
    std::string tier;
    int cost = 0, tier_id = 0;
    int succ_rate = 0;  // in a hundred
    FIELDS(tier, cost, tier_id, succ_rate)
};
