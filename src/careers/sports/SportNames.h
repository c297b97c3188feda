// What the leagues and tournaments are called, in every text that names them.
#pragma once
#include <string>

namespace SportNames {

inline const std::string TOP_BASKETBALL_LEAGUE = "Grand Hoops League", TOP_BASKETBALL_EVENT = "Grand Hoops Playoffs";
inline const std::string SECOND_BASKETBALL_LEAGUE = "Old World League", SECOND_BASKETBALL_EVENT = "Old World Cup";
inline const std::string TOP_SOCCER_LEAGUE = "Crown League", TOP_SOCCER_EVENT = "Crown Title Finals";
inline const std::string SECOND_SOCCER_LEAGUE = "Sunward League", SECOND_SOCCER_EVENT = "Sunward Final";
inline const std::string AMATEUR_LEAGUE = "Recreational League";
inline const std::string NATIONS_SOCCER_EVENT = "Globe Cup", NATIONS_BASKETBALL_EVENT = "Laurel Games";

}  // namespace SportNames
