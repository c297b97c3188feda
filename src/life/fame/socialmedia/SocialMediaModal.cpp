/*
 * Shows the player's profile and feed, and lets them edit the profile or start a post.
 * ShowSocialMedia opens the feed, and UpdateModal fills it from the current life's profile,
 * handing the topics, the posts and the career bonus to the parts that draw them. The texts are
 * copies taken at that moment, so a change to the profile needs another UpdateModal, as
 * EditProfile does.
 */
#include "life/fame/socialmedia/SocialMediaModal.h"

#include "core/GameData.h"
#include "life/activities/misc/MiscManager.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/SocialMediaEditProfileModal.h"
#include "life/fame/socialmedia/SocialMediaEventHistoryModal.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "ui/modal/ModalManager.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

using namespace SocialMediaUtils;
using namespace ZtUtils;

namespace {

// A multiplier of 1.25 gives 25, and one of 1 gives 0.
int BonusPct(const FollowerBoost& boost) { return RoundToInt((boost.multiplier - 1) * 100); }

}  // namespace

void ShowSocialMedia() {
    // A feed that is already open is left as it is, neither doubled nor refreshed.
    if (ModalManager::instance->Find<SocialMediaModal>()) return;
    // An heir has followers without ever having won one.
    AchievementManager::UpdateAchievement(AchievementUtils::SOCIAL_MEDIA_FOLLOWERS, GetProfile(Life()).followers,
                                          false);
    const auto modal = std::make_shared<SocialMediaModal>();
    modal->UpdateModal();
    // The queues go on, so that what came of a post shows over the feed.
    ModalManager::instance->Show(modal, Turn::AT_ONCE);
}

void LockSocialMediaUntilOfAge(ui::Button& button) {
    constexpr int MIN_AGE = MiscManager::MIN_AGE_SOCIAL_MEDIA;
    button.SetInteractable(Life().age >= MIN_AGE, fmt::format("Age {}", MIN_AGE));
}

void SocialMediaPostListObj::UpdateObj(const SocialMediaPost& post) {
    // The picture and the name come from the profile as it is now, not from the post, so editing
    // the profile changes how old posts look too.
    avatar = GetProfilePic(GetProfile(Life()).profilePicID);
    usernameText = GetDispUsername();
    icon = post.iconName;
    icon.SetColor(GetTopicColor(post.topic));
    descText = post.desc;
    tagsText = post.GetHashTagsDisplay();
    likesText = NumbersWithCommasShortened(post.likes, false);
    dislikesText = NumbersWithCommasShortened(post.dislikes, false);
    followerChangeText = QuietZero(NumbersWithCommasShortenedColored(post.followerChange, false, true));
}

void TrendingTopicsContainer::UpdateData() {
    int index = 0;
    std::vector<std::string> trending;
    const SocialMediaData& profile = GetProfile(Life());
    for (const SocialMediaTopic topic : GetKeys(profile.topicTrendData)) {
        // Rows are kept between updates, and one is added only when the topics outnumber them:
        // with 2 rows and 3 topics, the third pass finds index 2 equal to the count and adds a
        // row.
        if (index == topicObjList.Count()) topicObjList.Add(std::make_shared<TrendingTopicsObj>());
        auto& row = topicObjList.At<TrendingTopicsObj>(index++);
        row.topicText = "#" + GetTopicTag(topic);
        row.isTrending = DoesPostTrend(profile, topic);
        if (row.isTrending.Get()) trending.push_back(GetTopicTag(topic));
    }
    spokenText = "Trending: " + (trending.empty() ? "nothing" : PrettyListString(trending));
}

void T2FameBonusDisp::UpdateObj(const FollowerBoost& boost) {
    bonusText = fmt::format("+<b>{}%</b> Follower Boost for being a {}", BonusPct(boost), boost.careerName);
    t2Img = boost.iconName;
}

SocialMediaModal::SocialMediaModal() {
    titleText = "Social Media";
    profileAvatar.editBtn.onClick = [this] { EditProfile(); };
    createPostButton.onClick = [] {
        ModalManager::instance->Open<SocialMediaEventHistoryModal>(Turn::AS_CURRENT)->UpdateDisplayData();
    };
}

void SocialMediaModal::UpdateModal() {
    const SocialMediaData& profile = GetProfile(Life());
    const std::optional<FollowerBoost> boost = GetFollowerBoost(Life());
    // A boost that rounds to nothing is hidden: 1.004 would read as +0%.
    t2FameBonusDisp.SetActive(boost && BonusPct(*boost) != 0);
    if (boost) t2FameBonusDisp.UpdateObj(*boost);

    usernameText = GetDispUsername();
    profileAvatar.SetAvatar(profile.profilePicID);
    numPostsText = NumbersWithCommasShortened(profile.totalPosts);
    numFollowersText = NumbersWithCommasShortened(FameUtils::GetFollowers());
    numTotalLikesText = NumbersWithCommasShortened(GetTotalPostLikes());
    topicsContainer.UpdateData();
    postListAdapter.Show<SocialMediaPostListObj>(profile.posts);

    // What the dead have written can still be read.
    profileAvatar.editBtn.SetActive(!Life().isDead);
    // The dead lose the button altogether, while a prisoner still sees it, disabled and with the
    // reason.
    createPostButton.SetActive(!Life().isDead);
    createPostButton.SetInteractable(!Life().isJailed, "In jail");
}

void SocialMediaModal::EditProfile() {
    const SocialMediaData& shown = GetProfile(Life());
    CreateEditProfileModal(shown.profilePicID, shown.username, [](int avatarID, const std::string& name) {
        // This runs when the player confirms, long after EditProfile has returned, so the profile
        // is fetched anew instead of capturing the local reference.
        SocialMediaData& profile = GetProfile(Life());
        profile.username = name;
        profile.profilePicID = avatarID;
        // The feed is looked up instead of capturing this, since it may be gone by the time the
        // player confirms. The profile is saved either way.
        if (const auto feed = ModalManager::instance->Find<SocialMediaModal>()) feed->UpdateModal();
        SaveDataManager::instance->Save();
    });
}
