// The system ends the program while the real window runs its frames.
#include "save/SaveTest.h"

#include <csignal>

namespace {

constexpr int SIGNALS[] = {SIGTERM, SIGINT, SIGHUP};

struct EndOfProgram : SaveTest {
    // Signal handlers belong to the whole process, so they are reset on both sides of the test.
    EndOfProgram() { ResetSignals(); }
    ~EndOfProgram() override { ResetSignals(); }

    static void ResetSignals() {
        for (const int number : SIGNALS) std::signal(number, SIG_DFL);
    }
};

TEST_F(EndOfProgram, ASignalLosesNoSaveThatWasStillWaiting) {
    for (const int number : SIGNALS) {
        // A different amount for each signal, so that a save left from an earlier round can't pass
        // for this one.
        Life().money = number;
        Saves().Save();
        const auto signal = engine::After(0, [number] { std::raise(number); });
        player.Window().Run();
        ASSERT_TRUE(Restart());
        EXPECT_EQ(Life().money, number);
    }
}

}  // namespace
