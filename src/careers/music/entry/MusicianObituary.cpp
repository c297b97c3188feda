// What is remembered of a musician.
#include "careers/music/MusicianData.h"
#include "careers/music/awards/Awards.h"
#include "careers/music/concerts/MusicPerformance.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/market/Market.h"
#include "careers/music/songs/Song.h"
#include "careers/music/tours/MusicTour.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

// Also the stops of a tour that is still under way, which has paid nothing yet.
MusicianData::List<MusicPerformance> AllShowsOf(const MusicianData& musician) {
    // Starts from the past performances and adds the played stops, which are kept with their
    // tours. Cancelled stops are left out, so they can neither count as a show nor be the best
    // one.
    auto shows = musician.GetPastPerformances();
    for (const auto& tours : {musician.performedTours, musician.tours})
        for (const auto& tour : tours)
            for (const auto& stop : tour->performedPerformances)
                if (!stop->isCancelled) shows.push_back(stop);
    return shows;
}

}  // namespace

// Builds the text piece by piece and leaves out what the musician never had. A life without
// musician data gives an empty text.
std::string MusicianUtils::GetObituary(const GameData& life) {
    if (!life.musicianData) return {};
    const MusicianData& musician = *life.musicianData;
    const auto songs = musician.GetAllReleasedSongs();
    const auto shows = AllShowsOf(musician);

    std::string text = "\nYou were a musician known as " + musician.GetArtistName();
    if (musician.group) text += ", part of the group " + BoldText(musician.group->name);
    text += ".";
    if (!songs.empty()) {
        // Popularity decides, and plays only break a tie: 80 with 5,000 plays beats 79 with a
        // million. The test for an empty list has to stay, because std::ranges::max needs at least
        // one element.
        const auto hit = std::ranges::max(
            songs, {}, [](const auto& song) { return std::pair(song->popularity, song->GetTotalPlays()); });
        text += fmt::format("\nYour most popular song was {} with <b>{}</b> plays.", hit->GetDisplaySongName(),
                            NumbersWithCommasShortened(hit->GetTotalPlays()));
    }
    if (!shows.empty()) {
        // Picks by attendance alone, whatever the show earned. On a tie the earlier one in the
        // list wins, so past performances come before the stops of tours.
        const auto best = std::ranges::max(shows, {}, &MusicPerformance::attendees);
        text += fmt::format("\nYour best performance was at {} with <b>{}</b> people in attendance!\n",
                            best->venue->GetDisplayName(), NumbersWithCommasShortened(best->attendees, false));
    }

    // Tours count with their own total and not stop by stop. The stops of a tour still under way
    // are therefore in the number of performances below, but add no revenue here.
    double showRevenue = 0;
    for (const auto& concert : musician.GetPastPerformances()) showRevenue += concert->earnings;
    for (const auto& tour : musician.performedTours) showRevenue += tour->totalEarnings;
    const auto total = [&](const char* label, double number, bool isMoney = false) {
        // Skips a line whose number rounds to zero, so 0.4 is left out just like 0.
        if (Round(number) == 0) return;
        text += fmt::format("\n<b>{}: </b>{}", label,
                            isMoney ? MoneyDisplayFormatShortened(number) : NumbersWithCommasShortened(number));
    };
    total("Total Released Singles", double(songs.size()));
    total("Total Song Plays", musician.GetAllSongsTotalPlays());
    total("Yearly Revenue from Plays", GetTotalRevenueForSongList(songs), true);
    total("Total Performances", double(shows.size()));
    total("Performance Revenue", showRevenue, true);
    total("Total Tours", double(musician.performedTours.size()));
    // Only a song that has been in the charts has plays there.
    total("Songs in the Top Charts", double(std::ranges::count_if(songs, [](const auto& song) {
              // Covers are left out even if they have such plays.
              return !song->IsCover() && song->npcNumPlays > 0;
          })));
    total(AWARD_CEREMONY_NAME, double(musician.awards.size()));
    return text;
}
