#include "meta/ads/PosterModal.h"

#include "util/ZtUtils/Strings.h"

void PosterModal::UpdateObj(const Poster& poster, bool hasReward) {
    isRewarded = hasReward;
    closeBtn.SetActive(hasReward);
    SetStory(poster.name, poster.slogan, poster.picture);
    SetBkgColor(poster.color);
    smallPrintText = poster.smallPrint;
    watched.Offer({.to = SECONDS});
    watched.SetInteractable(false);
}

void PosterModal::CountFrom(int secondsLeft) {
    if (secondsLeft == 0) return Answer(0);
    watched = SECONDS - secondsLeft + 1;
    countdownText = (isRewarded ? "Reward in " : "It begins in ") + ZtUtils::StringWithCount(secondsLeft, "second");
    tick = engine::After(1, [this, secondsLeft] { CountFrom(secondsLeft - 1); });
}
