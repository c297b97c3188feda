// A last look at a post, whose words can still be changed.
#pragma once
#include "life/fame/socialmedia/SocialMediaAvatar.h"
#include "ui/modal/BaseModal.h"

struct SocialMediaPost;

struct SocialMediaPostModal : BaseModal {
    SocialMediaAvatar avatar;
    ui::Text usernameText, tagsList, socialEnergyText, errorText{"A post needs a few words."};
    ui::Input titleInput;
    ui::Button postBtn{"Post"}, cancelBtn{"Cancel"};
    SCREEN(SocialMediaPostModal, avatar, usernameText, tagsList, socialEnergyText, errorText, titleInput, postBtn,
           cancelBtn)

    void InitModal(std::shared_ptr<SocialMediaPost> smp, ui::Action onPostAction);
};
