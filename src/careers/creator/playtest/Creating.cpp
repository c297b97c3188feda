// Somebody who makes videos for a living, and what must be true of any channel.
#include "careers/creator/TuberManager.h"
#include "careers/creator/offers/Offers.h"
#include "careers/creator/videos/Uploads.h"
#include "player/Commands.h"
#include "player/LifeWatcher.h"
#include "progression/playtest/CareerStyle.h"
#include "progression/playtest/CareerWay.h"

namespace {

// The chance in percent, rolled each year, of looking for a collab or for another sponsor.
constexpr int COLLAB_PERCENT = 25, SPONSOR_PERCENT = 25;

// Follows the trend, and now and then finds a sponsor or somebody to work with.
class Creator : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

    // The video comes last because its dialog is answered with all the energy that is left, which
    // would leave nothing for a sponsor or a collab. Without a sponsor one is sought each year.
    // The results of the actions are ignored, so a refused one doesn't end the year.
    void SpendTheYear() override {
        if (!OpenCareer(Tier2Type::TUBER) || !OpenTab("Career", "Channel")) return;
        if (!TuberManager::Tuber().channel.sponsor || player.Fancies(SPONSOR_PERCENT)) TryAction("sponsorBtn");
        if (player.Fancies(COLLAB_PERCENT)) TryAction("collabBtn");
        TryAction("newVideoBtn");
    }

private:
    // Returns whether the dialog was dealt with. The titles are compared whole and must match
    // those in Offers.cpp, so "Self-Collab" isn't taken for "Collab".
    bool AnswerOwnDialog() override {
        if (Title() == "Sponsor Application") return player.TryPress("Yes");
        if (Title() == "Collab") return player.TryPress("Configure Video");
        if (!Sees("MakeVideoModal")) return false;
        // The sliders are looked for first, and a dialog without them is confirmed as it stands.
        if (player.Look("energySlider")) {
            player.Choose("typeDropdown", TuberManager::Tuber().currTrending);
            player.Choose("energySlider", std::to_string(TuberManager::Tuber().energy));
        }
        if (player.Look("moneySlider")) player.Choose("moneySlider", "80");
        return player.TryPress("confirmBtn");
    }
};

struct ChannelWatch : Watch {
    using Watch::Watch;

    void AfterYear() override {
        const GameData& life = Life();
        // Both sides must agree: either there is a channel and the career is TUBER, or neither.
        // Checked for the dead as well, since the return comes after it.
        Expect(!life.tuberData == (life.currentTier2 != Tier2Type::TUBER), "a channel without its creator");
        if (!life.tuberData || life.isDead) return;
        const TuberData& tuber = *life.tuberData;
        Expect(tuber.energy == TuberData::MAX_ENERGY && !tuber.channel.name.empty(), "a channel that can't be");
        // Both halves are needed: infinity would pass the comparison with zero, and a negative
        // number is finite.
        Expect(std::isfinite(tuber.channel.subscribers) && tuber.channel.subscribers >= 0,
               "subscribers that are no number");
        for (const auto& video : tuber.channel.videos)
            Expect(video->likes + video->dislikes <= video->views, "more votes than views", video->title);
        // The ranking counts from zero, so below 10 means places 1 to 10. try_emplace keeps the
        // first age and ignores later years.
        if (tuber.playerRanking < 10) report.figures.try_emplace("top ten at age", life.age);
        if (life.age == 30 || life.age == 50)
            report.turns.push_back(
                {fmt::format("a channel at {}", life.age), tuber.playerRanking < 10 ? "top ten" : "below"});
    }
};

const Enlist<Habit> HABITS = {{{"creator"}, "makes videos that follow the trend", MakeHabit<Creator>}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<ChannelWatch>};
const Enlist<Switch> SWITCHES = {SWITCH(TuberManager, alwaysViral), SWITCH(TuberManager, sponsorAlwaysAccepts)};
// Buttons, page and panel are given by name, so renaming them in TuberPanel has to be followed
// here. The style is the name of the habit above.
const Enlist<CareerWay> WAYS = {{.career = Tier2Type::TUBER,
                                 .style = "creator",
                                 .page = "Channel",
                                 .wayOut = {"actionBtn", "Delete Channel", "Delete"},
                                 .hasRecord = [](const GameData& life) { return life.tuberData != nullptr; },
                                 .panel = "TuberPanel",
                                 .income = "Ad Revenue",
                                 .yearWords = "last year!",
                                 .obituaryWords = "Final Subscribers"}};

}  // namespace
