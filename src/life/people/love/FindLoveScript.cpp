/*
 * Shows a queue of candidates as a stack of two cards and works through it from the front. Both
 * Like and Nope drop the front candidate, and a like is then handed to SocialManager, which
 * decides whether it is a match. Each change to the queue ends in ShowStack, which redraws the
 * cards, count and buttons from it.
 */
#include "life/people/love/FindLoveScript.h"

#include "core/GameData.h"
#include "life/people/SocialManager.h"
#include "util/ZtUtils/Strings.h"

using ZtUtils::StringWithCount;

FindLoveScript::FindLoveScript() {
    likeButton.onClick = [this] { OnClickLike(); };
    dislikeButton.onClick = [this] { NextPartner(); };
    prefButton.onClick = [] { SocialManager::instance->ChangeGenderPref(false); };
    ShowStack();
}

void FindLoveScript::GenerateCardData(std::vector<std::shared_ptr<Partner>> candidates) {
    titleText = Life().IsMinor() ? "Yearbook" : "Zedevu";
    partnerList.assign(candidates.begin(), candidates.end());
    ShowStack();
}

std::shared_ptr<Partner> FindLoveScript::GetPartner() const {
    return partnerList.empty() ? nullptr : partnerList.front();
}

void FindLoveScript::OnClickLike() {
    // Fetched before NextPartner removes it. The copied pointer keeps the candidate alive for the
    // call below.
    const auto liked = GetPartner();
    NextPartner();
    SocialManager::instance->LikeCandidate(liked);
}

void FindLoveScript::NextPartner() {
    // Needs a queue that isn't empty. ShowStack sees to that by disabling the buttons once the
    // last candidate is gone.
    partnerList.pop_front();
    ShowStack();
}

void FindLoveScript::ShowStack() {
    size_t place = 0;
    for (SocialCard* card : {&topCard, &nextCard}) {
        card->SetActive(place < partnerList.size());
        if (card->IsActive()) card->UpdateContent(*partnerList[place]);
        place++;
    }
    const bool isEmpty = partnerList.empty();
    const int left = int(partnerList.size());
    countText = isEmpty            ? ""
                : Life().IsMinor() ? StringWithCount(left, "page")
                                   : StringWithCount(left, "single") + " nearby";
    noMatchesText.SetActive(isEmpty);
    for (ui::Button* button : {&likeButton, &dislikeButton, &prefButton}) button->SetInteractable(!isEmpty);
}
