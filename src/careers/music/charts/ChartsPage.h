// The top of both charts, in which the player looks for their own songs and for some to cover.
#pragma once
#include "ui/lists/TabbedListView.h"

struct Song;

struct TopSongListObj : SelectableListObj {
    ui::Picture genreIcon, rankIcon;
    ui::Text rankTag, songNameText, descText, numPlaysText;
    ui::Toggle overlay;  // On for the player's own.
    SCREEN(TopSongListObj, genreIcon, rankIcon, rankTag, songNameText, descText, numPlaysText, overlay)

    void UpdateObj(const Song& song);
};

struct ChartsPage : ui::Screen {
    ChartsPage();

    TabbedListView topSongsListView;
    SCREEN(ChartsPage, topSongsListView)

    void Update();
};
