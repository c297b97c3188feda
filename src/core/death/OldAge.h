// From when on any birthday can be the last. A hero's can't: only a villain or poor health ends that life.
#pragma once

inline constexpr int FIRST_AGE_TO_DIE_OF = 50;
