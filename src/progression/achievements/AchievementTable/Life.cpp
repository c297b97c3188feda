// The goals of an ordinary life.
#include "life/people/SocialUtils.h"
#include "progression/achievements/AchievementTable/Goals.h"

namespace AchievementUtils {

// Most thresholds are plain counts, with a few exceptions. JOBS uses steps of a ladder: 1 for a
// first job, 4 for VP, 5 for EVP. KARMA_BAD has a negative goal, -50, which works because progress
// is divided by it: -25 is half way. GHOST_CATCH_ALL takes its threshold from the size of the
// ghost list, so a ghost added there raises the goal by itself. Its cast to double is needed,
// since a size may not be narrowed to a double inside braces. Tiers are numbered by their place,
// so inserting one shifts those after it.
Goals FirstGoals() {
    // clang-format off
    return {
        {HEIRLOOMS, Type::GENERAL, "amphora", {
            {1, "Collector", "Buy an heirloom"},
            {5, "Appreciator", "Own 5 heirlooms at once"},
            {13, "Connoisseur", "Own 13 heirlooms at once"}}},
        {JOBS, Type::GENERAL, "career_icon", {
            {1, "Employed", "Get your first job"},
            {4, "Climbing the Ladder", "Reach VP position in any job"},
            {5, "Near the Top", "Reach EVP position in any job"}}},
        {PROMOTION, Type::GENERAL, "promotion", {
            {1, "Slightly Bigger Desk", "Get promoted"},
            {10, "Corner Cubicle", "Get promoted 10 times"},
            {25, "Out of Business Cards", "Get promoted 25 times"}}},
        {FIRED, Type::GENERAL, "leave_job", {
            {1, "Cardboard Box", "Get fired from a job"},
            {5, "Creative Differences", "Get fired 5 times"},
            {10, "HR Knows My Birthday", "Get fired 10 times"}}},
        {MONEY, Type::GENERAL, "cash_in_hand", {
            {100, "First Income", "Earn money for the first time"},
            {1'000'000, "Millionaire", "Reach a bank balance of $1,000,000"},
            {1'000'000'000, "Billionaire", "Reach a bank balance of $1,000,000,000"}}},
        {KARMA_GOOD, Type::GENERAL, "smiling_face_with_halo", {
            {50, "Angel", "Reach maximum positive karma"}}},
        {KARMA_BAD, Type::GENERAL, "devil", {
            {-50, "Demon Spawn", "Reach maximum negative karma"}}},
        {APPEARANCE, Type::GENERAL, "appearance", {
            {100, "Norwegian Supermodel", "Reach max level on appearance"}}},
        {CHARISMA, Type::GENERAL, "charisma", {
            {100, "Rizzzzzz", "Reach max level on charisma"}}},
        {HEALTH, Type::GENERAL, "health", {
            {100, "Health Guru", "Reach max level on health"}}},
        {INTELLIGENCE, Type::GENERAL, "intelligence", {
            {100, "Genius", "Reach max level on intelligence"}}},
        {CARS, Type::GENERAL, "car", {
            {1, "Car Owner", "Buy your first car"},
            {5, "Parking Is a Problem", "Buy a total of 5 cars"},
            {10, "Personal Traffic Jam", "Buy a total of 10 cars"}}},
        {BOATS, Type::GENERAL, "sailboat", {
            {1, "A Hole in the Water", "Buy your first boat"},
            {5, "Pier Pressure", "Buy a total of 5 boats"},
            {10, "Technically a Navy", "Buy a total of 10 boats"}}},
        {AIRCRAFT, Type::GENERAL, "small_airplane", {
            {1, "Legroom at Last", "Buy your first aircraft"},
            {5, "Hangar Management", "Buy a total of 5 aircraft"},
            {10, "Accidental Airline", "Buy a total of 10 aircraft"}}},
        {ANTIQUE, Type::GENERAL, "ship", {
            {1, "It's Not Rust, It's Patina", "Own an antique boat or aircraft"},
            {5, "They Don't Make That Part", "Own 5 antique boats or aircraft at once"},
            {10, "Museum with Oil Stains", "Own 10 antique boats or aircraft at once"}}},
        {GIFT_COUNT, Type::GENERAL, "wrapped_gift", {
            {10, "You Shouldn't Have", "Give 10 gifts"},
            {30, "Out of Tape", "Give 30 gifts"},
            {100, "Suspected of Owning Reindeer", "Give 100 gifts"}}},
        {PARTNER_GIFT_VALUE, Type::GENERAL, "heart_with_ribbon", {
            {1000, "Just Because", "Spend $1,000 on gifts for partners"},
            {100'000, "What Did You Do?", "Spend $100,000 on gifts for partners"},
            {1'000'000, "Love Has a Receipt", "Spend $1,000,000 on gifts for partners"}}},
        {DRIVE, Type::GENERAL, "steeringwheel", {
            {1, "Once Around the Block", "Take a car for a drive"},
            {10, "The Scenic Route", "Go for 10 drives"},
            {20, "Not Lost, Exploring", "Go for 20 drives"}}},
        {HOUSES, Type::GENERAL, "owned_house", {
            {1, "My Own Leaky Faucet", "Buy your first house"},
            {3, "Which Key Is It?", "Buy a total of 3 houses"},
            {10, "Name the Street After Me", "Buy a total of 10 houses"}}},
        {PARTY, Type::GENERAL, "party", {
            {1, "Use a Coaster", "Throw a house party"},
            {5, "The Neighbors Have Called", "Throw 5 house parties"},
            {10, "The Neighbors Have Moved", "Throw 10 house parties"}}},
        {HAUNTED_HOUSE, Type::GENERAL, "derelict_house", {
            {1, "Priced to Sell", "Buy a haunted house"},
            {5, "It's Just the Pipes", "Buy 5 haunted houses"},
            {10, "Landlord of the Dead", "Buy 10 haunted houses"}}},
        {GHOST_DESTROY, Type::GENERAL, "candle", {
            {1, "Eviction Notice", "Banish a ghost"},
            {5, "Rest in Peace, Elsewhere", "Banish 5 ghosts"},
            {10, "What Ghosts Tell Stories About", "Banish 10 ghosts"}}},
        {GHOST_CATCH, Type::GENERAL, "jar", {
            {1, "Poke Holes in the Lid", "Catch a ghost"},
            {3, "Free Spirits No More", "Catch 3 ghosts"},
            {5, "Well-Stocked with Spirits", "Catch 5 ghosts"}}},
        {GHOST_CATCH_ALL, Type::GENERAL, "ghost_vac", {
            {double(SocialUtils::staticGhostList.size()), "Gotta Catch 'Em All", "Have every type of ghost as a pet"}}},
        {TRAVEL, Type::GENERAL, "travel", {
            {1, "Wish You Were Here", "Travel somewhere"},
            {5, "Fridge Full of Magnets", "Travel 5 times"},
            {10, "What Time Is It at Home?", "Travel 10 times"}}},
        {BREAKUP, Type::GENERAL, "broken_heart", {
            {1, "Keep the Hoodie", "Have a partner leave you"},
            {5, "It's Not You", "Have 5 partners leave you"},
            {10, "It Might Be Me", "Have 10 partners leave you"}}},
        {HOOKUP, Type::GENERAL, "kiss_mark", {
            {1, "Whose Ceiling Is This?", "Have a hookup"},
            {5, "Travel Toothbrush", "Have 5 hookups"},
            {10, "Bad with Names", "Have 10 hookups"}}},
        {PROTECTION, Type::GENERAL, "baby_bottle", {
            {1, "Read the Small Print", "Have your protection fail"}}},
        {WEDDING, Type::GENERAL, "wedding", {
            {1, "Survived the Seating Chart", "Get married"}}},
        {CHILDREN, Type::GENERAL, "baby", {
            {1, "Sleep Was Nice", "Have a child"},
            {5, "Outnumbered", "Have 5 children in one life"},
            {10, "Roll Call at Dinner", "Have 10 children in one life"}}},
        {CHILD_CLOSE_MAX, Type::GENERAL, "people_hugging", {
            {1, "Earned the Mug", "Reach maximum closeness with a child"},
            {5, "They Call Just to Talk", "Reach maximum closeness with 5 children"},
            {10, "Everyone's the Favorite", "Reach maximum closeness with 10 children"}}},
        {CHILD_CLOSE_MIN, Type::GENERAL, "door", {
            {1, "Straight to Voicemail", "Reach minimum closeness with a child"},
            {5, "Quiet Holidays", "Reach minimum closeness with 5 children"},
            {10, "Villain of Ten Memoirs", "Reach minimum closeness with 10 children"}}},
        {ADOPTION, Type::GENERAL, "teddy_bear", {
            {1, "One More Plate", "Adopt a child"},
            {5, "A Longer Table", "Adopt 5 children"},
            {10, "Bunk Beds All the Way Up", "Adopt 10 children"}}},
        {PET_ADOPT, Type::GENERAL, "paw_prints", {
            {1, "Who Rescued Whom?", "Adopt a pet"},
            {5, "Fur Is a Condiment", "Adopt 5 pets"},
            {10, "Should Have Built an Ark", "Adopt 10 pets"}}},
        {DRUGS, Type::GENERAL, "drug_pill", {
            {1, "The Wallpaper Waved", "Take drugs"},
            {5, "Where Did Tuesday Go?", "Take drugs 5 times"},
            {10, "A Cautionary Tale", "Take drugs 10 times"}}},
        {GENERATIONS, Type::GENERAL, "deciduous_tree", {
            {1, "Your Turn, Kid", "Continue life as your child"},
            {10, "Runs in the Family", "Continue life as your child 10 times"},
            {20, "My Own Ancestor", "Continue life as your child 20 times"}}},
        {GENERATION_NUM, Type::GENERAL, "scroll", {
            {5, "The Family Nose", "Reach generation 5 of one family"},
            {10, "Out of Wall for Portraits", "Reach generation 10 of one family"},
            {25, "Family Forest", "Reach generation 25 of one family"}}},
        {CLUBBING, Type::GENERAL, "clubbing", {
            {1, "WHAT? I CAN'T HEAR YOU", "Go clubbing"},
            {10, "The Bouncer Nods", "Go clubbing 10 times"},
            {20, "Mail Forwarded to the Dance Floor", "Go clubbing 20 times"}}},
        {CHARITY, Type::GENERAL, "charity", {
            {1, "Free Tote Bag", "Give to charity"},
            {25, "On Every Mailing List", "Give to charity 25 times"},
            {100, "Pockets with Holes", "Give to charity 100 times"}}},
        {CHARITY_AMOUNT, Type::GENERAL, "money_with_wings", {
            {100'000, "A Bench with My Name", "Give $100,000 to charity in one life"},
            {1'000'000, "The Giant Check", "Give $1,000,000 to charity in one life"},
            {10'000'000, "A Wing with My Name", "Give $10,000,000 to charity in one life"}}},
        {JAIL, Type::GENERAL, "jail", {
            {1, "Room and Board", "Go to prison"},
            {10, "The Usual Cell, Please", "Go to prison 10 times"},
            {20, "Loyalty Card", "Go to prison 20 times"}}},
        {JAIL_RIOT, Type::GENERAL, "riot", {
            {3, "About the Meatloaf", "Start 3 prison riots"},
            {15, "Tray Percussionist", "Start 15 prison riots"},
            {30, "Why the Warden Went Gray", "Start 30 prison riots"}}},
        {JAIL_COMPLETE, Type::GENERAL, "door_open", {
            {1, "Out the Front Door", "Serve a prison sentence to its end"}}},
        {JAIL_ESCAPE, Type::GENERAL, "spoon", {
            {1, "Early Checkout", "Escape from prison"},
            {5, "Count the Spoons", "Escape from prison 5 times"},
            {15, "Bars Are a Suggestion", "Escape from prison 15 times"}}},
        {JAIL_SENTENCE, Type::GENERAL, "sentence", {
            {5, "Cancel My Plans", "Get a sentence of 5 years"},
            {25, "Somebody Water the Plants", "Get a sentence of 25 years"},
            {50, "Run-On Sentence", "Get a sentence of 50 years"}}},
        {ARREST_BRIBE, Type::GENERAL, "bribe", {
            {1, "You Dropped This, Officer", "Bribe your way out of an arrest"},
            {5, "Supporting Local Police", "Bribe your way out of 5 arrests"},
            {15, "The Precinct's Pension Plan", "Bribe your way out of 15 arrests"}}},
        {ARREST_RUN, Type::GENERAL, "running_shoe", {
            {1, "Look, Over There!", "Outrun the police"},
            {10, "Involuntary Cardio", "Outrun the police 10 times"},
            {20, "A Blur on Every Poster", "Outrun the police 20 times"}}},
    };
    // clang-format on
}

// Thresholds are of two kinds here. DIVERSE_DWELLINGS and STREET_LIFE count house types and years,
// so their numbers match their texts: 2, 3, 5 and 1, 3, 10. The other goals have a single tier
// with threshold 1, which means that it happened once. Their conditions, such as 5 years in a row,
// $100,000,000 or age 18, stand only in the description, so editing that text does not move the
// condition. The two goals with three tiers repeat one title, which leaves the description, the
// stars and the numbers to tell their tiers apart.
Goals HomeGoals() {
    // clang-format off
    return {
        {HousingAchievement::DIVERSE_DWELLINGS, Type::GENERAL, "houses", {
            {2, "A Roof for Every Mood", "Own 2 different types of houses at once"},
            {3, "A Roof for Every Mood", "Own 3 different types of houses at once"},
            {5, "A Roof for Every Mood", "Own 5 different types of houses at once"}}},
        {HousingAchievement::STREET_LIFE, Type::GENERAL, "homeless", {
            {1, "Street Life", "Homeless for 1 year"},
            {3, "Street Life", "Homeless for 3 years in a row"},
            {10, "Street Life", "Homeless for 10 years in a row"}}},
        {HousingAchievement::RENTAL_REDUCTION, Type::GENERAL, "rent_contract", {
            {1, "I Mentioned the Mold", "Negotiate a lower rent"}}},
        {HousingAchievement::HAUNTED_HOUSEMATE, Type::GENERAL, "simple_ghost", {
            {1, "Haunted Housemate", "Live in a haunted house for 5 years in a row"}}},
        {HousingAchievement::TROPHY_PROPERTY, Type::GENERAL, "mansion", {
            {1, "Lost on the Way to Breakfast", "Buy a house worth $100,000,000 or more"}}},
        {HousingAchievement::EARLY_INDEPENDENCE, Type::GENERAL, "moved", {
            {1, "Home on Sundays, with Laundry", "Move out of your parents' home by age 18"}}},
    };
    // clang-format on
}

}  // namespace AchievementUtils
