// For tools/playtest and the gallery: something to play, and the dialogs of concerts, gigs, tours and groups.
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/PerformanceRows.h"
#include "careers/music/concerts/PlanPerfModal.h"
#include "careers/music/concerts/SetList.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/gigs/GigPrepModal.h"
#include "careers/music/gigs/Gigs.h"
#include "careers/music/groups/GroupModals.h"
#include "careers/music/groups/GroupRows.h"
#include "careers/music/playtest/BeMusician.h"
#include "careers/music/playtest/Repertoire.h"
#include "careers/music/tours/OngoingTourModal.h"
#include "careers/music/tours/PlanTourModal.h"
#include "careers/music/tours/TourRows.h"
#include "careers/music/tours/Tours.h"
#include "life/fame/FamousPerson.h"
#include "player/Commands.h"
#include "ui/gallery/Exhibits.h"

using namespace StageTelling;

namespace {

// Makes a musician with songs, an album and shows, then opens the stage dialogs on them. Performer
// is the base of it all: it enters the career and adds an album only if there is none, so it can
// be called many times over. SomeShow and SomeTour build on it and return new objects at each
// call, without entering them in the record themselves. The lists at the end tie a command and the
// exhibits to these helpers.
MusicianData& Performer() {
    BeMusician();
    MusicianData& musician = SafeGetMusicianData();
    // The genre is one that the first gig lists in reqDict, so the Gig exhibit, which opens that
    // same gig, has songs to match. There must be a first gig and its reqDict must not be empty.
    if (musician.albums.empty()) GiveAlbum(GiveSongs(8, musician.generatedGigs.at(0)->reqDict.begin()->first, 70, 60));
    return musician;
}

void GiveRepertoire(Player&, Words& words) {
    // Both are set, as MusicianWatch expects focus never to exceed focusMax.
    Performer().focus = Performer().focusMax = 200;
    GiveFameLevel(AsNumber(words.Next(), 1));
}

// The argument is an index into the generated venues, and at() throws when it is too high. Asks
// for three performable songs and two famous musicians as guests.
std::shared_ptr<MusicPerformance> SomeShow(int venue = 7) {
    const MusicianData& musician = Performer();
    const auto stars = GetValues(FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN));
    return MusicPerformance::Create("One Night Only", musician.generatedVenues.at(venue),
                                    GetElements(GetPerformableSongs(), 3), GetElements(stars, 2), 80);
}

std::shared_ptr<MusicTour> SomeTour() {
    const auto tour = std::make_shared<MusicTour>();
    tour->SetAlbum(Performer().GetAllAlbums().front());
    // Three separate shows, each at its own venue. The last index means that at least 19 venues
    // must have been generated.
    for (const int venue : {6, 12, 18}) tour->AddPerformance(SomeShow(venue));
    return tour;
}

// Takes the rows by value and moves them into the dialog, so a braced list can be handed over
// directly.
void ShowRows(const char* title, ListItems rows) {
    Modals().CreateNewListModal(
        {.selectionMode = SelectionMode::DISABLED_EXPANDABLE, .titleText = title, .dataList = std::move(rows)});
}

void ShowStageRows() {
    // Each call makes another show or tour, so no two rows share one.
    ShowRows("Stage", {ItemOf<PerformanceListObj>(SomeShow()), ItemOf<PerformanceHistoryListObj>(SomeShow()),
                       ItemOf<TourListObj>(SomeTour()), ItemOf<TourHistoryListObj>(SomeTour()),
                       ItemOf<TourAlbumListObj>(SomeTour()->album),
                       ItemOf<SetListSongListObj>(SetListDisplayData{SomeShow()->setList.front(), 60, 25})});
}

// The recruits are one generated musician and one ordinary person, as the same kind of row has to
// show both.
void ShowGroupRows() {
    ShowRows("Groups", {ItemOf<JoinGroupListObj>(Performer().generatedGroups.begin()->second),
                        ItemOf<GroupRecruitListObj>(Performer().generatedRandomMusicians.front()),
                        ItemOf<GroupRecruitListObj>(Person::Create(Gender::female, 20))});
}

void ShowOwnGroup() {
    MusicianData& musician = Performer();
    // Borrows the last generated group only when the musician has none. An existing group is kept,
    // but marked as the player's own all the same.
    if (!musician.group) musician.group = GetValues(musician.generatedGroups).back();
    musician.group->isPlayerGroup = true;
    Modals().Open<GroupDetailsModal>()->UpdateModal();
}

// Prepares the performer before the dialog opens, so it finds a musician with an album. Returns
// the dialog, on which the caller still has to call UpdateModal with its data.
template <class Modal> std::shared_ptr<Modal> Open() {
    Performer();
    return Modals().Open<Modal>();
}

const Enlist<Command> COMMANDS = {
    {"repertoire FAME", "makes a musician with an album, 200 focus and that level of fame", GiveRepertoire}};

// Most entries reach Performer through Open, SomeShow or the row functions and need no wrapper.
// ShowGigs doesn't call it, so it goes through AsMusician.
const Enlist<Exhibit> EXHIBITS = {
    {"Plan a concert", [] { Open<PlanPerfModal>()->UpdateModal(); }, true},
    {"Venues", [] { ShowRows("Venues", ListOf<MusicVenueListObj>(Performer().generatedVenues)); }, true},
    {"Set list", [] { CreateChangeSetListModal(SomeShow()->setList, {}, [](const auto&) {}); }, true},
    {"Concert result", [] { HandlePerformanceResults(*SomeShow()); }, true},
    {"Gigs", AsMusician<ShowGigs>, true},
    {"Gig", [] { Open<GigPrepModal>()->UpdateModal(*Performer().generatedGigs.at(0)); }, true},
    {"Plan a tour", [] { Open<PlanTourModal>()->UpdateModal(SomeTour()); }, true},
    {"Add a tour stop", [] { Open<TourAddPerfModal>()->UpdateModal(Performer().generatedVenues); }, true},
    {"On tour", [] { Open<OngoingTourModal>()->UpdateModal(SomeTour()); }, true},
    {"Tour stop", [] { Open<TourPerformanceModal>()->UpdateModal(SomeShow()); }, true},
    {"Stage rows", ShowStageRows, true},
    {"Group rows", ShowGroupRows, true},
    {"Form a group", [] { Open<NewGroupModal>()->UpdateModal(); }, true},
    {"Own group", ShowOwnGroup, true},
};

}  // namespace
