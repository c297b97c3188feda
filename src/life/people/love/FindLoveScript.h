// The dating app, and before 18 the yearbook: a stack of profiles, each of which is liked or passed over.
#pragma once
#include "life/people/profile/SocialCard.h"
#include "ui/modal/BaseModal.h"

#include <deque>

struct FindLoveScript : BaseModal {
    SocialCard topCard, nextCard;
    ui::Text countText, noMatchesText{"No matches"};
    ui::Button likeButton{"Like"}, dislikeButton{"Nope"}, prefButton{"Feelings"};
    SCREEN(FindLoveScript, topCard, nextCard, countText, noMatchesText, likeButton, dislikeButton, prefButton)

    FindLoveScript();
    // Replaces the stack. The first candidate lies on top.
    void GenerateCardData(std::vector<std::shared_ptr<Partner>> candidates);
    // Null when the stack is empty.
    std::shared_ptr<Partner> GetPartner() const;

private:
    void OnClickLike();
    void NextPartner();
    void ShowStack();

    std::deque<std::shared_ptr<Partner>> partnerList;
};
