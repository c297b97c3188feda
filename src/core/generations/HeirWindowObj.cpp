/*
 * Brings the child's avatar up to date before taking the picture, which is drawn from its
 * avatarData.
 */
#include "core/generations/HeirWindowObj.h"

#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/AvatarUtils.h"
#include "life/people/children/Child.h"

void HeirWindowObj::UpdateObj(Child& child) {
    AvatarManager::UpdatePersonAvatar(child);
    face = AvatarUtils::PictureOf(*child.avatarData);
}
