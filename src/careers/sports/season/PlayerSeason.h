// A new year for the player's teams.
#pragma once

namespace SportsUtils {

// The age is the new one already. A player who has outgrown a team or lost its coach leaves; the others get a schedule.
void PlayerSportTeamsAdvance();

}  // namespace SportsUtils
