/*
 * Keeps the rules for the current life's profile: its name and picture, its followers and what
 * boosts them. Access goes through GetProfile, which creates a missing profile, so callers needn't
 * test for one. A change of followers passes through PlayerFollowerChange, which also brings the
 * achievements and the fame card up to date. The boost comes from a table of careers, each of
 * which knows how to find its own record.
 */
#include "life/fame/socialmedia/SocialMediaUtils.h"

#include "careers/music/MusicianData.h"
#include "core/GameData.h"
#include "life/fame/FameManager.h"
#include "life/fame/FameUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/images/SocialMediaImgHelper.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;
using ImgHelpers::SocialMediaImgHelper::pfpIcons;

namespace {

// The careers that bring followers. By how much is for their record to say.
struct BoostingCareer {
    Tier2Type career;
    const char *name, *iconName;
    // Gives null when the life has no such record, and GetFollowerBoost then skips the row.
    const T2Data* (*recordOf)(const GameData&);
};
constexpr BoostingCareer BOOSTING_CAREERS[] = {
    {Tier2Type::MUSICIAN, "Musician", "musician",
     [](const GameData& life) -> const T2Data* { return life.musicianData.get(); }},
};

}  // namespace

namespace SocialMediaUtils {

SocialMediaData& GetProfile(GameData& gd) {
    if (!gd.socialMediaData) gd.socialMediaData = SocialMediaData::Create();
    return *gd.socialMediaData;
}

std::string GetRandomUsername() {
    const std::string first = ReplaceStrings("%sm_username_first%");
    return first + ToTitleCase(ReplaceStrings("%sm_username_second%"));
}

int GetRandomProfilePic() { return RandomRange(0, CountProfilePics()); }
int CountProfilePics() { return int(std::size(pfpIcons)); }

std::string GetProfilePic(int profilePicID) {
    return pfpIcons[profilePicID >= 0 && profilePicID < CountProfilePics() ? profilePicID : 0];
}

std::string GetDispUsername() { return "@" + GetProfile(Life()).username; }

double GetTotalPostLikes() {
    double likes = 0;
    for (const auto& post : GetProfile(Life()).posts) likes += post->likes;
    // Rounded once, after adding: two posts with 0.4 likes each make 1, where rounding each post
    // would give 0.
    return Round(likes);
}

void PlayerFollowerChange(double followerChange) {
    // A NaN added to a count makes each later sum NaN too, so it is refused before anything
    // changes.
    if (std::isnan(followerChange)) throw std::invalid_argument("A change of followers must be a number.");
    // Runs before the gain is added to the profile, which is why the gain is passed along. A loss
    // skips it.
    if (followerChange > 0) FameUtils::CheckFameLevelUp(followerChange);
    SocialMediaData& profile = GetProfile(Life());
    profile.ChangeFollowers(followerChange);
    AchievementManager::UpdateAchievement(AchievementUtils::SOCIAL_MEDIA_FOLLOWERS, profile.followers, false);
    AchievementManager::UpdateAchievement(AchievementUtils::HIGH_FAME_LEVEL, FameUtils::GetCurrentFameLevel(), false);
    FameManager::instance->UpdateFameCard();
}

std::optional<FollowerBoost> GetFollowerBoost(const GameData& gd) {
    // Having a record isn't enough: it must also belong to the current career, so one left over
    // from an earlier career gives no boost.
    for (const BoostingCareer& row : BOOSTING_CAREERS)
        if (const T2Data* record = row.recordOf(gd); record && gd.currentTier2 == row.career)
            return FollowerBoost{row.name, row.iconName, record->GetFameMult(gd)};
    return {};
}

double GetT2FollowerGainMultiplier(const GameData& gd) {
    // Without a boost the default FollowerBoost steps in, whose multiplier of 1 leaves a gain as
    // it is.
    return GetFollowerBoost(gd).value_or(FollowerBoost()).multiplier;
}

void HandleSocialMediaAdvance() { GetProfile(Life()).GenerateTrendingTopics(); }

}  // namespace SocialMediaUtils
