/*
 * Gives each test a fresh engine and, for GameTest, a newly started game, and makes its chance
 * repeatable. The main function adds a Watcher to the listeners of googletest, which seeds Chance
 * before the fixture is built and collects the reported errors after the test.
 */
#include "support/GameTest.h"

#include "engine/Device.h"
#include "engine/Http.h"
#include "engine/Preferences.h"
#include "engine/Sound.h"
#include "online/Services.h"
#include "util/Chance.h"

static int repetition = 0;

uint64_t TestSeed() {
    const char* seed = std::getenv("SEED");
    // With SEED=5 the third round runs on 5 + 2 = 7, as rounds count from 0.
    return (seed ? std::stoull(seed) : 1) + repetition;
}

EngineTest::EngineTest() {
    engine::device = std::make_unique<engine::Device>();
    engine::http = std::make_unique<engine::Http>();
    online::services = {};
    engine::sound = std::make_unique<engine::Sound>();
    engine::Preferences::Reload();
}

EngineTest::~EngineTest() { engine::DropEverything(); }

GameTest::GameTest() { player.Restart(); }

namespace {

struct Watcher : testing::EmptyTestEventListener {
    void OnTestIterationStart(const testing::UnitTest&, int iteration) override { repetition = iteration; }
    void OnTestStart(const testing::TestInfo&) override { Chance::Seed(TestSeed()); }
    void OnTestEnd(const testing::TestInfo& test) override {
        // Comes before the check for failure, so that a test failing only through a reported error
        // prints its seed too.
        for (const std::string& error : Errors::TakeReported()) ADD_FAILURE() << "The game reported: " << error;
        if (test.result()->Failed())
            std::printf("It ran with SEED=%llu\n", static_cast<unsigned long long>(TestSeed()));
    }
};

}  // namespace

int main(int argc, char** argv) {
    testing::InitGoogleMock(&argc, argv);
    testing::UnitTest::GetInstance()->listeners().Append(new Watcher);
    return RUN_ALL_TESTS();
}
