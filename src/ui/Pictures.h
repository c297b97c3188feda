// Which picture stands for a key.
#pragma once
#include <string>

namespace Pictures {

// An emoji, the name of a control's icon, or the address of a picture: what the part Picture can draw.
std::string Resolve(const std::string& key);

}  // namespace Pictures
