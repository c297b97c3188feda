// The platforms on screen: one to choose, what one has brought in, and a record's platforms as small pictures.
#pragma once
#include "careers/music/market/MusicPlatform.h"
#include "ui/lists/BaseListData.h"
#include "ui/lists/BaseListObj.h"

struct Album;
struct Song;

struct MusicPlatformListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText, royaltyRateLabel, royaltyRateText, potentialPlaysText;
    ui::Slider royaltyRateSlider, playsSlider;  // Against the best of this year.
    SCREEN(MusicPlatformListObj, icon, nameText, descText, royaltyRateLabel, royaltyRateText, potentialPlaysText,
           royaltyRateSlider, playsSlider)

    void UpdateObj(const MusicPlatformStaticData& platformData);
};

// A song or an album on one platform.
struct MusicSongPlatformData {
    MusicPlatform platform;
    double numPlaysOrSold = 0, revenue = 0;
};

struct ViewPlatformListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, descText, playsText, royaltyText;
    SCREEN(ViewPlatformListObj, icon, nameText, descText, playsText, royaltyText)

    void UpdateObj(const MusicSongPlatformData& data);
};

struct PlatformIconObj : ui::Screen {
    ui::Picture icon;
    ui::Text nameText;
    SCREEN(PlatformIconObj, icon, nameText)

    void UpdateObj(MusicPlatform platform);
};

struct PlatformIconsContainer : ui::Screen {
    ui::List platformIcons;
    SCREEN(PlatformIconsContainer, platformIcons)

    void UpdateIcons(const PlatformPlaysMap& platformPlaysMap, bool hasCD);
};

namespace MusicianUtils {

// As many as the record label allows.
int GetMaxPlatforms();
// "Choose 2 Platforms", and how to get more.
std::string GetChoosePlatformsText();
ListItems GetPlatformRows(bool withCD);
std::vector<MusicPlatform> PlatformsOf(const ListItems& rows);

void ShowPlatformBreakdown(const Song& song);
void ShowPlatformBreakdown(const Album& album);

}  // namespace MusicianUtils
