// The main tabs of the home screen. Each has a row in app/TabTable.cpp, and analytics know it by its name here.
#pragma once

enum class PanelType {
    ACHIEVEMENT,
    EDUCATION,
    CAREER,
    SOCIAL,
    ASSETS,
    MISC,
    SKILLS,
    HOBBY,
    FAME,
    JAIL,
    // Of the special careers, by their names in Tier2Type.
    CEO,
    HERO,
    CRIMINAL,
    TUBER,
    MUSICIAN,
    LEADER,
    BASKETBALL,
    SOCCER,
    TEAM_COACH
};
