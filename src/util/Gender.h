// A person's gender. Saves hold these numbers, and many records hold the name as a text instead (GenderUtils.h).
#pragma once

enum class Gender { male = 0, female = 1, any = 2, they = 3 };
