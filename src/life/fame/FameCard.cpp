/*
 * Copies the current life's fame into the card whenever it is updated, and fills a badge with the
 * level it is handed, hidden unless above 0.
 */
#include "life/fame/FameCard.h"

#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/SocialMediaModal.h"

void FameCard::UpdateObj() {
    fameLevelText = std::to_string(FameUtils::GetCurrentFameLevel());
    fameTitleText = "Fame Status: <b>" + FameUtils::GetCurrentFameTitle() + "</b>";
    fameExpText = FameUtils::GetFameProgressString();
    fameExpSlider = FameUtils::GetFameProgress();
    LockSocialMediaUntilOfAge(socialMediaBtn);
}

void FameBadge::UpdateObj(int level) {
    fameLevel = std::to_string(level);
    SetActive(level > 0);
}
