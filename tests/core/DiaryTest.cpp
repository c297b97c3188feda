/*
 * Checks how lines added to the diary become records of a life, and how the panel shows these
 * records as rows. The records are read from newEventLog through Outline and the rows from the
 * panel's eventDataList, so what is kept and what is shown are checked apart. Other tests hand
 * text straight to the code that splits it into story and figures, migrates it or sorts it. The
 * tests on screen let the window settle first and then measure where a row has come to rest.
 */
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/actions/EventUtils.h"
#include "core/diary/EventLogPanel.h"
#include "core/diary/EventLogText.h"
#include "core/stats/StatChange.h"
#include "save/SaveDataManager.h"
#include "support/LifeTest.h"

namespace {

using EventLogText::YearHeader;

// "|" between records, and "-" for a footer.
std::string Outline(const GameData& life) {
    std::string outline;
    for (const EventLogEntry& year : life.newEventLog)
        for (const auto& record : year.eventLogDataList) {
            auto* header = dynamic_cast<HeaderEventLogData*>(record.get());
            auto* paragraph = dynamic_cast<TextEventLogData*>(record.get());
            // A cast to another kind of record gives null, so whatever is neither header nor
            // paragraph ends up as "-". The last record gets its "|" too, so an expected outline
            // ends with one.
            outline += (header ? header->ageText : paragraph ? paragraph->descText : "-") + "|";
        }
    return outline;
}

struct LifeLog : LifeTest {
    // Bound once, when the test is set up. If a restart replaced the panel, this reference would
    // dangle, so a test that restarts has to fetch the list anew.
    ui::List& rows = EventsManager::instance->eventLogPanel->eventDataList;
};

TEST_F(LifeLog, LinesGoOnWithAParagraphOrBeginOne) {
    SetAge(1);
    // The second argument works like a number of line breaks: 1 goes on with the paragraph before,
    // while 2 or none begins a new one. Right after a header there is no paragraph to go on with,
    // and this line must not turn up under "1 Year Old".
    EventsManager::AddEvent("Nothing to go on with.", 1);
    EventsManager::AddEvent("\nI walked.\n");
    EventsManager::AddEvent("I fell.", 1);
    EventsManager::AddEvent("I slept.", 2);
    SetAge(2);
    EXPECT_THAT(Outline(Life()), testing::EndsWith("|-|1 Year Old|I walked.\nI fell.|I slept.|-|2 Years Old|"));
}

TEST_F(LifeLog, OnlyThisYearIsLitAndANewLineChangesOneRow) {
    // Row 0 is the year's header, so the paragraph about the birth is row 1.
    auto& birth = rows.At<EventLogTextObj>(1);
    EXPECT_TRUE(birth.isThisYear.Get());
    SetAge(1);
    EXPECT_FALSE(birth.isThisYear.Get());

    EventsManager::AddEvent("I walked.");
    auto& last = rows.At<EventLogTextObj>(rows.Count() - 1);
    // A mark set on the row alone, not in its record. If the next line made the panel fill its
    // rows again, the text of the birth would come back and the mark would be gone.
    birth.descText = "untouched";
    EventsManager::AddEvent("I fell.", 1);
    EXPECT_EQ(last.descText.Get(), "I walked.\nI fell.");
    EXPECT_TRUE(last.isThisYear.Get());
    EXPECT_EQ(rows.At<EventLogTextObj>(1).descText.Get(), "untouched");
    EXPECT_EQ(rows.GetScroll().index, rows.Count() - 1);
}

TEST_F(LifeLog, FiguresStandApartFromTheirStory) {
    // The space at the end belongs to the case: the expected figures keep it, also before a line
    // break.
    const std::string joy = StatChange::FormattedChangeString(Stat::happiness, 4) + " ";
    const auto smallPrint = [](const std::string& text) { return "<size=36>" + text + "</size>"; };
    // Figures leave the story only from its end: with "They left." after them, the whole text
    // stays together. The break between story and figures turns into a space, and a blank line
    // between two figures shrinks to one break. The line about an allowance moves along with its
    // figure, which leaves the story empty.
    const std::tuple<std::string, std::string, std::string> cases[] = {
        {"I sang.\nTwice.", "I sang.\nTwice.", ""},
        {"I sang.\n" + joy + "\n\n" + joy, "I sang.", smallPrint(" " + joy + "\n" + joy)},
        {joy, "", smallPrint(joy)},
        {"I sang.\n" + joy + "\nThey left.", "I sang.\n" + joy + "\nThey left.", ""},
        {"My parents gave me my <b>allowance</b>!\n" + joy, "",
         smallPrint("My parents gave me my <b>allowance</b>! " + joy)},
        {"I paid the piper.", "I paid the piper.", ""},
        {"Height changed by: <color=#00FF00>+3 cm</color> (+2%)", "", "Height changed by: +3 cm (+2%)"},
    };
    for (const auto& [text, story, figures] : cases) {
        EventLogTextObj row;
        row.UpdateObj(TextEventLogData(text));
        EXPECT_EQ(row.descText.Get(), story);
        EXPECT_EQ(row.figuresText.Get(), figures);
    }
}

TEST_F(LifeLog, ALineForALifeNotYetShownDoesNotJoinTheOldOnesRows) {
    // The list still holds Ada's rows from before. Were the next line merely appended, row 1 would
    // go on telling of her birth instead of Jon's.
    GameController::instance->NewGame(CharacterCreation{"Jon", "Roux", "male", "France", {}});
    EventsManager::AddEvent("I cried.");
    EXPECT_THAT(rows.At<EventLogTextObj>(1).descText.Get(), testing::HasSubstr("Jon"));
    EXPECT_EQ(rows.Count(), 4);
}

TEST_F(LifeLog, TheOlderViewShowsTheLastYearsWholeAndLosesNone) {
    EventLogPanel& panel = *EventsManager::instance->eventLogPanel;
    panel.useOldEventLog = true;
    // The limit counts the years before the present one: with 2 at the age of 4, the rows are the
    // years 2, 3 and 4.
    panel.maxHistory = 2;
    for (int age = 1; age <= 4; age++) SetAge(age);
    EventsManager::AddEvent("I walked.");
    EventsManager::AddEvent("I fell.", 1);
    EventsManager::AddEvent("I slept.", 2);
    ASSERT_EQ(rows.Count(), 3);
    EXPECT_EQ(rows.At<EventLogYearObj>(0).logText.Get(), YearHeader(2));
    EXPECT_EQ(rows.At<EventLogYearObj>(2).logText.Get(), YearHeader(4) + "\n\nI walked.\nI fell.\n\nI slept.");

    // The switch shows with the next line added. Ada's birth is back in row 1 although the older
    // view had left that year out, so the limit cuts the rows and not the records.
    panel.useOldEventLog = false;
    EventsManager::AddEvent("I woke.");
    EXPECT_THAT(rows.At<EventLogTextObj>(1).descText.Get(), testing::HasSubstr("Ada"));
    EXPECT_EQ(rows.At<EventLogTextObj>(rows.Count() - 1).descText.Get(), "I woke.");
}

TEST_F(LifeLog, TheOlderViewEndsWithTheLifePointsUntilARevival) {
    EventsManager& events = *EventsManager::instance;
    events.eventLogPanel->useOldEventLog = true;
    Life().currLPGain = 3;
    events.PlayerDeath();
    ASSERT_EQ(rows.Count(), 2);
    EXPECT_THAT(ui::PlainText(rows.At<LPGainLogObj>(1).lpText.Get()), testing::StartsWith("Life Points: +3"));
    events.HandleAnotherYear();
    EXPECT_EQ(rows.Count(), 1);
}

TEST(LifeLogText, BecomesEntriesAndNothingOfItIsLost) {
    // Text without a header is filed under the life's present age, 7, and empty text still gives
    // that year its header. A header closes the year before it even with no line break in between,
    // and the last year stays open, without a footer.
    const std::pair<std::string, std::string> CASES[] = {
        {YearHeader(0) + "\n\nA.\nB.\n\nC.", "0 Years Old|A.\nB.|C.|"},
        {YearHeader(3) + "\n\nA." + YearHeader(4) + YearHeader(5) + "\n\n\nB.",
         "3 Years Old|A.|-|4 Years Old|-|5 Years Old|B.|"},
        {"No header at all.", "7 Years Old|No header at all.|"},
        {"", "7 Years Old|"},
    };
    for (const auto& [text, entries] : CASES) {
        GameData life;
        life.age = 7;
        life.eventLog = text;
        EventLogText::MigrateToNewEventLog(life);
        // The second run must find the work done: it may neither add the paragraphs again nor drop
        // them.
        EventLogText::MigrateToNewEventLog(life);
        EXPECT_EQ(Outline(life), entries);
    }
}

TEST(LifeLogText, TheFiguresOfOlderSavesGetTheirTag) {
    GameData life;
    // Here the records exist already and only their tags change. A small-print tag becomes a
    // figure when an italic label opens it, so "Ow." keeps its own. The inner italics of "$2m"
    // must not end the match early.
    life.newEventLog.emplace_back(7, false).InsertData(
        std::make_shared<TextEventLogData>("I fell.\n<size=30><i>Money:</i> -$2<i>m</i></size> <size=30><i>Joy:</i> -1"
                                           "</size> <size=30>Ow.</size>"),
        false);
    EventLogText::MigrateToNewEventLog(life);
    EXPECT_EQ(Outline(life),
              "7 Years Old|I fell.\n<figure><i>Money:</i> -$2<i>m</i></figure> "
              "<figure><i>Joy:</i> -1</figure> <size=30>Ow.</size>|");
}

using DiaryOnScreen = LifeTest;

// Its height is only a guess while the rows in sight are short ones, and changes as it glides to the long ones.
TEST_F(DiaryOnScreen, ComesToRestAtItsEndAfterARestart) {
    constexpr double TOP_OF_TABS = 810;
    engine::Window& window = player.Window();
    for (int age = 1; age <= 4; age++) {
        player.Age();
        EventsManager::AddEvent("That was all.");
        SaveDataManager::instance->Save();
        player.Restart();
        // Fetched again on each round, since the restart may have built another panel.
        ui::List& rows = EventsManager::instance->eventLogPanel->eventDataList;
        window.Settle();
        const auto end = window.PlaceOf(rows.At<EventLogTextObj>(rows.Count() - 1).descText);
        EXPECT_TRUE(end && end->y < TOP_OF_TABS) << "at " << age;
    }
}

TEST_F(DiaryOnScreen, RestsAtALongYearsHeadingOrWhereAPlayerHasScrolled) {
    constexpr double A_WHILE = 0.2;
    constexpr int PARAGRAPHS = 14, HEIGHT = 900;
    engine::Window& window = player.Window();
    ui::List& rows = EventsManager::instance->eventLogPanel->eventDataList;
    const int heading = rows.Count();
    SetAge(1);
    for (int i = 1; i <= PARAGRAPHS; i++) {
        std::string story = "I walked.";
        // The remainder is taken first, so the stories get 3, 6, 9 and 0 further sentences in
        // turn. Rows of such uneven height make a guess at the length of the list go wrong.
        for (int more = i % 4 * 3; more > 0; more--) story += " I told the parrot next door, and it told the postman.";
        EventsManager::AddEvent(story);
    }
    rows.ScrollTo(heading);
    const auto rest = [&] {
        window.Settle();
        EXPECT_EQ(window.Animate(A_WHILE), 0) << "It is still being drawn";
    };
    const auto isInSight = [&](int row) {
        const auto place = window.PlaceOf(rows.At<EventLogTextObj>(row).descText);
        return place && place->y < HEIGHT;
    };
    rest();
    EXPECT_TRUE(isInSight(heading + 1));
    EXPECT_FALSE(isInSight(rows.Count() - 1));

    window.PressKey("End");
    const ui::Text& end = rows.At<EventLogTextObj>(rows.Count() - 1).descText;
    for (const auto& [width, height] : {std::pair{900, 450}, {360, 640}}) {
        window.Resize(width, height);
        rest();
        const double place = window.PlaceOf(end).value().y;
        window.PressKey("End");
        // The list was at its end before the resize and must have stayed there while its lines
        // wrapped anew, so a second press of the key may not move the text at all.
        EXPECT_EQ(window.PlaceOf(end).value().y, place) << "It wasn't quite at its end";
    }
}

TEST(Obituary, TellsItsLinesInTheOrderOfTheirAges) {
    GameData life;
    // The line is filed under the life's age at that moment. "A" comes third but goes first with
    // its 12 years, "B" and "C" share the age of 30 and keep the order in which they came, and the
    // empty line leaves no gap.
    for (const auto& [age, line] : {std::pair{30, "B"}, {30, ""}, {12, "A"}, {30, "C"}}) {
        life.age = age;
        EventUtils::AddToObitData(life, line);
    }
    EXPECT_EQ(EventUtils::GetPrintableObitString(life.obitDataList), "\n\nA\n\nB\n\nC");
}

}  // namespace
