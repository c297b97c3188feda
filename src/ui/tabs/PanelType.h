// The main tabs of the home screen.
#pragma once

enum class PanelType { ACHIEVEMENT, EDUCATION, CAREER, SOCIAL, ASSETS, MISC, SKILLS, HOBBY, FAME };

// For analytics.
inline constexpr const char* PANEL_TYPE_NAMES[] = {"ACHIEVEMENT", "EDUCATION", "CAREER", "SOCIAL", "ASSETS",
                                                   "MISC",        "SKILLS",    "HOBBY",  "FAME"};
