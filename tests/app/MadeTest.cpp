// What a developer is told who has left a manager out of the root.
#include "life/people/SocialManager.h"
#include "support/LifeTest.h"

namespace {

using ForgottenManager = LifeTest;

TEST_F(ForgottenManager, IsNamedWhenItsTabOpens) {
    SocialManager* const real = std::exchange(SocialManager::instance, nullptr);
    EXPECT_NO_THROW(player.Press("Social"));
    SocialManager::instance = real;
    EXPECT_THAT(Errors::TakeReported(),
                testing::ElementsAre(testing::HasSubstr("add Make<SocialManager>() to app/Game.cpp")));
}

}  // namespace
