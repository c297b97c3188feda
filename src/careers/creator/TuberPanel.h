// The Career tab of a video creator: the channel, all of its videos, and the top ten.
#pragma once
#include "careers/creator/videos/Uploads.h"
#include "ui/tabs/GenericTabPanel.h"

// The update functions fill these fields, while the constructor sets the click handlers and the
// fixed texts.
struct TuberPanel : GenericTabPanel {
    ui::Picture channelIcon;
    ui::Text channelNameText, subscribersText, growthText, videosText, channelTypeText, currTrendingText;
    ui::Text sponsorNameText, sponsorRevText, algoRiggerIcon;
    ui::Slider energySlider;
    ui::Button newVideoBtn{"New Video"}, collabBtn{"Collab"}, sponsorBtn{"Sponsor"}, actionBtn{"Actions"};
    ui::Button helpButton{"Help"};
    // Hidden while the channel has no best video. Its delete button is off, so deleting is done
    // from the rows of the Videos tab.
    VideoListTemplate topVideo;
    ui::Text totalAdRevText;
    ui::List videosContainer, rankObjList;
    SCREEN(TuberPanel, channelIcon, channelNameText, subscribersText, growthText, videosText, channelTypeText,
           currTrendingText, sponsorNameText, sponsorRevText, algoRiggerIcon, energySlider, newVideoBtn, collabBtn,
           sponsorBtn, actionBtn, helpButton, topVideo, totalAdRevText, videosContainer, rankObjList)

    TuberPanel();

private:
    // Run through the tabs set up in the constructor. Each returns at once without a life or a
    // channel.
    void UpdateChannel();
    void UpdateVideos();
    void HandleTopTuberDisplay();
};
