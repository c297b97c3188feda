// A song in the player's lists: as a draft, as a single, and as part of an album.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/market/MusicCertification.h"
#include "careers/music/market/PlatformRows.h"

#include <optional>

// "Rock · Night Oven · Solo"
std::string DescribeRecord(MusicGenre genre, const std::string& artistName, bool isGroup);

// What a single or an album has come to.
struct RecordFigures : ui::Screen {
    ui::Text numPlaysText, revenueText, soldUnitsText, certLabelText;
    ui::Picture soldUnitsIcon;
    PlatformIconsContainer platformIconsContainer;
    SCREEN(RecordFigures, numPlaysText, revenueText, soldUnitsText, certLabelText, soldUnitsIcon,
           platformIconsContainer)

    void UpdateObj(double plays, double revenue, double saleUnits, const std::optional<MusicCertification>& held);
};

// The base of every row that shows a song.
struct SongRow : SelectableListObj {
    ui::Picture icon;  // Of its genre.
    ui::Text songNameText, descText;
    ui::Slider qualitySlider, popularitySlider, songMasterSlider;
    SCREEN_FIELDS(icon, songNameText, descText, qualitySlider, popularitySlider, songMasterSlider)

protected:
    void ShowSong(const Song& song);
};

struct UnreleasedSongListObj : SongRow {
    ui::Button releaseBtn{"Release"}, deleteBtn{"Delete"};
    SCREEN(UnreleasedSongListObj, releaseBtn, deleteBtn)

    void UpdateObj(std::shared_ptr<Song> song);
};

struct ReleasedSongListObj : SongRow {
    RecordFigures figures;
    ui::Button promoteBtn{"Promote"}, practiceBtn{"Practice"}, viewPlatformsBtn{"Platforms"};
    SCREEN(ReleasedSongListObj, figures, promoteBtn, practiceBtn, viewPlatformsBtn)

    void UpdateObj(std::shared_ptr<Song> song);
};

struct AlbumSongListObj : SongRow {
    SCREEN(AlbumSongListObj)

    void UpdateObj(const Song& song);
};
