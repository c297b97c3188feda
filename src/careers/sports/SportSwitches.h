// For developers: each takes chance, or a rule, out of one step. All are off in play. In tools/playtest: `switch`.
#pragma once

struct SportSwitches {
    bool alwaysPassTryouts = false, skipTeamAgeCheck = false;
    // Requests to the coach.
    bool skipCoachReq = false, alwaysSuccessBecome = false, forcePositionChange = false;
    bool alwaysSuccessMemberChange = false;
    // They bend the final score.
    bool winAllMatch = false, loseAllMatch = false, tieAllMatch = false;
    bool fastSkip = false;      // Beside one of the first two, a match is over at once.
    bool shortMatches = false;  // One round.
    // The next schedule, and the year that waits for it.
    bool oneMatchGen = false, skipMatchGeneration = false, skipMatchCheck = false;
    // Qualifying: without the wins, after every league match, and without waiting for the next year.
    bool alwaysMeetBigMatchRequirements = false, alwaysHaveBigMatch = false, instantActivateBigMatch = false;
    bool alwaysPromoDemoKick = false;  // In a team's events.
};

namespace SportsUtils {

SportSwitches& Switches();

}  // namespace SportsUtils
