// When a rule that is named here changes, its page changes with it: tests/app/HelpPagesTest.cpp knows their numbers.
#include "ui/modal/HelpPages.h"

#include "util/ZtUtils/Strings.h"

#include <map>

namespace {

using enum HelpModalType;

// clang-format off
const std::map<HelpModalType, HelpPage> PAGES = {
{ONBOARDING, {"house_with_garden", "Welcome to Brindle Life", "One life, a year at a time.", {
    {"birthday_cake", "Grow older", "Press <b>Age</b> to live a year."},
    {"thinking_face", "Make choices", "They change your health, your happiness and your money."},
    {"people_hugging", "Keep people close", "Spend time with family and friends under <b>Social</b>."},
    {"candle", "Leave the light on", "When a life ends, begin a new one, or go on as your child."}}}},

{HELP_LIST, {"open_book", "Help", "What would you like to know more about?", {}}},

{LIFE_POINTS, {"lp", "Life Points", "What you keep from one life to the next.", {
    {"older_person", "Earn them by living",
     "Every 25th birthday earns a point, and so does every tenth year in a special career. Dying with more than $500,000 in "
     "cash earns one, and much larger fortunes up to four. They are paid out at the first death. Years that you buy after it earn none."},
    {"trophy", "Claim them",
     "The last star of an achievement earns a life point. Claim it in the achievements tab."},
    {"shopping_bags", "Spend them",
     "The shop sells items that stay with you in every life, and refills that cost more each time you use them in a year."},
    {"sparkles", "Cheat death",
     "When a life ends, points can buy it five more years."}}}},

{ACHIEVEMENTS, {"trophy", "Achievements", "Goals that reach across all your lives.", {
    {"chart_increasing", "Step by step",
     "Many achievements come in tiers: reach one, and the next is waiting. They belong to you and not to one character, "
     "so what you have completed stays completed when a life ends."},
    {"wrapped_gift", "Claim your reward",
     "A banner tells you of every star, and the last one earns a life point. Tap it, or open the achievements tab, to "
     "claim it."},
    {"key", "Open special careers",
     "Most special careers ask for a set of achievements. Complete the whole set, and that career is open to you in "
     "every life from then on. All but the CEO also take an item from the shop."}}}},

{CEO, {"office_building", "CEO", "Build companies, and climb the rich list.", {
    {"busts_in_silhouette", "Companies",
     "You can own up to eight, and run each alone. Employees let you restock more: hire while salaries stay below a "
     "tenth of yearly sales."},
    {"package", "Products",
     "They are a company's only income, and it can have five. Each year sell first, collect dividends, advertise, and "
     "restock last: ads cost a tenth of the goods on the shelves, and hype lasts. Shops keep a quarter of the price."},
    {"label", "Prices",
     "Expensive products sell as well as cheap ones: set the slider to its end. Prices never change, so replace old products "
     "as you grow. The first is a company's best, and popularity makes later ones better."},
    {"money_bag", "Your share",
     "A company's funds are not yours. Collect dividends, invest your own money, or sell the whole company."},
    {"chart_decreasing", "Debt",
     "A company that ends three years in a row in debt is bankrupt, and you lose it."}}}},

{HERO, {"superhero", "Hero", "The world has villains. It also has you.", {
    {"high_voltage", "Power",
     "Your power level decides your rank, from D to S. One victory raises it more than a year of training, which also heals "
     "you."},
    {"crossed_swords", "Battles",
     "Patrol as often as you like. <b>Elemental</b> beats <b>Physical</b>, <b>Physical</b> beats <b>Transform</b>, and "
     "<b>Transform</b> beats <b>Elemental</b>. The right type can beat villains two ranks above. Run from the others: a "
     "defeat can injure you, or worse."},
    {"handshake", "Sidekicks",
     "Your active sidekick can take on a villain, but each fight that they lose wounds you. They are paid on joining, and "
     "again every year."},
    {"globe_showing_americas", "The world",
     "Villains grow stronger every year. Only victories lower the threat."}}}},

{CRIMINAL, {"detective", "Criminal", "Run an organization, and stay out of sight.", {
    {"busts_in_silhouette", "Strength",
     "Recruit goons, and once a year learn more about one of your three lines of income. The better they run, the larger "
     "your yearly cut."},
    {"world_map", "Missions",
     "Five are on offer, and you can ask for new ones three times a year. Without its requirements a mission can't "
     "succeed, and even with them it is a gamble."},
    {"eyes", "Notoriety",
     "Missions draw attention, and harder ones draw more. It fades as the years pass."},
    {"police_car_light", "The police",
     "At a notoriety of 4 they stay away. Let the year turn at 5, and they come for you. You can fight, bribe or run."}}}},

{TUBER, {"video_camera", "Creator", "Make videos, and find your audience.", {
    {"clapper_board", "Videos",
     "Every video gains views and ad revenue year after year, and now and then one goes viral. Its quality wins "
     "subscribers, not views."},
    {"fire", "Trends",
     "One type of video is trending at any time. Videos of that type do better, until the trend moves on."},
    {"battery", "Energy",
     "You have 100 energy a year. A video takes 25 or more, a collaboration 50, and asking a sponsor 20."},
    {"handshake", "Partners",
     "Collaborate with other creators, and find a sponsor who pays you every year. Can you reach the top ten?"}}}},

{LEADER, {"classical_building", "Leader", "A whole nation, and all its problems.", {
    {"coin", "Treasury",
     "Taxes fill it, and nearly everything you do is paid from it. High taxes make people unhappy."},
    {"megaphone", "Your people",
     "In a democracy, a republic or anarchy a countdown starts when they are too unhappy. Win them back before it ends, or "
     "be overthrown."},
    {"handshake", "Other nations",
     "Trade goods and keep up relations. Nations that dislike you may attack."},
    {"crossed_swords", "War",
     "Every year of it costs units and lives. The losers pay with land, money and goods."},
    {"statue_of_liberty", "Wonders",
     "Nine can be built, one at a time. Each takes years, and gives a bonus that lasts."}}}},

{MUSICIAN, {"microphone", "Musician", "From a street corner to the top of the charts.", {
    {"brain", "Focus",
     "Most of what you do costs focus. It is refilled every year, and grows with use."},
    {"musical_notes", "Songs",
     "At first, one song with most of your focus beats several quick ones. Release it as a single or on an album."},
    {"guitar", "Practice",
     "A lesson trains one skill. Practicing a song trains all four skills of its genre, and makes it go better on stage. "
     "A cover can be played at gigs once you have practiced it."},
    {"ticket", "Concerts",
     "Post on social media first: fame fills the seats. Book a venue, choose up to six songs, and play when the year turns."},
    {"optical_disk", "Labels",
     "A record label lowers your costs and opens better venues, studios and platforms. One that says no won't listen "
     "again until next year."},
    {"trophy", "Charts and awards",
     "Only a song's initial plays count: some 40 million for the year's chart, 220 million for an award. An album takes "
     "800,000."}}}},
};
// clang-format on

}  // namespace

// A type without an entry in PAGES throws std::out_of_range, so a new HelpModalType needs its page
// before anything asks for it. The reference points into a constant map that lasts until the
// program ends, so a caller may keep it, but must copy the page to change its sections. PAGES is
// filled during static initialization, whose order between source files isn't fixed, so no other
// file's static initializer may call this.
const HelpPage& HelpPageOf(HelpModalType type) { return PAGES.at(type); }

// Goes through the notes once, with the last section as the one being filled, so sections keep the
// order of the notes. "Version 1.2", "New pets", "Version 1.1", "Small fixes" on four lines become
// two sections: "Version 1.2" with the text "New pets", and "Version 1.1" with "Small fixes".
// Notes without a heading give an empty list.
std::vector<HelpSection> ParseReleaseNotes(std::string_view notes) {
    std::vector<HelpSection> sections;
    for (const std::string& rawLine : ZtUtils::Split(notes, '\n')) {
        // Trimmed before the test, because starts_with looks at the very first character: an
        // indented heading would otherwise be taken for text.
        const std::string line = ZtUtils::Trim(rawLine);
        // The test heeds case and looks at nothing after the word: "version 2" is text, while a
        // sentence that begins with "Version" opens a section of its own. A heading sets the title
        // and leaves icon and text empty. Lines above the first heading belong to no section and
        // are dropped, and the check for that also keeps back() off an empty vector. A blank line
        // inside a section adds just its line break, so paragraphs stay apart.
        if (line.starts_with("Version")) sections.push_back({.title = line});
        else if (!sections.empty()) sections.back().text += line + "\n";
    }
    // Each line was added with a line break, the last one too, so the ends are tidied once a
    // section has all its lines. The loop takes references, as a copy would leave the sections
    // unchanged. A heading with nothing below it keeps an empty text.
    for (HelpSection& section : sections) section.text = ZtUtils::Trim(section.text);
    return sections;
}
