/*
 * Tries fields, lists and screens, mostly without a window, and the turning of tagged text into
 * styled text. A field changes either by assignment, as from the game, or by Enter and Click, as
 * from the player, and the tests hold these two ways apart. NumberRow and Numbers exist only for
 * these tests.
 */
#include "engine/Markup.h"
#include "support/GameTest.h"

namespace {

using Screens = EngineTest;
using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;

struct NumberRow : ui::Screen {
    ui::Text numberText;
    ui::Button removeBtn;
    ui::Toggle isOpen;
    SCREEN(NumberRow, numberText, removeBtn, isOpen)

    void UpdateObj(int number) { numberText = std::to_string(number); }
};

// Both this screen and its row have a numberText, and the row comes first, which is what lets Find
// show its order.
struct Numbers : ui::Screen {
    NumberRow best;
    ui::List all;
    ui::Text numberText;
    SCREEN(Numbers, best, all, numberText)
};

TEST_F(Screens, OnlyThePlayersChangeRunsAListener) {
    ui::Slider price;
    int heard = 0;
    price.onEnter = [&] { heard++; };
    // From 10 to 95 in steps of 10. The 500 is held to 95, though no step ends there, and the 44
    // goes to 40.
    price.Offer({10, 95, 10});
    price = 500;
    EXPECT_EQ(price.Get(), 95);
    price.Enter(44);
    EXPECT_EQ(price.Get(), 40);
    price.SetInteractable(false);
    price.Enter(20);
    // Only the 44 was heard: the assignment is silent, and the 20 came while the slider was
    // locked.
    EXPECT_EQ(heard, 1);

    ui::Input name;
    name.SetInteractable(false);
    name.Enter("Ada");
    EXPECT_EQ(name.Get(), "");
}

TEST_F(Screens, AFailingPressIsReportedAndAHiddenButtonIsDeaf) {
    ui::Button button;
    button.onClick = [] { throw std::runtime_error("broken"); };
    button.Click();
    button.SetActive(false);
    button.Click();
    // One report for two clicks, as the second came when the button was hidden.
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("broken")));
}

TEST_F(Screens, FindGoesDepthFirstAndSeesWhatIsHidden) {
    Numbers screen;
    screen.best.SetActive(false);
    EXPECT_EQ(screen.Find("Numbers"), &screen);
    EXPECT_EQ(screen.Find("numberText"), &screen.best.numberText);
    // Case counts, so this matches neither the field numberText nor the row's type NumberRow.
    EXPECT_EQ(screen.Find("NumberText"), nullptr);
}

TEST_F(Screens, ARowStaysWithItsRecordAndMayRemoveItself) {
    ui::List list;
    const auto one = std::make_shared<int>(1), two = std::make_shared<int>(2);
    const auto wire = [&](NumberRow& row, std::shared_ptr<int>) {
        // Clear takes the row away while its own listener runs, and the row is written to
        // afterwards. Both must therefore live until the click is over.
        row.removeBtn.onClick = [&] { list.Clear(), row.numberText = "gone"; };
    };
    list.Show<NumberRow>(std::vector{one, two}, wire);
    list.At<NumberRow>(1).isOpen.Enter(true);
    *two = 22;
    // The records change places. The open row was at 1 and is found at 0, so rows go by the
    // record's pointer and not by position, and the new value 22 is shown.
    list.Show<NumberRow>(std::vector{two, one}, wire);
    EXPECT_TRUE(list.At<NumberRow>(0).isOpen.Get());
    EXPECT_EQ(list.At<NumberRow>(0).numberText.Get(), "22");
    list.At<NumberRow>(0).removeBtn.Click();
    EXPECT_EQ(list.Count(), 0);
}

TEST_F(Screens, AMissingLookIsReported) {
    Player player(1);
    player.Window().Show(std::make_shared<Numbers>());
    EXPECT_THAT(Errors::TakeReported(), ElementsAre(HasSubstr("Numbers.qml")));
}

TEST(Markup, DrawsOurTagsAndNothingElse) {
    // Crossed tags are closed and opened again so that they nest. The alpha moves from the end to
    // the front, #11223344 to #44112233. U+2060 forbids a line break where it stands, and &#8239;
    // is a narrow space that does not break. Tags other than ours are escaped and shown as text.
    const std::pair<const char*, const char*> cases[] = {
        {"<B>Arm</B>", "<b>Arm</b>"},
        {"<b>a<i>b</b>c", "<b>a</b><b><i>b</i></b><i>c</i>"},
        {"a</b><i></i>b", "ab"},
        {"<color=#11223344>a</color>", "<font color='#44112233'>a</font>"},
        {"<nobr>a b</nobr>\n", "a&nbsp;b<br>"},
        {"-5, (-$5) and 50 %", "−\u20605, (−\u2060$5) and 50%"},
        {"<b>3</b>-1, Goals % - B-52", "<b>3</b>-\u20601, Goals % - B-\u206052"},
        {"$5/yr, $2<i>m</i>/yr, soccer/football", "$5/\u2060yr, $2&#8239;<i>m</i>/\u2060yr, soccer/football"},
        {"<img src='x'> & 1 <", "&lt;img src='x'&gt; &amp; 1 &lt;"},
        {"<color='><a>", "&lt;color='&gt;&lt;a&gt;"},
        {"$987.66<i>b</i>", "$987.66&#8239;<i>b</i>"},
    };
    for (const auto& [tagged, styled] : cases) EXPECT_EQ(engine::ToStyledText(tagged, Color()), styled);
}

TEST(Markup, SetsAFigureSmallWithAQuietLabelAndKeepsItsUnit) {
    const auto styled = [](std::string text) { return engine::ToStyledText(text, Color::Rgb(0x112233)); };
    // The label loses its italics and takes the colour given to styled, 0x112233 with full alpha
    // in front. The amount turns bold, and the unit stays tied to it by a narrow space that does
    // not break.
    const std::string figure = "<figure><i>Money Lost:</i> <nobr>-$2.24<i>m</i></figure>",
                      look =
                          "<font size='2'><font color='#FF112233'>Money&nbsp;Lost:</font></font>"
                          "<font size='2'><b>&nbsp;</b></font><font size='2'><b>−\u2060$2.24</b></font>"
                          "&#8239;<i><font size='2'><b>m</b></font></i>";
    EXPECT_EQ(styled(figure), look);
    EXPECT_EQ(styled(figure + " " + figure + "\nNo more."), look + "&nbsp;&nbsp;&nbsp; " + look + "<br>No more.");
    // A label that begins a line stands as far left as the others, whatever number came before it.
    EXPECT_THAT(styled("<figure><i>Karma:</i> +5</figure> " + figure), EndsWith("</font>&nbsp;&nbsp;&nbsp; " + look));
    EXPECT_EQ(ui::PlainText(figure), "Money Lost: -$2.24m");
}

}  // namespace
