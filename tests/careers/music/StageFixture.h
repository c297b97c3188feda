// A musician who can fill a hall.
#pragma once
#include "MusicTest.h"
#include "careers/music/concerts/Concerts.h"
#include "careers/music/concerts/Scoring.h"
#include "careers/music/gigs/Gig.h"
#include "careers/music/gigs/Gigs.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/playtest/Repertoire.h"
#include "careers/music/songs/Features.h"
#include "careers/music/tours/Tours.h"
#include "life/activities/jail/JailManager.h"
#include "life/fame/FamousPerson.h"

using namespace MusicianUtils;
using Level = MusicPerformance::LevelOfSuccess;

// Adds ample focus and shortcuts for planning and playing concerts and tours. Some go through the
// dialogs as a player would, others reach straight into the musician's data.
struct Stage : MusicTest {
    Stage() { Musician().focus = Musician().focusMax = 300; }

    // The smallest stand first, also in the list to pick from.
    static int VenueIndex(int tier, int which) {
        // Venues stand in order of size, so the number of smaller ones is the index of the first
        // of this tier. With three venues of tier 0, VenueIndex(1, 1) gives 3 + 1 = 4.
        const auto isSmaller = [&](const auto& venue) { return venue->tier < tier; };
        return int(std::ranges::count_if(Musician().generatedVenues, isSmaller)) + which;
    }
    static std::shared_ptr<MusicVenue> Venue(int tier, int which = 0) {
        return Musician().generatedVenues.at(VenueIndex(tier, which));
    }
    static std::string VenueButton(int tier, int which = 0) {
        return fmt::format("listAdapter.{}.selectBtn", VenueIndex(tier, which));
    }
    static double Followers() { return SocialMediaUtils::GetProfile(Life()).followers; }
    static std::shared_ptr<MusicPerformance> Planned(int tier, MusicPerformance::Songs songs, double ticketPrice = 1) {
        // Puts the show straight among the performances, past the planning dialog and its payment.
        // The venue is the first of its tier and is shared with the list on offer, so changing it
        // changes both.
        const auto show = MusicPerformance::Create("Your Night", Venue(tier), songs, {}, ticketPrice);
        return Musician().performances[show->id] = show;
    }
    bool Reads(const std::string& words) { return player.Reads().find(words) != std::string::npos; }

    // Answers what stands before the dialog with that button.
    void GoOnTo(const std::string& button) {
        // Ends as well when no dialog is left, so the caller still has to look for the button.
        for (Patience patience; player.HasDialog() && !player.Look(button); patience.Wane()) player.UseAnyControl();
    }
    void AgeUpTo(const std::string& button) {
        TabManager::instance->CloseAllPanels();
        player.Press("Age");
        GoOnTo(button);
    }
    void ChooseAllOwnSongs() {
        player.Press("ownSongsBtn");
        player.Press("selectAllBtn");
        player.Press("confirmBtn");
    }
    // Needs an album to pick; the planner stays open for AddStop.
    void BeginTour() {
        OpenPage("Perform");
        player.Press("planBtn");
        player.Press("Tour");
        player.Press("albumListContentView");
        player.Press("listAdapter.0.selectBtn");
    }
    void AddStop() {
        player.Press("addPerfBtn");
        player.Press("venueContentView");
        player.Press("listAdapter.0.selectBtn");
        player.Press("confirmBtn");
    }
    void PlanTour(int stops) {
        BeginTour();
        for (int i = 0; i < stops; i++) {
            // A tour needs two stops before it can be finalised: locked at i = 0 and 1, open from
            // i = 2.
            EXPECT_EQ(player.Look("finalizeTourBtn")->IsInteractable(), i >= 2);
            AddStop();
        }
        player.Press("finalizeTourBtn");
        player.AnswerAll();
    }
    // Needs the ongoing tour's dialog in front, and ends once the result of the stop is
    // acknowledged.
    void PlayStop(int focus, int ticketPrice) {
        player.Press("Next Stop");
        player.Choose("focusToUseSlider.slider", std::to_string(focus));
        player.Choose("ticketPriceSlider.slider", std::to_string(ticketPrice));
        player.Press("Perform");
        player.Press("Okay");
    }
};
