// The pictures that tools/playtest takes by itself.
#include "player/Photographer.h"

#include "engine/Files.h"
#include "support/GameTest.h"
#include "ui/modal/ModalManager.h"

using Photographers = GameTest;

TEST_F(Photographers, KeepTheEmptiestAndTheFullestOfAViewOverSeveralRuns) {
    const auto folder = engine::PrivateFolder() / "shots";
    // Each call has a photographer of its own on the same folder, like a new run that finds the
    // pictures of earlier ones.
    const auto picturesAfter = [&](std::initializer_list<int> lengths) {
        Photographer photographer(player, folder);
        for (const int length : lengths) {
            ModalManager::instance->CreateGenericYesNoModal({"Sure?", std::string(length, 'a'), "trophy"});
            player.AnswerAll();
        }
        std::set<std::string> names;
        for (const auto& file : std::filesystem::directory_iterator(folder))
            if (file.path().string().find("Modal") != std::string::npos) names.insert(file.path().filename());
        return std::vector(names.begin(), names.end());
    };

    const auto first = picturesAfter({1, 2, 300});
    ASSERT_EQ(first.size(), 2);
    // 100 lies between the extremes and 310 is hardly fuller than 300, so neither replaces a
    // picture.
    EXPECT_EQ(picturesAfter({100, 310}), first);
    // 900 does replace the fullest. Names come sorted, so the emptiest stays first and the new one
    // sorts after the old.
    EXPECT_THAT(picturesAfter({900}), testing::ElementsAre(first[0], testing::Gt(first[1])));
}
