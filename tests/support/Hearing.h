// What a screen reader is told a moment after a key: once nothing moves any more, and on a busy machine later.
#pragma once
#include "engine/Loop.h"
#include "engine/Reader.h"
#include "player/Player.h"

#include <gmock/gmock.h>

inline void ExpectToHearSoon(Player& player, const testing::Matcher<std::string>& words) {
    std::string heard;
    for (int looks = 0; looks < 100 && !words.Matches(heard); looks++) {
        player.Window().Animate(0.05);
        engine::Settle();
        heard = engine::reader::Transcript();
    }
    EXPECT_THAT(heard, words);
}
