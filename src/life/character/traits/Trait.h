// The nine abilities that practice trains, and from which sport skills are bought.
#pragma once
#include <array>

enum class Trait { ACCURACY, STRENGTH, DEXTERITY, ENDURANCE, AGILITY, REACTION, DISCIPLINE, LEADERSHIP, CONCENTRATION };

inline constexpr std::array ALL_TRAITS = {Trait::ACCURACY,   Trait::STRENGTH,   Trait::DEXTERITY,
                                          Trait::ENDURANCE,  Trait::AGILITY,    Trait::REACTION,
                                          Trait::DISCIPLINE, Trait::LEADERSHIP, Trait::CONCENTRATION};
