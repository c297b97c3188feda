/*
 * Checks the board that sets the player among the best of their rivals, and the diary line about a
 * yearly place, both with 100 as the last place that counts.
 */
#include "careers/standings/Standings.h"

#include "core/EventsManager.h"
#include "life/LifeFixture.h"

#include <fmt/format.h>

using Rankings = LifeFixture;

TEST_F(Rankings, ThePlayerStandsAmongTheBestOrBeneathThem) {
    // The given place decides where Ada stands, not her score of 5. The board keeps the best
    // three, so Ed is left out. At place 4 she gets an extra row beneath them, and past 100 her
    // place reads 100+.
    const std::pair<int, const char*> cases[] = {
        {1, "1 *Ada 5, 2 Bo 30, 3 Cy 20, "},
        {3, "1 Bo 30, 2 Cy 20, 3 *Ada 5, "},
        {4, "1 Bo 30, 2 Cy 20, 3 Di 10, 4 *Ada 5, "},
        {101, "1 Bo 30, 2 Cy 20, 3 Di 10, 100+ *Ada 5, "},
    };
    for (const auto& [place, expected] : cases) {
        std::string board;
        for (const auto& row : Standings::MakeBoard({{"Di", 10}, {"Bo", 30}, {"Ed", 8}, {"Cy", 20}}, {"Ada", 5}, place,
                                                    100, 3, [](double score) { return fmt::to_string(score); }))
            board += fmt::format("{} {}{} {}, ", row.place, row.isPlayer ? "*" : "", row.name, row.figure);
        EXPECT_EQ(board, expected);
    }
}

TEST_F(Rankings, TheDiaryTellsAPlaceWhenItChanges) {
    // Coming from 101 to 100 tells no climb, as there was no rank before, while falling from 98 to
    // 101 still tells the 3 spots. Nothing is told if both places are past 100 or the place stays
    // the same.
    const std::tuple<int, int, const char*> cases[] = {
        {12, 11, "I am ranked 11 on last year's List.\nI moved up 1 spot."},
        {11, 11, "Nothing."},
        {101, 100, "I am ranked 100 on last year's List."},
        {98, 101, "I was too slow to receive a ranking on last year's List.\nI moved down 3 spots."},
        {104, 101, "Nothing."},
        {3, 1, "I'm number one on last year's List!\nI moved up 2 spots."},
    };
    for (const auto& [before, now, expected] : cases) {
        // This entry is what remains last in the diary when TellOfYear stays silent.
        EventsManager::AddEvent("Nothing.");
        Standings::TellOfYear("List", "I was too slow", before, now, 100);
        EXPECT_EQ(LastInDiary(), expected);
    }
}
