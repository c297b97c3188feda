// The actions of the Misc tab, some of which other areas offer too. Each topic has a folder beside this one.
// An action checks the player's age itself, so it is safe to call from anywhere.
#pragma once
#include "life/activities/CostTier.h"
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <functional>
#include <string>

namespace ui {
struct Button;
}

class MiscManager : public BnSingletonManager<MiscManager> {
public:
    using Callback = std::function<void()>;

    static constexpr int MIN_AGE_DRIVING = 16, MIN_AGE_MOVIES = 16;
    static constexpr double emigrationCost = 50'000;

    void UpdateTab() override;
    void Advance() override;
    // Another life has become the current one.
    void ResetForLife();
    // Says so when the player can't pay that much a year beside all that they have joined. `deed` completes "You do
    // not have enough money to ...".
    static bool RefuseSubscription(double cost, const std::string& deed);
    // Ends the gym membership and the donation, without a word.
    static void CancelAllSubscriptions();

    // The offer at 16, for players who haven't switched it off.
    static void DriverTestEvent();
    static void DrivingTest();

    // For adults only. It asks first, and says where to find help.
    static void DoSuicide();
    // Makes a button lead there, and hides it from minors. Call it on every refresh, and never light it.
    static void OfferEndLife(ui::Button& button);

    // travel/

    static Task<> Travel();
    static Task<> Emigrate();
    // Moves at once, and charges even somebody who can't pay.
    static void ActuallyEmigrate(const std::string& countryString, bool saveAndRefreshAfter);
    // Asks whether to move, unless the player lives in that country. After a true answer, the caller does so.
    static Task<bool> HandleEmigrateFlow(int countryToCheckID, std::string title, std::string desc);

    // identity/

    static Task<> ChangeName();
    static Task<> ChangeGender();
    static Task<> DoPlasticSurgery();

    // outings/

    static void GoClubbing();
    static Task<> WatchMovie();

    // heirlooms/

    static void ShowHeirloom();
    static void AdvanceHeirlooms();

    // hospital/

    // `callback` runs when the player leaves.
    static void VisitHospital(Callback callback = {});

    bool doneDrivingTest = false;  // This year.
    CostTier lastDoctor = CostTier::BUDGET;
};
