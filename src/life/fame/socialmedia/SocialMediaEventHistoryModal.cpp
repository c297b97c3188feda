/*
 * Lists events that the player can turn into posts: UpdateObj copies one post into its row, and
 * the row's button passes that post on to the post dialog.
 */
#include "life/fame/socialmedia/SocialMediaEventHistoryModal.h"

#include "core/GameData.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"

using namespace SocialMediaUtils;

void SocialMediaEventHistoryListObj::UpdateObj(const SocialMediaPost& post) {
    icon = post.iconName;
    icon.SetColor(GetTopicColor(post.topic));
    titleText = post.title;
    descText = post.desc;
    tagsText = post.GetHashTagsDisplay();
}

SocialMediaEventHistoryModal::SocialMediaEventHistoryModal() {
    titleText = "Recent Events";
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
    AnswerWith(createRandomPostBtn, 0, GenerateRandomPost);
}

// The constructor wires only the two fixed buttons, so whoever opens the modal must call this as
// well, or the energy line and the list stay unfilled.
void SocialMediaEventHistoryModal::UpdateDisplayData() {
    socialEnergyText = GetPostEnergyReqString();
    createRandomPostBtn.SetExtraText(GetProfile(Life()).followers < FOLLOWERS_TO_LOSE ? "Never trends"
                                                                                      : "Costs followers");
    eventHistoryListAdapter.Show<SocialMediaEventHistoryListObj>(
        GetProfile(Life()).eventHistory, [this](SocialMediaEventHistoryListObj& row, auto post) {
            AnswerWith(row.createPostBtn, 0, [post] { CreateSocialMediaPostModal(post); });
        });
}
