// Where a show is played and who is on stage with the player: what a concert and a stop of a tour are both booked with.
#pragma once
#include "careers/music/concerts/MusicPerformance.h"
#include "ui/widgets/SelectionContentView.h"

class Booking {
public:
    using Venues = std::vector<std::shared_ptr<MusicVenue>>;
    static constexpr int MAX_PERF_GUEST_LIST = 3;

    // Takes over the two boxes of a dialog. `onChanged` runs after every choice.
    Booking(SelectionContentView& venueView, SelectionContentView& guestView, Venues venues, ui::Action onChanged);

    // The venue, and the guests at the fees that they were promised.
    double CalcTotalCost() const;
    // What a concert of the player's costs them: a label pays part of the venue, as it has of the fees.
    double CalcPrice() const;
    // It must have a venue.
    std::shared_ptr<MusicPerformance> MakeShow(std::string name, MusicPerformance::Songs setList,
                                               double ticketPrice) const;

    std::shared_ptr<MusicVenue> chosenVenue;
    MusicPerformance::Guests invitedGuestsList;

private:
    void ChooseVenue();
    void ChooseGuests();
    void Invite(const MusicPerformance::Guests& wanted);

    SelectionContentView &venueView, &guestView;
    Venues venues;
    MusicPerformance::Guests candidates;
    ui::Action changed;
};

namespace MusicianUtils {

// Asks them, and tells the answer. The fee is paid with the show.
bool CheckGuestArtistInvitation(const FamousPerson& artist);
// "• Name", a line for each.
std::string GenGuestListDisplay(const MusicPerformance::Guests& guests);

}  // namespace MusicianUtils
