// The musician's catalogue: a song a year with all the care there is, a quick one beside it, an album when enough have
// gathered, and the best label that will have them. The rest of the focus is left for lessons and the stage.
#include "careers/music/MusicianData.h"
#include "careers/music/albums/Albums.h"
#include "careers/music/genres/Genres.h"
#include "careers/music/groups/MusicGroup.h"
#include "careers/music/market/PlatformRows.h"
#include "careers/music/songs/RecordsPage.h"
#include "careers/music/songs/Release.h"
#include "careers/music/songs/Sides.h"
#include "careers/music/songs/Song.h"
#include "careers/music/songs/Songs.h"
#include "player/Sightseer.h"
#include "progression/playtest/CareerStyle.h"
#include "ui/widgets/Sliders.h"

#include <fmt/format.h>
#include <map>

using namespace MusicianUtils;
using enum RecordsPage::Shelf;

namespace {

// Runs the year's recording business through the game's own pages: label first, then writing,
// releasing, albums and promotion. SpendTheYear decides from the musician's record whether a step
// is worth taking and presses its button; AnswerOwnDialog then recognises the dialog and fills it
// in. Write leaves its plan in idea, from which FillInSong takes genre and focus. Since steps
// spend focus or money and may leave the page, conditions are read again and the shelf is reopened
// each time.
constexpr double WRITING_SHARE = 0.4, PROMOTION_SHARE_OF_SAVINGS = 0.2;
// GOOD_ENOUGH_QUALITY is where Write stops adding focus; QUALITY_WORTH_RELEASING is what a song of
// minimum focus must promise to be written at all.
constexpr int SONGS_ON_AN_ALBUM = 6, GOOD_ENOUGH_QUALITY = 100, QUALITY_WORTH_RELEASING = 20;
constexpr double PRICE_OF_FULL_POPULARITY = 1'200'000, SAVINGS_FOR_A_FEATURE = 100e6;

MusicianData& Me() { return SafeGetMusicianData(); }

class Songwriter : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

    void SpendTheYear() override {
        if (!OpenCareer(Tier2Type::MUSICIAN)) return;
        SeekBetterLabel();
        // With a focusMax of 100 the careful song may take up to 40 focus.
        Write(int(Me().focusMax * WRITING_SHARE));
        // The quick song is judged before it is written, by the quality that the least focus would
        // give.
        if (CalcSongQuality(Idea(NEW_SONG_MIN_FOCUS)) >= QUALITY_WORTH_RELEASING) Write(NEW_SONG_MIN_FOCUS);
        ReleaseDrafts();
        if (std::ssize(GenNoAlbumSongsDataList(IsInGroup())) >= SONGS_ON_AN_ALBUM && OpenShelf(ALBUMS))
            TryAction("createAlbumsBtn");
        // Promotes only when a fifth of the savings exceeds a quarter of the full price, 300,000,
        // which means savings above 1.5 million.
        if (Life().money * PROMOTION_SHARE_OF_SAVINGS > PRICE_OF_FULL_POPULARITY / 4 && OpenShelf(SINGLES))
            TryAction(player.Fancies(90) ? "listAdapter.0.promoteBtn" : "promoteAllSongsBtn");
        if (player.Fancies(15) && OpenTab("Career", "Charts")) TryActionInAnyRow("listAdapter", "selectBtn");
    }

private:
    static bool IsInGroup() { return Me().group != nullptr; }

    static SongIdea Idea(int focus) {
        auto genres = GetTopGenres(Side::Of(IsInGroup()).skills);
        // Drops IDOL and all locked genres. What is left keeps its order, so the front is the best
        // one open to this side; POP stands in when nothing is left.
        std::erase_if(genres,
                      [](MusicGenre genre) { return genre == MusicGenre::IDOL || GetGenreData(genre).IsLocked(); });
        return {.genre = genres.empty() ? MusicGenre::POP : genres.front(), .focus = focus, .isGroup = IsInGroup()};
    }

    // The shelf's value doubles as the number of its tab. False means that the page couldn't be
    // reached, and the caller must not press anything on it.
    bool OpenShelf(int shelf) {
        if (!IsMusician(Life()) || !OpenTab("Career", "Records")) return false;
        FieldAt<ui::Choice>("recordsListView.tabButtons").Enter(shelf);
        return true;
    }

    void Write(int mostFocus) {
        // Keeps back the focus for releasing the song. If a release cost 5, a plan of 40 with 35
        // left would shrink to 30.
        mostFocus = std::min(mostFocus, Me().focus - SONG_RELEASE_FOCUS_COST);
        if (mostFocus < NEW_SONG_MIN_FOCUS || !OpenShelf(UNRELEASED)) return;
        // Starts at the minimum and adds one focus at a time, so the song takes no more than it
        // needs for good quality. If that is out of reach, it takes all of mostFocus. The idea
        // must be complete before the button below opens the dialog that reads it.
        idea = Idea(NEW_SONG_MIN_FOCUS);
        while (idea.focus < mostFocus && CalcSongQuality(idea) < GOOD_ENOUGH_QUALITY) idea.focus++;
        TryAction("createSongBtn");
    }

    void ReleaseDrafts() {
        // Taken once before the loop. A draft's index serves as its row on the page, so both must
        // be in the same order.
        const auto drafts = Me().GetAllUnreleasedSongs(true);
        // From the end, so that what goes doesn't move the others.
        for (int row = int(drafts.size()) - 1; row >= 0; row--) {
            // Asked anew for each row, because the release before it may have used up the focus.
            if (Me().focus < SONG_RELEASE_FOCUS_COST || !OpenShelf(UNRELEASED)) return;
            // A draft without rights or with too little quality is deleted, so it doesn't wait on
            // the shelf for another year.
            const bool mayComeOut = HasRightsToSong(*drafts[row]) && CheckSongQuality(*drafts[row], false);
            TryAction(fmt::format("listAdapter.{}.{}", row, mayComeOut ? "releaseBtn" : "deleteBtn"));
        }
    }

    // The same button leads to the details of the current label or to a list of labels. The
    // current one is left only when the next would sign, so the musician doesn't give up a
    // contract for nothing.
    void SeekBetterLabel() {
        if (!OpenTab("Career", "Career")) return;
        player.Press("recordLabelIconBtn");
        if (Sees("RecordLabelDetailsModal")) {
            if (!player.Look("nextLabel") || !WouldSign("nextLabel")) return player.Press("closeBtn");
            player.Press("leaveBtn");
            TryAction("Leave");
            // Opens the labels again after leaving, so that the search below has a list to read.
            player.Press("recordLabelIconBtn");
        }
        // The best stand at the end.
        int row = CountRows("listAdapter") - 1;
        while (row >= 0 && !WouldSign(fmt::format("listAdapter.{}", row))) row--;
        // The row is -1 when no label would sign or the list is empty, and the list is then
        // closed.
        if (row < 0 || !TryAction(fmt::format("listAdapter.{}.selectBtn", row))) player.Press("closeBtn");
    }

    // Takes the path of a widget, such as nextLabel or listAdapter.3, and goes by the text shown
    // under it.
    bool WouldSign(const std::string& label) {
        return FieldAt<ui::Text>(label + ".tierText").Get().find("Requirements met") != std::string::npos;
    }

    // Those that pay best, as many as may be chosen.
    void ChoosePlatforms(const std::string& list) {
        // Sorted from the highest rate down. A multimap, because platforms with equal rates must
        // each keep their row: rates of 5, 9 and 9 with two allowed choose rows 1 and 2.
        std::multimap<double, int, std::greater<>> rowsByRate;
        for (int row = 0; row < CountRows(list); row++)
            rowsByRate.emplace(FieldAt<ui::Slider>(fmt::format("{}.{}.royaltyRateSlider", list, row)).Get(), row);
        for (int left = GetMaxPlatforms(); const auto& [rate, row] : rowsByRate)
            if (left-- > 0) player.Press(fmt::format("{}.{}.selectBtn", list, row));
    }

    void FillInSong() {
        // Comes first, as it would otherwise overwrite the genre and focus chosen below.
        player.Press("randomizeBtn");
        player.Press("genreContentView");
        player.Press(GetGenreData(idea.genre).displayName);
        // An idea that Write hasn't filled in may hold less focus than a song needs, so it is
        // raised to the minimum.
        player.Choose("focusSlider", std::to_string(std::max(idea.focus, NEW_SONG_MIN_FOCUS)));
        // Stars work with adults only.
        if (Life().money > SAVINGS_FOR_A_FEATURE && player.Fancies(20) && player.TryPress("featuredContentView")) {
            if (!player.TryPress("listAdapter.0.selectBtn")) player.Press("closeBtn");
            AnswerDialogs("NewSongModal");
        }
        player.Press("createBtn");
    }

    void FillInAlbum() {
        player.Press("randomizeBtn");
        player.Press("songsContentView");
        player.Press("selectAllBtn");
        player.Press("confirmBtn");
        player.Press("platformContentView");
        ChoosePlatforms("listAdapter");
        // The first press confirms the platforms, the second the album itself.
        player.Press("confirmBtn");
        player.Press("confirmBtn");
    }

    void FillInPromotion() {
        // Savings of 2 million give 400,000; from 6 million on the amount stays at 1.2 million.
        const double amount = std::min(Life().money * PROMOTION_SHARE_OF_SAVINGS, PRICE_OF_FULL_POPULARITY);
        FieldAt<SliderContainer>("moneySliderContainer").SetSliderValue(amount);
        if (!player.TryPress("confirmBtn")) player.Press("cancelBtn");
    }

    // Dialogs with a type of their own are tested first, the plain ones by title. "Choose to..."
    // is too general a title, so its button is looked for as well. Anything else gives false and
    // is left to the caller.
    bool AnswerOwnDialog() override {
        const std::string title = Title();
        if (Sees("NewSongModal")) FillInSong();
        else if (Sees("NewAlbumModal")) FillInAlbum();
        else if (Sees("PromoteSongModal")) FillInPromotion();
        else if (title == "Create Song..." || title == "Create Album...") player.Press("With Group");
        else if (title == "Choose to..." && player.Look("Write a Song")) player.Press("Write a Song");
        else if (title == "Delete Song") player.Press("Delete");
        else if (title == "New Cover") player.Press("Create Cover");
        else if (Sees("ReleaseSongModal")) {
            ChoosePlatforms("platformList");
            player.Press("confirmBtn");
        } else return false;
        return true;
    }

    // Set by Write before it presses the button, and read by FillInSong when the dialog is there.
    SongIdea idea;
};

// A named array, because MakeSightseer takes it as a template argument.
const Sight SIGHTS[] = {
    {"Career", "Career", {"awardsIconBtn"}},
    {"Career", "Career", {"settingsBtn"}},
    {"Career", "Records", {"recordsListView.tabButtons=1", "listAdapter.0.viewPlatformsBtn"}},
};

const Enlist<Habit> HABITS = {
    {{"musician"}, "looks at its awards and royalties", MakeSightseer<SIGHTS>},
    {{"musician"}, "writes and releases songs, makes albums and signs with labels", MakeHabit<Songwriter>}};

}  // namespace
