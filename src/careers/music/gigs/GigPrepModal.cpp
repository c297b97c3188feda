/*
 * Shows an offered gig and lets the player choose the songs for it. UpdateModal fills the row of
 * the gig, narrows the songs down to the genres it asks for and hands them to the picker, whose
 * callback keeps the note and the confirm button in step with the selection.
 */
#include "careers/music/gigs/GigPrepModal.h"

#include "careers/music/Focus.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/concerts/StageTelling.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/songs/Song.h"

using namespace StageTelling;

int MusicianUtils::GetTotalSongsForGenre(MusicGenre genre) {
    return int(std::ranges::count(GetPerformableSongs(), genre, &Song::genre));
}

void GigListObj::UpdateObj(const Gig& gig) {
    std::vector<std::string> wishes;
    // Sets the number of performable songs in a genre against the number wanted, so the player can
    // see what is lacking.
    for (const auto& [genre, required] : gig.reqDict)
        wishes.push_back(BoldText(NumbersWithCommasWithCheck(GetTotalSongsForGenre(genre), required)) + " " +
                         GetGenreData(genre).displayName);
    icon = gig.venue->icon;
    perfNameText = gig.name;
    venueNameText = gig.venue->name;
    genreText = CombineStringListToString(wishes, ", ") + " songs";
    earningsText = MoneyDisplayFormat(gig.earnings);
    starContainer.SetStars(gig.venue->tier + 1);
}

void GigPrepModal::UpdateModal(const Gig& gig) {
    titleText = "You Got the Gig!";
    SetBkgColor(Colors().albumColor);
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    selectedGigObj.UpdateObj(gig);
    // The row is the one that lists use. Here the gig is already chosen, so its controls for
    // picking and expanding are hidden.
    for (ui::Field* control : std::initializer_list<ui::Field*>{&selectedGigObj.selectBtn, &selectedGigObj.expandBtn,
                                                                &selectedGigObj.isToggled})
        control->SetActive(false);
    focusCostText = GetFocusPriceText(Gig::GIG_FOCUS_COST);

    int totalSongsReq = 0;
    // Two Rock and three Jazz songs make five, which is also the most that the picker takes.
    for (const auto& [genre, required] : gig.reqDict) totalSongsReq += required;
    MusicPerformance::Songs songs = GetPerformableSongs();
    std::erase_if(songs, [&](const auto& song) { return !gig.reqDict.contains(song->genre); });
    const std::string risk = FollowersAtStake(CalcWorstFailure(*gig.venue), "less pay");
    // The total and the risk are captured by value, because the callback outlives this call.
    picker.Init({.songs = songs, .mostSongs = totalSongsReq, .isGig = true}, [this, totalSongsReq, risk] {
        // With five wanted and three picked, two are missing: the note says so and the button
        // stays off. At five, the note tells what a failure would cost.
        const int missing = totalSongsReq - int(picker.GetSetList().size());
        noteText = missing > 0 ? StringWithCount(missing, "more song") + " to start gig" : risk;
        confirmBtn.SetInteractable(missing <= 0);
    });
}
