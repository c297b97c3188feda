#include "careers/music/concerts/StageTelling.h"

#include "careers/music/concerts/Scoring.h"

std::string StageTelling::FollowersAtStake(std::string_view label, double worst, std::string stake) {
    const double most = std::min(MusicianUtils::CountFollowersToLose(), -worst);
    if (most >= 1) stake += (stake.empty() ? "up to " : ", up to ") + NumbersWithCommas(-most, "followers");
    return stake.empty() ? "" : StatChangeFormat(label, StringRed(stake));
}
