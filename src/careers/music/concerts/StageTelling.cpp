#include "careers/music/concerts/StageTelling.h"

#include "careers/music/tours/MusicTour.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"

std::string StageTelling::FollowersAtStake(std::string_view label, double worst) {
    double followers = SocialMediaUtils::GetProfile(Life()).followers - SocialMediaData::MIN_FOLLOWERS;
    // Those that a tour under way has won come when it ends.
    for (const auto& tour : SafeGetMusicianData().tours) followers += std::max(0.0, tour->totalFollowerChange);
    const double most = Round(std::min(followers, -worst));
    return most < 1 ? "" : StatChangeFormat(label, StringRed("up to " + NumbersWithCommas(-most, "followers")));
}
