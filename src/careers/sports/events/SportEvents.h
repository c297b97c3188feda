// The life events of somebody who plays for a team.
#pragma once

struct ZtEvent;

namespace SportsUtils {

// Only for an athlete: a coach has no place in the line-up to win or lose.
bool CanHaveSportEvent();
// Tells it of one of the player's teams, and carries out the answer.
void HandleSportEvent(const ZtEvent& event);

}  // namespace SportsUtils
