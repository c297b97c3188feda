// The musician's own discipline: lessons in one genre, practice, and the street. Songs and stages have habits of their
// own.
#include "careers/music/MusicianData.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/skills/SkillLevels.h"
#include "progression/playtest/CareerStyle.h"
#include "progression/playtest/CareerWay.h"

#include <fmt/format.h>

using namespace MusicianUtils;

namespace {

// The share of a year's focus that goes into lessons, and of the savings that a better studio may cost.
constexpr double LESSON_SHARE = 0.25, AFFORDABLE_SHARE = 0.1;
// LESSON_FOCUS is both the divisor for the number of lessons and the least focus for starting a
// lesson or practice. SONGS_PER_BUSK also limits how many rows ChooseSong compares.
constexpr int LESSON_FOCUS = 10, MOST_FOCUS_OF_BUSKED_SONG = 7, SONGS_PER_BUSK = 4;

// Spends part of the year's focus on lessons, then perhaps practises a song, by pressing the same
// buttons as a player. SpendTheYear decides how much to do and Do starts each action from the
// career page. The dialogs that come up are handled in AnswerOwnDialog, which picks skill, song
// and studio anew from the state of that moment. Nothing is remembered between calls.
class Student : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

    void SpendTheYear() override {
        if (!OpenCareer(Tier2Type::MUSICIAN)) return;
        // Rounded down: a focusMax of 100 gives 100 * 0.25 / 10 = 2.5, so two lessons, and
        // anything below 40 gives none.
        const int lessons = int(SafeGetMusicianData().focusMax * LESSON_SHARE / LESSON_FOCUS);
        // The weakest skill is looked up before each lesson, so the loop ends early once the genre
        // is mastered.
        for (int i = 0; i < lessons && WeakestSkill(); i++) Do("Take\nLesson");
        if (HasFocus() && SafeGetMusicianData().GetReleasedSongsCount() > 0 && player.Fancies(50)) Do("Practice\nSong");
    }

private:
    // The career is tested first, as an earlier action may have ended it.
    static bool HasFocus() { return IsMusician(Life()) && SafeGetMusicianData().focus >= LESSON_FOCUS; }

    void Do(const std::string& action) {
        // Without an affordable studio the dialog could only be cancelled, so it isn't opened at
        // all.
        if (!HasFocus() || !BestStudio() || !OpenTab("Career", "Career")) return;
        player.Press("actionBtn");
        TryAction(action);
    }

    // Of the genre that they are best at. Nothing once that is mastered.
    static std::optional<MusicSkillType> WeakestSkill() {
        const MusicSkillExpMap& skills = GetPlayerMusicSkillMap();
        // Compares experience, not levels, and the first of equals wins: with 40, 10 and 10 it is
        // the second skill.
        const MusicSkillType weakest = std::ranges::min(GetGenreData(GetTopGenres(skills).front()).skills, {},
                                                        [&](MusicSkillType skill) { return skills.at(skill); });
        return GetCurrSkillLevel(weakest) < MAX_SKILL_LEVEL ? std::optional(weakest) : std::nullopt;
    }

    // The last studio in the list that fits, or null if none does. The first may take all the
    // money, a later one only a tenth: with 5,000, one at 4,000 is taken, the next at 600 refused
    // against 500, and one at 450 replaces the first. Prices aren't compared with each other, so
    // the order of the list matters.
    static const MusicStudioData* BestStudio() {
        const MusicStudioData* best = nullptr;
        for (const MusicStudioData& studio : GetStudios()) {
            const double budget = Life().money * (best ? AFFORDABLE_SHARE : 1);
            if (studio.IsUnlocked() && GetStudioThisYear(studio.studioType).cost <= budget) best = &studio;
        }
        return best;
    }

    void BookStudioAndConfirm() {
        const MusicStudioData* studio = BestStudio();
        if (studio && player.TryPress("studioListObj.selectBtn")) player.Press(studio->name);
        // Cancelling when confirming isn't possible keeps the dialog from staying open.
        if (!player.TryPress("confirmBtn")) player.Press("cancelBtn");
    }

    // The one that sits best, so that a crowd stays for it.
    void ChooseSong(const std::string& button) {
        if (!player.TryPress(button)) return;
        // Some buttons first ask whose songs to list; the labels are tried in turn until one can
        // be pressed.
        if (Sees("TwoButtonSelectionModal"))
            for (const char* own : {"Own Songs", "Group Songs", "Own Song"})
                if (player.TryPress(own)) break;
        int best = 0;
        const auto mastery = [this](int row) {
            return FieldAt<ui::Slider>(fmt::format("listAdapter.{}.songMasterSlider", row)).Get();
        };
        // Looks at the first eight rows at most, and the earlier of equals stays. With an empty
        // list no slider is read, best stays 0, and the failed press below closes the list.
        for (int row = 1; row < std::min(CountRows("listAdapter"), 2 * SONGS_PER_BUSK); row++)
            if (mastery(row) > mastery(best)) best = row;
        if (!player.TryPress(fmt::format("listAdapter.{}.selectBtn", best))) player.Press("closeBtn");
    }

    // Plays at most one song per call. It stops after four songs, when focus is below 7, or when
    // the chosen song can't be performed.
    void Busk() {
        const bool goesOn = std::stoi(FieldAt<ui::Text>("totalSongsPlayed").Get()) < SONGS_PER_BUSK &&
                            SafeGetMusicianData().focus >= MOST_FOCUS_OF_BUSKED_SONG;
        if (goesOn) ChooseSong("selectSongBtn");
        if (!goesOn || !player.TryPress("performSongBtn")) player.Press("stopBuskBtn");
    }

    bool AnswerOwnDialog() override {
        if (Sees("BecomeMusicianModal")) {
            player.Press("randomBtn");
            player.Press("confirmBtn");
        } else if (Sees("TakeLessonsModal")) {
            // The text has to equal the dropdown's entry, level included. With the genre mastered
            // or no dropdown in sight, the skill already shown is kept.
            if (const auto skill = WeakestSkill(); skill && player.Look("skillDropdown"))
                player.Choose("skillDropdown", fmt::format("{} - Level {}", GetSkillData(*skill).displayName,
                                                           GetCurrSkillLevel(*skill)));
            BookStudioAndConfirm();
        } else if (Sees("PracticeSongModal")) {
            ChooseSong("songBtn");
            BookStudioAndConfirm();
        } else if (Sees("MusicBuskModal")) {
            Busk();
        } else {
            // Tells the caller that this dialog isn't one of this habit's own.
            return false;
        }
        return true;
    }
};

// The same word as the style in WAYS below, and the one under which SongwriterStyle.cpp enlists
// its habits.
const Enlist<Habit> HABITS = {{{"musician"}, "takes lessons, practices and busks", MakeHabit<Student>}};
const Enlist<CareerWay> WAYS = {{.career = Tier2Type::MUSICIAN,
                                 .style = "musician",
                                 .page = "Career",
                                 .wayOut = {"actionBtn", "End\nCareer", "End"},
                                 .hasRecord = [](const GameData& life) { return life.musicianData != nullptr; },
                                 .panel = "MusicianPanel",
                                 .income = "Royalties",
                                 .obituaryWords = "You were a musician"}};

}  // namespace
