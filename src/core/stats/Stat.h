// What everybody in the game is measured by, the player and the people around them alike.
#pragma once
#include <array>

// Karma runs from -50 to 50, all others from 0 to 100.
enum class Stat { appearance, charisma, happiness, health, intelligence, karma, lifeExp, luck, sanity, random };

inline constexpr std::array ALL_STATS = {Stat::appearance,   Stat::charisma, Stat::happiness, Stat::health,
                                         Stat::intelligence, Stat::karma,    Stat::lifeExp,   Stat::luck,
                                         Stat::sanity,       Stat::random};
