// The diary's lines that return every year. They are set as small print, so that a story stands out among them.
#pragma once
#include <string_view>

// By its first line, so that the years of older saves are set alike.
bool IsRoutine(std::string_view paragraph);
