// Which picture stands for a key. The tables are in assets/icons, whose README says how to add one.
#pragma once
#include <optional>
#include <string>
#include <vector>

namespace Pictures {

// An emoji, the name of a control's icon, or the address of a picture: what the part Picture can draw.
// A key without a picture is reported the first time, and gets a neutral one.
std::string Resolve(const std::string& key);
// The same without a report: nothing for a key without a picture.
std::optional<std::string> Find(const std::string& key);

// The key of a drawing in another paint, such as "#0a3871", and with its trim up to that grade.
std::string Painted(const std::string& drawing, const std::string& paint, int grade);

// The game's own keys in the order of keys.txt, then the drawings.
const std::vector<std::string>& OwnKeys();
const std::vector<std::string>& EmojiNames();

}  // namespace Pictures
