/*
 * Fills the row of one award, using the name helpers of Awards.h, so a trophy is called the same
 * here as at its ceremony.
 */
#include "careers/music/awards/AwardsListObj.h"

#include "careers/music/awards/Awards.h"
#include "ui/images/MusicianImgHelper.h"

void AwardsListObj::UpdateObj(const MusicAward& award) {
    awardIcon = MusicianImgHelper::GetPath(MusicianIcon::MUSICAL_AWARD);
    awardTitleText = MusicianUtils::GetAwardName(award.awardCategory);
    ceremonyNameText = MusicianUtils::GetAwardCeremonyName(award.ceremonyNum);
    winnerDescText = "<b>" + award.winnerName + "</b> by " + award.winnerDesc;
}
