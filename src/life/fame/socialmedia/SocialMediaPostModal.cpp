/*
 * Lets the player reword a post and then publishes it. A post passed by value is first wrapped in
 * a shared pointer, and the dialog opens only if the check of social energy passes. Posting writes
 * changed words back into the shared post, hands it to CreatePost and then runs the caller's
 * action.
 */
#include "life/fame/socialmedia/SocialMediaPostModal.h"

#include "core/GameData.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/SocialUtils.h"
#include "ui/modal/ModalManager.h"

using namespace SocialMediaUtils;

namespace {

// Unless the post came longer than that.
constexpr int MOST_LETTERS_IN_POST = 300;

}  // namespace

void SocialMediaPostModal::InitModal(std::shared_ptr<SocialMediaPost> smp, ui::Action onPostAction) {
    // The input starts with this plain text, and posting compares against it to tell whether the
    // player changed anything.
    const std::string offered = ui::PlainText(smp->desc);
    SetStory("Create Post", {}, smp->iconName);
    avatar.SetAvatar(GetProfile(Life()).profilePicID);
    usernameText = GetDispUsername();
    // A draft of 340 raises the limit to 340, so that it fits whole; one of 120 leaves it at 300.
    titleInput.SetMostLetters(std::max(MOST_LETTERS_IN_POST, int(offered.size())));
    titleInput = offered;
    tagsList = smp->GetHashTagsDisplay();
    socialEnergyText = GetPostEnergyReqString();
    errorText.SetActive(false);
    closeBtn.SetActive(false);

    titleInput.onEnter = [this] { errorText.SetActive(false); };
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    postBtn.onClick = [=, this] {
        if (titleInput.Get().empty()) return errorText.SetActive(true);
        // Checked again although opening required it, because the energy may have changed while
        // the dialog was open.
        if (!SocialUtils::CheckSocialEnergy(POST_ENERGY_COST)) return Close();
        Answer(0, [=, this] {
            // Words that were left alone keep their emphasis.
            if (titleInput.GetAsTyped() != offered) smp->desc = titleInput.Get();
            CreatePost(smp);
            onPostAction();
        });
    };
}

void SocialMediaUtils::CreateSocialMediaPostModal(std::shared_ptr<SocialMediaPost> smp, ui::Action onPostAction) {
    if (!SocialUtils::CheckSocialEnergy(POST_ENERGY_COST)) return;
    ModalManager::instance->Open<SocialMediaPostModal>(Turn::AS_CURRENT)
        ->InitModal(std::move(smp), std::move(onPostAction));
}

void SocialMediaUtils::CreateSocialMediaPostModal(SocialMediaPost smp, ui::Action onPostAction) {
    CreateSocialMediaPostModal(std::make_shared<SocialMediaPost>(std::move(smp)), std::move(onPostAction));
}
