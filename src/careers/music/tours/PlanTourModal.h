// Putting a tour together: its album, and a show at each of two to five venues.
#pragma once
#include "careers/music/concerts/Booking.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"

struct MusicTour;

// Edits a tour that its opener made. Answering with "Book Tour" books nothing by itself: the
// opener does that afterwards.
struct PlanTourModal : BaseModal {
    PlanTourModal();

    SelectionContentView albumListContentView;
    ui::Text perfBannerText;
    GenericListAdapter perfListAdapter{SelectionMode::DISABLED_EXPANDABLE};
    ui::Button addPerfBtn{"Add Tour Performance"};
    ui::Text totalCostText, focusRequiredText, maxEarningsText, debtWarningText{"Booking this will put you in debt"};
    ui::Text tooFewShowsText, focusErrorText;
    ui::Button finalizeTourBtn{"Book Tour"}, cancelBtn{"Cancel"};
    SCREEN(PlanTourModal, albumListContentView, perfBannerText, perfListAdapter, addPerfBtn, totalCostText,
           focusRequiredText, maxEarningsText, debtWarningText, tooFewShowsText, focusErrorText, finalizeTourBtn,
           cancelBtn)

    void UpdateModal(std::shared_ptr<MusicTour> tour);

private:
    Task<> ChooseAlbum();
    Task<> AddShow();
    Task<> RemoveShow(std::shared_ptr<MusicPerformance> show);

    // Shared with the opener, who reads the finished plan from the same object once the modal is
    // answered.
    std::shared_ptr<MusicTour> tourData;
};

// Gathers one show for the tour. It does not add it: PlanTourModal does so after a confirmed
// answer.
struct TourAddPerfModal : BaseModal {
    TourAddPerfModal();

    SelectionContentView venueContentView, guestListContentView;
    ui::Text totalCostText;
    ui::Button confirmBtn{"Add"}, cancelBtn{"Cancel"};
    SCREEN(TourAddPerfModal, venueContentView, guestListContentView, totalCostText, confirmBtn, cancelBtn)

    void UpdateModal(Booking::Venues venues);

    // Empty until UpdateModal brings the venues. Declared after the views it is built on, so it is
    // destroyed before them.
    std::optional<Booking> booking;

private:
    void UpdateCost();
};
