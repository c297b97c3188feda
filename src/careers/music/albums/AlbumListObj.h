// An album in the player's list.
#pragma once
#include "careers/music/songs/SongRows.h"

// Lays out an album's row, with its certification icon, figures, sliders and three buttons, which
// stay without content or action until UpdateObj is given an album.
struct AlbumListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText;
    RecordFigures figures;
    ui::Slider qualitySlider, popularitySlider;
    ui::Button promoteBtn{"Tour"}, viewSongsBtn{"Songs"}, viewPlatformsBtn{"Platforms"};
    SCREEN(AlbumListObj, icon, nameText, descText, figures, qualitySlider, popularitySlider, promoteBtn, viewSongsBtn,
           viewPlatformsBtn)

    void UpdateObj(std::shared_ptr<Album> album);
};
