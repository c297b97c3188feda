/*
 * Answers whether a preference is on, and holds small tables of words and colours for display.
 * IsPrefOn hands the store a default that IsOnAtFirst works out from the key, so the rule for new
 * players counts until a value is stored. The tables are globals filled at start-up: initialisers
 * of globals in other files can't count on finding them ready.
 */
#include "util/ZtUtils/Constants.h"

#include "engine/Preferences.h"
#include "util/ZtUtils/Platform.h"

namespace ZtUtils {

// A key that isn't named here starts on, so a preference that should begin off has to be added to
// the list below.
static bool IsOnAtFirst(const std::string& key) {
    if (key == PREF_PERFORMANCE) return !IsHighEndDevice();
    return key != PREF_UNITS && key != PREF_HELP_VIEWED_MUSICIAN && key != PREF_LINKED_TO_CLOUD;
}

// Exactly 1 is on. Any other stored number counts as off.
bool IsPrefOn(const std::string& key) { return engine::Preferences::GetInt(key, IsOnAtFirst(key)) == 1; }

// The plain name stands twice, so that it comes up a little more often.
const std::vector<std::string> bootStrings = {
    "Brindle Life",           "Brindle Life",           "Brindle Life?",         "Live Brindle Life",
    "Play Brindle Life",      "Love Brindle Life",      "Begin Brindle Life",    "Enjoy Brindle Life",
    "Savor Brindle Life",     "Choose Brindle Life",    "Seize Brindle Life",    "Dream Brindle Life",
    "Share Brindle Life",     "Explore Brindle Life",   "Survive Brindle Life",  "Ponder Brindle Life",
    "Embrace Brindle Life",   "Master Brindle Life",    "Relive Brindle Life",   "Cherish Brindle Life",
    "Brave Brindle Life",     "Inherit Brindle Life",   "Rewrite Brindle Life",  "Improvise Brindle Life",
    "Light up Brindle Life",  "Grow into Brindle Life", "Wake to Brindle Life",  "Dive into Brindle Life",
    "Bet on Brindle Life",    "Dance to Brindle Life",  "Sing of Brindle Life",  "Oh, that Brindle Life",
    "Here's to Brindle Life", "Yes to Brindle Life",    "Time for Brindle Life", "Born for Brindle Life",
    "Such is Brindle Life",   "That's Brindle Life",    "What a Brindle Life",   "Get a Brindle Life",
    "One more Brindle Life",  "Your own Brindle Life",  "A quiet Brindle Life",  "A long Brindle Life",
    "The good Brindle Life",  "Hello, Brindle Life",    "Ah, Brindle Life"};

const OrderedMap<int, std::string> numberCountDisplayStringMap = {
    {1, "first"}, {2, "second"}, {3, "third"}, {4, "fourth"}, {5, "fifth"}};

// Red, green and blue as two hex digits each: "#0a3871" is 10, 56 and 113.
const OrderedMap<std::string, std::string> LSColors = {
    {"black", "#000000"},  {"white", "#FFFFFF"},  {"blue", "#0a3871"},  {"red", "#981d29"},
    {"pink", "#f229f9"},   {"orange", "#eb8e09"}, {"green", "#34d922"}, {"brown", "#956738"},
    {"yellow", "#e2e01a"}, {"purple", "#800080"}, {"gray", "#808080"}};

// The position is the rank, 0 for Budget and 2 for Extravagant, so a tier put in between moves
// those after it.
const std::vector<std::string> qualityTierList = {"Budget", "Standard", "Extravagant"};
const std::vector<std::string> durationTierList = {"Short", "Average", "Long"};

}  // namespace ZtUtils
