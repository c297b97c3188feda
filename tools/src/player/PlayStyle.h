// How somebody plays one life. The base only grows older, and answers at random.
#pragma once
#include <memory>
#include <string_view>

class Player;

class PlayStyle {
public:
    explicit PlayStyle(Player& player) : player(player) {}
    virtual ~PlayStyle() = default;

    // What is done between two birthdays. It leaves no dialog open but that of a death.
    virtual void SpendTheYear() {}
    void GrowOlder();
    // Until somebody is alive again: the same character, an heir or a newborn.
    void GoOnAfterDeath();

protected:
    // One press in the dialog in front.
    virtual void AnswerDialog();
    virtual bool WantsToGoOnAsChild() { return false; }
    // Until no dialog is left, or that of a death or one of the `wanted` look is in front.
    void AnswerDialogs(std::string_view wanted = {});
    bool Sees(std::string_view look) const;

    Player& player;

private:
    void GoOnAsChild();
};

// "random", "love", "fickle" or "idle".
std::unique_ptr<PlayStyle> MakePlayStyle(std::string_view name, Player& player);
