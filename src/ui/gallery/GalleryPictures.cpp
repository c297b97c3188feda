/*
 * Lists the picture keys that contain the typed text, with both sides lowered so that case doesn't
 * matter. Own keys come before emoji names, and a key found in both is listed twice.
 */
#include "ui/gallery/GalleryPictures.h"

#include "ui/Pictures.h"
#include "util/ZtUtils.h"

void GalleryPictureTile::UpdateObj(const std::string& key) {
    picture = key;
    keyText = key;
}

GalleryPictures::GalleryPictures() {
    searchInput.onEnter = [this] { ShowMatches(); };
    ShowMatches();
}

void GalleryPictures::ShowMatches() {
    const std::string wanted = ZtUtils::ToLower(searchInput.Get());
    std::vector<std::string> matches;
    for (const auto* keys : {&Pictures::OwnKeys(), &Pictures::EmojiNames()})
        for (const std::string& key : *keys)
            if (ZtUtils::Contains(ZtUtils::ToLower(key), wanted)) matches.push_back(key);
    pictures.Show<GalleryPictureTile>(matches);
}
