// What a song or an album is played, sold and paid in a year.
#include "careers/music/albums/Album.h"
#include "careers/music/market/Market.h"
#include "careers/music/songs/Song.h"
#include "life/fame/FameUtils.h"
#include "util/ZtUtils.h"

using namespace MusicianUtils;
using namespace ZtUtils;

namespace {

// A record's score is its quality and half of its popularity. From some scores on, both count for much more.
struct Weights {
    // The lowest score that this row is for.
    int fromScore;
    double quality, popularity;
};
// Also marks the top row of SONG_PLAYS: a song whose row starts here counts as a hit and gets the
// lucky draw.
constexpr int HIT_SCORE = 95;
// Rows go from the highest score down to 0, here and in the tables below, because WeightsOf()
// takes the first that fits.
constexpr Weights SONG_PLAYS[] = {
    {HIT_SCORE, 250'000, 25'000}, {50, 100'000, 25'000}, {25, 4'000, 500}, {0, 1'000, 200}};
constexpr Weights ALBUM_PLAYS[] = {{HIT_SCORE, 3'000, 600}, {50, 2'550, 500}, {25, 250, 500}, {0, 100, 100}};
constexpr Weights CD_SALES[] = {{75, 100, 150}, {50, 60, 50}, {25, 20, 35}, {0, 10, 5}};
// A hit's popularity may count up to this much, by luck.
constexpr double LUCKIEST_HIT_WEIGHT = 250'000;
constexpr double SONG_PLAYS_SPREAD_PCT = 25, ALBUM_PLAYS_SPREAD_PCT = 5, CD_SALES_SPREAD_PCT = 20;
// Plays fall with each of so many years.
constexpr int SONG_FADING_YEARS = 4, ALBUM_FADING_YEARS = 6;
constexpr int CD_SALES_PER_SONG = 5;

// The popularity lost in a year before fame helps, what that help is divided by for an old record,
// and the spread of the result.
struct Decay {
    double base;
    double fameDivisorWhenOld;
    double spreadPct;
};
constexpr Decay SONG_DECAY = {40, 3, 35}, ALBUM_DECAY = {10, 8, 15};
constexpr double DECAY_SAVED_PER_FAME_LEVEL = 0.5;

// A song needs 1,500 plays for one unit, so 500,000 units take 750 million plays.
constexpr double SONG_STREAMS_PER_SALE_UNIT = 1'500, ALBUM_STREAMS_PER_SALE_UNIT = 550;

// Quality 70 with popularity 60 scores 70 + 30 = 100 and gets the hit row. The last row also
// catches a score below 0.
Weights WeightsOf(std::span<const Weights> table, const auto& record) {
    const int score = record.quality + record.popularity / 2;
    for (const Weights& weights : table)
        if (score >= weights.fromScore) return weights;
    return table.back();
}

// Quality 60 and popularity 40 score 80. For album plays that picks the row from 50 and gives
// 2,550 * 60 + 500 * 40 = 173,000.
double Weigh(std::span<const Weights> table, const Album& album) {
    const Weights weights = WeightsOf(table, album);
    return weights.quality * album.quality + weights.popularity * album.popularity;
}

// Fame slows the loss, but less so for old records. At fame level 6 a young song's base of 40
// falls by 3 to 37, and an old one's by 1 to 39, before the spread.
int DecayOf(const Decay& decay, const auto& record) {
    if (record.popularity < 1) return 0;
    const double divisor = record.yearsSinceRelease < RELEASED_YEARS_BEFORE_DECAY ? 1 : decay.fameDivisorWhenOld;
    const double saved = FameUtils::GetCurrentFameLevel() * DECAY_SAVED_PER_FAME_LEVEL / divisor;
    return ToInt(RandomPercentSymmetrical(decay.base - saved, decay.spreadPct));
}

// Not yet divided by GetRevenueDivideAmnt(); the callers do that.
double RevenueOf(const PlatformPlaysMap& plays) {
    double revenue = 0;
    for (const auto& [platform, count] : plays) revenue += CalcPlatformRevenue(platform, count);
    return revenue;
}

}  // namespace

double Song::CalcYearlyPlaysGainForPlatform(double platformReachBonus) const {
    Weights weights = WeightsOf(SONG_PLAYS, *this);
    if (weights.fromScore == HIT_SCORE) weights.popularity = RandomRange(weights.popularity, LUCKIEST_HIT_WEIGHT);
    // At least 1, so that the year of release doesn't divide by zero. After the fourth year the
    // fading stops at a quarter, and a promotion lifts it for the year.
    const int fading = promotedThisYear ? 1 : std::clamp(yearsSinceRelease, 1, SONG_FADING_YEARS);
    // Reach and fading touch only the popularity part. With quality 50, popularity 40, a reach of
    // 1 and two years, that is 5,000,000 + 1,000,000 / 2 = 5,500,000.
    const double usual = weights.quality * quality + weights.popularity * popularity * platformReachBonus / fading;
    return Round(RandomPercentSymmetrical(usual, SONG_PLAYS_SPREAD_PCT));
}

int Song::CalcPopularityDecay() const { return DecayOf(SONG_DECAY, *this); }
double Song::GetTotalRevenue() const { return isReleased ? RevenueOf(platformPlaysMap) / GetRevenueDivideAmnt() : 0; }
double Song::GetTotalSaleUnits() const { return Round(GetTotalPlays() / SONG_STREAMS_PER_SALE_UNIT); }

double Album::CalcYearlyPlaysGainForPlatform(double platformReachBonus) const {
    const int fading = std::clamp(yearsSinceRelease, 1, ALBUM_FADING_YEARS);
    // Unlike for a song, the quality part fades and gains from reach as well.
    const double usual = Weigh(ALBUM_PLAYS, *this) * platformReachBonus / fading;
    return Round(RandomPercentSymmetrical(usual, ALBUM_PLAYS_SPREAD_PCT));
}

double Album::CalcNumSold() const {
    // Sales grow with the number of songs, and an album without songs sells nothing.
    const double usual = Weigh(CD_SALES, *this) * double(songIds.size()) * CD_SALES_PER_SONG;
    // Sales are divided by the years since the last promotion, with no upper limit: 600,000 become
    // 200,000 after three years.
    return RandomPercentSymmetrical(Round(usual / std::max(1, yearsSincePromo)), CD_SALES_SPREAD_PCT);
}

int Album::CalcPopularityDecay() const { return DecayOf(ALBUM_DECAY, *this); }
double Album::GetCdRevenue() const { return numSold * CD_COST_PER_UNIT / GetRevenueDivideAmnt(); }
// GetCdRevenue() is already divided, so only the platforms' part is divided here.
double Album::GetTotalRevenue() const { return GetCdRevenue() + RevenueOf(platformPlaysMap) / GetRevenueDivideAmnt(); }
// A sold CD is a whole unit: 550,000 plays and 200 CDs make 1,200.
double Album::GetTotalSaleUnits() const { return Round(GetTotalPlays() / ALBUM_STREAMS_PER_SALE_UNIT + numSold); }
