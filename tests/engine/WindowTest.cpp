// The window while the game runs in it by itself.
#include "support/GameTest.h"

#include <unistd.h>

namespace {

using Window = GameTest;

TEST_F(Window, LetsTheGameGoOnUntilThereIsInput) {
    int ends[2];
    ASSERT_EQ(pipe(ends), 0);
    bool hasWaited = false;
    const auto wait = engine::After(0.05, [&] { hasWaited = write(ends[1], "\n", 1) == 1; });
    EXPECT_TRUE(player.Window().RunUntilInput(ends[0]));
    EXPECT_TRUE(hasWaited);
    for (const int end : ends) close(end);
}

}  // namespace
