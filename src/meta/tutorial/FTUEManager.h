// The tutorial: shows each of its steps once to an account, one at a time, and only when nothing else is going on.
// What the steps are is FTUEDataObj.cpp's to say.
#pragma once
#include "meta/tutorial/FTUEScreenType.h"
#include "util/BnSingletonManager.h"

#include <deque>
#include <memory>
#include <optional>
#include <string>

struct FTUEScreen;

class FTUEManager : public BnSingletonManager<FTUEManager> {
public:
    FTUEManager();

    // One that was seen is shown again only if the player asks for it. `skipModalQueueCheck` lays it over any dialog.
    void ShowFTUEScreen(FTUEScreenType screenType, bool isUserInitiated = false, bool skipModalQueueCheck = false);
    bool IsFTUEShowing() const { return isShowing; }
    static bool IsFTUEShown(FTUEScreenType screenType);
    // What keeps the life from what that step tells of: "Age 16".
    static std::optional<std::string> WhyNotNow(FTUEScreenType screenType);

    // Begins the tour that belongs to this age, and goes on with any that was broken off.
    void Advance() override;
    // Another life has come on the screen, and perhaps another account.
    void ResetForLife();

    // For trying things out.
    bool disableFTUEForEditor = false, ignoreFTUEDelay = false;

private:
    struct FTUEQueueData {
        FTUEScreenType screenType;
        bool isUserInitiated, skipModalQueueCheck;
    };

    static void LoadFTUECompletion();
    static bool IsItsTurn(const FTUEQueueData& request);
    void Update();
    void Hide();
    void OnFTUEScreenCompleted();

    std::deque<FTUEQueueData> FTUEQueue;  // The first is showing, or the next to be.
    const std::shared_ptr<FTUEScreen> screen;
    bool isShowing = false;
    std::shared_ptr<void> eachFrame;
};
