// How a show went, part by part, and what would have made it better.
#pragma once
#include "ui/modal/BaseModal.h"
#include "ui/modal/ModalData.h"

struct MusicPerformance;

// Opened empty and filled by UpdateModal, which has to run before the player sees it;
// CreatePerformanceResultModal does both.
struct PerformanceResultModal : BaseModal {
    ui::Text totalScoreText, attendeesText, earningsText;
    // The total takes points, capped at 100; the other three take a percentage of what their part
    // can add.
    ui::Slider totalScoreSlider, attendeesSlider, musicalSlider, setListScoreSlider;
    ui::Text perfActionResultText, perfActionBonusText;
    // The wording is fixed and just its visibility changes, while the venue and ticket hints are
    // written anew from each show.
    ui::Text setListQualityPromptText{"The set list lacked high quality and popular songs!"};
    ui::Text venueScorePromptText, ticketScorePromptText, setListProficiencyText;
    ui::Button confirmBtn{OKAY};
    SCREEN(PerformanceResultModal, totalScoreText, attendeesText, earningsText, totalScoreSlider, attendeesSlider,
           musicalSlider, setListScoreSlider, perfActionResultText, perfActionBonusText, setListQualityPromptText,
           venueScorePromptText, ticketScorePromptText, setListProficiencyText, confirmBtn)

    void UpdateModal(std::string desc, const MusicPerformance& show);

private:
    // Called by UpdateModal, once the results are in.
    void ShowAdvice(const MusicPerformance& show);
    void ShowCrowdAction(const MusicPerformance& show);
};

ModalPtr CreatePerformanceResultModal(std::string desc, const MusicPerformance& show, Turn turn);
