/*
 * Paints portraits in a window that is out of sight and compares the saved pictures byte for byte.
 * With makes a portrait that differs in one field, and Pixels turns it into a string. Equal
 * strings mean equal pictures, so a set of them finds two parts that paint the same.
 */
#include "engine/Portrait.h"

#include "app/Game.h"
#include "engine/Files.h"
#include "engine/Window.h"
#include "support/GameTest.h"

using engine::Portrait;

namespace {

struct Portraits : EngineTest {
    // The pixels of a window that shows the portrait.
    std::string Pixels(const Portrait& portrait, const std::string& more = "later: false") {
        // Doubled braces come out single. The text in more is put among the picture's own
        // properties.
        window.ShowLook(fmt::format(R"(Item {{ Picture {{ name: "{}"; size: 48; {} }} }})", PictureOf(portrait), more));
        const engine::Path file = engine::PrivateFolder() / "portrait.ppm";
        window.SavePicture(file);
        return *engine::ReadFile(file);
    }

    // The portrait is taken by value, so the caller's stays as it was and calls can be nested to
    // change several fields.
    static Portrait With(std::string Portrait::* field, const std::string& value, Portrait portrait = {}) {
        portrait.*field = value;
        return portrait;
    }

    engine::Window window{engine::Window::Where::OUT_OF_SIGHT, Game::Style()};
};

TEST_F(Portraits, EveryPartPaintsSomethingOfItsOwn) {
    std::vector<std::pair<std::string Portrait::*, std::vector<std::string>>> kinds = {
        {&Portrait::hair, {}},
        {&Portrait::outfit, {}},
        {&Portrait::body, {"body_child", "body_soft", "body_strong"}},
        {&Portrait::face, {"face_happy", "face_bigger_smile", "face_smile", "face_neutral", "face_unhappy"}},
        {&Portrait::facialHair, {"none", "classic_stache", "beard", "beard_2", "beard_3"}},
        {&Portrait::picture, {"", "baby", "boy", "girl", "dead"}},
    };
    // Adds hair_0 to hair_17, and the next line cloth_1 to cloth_16. Both go by position, so hair
    // and outfit must stay the first two kinds.
    for (int number = 0; number <= 17; number++) kinds[0].second.push_back(fmt::format("hair_{}", number));
    for (int number = 1; number <= 16; number++) kinds[1].second.push_back(fmt::format("cloth_{}", number));

    for (const auto& [field, parts] : kinds) {
        // A new set for each field, as only parts of the same field have to differ.
        std::set<std::string> seen;
        for (const std::string& part : parts) EXPECT_TRUE(seen.insert(Pixels(With(field, part))).second) << part;
    }
}

TEST_F(Portraits, EveryColourReachesThePicture) {
    // The beard gives facialHairColor something to paint.
    const Portrait bearded = With(&Portrait::facialHair, "beard");
    // The set begins with the uncoloured portrait, so a colour that is ignored repeats it and
    // fails.
    std::set seen = {Pixels(bearded)};
    for (const auto color : {&Portrait::skin, &Portrait::hairColor, &Portrait::outfitColor, &Portrait::facialHairColor})
        EXPECT_TRUE(seen.insert(Pixels(With(color, "#3050c0", bearded))).second);
}

TEST_F(Portraits, OneThatIsPaintedLaterIsThereInAPicture) {
    const Portrait person = With(&Portrait::hairColor, "#123456");
    const std::string later = Pixels(person, "later: true");
    EXPECT_TRUE(later == Pixels(person));
}

TEST_F(Portraits, OnlyGrownUpsGetWrinklesWithWhiteHair) {
    // On dark skin, white hair is painted in this very silver.
    for (const std::string body : {"body_soft", "body_child"}) {
        const Portrait person = With(&Portrait::body, body, With(&Portrait::skin, "#7f5238"));
        // The hair looks the same in both colours, so any difference between the pictures must be
        // the wrinkles.
        const bool hasWrinkles = Pixels(With(&Portrait::hairColor, "#ffffff", person)) !=
                                 Pixels(With(&Portrait::hairColor, "#d9d6e4", person));
        EXPECT_EQ(hasWrinkles, body != "body_child") << body;
    }
}

TEST_F(Portraits, AMissingPartIsReportedOnceAndItsNeighbourStandsIn) {
    const std::string missing = fmt::format("hair_{}", 40 + TestSeed());  // An earlier round has missed its own.
    // Two skins make two different pictures that lack the same part, yet only one report may come
    // of it.
    for (const char* skin : {"#f7d6c0", "#633f2f"}) {
        const Portrait person = With(&Portrait::skin, skin);
        EXPECT_TRUE(Pixels(With(&Portrait::hair, missing, person)) == Pixels(With(&Portrait::hair, "hair_17", person)));
    }
    EXPECT_THAT(Errors::TakeReported(), testing::ElementsAre(testing::HasSubstr(missing)));
}

}  // namespace
