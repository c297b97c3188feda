/*
 * Constructs an avatar either from a fixed picture or from separate parts.
 */
#include "life/character/avatar/AvatarData.h"

AvatarData::AvatarData(std::string staticAvatarPath) : staticAvatarPath(std::move(staticAvatarPath)) {}

// Facial hair starts in the hair's colour. The empty path makes IsLayered true, which an absent
// one would not.
AvatarData::AvatarData(std::string bodyType, std::string faceType, int hairID, int outfitID, Color hairColor,
                       Color outfitColor, std::string facialHairID)
    : bodyType(std::move(bodyType)),
      faceType(std::move(faceType)),
      facialHairID(std::move(facialHairID)),
      hairID(hairID),
      outfitID(outfitID),
      hairColor(hairColor),
      outfitColor(outfitColor),
      facialHairColor(hairColor),
      staticAvatarPath("") {}
