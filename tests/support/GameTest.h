// What tests stand on. Any error that the game reports fails the test, unless the test takes it with
// Errors::TakeReported.
#pragma once
#include "engine/Loop.h"
#include "player/Player.h"
#include "player/TemporaryHome.h"
#include "util/Errors.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <source_location>

// The seed of every test: 1, or SEED from the environment, and one more in each round of --gtest_repeat. A failing test
// prints it.
uint64_t TestSeed();

// An empty private folder and a seeded generator, but no game.
struct EngineTest : testing::Test {
    EngineTest();
    ~EngineTest() override;

    TemporaryHome home;
};

// A new game, started as on a new phone, and somebody to play it.
struct GameTest : EngineTest {
    GameTest();

    Player player{TestSeed()};
};

// Ends a loop that waits for what never comes:
//     for (Patience patience; !player.Look("Sell"); patience.Wane()) player.Press("Okay");
class Patience {
public:
    void Wane(std::source_location where = std::source_location::current()) {
        if (--turns > 0) return;
        throw std::runtime_error(fmt::format("What {}:{} waits for never comes", where.file_name(), where.line()));
    }

private:
    int turns = 1000;
};

// Runs the game until the task is done, and gives its result.
template <class T> T Await(Task<T> task) {
    for (int tries = 0; tries < 100 && !task.IsDone(); tries++) engine::Settle();
    if (!task.IsDone()) throw std::runtime_error("The task waits for something that never comes");
    return task.await_resume();
}
