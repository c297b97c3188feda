// What the flows and screens of concerts, gigs, tours and groups all reach for. For their source files alone.
#pragma once
#include "careers/music/MusicianData.h"
#include "core/actions/Asking.h"
#include "core/texts/Figures.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"

namespace StageTelling {

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

inline std::string IconOf(MusicianIcon icon) { return MusicianImgHelper::GetPath(icon); }

// The line "Social Media Followers: +1,200".
inline std::string FollowersLine(double change) { return ChangeLine("Social Media Followers", change); }

// The line "If it fails: up to -3,012 followers", after what else is at stake.
std::string FollowersAtStake(double worst, std::string stake = {});
// The line "This costs: up to 3,012 followers".
std::string CostInFollowers(double worst);
// For a plan that takes more focus than next year has left. Only the stops of a tour can do with less.
std::string FocusWarning(bool isTour = false);
// For performers whom nobody knows. They sell as many tickets at any price.
inline constexpr char NO_FAME_WARNING[] = "Without fame, a low price fills no more seats";

// "85%", green from even odds.
inline std::string ChanceText(double pct) { return PercentageNumberColored(Round(pct), false, 50); }

}  // namespace StageTelling
