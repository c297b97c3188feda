// Somebody who plays for love, as a person would: looks for a partner in some years, goes on dates, proposes when it
// looks promising, weds, and tries for the children they want. Knows only what the screens show, and forgets things.
#pragma once
#include "player/PlayStyle.h"

#include <string>

class Romantic : public PlayStyle {
public:
    struct Wishes {
        static Wishes Draw(Player& player);

        int firstAge = 18;         // Before it, love has to come by itself.
        int attention = 100;       // In so many years of a hundred they do more than grow older.
        int leastAppearance = 0;   // Of a card that is liked.
        int yearsToCourt = 1;      // Before they think of proposing.
        int heartsToPropose = 80;  // Of a hundred.
        int children = 2;
        bool lovesOwnGender = false, goesOnAsChild = true;
    };

    explicit Romantic(Player& player) : Romantic(player, Wishes::Draw(player)) {}
    Romantic(Player& player, Wishes wishes) : PlayStyle(player), wishes(wishes) {}

    void SpendTheYear() override;

private:
    bool AnswerOwnDialog() override;
    void AnswerDialog() override;
    bool WantsToGoOnAsChild() override { return wishes.goesOnAsChild; }

    void Swipe();
    void Court();
    void PickOuting();
    void PlanWedding();
    void GrowTheFamily();
    void SeeAChild();

    // Presses a tile of the sheet in front, unless it is missing, locked or takes more energy than is left.
    bool TryTile(const std::string& label);
    void CloseAll();
    int CountChildren() const;

    Wishes wishes;
    int yearsTogether = 0;
};
