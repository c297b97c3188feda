// The musician on stage: a gig or the street while unknown, then a concert a year, a tour for an album now and then,
// and in about half of all lives a band.
#include "careers/music/MusicianData.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/SetList.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/gigs/GigPrepModal.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/tours/Tours.h"
#include "life/fame/FameUtils.h"
#include "progression/playtest/CareerStyle.h"

#include <fmt/format.h>

using namespace MusicianUtils;

namespace {

constexpr double SAVINGS_AT_STAKE = 0.5, SAVINGS_FOR_GUESTS = 200e6;
constexpr int FAME_THAT_NEEDS_NO_GIGS = 6, GIGS_A_YEAR = 2;
constexpr int CONCERT_SONGS = 2, TOUR_STOPS = 2, FOCUS_FOR_A_CONCERT = 120, FOCUS_FOR_A_TOUR = 200;
constexpr int STOP_FOCUS = 40, STOP_TICKET_PRICE = 90, TICKET_PRICE_PER_FAME_LEVEL = 19, BAND_SIZE = 4;

MusicianData& Me() { return SafeGetMusicianData(); }

class Performer : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

    void SpendTheYear() override {
        if (!OpenCareer(Tier2Type::MUSICIAN)) return;
        if (likesCompany && player.Fancies(25)) SeeToTheBand();
        if (!IsMusician(Life()) || GetPerformableSongs().empty()) return;
        for (int gig = 0; gig < GIGS_A_YEAR && FameUtils::GetCurrentFameLevel() < FAME_THAT_NEEDS_NO_GIGS; gig++)
            if (Me().focus >= Gig::GIG_FOCUS_COST && (gig == 0 || BestGig() >= 0))
                Choose("performNowBtn", BestGig() >= 0 ? "Gig" : "Busk");

        if (Me().focusMax >= FOCUS_FOR_A_TOUR && !GetTourEnabledAlbums().empty() && BestVenue(TOUR_STOPS) &&
            player.Fancies(30))
            Choose("planBtn", "Tour");
        else if (Me().focusMax >= FOCUS_FOR_A_CONCERT && BestVenue() && player.Fancies(70))
            Choose("planBtn", "Performance");
    }

private:
    void Choose(const char* button, const char* way) {
        if (IsMusician(Life()) && OpenTab("Career", "Perform") && TryAction(button, "TwoButtonSelectionModal"))
            TryAction(way);
    }

    void PressRow(int row) { player.Press(fmt::format("listAdapter.{}.selectBtn", row)); }
    void PressOrLeave(const std::string& path) {
        if (!player.TryPress(path)) player.Press("closeBtn");
    }

    // The row of the best paid that there are songs for, or -1.
    static int BestGig() {
        const auto& gigs = Me().generatedGigs;
        int best = -1;
        for (int i = 0; i < std::ssize(gigs); i++) {
            const auto [genre, songs] = *gigs[i]->reqDict.begin();
            if (GetTotalSongsForGenre(genre) >= songs && (best < 0 || gigs[i]->earnings > gigs[best]->earnings))
                best = i;
        }
        return best;
    }

    int RowOf(const MusicVenue& venue) const {
        int row = CountRows("listAdapter") - 1;
        while (row >= 0 && FieldAt<ui::Text>(fmt::format("listAdapter.{}.nameText", row)).Get() != venue.name) row--;
        return row;
    }

    // The largest that is open, and of which so many can be paid for. The dialog's list may lack some.
    const MusicVenue* BestVenue(int shows = 1) const {
        const MusicVenue* best = nullptr;
        for (const auto& venue : Me().generatedVenues)
            if (venue->tier > 0 && venue->IsUnlocked() && venue->cost * shows <= Life().money * SAVINGS_AT_STAKE &&
                (!Sees("ListModal") || RowOf(*venue) >= 0) && (!best || venue->capacity > best->capacity))
                best = venue.get();
        return best;
    }

    void Book(int shows) {
        player.Press("venueContentView");
        const MusicVenue* venue = BestVenue(shows);
        if (!venue) return player.Press("closeBtn");
        PressRow(RowOf(*venue));
        if (Life().money < SAVINGS_FOR_GUESTS || !player.Fancies(30)) return;
        const std::string dialog = player.Front().Name();
        if (!player.TryPress("guestListContentView")) return;
        player.TryPress("listAdapter.0.selectBtn");
        player.Press("confirmBtn");
        AnswerDialogs(dialog);
    }

    void PickSongs(int most) {
        for (const char* shelf : {"ownSongsBtn", "coversBtn"}) {
            if (most == 0 || !player.TryPress(shelf)) continue;
            for (int row = 0; row < CountRows("listAdapter") && most > 0; row++)
                most -= player.TryPress(fmt::format("listAdapter.{}.selectBtn", row));
            PressOrLeave("confirmBtn");
        }
        PressOrLeave("confirmBtn");
    }

    void PlanConcert() {
        player.Type("perfNameInput", fmt::format("Live at {}", Life().age + 1));
        Book(1);
        player.Press("setListContentView");
        PickSongs(CONCERT_SONGS);
        FieldAt<ui::Slider>("ticketPriceSliderCont.slider")
            .Enter(GetPerformingFameLevel() * TICKET_PRICE_PER_FAME_LEVEL);
        PressOrLeave("confirmBtn");
    }

    void PlanTour() {
        player.Press("albumListContentView");
        PressRow(CountRows("listAdapter") - 1);
        for (int stop = 0; stop < TOUR_STOPS; stop++) {
            player.Press("addPerfBtn");
            Book(TOUR_STOPS);
            PressOrLeave("confirmBtn");
        }
        PressOrLeave("finalizeTourBtn");
    }

    void PlayStop() {
        FieldAt<ui::Slider>("focusToUseSlider.slider").Enter(STOP_FOCUS);
        FieldAt<ui::Slider>("ticketPriceSlider.slider").Enter(STOP_TICKET_PRICE);
        player.Press("confirmBtn");
    }

    void SeeToTheBand() {
        if (!OpenTab("Career", "Career")) return;
        const bool hasBand = Me().group != nullptr;
        player.Press("groupIconBtn");
        if (!hasBand) TryAction(player.Fancies(50) ? "Join Group" : "Form Group");
        else if (player.Fancies(10)) TryAction("leaveBtn");
        else if (Me().group->GetMemberCount() < BAND_SIZE) TryAction("recruitBtn");
        else if (player.TryPress("memberListAdapter.0.selectBtn"))
            TryAction(player.Fancies(30)   ? "Kick from Group"
                      : player.Fancies(50) ? "Argue"
                                           : "Spend Time",
                      "PersonDetailsModal");
        LeaveDialogs();
    }

    void FormGroup() {
        player.Press("randomizeBtn");
        for (int invitation = 0; invitation < 2; invitation++) {
            player.Press("editBtn");
            AnswerDialogs("NewGroupModal");
        }
        PressOrLeave("confirmBtn");
    }

    void Invite() {
        if (!player.Fancies(70) || !player.TryPress("Other Musicians")) player.Press("Friends & Family");
    }

    void AskLikeliestGroup() {
        for (int row = CountRows("listAdapter") - 1; row >= 0; row--)
            if (std::stoi(ui::PlainText(FieldAt<ui::Text>(fmt::format("listAdapter.{}.succRateText", row)).Get())) > 50)
                return PressRow(row);
        PressOrLeave("listAdapter.0.selectBtn");
    }

    bool AnswerOwnDialog() override {
        const std::string title = Title();
        if (Sees("PlanPerfModal")) PlanConcert();
        else if (Sees("GigPrepModal")) PickSongs(std::numeric_limits<int>::max());
        else if (Sees("PlanTourModal")) PlanTour();
        else if (Sees("OngoingTourModal")) player.Press("confirmBtn");
        else if (Sees("TourPerformanceModal")) PlayStop();
        else if (Sees("NewGroupModal")) FormGroup();
        else if (Sees("GroupDetailsModal")) player.Press("closeBtn");
        else if (title == "Show Time") player.Press("Begin Performance");
        else if (title == "Gigs" && BestGig() >= 0) PressRow(BestGig());
        else if (title == "Groups" && Sees("ListModal")) AskLikeliestGroup();
        else if (title == "Invite..." && player.Look("Other Musicians")) Invite();
        else if (title == "Musicians" || title == "Friends & Siblings") PressOrLeave("listAdapter.0.selectBtn");
        else return false;
        return true;
    }

    const bool likesCompany = player.Fancies(50);
};

const Enlist<Habit> HABITS = {{{"musician"}, "plays gigs, concerts and tours, often in a band", MakeHabit<Performer>}};

}  // namespace
