#include "engine/Portrait.h"

namespace engine {

std::string PictureOf(const Portrait& portrait) {
    std::string address = "image://portrait";
    for (const std::string& part :
         {portrait.body, portrait.face, portrait.hair, portrait.outfit, portrait.facialHair, portrait.picture})
        address += "/" + part;
    for (const std::string& color : {portrait.skin, portrait.hairColor, portrait.outfitColor, portrait.facialHairColor})
        address += "/" + color.substr(color.starts_with('#') ? 1 : 0);
    return address;
}

}  // namespace engine
