/*
 * Decides which stars can be invited to a song, what they charge and whether they agree.
 * CheckFeaturedArtistInvitation ties it together: it checks the fee, rolls the chance and puts a
 * refusal into rejectedMusiciansList, which GetFamousMusiciansDataList reads to leave that star
 * out next time. No money is taken here; the fee is merely checked and named.
 */
#include "careers/music/songs/Features.h"

#include "careers/music/MusicSwitches.h"
#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/labels/RecordLabel.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "life/fame/FameUtils.h"
#include "life/fame/FamousPerson.h"
#include "life/people/love/Partner.h"
#include "ui/images/MusicianImgHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr double BEST_CHANCE = 99;
constexpr int FAIR_CHANCE = 50;

// Finds the highest experience first and converts it once. The search starts at 0, so an empty map
// gives the level of no experience.
int BestLevelOf(const MusicSkillExpMap& skills) {
    double best = 0;
    for (const auto& [skill, exp] : skills) best = std::max(best, exp);
    return MusicianUtils::GetSkillLevel(best);
}

}  // namespace

namespace MusicianUtils {

std::vector<std::shared_ptr<FamousPerson>> GetFamousMusiciansDataList() {
    if (Life().IsMinor()) return {};
    auto stars = GetValues(FameUtils::GetFamousPersonByTier2(Tier2Type::MUSICIAN));
    std::erase_if(stars, [&rejected = SafeGetMusicianData().rejectedMusiciansList](const auto& star) {
        const MusicianData* career = star->GetMusicianData();
        // The test for missing musician data has to stay first, since IsInGroup is called through
        // that pointer.
        return !career || star->isDead || career->IsInGroup() || Contains(rejected, star->id) ||
               IsMusicianAndHasGroupMember(Life(), star->id) || (Life().partner && Life().partner->id == star->id);
    });
    return stars;
}

// The multiplier is added to 1, so a discount is a negative number: with -0.2, a featureCost of
// 1,000 becomes 800. Without musician data the fee is 0.
double GetArtistFee(const FamousPerson& artist) {
    const MusicianData* career = artist.GetMusicianData();
    const double share = 1 + GetRecordLabelMultiplier(RecordLabelMultiType::FEATURING_COST_DIST, 0);
    return career ? Round(career->featureCost * share, 2) : 0;
}

bool CheckArtistFee(const FamousPerson& artist) {
    const double fee = GetArtistFee(artist);
    if (MoneyChange::HasEnoughMoney(fee)) return true;
    Modals().ShowBrokeModal(fee, "feature " + artist.GetFullName(true));
    return false;
}

// Both sides add fame and best skill level. A player with 40 and 5 against a star with 50 and 10
// gets 45 / 60 * 100 = 75. The divisor is at least 1, which rules out a division by zero, and
// BEST_CHANCE keeps even the greatest player from certainty.
double GetArtistInviteSuccessRate(const FamousPerson& artist) {
    const double mine = FameUtils::GetCurrentFameLevel() + BestLevelOf(GetPlayerMusicSkillMap());
    const double theirs = artist.fame + BestLevelOf(GetPersonMusicSkillMap(artist));
    return std::clamp(mine / std::max(1.0, theirs) * 100, 0.0, BEST_CHANCE);
}

std::string GetArtistInviteSuccessRateString(const FamousPerson& artist) {
    return PercentageNumberColored(Round(GetArtistInviteSuccessRate(artist)), false, FAIR_CHANCE);
}

// Rolls anew on every call, so ask once per invitation. The roll uses the exact chance, the text
// above a rounded one.
bool IsArtistAttending(const FamousPerson& artist) { return HandleRoll(GetArtistInviteSuccessRate(artist)); }

bool CheckFeaturedArtistInvitation(MusicGenre chosenGenre, const FamousPerson& artist) {
    if (Switches().inviteAlwaysAccept) return true;
    // The fee is checked before the roll, so a player who can't pay hears no refusal and the star
    // isn't put on the rejected list.
    if (!CheckArtistFee(artist)) return false;
    if (IsArtistAttending(artist)) {
        Modals().CreateGenericGreenModal("Accepted",
                                         artist.GetFullName(true) +
                                             " has accepted your invitation to feature in your new song! You'll have "
                                             "to pay them " +
                                             MoneyDisplayNoSign(-GetArtistFee(artist)) + " after creating your song.",
                                         MusicianImgHelper::GetPath(MusicianIcon::INVITE), {}, Turn::AT_ONCE);
        return true;
    }
    SafeGetMusicianData().rejectedMusiciansList.push_back(artist.id);
    Modals().CreateGenericRedModal(
        "Declined",
        artist.GetFullName(true) +
            " has no interest in featuring in your song.\n\n<i>You may ask again next year. More fame would help!</i>",
        GetGenreData(chosenGenre).iconName, {}, Turn::AT_ONCE);
    ShowAndSave();
    return false;
}

}  // namespace MusicianUtils
