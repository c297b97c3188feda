// Doing time: the years, what fills them, and the two ways out.
#include "core/actions/Asking.h"
#include "core/texts/Figures.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/jail/JailPanel.h"
#include "life/activities/school/EduUtils.h"
#include "life/people/love/Partner.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/AudioManager.h"
#include "ui/tabs/TabManager.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// Indexed by jailNotoriety, so the order is the ranking. GetNotorietyTitle() clamps the index,
// which lets notoriety grow past the last title.
constexpr std::array NOTORIETY_TITLES = {"Newcomer",    "Follower", "Troublemaker",
                                         "Big Brother", "Leader",   "Most Dangerous"};
constexpr IntRange VISIT_HAPPINESS = {1, 9}, HANG_OUT_HAPPINESS = {1, 9}, RELEASE_HAPPINESS = {5, 9};
constexpr int TOO_ESTRANGED_TO_PICK_UP = 5;
constexpr IntRange RIOTERS_PER_NOTORIETY = {5, 49}, RIOT_KARMA = {-5, -2};
// Both lower bounds stay under what they are drawn against: the smallest crowd is 5, so at least 3
// can be injured, and 2 of those 3 can be killed. Lowering the crowd's minimum below these would
// turn the ranges around.
constexpr int LEAST_INJURED = 3, LEAST_KILLED = 2;
constexpr double BASE_ESCAPE_CHANCE = 10;
constexpr int INTELLIGENCE_PER_ESCAPE_CHANCE = 10, EXTENSION_CHANCE = 20;
constexpr IntRange EXTENSION_YEARS = {1, 2}, ESCAPE_KARMA = {-20, -11}, ESCAPE_HAPPINESS = {10, 19};

// Rolls at half of the partner's satisfaction, so 80 gives a chance of 40. The partner test comes
// first because the roll reads through life.partner.
void RollPartnerVisit() {
    const GameData& life = Life();
    if (!life.HasPartner() || !HandleWholeRoll(life.partner->satisfaction / 2)) return;
    ChangeHappiness(VISIT_HAPPINESS);
    Conclude(fmt::format("My partner, {}, came to visit me in prison!", life.partner->GetFirstName()));
}

// Karma and happiness change before the message is put together, because StatLine() is read while
// building it.
void TellOfEscape() {
    StatChange::ChangeStat(Stat::karma, RandomRangeInclusive(ESCAPE_KARMA));
    ChangeHappiness(ESCAPE_HAPPINESS);
    Tell("Freedom", ReplaceStrings("%escape_desc%") + "\n\nYour escape was successful!\n" + StatLine(), "escape");
    Conclude("I managed to escape from prison!");
    AchievementManager::UpdateAchievement(AchievementUtils::JAIL_ESCAPE, 1, true);
}

// The sentence told here includes extensions, since ExtendSentence() raises yearsSentenced too: 5
// years plus a failed escape worth 2 is told as 7.
void TellOfRelease() {
    const GameData& life = Life();
    AchievementManager::UpdateAchievement(AchievementUtils::JAIL_COMPLETE, 1, true);
    ChangeHappiness(RELEASE_HAPPINESS);
    Tell("Freedom",
         fmt::format("You were released from prison after serving your <b>{}</b>-year sentence.\n\n{}",
                     life.yearsSentenced, StatLine()),
         "door_open");
    std::string news =
        fmt::format("I was released from prison after serving my <b>{}</b>-year sentence.", life.yearsSentenced);
    // The lift needs a satisfaction of at least 6 on a whole-number scale; at exactly 5 the
    // partner stays away and the line is left out.
    if (life.HasPartner() && life.partner->satisfaction > TOO_ESTRANGED_TO_PICK_UP)
        news += fmt::format("\nMy partner, {}, came to pick me up at the prison gates.", life.partner->GetFirstName());
    Conclude(news);
}

// In percent: intelligence 50 gives 50 / 10 + 10 = 15, and intelligence 0 still leaves 10.
double EscapeChance() {
    return Life().stats.at(Stat::intelligence) / INTELLIGENCE_PER_ESCAPE_CHANCE + BASE_ESCAPE_CHANCE;
}

// Quotes the same EscapeChance() that AttemptEscape() rolls afterwards, so the figure shown and
// the odds can't drift apart. The years named are the worst case.
ModalPtr AskToEscape() {
    return Modals().CreateBasicModal(
        "Escape",
        "Do you want to try to break out?\n\n" +
            Lines({StatChangeFormat("Chance to get out", fmt::format("{:.0f}%", EscapeChance())),
                   StatChangeFormat("If you are caught",
                                    StringRed(fmt::format("up to {} more years", EXTENSION_YEARS.max)))}),
        "escape", {{"Escape"}, {"Never Mind"}});
}

// Both counters grow by the same number, which leaves the years already served unchanged. With 10
// sentenced and 7 remaining, 2 more make 12 and 9, and 3 are still served.
void ExtendSentence() {
    const int years = RandomRangeInclusive(EXTENSION_YEARS);
    Life().yearsSentenced += years;
    Life().yearsRemaining += years;
    const std::string increase =
        fmt::format("increased by <b>{}</b> year{} as a result.", years, AddSIfPluralOrNone(years));
    Tell("Extension", "You were caught while trying to escape! Your sentence has " + increase, "sentence");
    EventsManager::AddEvent("My escape attempt was a failure and my sentence " + increase);
}

}  // namespace

// Passes one year of the sentence. It doesn't test isJailed, so it must be called for a prisoner
// only: with no years remaining it goes straight to LeaveJail(). A prisoner with 1 year remaining
// drops to 0 and is released in this same call; a partner's visit is rolled only for those who
// stay.
void JailManager::Advance() {
    GameData& life = Life();
    life.riotCount = life.hangoutCount = life.escapeCount = 0;
    // An old save may hold a child.
    life.yearsRemaining = life.IsMinor() ? 0 : std::max(life.yearsRemaining - 1, 0);
    if (life.yearsRemaining == 0) LeaveJail(false);
    else RollPartnerVisit();
    ShowAndSave();
}

void JailManager::StartRiot() {
    GameData& life = Life();
    if (!life.isJailed) return;
    if (life.riotCount >= maxRiots)
        return void(
            Tell("Lock-down",
                 "The prison is in lock-down mode from the previous riots... Further prison riots are going to be "
                 "impossible <b>this year</b>...",
                 "siren"));

    // Notoriety multiplies the crowd: a roll of 20 brings 20 people at notoriety 0 and 60 at
    // notoriety 2.
    const int people = RandomRangeInclusive(RIOTERS_PER_NOTORIETY) * (life.jailNotoriety + 1);
    const int injured = RandomRange(LEAST_INJURED, people), killed = RandomRange(LEAST_KILLED, injured);
    // Only the first riot of a year earns respect. This is read before riotCount goes up, and
    // kept, so that both tellings and the gain below agree.
    const bool earnsRespect = life.riotCount == 0;
    // Called once as "You" for the message and once as "I" for the diary. The numbers are rolled
    // outside, so both tell of the same riot.
    const auto news = [&](const char* who) {
        std::string text = fmt::format(
            "{} started a prison riot with <b>{}</b> people. <b>{}</b> were injured and <b>{}</b> were killed!", who,
            people, injured, killed);
        if (earnsRespect)
            text += fmt::format(" {}'ve become a bit more respected in prison.\n\n{}", who,
                                StatChangeFormat("Notoriety", NumberChangeDisplayFormatReverse(1, true)));
        return text;
    };
    TabManager::instance->CloseAllPanels();
    StatChange::ChangeStat(Stat::karma, RandomRangeInclusive(RIOT_KARMA));
    Tell("Riot", news("You") + "\n" + StatLine(), "riot");
    Conclude(news("I"));
    // Adds 1 or 0. Advance() resets riotCount but not the notoriety, which therefore builds up
    // over the years.
    life.jailNotoriety += earnsRespect;
    life.riotCount++;
    AchievementManager::UpdateAchievement(AchievementUtils::JAIL_RIOT, 1, true);
    ShowAndSave();
}

void JailManager::HangOut() {
    GameData& life = Life();
    if (!life.isJailed) return;
    if (life.hangoutCount >= maxHangout)
        return void(Tell("Hang Out", "You're too tired to hang out <b>right now</b>...", "sad"));

    const JailHangOut scene = DatabaseHelper::instance->GetJailHangOut();
    // The scene only decides the sign; the size is 1 to 9 either way.
    ChangeHappiness((scene.isGood ? 1 : -1) * RandomRangeInclusive(HANG_OUT_HAPPINESS));
    Tell("Hanging Out", scene.second_person + "\n\n" + StatLine(), "barbed");
    Conclude(scene.first_person);
    life.hangoutCount++;
    ShowAndSave();
}

// Somebody locked in is told so without being asked first. Declining the question leaves
// everything as it was: no panel closes and no attempt is counted.
Task<> JailManager::AttemptEscape() {
    if (!Life().isJailed) co_return;
    const bool isLockedIn = Life().escapeCount >= maxEscapes;
    if (!isLockedIn && !co_await AskToEscape()) co_return;
    TabManager::instance->CloseAllPanels();
    if (isLockedIn)
        co_return void(
            Tell("Locked In",
                 "Due to your previous attempts at escape, you've been locked in a high security prison for the "
                 "<b>rest of the year</b>... Escape is <b>impossible</b> right now.",
                 "prison"));

    // Counted before the roll, so the attempt is used up whatever comes of it.
    Life().escapeCount++;
    // The second roll happens only when the first fails. At an escape chance of 15, that makes 15%
    // free, 20% of the other 85, or 17%, with a longer sentence, and 68% merely dragged back.
    if (HandleRoll(EscapeChance())) {
        LeaveJail(true);
    } else if (HandleWholeRoll(EXTENSION_CHANCE)) {
        ExtendSentence();
    } else {
        Tell("Discovered", "Your escape attempt was discovered and you were dragged back to your cell...", "cuffs");
        EventsManager::AddEvent("My escape attempt was a failure. I was dragged back to my cell.");
    }
    ShowAndSave();
}

// The way out for release and escape alike. The player is set free before the news is told, as
// SetJailed() closes all panels, and schooling is worked out last, for somebody no longer inside.
void JailManager::LeaveJail(bool wasEscape) {
    SetJailed(false);
    wasEscape ? TellOfEscape() : TellOfRelease();
    // Nobody is excused from school.
    EduUtils::SetSchoolingForAge(Life());
}

// Serves both directions. The flag is written first, so that whatever the tabs and the music read
// from the current life is already the new state.
void JailManager::SetJailed(bool isJailed) {
    Life().isJailed = isJailed;
    TabManager& tabs = *TabManager::instance;
    tabs.CloseAllPanels();
    tabs.ToggleJailState(isJailed);
    tabs.HandleDisplayTier2Tab();
    AudioManager::instance->SelectBGM();
}

void JailManager::UpdateTab() { TabManager::instance->GetPanel<JailPanel>(PanelType::JAIL)->Update(Life()); }

std::string JailManager::GetNotorietyTitle(int jailNotoriety) {
    // The explicit int is needed because size() - 1 is unsigned, and std::clamp wants one type for
    // all three. A notoriety of 8 becomes 5, "Most Dangerous".
    return NOTORIETY_TITLES[std::clamp<int>(jailNotoriety, 0, NOTORIETY_TITLES.size() - 1)];
}
