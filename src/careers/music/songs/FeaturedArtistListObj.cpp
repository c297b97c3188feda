/*
 * Shows one star as a possible guest: who they are, which group they belong to, what they cost and
 * how likely they are to accept. Fee and chance come from the functions that the invitation itself
 * uses, so the row matches its terms.
 */
#include "careers/music/songs/FeaturedArtistListObj.h"

#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/labels/Labels.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Features.h"
#include "core/GameData.h"
#include "life/fame/FamousPerson.h"
#include "util/ZtUtils.h"

using namespace MusicianUtils;
using namespace ZtUtils;

void FeaturedArtistListObj::UpdateObj(const FamousPerson& artist) {
    const MusicianData* career = artist.GetMusicianData();
    // Without musician data nothing is written, and the row keeps what it showed before.
    if (!career) return;
    const MusicGenreData& genre = GetGenreData(career->mainGenre);
    // The inner lookup, in the player's generated groups, is the fallback for the one in the
    // world's famous groups.
    const auto group = GetValue(Life().famousMusicGroups, career->existingNpcGroupId,
                                GetValue(SafeGetMusicianData().generatedGroups, career->existingNpcGroupId));
    avatarObj.UpdateObj(artist, false);
    genreIcon = genre.iconName;
    nameText = career->stageName;
    groupText = group ? group->name : "Solo Artist";
    musicianTypeText = career->musicianTitle;
    genreText = "Prefers " + genre.displayName;
    fameText = NumbersWithCommas(artist.fame);
    costText = GetDiscountedPriceText(career->featureCost, GetArtistFee(artist));
    successRateText = "Success Rate: " + GetArtistInviteSuccessRateString(artist);
    skillSlidersContainer.UpdateSliders(career->mainGenre, GetPersonMusicSkillMap(artist));
}
