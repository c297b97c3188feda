// The game without eyes and without a pointer.
#include "engine/Reader.h"

#include "app/LooksAhead.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/creator/CharacterCreatorModal.h"
#include "core/diary/DiaryStory.h"
#include "core/diary/EventLogPanel.h"
#include "life/assets/houses/Buying.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/traits/TraitUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/SocialManager.h"
#include "life/people/pets/Pet.h"
#include "meta/settings/SettingsModal.h"
#include "support/LifeTest.h"
#include "ui/gallery/Gallery.h"
#include "ui/gallery/GalleryPages.h"
#include "ui/modal/EventResultModal.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/StatGainPreviewContainer.h"

using namespace engine::reader;
using testing::AllOf;
using testing::HasSubstr;
using testing::Not;

namespace {

// The tests put something on the screen, press a button by its name or a key, and compare the
// transcript that Hear returns. In it a part is one line with its role, its name in quotes, notes
// in parentheses and states such as "locked" or "focused", and nested parts are indented. News
// that is to be spoken stands there as a "notification".
struct Reader : LifeTest {
    // Running is a state of the reader and not of the fixture, so it has to be turned off here or
    // it would last into the next test.
    ~Reader() override { SetRunning(false); }

    // Once nothing moves any more.
    std::string Hear() {
        // Tests that want the transcript at a certain moment instead use RunFrames and Draw and
        // then call Transcript themselves.
        player.Window().Settle();
        return Transcript();
    }
    // The layout around the QML lets a case name several parts side by side, and the import is
    // there for that layout.
    std::string HearLook(const std::string& qml) {
        player.Window().ShowLook("import QtQuick.Layouts\nColumnLayout {" + qml + "}");
        return Hear();
    }
};

TEST_F(Reader, GetsEveryPartOnceAndWithoutTags) {
    // The transcripts are compared whole, so order, indentation and newlines count. Captions that
    // belong to a meter are merged into its line: "Energy", 3 to 10 and "3/10" give "Energy, 3 of
    // 10". A value such as "3/5" is read as "3 of 5" beside a meter of 3 to 5, while "7/35" beside
    // a meter at 20 stays as it is. In a dialog the button that buys also tells the cost, and
    // "Size" and "No" do not.
    const std::pair<const char*, const char*> cases[] = {
        {R"(Body { text: "A <b>bold</b> &amp; brave cat" } Body { text: "Gone"; visible: false })",
         "statictext \"A bold & brave cat\"\n"},
        {R"(Body { text: "Unlocked: Gym\nI slept.\nAnd woke" })", "statictext \"Unlocked: Gym. I slept. And woke\"\n"},
        {R"(Body { text: "I left Coppice & Lowe\nI slept" })", "statictext \"I left Coppice & Lowe. I slept\"\n"},
        {R"(StatMeter { label: "Health"; icon: "heart-pulse"; compact: true; value: 87; gain: -4 })",
         "progressbar \"Health, 87 of 100, down 4\"\n"},
        {R"(Caption { text: "Energy" } Meter { value: 3; to: 10 } Caption { text: "3/10" })",
         "progressbar \"Energy, 3 of 10\"\n"},
        {R"(QuietButton { label: "Drive"; enabled: false; need: "Age 16" })", "button \"Drive\" (Age 16) locked\n"},
        {R"(ActionTile { label: "Hug"; energy: 5; picked: true })", "button \"Hug\" (selected, costs 5 energy)\n"},
        {R"(ActionTile { label: "Fight"; energy: 5; note: "Health −9" })",
         "button \"Fight\" (costs 5 energy, Health −9)\n"},
        {R"(QuietButton { label: "Try"; extra: "Once a year"; Accessible.name: "Try Owls" })",
         "button \"Try Owls\" (Once a year)\n"},
        {R"(QuietButton { label: "Try"; extra: "Once a year"; Accessible.name: "Try Owls"; enabled: false; need: "Soon" })",
         "button \"Try Owls\" (Soon) locked\n"},
        {R"(Tabs { labels: ["Pets", "Kids"]; current: 1 })", "pagetab \"Pets\"\npagetab \"Kids\" (selected)\n"},
        {R"(ListRow { label: "Rex"; picking: true; picked: true })", "checkbox \"Rex\" checked\n"},
        {R"(ListRow { label: "Rex"; caption: "Dog"; end: "$5"; tail: IconButton { icon: "pencil" } })",
         "button \"Rex\" (Dog, $5)\n  button \"Edit\"\n"},
        {R"(Figure { label: "Fans"; value: "12"; note: "+2" })", "statictext \"Fans, 12, +2\"\n"},
        {R"(LedgerLine { label: "Salary"; amount: "+$12" })", "statictext \"Salary, +$12\"\n"},
        {R"(Figure { label: "Cash"; value: "$2.24&#8239;<i>m</i>" })", "statictext \"Cash, $2.24 million\"\n"},
        {R"(Caption { text: "<s>$5</s> <b>$4</b>" })", "statictext \"$5, now $4\"\n"},
        {R"(Caption { text: "✗\u202F$5" } Caption { text: "✗\u202FHome: 5 hearts" })",
         "statictext \"more than you have: $5\"\nstatictext \"not yet: Home: 5 hearts\"\n"},
        {R"(Caption { text: "$5/\u2060ticket" })", "statictext \"$5/ticket\"\n"},
        {R"(Caption { text: "~$5/\u2060yr" })", "statictext \"about $5 a year\"\n"},
        {R"(Standing { place: "3"; label: "Owls"; end: "15W"; you: true })", "statictext \"You: 3, Owls, 15W\"\n"},
        {R"(Listing { label: "Boat"; foot: QuietButton { label: "Buy"; note: "$9" } })",
         "statictext \"Boat\"\n  button \"Buy\" ($9)\n"},
        {R"(Slider { label: "Roses"; value: 7; shown: "7 roses" })", "slider \"Roses, 7 roses\"\n"},
        {R"(Slider { label: "Roses"; value: 7; shown: "7"; follows: "$14" })", "slider \"Roses, 7, $14\"\n"},
        {R"(Rectangle {
            Accessible.role: Accessible.Dialog
            Title { text: "Shop" } QuietButton { label: "Size" } Fact { text: "Cost"; end: "$5" }
            Row { QuietButton { label: "No" } PrimaryButton { label: "Buy" } }
        })",
         "dialog \"Shop\"\n  heading \"Shop\"\n  button \"Size\"\n  statictext \"Cost, $5\"\n  button \"No\"\n"
         "  button \"Buy\" (Cost, $5)\n"},
        {R"(Toggle { label: "Auto" } Pitch { value: 40 })",
         "checkbox \"Auto\"\nprogressbar \"The ball is at 40 of 100\"\n"},
        {R"(Figure { label: "Songs"; value: "3/5"; Meter { value: 3; to: 5 } })", "statictext \"Songs, 3 of 5\"\n"},
        {R"(Figure { label: "Fans"; value: "7/35"; Meter { value: 20 } })", "statictext \"Fans, 7/35\"\n"},
        {R"(ListRow { label: "Deacon"; Meter { value: 20 } Caption { text: "Success: 6%" } })",
         "button \"Deacon\" (20 of 100, Success: 6%)\n"},
    };
    for (const auto& [qml, heard] : cases) {
        EXPECT_EQ(HearLook(qml), heard);
        // The look is still on the screen, so this also asks whether it shows something that the
        // transcript lacks.
        EXPECT_THAT(FindUnread(Screens::FILLED), testing::IsEmpty());
    }
}

TEST_F(Reader, HearsWhoseButtonItIs) {
    const auto expectNoTwoAlike = [&](const std::string& place) {
        // std::ws drops the indentation, so nested buttons count too. A line is compared up to its
        // last quote, which leaves out notes and states: two buttons "Feed" fail even if one of
        // them is locked.
        std::istringstream heard(Hear());
        std::set<std::string> names;
        for (std::string line; std::getline(heard >> std::ws, line);)
            if (line.starts_with("button "))
                EXPECT_TRUE(names.insert(line.substr(0, line.rfind('"'))).second) << place << ": " << line;
        // Without this a page that has not opened would pass, having no buttons to compare.
        EXPECT_GT(names.size(), 4) << place;
    };
    SetAge(18);
    // It takes two pets for their buttons to be mistaken for each other.
    for (const char* name : {"Rex", "Momo"})
        Life().pets.emplace_back(SocialManager::GeneratePetAdoptionList()[0])->name = name;
    player.Press("Social");
    player.Choose("tabButtons", "Pets");
    expectNoTwoAlike("Pets");
    EXPECT_THAT(Hear(), HasSubstr("button \"Feed Momo\""));
    for (const char* dialog : {"Teams to join", "Nation: governments"}) {
        Gallery::Open(dialog);
        expectNoTwoAlike(dialog);
        // An open dialog would stay under the next one.
        ModalManager::instance->DropAllModals();
    }
}

TEST_F(Reader, HearsByNameWhatAnActivityChanges) {
    const auto strip = std::make_shared<StatGainPreviewContainer>();
    StatGainPreviewContainer::Icons gains, losses;
    std::string heard;
    // The expected text follows the order of the same tables that fill the icons, with gains
    // before losses.
    for (const auto& [trait, data] : TraitUtils::traitStaticDataDict) {
        gains.push_back(data.icon);
        heard += data.name + " up, ";
    }
    for (const auto& [part, data] : BodyDataUtils::bodyPartStaticDataDict) {
        losses.push_back(data.icon);
        heard += data.name + " Condition down, ";
    }
    // The strip is given icons and no names, so the names that are heard have to be found from the
    // icons.
    strip->SetStatChangeObjects(gains, losses);
    player.Window().Show(strip);
    // The last entry leaves a comma and a space behind it, and these two characters are cut off.
    EXPECT_EQ(Hear(), "statictext \"" + heard.substr(0, heard.size() - 2) + "\"\n");
    player.Window().Show(nullptr);
}

TEST_F(Reader, WhatItMissesIsFound) {
    const std::pair<const char*, const char*> cases[] = {
        {R"(Item { Accessible.ignored: true; Words { text: "Secret" } })", "shows \"Secret\""},
        {R"(IconButton { icon: "sword" })", "has no name"},
        {R"(MouseArea { onClicked: parent.x = 1 })", "takes clicks"},
    };
    // The other tests expect FindUnread to be empty, so it is tried here on looks that have one
    // fault each. HearLook is called just to show them.
    for (const auto& [qml, advice] : cases) {
        HearLook(qml);
        EXPECT_THAT(FindUnread(Screens::BLANK), testing::ElementsAre(HasSubstr(advice))) << qml;
    }
}

TEST_F(Reader, HearsADialogAloneAndComesBackToTheButtonThatOpenedIt) {
    // The heading of the year marks the page below; its absence further down proves that the
    // dialog is heard alone.
    EXPECT_THAT(Hear(), AllOf(HasSubstr("Ada Obi"), HasSubstr("Health, "), HasSubstr("heading \"0 Years Old")));
    Press("Save");
    EXPECT_THAT(Hear(), AllOf(testing::StartsWith("dialog \"Sav"), Not(HasSubstr("heading \"0 Years Old"))));
    EXPECT_THAT(Hear(), HasSubstr("\"Auto Save\" (Your life is saved as you play.) checked"));

    // A second dialog over the first. Title and text are both in its name, so they are told as it
    // gets the focus.
    ModalManager::instance->CreateGenericSuccessFailModal("Post", "A <b>letter</b> came.", true);
    EXPECT_THAT(Hear(), HasSubstr("dialog \"Post. A letter came.\" focused"));
    Press("Okay");
    // The upper dialog has to be gone before "Close" is sought in the lower one, so the screen
    // settles here and the text is not needed.
    Hear();
    Press("Close");
    EXPECT_THAT(Hear(), HasSubstr("button \"Save\" focused"));
}

TEST_F(Reader, HearsADialogAlsoWhereItsLookServesAgain) {
    // The second visit matters: the dialog has to take the focus again. The pattern stays within
    // the first line, so a focus on some button inside does not count.
    for (int visit = 1; visit <= 2; visit++) {
        Hear();
        Press("Shop");
        EXPECT_THAT(Hear(), testing::ContainsRegex("^dialog \"Brindle Shop[^\n]* focused")) << visit;
        Press("Close");
    }
}

TEST_F(Reader, HearsAllOfADialogThatWasCoveredAtOnce) {
    // After 0.1 seconds the first dialog was covered too early to be heard, so it is told with its
    // text when it comes back. After a full second the title is enough; the closing quote after
    // "Cup" makes sure that no text follows.
    for (const auto& [seconds, heard] : {std::pair(0.1, "dialog \"Cup. Round one.\""), {1, "dialog \"Cup\""}}) {
        ModalManager::instance->CreateGenericConfirmModal("Cup", "Round one.");
        player.Window().Animate(seconds);
        // AT_ONCE opens this dialog over the first, and the "Okay" below uncovers it again.
        ModalManager::instance->CreateGenericConfirmModal("Next Match", "It begins.", "", {}, Turn::AT_ONCE);
        Hear();
        Press("Okay");
        EXPECT_THAT(Hear(), HasSubstr(heard));
        // This closes "Cup" itself, so the second round begins without it.
        Press("Okay");
    }
}

TEST_F(Reader, KeepsTheKeyboardWhenTheDeedTakesAwayTheButtonThatOpenedIt) {
    SetAge(18);
    SocialMediaUtils::CreatePostableResultModal("I won!", "trophy",
                                                {SocialMediaTopic::CELEBRATION, "Winner", "I won!", "trophy"});
    Hear();
    // The first press opens the dialog of the post and the second one sends it. The button that
    // opened it then reads "Posted", so the focus goes to the dialog around it instead.
    Press("Post");
    Hear();
    Press("Post");
    EXPECT_THAT(Hear(), AllOf(HasSubstr("dialog \"I won!\" focused"), HasSubstr("\"Posted\"")));
}

TEST_F(Reader, HearsAllOfAQuestionThatFollowsAPick) {
    SetAge(18);
    Homes::ShowHouseListing(false);
    Hear();
    // The pick is made with the keys alone: Tab goes to an offer and Return takes it, which brings
    // up the question.
    player.Window().PressKey("Tab");
    player.Window().PressKey("Return");
    EXPECT_THAT(Hear(), HasSubstr("dialog \"Buy Property. Are you sure"));
}

TEST_F(Reader, HearsWithAStoryWhatItChanged) {
    // What the story changed belongs to the name of the dialog, after title and text. A meter from
    // 60 to 62 is told by its new value and the difference, "62 of 100, up 2".
    const auto outcome = ModalManager::instance->Open<EventResultModal>();
    outcome->SetStory("A stray", "It stayed.");
    outcome->AddMeter("Happiness", "happy", 60, 62);
    outcome->moneyText = "−$30";
    EXPECT_THAT(Hear(), testing::StartsWith(
                            "dialog \"A stray. It stayed. Happiness, 62 of 100, up 2. Money, −$30\" focused\n"));
    const std::pair<const char*, const char*> offers[] = {
        {"Options", "\"Dry food ($5)\" checked"},
        {"Event with previews", "\"Apologize to your mother\" (Happiness -2, Karma +4, Closeness +8)"},
        {"Negotiation", "statictext \"Total Value, $120,000,000\""}};
    for (const auto& [dialog, heard] : offers) {
        // This stands first in the loop because the outcome above is still open in the first
        // round.
        ModalManager::instance->DropAllModals();
        Gallery::Open(dialog);
        EXPECT_THAT(Hear(), HasSubstr(heard));
    }
}

TEST_F(Reader, HearsWhatNoKeyReachesOnAPageThatAKeyOpens) {
    SetAge(18);
    Hear();
    // The finances are text without a stop for the keyboard, so they are told as a notification
    // when the page opens.
    Press("Assets");
    EXPECT_THAT(Hear(), HasSubstr("notification \"Finances. Net income "));
    Press("Residence");
    EXPECT_THAT(Hear(), testing::ContainsRegex("notification \"[^\n]*, Parents"));
    SetRunning(true);  // It is no news of that press as well.
    Press("Finances");
    // The second pattern spans lines, so it finds two notifications wherever they stand; one press
    // may give one.
    EXPECT_THAT(Hear(), AllOf(HasSubstr("notification \"Finances. Net income "),
                              Not(testing::ContainsRegex("notification(.|\n)*notification"))));
    // The next key ends the notification, which must not be told again.
    player.Window().PressKey("Tab");
    EXPECT_THAT(Hear(), Not(HasSubstr("notification")));
}

TEST_F(Reader, TheKeyboardComesOnlyToWhatIsThere) {
    // Looks that are made ahead exist before they are shown. If Tab went into one of them, the
    // transcript would have no focused part, which each step below checks.
    MakeLooksAhead(player.Window());
    Hear();
    player.Press("Feats");
    Hear();
    for (int step = 0; step < 30; step++) {
        player.Window().PressKey("Tab");
        EXPECT_THAT(Hear(), HasSubstr(" focused")) << step;
    }
}

TEST_F(Reader, TheKeyboardGoesThroughALongListInItsOrder) {
    // The list repeats these seven, so row 7 is "Mom" again and row 19 is "Kofi", as 19 % 7 is 5.
    // The pattern needs just the beginning of a name.
    const std::string guests[] = {"Mom", "Theo", "Uncle", "Siobh", "Your landlord", "Kofi", "Dr. Halloran"};
    // In a window this small the rows do not all fit, so the keyboard has to bring later ones into
    // sight.
    player.Window().Resize(360, 640);
    Gallery::Open("Lists");
    Hear();
    // The number of stops is fixed: if something above the list is added or removed, the rows
    // below are off by as much.
    for (int step = 0; step < 10; step++) player.Window().PressKey("Tab");  // what stands above it
    for (int row = 0; row < 20; row++) {
        player.Window().PressKey("Tab");
        EXPECT_THAT(Hear(), testing::ContainsRegex("button \"" + guests[row % 7] + "[^\n]* focused")) << row;
    }
}

TEST_F(Reader, TabReachesEveryRowOfAListAlsoWhereRowsAreOpen) {
    // The keys follow each other without settling in between, as from a player who types fast.
    const auto press = [&](std::initializer_list<const char*> keys) {
        for (const char* key : keys) player.Window().PressKey(key);
    };
    const auto expectReached = [&](const std::string& name) {
        EXPECT_THAT(Hear(), HasSubstr("button \"" + name + "\" focused\n"));
    };
    Gallery::Open("Nation: targets");
    Hear();
    auto& nations = *player.Front().Find<ui::List>("listAdapter");
    // The names are read from the rows themselves, so the test does not depend on which nations
    // there are.
    const auto nameOf = [&](int index) { return nations.GetRow(index)->Find<ui::Text>("nameText")->Get(); };
    constexpr int OPENED = 6;
    for (int row = 0; row < OPENED; row++) {
        // A row has two stops and the second is its "Show more" button. Return opens the row and
        // leaves the focus there, so the same two steps lead on to the next one.
        press({"Tab", "Tab"});
        expectReached("Show more of " + nameOf(row));
        press({"Return"});
    }
    // On the way back the rows are open and their buttons say "Show less". Two steps back from the
    // first row lead to "Close", where the keyboard came from.
    for (int row = OPENED - 1; row >= 0; row--) {
        expectReached("Show less of " + nameOf(row));
        press({"Shift+Tab", "Shift+Tab"});
    }
    expectReached("Close");

    // A list begins at its end, or at what one has scrolled to.
    const std::string last = "Show more of " + nameOf(nations.Count() - 1);
    // Going back from "Close" leads round to the end of the list. The last row was not opened, so
    // it says "Show more".
    press({"Shift+Tab", "Shift+Tab"});
    expectReached(last);
    // Two of these steps lead back to "Close" and two more to the button of the first row, which
    // is still open.
    press({"Tab", "Tab", "Tab", "Tab"});
    expectReached("Show less of " + nameOf(0));
    press({"End", "Shift+Tab"});
    expectReached(last);
}

TEST_F(Reader, TabFindsTheOnlyOpenRowFarOutOfSight) {
    // A screen with nothing but a list, which the look below reaches as v.list.
    struct Links : ui::Screen {
        ui::List list;
        SCREEN(Links, list)
    };
    const auto links = std::make_shared<Links>();
    for (int row = 0; row < 200; row++) {
        const auto link = std::make_shared<CommunityListObj>();
        link->linkBtn = std::to_string(row);
        // One row of 200 has a button to stop at. In a list 400 high it is far out of sight, so
        // Tab has to find it beyond the rows that are shown.
        link->linkBtn.SetActive(row == 120);
        links->list.Add(link);
    }
    player.Window().ShowLook(R"(Column {
        QuietButton { label: "Before" }
        Rows { field: v.list; width: 300; height: 400 }
        QuietButton { label: "After" }
    })",
                             links);
    Hear();
    // The button of a row is named by its number, so "120" is the open one. The steps go over it
    // in both directions, with nothing between it and its neighbours.
    const std::pair<const char*, const char*> steps[] = {
        {"Tab", "Before"}, {"Tab", "120"}, {"Tab", "After"}, {"Shift+Tab", "120"}, {"Shift+Tab", "Before"}};
    for (const auto& [key, reached] : steps) {
        player.Window().PressKey(key);
        EXPECT_THAT(Hear(), HasSubstr("button \"" + std::string(reached) + "\" focused\n"));
    }
}

TEST_F(Reader, TheKeyboardGoesIntoTheTabThatItOpensAndBackByEscape) {
    SetAge(18);
    // What has the focus after the tab opens. The names are beginnings, and the pattern lets the
    // rest of the line follow.
    const std::pair<const char*, const char*> firsts[] = {
        {"School", "pagetab \"Studies"}, {"Career", "button \"Find a Job"}, {"Feats", "button \"Help"}};
    for (const auto& [tab, first] : firsts) {
        Hear();
        Press(tab);
        EXPECT_THAT(Hear(), testing::ContainsRegex(std::string(first) + "[^\n]* focused"));
        // Escape has to lead back to the tab itself, so that the next one can be chosen from
        // there.
        player.Window().PressKey("Escape");
        EXPECT_THAT(Hear(), testing::ContainsRegex("pagetab \"" + std::string(tab) + "\" \\(selected\\) focused"));
    }
}

TEST_F(Reader, HearsWhatIsLockedButBeginsWithWhatCanBeDone) {
    const auto key = [&](const char* name) {
        player.Window().PressKey(name);
        return Hear();
    };
    Hear();
    // While the reader runs, locked buttons are stops too, so that their need can be heard.
    SetRunning(true);
    Press("Misc");
    // "Movies" is locked and is passed over as a place to begin, though it can be heard.
    EXPECT_THAT(Hear(), AllOf(HasSubstr("button \"Movies\" (Age 16) locked\n"),
                              HasSubstr("button \"Hospital\" (Free) focused")));
    // Shift+Tab leads back to a locked button. Return and Space do nothing on it, and it keeps the
    // focus.
    for (const char* name : {"Shift+Tab", "Return", "Space"})
        EXPECT_THAT(key(name), HasSubstr("button \"Travel\" (Age 18) locked focused"));

    SetRunning(false);  // Who sees the lock needs no stop there.
    for (int step = 0; step < 30; step++) EXPECT_THAT(key("Tab"), Not(HasSubstr("locked focused")));
}

TEST_F(Reader, HearsWhatADropDownMarksAndWhatChanceHasChosen) {
    const auto key = [&](const char* name) {
        player.Window().PressKey(name);
        return Hear();
    };
    GameController::instance->ShowCharCreation([] {});
    Hear();
    auto& creator = dynamic_cast<CharacterCreatorModal&>(player.Front());
    // Chance has chosen a country; the first is set instead, so that Down leads to the offer at 1.
    creator.countryDropdown = 0;
    Hear();
    Press("Born in");
    // In the dialog, or closing it would tell all of that anew.
    EXPECT_THAT(Hear(), AllOf(HasSubstr("\n  popupmenu \"Born in"), Not(HasSubstr("notification"))));
    EXPECT_THAT(key("Down"), HasSubstr("notification \"" + creator.countryDropdown.GetOffers().at(1).text + "\""));
    // Letters typed one after another are sought together: "NO" finds "North", and "NOQ" finds
    // nothing. Backspace takes the Q away again, so Return chooses what "NO" had found.
    key("N");
    EXPECT_THAT(key("O"), HasSubstr("notification \"North"));
    EXPECT_THAT(key("Q"), HasSubstr("notification \"Nothing by that name\""));
    key("Backspace");
    EXPECT_THAT(key("Return"), AllOf(HasSubstr("combobox \"Born in North"), Not(HasSubstr("notification"))));

    SetRunning(true);
    // The gender was drawn by chance, so the test presses whichever is not chosen.
    const std::string other = creator.genderChoice.Get() == 0 ? "Female" : "Male";
    Press(other);
    EXPECT_THAT(Hear(), AllOf(HasSubstr("radiobutton \"" + other + "\" checked focused"),
                              HasSubstr("notification \"selected\"")));
    const int gender = creator.genderChoice.Get();
    const std::string name = creator.firstNameInput.Get();
    // Chance can draw the same again, so the presses go on until both the gender and the first
    // name differ from before.
    for (Patience patience; creator.genderChoice.Get() == gender || creator.firstNameInput.Get() == name;
         patience.Wane())
        Press("Randomize");
    EXPECT_THAT(Hear(), testing::ContainsRegex("notification \"First Name, [^\n]*, selected\""));
    EXPECT_THAT(key("Tab"), Not(HasSubstr("notification")));
}

TEST_F(Reader, HearsWhatAPressHasChangedWhereTheKeyboardStays) {
    Hear();
    SetRunning(true);
    // The last field goes into a regular expression, so a full stop in it is escaped.
    const struct {
        const char *dialog, *button, *heard;
    } cases[] = {
        {"Dating cards", "Nope", "4 pages[^\n]*, [0-9]+\\. [^\n]+ of 100\""},
        {"Gift code", "Enter", "Please enter something first\\.\""},
        {"Pick several", "Bowling", "1 of 3 selected\""},
    };
    for (const auto& [dialog, button, heard] : cases) {
        Gallery::Open(dialog);
        Hear();
        Press(button);
        // The focus stays on the button that was pressed, so the change elsewhere has to come as a
        // notification.
        EXPECT_THAT(Hear(), testing::ContainsRegex("notification \"" + std::string(heard)));
        ModalManager::instance->DropAllModals();
    }

    // A row that folds lets others into sight, which is no news.
    Gallery::Open("Nation: targets");
    Hear();
    Press("Show more of");
    EXPECT_THAT(Hear(), HasSubstr("notification \"Show less of"));
    Press("Show less of");
    // The pattern allows no full stop before the closing quote, so a second sentence in the
    // notification would fail.
    EXPECT_THAT(Hear(), testing::ContainsRegex("notification \"Show more of [^.\"]+\""));
}

TEST_F(Reader, HearsOnceWhatAPageHasAndWhetherASectionIsOpen) {
    SetAge(18);
    Hear();
    SetRunning(true);
    Press("Assets");
    Hear();
    Press("Vehicles");
    // The closing quote and the second matcher make sure that the empty page is told by itself and
    // not once more behind "selected".
    EXPECT_THAT(Hear(), AllOf(HasSubstr("notification \"No Owned Cars\""), Not(HasSubstr("selected. No Owned Cars"))));
    Press("Skills");
    Hear();
    // The cases are one sequence: the second press on "Music Skills" closes what the first has
    // opened.
    const std::pair<const char*, const char*> cases[] = {
        {"Skills", "selected. Music Skills, closed"}, {"Music Skills", "open. Guitar"}, {"Music Skills", "closed\""}};
    for (const auto& [button, heard] : cases) {
        Press(button);
        EXPECT_THAT(Hear(), HasSubstr("notification \"" + std::string(heard)));
    }
}

TEST_F(Reader, HearsWhatComesIntoSightAlsoInADialogOverAnother) {
    // The window is small so that the help does not fit and End has something to bring into sight.
    player.Window().Resize(360, 640);
    Hear();
    Press("Save");
    Gallery::Open("Help: life points");
    Hear();
    SetRunning(true);
    player.Window().PressKey("End");
    EXPECT_THAT(Hear(), HasSubstr("notification \""));
}

TEST_F(Reader, IsNotWaitedForWhileThePlayerTouchesTheScreen) {
    Hear();
    SetRunning(true);
    // The answer follows the last input: a touch or a click turns it off, and a press through the
    // reader or a key turns it on again.
    EXPECT_TRUE(IsListenedTo());
    player.Window().Touch({5, 5});
    EXPECT_FALSE(IsListenedTo());
    Press("Save");
    EXPECT_TRUE(IsListenedTo());
    player.Window().Click({5, 5});
    EXPECT_FALSE(IsListenedTo());
    player.Window().PressKey("Tab");
    EXPECT_TRUE(IsListenedTo());
}

TEST_F(Reader, HearsWhereASliderHasMovedAndComesBackToItAfterADialog) {
    Gallery::Open("Amounts");
    // Hear runs before each Tab, so the loop ends with the slider in focus. After 20 steps without
    // it, the expectation below fails.
    for (int i = 0; i < 20 && Hear().find("\"Effort, 7\" (Asleep to Alarming) focused") == std::string::npos; i++)
        player.Window().PressKey("Tab");
    // One step from 7 gives 8. The line of the slider tells it whole, and the notification is just
    // the new value.
    player.Window().PressKey("Right");
    EXPECT_THAT(Hear(),
                AllOf(HasSubstr("\"Effort, 8\" (Asleep to Alarming) focused"), HasSubstr("notification \"8\"")));
    ModalManager::instance->CreateGenericConfirmModal("Post", "A letter came.");
    Hear();
    Press("Okay");
    Hear();
    // No Tab comes before this key, so it can move the slider from 8 to its end at 10 just if the
    // focus has come back from the dialog.
    player.Window().PressKey("End");
    EXPECT_THAT(Hear(), HasSubstr("\"Effort, 10\" (Asleep to Alarming) focused"));
}

TEST_F(Reader, HearsTheYearsNewsAndBannersOnceAndTheDiaryHasADot) {
    // Events of chance would bring news of their own, so they are turned off and the year gets
    // this step instead.
    EventsManager::instance->disableGeneralEvents = true;
    EventsManager::instance->yearSteps.push_back({"News", [] {
                                                      EventsManager::AddEvent("It snowed in <b>July</b>.");
                                                      const DiaryStory story("I met a cat.");  // Its dialog tells it.
                                                      story.GoOn(
                                                          [] { EventsManager::AddEvent("It followed me home."); });
                                                  }});
    // At this age there is a school page to go to, so the year's news comes while another page
    // than the diary is open.
    SetAge(6);
    player.Press("School");
    // Frames are counted here instead of waiting for rest, as the moment of a notification
    // matters.
    const auto hearAtOnce = [&](int frames) {
        engine::RunFrames(frames);
        player.Window().Draw();
        return Transcript();
    };
    EventsManager::instance->Advance();
    // The story is still open after 20 frames, so what follows it has not been added yet and must
    // be missing.
    EXPECT_THAT(hearAtOnce(20),
                AllOf(testing::ContainsRegex("notification \"[^\n]*It snowed in July\\."), Not(HasSubstr("a cat")),
                      Not(HasSubstr("followed me")), HasSubstr("pagetab \"Diary\" (Something new)")));
    // Opening the diary takes the dot from its tab, and the news is not told a second time.
    player.Press("Diary");
    EXPECT_THAT(Hear(), AllOf(Not(HasSubstr("notification")), Not(HasSubstr("pagetab \"Diary\" (Something new)"))));

    // The banner is queued before the dialog but has to wait until that is closed; then it is told
    // without its tags.
    ModalManager::instance->QueueAchievementPopup({"Well done", "Live to be <b>100</b>"});
    ModalManager::instance->CreateGenericSuccessFailModal("Post", "A letter came.", true);
    EXPECT_THAT(hearAtOnce(20), Not(HasSubstr("notification")));  // The dialog would cut it short.
    engine::reader::Press("Okay");
    EXPECT_THAT(hearAtOnce(20), HasSubstr("notification \"Well done. Live to be 100\""));
}

TEST_F(Reader, HearsOfAYearWithoutNews) {
    EventsManager::instance->disableGeneralEvents = true;
    // With the other steps gone the year consists of this one, which raises the age from 0 to 1
    // itself.
    EventsManager::instance->yearSteps.clear();
    EventsManager::instance->yearSteps.push_back({"Age", [] { Life().age++; }});
    EventsManager::instance->Advance();
    engine::RunFrames(20);
    player.Window().Draw();
    EXPECT_THAT(Transcript(), HasSubstr("notification \"1 year old\""));
}

TEST_F(Reader, HearsNothingAgainThatADialogOfTheYearHasTold) {
    EventsManager::instance->disableGeneralEvents = true;
    EventsManager::instance->yearSteps.push_back({"News", [] {
                                                      EventsManager::AddEvent("I'm now old enough to <b>sing</b>.");
                                                      EventsManager::AddEvent("It snowed.");
                                                      ModalManager::instance->CreateBasicModal(
                                                          "Coming of Age", "You are now old enough to <b>sing</b>!",
                                                          "happy", {{"Great"}});
                                                  }});
    SetAge(6);
    EventsManager::instance->Advance();
    EXPECT_THAT(Hear(), HasSubstr("enough to sing!"));
    Press("Great");
    // One drawing without settling shows the page right after the dialog has closed; the
    // notification is looked for 20 frames later.
    player.Window().Draw();
    EXPECT_THAT(Transcript(), HasSubstr("client \"Age to 8\""));  // and not "Aging..."
    engine::RunFrames(20);
    player.Window().Draw();
    // The year went from 6 to 7. Directly after the age comes the snow, with nothing of the
    // singing in between.
    EXPECT_THAT(Transcript(), testing::ContainsRegex("notification \"7 years old\\. It snowed\\.\""));
}

TEST_F(Reader, ALongYearIsReadFromItsHeadingAndWhatFollowsAtItsEnd) {
    EventsManager::instance->disableGeneralEvents = true;
    // Thirty lines do not fit into a window 640 high, so it shows which end the page has scrolled
    // to.
    EventsManager::instance->yearSteps.push_back({"News", [] {
                                                      for (int line = 0; line < 30; line++)
                                                          EventsManager::AddEvent("I counted sheep number " +
                                                                                  std::to_string(line) + ".");
                                                  }});
    player.Window().Resize(360, 640);
    player.Age();
    EXPECT_THAT(Hear(), AllOf(HasSubstr("heading \"1 Year Old"), HasSubstr("number 0."), Not(HasSubstr("number 29."))));
    EventsManager::AddEvent("I slept.");
    EXPECT_THAT(Hear(), AllOf(HasSubstr("I slept."), HasSubstr("number 29.")));
}

TEST_F(Reader, TheKeyboardScrollsListsAndPages) {
    const auto key = [&](const char* name) {
        player.Window().PressKey(name);
        return Hear();
    };
    for (int line = 0; line < 80; line++)
        EventsManager::AddEvent("I counted sheep number " + std::to_string(line) + ".");
    player.Window().Resize(360, 640);
    // The space before the number and the full stop after it make "number 1." match that line
    // alone and not 11 or 71. The page begins at its end, so the early lines are out of sight.
    EXPECT_THAT(Hear(), AllOf(HasSubstr("number 79."), Not(HasSubstr("number 1."))));
    EXPECT_THAT(key("Home"), AllOf(HasSubstr("heading \"0 Years Old"), Not(HasSubstr("number 79."))));
    EXPECT_THAT(key("End"), HasSubstr("number 79."));

    Gallery::Open("Amounts");
    Hear();
    const ui::Slider& slider = *player.Front().Find<ui::Slider>("slider");
    // The place is measured in the window, so scrolling down moves the slider up and makes y
    // smaller, by more than 100 for a page.
    const double before = player.Window().PlaceOf(slider).value().y;
    key("PgDown");
    EXPECT_LT(player.Window().PlaceOf(slider).value().y, before - 100);
}

}  // namespace
