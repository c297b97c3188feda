// Pictures of every tab, page and dialog that a player meets, on a small phone: each at its emptiest and its fullest.
// Between two pictures nothing is drawn, so lives stay quick. `tools/sheets` lays the pictures side by side.
#pragma once
#include <filesystem>
#include <map>
#include <set>
#include <string>

class Player;

class Photographer {
public:
    static constexpr int WIDTH = 360, HEIGHT = 640;

    // Goes on with what the folder holds, and looks whenever the game comes to rest.
    Photographer(Player& player, std::filesystem::path folder);
    ~Photographer();

    // Pictures what is in front, if it is new, or much emptier or fuller than it has been.
    void Look();
    // Pictures it in any case.
    void Shot(const std::string& file);

private:
    std::filesystem::path FileOf(const std::string& view, int weight) const;

    Player& player;
    std::filesystem::path folder;
    std::map<std::string, std::set<int>> weights;  // Of each view's pictures.
};
