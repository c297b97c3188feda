// The night of the awards. Each press names the next category, or reveals its winner.
#pragma once
#include "ui/modal/BaseModal.h"

struct MusicAward;

struct AwardCeremonyModal : BaseModal {
    AwardCeremonyModal();

    ui::Text categoryText, winnerTitleText, winnerDescText;
    ui::Toggle isWaving;  // The spotlights search, and the drums roll.
    ui::Button skipBtn{"Skip"}, nextBtn{"Start"};
    SCREEN(AwardCeremonyModal, categoryText, winnerTitleText, winnerDescText, isWaving, skipBtn, nextBtn)

    void UpdateModal(std::vector<std::shared_ptr<MusicAward>> allAwards);

private:
    void OnShow() override;
    void OnHide() override;
    void Next();
    void ShowCategory(const MusicAward& award);
    void Reveal(const MusicAward& award);

    std::vector<std::shared_ptr<MusicAward>> awards;
    size_t currAwardIndex = 0;
    bool hasSilencedMusic = false;
};
