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
    // In the order of ProgressionUtils::GetValidTier2s.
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
