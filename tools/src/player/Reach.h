// How much of the game a series of lives has met, to show what no style plays.
#pragma once
#include "engine/Screen.h"

#include <map>
#include <memory>
#include <set>
#include <string>

class Player;
struct LifeReport;

class Reach {
public:
    // Watches for as long as it exists.
    explicit Reach(Player& player);
    ~Reach();

    void Note(const LifeReport& report);
    std::string ListWhatWasMissed() const;

private:
    void NoteScreensIn(ui::Field& field);
    void NoteWhatPasses();
    std::string ListScreens() const;
    std::string ListAchievements() const;

    // Counted apart from the account, to which the styles give whatever opens their careers.
    struct Progress {
        double now = 0, most = 0, least = 0;
    };

    Player& player;
    ui::Action earlierOnRest;
    std::set<std::string, std::less<>> opened;
    std::map<std::string, Progress> goals;
    std::shared_ptr<void> eachFrame;
};
