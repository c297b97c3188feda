/*
 * Gathers the venue and guests for a show, works out what they cost, and makes the
 * MusicPerformance from them. The two views open the lists; a choice is stored first, then shown
 * in its view, and then changed is called, so the owner can read the new costs from within that
 * call. Guests must agree before they count, which CheckGuestArtistInvitation decides for one star
 * at a time. Nothing is paid here: fees only enter the sums.
 */
#include "careers/music/concerts/Booking.h"

#include "careers/music/MusicSwitches.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/songs/FeaturedArtistListObj.h"
#include "careers/music/songs/Features.h"
#include "life/fame/FamousPerson.h"

using namespace StageTelling;

Booking::Booking(SelectionContentView& venueView, SelectionContentView& guestView, Venues venues, ui::Action onChanged)
    : venueView(venueView),
      guestView(guestView),
      venues(std::move(venues)),
      candidates(GetFamousMusiciansDataList()),
      changed(std::move(onChanged)) {
    venueView.UpdateNoSelectionTexts("Select Venue", "Where will you play?");
    // The handlers keep a pointer to this Booking, and the views are held by reference. It must
    // therefore stay where it was built and not be destroyed while its buttons can still be
    // pressed.
    venueView.btn.onClick = [this] { ChooseVenue(); };
    guestView.UpdateNoSelectionTexts("Guests", "Stars draw a crowd and carry the songs");
    guestView.btn.onClick = [this] { ChooseGuests(); };
    guestView.btn.SetInteractable(!Life().IsMinor(), "Age 18");
}

// Without a venue only the guests count, and with neither the total is 0, so this can be called at
// any stage of the choosing.
double Booking::CalcTotalCost() const {
    double cost = chosenVenue ? chosenVenue->cost : 0;
    for (const auto& guest : invitedGuestsList) cost += GetArtistFee(*guest);
    return Round(cost);
}

// The label's multiplier works on the venue's cost alone, and guests count in full. For a venue at
// 1,000, a multiplier of size 0.2 shifts the price by 200, however many stars are invited.
double Booking::CalcPrice() const {
    const double discount = GetRecordLabelMultiplier(RecordLabelMultiType::PERF_COST_DIST, 0);
    return Round(CalcTotalCost() + (chosenVenue ? chosenVenue->cost * discount : 0), 2);
}

std::shared_ptr<MusicPerformance> Booking::MakeShow(std::string name, MusicPerformance::Songs setList,
                                                    double ticketPrice) const {
    auto show =
        MusicPerformance::Create(std::move(name), chosenVenue, std::move(setList), invitedGuestsList, ticketPrice);
    // The show records the total before the label's part, so it can differ from what CalcPrice
    // gives.
    show->totalCost = CalcTotalCost();
    return show;
}

void Booking::ChooseVenue() {
    const auto take = [this](std::shared_ptr<MusicVenue> venue) {
        chosenVenue = venue;
        venueView.UpdateSelectedObj(venue->name,
                                    fmt::format("{} · {} seats", GetCountryStringFromID(venue->GetCountryID()),
                                                NumbersWithCommas(venue->capacity)),
                                    venue->icon);
        venueView.ToggleSelectedView(true);
        changed();
    };
    Modals().CreateNewListModal({.titleText = "Select Venue",
                                 .emptyText = "No Venues Available",
                                 .extraInfoText = "Without a famous guest, you need twice the recommended fame",
                                 .dataList = ListOf<MusicVenueListObj>(venues),
                                 .OnBaseListDataSelected = OnPick<MusicVenue>(take),
                                 .bkgColor = Colors().performanceColor});
}

// The list opens with the present guests already ticked and confirms the whole selection, not just
// what was added. That is why Invite treats it as the complete new guest list.
void Booking::ChooseGuests() {
    Modals().CreateNewListModal(
        {.selectionMode = SelectionMode::MULTI_SELECT_EXPANDABLE,
         .titleText = "Invite",
         .emptyText = "No Guests",
         .extraInfoText = "Invite other musicians to perform as guests",
         .dataList = ListOf<FeaturedArtistListObj>(candidates),
         .onConfirm = [this](const ListItems& picked) { Invite(RecordsOf<FamousPerson>(picked)); },
         .selectedItems = ListItems(invitedGuestsList.begin(), invitedGuestsList.end()),
         .maxSelection = MAX_PERF_GUEST_LIST,
         .bkgColor = Colors().focusColor});
}

void Booking::Invite(const MusicPerformance::Guests& wanted) {
    MusicPerformance::Guests coming;
    std::vector<std::string> names;
    for (const auto& star : wanted) {
        // Those who are coming already are recognised first and not asked again, so they can't
        // change their mind when the list is merely reopened.
        if (Contains(invitedGuestsList, star) || CheckGuestArtistInvitation(*star)) {
            coming.push_back(star);
            names.push_back(star->GetFullName());
        } else {
            // A star for whom the check fails, be it over the fee or for lack of interest, leaves
            // the candidates and isn't listed again in this booking.
            std::erase(candidates, star);
        }
    }
    // Replaced only after the loop, which still needs the old guests. With A and B invited and B
    // and C ticked, C is asked, and if C agrees the list is B and C; A has dropped out.
    invitedGuestsList = coming;
    guestView.UpdateSelectedObj(StringWithCount(std::ssize(coming), "guest") + " performing", PrettyListString(names),
                                IconOf(MusicianIcon::INVITE));
    guestView.ToggleSelectedView(!coming.empty());
    changed();
}

bool MusicianUtils::CheckGuestArtistInvitation(const FamousPerson& artist) {
    // With this switch on, the star comes without a fee check and without a message.
    if (Switches().guestPerfAlwaysAccept) return true;
    const std::string name = BoldText(artist.GetFullName());
    // The fee comes before the star's own wish, so when it fails the star isn't asked and no
    // refusal is shown from here.
    if (!CheckArtistFee(artist)) return false;
    if (!IsArtistAttending(artist)) {
        Modals().CreateGenericRedModal("Declined",
                                       name +
                                           " has no interest in performing as a guest for your performances.\n\n"
                                           "<i>Maybe getting more famous will help!</i>",
                                       "sad");
        return false;
    }
    Modals().CreateGenericGreenModal("Accepted",
                                     fmt::format("{} has accepted your invitation to perform at your upcoming "
                                                 "performance as a guest! You'll have to pay them {}.",
                                                 name, MoneyDisplayNoSign(-GetArtistFee(artist))),
                                     IconOf(MusicianIcon::INVITE));
    return true;
}

// The lines follow the order of the guest list, and the break stands between them rather than
// being part of a line.
std::string MusicianUtils::GenGuestListDisplay(const MusicPerformance::Guests& guests) {
    std::vector<std::string> lines;
    for (const auto& guest : guests) lines.push_back(BULLET_POINT + " " + guest->GetFullName());
    return CombineStringListToString(lines, "\n");
}
