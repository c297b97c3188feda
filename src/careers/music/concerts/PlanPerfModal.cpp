/*
 * Runs the planning dialog. UpdateModal creates the booking and ties every input to
 * UpdateEstimates, which works out all figures again from the present choices and decides whether
 * the plan can be confirmed. Once the player has agreed, MakePerformance turns the same choices
 * into a show. Nothing is paid or stored here; that is left to the caller.
 */
#include "careers/music/concerts/PlanPerfModal.h"

#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/SetList.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/concerts/Venues.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/songs/Song.h"
#include "core/actions/MoneyChange.h"

using namespace StageTelling;

void PlanPerfModal::UpdateModal() {
    // Comes first because the other methods follow booking unchecked. It works on this modal's own
    // two boxes and reports each choice to UpdateEstimates.
    booking.emplace(venueContentView, guestListContentView, GetVenues(), [this] { UpdateEstimates(); });
    titleText = "Plan Performance";
    SetBkgColor(Colors().performanceColor);
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    perfNameInput.onEnter = [this] { UpdateEstimates(); };
    setListContentView.UpdateNoSelectionTexts("Set List", "What will you play?");
    setListContentView.btn.onClick = [this] {
        // The guests are read at the click, so the picker gets those invited by then. Its answer
        // replaces the whole set list.
        CreateChangeSetListModal(setList, booking->invitedGuestsList, [this](const MusicPerformance::Songs& chosen) {
            setList = chosen;
            UpdateEstimates();
        });
    };
    ticketPriceSliderCont.Configure(
        "Ticket Price", MusicPerformance::PERF_TICKET_PRICE_MIN, MusicPerformance::PERF_TICKET_PRICE_MAX, true,
        [this](double) { UpdateEstimates(); }, false, false,
        [](double price) { return MoneyFormat(price) + "/ticket"; });
    ticketPriceSliderCont.SetSliderValue(MusicPerformance::PERF_TICKET_PRICE_MIN);
}

// The confirm button is off without a name, a venue and songs, so after a yes the venue that
// MakeShow needs is there.
std::shared_ptr<MusicPerformance> PlanPerfModal::MakePerformance() const {
    return booking->MakeShow(perfNameInput.Get(), setList, ticketPriceSliderCont.GetAdjustedValue());
}

void PlanPerfModal::UpdateEstimates() {
    std::vector<std::string> names;
    double rates = 0;
    for (const auto& song : setList) {
        names.push_back(song->name);
        // Guests count towards a song's chance, which is why a change of guests must also lead
        // here.
        rates += GetSongPerfSuccRate(*song, booking->invitedGuestsList);
    }
    setListContentView.UpdateSelectedObj(StringWithCount(std::ssize(setList), "selected song"), PrettyListString(names),
                                         IconOf(MusicianIcon::SONG));
    setListContentView.ToggleSelectedView(!setList.empty());
    // The plain average, so rates of 60 and 80 show as 70. An empty list is taken as 0 to avoid
    // dividing by zero.
    successRateText = ChanceText(setList.empty() ? 0 : rates / double(setList.size()));

    const int focusCost = CalcPerformanceFocusCost(setList), focusLeft = CalcFocusLeftForShows();
    focusCostText =
        fmt::format("{} of {}", focusCost > 0 ? NumbersWithCommasWithCheck(focusLeft, focusCost) : "0", focusLeft);
    focusErrorText = FocusWarning();
    // Too little focus warns but does not block the plan: it is not among the reasons below.
    focusErrorText.SetActive(focusCost > focusLeft);

    // The cost is the full sum, the price what the player pays after the label's part. The money
    // check below uses the price.
    const double cost = booking->CalcTotalCost(), price = GetPrice();
    totalCostText = cost == 0 ? MoneyFormat(0) : GetDiscountedPriceText(cost, price);

    const double ticketPrice = ticketPriceSliderCont.GetAdjustedValue();
    const int expectedFame = CalcExpectedFameLevelForTicketPrice(ticketPrice), fame = GetPerformingFameLevel();
    ticketWarningText =
        fame == 0 ? NO_FAME_WARNING : StringRed(fmt::format("Fans expect fame level {} at this price", expectedFame));
    ticketWarningText.SetActive(fame == 0 || fame < expectedFame);
    // Supposes a full house: 500 places at 20 each show 10,000.
    earningsText =
        booking->chosenVenue ? MoneyDisplayFormat(ticketPrice * booking->chosenVenue->capacity) : MoneyFormat(0);

    // Names the first thing that is missing, so the order sets what the player is told to do next.
    // The shortfall is rounded up: with 250.40 in hand and a price of 300, it says 50 short, and a
    // gap below 1 never reads as 0.
    const std::string lacking = perfNameInput.Get().empty() ? "No name"
                                : !booking->chosenVenue     ? "No venue"
                                : setList.empty()           ? "No songs"
                                : !MoneyChange::HasEnoughMoney(price)
                                    ? MoneyFormat(std::ceil(price - Life().money)) + " short"
                                    : "";
    confirmBtn.SetInteractable(lacking.empty(), lacking);
}
