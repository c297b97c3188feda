// All that life points can buy.
#include "meta/lifepoints/LpUtils.h"

namespace {

using enum LPItemType;
using Career = Tier2Type;

// Names for the last two places of a record, canToggle and isPathItem, which would otherwise read
// as bare true and false. The places are filled in order, so a path item has to write FIXED before
// it can write PATH. A record that ends at its price, such as the Power Scouter's, leaves both at
// the defaults of LPItem.
constexpr bool SWITCH = true, FIXED = false, PATH = true;

}  // namespace

// The table is built on the first call and shared from then on. ItemsOnSale hands out pointers
// that don't own these records, so the vector must not grow, shrink or be reordered while the game
// runs. Within a career the shop keeps the order written here: for TUBER, Otherworldly Connections
// stands above the Algo-Rigger. PATH puts a record on the first tab and gives it a Use button once
// owned; it needs a career other than NONE, because that button opens the career. SWITCH adds a
// toggle once the item is owned.
const std::vector<LPItem>& LpUtils::GetShopItems() {
    // clang-format off
    static const std::vector<LPItem> ITEMS = {
        {JUSTICE, Career::HERO, "Emblem of Justice",
         "A symbol of justice worn by a <b>hero</b>. Touch it and something might happen.", "justice", 35, FIXED, PATH},
        {OUTLAW_MASK, Career::CRIMINAL, "Outlaw's Mask",
         "An old mask for those who have <b>strayed off</b> the beaten path...", "bandit", 35, FIXED, PATH},
        {WEBCAM, Career::TUBER, "Webcam",
         "A device that can <b>influence</b> many if used properly.", "webcam", 35, FIXED, PATH},
        {PODIUM, Career::LEADER, "Podium",
         "Step up and <b>lead</b> a nation", "podium", 85, FIXED, PATH},
        {MUSICIAN_PATH_ITEM, Career::MUSICIAN, "Golden Record",
         "Listen and be inspired to create your own <b>music</b>", "golden_record", 85, FIXED, PATH},
        {BASKETBALL_PRO, Career::BASKETBALL, "Baller's Blueprint",
         "The rock solid framework to build your pro basketball career on...", "baller_blueprint", 50, FIXED, PATH},
        {SOCCER_PRO, Career::SOCCER, "Prospect's Pass",
         "This prestigious credential grants access to the next level of footy...", "prospect_pass", 50, FIXED, PATH},
        {COACH_PATH, Career::TEAM_COACH, "Coach's Clipboard",
         "The essential tool for every coach to gesticulate with during timeouts.", "coach_clipboard", 75, FIXED, PATH},

        {ALL_SEEING_EYE, Career::NONE, "All-Seeing Eye",
         "Gain the ability to view the consequences of your actions", "illuminati", 150, SWITCH},
        {MONEY_MAGNET, Career::CEO, "Money Magnet",
         "Company dividends will collect themselves", "collector", 25, SWITCH},
        {OTHERWORLD_CONNECTIONS, Career::TUBER, "Otherworldly Connections",
         "Guarantee all sponsors will sponsor your channel", "otherworldly", 25, SWITCH},
        {POWER_SCOUTER, Career::HERO, "Power Scouter",
         "A tool once used by a proud warrior race. What's their power level?", "scouter", 25},
        {ALGO_RIGGER, Career::TUBER, "Algo-Rigger",
         "Get the advantage of having <b>5%</b> more views on your videos", "algorigger", 25, SWITCH},
        {AUTO_TREASURY, Career::LEADER, "Financier",
         "Withdraw from your national treasury every year!", "financier", 25, SWITCH},
        {MUSICIAN_PREFERRED_GENRE, Career::MUSICIAN, "Musical Prodigy",
         "Start with some skills for a genre when starting your musician journey!", "musician_genre_init", 25, SWITCH},
        {MUSICIAN_GET_NOTICED, Career::MUSICIAN, "Captivating Presence",
         "Record Labels are more likely to offer you a contract when you busk", "sparkles", 25, SWITCH},
        {REAL_ESTATE_BROKER, Career::NONE, "Real Estate Broker",
         "Will help you find rarer properties and increases the number of RE listings per year", "re_agent", 25, SWITCH},
        {GOVERNANCE_ARCHIVES, Career::LEADER, "Foreign Policy",
         "Unlock more <b>government styles</b> for your nation", "governance_archives", 20},
        {HAIR_BRIGHT_COLORS, Career::NONE, "Vibrant Hairstyles",
         "Brighter hair colors for avatars", "lp_hair_bright", 20},
        {OUTFITS_BRIGHT_COLORS, Career::NONE, "Colorful Attire",
         "Colorful outfit colors for any occasion", "lp_outfit_bright", 20},
        {SOUL_EDITOR, Career::NONE, "Soul Editor",
         "Unlocks the ability to change aspects of any person", "soul_editor", 200},
        {MUSICIAN_MORE_GENRES, Career::MUSICIAN, "Expanded Repertoire",
         "Unlocks more music genres!", "music_book", 25},
        {GHOST_VAC, Career::NONE, "Ghost-Vac",
         "Catch them all! Allows capturing of ghosts!", "ghost_vac", 15},
        {TRAUMA_TEAM_PLAT, Career::NONE, "Trauma Team Platinum",
         "Get better treatment and discounts at the hospital", "trauma_team_card", 25},
        {BASKETBALL_LEAGUE_INTEL, Career::BASKETBALL, "Ballin Intel",
         "View more detailed information about other teams in your league!", "basketball_intel", 10},
        {SOCCER_LEAGUE_INTEL, Career::SOCCER, "Soccer Scouts",
         "View more detailed information about other teams in your league!", "soccer_intel", 10},
        {MATCH_SKIPPER, Career::NONE, "Match Skip Pass",
         "Unlocks the ability to skip sport matches", "match_skip", 35},
        {MATCH_RESCHEDULER, Career::NONE, "Match Scheduler",
         "Unlocks the ability to re-schedule matches", "match_switcher", 25},
    };
    // clang-format on
    return ITEMS;
}

// What is used up on the spot. BuyInstantConsumable sells these, and unlike BuyItem it makes no
// entry in ownedItems, so owning one never stands in the way of buying it again. ItemsOnSale reads
// only GetShopItems, so a record put here doesn't appear in the shop's list. The price charged is
// what GetConsumablePrice answers, not an lpCost read straight from the record.
const std::vector<LPItem>& LpUtils::GetConsumables() {
    // Static, so that the records are made once and references to them stay valid after the call;
    // without it the function would return a reference to a vector that is gone.
    static const std::vector<LPItem> ITEMS = {
        {SOCIAL_ENERGY_REFILL, Career::NONE, "Social Energy Refill", "Refills social energy", "social_energy", 5},
        {MUSICIAN_FOCUS_REFILL, Career::NONE, "Focus Refill", "Refills your musical focus", "focus", 5},
        {RESET_TRAITS, Career::NONE, "Traits Reset", "Reset all allocated traits", "talent_star", 25},
        {SPONSOR_SLOT_EXPAND, Career::NONE, "Extra Team Sponsor Slot",
         "Add one additional sponsor slot for your current sports team", "green_arrow_outlined", 5},
        {HOUSE_REROLL, Career::NONE, "Regenerate Houses", "Makes a different set of houses available for purchase",
         "refresh_v1", 2},
    };
    return ITEMS;
}
