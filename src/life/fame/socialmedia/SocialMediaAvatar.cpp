/*
 * Shows a profile's picture by its id and lets the player choose another from a grid of them all.
 * A choice comes back through SetAvatar, so the id and the picture change together.
 */
#include "life/fame/socialmedia/SocialMediaAvatar.h"

#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"

void SocialMediaAvatar::SetAvatar(int ID) {
    avatarID = ID;
    icon = SocialMediaUtils::GetProfilePic(ID);
}

void SocialMediaAvatar::Choose(std::string title, const std::shared_ptr<ui::Screen>& owner) {
    std::vector<SocialMediaAvatarData> pictures;
    for (int id = 0; id < SocialMediaUtils::CountProfilePics(); id++) pictures.push_back({id});
    // The callback uses a bare `this`, and holding the owner keeps that valid while the grid is
    // open.
    const auto take = [this, owner](auto picked) { SetAvatar(picked->avatarId); };
    ModalManager::instance->CreateGridListModal({.titleText = std::move(title),
                                                 .gridDataList = ListOf<SocialMediaAvatarObj>(pictures),
                                                 .OnItemSelected = OnPick<SocialMediaAvatarData>(take)});
}

void SocialMediaAvatarObj::UpdateObj(const SocialMediaAvatarData& data) {
    icon = SocialMediaUtils::GetProfilePic(data.avatarId);
    // Ids begin at 0 and labels at 1, so id 0 reads "Picture 1".
    selectBtn = "Picture " + std::to_string(data.avatarId + 1);
}
