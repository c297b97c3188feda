// All that the player has made, on four shelves, and the ways to make more.
#pragma once
#include "ui/lists/TabbedListView.h"

struct RecordsPage : ui::Screen {
    enum Shelf { UNRELEASED, SINGLES, COVERS, ALBUMS };

    RecordsPage();

    TabbedListView recordsListView;
    ui::Text revenueText;
    ui::Button createSongBtn{"New Song"}, createAlbumsBtn{"New Album"}, promoteAllSongsBtn{"Promote All"};
    SCREEN(RecordsPage, recordsListView, revenueText, createSongBtn, createAlbumsBtn, promoteAllSongsBtn)

    void Update();

private:
    // Also shows the one button that belongs to it.
    void ShowShelf(Shelf shelf);
};

// The end of an action that has put something on that shelf.
void ShowRecordsAndSave(RecordsPage::Shelf shelf);
