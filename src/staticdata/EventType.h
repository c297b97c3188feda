// The kinds of life events. They are plain numbers, because the database and the backend know them so.
#pragma once

namespace EventType {

inline constexpr int GENERAL = 1;
inline constexpr int JOB = 3;
inline constexpr int SCHOOL = 4;
inline constexpr int PARTNER = 6;
inline constexpr int EARLY_CHILDHOOD = 7;
inline constexpr int YOUNG_CHILD = 8;  // about a child of the player's, up to 5
inline constexpr int OLDER_CHILD = 9;  // from 6 to 17
inline constexpr int CAR = 12;
inline constexpr int CEO = 13;
inline constexpr int PARENT = 14;
inline constexpr int HERO = 15;
inline constexpr int JAIL = 16;
inline constexpr int FOLLOW_UP = 17;
inline constexpr int CRIMINAL = 18;
inline constexpr int CREATOR = 19;
inline constexpr int NATION = 20;  // a leader and another country
inline constexpr int LEADER = 21;
inline constexpr int MUSICIAN = 22;
inline constexpr int TEAM = 24;
inline constexpr int ATHLETE = 25;

}  // namespace EventType
