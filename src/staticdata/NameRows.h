// Where people come from and what they are called.
#pragma once
#include "util/Fields.h"

#include <string>

struct Name {
    std::string gender;    // "male" or "female"; empty for the name of a parent
    std::string name_set;  // the culture it was drawn from
    std::string given_name, surname;
    FIELDS(gender, name_set, given_name, surname)

    std::string ToString() const { return given_name + " " + surname; }
};

// Countries that share their name sets and the look of their people.
struct Region {
    int Id = 0;
    std::string region;
    std::string avatar;  // a body type
    FIELDS(Id, region, avatar)
};

struct RegionCountry {
    int Id = 0;
    std::string region, country;
    int size = 0, govt_style = 0;
    int row_id = 0;  // the country id that lives, persons and teams keep
    std::string iso_code, color1, color2, color3;
    FIELDS(Id, region, country, size, govt_style, row_id, iso_code, color1, color2, color3)
};

// Who a person is. Only a new life's origin has `region` and `avatar` filled.
struct DbPlayerData {
    Name name;
    Region region;
    RegionCountry regionCountry;
    std::string avatar;
    FIELDS(name, region, regionCountry, avatar)

    std::string ToString() const { return name.ToString() + " " + regionCountry.country; }
};
