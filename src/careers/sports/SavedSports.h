// Every saved record of sport, for save/SavedRecords.h. One that is held by a pointer to its base is named there too.
#pragma once
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/modifiers/SportModifier.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/Qualification.h"
