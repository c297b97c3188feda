// Magnitudes, the keys of the player's preferences, and small tables that several areas show.
#pragma once
#include "util/OrderedMap.h"

#include <string>
#include <vector>

namespace ZtUtils {

inline constexpr double THOUSAND = 1e3, TEN_THOUSAND = 1e4, HUNDRED_THOUSAND = 1e5, MILLION = 1e6, BILLION = 1e9,
                        TRILLION = 1e12, QUADRILLION = 1e15, QUINTILLION = 1e18, SEXTILLION = 1e21;
// The game's last step after SEXTILLION, shown as "oc".
inline constexpr double OCTILLION = 1e24;

inline const std::string BULLET_POINT = "•";
inline constexpr int STAT_CHANGE_STRING_FONT_SIZE = 30;

// Stored on players' devices: a changed key loses their setting. 1 is on, 0 is off; IsPrefOn knows the defaults.
inline constexpr char PREF_VIBRATIONS[] = "Vibrations";
inline constexpr char PREF_MODALS[] = "Modals";
inline constexpr char PREF_LOVE_ENCOUNTER[] = "Love Encounter";
inline constexpr char PREF_DRIVERS_TEST[] = "Driver's Test";
inline constexpr char PREF_ANIMATIONS[] = "Animations";
inline constexpr char PREF_UNITS[] = "Pref Units";  // On: inches and pounds.
inline constexpr char PREF_HELP_VIEWED_MUSICIAN[] = "musician help viewed";
inline constexpr char PREF_LINKED_TO_CLOUD[] = "Is Using Cloud";
inline constexpr char PREF_AUTO_SAVE[] = "auto saves";
inline constexpr char PREF_PERFORMANCE[] = "performance";
inline constexpr char PREF_SHOW_LEADER_ANNUAL_SUMMARY[] = "show leader summary";

// What the player chose, or else what a new player gets. Main thread only.
bool IsPrefOn(const std::string& key);

inline constexpr char SCENE_GAME[] = "Game", SCENE_LOADING[] = "Loading", SCENE_MENU[] = "Menu";

// The game's name in many moods, for the top of the home screen and for loading.
extern const std::vector<std::string> bootStrings;
// 1 is "first", up to 5.
extern const OrderedMap<int, std::string> numberCountDisplayStringMap;
// The paints of cars: "blue" and its "#0a3871".
extern const OrderedMap<std::string, std::string> LSColors;
// The three sizes of a meal out, and of a pastime, from the smallest up.
extern const std::vector<std::string> qualityTierList, durationTierList;

}  // namespace ZtUtils
