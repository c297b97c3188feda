// The tables of the special careers, of fame and of sports.
#pragma once
#include "util/Fields.h"

#include <string>

enum class SkinColor;

struct VillainScenario {
    int id = 0;
    std::string rank;
    std::string text;  // with "^name^" and "^power^"
    FIELDS(id, rank, text)
};

struct CriminalMission {
    std::string mission_type_name;
    int type = 0;
    std::string icon, title, description;
    int difficulty = 0;
    int goon_req = 0, arms_req = 0, drugs_req = 0, extortion_req = 0;
    int reward_money = 0, reward_goons = 0, reward_arms = 0, reward_drugs = 0, reward_extortion = 0;
    FIELDS(mission_type_name, type, icon, title, description, difficulty, goon_req, arms_req, drugs_req, extortion_req,
           reward_money, reward_goons, reward_arms, reward_drugs, reward_extortion)
};

struct DB_FameSponsor {
    int id = 0;
    std::string name;
    int tier = 0;
    int type = 0;  // 1 clothes, 2 restaurants
    std::string icon;
    FIELDS(id, name, tier, type, icon)
};

struct DB_ProSportTeam {
    int id = 0;
    std::string name;
    int countryID = 0, leagueID = 0;
    std::string icon;
    FIELDS(id, name, countryID, leagueID, icon)
};

struct DB_FamousAthlete {
    std::string firstName, lastName, nickname;
    int skinColor = 0, tier = 0, countryID = 0;
    int leagueType = 0;  // a SportType
    FIELDS(firstName, lastName, nickname, skinColor, tier, countryID, leagueType)

    SkinColor GetSkinColorEnum() const { return SkinColor(skinColor); }
};

// A quirk of an athlete's that changes nothing in a match.
struct DB_NETURAL_MOD_DATA {
    int id = 0;
    std::string title, desc;
    int adultsOnly = 0;
    FIELDS(id, title, desc, adultsOnly)
};
