// For every test that needs somebody to be alive.
#pragma once
#include "core/GameData.h"
#include "support/GameTest.h"

// The newborn Ada Obi from Ghana, on the home screen, with no dialog open. `Life()` is her record. It isn't saved yet:
// her first year does that, or SaveDataManager. A button that the player sees and that does nothing fails any test.
struct LifeTest : GameTest {
    LifeTest();

    // Makes the player that old without living the years: body, face, school, diary, tabs and the parents' ages follow.
    // From 19 on she has a roomy home of her own, free of rent, so that nobody puts her out in the middle of a test.
    void SetAge(int age);
    // All that the diary says, without tags: a line for each header and paragraph.
    std::string Diary() const;
};
