#include "meta/ads/PosterAds.h"

#include "engine/Preferences.h"
#include "meta/ads/PosterModal.h"
#include "ui/Palette.h"
#include "ui/modal/ModalManager.h"

#include <fmt/format.h>
#include <fmt/ranges.h>
#include <ctime>
#include <sstream>

namespace {

constexpr size_t MOST_IN_PERIOD = 10;
constexpr int64_t PERIOD_SECONDS = 2 * 60 * 60;
constexpr char PREF_NEXT_POSTER[] = "next poster";

// They take turns, and roll no dice: the same seed lives the same life, with or without them.
constexpr Poster POSTERS[] = {
    {"Odile's Night Bakery", "Warm bread for people who should be asleep.", "Open 11 to 5. Knock on the floury door.",
     "croissant", PALETTE.misc},
    {"The Other Sock", "We have it. We have had it for years.", "Behind the laundromat. Bring the one you kept.",
     "socks", PALETTE.skills},
    {"Pruitt & Goat Lawn Care", "One of us does the mowing. One of us has a van.",
     "Not responsible for roses, laundry or mail.", "goat", PALETTE.hobby},
    {"Last Chance Driving School", "Mr. Abara has not screamed since March.", "Your ninth test is on us.", "automobile",
     PALETTE.lamp},
    {"The Lamplighter Inn", "Twelve rooms. Thirteen guests.", "She is no trouble, and she folds the towels.", "ghost",
     PALETTE.assets},
    {"Brindle Public Library", "Just bring it back, Gerald.", "Nobody is angry. We only want to know how it ends.",
     "books", PALETTE.education},
    {"Two Cousins Moving", "We carry the piano. You carry the memories.", "Formerly Three Cousins Moving.",
     "musical_keyboard", PALETTE.career},
    {"Madame Zuleika, Hindsight", "Find out what you should have done.",
     "Never wrong. Appointments available last Tuesday.", "crystal_ball", PALETTE.fame},
    {"The Canal Street Ferry", "Slower than the bridge since 1908.", "Forty couples have met on board. There was time.",
     "ferry", PALETTE.skills},
    {"Soup by Mrs. Lindqvist", "You look thin. Sit.", "There is no menu. She will know.", "pot_of_food", PALETTE.misc},
    {"Tuesday Night Choir", "Can't sing? Stand next to Dolores.", "Nobody has been heard over Dolores in thirty years.",
     "musical_notes", PALETTE.social},
    {"Found: One Cat", "Brindled, large, answers to nothing.", "Six households have called. He lives with all of you.",
     "cat", PALETTE.achievement},
};

std::vector<int64_t> WatchedLately() {
    const int64_t now = std::time(nullptr);
    std::istringstream saved(engine::Preferences::GetString(PosterAds::PREF_WATCHED));
    std::vector<int64_t> times;
    // A time in the future means that the clock was put back.
    for (int64_t time = 0; saved >> time;)
        if (time <= now && time > now - PERIOD_SECONDS) times.push_back(time);
    return times;
}

void NoteWatched() {
    std::vector<int64_t> times = WatchedLately();
    times.push_back(std::time(nullptr));
    engine::Preferences::SetString(PosterAds::PREF_WATCHED, fmt::to_string(fmt::join(times, " ")));
}

struct PosterAd : Ad {
    explicit PosterAd(bool isRewarded) : isRewarded(isRewarded) {}

    Task<bool> Show(std::function<void()> onEarned) override {
        const size_t turn = size_t(engine::Preferences::GetInt(PREF_NEXT_POSTER)) % std::size(POSTERS);
        engine::Preferences::SetInt(PREF_NEXT_POSTER, int(turn + 1));
        const auto modal = std::make_shared<PosterModal>();
        modal->UpdateObj(POSTERS[turn], isRewarded);
        ModalManager::instance->Show(modal, Turn::AS_CURRENT);
        if (co_await modal && isRewarded) {
            NoteWatched();
            onEarned();
        }
        co_return true;
    }

    const bool isRewarded;
};

}  // namespace

Task<std::shared_ptr<Ad>> PosterAds::Load(AdKind kind) {
    const bool isRewarded = kind == AdKind::REWARDED;
    if (isRewarded && WatchedLately().size() >= MOST_IN_PERIOD) co_return nullptr;
    co_return std::make_shared<PosterAd>(isRewarded);
}
