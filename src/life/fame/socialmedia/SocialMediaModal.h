// The player's profile: their followers, this year's topics and the feed of all that they have posted.
#pragma once
#include "life/fame/socialmedia/SocialMediaAvatar.h"
#include "ui/modal/BaseModal.h"

struct FollowerBoost;
struct SocialMediaPost;

// Opens it over whatever is there.
void ShowSocialMedia();
// For every button that leads there.
void LockSocialMediaUntilOfAge(ui::Button& button);

struct SocialMediaPostListObj : ui::Screen {
    ui::Picture avatar, icon;  // The colour of the icon is its topic's.
    ui::Text usernameText, descText, tagsText, likesText, dislikesText, followerChangeText;
    SCREEN(SocialMediaPostListObj, avatar, icon, usernameText, descText, tagsText, likesText, dislikesText,
           followerChangeText)

    void UpdateObj(const SocialMediaPost& post);
};

struct TrendingTopicsObj : ui::Screen {
    ui::Text topicText;
    ui::Toggle isTrending;
    SCREEN(TrendingTopicsObj, topicText, isTrending)

    TrendingTopicsObj() { isTrending.SetInteractable(false); }
};

// The topics run through it, each with its arrow up or down.
struct TrendingTopicsContainer : ui::Screen {
    ui::List topicObjList;
    ui::Text spokenText;  // For a screen reader, which would take half a minute to name them all.
    SCREEN(TrendingTopicsContainer, topicObjList, spokenText)

    void UpdateData();
};

struct T2FameBonusDisp : ui::Screen {
    ui::Text bonusText;
    ui::Picture t2Img;
    SCREEN(T2FameBonusDisp, bonusText, t2Img)

    void UpdateObj(const FollowerBoost& boost);
};

struct SocialMediaModal : BaseModal {
    SocialMediaModal();

    SocialMediaAvatar profileAvatar;
    ui::Text usernameText, numFollowersText, numPostsText, numTotalLikesText;
    TrendingTopicsContainer topicsContainer;
    T2FameBonusDisp t2FameBonusDisp;
    ui::List postListAdapter;
    ui::Button createPostButton{"Create Post"};
    SCREEN(SocialMediaModal, profileAvatar, usernameText, numFollowersText, numPostsText, numTotalLikesText,
           topicsContainer, t2FameBonusDisp, postListAdapter, createPostButton)

    void UpdateModal();

private:
    void EditProfile();
};
