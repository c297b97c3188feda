// Who a channel can work with this year: other creators, and sponsors.
#pragma once
#include "careers/creator/TuberData.h"
#include "ui/lists/BaseListObj.h"
#include "util/Task.h"

struct CollabTuber {
    // Somebody with 90 subscribers more than the player never does.
    bool AcceptCollab(double playerSubs) const;

    std::string name, channelType;
    double subscribers = 0;
    int numVideos = 0;
    double budget = 0;  // The least that the player must put in.
    bool isPopular = false;
};

struct CollabListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, subscribersText, videosText, channelTypeText, budgetText;
    SCREEN(CollabListObj, icon, nameText, subscribersText, videosText, channelTypeText, budgetText)

    void UpdateObj(const CollabTuber& tuber);
};

struct ChannelSponsorListObj : SelectableListObj {
    ui::Picture icon, owcIcon{"otherworldly"};
    ui::Text nameText, priceText, wantsText;
    ui::Slider stars;
    SCREEN(ChannelSponsorListObj, icon, owcIcon, nameText, priceText, wantsText, stars)

    void UpdateObj(const Sponsor& sponsor);
};

namespace Offers {

inline constexpr int SPONSOR_ENERGY_COST = 20, LEAST_SUBSCRIBERS_TO_COLLAB = 1000;

// Each begins with two from the very top.
std::vector<std::shared_ptr<CollabTuber>> GenerateCollabList(const TuberData& tuber);
std::vector<std::shared_ptr<Sponsor>> GenerateSponsorList(Channel& channel);

// Who answers is a stranger from the internet, and met from 18 on.
Task<> ShowCollabList();
Task<> ShowSponsorList();

}  // namespace Offers
