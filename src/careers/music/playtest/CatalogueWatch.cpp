// A song is one thing wherever it is listed, and a year's royalties are paid once. Also measures how a career goes.
#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/market/Market.h"
#include "careers/music/tours/MusicTour.h"
#include "core/GameData.h"
#include "engine/Screen.h"
#include "player/LifeWatcher.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>
#include <map>

using namespace MusicianUtils;
using namespace ZtUtils;

namespace {

// What somebody without a degree earns at best.
constexpr double A_LIVING = 35'000;

// Holds each simulated year of a musician against what the game promised at its start. BeforeYear
// keeps the estimated revenue in due, checks the lists and records milestones; AfterYear checks
// the lists again and searches the last event log for one royalty paragraph with that same amount.
// CheckCatalogue first gathers the player's songs by id, then compares charts, set lists, tours
// and albums with them.
class CatalogueWatch : public Watch {
public:
    using Watch::Watch;

    void BeforeYear() override {
        // Cleared before the early return, so that somebody who becomes a musician later in the
        // year isn't held to the estimate of an earlier career.
        due.reset();
        if (!IsMusician(Life())) return;
        // Has to come before Measure, which reads due without testing it.
        due = CalcTotalEstimatedRevenue();
        CheckCatalogue(*Life().musicianData);
        Measure(*Life().musicianData);
    }

    void AfterYear() override {
        if (!IsMusician(Life())) return;
        CheckCatalogue(*Life().musicianData);
        // Without an estimate the career began after BeforeYear ran, and there is no sum to
        // compare. A death also ends the check here.
        if (!due || Life().isDead) return;
        int payments = 0;
        for (const std::string& paragraph : ParagraphsOf(Life().newEventLog.back())) {
            const std::string told = ui::PlainText(paragraph);
            if (!Contains(told, " from my songs and albums")) continue;
            payments++;
            // The word after the amount anchors its end, so a promise that is only the beginning
            // of a longer number doesn't match.
            Expect(Contains(told, MoneyFormat(*due) + " from"), "the royalties aren't those that the panel promised");
        }
        // Jail excuses a missing payment, but not a second one.
        Expect(payments == 1 || (payments == 0 && Life().isJailed), "the royalties weren't paid exactly once");
    }

private:
    void CheckCatalogue(const MusicianData& musician) {
        std::map<Guid, const Song*> held;
        // Both shelves fill the same map, so an id fails whether it comes twice on one shelf or
        // once on each.
        for (const bool isReleased : {true, false})
            for (const auto& song : isReleased ? musician.GetAllReleasedSongs() : musician.GetAllUnreleasedSongs()) {
                Expect(held.emplace(song->id, song.get()).second, "a song lies on two shelves", song->name);
                Expect(song->isReleased == isReleased, "a song lies on the wrong shelf", song->name);
                // A popularity that is not a number fails too, as both comparisons are then false.
                Expect(std::isfinite(song->GetTotalRevenue()) && song->popularity >= 0 && song->popularity <= 100,
                       "a song's figures are out of bounds", song->name);
            }

        // Equal ids aren't enough for the player's songs: it must be the very object on the shelf,
        // as a change to that one wouldn't reach a copy. Covers, and songs whose id isn't held,
        // are only checked for repeats.
        const auto checkListing = [&](const MusicianData::List<Song>& songs) {
            std::set<const Song*> listed;
            for (const auto& song : songs) {
                Expect(listed.insert(song.get()).second, "a song is listed twice", song->name);
                const Song* own = song->IsCover() ? nullptr : GetValue(held, song->id);
                Expect(!own || own == song.get(), "a listed song is a copy of the player's", song->name);
            }
        };
        for (const auto* chart : {&musician.topSongsAllTime, &musician.topSongsYear}) {
            checkListing(*chart);
            // Most plays first, and ties may stand: 12, 9, 9, 3 is in order.
            Expect(std::ranges::is_sorted(*chart, std::greater(), &Song::npcNumPlays), "a chart is out of order");
        }
        for (const auto& concert : musician.GetUpcomingPerformances()) checkListing(concert->setList);
        for (const auto& tour : musician.tours) {
            const auto own = musician.FindAlbum(tour->album->id);
            Expect(!own || own == tour->album, "a tour promotes a copy of its album");
        }

        // One set for all albums, which also catches an id repeated within a single album.
        std::set<Guid> onAlbums;
        for (const auto& album : musician.GetAllAlbums()) {
            for (const Guid id : album->songIds) Expect(onAlbums.insert(id).second, "a song is on two albums");
            Expect(album->GetAlbumSongs().size() == album->songIds.size(), "an album has lost a song", album->name);
        }
    }

    void Measure(const MusicianData& musician) {
        // Keeps the first year in which something was true, as try_emplace leaves an existing
        // figure alone. A start at 18 and a label at 21 gives 3 for good; what never happens gets
        // no figure.
        const auto first = [&](const std::string& what, bool hasHappened) {
            if (hasHappened) report.figures.try_emplace("music: years until " + what, Life().age - musician.startAge);
        };
        const auto label = musician.GetRecordLabel();
        const bool isOnTop =
            !musician.topSongsYear.empty() && musician.FindReleasedSong(musician.topSongsYear.front()->id);
        first("royalties are a living", *due >= A_LIVING);
        first("a label", label != nullptr);
        first("a top label", label && label->tier == RecordLabel::TOP_TIER);
        first("the charts", musician.topYearlySongCount > 0);
        first("a number one", isOnTop);
        // Adds one or zero, so a career that never tops the chart still reports a figure.
        report.figures["music: years at number one"] += isOnTop;
        if (const int years = Life().age - musician.startAge; years == 10 || years == 20)
            report.figures[fmt::format("music: royalties after {} years", years)] = *due;
    }

    std::optional<double> due;
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<CatalogueWatch>};

}  // namespace
