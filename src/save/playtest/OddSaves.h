// Saves that are well formed but say what no game would: one field at a time is changed, loaded and lived with.
#pragma once
#include <string>
#include <vector>

class Player;

class OddSaves {
public:
    // Of the life and the account that are in play. Throws when those have a flaw as they are.
    explicit OddSaves(Player& player);

    // Fields that stand many times, as in each of the friends, are changed in the first that has them.
    size_t Count() const { return changes.size(); }
    std::string Describe(size_t index) const;
    // Restarts on that save without a backup, opens every tab, lives a year and opens them again. Errors may be
    // reported, and are dropped. What must not happen is that the program ends.
    void Try(size_t index);

private:
    struct Change {
        bool isInAccount;
        std::string path;
        size_t start, length;
        std::string value;
    };
    struct Finder;

    Player& player;
    int slotID;
    std::string life, account;
    std::vector<Change> changes;
};
