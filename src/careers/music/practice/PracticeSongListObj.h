// A song or a cover with all that matters for playing it, and the dialogs that ask for one.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/ActionButtons.h"
#include "ui/widgets/Tags.h"
#include "util/Task.h"

struct Song;

struct PracticeSongListObj : SelectableListObj {
    ui::Picture genreIcon;
    ui::Text songNameText, genreText, artistNameText;
    TagHelper groupTag;
    ui::Slider qualitySlider, songMasterSlider, popularitySlider;
    SCREEN(PracticeSongListObj, genreIcon, songNameText, genreText, artistNameText, groupTag, qualitySlider,
           songMasterSlider, popularitySlider)

    void UpdateObj(const Song& song);
};

// First own songs or covers, then one of those. Where there is only one kind, the first question is left out.
struct SongChoice {
    // Null for none.
    Task<std::shared_ptr<Song>> Ask() const;

    std::string title, emptyText;
    ActionButtonWithDescData ownBtn, coverBtn;
    std::vector<std::shared_ptr<Song>> songs, covers;
};
