// People are painted from layers, so that every hair, outfit, face and beard fits everybody.
// The layers are the files in assets/faces/parts; the README beside them tells how they are drawn.
#pragma once

#include <string>

namespace engine {

// What one person looks like: the names of the parts, and their colours as "#RRGGBB".
// A list to choose from shows the person wearing each choice.
struct Portrait {
    std::string body = "body_soft";   // or "body_strong", or "body_child", which is drawn smaller
    std::string face = "face_smile";  // face_happy, face_bigger_smile, face_smile, face_neutral, face_unhappy
    std::string hair = "hair_0";      // to hair_17
    std::string outfit = "cloth_13";  // cloth_1 to cloth_16
    std::string facialHair = "none";  // or classic_stache, beard, beard_2, beard_3
    std::string picture;              // "baby", "boy", "girl" or "dead" instead of the parts, in the same colours
    std::string skin = "#d6a27e";
    std::string hairColor = "#47312c";  // pure white is the hair of old age: silver, and it brings wrinkles
    std::string outfitColor = "#3f9e8f";
    std::string facialHairColor = "#47312c";

    bool operator==(const Portrait&) const = default;
};

// The address of the painted portrait, for a ui::Picture. Equal portraits have equal addresses.
std::string PictureOf(const Portrait& portrait);

}  // namespace engine
