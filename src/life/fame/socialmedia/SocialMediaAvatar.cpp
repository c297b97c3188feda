#include "life/fame/socialmedia/SocialMediaAvatar.h"

#include "life/fame/socialmedia/SocialMediaUtils.h"

void SocialMediaAvatar::SetAvatar(int ID) {
    avatarID = ID;
    icon = SocialMediaUtils::GetProfilePic(ID);
}

void SocialMediaAvatarObj::UpdateObj(const SocialMediaAvatarData& data) {
    icon = SocialMediaUtils::GetProfilePic(data.avatarId);
    selectBtn = "Picture " + std::to_string(data.avatarId + 1);
}
