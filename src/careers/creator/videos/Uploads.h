// Making a video, alone or with another creator, and taking one down.
#pragma once
#include "ui/modal/BaseModal.h"
#include "util/Ranges.h"

// Declarations are enough here, even for DoCollab's by-value parameter; only its definition and
// its callers need the full type.
struct CollabTuber;
struct Video;

// One dialog for both kinds of video. isCollab decides whether energy is fixed or read from the
// slider and which quality formulas apply, so it has to be set before the getters are used. They
// store nothing and compute from the current inputs.
struct MakeVideoModal : BaseModal {
    ui::Input titleInput{40};
    ui::Text titlePrefix, placeholder;
    ui::Choice typeDropdown;
    ui::Text trendText;
    ui::Slider energySlider, moneySlider;
    ui::Text energyValue, moneyValue, vidQuality;
    ui::Text totalSubs, minimumBudget;  // Of a collaboration.
    ui::Button confirmBtn{"Upload"}, cancelBtn{"Cancel"};
    SCREEN(MakeVideoModal, titleInput, titlePrefix, placeholder, typeDropdown, trendText, energySlider, moneySlider,
           energyValue, moneyValue, vidQuality, totalSubs, minimumBudget, confirmBtn, cancelBtn)

    MakeVideoModal();
    // One of them is chosen at random.
    void OfferTypes(const std::vector<std::string>& types);
    void ShowChoices();

    std::string GetTitle() const;
    int GetEnergy() const;
    double GetMostMoney() const;
    double GetMoney() const;
    DoubleRange GetQuality() const;

    bool isCollab = false;
    // The bounds of the money slider's scale. The lower one stays 0 for a video of one's own and
    // is the partner's budget in a collaboration.
    double leastMoney = 0, moneyAtHand = 0;
};

struct VideoListTemplate : ui::Screen {
    ui::Picture typeIcon;
    ui::Text nameText, typeText, viewsText, likesText, dislikeText, revenueText;
    ui::Text trendingIcon{"Trending"}, collabIcon{"Collab"};
    ui::Slider hypeSlider;
    ui::Button deleteButton{"Delete"};
    SCREEN(VideoListTemplate, typeIcon, nameText, typeText, viewsText, likesText, dislikeText, revenueText,
           trendingIcon, collabIcon, hypeSlider, deleteButton)

    void UpdateObj(const Video& video);
};

namespace Uploads {

// A collaboration costs its fixed amount whatever the energy slider says.
inline constexpr int LEAST_ENERGY = 25, COLLAB_ENERGY_COST = 50;

Task<> NewVideo();
Task<> DoCollab(CollabTuber collabTuber);
Task<> DeleteVideo(std::shared_ptr<Video> video);

}  // namespace Uploads
