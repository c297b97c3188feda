// Every class that says SCREEN(...) is found by the build and opened here. Any complaint of its look fails.
#include "AllScreens.h"

#include "support/GameTest.h"

namespace {

template <class S> std::shared_ptr<ui::Screen> Make() {
    if constexpr (requires { S::instance; })
        if (S::instance) return {S::instance, [](auto*) {}};
    return std::make_shared<S>();
}

using AllScreens = GameTest;

TEST_F(AllScreens, OpenWithTheirLooks) {
    const auto open = [&](const char* name, std::shared_ptr<ui::Screen> screen) {
        player.Window().Show(screen);
        player.Window().Draw();
        player.Window().Show(nullptr);
        EXPECT_THAT(Errors::TakeReported(), testing::IsEmpty()) << "in the look of " << name;
    };
#define OPEN(Type) open(#Type, Make<Type>());
    ALL_SCREENS(OPEN)
}

}  // namespace
