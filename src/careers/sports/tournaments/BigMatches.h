// The finals, playoffs and cups of the world's sports.
#pragma once

enum class BigMatchType {
    NONE,
    PREMIER_TITLE_MATCH,
    NBA_PLAYOFFS,
    OLYMPICS_BASKETBALL,
    WORLD_CUP,
    EURO_CUP,
    LA_LIGA_FINAL
};

namespace SportsUtils {

// Which edition a new world is at: each has been held for decades.
int GenerateInitBigMatchNumber(BigMatchType type);

}  // namespace SportsUtils
