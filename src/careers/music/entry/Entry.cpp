/*
 * Starts and ends a music career and changes its stage name. BecomeMusician asks for the details
 * and hands InitMusician to EnterCareer, which creates the musician data that everything else here
 * reads. On the way out, ConfirmRetiring spells out the losses, Retire leaves the career once that
 * is confirmed, and LeaveMusic settles tours and the group and writes the farewell. The flows that
 * wait for an answer check afterwards that the life still has a musician, as it may have changed
 * meanwhile.
 */
#include "careers/music/entry/Entry.h"

#include "careers/music/MusicianData.h"
#include "careers/music/MusicianManager.h"
#include "careers/music/concerts/MusicPerformance.h"
#include "careers/music/entry/BecomeMusicianModal.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/Groups.h"
#include "careers/music/market/Market.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/tours/Tours.h"
#include "core/actions/Asking.h"
#include "core/actions/EventUtils.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "meta/lifepoints/LpUtils.h"
#include "progression/ProgressionUtils.h"
#include "progression/SpecialCareers.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;
using MusicianImgHelper::GetPath;

namespace {

constexpr int SKILL_PRESET_INIT_LEVEL_MIN = 2, SKILL_PRESET_INIT_LEVEL_MAX = 5;

// Looks at upcoming shows and tours alike. Those that cost nothing don't count, so free venues
// alone bring no warning about lost money.
bool HasPaidForShows(const MusicianData& musician) {
    const auto wasPaid = [](const auto& show) { return show->totalCost > 0; };
    return std::ranges::any_of(musician.GetUpcomingPerformances(), wasPaid) ||
           std::ranges::any_of(musician.tours, wasPaid);
}

// What ends with the career, and what the records pay every year.
std::string TellOfLosses(const MusicianData& musician) {
    const int songs = musician.GetReleasedSongsCount() + musician.GetUnreleasedSongsCount();
    const int albums = musician.GetAlbumsCount();
    std::vector<std::string> lost;
    if (songs > 0) lost.push_back(StringWithCount(songs, "song"));
    if (albums > 0) lost.push_back(StringWithCount(albums, "album"));
    if (musician.IsInGroup()) lost.push_back("group");
    if (musician.HasRecordLabel()) lost.push_back("record deal");
    // With nothing to lose, the question in ConfirmRetiring stays short, and the royalties aren't
    // worked out.
    if (lost.empty()) return {};
    const double royalties = CalcTotalEstimatedRevenue();
    // Royalties are passed on with a minus sign: 500 a year are shown as a change of -500. If they
    // are zero, the line is left out.
    return fmt::format(
        "\n\nYou lose your {} for good.{}", PrettyListString(lost),
        royalties == 0 ? "" : "\n" + StatChangeFormat("Royalties", MoneyDisplayFormat(-royalties, false, "/yr")));
}

bool MayPreferGenre() { return LpUtils::IsItemOn(LPItemType::MUSICIAN_PREFERRED_GENRE); }

void GiveHeadStart(MusicGenre genre) {
    // The mark belongs to the life and not to the musician data, so a second career in the same
    // life finds it set.
    Life().prodigyBoostUsed = true;
    // Draws for each of the genre's skills on its own, between the experience for level 2 and that
    // for level 5, so they usually end up uneven.
    for (const MusicSkillType skill : GetGenreData(genre).skills)
        GainSkillExp(skill, RandomRange(GetSkillExpReqForLevel(SKILL_PRESET_INIT_LEVEL_MIN),
                                        GetSkillExpReqForLevel(SKILL_PRESET_INIT_LEVEL_MAX)));
}

}  // namespace

Task<> MusicianUtils::BecomeMusician() {
    const auto modal = Modals().Open<BecomeMusicianModal>();
    // The genre is asked for only while it can still bring something: the item must be on and the
    // head start unused.
    modal->UpdateModal(RandomRange(0, SocialMediaUtils::CountProfilePics()), "", false,
                       MayPreferGenre() && !Life().prodigyBoostUsed);
    if (!co_await modal) co_return;
    // Keeps hold of the modal, so that its fields can still be read when EnterCareer runs this. If
    // the modal is dismissed, nothing has been changed yet.
    const auto begin = [modal] { InitMusician(modal->avatar.avatarID, modal->nameInput.Get(), modal->GetGenre()); };
    co_await ProgressionUtils::EnterCareer(Tier2Type::MUSICIAN, begin);
}

void MusicianUtils::InitMusician(int avatarID, std::string stageName, std::optional<MusicGenre> genre) {
    // The new record replaces whatever was there, and has to exist before the reference below is
    // taken.
    Life().musicianData = MusicianData::Create(avatarID, std::move(stageName));
    MusicianData& musician = *Life().musicianData;
    musician.startAge = Life().age;
    musician.musicianTitle = GetMusicianTypeStringFromSkills(GetPlayerMusicSkillMap(), true);

    // This and the notice below must be worked out before GiveHeadStart sets prodigyBoostUsed.
    // Otherwise a first career would lose its head start text and be told that the extra skills
    // were already used up.
    const bool hasHeadStart = genre && !Life().prodigyBoostUsed;
    const std::string preference = hasHeadStart
                                       ? "\n\nYour preferred genre is " + BoldText(GetGenreData(*genre).displayName) +
                                             " and you gained extra skills for the genre"
                                       : "";
    const std::string notice = MayPreferGenre() && Life().prodigyBoostUsed
                                   ? "\n\n" + StringRed("A preferred genre gives extra skills only once in a life.")
                                   : "";
    Modals().CreateGenericConfirmModal(
        "New Musician",
        "You've officially started your music career as " + musician.GetArtistName() + "!" + preference + notice,
        "musician", {}, Turn::PRIORITY, Colors().musicianColor);
    EventsManager::AddEvent("I am now a <b>musician</b> performing under the name " + musician.GetArtistName() + "!" +
                            notice);
    if (hasHeadStart) GiveHeadStart(*genre);
    // Comes last, when the record is filled in and the skills already hold the head start.
    MusicianManager::InitGenerate();
}

Task<> MusicianUtils::ChangeStageName() {
    const auto modal = Modals().Open<BecomeMusicianModal>();
    modal->UpdateModal(SafeGetMusicianData().avatarID, SafeGetMusicianData().stageName, true, false);
    // The life is checked again after the wait, and the musician data is fetched only then. A
    // reference taken before the wait could point to a record that is gone.
    if (!co_await modal || !IsMusician(Life())) co_return;

    MusicianData& musician = SafeGetMusicianData();
    // Confirming without a change ends here, with no message, no diary entry and no save.
    if (modal->nameInput.Get() == musician.stageName && modal->avatar.avatarID == musician.avatarID) co_return;
    musician.stageName = modal->nameInput.Get();
    musician.avatarID = modal->avatar.avatarID;
    Modals().CreateGenericConfirmModal("Name Change", "You changed your stage name to " + musician.GetArtistName(),
                                       GetPath(MusicianIcon::AUTOGRAPH));
    EventsManager::AddEvent("I changed my stage name to " + musician.GetArtistName());
    ShowAndSave();
}

Task<bool> MusicianUtils::ConfirmRetiring() {
    // No musician means nothing to give up, so the answer is yes without a question. A caller
    // can't conclude from a yes that there is a musician.
    if (!Life().musicianData) co_return true;
    const MusicianData& musician = *Life().musicianData;
    co_return co_await ConfirmGivingUp(
        "End Career",
        fmt::format("Do you want to end your musical career as {}?{}{}", musician.GetArtistName(),
                    TellOfLosses(musician),
                    HasPaidForShows(musician) ? "\n\n<i>You will lose the money spent on booking the venues!</i>" : ""),
        GetPath(MusicianIcon::MIC_DROP), "End", "Cancel");
}

Task<> MusicianUtils::Retire() {
    // Copied before leaving, because the message that names the artist comes after the career has
    // ended.
    const std::string name = SafeGetMusicianData().GetArtistName();
    // The second test is needed because ConfirmRetiring also says yes for a life without a
    // musician.
    if (!co_await ConfirmRetiring() || !IsMusician(Life())) co_return;

    SpecialCareers::Leave();
    Modals().CreateGenericConfirmModal("Ended", "You've ended your musical career as " + name,
                                       GetPath(MusicianIcon::MIC_DROP));
    ShowAndSave();
}

// Does nothing for a life without a musician. Tours that have played at least one stop are settled
// first, by walking a copy of the list, so that HandleTourResults may change the original. The
// group is left after that. The musician data is still read at the end, so it must not be cleared
// before this returns.
void MusicianUtils::LeaveMusic() {
    if (!Life().musicianData) return;
    const MusicianData& musician = *Life().musicianData;
    // What was played before a tour was put off is still to be paid.
    for (const auto& tour : std::vector(musician.tours))
        if (!tour->performedPerformances.empty()) HandleTourResults(tour, true);
    HandleGroupLeave();

    // Counted in whole years of age: started at 20 and ended at 27 gives 7.
    const int years = Life().age - musician.startAge;
    EventsManager::AddEvent("I've ended my musical career as " + musician.GetArtistName());
    EventUtils::AddToObitData(Life(),
                              fmt::format("You ended your musical career as {} after <b>{}</b> in the industry.",
                                          musician.GetArtistName(), YearsSpent(years)));
}
