/*
 * Tells a returning line of the diary from a story by comparing the paragraph's first line with a
 * table of fixed wordings. IsRoutine strips the tags from that line and asks for a row whose two
 * parts both occur in it, one at the front and the other behind it. It keeps no state, and as one
 * match is enough, the order of the rows doesn't change the answer. The wordings have to match
 * what the diary holds, letter for letter, older ones included.
 */
#include "core/diary/RoutineLines.h"

#include "engine/Screen.h"

#include <algorithm>

namespace {

// How such a line begins, and what follows somewhere in it. Both without tags.
constexpr struct Routine {
    // An empty start fits the front of any line, and an empty later is found at once, so a row may
    // leave out one of them. No row leaves out both, as that would make every paragraph routine.
    // The less a row says, the more it catches: with an empty start, " last year!" takes in each
    // line that has these words anywhere. A space at the edge of a part counts too, and keeps the
    // match from starting or ending within a word there.
    std::string_view start, later;
} ROUTINES[] = {
    // The body
    {"I am ", "g overweight"},
    {"I am ", "g underweight"},
    {"I am ", "lb overweight"},
    {"I am ", "lb underweight"},
    {"My health is deteriorating due to old age", ""},
    {"Old age", ""},
    {"I am depressed.", ""},
    {"Doctor ", " treated my "},
    {"Doctor ", " could do nothing for my "},
    // People
    {"My ", " gave me my allowance!"},
    {"My son ", " is now "},
    {"My daughter ", " is now "},
    {"My step-son ", " is now "},
    {"My step-daughter ", " is now "},
    {"", " has been fed with a relatively "},
    {"I fed ", " meal."},
    {"", " has sent money back home!"},
    {"Loneliness", ""},
    {"I am ", " that I don't have anybody close to me"},  // In older diaries.
    {"My partner ", " with my relative lack of progress in my career"},
    {"", " Satisfaction: "},
    {"My partner ", " is developing a financial dependence on me"},
    // School, work and money
    {"I continued studying in ", ""},
    {"I studied a bit harder", ""},
    {"I have already maxed out my intelligence", ""},
    {"I attended ", " and improved my traits"},
    {"I received my salary from ", ""},
    {"My promotion has been denied", ""},
    {"I received $", " from my songs and albums"},
    {"Coach ", " has planned more matches for my "},
    {"I practiced my ", " and improved my traits!"},
    {"I received my annual contract payout of ", ""},
    {"My team, ", " played a match against "},
    {"We beat ", ", in the "},
    {"We lost to ", ", in the "},
    {"We drew with ", ", in the "},
    {"I have ", " left in my contract with "},
    {"My contract with ", " runs out this year"},
    {"My team did not qualify for the ", ""},
    {"I did not qualify for the ", ""},
    {"I paid $", " for tuition"},
    {"I paid $", " in total annual expenses"},
    {"I'm still in debt!", ""},
    {"My debt is causing stress on my relationship", ""},
    {"Season ", " has begun for the "},
    {"I spent $", " to maintain my vehicle"},
    {"I donated $", ""},
    {"My body condition has improved!", ""},
    {"I utilized my gym membership at ", ""},
    {"I ate a meal at ", ""},
    {"I went for a run.", ""},
    {"I went to ", " and threw some darts"},
    {"I played some ", ""},
    {"I am feeling the effects of being homeless", ""},
    {"My current residence is haunted", ""},
    // Music
    {"I did not make it into the ", ""},  // In older diaries.
    {"I posted on social media with tag ", ""},
    {"", " skill with a lesson"},
    {"My ", " skill has reached level "},
    {"I rented out ", " and practiced "},
    {"I planned a new performance, ", ""},
    {"I spent $", " to promote "},
    {"I had a decent ", ""},
    {"Some of my records have received certifications", ""},
    {"My shows were postponed until I am out of jail", ""},
    // Crime boss, hero, creator and chief executive
    {"I received my cut of the profits from ", ""},
    {"I got paid by the Hero's Association", ""},
    {"The villains grew a little stronger", ""},
    {"My ", " too low to receive a ranking"},
    {"I am ranked ", " on last year's "},
    {"I went on patrol", "Nothing special happened."},  // In older diaries, as
    {"I went on patrol", " no villain left to find."},  // is this.
    {"", "ideos are trending on "},
    {"", " views!"},
    {"", " last year!"},
    {"Everybody has subscribed to ", ""},  // In older diaries.
    {"I earned $", " from video ad revenue."},
    {"My channel sponsor, ", ""},
    {"", " in employee salaries."},
    {"", " on the shelves."},
    {"", " started selling "},  // In older diaries.
    {"", " popularity after selling "},
    {"Collected a total of $", ""},
    {"I collected $", " in dividends from "},
    {"[Money Magnet] Automatically collected $", ""},
    {"", " into the development of a new product: "},
    {"", " planned for restock next year for "},
    {"", " started an ad campaign for "},
    {"", " went on a hiring spree and hired "},
    {"", " has released a new video titled "},
    {"", " proficiency in "},
    {"", " new recruits to "},
    {"I went on a", " mission with some members from "},
    {"My training is in progress", ""},
    {"Global villain threat is now at ", ""},
    {"I decided not to deal with ", ""},
    {"I overwhelmed ", " with my "},
    {"My sidekick ", " overwhelmed "},
    {"I sent my sidekick ", " to fight "},
    {"", " tied up last year's "},
    {"", " products have been restocked!"},
    {"Hype has died down for my products", ""},
    {"Hype has died down for your products", ""},  // In older diaries.
    // A nation
    {"My nation, ", " yearly gains:"},
    {"Your nation, ", " yearly gains:"},  // In older diaries.
    {"", " from the national treasury as military upkeep."},
    {"", " has risen to #"},
    {"", " has fallen to #"},
    {"Yearly Nation Rankings have been updated", ""},  // In older diaries.
    {"Auto Treasury has taken effect!", ""},
    {"I withdrew $", " national treasury!"},
    {"The war of ", " continues as it enters year "},
    {"The war continues between ", ""},  // In older diaries.
    {"$", " national treasury to expand the land by "},
    {"Construction of ", " continues..."},  // In older diaries.
    {"", " spent from the treasury to "},
    {"", " spent some money to acquire military units."},
};

}  // namespace

bool IsRoutine(std::string_view paragraph) {
    // The cut comes before the tags go, so what follows the first line break has no say. Without a
    // line break, find gives npos and substr takes the whole paragraph. A paragraph that begins
    // with a line break leaves an empty line, which no row matches.
    const std::string line = ui::PlainText(paragraph.substr(0, paragraph.find('\n')));
    return std::ranges::any_of(ROUTINES, [&](const Routine& routine) {
        // The search for later begins behind start, so the two can't share a character. "My mother
        // gave me my allowance!" has "My " at 0 and " gave me my allowance!" at 9, which is a
        // match. "My skill has reached level 5" fails the row with " skill has reached level ",
        // because the space at 2 already belongs to "My " and the search begins at 3: that row
        // asks for something in between.
        return line.starts_with(routine.start) && line.find(routine.later, routine.start.size()) != line.npos;
    });
}
