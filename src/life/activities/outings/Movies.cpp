// A trip to the movies, which an advertisement pays for.
#include "core/actions/Telling.h"
#include "life/activities/misc/MiscManager.h"
#include "life/people/SocialUtils.h"
#include "meta/ads/AdsHelper.h"
#include "online/FirebaseHelper.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr IntRange HAPPINESS = {10, 14}, CHARISMA = {2, 4};

// Only the lower end carries a plus, so 10 and 14 read "+10 to 14".
std::string GainLine(const char* stat, IntRange gain) {
    return StatChangeFormat(stat, StringGreen(fmt::format("+{} to {}", gain.min, gain.max)));
}

}  // namespace

Task<> MiscManager::WatchMovie() {
    if (Life().age < MIN_AGE_MOVIES) co_return;
    // Asked once, before the waiting starts, so that the question, the message and the diary all
    // tell the same story.
    const bool hasFriends = SocialUtils::HasAliveFriend();
    const bool hasAd = AdsHelper::instance->CanAskFor(AdKind::INTERSTITIAL);
    const ModalPtr question = Modals().CreateBasicModal(
        "Watch a Movie",
        fmt::format("Do you want to go to the movies{}?\n{}\n{}{}", hasFriends ? " with your friends" : "",
                    GainLine("Happiness", HAPPINESS), GainLine("Charisma", CHARISMA),
                    hasAd ? "\n\n<i>(An Ad will be displayed)</i>" : ""),
        "movies", {{"Yes"}, {"No"}});
    if (!co_await question) co_return;

    // Remembers which life paid for the ticket, and must therefore be made before the ad is
    // awaited.
    const LifeToken life;
    FirebaseHelper::LogEvent("watch_movie");
    co_await AdsHelper::instance->LoadInGameInterstitial(true);
    // By the time the ad ends, the player may have switched lives or died. The gains are then
    // dropped, so that they don't land on somebody else.
    if (!life.IsCurrent() || Life().isDead) co_return;

    // Both gains are applied before StatLine() is read for the message below.
    ChangeHappiness(HAPPINESS);
    StatChange::ChangeStat(Stat::charisma, RandomRangeInclusive(CHARISMA));
    const std::string news = hasFriends ? "You and your friends had a great time at the movies!"
                                        : "You had a great time at the movies, and the whole armrest!";
    Modals().CreateBasicModal("Movies", news + "\n\n" + StatLine(), "movies", {{"Great!"}});
    Conclude(hasFriends ? "I had a great time at the movies with my friends!"
                        : "I had a great time at the movies, and the whole armrest!");
    ShowAndSave();
}
