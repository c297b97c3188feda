// The musician's goals.
#include "progression/achievements/AchievementTable/Goals.h"

namespace AchievementUtils {

// Builds the musician part of the achievement table afresh on each call, as a list of goals that
// hold a key, a type, an icon and their tiers. JoinRuns turns each tier into one row under the
// goal's key: SONG_ALL_TIME gives three rows with maxProgress 1, 3 and 5, which share
// "laurel_wreath" because no tier brings its own icon. Saved progress is matched to the rows by
// position, not by title or threshold, so a tier put in before others shifts what players have
// saved, while one added at the end does not. A key used twice would join both goals' tiers into
// one chain.
Goals MusicGoals() {
    // clang-format off
    return {
        {CONSECUTIVE_TOP_SONGS, Type::MUSICIAN, "replay_v2", {
            {1, "Top of the Top", "Have the #1 song of the year"},
            {2, "Topping These Charts", "Have the #1 song of the year 2 years in a row"},
            {3, "Own These CHARTS", "Have the #1 song of the year 3 years in a row"}}},
        {TOTAL_ANNUAL_TOP_SONGS, Type::MUSICIAN, "song_top_chart", {
            {1, "Stuck in Every Head", "End a year with the #1 song"},
            {2, "Not a Fluke", "End 2 years with the #1 song"},
            {5, "Ruined Weddings Forever", "End 5 years with the #1 song"}}},
        {MUSICIAN_CLIMB, Type::MUSICIAN, "chart_increasing", {
            {1, "Turn It Up, That's Me", "Release a song that makes it to the yearly top charts"},
            {5, "Heard at the Dentist", "Release 5 songs that make it to the yearly top charts"},
            {10, "Paying Rent on the Charts", "Release 10 songs that make it to the yearly top charts"}}},
        {SONG_ALL_TIME, Type::MUSICIAN, "laurel_wreath", {
            {1, "Future Oldie", "Have a song on the all-time chart"},
            {3, "Butchered at Karaoke", "Have 3 songs on the all-time chart"},
            {5, "On the Music Exam", "Have 5 songs on the all-time chart"}}},
        {MUSICIAN_VENUE_LEVELS, Type::MUSICIAN, "shabby_stage", {
            {1, "Street Performance", "Perform at a 2-star venue"}}},
        {MUSICIAN_VENUE_MID, Type::MUSICIAN, "small_stage_money", {
            {1, "Local Performance", "Perform at a 3-star venue"}}},
        {MUSICIAN_VENUE_HIGH, Type::MUSICIAN, "performance_stage_v1", {
            {1, "Global Performance", "Perform at a 4-star venue"}}},
        {SOLD_OUT_PERFORMANCE, Type::MUSICIAN, "admission_tickets", {
            {1, "Even Mom Couldn't Get In", "Sell out a performance"}}},
        {MUSICIAN_LABEL_LEVEL, Type::MUSICIAN, "autograph", {
            {1, "Small Time", "Sign with a 1-star record label"},
            {2, "The Big Time", "Sign with a 2-star record label"},
            {3, "Time to Shine", "Sign with a 3-star record label"}}},
        {MUSICIAN_SKILL_MASTERY, Type::MUSICIAN, "musical_score", {
            {1, "Knack for Music", "Master 1 musical skill"},
            {3, "Talented Musician", "Master 3 musical skills in one life"},
            {9, "Musical Genius", "Master 9 musical skills in one life"}}},
        {CONSECUTIVE_GIGS, Type::MUSICIAN, "gig_replay", {
            {3, "Paid in Sandwiches", "Play 3 gigs in a row"},
            {10, "The Van Smells Like Home", "Play 10 gigs in a row"},
            {20, "Good Evening, Wherever This Is", "Play 20 gigs in a row"}}},
        {DIFF_GENRE_GIGS, Type::MUSICIAN, "gig_genre", {
            {2, "I Can Do It All!", "Play gigs in 2 different genres in one life"},
            {4, "I Can Do It All!", "Play gigs in 4 different genres in one life"},
            {8, "I Can Do It All!", "Play gigs in 8 different genres in one life"}}},
        {SONG_QUALITY, Type::MUSICIAN, "song_quality", {
            {1, "Don't Touch a Note", "Write a song with a quality of 100"},
            {5, "The Engineer Wept", "Write 5 songs with a quality of 100"},
            {10, "Incapable of a B-Side", "Write 10 songs with a quality of 100"}}},
        {SONG_POPULARITY, Type::MUSICIAN, "radio", {
            {1, "Earworm Farmer", "Reach 100 popularity with a song"},
            {5, "On Every Station at Once", "Reach 100 popularity with 5 songs"},
            {10, "The Parrots Know It", "Reach 100 popularity with 10 songs"}}},
        {ALBUM_POPULARITY, Type::MUSICIAN, "album", {
            {1, "No Skips", "Reach 100 popularity with an album"},
            {5, "My Own Shelf", "Reach 100 popularity with 5 albums"},
            {10, "The Box Set Has Wheels", "Reach 100 popularity with 10 albums"}}},
        {PERFORMANCE_CROWD_INTERACTIONS, Type::MUSICIAN, "people_crowd", {
            {1, "They Caught Me", "Win over the crowd with a move on stage"},
            {5, "Now Just the Left Side", "Win over the crowd with 5 moves on stage"},
            {10, "The Audience Does the Singing", "Win over the crowd with 10 moves on stage"}}},
        {AWARD_BEST_SONG_OF_YEAR, Type::MUSICIAN, "musical_award", {
            {1, "I Didn't Prepare a Speech", "Win the award for the best song of the year"},
            {3, "I Did Prepare a Speech", "Win the award for the best song 3 times"},
            {5, "Same Speech as Last Year", "Win the award for the best song 5 times"}}},
        {AWARD_BEST_ALBUM_OF_YEAR, Type::MUSICIAN, "golden_mic", {
            {1, "Heavier Than It Looks", "Win the award for the best album of the year"},
            {3, "Reinforced Mantelpiece", "Win the award for the best album 3 times"},
            {5, "Excellent Doorstops", "Win the award for the best album 5 times"}}},

        {MusicAchievement::DISCOVERED, Type::MUSICIAN, "busker_case", {
            {1, "A Business Card Among the Coins", "Get discovered by a record label while busking"}}},
        {MusicAchievement::PERFECT_TOUR, Type::MUSICIAN, "tour", {
            {1, "Nobody Left at a Gas Station", "Complete a perfect tour"}}},
        {MusicAchievement::OWN_GROUP_RISE, Type::MUSICIAN, "group_band", {
            {1, "Out of the Garage", "Sign with a record label as a group"}}},
        {MusicAchievement::FAMOUS_PEOPLE_IN_GROUP, Type::MUSICIAN, "music_group", {
            {1, "Name Dropper", "Recruit a famous musician into your group"},
            {3, "Separate Dressing Rooms", "Recruit 3 famous musicians into your group"},
            {5, "Separate Dressing Rooms", "Recruit 5 famous musicians into your group"}}},
        {MusicAchievement::JOIN_FAMOUS_GROUP, Type::MUSICIAN, "microphone", {
            {1, "The New One", "Join a famous group"}}},
        {MusicAchievement::CERTIFIED_SONG, Type::MUSICIAN, "certified_gold", {
            {1, "Suitable for Framing", "Have a certified song"},
            {10, "Who Needs Wallpaper?", "Have 10 certified songs"},
            {20, "Who Needs Wallpaper?", "Have 20 certified songs"}}},
        {MusicAchievement::CERTIFIED_ALBUM, Type::MUSICIAN, "album_plat", {
            {1, "Precious Metal", "Have a certified album"},
            {3, "Heavy Metal, Any Genre", "Have 3 certified albums"},
            {5, "Heavy Metal, Any Genre", "Have 5 certified albums"}}},
        {MusicAchievement::DIAMOND_CERT, Type::MUSICIAN, "certified_diamond", {
            {1, "Scratchproof", "Earn a Diamond certification"},
            {10, "Open-Pit Discography", "Earn 10 Diamond certifications in one life"},
            {20, "Jewelers Hate Me", "Earn 20 Diamond certifications in one life"}}},
    };
    // clang-format on
}

}  // namespace AchievementUtils
