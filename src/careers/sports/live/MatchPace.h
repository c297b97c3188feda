// How long the screen of a match dwells on what has just happened. Nothing here changes what happens.
#pragma once
#include <string>

// Slow enough to read every play; in a rush that stops for what matters; and without any stop.
enum class MatchSpeed { SLOW, FAST, MAX };

// What the last step of a match has brought.
struct MatchMoment {
    enum Kind { PLAY, SHOT_COMING, SCORED, NO_SCORE };

    Kind kind = PLAY;
    bool isOurs = false;   // The shot,
    bool isRare = false;   // and whether it is one to stop for: in soccer, or the player's own.
    bool isTense = false;  // The match is nearly over, and one shot could turn it.
};

namespace MatchPace {

// As it was left in the last match.
inline MatchSpeed speed = MatchSpeed::FAST;

// In seconds. 0 is until the next frame.
double WaitAfter(const MatchMoment& moment);
double SecondsToHear(const std::string& text);
int StepsAFrame();
const char* SpeedName();
void ChooseNextSpeed();

}  // namespace MatchPace
