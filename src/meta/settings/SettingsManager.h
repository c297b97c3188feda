// The door to all that is no part of a life: options, help, other lives, gift codes, and the ways to the makers.
#pragma once
#include "meta/settings/StoreFront.h"
#include "util/BnSingletonManager.h"

#include <memory>
#include <vector>

class SettingsManager : public BnSingletonManager<SettingsManager> {
public:
    struct CommunityPage {
        std::string name, address;
    };

    SettingsManager();
    void OnAwake() override;

    void ShowSettingsModal();
    void HideSettingsModal();
    void ShowGameOptions();
    void ShowSaveSlotListModal();
    void ShareGame();
    void RateGame();
    // Once an account, at the end of a life in a special career.
    void AskForRatingAtDeath();

    std::shared_ptr<StoreFront> store = std::make_shared<StoreFront>();
    std::vector<CommunityPage> communityPages;  // Those that have an address.
};
