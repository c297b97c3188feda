// How a text says that something is missing, where no other format of Formats.h has it already.
#pragma once
#include <string>

namespace ZtUtils {

// Green when one has it, else red with a cross, for who can't tell red from green.
std::string Needed(const std::string& text, bool isMet, bool onLight = true);

}  // namespace ZtUtils
