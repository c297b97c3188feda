#include "careers/music/concerts/StageTelling.h"

#include "careers/music/concerts/Scoring.h"

namespace {

double MostToLose(double worst) { return std::min(MusicianUtils::CountFollowersToLose(), -worst); }

}  // namespace

std::string StageTelling::FollowersAtStake(double worst, std::string stake) {
    const double most = MostToLose(worst);
    if (most >= 1) stake += (stake.empty() ? "up to " : ", up to ") + NumbersWithCommas(-most, "followers");
    return stake.empty() ? "" : StatChangeFormat("If it fails", StringRed(stake));
}

std::string StageTelling::CostInFollowers(double worst) {
    const double most = MostToLose(worst);
    return most < 1 ? "" : StatChangeFormat("This costs", StringRed("up to " + NumbersWithCommas(most, "followers")));
}

std::string StageTelling::FocusWarning(bool isTour) {
    return fmt::format("More focus than {}. Without it, a show {}.",
                       CalcTotalUpcomingPerfFocus() > 0 ? "your other shows leave" : "you have in a year",
                       isTour || !SafeGetMusicianData().tours.empty() ? "may fail" : "fails");
}
