// What the world of the music career is seeded from. Genre ids are the database's own.
#pragma once
#include "util/Fields.h"

#include <optional>
#include <string>

namespace MusicianDB {

struct Venue {
    int id = 0;
    std::string name;
    int tier = 0;
    std::string icon;
    std::optional<int> country_id;
    FIELDS(id, name, tier, icon, country_id)
};

struct FamousArtist {
    int id = 0;
    std::string name;
    int genre_id = 0, gender = 0, country_id = 0;
    std::optional<int> group_id;  // none for a solo artist
    FIELDS(id, name, genre_id, gender, country_id, group_id)
};

struct FamousGroup {
    int id = 0;
    std::string name;
    int genre_id = 0;
    FIELDS(id, name, genre_id)
};

struct Song {
    int id = 0;
    std::string name;
    int genre_id = 0;
    FIELDS(id, name, genre_id)
};

struct RecordLabel {
    int id = 0;
    std::string name;
    int tier = 0;
    FIELDS(id, name, tier)
};

}  // namespace MusicianDB
