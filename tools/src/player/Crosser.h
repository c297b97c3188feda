// The moves that take a life from one area into another, by the buttons that a player has for them. Between them it
// lives by the habits of the career that it is in (progression/playtest/CareerWay.h), or else works.
#pragma once
#include "player/PlayStyle.h"
#include "progression/Tier2Type.h"

#include <map>

struct CareerWay;

class Crosser : public PlayStyle {
public:
    using PlayStyle::AnswerDialogs, PlayStyle::OpenTab;
    using PlayStyle::PlayStyle;

    void SpendTheYear() override;

    // Careers. The account is given the career, and the life what that asks for. False when it was turned away.

    bool Enter(Tier2Type career);
    bool Retire();
    // A new life, after a death or else in a free slot. Without a career it is anybody's.
    void BeBorn(std::optional<Tier2Type> career = {});

    // What may befall any life

    void GoToJail();
    // The fare is given. False when it was refused.
    bool Emigrate();
    // For life points, which are given, or for looking at a poster. False when that is no longer offered.
    bool Revive(bool byPoster = false);
    void SwitchToSlot(int slot);

    // Years that are cut short after the step of that name

    static constexpr char INTERRUPTION[] = "Interruption";  // The name of the step that does it.
    // In the next year that comes so far, if it is still this life's.
    void DieAfter(const std::string& step);
    // A year begins now, and the game is killed there, once the dialogs so far are answered. Throws when what comes
    // back is neither the life as the year found it nor its death.
    void KillGameAfter(const std::string& step);

protected:
    bool AnswerOwnDialog() override;

private:
    PlayStyle& HabitsOf(const CareerWay* way);
    void UseItemOf(Tier2Type career);
    void ApplyFor(Tier2Type career);
    void OpenSlots();

    std::map<std::string, std::unique_ptr<PlayStyle>> habits;  // By style.
    const CareerWay *leaving = nullptr, *entering = nullptr;
};
