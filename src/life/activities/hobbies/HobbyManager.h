// What the player does in the Hobby tab, and what the gym and a yearly donation bring. Each topic has a source file.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

enum class HobbyType;
namespace ui {
class Screen;
}

class HobbyManager : public BnSingletonManager<HobbyManager> {
public:
    void UpdateTab() override;
    void Advance() override;

    // Activities

    // Asks for one of the three options, and does it.
    static Task<> ShowHobbyFineTuneModal(HobbyType type);
    static const std::vector<std::string>& GetHobbyTypeOptionStringList(HobbyType type);
    // Completes "I ..." and "You ...".
    static std::string GenerateActivityPastTenseString(HobbyType type, int tier);

    // Gym

    // The switch was flipped: a member is asked whether to leave, anybody else which gym to join.
    Task<> HandleGym();
    Task<> ChangeWorkout();
    static void HandleGymAdvance();

    // Charity

    Task<> HandleCharity();
    // Makes this year's donation, or ends it. It runs before the yearly bill, which leaves the donation out.
    static void HandleCharityAdvance();

    // The Community page: teams, lessons and whatever else is done with others. An area adds its rows in its OnAwake;
    // each is asked on every refresh, and gives a filled screen or null. Without any, the tab has no such page.
    std::vector<std::function<std::shared_ptr<ui::Screen>()>> communityRows;
};
