// The phrases of one match. Each kind is dealt like a pack of cards, so none returns before most others were heard.
#pragma once
#include "careers/sports/SportTypes.h"

#include <map>
#include <string>
#include <vector>

class Commentary {
public:
    explicit Commentary(SportType sport) : sport(sport) {}

    // One of "sport_match_KIND" in data/phrases.yaml, or of that key with the sport's name behind it.
    std::string Draw(const std::string& kind);

private:
    struct Pack {
        std::vector<std::string> phrases;
        size_t dealt = 0;
    };

    SportType sport;
    std::map<std::string, Pack> packs;
};
