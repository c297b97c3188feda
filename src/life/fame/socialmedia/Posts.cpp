// The button under an outcome, and the history of what wasn't posted at once.
#include "life/fame/socialmedia/Posts.h"

#include "core/GameData.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/SocialUtils.h"
#include "save/SaveDataManager.h"
#include "ui/modal/EventResultModal.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Collections.h"

#include <fmt/format.h>

using namespace SocialMediaUtils;

namespace {

// The numbers have gaps: 10, 11 and 16 aren't among them, so IsPostableEvent refuses those.
const std::vector SUPPORTED_EVENT_TYPES = {1, 2, 3, 4, 5, 6, 7, 8, 9, 12, 13, 14, 15, 17, 18, 19, 20, 21, 22};

// The lock on the button, or nothing.
std::string WhyNotPost() {
    // The first reason that applies is the only one shown. Somebody of 8 in jail reads "In jail",
    // not "Age 10".
    if (Life().isJailed) return "In jail";
    if (Life().age < SOCIAL_MEDIA_MIN_AGE) return fmt::format("Age {}", SOCIAL_MEDIA_MIN_AGE);
    if (SocialUtils::CheckSocialEnergy(POST_ENERGY_COST, false)) return "";
    return fmt::format("{} Social Energy", POST_ENERGY_COST);
}

}  // namespace

SocialMediaPostBtn::SocialMediaPostBtn() {
    Hide();
    btn.onClick = [this] {
        // The outcome may have waited until its teller was in jail.
        if (Life().isJailed) return btn.SetInteractable(false, WhyNotPost());
        CreateSocialMediaPostModal(post, [source = std::weak_ptr(self)] {
            if (const auto button = source.lock()) (*button)->HandlePosted();
        });
    };
}

// Makes the button ready for a new outcome, whatever became of the last one. For the dead it stays
// hidden, which is how OfferPost learns that there is nothing to offer.
void SocialMediaPostBtn::Show(SocialMediaPost postData) {
    if (Life().isDead) return Hide();
    post = std::make_shared<SocialMediaPost>(std::move(postData));
    posted = false;
    SetActive(true);
    btn.SetActive(true);
    postedText.SetActive(false);
    socialEnergyCostText = GetPostEnergyReqString();
    // One string serves as answer and as reason: empty means that the button can be pressed.
    const std::string lock = WhyNotPost();
    btn.SetInteractable(lock.empty(), lock);
}

void SocialMediaPostBtn::Hide() {
    post = nullptr;
    SetActive(false);
}

void SocialMediaPostBtn::HandlePosted() {
    posted = true;
    btn.SetActive(false);
    postedText.SetActive(true);
}

// Does nothing if no post was offered or if it was sent. The exchange hands the post to the
// history and leaves null here, so a second call can't add it twice. The button is then locked, as
// it has no post left to open.
void SocialMediaPostBtn::KeepIfUnposted() {
    if (!post || posted) return;
    GetProfile(Life()).AddToEventHistory(std::exchange(post, nullptr));
    btn.SetInteractable(false);
    SaveDataManager::instance->Save();
}

ModalPtr SocialMediaUtils::CreatePostableResultModal(std::string description, std::string imagePath,
                                                     SocialMediaPost post) {
    const ModalPtr outcome = ModalManager::instance->CreateEventResultModal(description, imagePath);
    OfferPost(static_cast<EventResultModal&>(*outcome), std::move(post));
    return outcome;
}

void SocialMediaUtils::OfferPost(EventResultModal& outcome, SocialMediaPost post) {
    const auto button = std::make_shared<SocialMediaPostBtn>();
    button->Show(std::move(post));
    // Without a button to show, the outcome keeps its own way of closing.
    if (!button->IsActive()) return;
    outcome.socialMediaPostBtn = button;
    outcome.socialMediaPostBtn.SetActive(true);
    // Wraps the close action that the dialog had, which is copied before it is replaced. The post
    // is kept first and the dialog closed after. Holding the button here keeps it alive as long as
    // the action.
    outcome.closeBtn.onClick = [button, close = outcome.closeBtn.onClick] {
        button->KeepIfUnposted();
        close();
    };
}

bool SocialMediaUtils::IsPostableEvent(int eventType) { return ZtUtils::Contains(SUPPORTED_EVENT_TYPES, eventType); }

// Puts the event at the front. Once ten are waiting, each new one pushes out the oldest.
void SocialMediaUtils::AddEventToSocialMediaEventHistory(SocialMediaPost smp) {
    GetProfile(Life()).AddToEventHistory(std::make_shared<SocialMediaPost>(std::move(smp)));
}
