// The tab of achievements: its head with the filters, and under it a row for each goal.
#pragma once
#include "engine/Screen.h"
#include "progression/Tier2Type.h"

#include <map>

struct AchievementDispData {
    std::string ID;
    bool opensCareer = false;  // Shows its last tier, which a locked career asks for.
};

struct AchievementListObj : ui::Screen {
    ui::Picture icon;
    ui::Text titleText, descText, progressText;
    ui::Slider progressBar, stars;
    ui::Picture completeCG{"check"}, checkmarkCG{"check"};  // There when the tier shown is reached, and when all are.
    ui::Button leftBtn{"Earlier tier"}, rightBtn{"Next tier"}, claimBtn{"Claim"};
    SCREEN(AchievementListObj, icon, titleText, descText, progressText, progressBar, stars, completeCG, checkmarkCG,
           leftBtn, rightBtn, claimBtn)

    void UpdateObj(const AchievementDispData& data);
};

// The first row of the list, so that it scrolls away on a short phone.
struct AchievementProgressBanner : ui::Screen {
    ui::Text completedText, lpText;
    ui::Button helpButton{"Help"};
    ui::Choice filterButtons;
    ui::Button bannerBtn;  // "Become Hero"
    ui::Picture bannerIcon;
    ui::Text placeHolderText;  // What a locked career still asks for.
    SCREEN(AchievementProgressBanner, completedText, lpText, helpButton, filterButtons, bannerBtn, bannerIcon,
           placeHolderText)
};

struct AchievementPanel : ui::Screen {
    ui::List achievementList;
    SCREEN(AchievementPanel, achievementList)

    AchievementPanel();
    void UpdateTab();
    void HandleFilterClick(int position);
    void ScrollToAchievement(const std::string& key);
    // To the first goal that can be claimed, also when the filter hides it.
    void ShowClaimable();

    const std::shared_ptr<AchievementProgressBanner> banner = std::make_shared<AchievementProgressBanner>();
    std::vector<std::string> shownKeys;

private:
    void UpdateFilterButtons();
    void UpdateBannerAndCounts(Tier2Type filter);

    // The same record for the same goal, so that the list keeps its row.
    std::map<std::pair<std::string, bool>, std::shared_ptr<AchievementDispData>> records;
};
