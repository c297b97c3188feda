// The page of the gallery with every picture, on a dark tile and in a lit window, and the key that names it.
#pragma once
#include "engine/Screen.h"

struct GalleryPictureTile : ui::Screen {
    ui::Picture picture;
    ui::Text keyText;
    SCREEN(GalleryPictureTile, picture, keyText)

    void UpdateObj(const std::string& key);
};

struct GalleryPictures : ui::Screen {
    GalleryPictures();

    ui::Input searchInput;
    ui::List pictures;
    SCREEN(GalleryPictures, searchInput, pictures)

private:
    void ShowMatches();
};
