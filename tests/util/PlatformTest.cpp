/*
 * Checks the helpers that depend on the device, the stored preferences, the engine's clock,
 * screens and the debug log. The fixture replaces the global engine::device with a fresh one, so a
 * test can set the platform or the memory and read back opened links. Tests that read logged lines
 * are skipped outside debug mode.
 */
#include "engine/Device.h"
#include "engine/Preferences.h"
#include "support/DebugLog.h"
#include "support/GameTest.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

struct Platform : EngineTest {
    // This body runs before the base class is torn down, so EngineTest finds the usual device in
    // place again.
    ~Platform() override { engine::device = std::move(usualDevice); }

    std::unique_ptr<engine::Device> usualDevice = std::exchange(engine::device, std::make_unique<engine::Device>());
};

}  // namespace

TEST_F(Platform, TheTextOfAMailCannotAddToItsLink) {
    // A raw & would end the body and begin a new field of the link. As %26 it stays text, and é
    // becomes its two UTF-8 bytes.
    StartFeedback("é 1+1\n&bcc=x");
    EXPECT_THAT(engine::device->openedLinks.at(0),
                testing::EndsWith("?subject=Brindle%20Life%20Feedback&body=%C3%A9%201%2B1%0A%26bcc%3Dx"));
}

TEST_F(Platform, AnOldPhoneStartsInPerformanceModeUntilThePlayerChooses) {
    engine::device->platform = "Android 11";
    engine::device->androidApiLevel = 30;
    EXPECT_FALSE(IsPrefOn(PREF_PERFORMANCE));
    // Level 29 turns the mode on and 30 does not. A stored 0 then wins over the device's default.
    engine::device->androidApiLevel = 29;
    EXPECT_TRUE(IsPrefOn(PREF_PERFORMANCE));
    engine::Preferences::SetInt(PREF_PERFORMANCE, 0);
    EXPECT_FALSE(IsPrefOn(PREF_PERFORMANCE));
    EXPECT_FALSE(IsPrefOn(PREF_UNITS));
    EXPECT_TRUE(IsPrefOn(PREF_AUTO_SAVE));
}

TEST_F(Platform, AnActionWaitsOnlyWhenThereIsADelay) {
    std::string order;
    SmartRunAfter(1, [&] { order += "later"; });
    SmartRunAfter(0, [&] { order += "now "; });
    // An empty action has to get through its delay without being called.
    SmartRunAfter(1, nullptr);
    engine::RunFor(0.5);
    EXPECT_EQ(order, "now ");
    engine::RunFor(1);
    EXPECT_EQ(order, "now later");
}

TEST_F(Platform, LockingAScreenSparesItsHiddenButtons) {
    struct Two : ui::Screen {
        ui::Button shownBtn, hiddenBtn;
        SCREEN(Two, shownBtn, hiddenBtn)
    } screen;
    screen.hiddenBtn.SetActive(false);
    // A hidden button is passed over and keeps the state it had.
    ToggleObjectButtons(screen, false);
    EXPECT_FALSE(screen.shownBtn.IsInteractable());
    EXPECT_TRUE(screen.hiddenBtn.IsInteractable());
}

TEST_F(Platform, AStoppedTimerComplainsAndStartsAgain) {
    if (!DebugUtils::IsDebug()) GTEST_SKIP();
    DebugLog log;
    PerfUtils::StopTimer();
    PerfUtils::LogTime("early");
    // This call can report an elapsed time only because one of the calls before it has started the
    // timer again.
    PerfUtils::StopTimer("year");
    EXPECT_THAT(log.lines,
                testing::ElementsAre("Timer isn't running!", testing::MatchesRegex("<b>year</b> elapsed: [0-9]+ms")));
}

TEST(Titles, OnlyOneStandsTwice) {
    EXPECT_EQ(bootStrings.size(), 47u);
    EXPECT_EQ(std::set(bootStrings.begin(), bootStrings.end()).size(), 46u);
}

TEST_F(Platform, EachShortageOfMemoryIsLoggedOnce) {
    if (!DebugUtils::IsDebug()) GTEST_SKIP();
    engine::device->memoryMegabytes = 2000;
    const Game game(1);
    DebugLog log;
    // The warning comes below 100 and is then held back. Reaching 199 doesn't release it, but 200
    // does, so the next 99 warns a second time.
    const std::pair<int, size_t> freeAndWarnings[] = {{100, 0}, {99, 1}, {20, 1}, {199, 1}, {99, 1}, {200, 1}, {99, 2}};
    for (const auto& [free, warnings] : freeAndWarnings) {
        engine::device->NoteFreeMemory(free);
        ASSERT_EQ(log.lines.size(), warnings) << "at " << free;
    }
    EXPECT_EQ(log.lines[0], "LOW MEMORY...Phone: Test device, System Memory Size: 2000, Graphics Mem Size: 0");
}
