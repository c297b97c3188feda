/*
 * Runs the year of the music career: it prices plays and sales, pays for them, and makes each
 * released song and album a year older. Prices come from a table of reach and royalty rate that is
 * kept in the musician's data and read through GetPlatformThisYear. SongsAndAlbumsAdvance fixes
 * the order: pay by the old table, draw the new one, then advance the records, whose new plays use
 * the new reach. This year's gains are therefore first paid for at the next advance. Each Advance
 * returns the figures from before its changes, and Describe compares them with the record to write
 * the diary.
 */
#include "careers/music/market/Market.h"

#include "careers/music/MusicianData.h"
#include "careers/music/albums/Album.h"
#include "careers/music/songs/Song.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"

using namespace MusicianUtils;
using namespace ZtUtils;

namespace {

// Percent either way: a usual reach of 2 is drawn between 1.9 and 2.1.
constexpr double PLATFORM_SPREAD_PCT = 5;
constexpr int ALBUM_YEARS_BEFORE_DECAY = 7;
constexpr int MAX_SONG_SUMMARY_DISPLAY = 5, MAX_ALBUM_SUMMARY_DISPLAY = 5;

// How a song or an album stood before its year.
struct Standing {
    // A song leaves sold at zero, and Describe takes zero as its present sales too, so a song gets
    // no "Units Sold" line.
    double plays = 0, sold = 0;
    int popularity = 0;
};

void AddAYearOfPlays(auto& record) {
    // Only platforms already in the map gain plays; none is added.
    for (const MusicPlatform platform : GetKeys(record.platformPlaysMap))
        record.platformPlaysMap[platform] += record.CalcYearlyPlaysGainForPlatform(GetPlatformThisYear(platform).reach);
}

Standing Advance(Song& song) {
    // Taken before anything moves. The plays are then added ahead of the decay, so the gain is
    // worked out from the song as it stood during the year.
    const Standing before = {.plays = song.GetTotalPlays(), .popularity = song.popularity};
    AddAYearOfPlays(song);
    // The age is tested before it goes up: a song at 2 is spared and becomes 3, and a year later
    // it can decay. A promotion spares it for one year, so the flag may be cleared only after this
    // test.
    if (!song.promotedThisYear && song.yearsSinceRelease >= RELEASED_YEARS_BEFORE_DECAY)
        song.PopularityChange(-song.CalcPopularityDecay());
    song.releasedThisYear = song.promotedThisYear = false;
    song.yearsSinceRelease++;
    return before;
}

Standing Advance(Album& album) {
    const Standing before = {.plays = album.GetTotalPlays(), .sold = album.numSold, .popularity = album.popularity};
    album.releasedThisYear = false;
    // Unlike a song, an album grows older before its decay test: one at 6 becomes 7 here and
    // decays in the same call. The sales and plays below also see the new age.
    album.yearsSinceRelease++;
    album.yearsSincePromo++;
    if (album.HasCDs()) album.numSold += album.CalcNumSold();
    AddAYearOfPlays(album);
    if (album.yearsSinceRelease >= ALBUM_YEARS_BEFORE_DECAY) album.PopularityChange(-album.CalcPopularityDecay());
    return before;
}

// "Plays: +1,200 (+8%)", or nothing where nothing has changed.
std::string ChangeLine(const char* label, double before, double now) {
    // The empty string lets Describe join its three parts without asking which of them changed.
    if (now == before) return {};
    // Rounded before the test for zero, so a tiny change shows its count alone, without a
    // percentage.
    const double pct = Round(PercentageChange(before, now, 0));
    return "\n" + StatChangeFormat(label, NumbersWithCommasColored(now - before, true) +
                                              (pct == 0 ? "" : fmt::format(" ({})", PercentageNumberColored(pct))));
}

std::string Describe(const Standing& before, const auto& record, double sold = 0) {
    const std::string changes = ChangeLine("Units Sold", before.sold, sold) +
                                ChangeLine("Plays", before.plays, record.GetTotalPlays()) +
                                ChangeLine("Popularity", before.popularity, record.popularity);
    return changes.empty() ? "" : ":" + changes;
}

std::string Heading(size_t count, int most, const char* what) {
    if (count == 0) return {};
    // With 12 songs and a limit of 5 the heading says "My 5 Most Recent Songs:", with 3 songs it
    // says 3, and with one the number is left out.
    const int shown = std::min(int(count), most);
    return "\n\n" + BoldText(shown == 1 ? fmt::format("My Most Recent {}:", what)
                                        : fmt::format("My {} Most Recent {}s:", shown, what));
}

std::string AdvanceSongs(const MusicianData::List<Song>& newestFirst) {
    std::string summary = Heading(newestFirst.size(), MAX_SONG_SUMMARY_DISPLAY, "Song");
    for (int number = 1; const auto& song : newestFirst) {
        // Stays outside the limit: songs past the fifth must age as well, and only their text is
        // dropped.
        const Standing before = Advance(*song);
        if (number <= MAX_SONG_SUMMARY_DISPLAY)
            summary += fmt::format("\n\n{}. {}{}", number++, song->GetDisplaySongName(), Describe(before, *song));
    }
    return summary;
}

std::string AdvanceAlbums(const MusicianData::List<Album>& newestFirst) {
    std::string summary = Heading(newestFirst.size(), MAX_ALBUM_SUMMARY_DISPLAY, "Album");
    for (int number = 1; const auto& album : newestFirst) {
        const Standing before = Advance(*album);
        if (number++ <= MAX_ALBUM_SUMMARY_DISPLAY)
            summary += fmt::format("\n\n{}{}", album->GetDisplayName(), Describe(before, *album, album->numSold));
    }
    return summary;
}

}  // namespace

namespace MusicianUtils {

void GeneratePlatformDynamicDict() {
    auto& table = SafeGetMusicianData().platformsDynamicDict;
    table.clear();
    for (const MusicPlatformStaticData& usual : GetStreamingPlatforms())
        table[usual.platform] = {usual.platform,
                                 RandomPercentSymmetricalRounded(usual.reachMulti, PLATFORM_SPREAD_PCT, 2),
                                 RandomPercentSymmetricalRounded(usual.royaltyRate, PLATFORM_SPREAD_PCT, 3)};
}

MusicPlatformDynamicData GetPlatformThisYear(MusicPlatform platform) {
    // A life without musician data is allowed here and gets the usual values.
    if (const MusicianData* musician = Life().musicianData.get())
        if (const auto found = musician->platformsDynamicDict.find(platform);
            found != musician->platformsDynamicDict.end())
            return found->second;
    const MusicPlatformStaticData& usual = GetPlatformData(platform);
    return {platform, usual.reachMulti, usual.royaltyRate};
}

double CalcPlatformRevenue(MusicPlatform platform, double plays) {
    return GetPlatformThisYear(platform).royaltyRate * plays;
}

double CalcTotalEstimatedRevenue() {
    const MusicianData& musician = SafeGetMusicianData();
    double revenue = GetTotalRevenueForSongList(musician.GetAllReleasedSongs());
    for (const auto& album : musician.GetAllAlbums()) revenue += album->GetTotalRevenue();
    return Round(revenue, 2);
}

double GetYearlyRoyalties(const GameData& life) { return IsMusician(life) ? CalcTotalEstimatedRevenue() : 0; }

void SongsAndAlbumsAdvance() {
    // The lists hold pointers, so the records can change although musician is const.
    const MusicianData& musician = SafeGetMusicianData();
    // At the rates that the player has seen all year.
    const double earnings = CalcTotalEstimatedRevenue();
    MoneyChange::ChangeMoney(earnings);
    GeneratePlatformDynamicDict();

    std::string summary = "I received " + MoneyDisplayFormat(earnings) + " from my songs and albums";
    summary += "\n\n<b>Focus</b> has been replenished.";
    summary += AdvanceSongs(musician.GetAllReleasedSongs(true));
    summary += AdvanceAlbums(musician.GetAllAlbums(true));
    EventsManager::AddEvent(summary);
}

double GetTotalRevenueForSongList(const std::vector<std::shared_ptr<Song>>& songs) {
    double revenue = 0;
    for (const auto& song : songs) revenue += song->GetTotalRevenue();
    return revenue;
}

}  // namespace MusicianUtils
