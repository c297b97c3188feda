// The goals of most special careers, and those of degrees and fame.
#include "progression/achievements/AchievementTable/Goals.h"

namespace AchievementUtils {

// Thresholds are in the unit of the goal's recorded progress, which is not always the number in
// the text. Rankings count steps: 1, 2 and 3 stand for rank 100, 10 and 1, so that progress rises
// as the rank falls. "Quality of 20 or less" has threshold 1, for one such video. Descriptions
// repeat their numbers by hand, so change both together. A tier's place in its list is its number,
// starting at 0, and thresholds rise along it. An icon after the description replaces the goal's
// for that tier: subscribers go from "record_silver" to "record_gold" to "gem_stone".
Goals CareerGoals() {
    // clang-format off
    return {
        {PRODUCTS, Type::CEO, "productStorage", {
            {5, "Some Assembly Required", "Create 5 products"},
            {15, "Now in Beige", "Create 15 products"},
            {30, "Aisles Nine to Twelve", "Create 30 products"}}},
        {FOUNDER, Type::CEO, "founder", {
            {1, "Move the Car, I Need the Garage", "Found a company"},
            {3, "This One's Different", "Found 3 companies"},
            {5, "Compulsive Incorporator", "Found 5 companies"}}},
        {FORBIS_RANKING, Type::CEO, "leaderboard", {
            {1, "Top 0.1%", "Reach rank 100 on Forbis Wealth Ranking"},
            {2, "Top 10 Richest", "Reach rank 10 on Forbis Wealth Ranking"},
            {3, "Top of the World", "Reach rank #1 on Forbis Wealth Ranking"}}},
        {COMPANY_POPULARITY, Type::CEO, "ceo", {
            {100, "We're a Verb Now", "Reach 100 popularity with a company"}}},
        {PRODUCT_HYPE, Type::CEO, "hype", {
            {100, "Tents Outside the Store", "Reach 100 hype with a product"}}},
        {BANKRUPT_COMPANY, Type::CEO, "empty_safe", {
            {1, "A Learning Experience", "Bankrupt a company"}}},
        {SELL_HYPED, Type::CEO, "sold", {
            {1, "Limit Two per Customer", "Sell a product with 85 hype or more"},
            {5, "Nobody Knows What It Does", "Sell 5 products with 85 hype or more"},
            {15, "Could Sell the Empty Box", "Sell 15 products with 85 hype or more"}}},
        {EMPLOYEES, Type::CEO, "recruitment", {
            {100, "Name Tags, Please", "Have 100 employees in a company"},
            {10'000, "Always Somebody's Birthday", "Have 10,000 employees in a company"},
            {1'000'000, "Payroll with a Flag", "Have 1,000,000 employees in a company"}}},

        {HERO_RANKING, Type::HERO, "hero", {
            {1, "Aren't You Somebody?", "Reach rank 100 on the World Hero Ranking"},
            {2, "On a Lunchbox", "Reach rank 10 on the World Hero Ranking"},
            {3, "Pigeons Love My Statue", "Reach rank #1 on the World Hero Ranking"}}},
        {POWER_LEVEL, Type::HERO, "high_voltage", {
            {2500, "Opens Any Jar", "Reach a power level of 2,500"},
            {5000, "Careful with Handshakes", "Reach a power level of 5,000"},
            {10'000, "Sneezes Make the News", "Reach a power level of 10,000"}}},
        {SIDEKICKS, Type::HERO, "sidekick", {
            {1, "Hold My Cape", "Recruit a sidekick"},
            {5, "We Need a Minivan", "Have 5 sidekicks"},
            {10, "More Kick Than Side", "Have 10 sidekicks"}}},
        {VILLAINS_DEFEATED, Type::HERO, "villain1", {
            {5, "Monologue Interrupted", "Defeat 5 villains in one life"},
            {10, "Lairs for Rent", "Defeat 10 villains in one life"},
            {25, "Evil Considers Dentistry", "Defeat 25 villains in one life"}}},
        {PEOPLE_SAVED, Type::HERO, "ring_buoy", {
            {100, "Not Counting Cats", "Save 100 people in one life"},
            {250, "Buried in Fruit Baskets", "Save 250 people in one life"},
            {1000, "The City Stopped Building Railings", "Save 1,000 people in one life"}}},
        {VILLAIN_RUN, Type::HERO, "run", {
            {5, "Left the Stove On", "Run from 5 villains in one life"},
            {10, "Best Known from Behind", "Run from 10 villains in one life"},
            {25, "Captain Elsewhere", "Run from 25 villains in one life"}}},

        {CRIM_MISSION_SUCC, Type::CRIMINAL, "crim_success", {
            {5, "Nobody Saw Anything", "Complete 5 criminal missions"},
            {10, "Fell Off a Truck", "Complete 10 criminal missions"},
            {25, "Legitimate Businessperson", "Complete 25 criminal missions"}}},
        {CRIM_POLICE_BATTLE_SUCC, Type::CRIMINAL, "police_car_light", {
            {5, "Come Back with a Warrant", "Defeat the police 5 times"},
            {10, "Case Closed, Loudly", "Defeat the police 10 times"},
            {25, "Three Chiefs Retired Early", "Defeat the police 25 times"}}},
        {CRIM_POLICE_BRIBE, Type::CRIMINAL, "doughnut", {
            {5, "Heavy Box of Donuts", "Bribe the police 5 times"},
            {10, "Sponsor of the Police Ball", "Bribe the police 10 times"},
            {25, "To Protect and Serve Me", "Bribe the police 25 times"}}},
        {CRIM_PROFICIENCY_GUN, Type::CRIMINAL, "armstrade", {
            {100, "Labeled Farm Equipment", "Reach 100 proficiency in arms trading"}}},
        {CRIM_PROFICIENCY_EXTORTION, Type::CRIMINAL, "extortion", {
            {100, "Nice Place You Have Here", "Reach 100 proficiency in extortion"}}},
        {CRIM_PROFICIENCY_DRUG, Type::CRIMINAL, "alembic", {
            {100, "Unlicensed Pharmacist", "Reach 100 proficiency in the drug trade"}}},
        {CRIM_GOONS, Type::CRIMINAL, "goons", {
            {10, "Yes, Boss", "Have 10 goons"},
            {100, "Sunglasses in Bulk", "Have 100 goons"},
            {1000, "The Goons Want Dental", "Have 1,000 goons"}}},

        {TUBER_SUBS, Type::TUBER, "record_silver", {
            {100'000, "Silver Play-ted", "Have 100,000 subscribers"},
            {1'000'000, "Gold Play-ted", "Have 1,000,000 subscribers", "record_gold"},
            {100'000'000, "Diamond Play-ted", "Have 100,000,000 subscribers", "gem_stone"}}},
        {TUBER_VIEWS, Type::TUBER, "eyes", {
            {100'000, "Not All of Them Mom", "Get 100,000 views on a video"},
            {1'000'000, "Stopped in the Cereal Aisle", "Get 1,000,000 views on a video"},
            {10'000'000, "Centuries of Lost Productivity", "Get 10,000,000 views on a video"}}},
        {TUBER_BAD_VID_QUALITY, Type::TUBER, "potato", {
            {1, "Filmed on a Potato", "Make a video with a quality of 20 or less"}}},
        {TUBER_VID_QUALITY, Type::TUBER, "film", {
            {1, "Take Four Hundred", "Make a video with a quality of 100"}}},
        {TUBER_VIDEOS, Type::TUBER, "tuber", {
            {10, "Hey Guys, Welcome Back", "Upload 10 videos in one life"},
            {40, "Everything Is Content", "Upload 40 videos in one life"},
            {75, "Ring Light Tan", "Upload 75 videos in one life"}}},
        {TUBER_COLLAB, Type::TUBER, "collab", {
            {1, "Scoot Over", "Make a collab video"},
            {10, "Link in the Description", "Make 10 collab videos in one life"},
            {20, "Friends, Contractually", "Make 20 collab videos in one life"}}},
        {TUBER_POPULAR_COLLAB, Type::TUBER, "star_struck", {
            {1, "They Answered My Message", "Collab with a popular creator"},
            {5, "Coattail Rider", "Collab with popular creators 5 times in one life"},
            {15, "Now They're My Coattails", "Collab with popular creators 15 times in one life"}}},
        {TUBER_SPONSORS, Type::TUBER, "announce", {
            {1, "But First, a Word", "Get a sponsor for your channel"},
            {5, "Use My Code", "Get 5 sponsors for your channel in one life"},
            {10, "Some Video Between the Ads", "Get 10 sponsors for your channel in one life"}}},
        {TUBER_TOP_SPONSORS, Type::TUBER, "moneybag", {
            {1, "I Truly Love This Mattress", "Get a top-tier sponsor for your channel"}}},
        {TUBER_VIRAL, Type::TUBER, "viral", {
            {1, "Grandma Forwarded It to Me", "Have a video go viral"},
            {5, "Highly Contagious", "Have 5 videos go viral in one life"},
            {10, "No Known Cure", "Have 10 videos go viral in one life"}}},
        {TUBER_TRENDING, Type::TUBER, "trending", {
            {1, "Famous Until Thursday", "Have a trending video"},
            {25, "The Algorithm's Pet", "Have 25 trending videos in one life"},
            {50, "I Am the Weather", "Have 50 trending videos in one life"}}},
        {TUBER_RANKING, Type::TUBER, "laptop", {
            {1, "It's a Real Job, Dad", "Reach rank 100 among all creators"},
            {2, "Big Enough to Apologize", "Reach rank 10 among all creators"},
            {3, "Finished the Internet", "Reach rank #1 among all creators"}}},

        {GRAD_ENG, Type::GENERAL, "grad_eng", {
            {1, "Licensed to Overbuild", "Graduate with an engineering degree"}}},
        {GRAD_SCI, Type::GENERAL, "grad_sci", {
            {1, "Further Research Is Needed", "Graduate with a science degree"}}},
        {GRAD_BSNS, Type::GENERAL, "grad_bsns", {
            {1, "Fluent in Synergy", "Graduate with a business degree"}}},
        {GRAD_ART, Type::GENERAL, "grad_art", {
            {1, "But What Does It Mean?", "Graduate with an arts degree"}}},

        {WARS_WON, Type::LEADER, "war_win", {
            {5, "They Started It", "Win 5 wars"},
            {10, "Out of Room for Medals", "Win 10 wars"},
            {25, "I Write the History Books", "Win 25 wars"}}},
        {GOODS_SOLD, Type::LEADER, "goods_sold_achievement", {
            {1'000'000, "Check the Label", "Sell 1,000,000 goods to other nations"},
            {10'000'000, "Container Shortage", "Sell 10,000,000 goods to other nations"},
            {50'000'000, "The World's Corner Store", "Sell 50,000,000 goods to other nations"}}},
        {NATION_RANK, Type::LEADER, "leaderboard", {
            {1, "Small Player", "Enter the top 30 Nations"},
            {2, "International Challenger", "Enter the top 10 Nations"},
            {3, "Unrivaled Superpower", "Become the top Nation"}}},
        {MILLITARY_POWER, Type::LEADER, "military", {
            {100, "Enough for a Parade", "Have 100 military units"},
            {10'000, "That's a Lot of Boots", "Have 10,000 military units"},
            {100'000'000, "Is Anyone Still a Baker?", "Have 100,000,000 military units"}}},
        {WONDERS_BUILD, Type::LEADER, "pyramids", {
            {1, "Exit Through the Gift Shop", "Have a wonder in your nation"},
            {4, "Wonderland", "Have 4 wonders in your nation"},
            {8, "Seven Was for Amateurs", "Have 8 wonders in your nation"}}},
        {LAND_SIZE, Type::LEADER, "land_size", {
            {1, "Continued on the Next Map", "Expand your nation to the largest size"}}},
        {TREASURY_AMOUNT, Type::LEADER, "treasury", {
            {1'000'000'000, "Rainy Day Fund", "Have $1,000,000,000 in your treasury"},
            {500'000'000'000, "Monsoon Fund", "Have $500,000,000,000 in your treasury"},
            {1'000'000'000'000, "The Calculator Gave Up", "Have $1,000,000,000,000 in your treasury"}}},
        {WORLD_DOMINATION, Type::LEADER, "country_globe", {
            {1, "All Flights Are Domestic", "Be the last nation in the world"}}},
        {COUNTRY_ALLIANCES, Type::LEADER, "country_relation", {
            {5, "Pen Pals with Armies", "Have 5 allied nations"},
            {15, "Another State Dinner", "Have 15 allied nations"},
            {35, "Handshake Elbow", "Have 35 allied nations"}}},
        {COUNTRY_NUCLEAR, Type::LEADER, "nuke", {
            {1, "Don't Lean on That Button", "Build a nuclear weapon"},
            {10, "Purely Decorative", "Build 10 nuclear weapons"},
            {35, "Everyone Is So Polite Lately", "Build 35 nuclear weapons"}}},
        {COUNTRY_NUKE_ALLY, Type::LEADER, "backstab", {
            {1, "With Friends Like Me", "Launch a nuclear weapon at your own ally in a war"}}},

        {SOCIAL_MEDIA_LIKES, Type::GENERAL, "thumbs_up", {
            {1'000'000, "Thumbs of a Nation", "Collect 1,000,000 likes on your posts in one life"}}},
        {SOCIAL_MEDIA_FOLLOWERS, Type::GENERAL, "mobile_phone", {
            {1'000'000, "I Think I'm Being Followed", "Have 1,000,000 followers on social media"}}},
        {NOT_TRENDING_POSTS, Type::GENERAL, "cricket", {
            {5, "Is This Thing On?", "Make 5 posts that miss the trend"}}},
        {TRENDING_POSTS, Type::GENERAL, "fire", {
            {1, "Read the Room", "Make a post on a trending topic"},
            {20, "Bandwagon Season Ticket", "Make 20 posts on trending topics"},
            {50, "Driving the Bandwagon", "Make 50 posts on trending topics"}}},
        {HIGH_FAME_LEVEL, Type::GENERAL, "fame_camera", {
            {20, "Sunglasses Indoors", "Reach fame level 20"}}},
    };
    // clang-format on
}

}  // namespace AchievementUtils
