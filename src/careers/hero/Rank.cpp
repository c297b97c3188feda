#include "careers/hero/Rank.h"

#include "ui/Theme.h"
#include "util/ZtUtils/Strings.h"

namespace {

const struct {
    Rank rank;
    Color ThemeDataClass::* rankColor;
} RANKINGS[] = {
    {{"d", 0, 2000}, &ThemeDataClass::rankD},
    {{"c", 2000, 4000}, &ThemeDataClass::rankC},
    {{"b", 4000, 8000}, &ThemeDataClass::rankB},
    {{"a", 8000, 9000}, &ThemeDataClass::rankA},
    {{"s", 9000, 1'000'000'000}, &ThemeDataClass::rankS},
};

}  // namespace

std::string Rank::GetLetter() const { return ZtUtils::ToUpper(letterRank); }

Color Rank::GetColor() const {
    const ThemeDataClass& theme = Colors();
    for (const auto& [rank, rankColor] : RANKINGS)
        if (rank.letterRank == letterRank) return theme.*rankColor;
    return theme.rankD;
}

Rank CalculateRank(int powerLevel) {
    for (const auto& row : RANKINGS)
        if (row.rank.InRank(powerLevel)) return row.rank;
    return RANKINGS[0].rank;
}
