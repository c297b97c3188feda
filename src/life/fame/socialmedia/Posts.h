// Posting: how an area offers what has happened for the feed, and what comes of it.
//
//   SocialMediaUtils::CreatePostableResultModal("You won!", "trophy",
//                                               {SocialMediaTopic::CELEBRATION, "Winner", "I won!", "trophy"});
#pragma once
#include "life/fame/socialmedia/SocialMediaPost.h"
#include "ui/modal/BaseModal.h"

struct EventResultModal;

// Offers a post in a dialog of your own, whose look draws it with `Look { field: v.socialMediaPostBtn }`.
struct SocialMediaPostBtn : ui::Screen {
    SocialMediaPostBtn();

    ui::Button btn{"Post"};
    ui::Text socialEnergyCostText, postedText{"Posted"};
    SCREEN(SocialMediaPostBtn, btn, socialEnergyCostText, postedText)

    void Show(SocialMediaPost postData);
    void Hide();
    // When the dialog closes: what wasn't posted goes to the event history.
    void KeepIfUnposted();

    bool posted = false;

private:
    void HandlePosted();

    std::shared_ptr<SocialMediaPost> post;
    // Gone with the button, which the dialog that it has opened may outlast.
    const std::shared_ptr<SocialMediaPostBtn*> self = std::make_shared<SocialMediaPostBtn*>(this);
};

namespace SocialMediaUtils {

inline constexpr int POST_ENERGY_COST = 5;
inline constexpr int SOCIAL_MEDIA_MIN_AGE = 10;
// With so many followers, a post that doesn't trend loses some.
inline constexpr double FOLLOWERS_TO_LOSE = 250'000;

// An outcome, as ModalManager::CreateEventResultModal shows it, with the button that posts it.
ModalPtr CreatePostableResultModal(std::string description, std::string imagePath, SocialMediaPost post);
// The same for an outcome that exists already.
void OfferPost(EventResultModal& outcome, SocialMediaPost post);
// Whether life events of that EventType can be posted.
bool IsPostableEvent(int eventType);
// To be posted later.
void AddEventToSocialMediaEventHistory(SocialMediaPost smp);

// Lets the player edit the post and send it, or says that the energy is lacking.
void CreateSocialMediaPostModal(SocialMediaPost smp, ui::Action onPostAction = {});
void CreateSocialMediaPostModal(std::shared_ptr<SocialMediaPost> smp, ui::Action onPostAction = {});
void GenerateRandomPost();

// Sends it: spends the energy, rolls likes and followers, tells of them and saves.
void CreatePost(const std::shared_ptr<SocialMediaPost>& currPost, bool skipModal = false);
// "-5 of 40": the price, beside the energy that the player has.
std::string GetPostEnergyReqString();

}  // namespace SocialMediaUtils
