// A concert is planned and paid for in one year, and played at the next birthday.
#pragma once
#include "careers/music/concerts/MusicPerformance.h"
#include "util/Task.h"

namespace MusicianUtils {

// Planning.cpp

// A concert or a tour.
void ShowSelectPlanModal();
// A gig or busking.
void HandlePerformNow();
Task<> PlanPerformance();
// Asks first. True when it is off.
Task<bool> ShowPerformanceCancelWarningModal(std::shared_ptr<MusicPerformance> show);

// ShowTime.cpp

// The year's step: one after the other, each is played or cancelled.
void HandleUpcomingPerformances();
// Of concerts and tours, while the player is in jail.
void TellOfPostponement();
// Plays a concert or a gig, and pays for it.
void HandlePerformanceResults(MusicPerformance& show);
// Lets the crowd's verdict change the player's happiness, and gives "I had a decent performance at ...".
std::string TakeTheVerdict(const MusicPerformance& show);
// The venue, and a full house. Also for a stop of a tour.
void CountForAchievements(const MusicPerformance& show);
// " with my 2 guests", or nothing.
std::string GetGuestPhrase(const MusicPerformance& show);

}  // namespace MusicianUtils
