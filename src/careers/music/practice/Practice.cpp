/*
 * Runs a practice from the request to its results. PracticeSong settles who comes along,
 * HandlePracticeSong opens the dialog and packs the answer into a Session, and Practise works out
 * the gains, takes the money and tells the story. Focus and money are checked before Practise,
 * which is where mastery, money and skills change. Mastery depends on how much of the needed level
 * the best of the company reach, while skills are trained even by a song that is too hard.
 */
#include "careers/music/practice/Practice.h"

#include "careers/music/Focus.h"
#include "careers/music/MusicianData.h"
#include "careers/music/charts/CoverSong.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/practice/Bandmates.h"
#include "careers/music/practice/PracticeSongModal.h"
#include "careers/music/skills/SkillGains.h"
#include "careers/music/skills/SkillLevels.h"
#include "careers/music/songs/Song.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "ui/Theme.h"
#include "ui/images/MusicianImgHelper.h"

using namespace MusicianUtils;
using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int PRACTICE_MIN_FOCUS = 10;
constexpr double BONUS_PER_CLOSENESS = 0.005;
// A song is too hard for who has no more than this share of the level that it takes.
constexpr double TOO_HARD_RATIO = 0.25;
// Each 25 focus adds 1 to the multiplier, which has a floor of 2. So 10 and 50 focus give the same
// mastery, and 75 gives half as much again before the cap.
constexpr double MASTERY_BASE_GAIN = 25, ORDINARY_STUDIO = 5, FOCUS_PER_MULT = 25, LEAST_FOCUS_MULT = 2;

constexpr char ADVICE[] = "One skilled bandmate helps the most";
constexpr char TOO_HARD[] = "failed to make any progress with the song due to its difficulty...";

struct Session {
    std::shared_ptr<Song> song;
    Bandmates mates;
    MusicStudioType studio;
    int focus = 0;
};

// Of the level that it takes, with the best of all who come. Nothing for a song that takes none.
double ShareOfLevel(const Song& song, const Bandmates& mates) {
    const double needed = CalcSongGenreProficiencyLevel(song);
    // The test for zero also guards the division. The combined map takes the higher experience for
    // each skill, so one strong bandmate can carry the rest.
    return needed <= 0 ? 0
                       : CalcMusicianGenreProficiency(song.genre, GetCombinedSkillMap(mates.members, true)) / needed;
}

// Nothing for a song that is too hard.
std::optional<double> CalcMasteryGain(const Session& session) {
    if (IsTooHard(*session.song, session.mates)) return {};
    const double ratio = ShareOfLevel(*session.song, session.mates);
    const double studioMult = GetStudioThisYear(session.studio).multiplier / ORDINARY_STUDIO;
    const double focusMult = std::max(LEAST_FOCUS_MULT, session.focus / FOCUS_PER_MULT);
    // The cap comes before the split, so a larger company shares one capped gain. With 75 focus, a
    // studio multiplier of 10, a ratio of 0.5 and two sharing, 3 * 2 * 0.5 * 25 = 75 is halved to
    // 37.5.
    return std::min<double>(Song::SONG_MASTERY_MAX, focusMult * studioMult * ratio * MASTERY_BASE_GAIN) /
           session.mates.CountSharing();
}

void Practise(const Session& session, double cost) {
    const auto& [song, mates, studio, focus] = session;
    const std::optional<double> mastery = CalcMasteryGain(session);
    // Kept so that the story can tell how far mastery really moved, not the calculated gain.
    const double masteryBefore = song->mastery;
    song->ChangeMastery(mastery.value_or(0));
    if (const auto cover = std::dynamic_pointer_cast<CoverSong>(song); cover && mastery) cover->isPractised = true;
    const std::string closenessText = mastery ? mates.GrowCloser() : "";
    const double bonus = mastery ? mates.GetClosenessBonus(BONUS_PER_CLOSENESS) : 1;
    const double skillGain = bonus * CalcSkillGainFromPractice(focus, studio) / mates.CountSharing();
    // Built once for both the dialog and the diary, so UseFocusAndGetChangeString runs once. It
    // must also precede the learning, since GetGenreSkillGainString leaves out skills at the top
    // level and would drop one that gets there today.
    const std::string figures =
        fmt::format("\n{}{}{}{}", mates ? "Skills improved for group members!\n" : "",
                    AppendNewLineIfNotEmpty(GetGenreSkillGainString(song->genre, skillGain)),
                    UseFocusAndGetChangeString(focus) + "\n" + MoneyChangeFormat(-cost), closenessText);
    MoneyChange::ChangeMoney(-cost);

    // The diary gets the same words in the first person, but the song's name as it is.
    const auto story = [&](const std::string& who, const char* Whose, const char* whose) {
        const std::string outcome =
            mastery && masteryBefore >= Song::SONG_MASTERY_MAX ? fmt::format(" {} know it by heart already.", who)
            : mastery
                ? fmt::format(" {} {}song mastery has improved by <b>{}</b>!{}", Whose, session.mates ? "group's " : "",
                              PercentageNumberColored(session.song->mastery - masteryBefore, false),
                              Bandmates::TellOfBonus(bonus, "practice", whose))
                : "\n\n" + StringRed(who + " " + TOO_HARD);
        return fmt::format("{} rented out the {} {} and practiced {} for a while.{}", who,
                           GetStudioData(session.studio).GetDisplayStudioName(), session.mates.Describe(),
                           session.song->GetDisplaySongName(), outcome);
    };
    const char* advice =
        mastery ? "" : "\n\n<i>Improve the <b>musical skills</b> for the song <b>genre</b> to practice effectively</i>";
    const ThemeDataClass& theme = Colors();
    Modals().CreateGenericConfirmModal("Practice", story("You", "Your", "your") + advice + figures,
                                       GetGenreData(song->genre).iconName, {}, Turn::PRIORITY,
                                       mastery ? theme.posGreenColor : theme.negRedColor);
    EventsManager::AddEvent(story("I", "My", "my") + figures);
    // Comes after the dialog and the diary entry, so that news of a new level follows the practice
    // that brought it.
    for (const MusicSkillType skill : GetGenreData(song->genre).skills) mates.LearnWithPlayer(skill, skillGain);
}

Task<> HandlePracticeSong(std::shared_ptr<Song> song, Bandmates mates) {
    const auto modal = Modals().Open<PracticeSongModal>(Turn::AT_ONCE);
    modal->titleText = mates ? "Group Practice" : "Solo Practice";
    modal->UpdateModal(song, mates, PRACTICE_MIN_FOCUS);
    // The career is checked after the wait, since the life may have changed while the dialog was
    // open. Confirming takes a song, so selectedSongData is set from here on.
    if (!co_await modal || !IsMusician(Life())) co_return;

    const Session session = {modal->selectedSongData, mates, modal->studioListObj.GetStudio(),
                             ToInt(modal->focusSlider.Get())};
    const double cost = GetStudioThisYear(session.studio).cost * mates.CountSharing();
    if (!CheckFocus(session.focus)) co_return;
    if (!MoneyChange::HasEnoughMoney(cost)) {
        Modals().ShowBrokeModal(cost,
                                "rent out " + GetStudioData(session.studio).GetDisplayStudioName() + " for practice");
        co_return;
    }
    Practise(session, cost);
    ShowAndSave();
}

}  // namespace

// Exactly a quarter is still too hard. If the song takes level 8, level 2 gives 0.25 and fails,
// while level 3 gives 0.375 and passes.
bool MusicianUtils::IsTooHard(const Song& song, const Bandmates& mates) {
    return CalcSongGenreProficiencyLevel(song) > 0 && ShareOfLevel(song, mates) <= TOO_HARD_RATIO;
}

Task<> MusicianUtils::PracticeSong(std::shared_ptr<Song> song) {
    if (!CheckFocus(PRACTICE_MIN_FOCUS)) co_return;
    std::optional<Bandmates> mates = Bandmates();
    if (!song)
        mates = co_await Bandmates::AskWhether("Practice...", "Practice songs as a group", "Practice by yourself",
                                               MusicianIcon::SONG, ADVICE);
    else if (song->isGroup) mates = co_await Bandmates::Invite(ADVICE);
    // This tests the optional, not the Bandmates in it. An empty company is a solo practice and
    // goes ahead; only a missing one ends here.
    if (mates) co_await HandlePracticeSong(song, *mates);
}
