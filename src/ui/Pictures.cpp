#include "ui/Pictures.h"

#include "engine/Files.h"
#include "staticdata/DatabaseHelper.h"
#include "util/Errors.h"
#include "util/ZtUtils.h"

#include <algorithm>
#include <set>
#include <unordered_map>

namespace Pictures {
namespace {

constexpr char NEUTRAL[] = "🖼️";
constexpr char DRAWINGS[] = "icons/drawn";
constexpr std::string_view CONTROL = "icon:", FLAG = "flag_";

// Keys and their pictures, in the order in which they were written.
struct Table {
    std::vector<std::string> keys;
    std::unordered_map<std::string, std::string> pictures;

    void Add(const std::string& key, std::string picture) {
        if (pictures.emplace(key, std::move(picture)).second) keys.push_back(key);
        else Errors::Report("assets/icons has two pictures for the key " + key);
    }
};

std::string AddressOf(const engine::Path& file) {
    std::string path = std::filesystem::absolute(file).generic_string();
    for (const auto& [sign, escaped] : {std::pair{"%", "%25"}, {"#", "%23"}, {"?", "%3F"}})
        path = ZtUtils::ReplaceAll(path, sign, escaped);
    return "file://" + path;
}

// A line is a key, blanks and a picture. The key may hold a blank itself.
Table ReadTable(const engine::Path& file) {
    Table table;
    for (const auto& written : ZtUtils::Split(engine::ReadAsset(file), '\n')) {
        const std::string line = ZtUtils::Trim(written);
        const size_t gap = line.rfind(' ');
        if (gap == std::string::npos || line.starts_with('#')) continue;
        std::string picture = line.substr(gap + 1);
        if (picture.starts_with(CONTROL)) picture.erase(0, CONTROL.size());
        else if (picture.ends_with(".svg")) picture = AddressOf(engine::AssetPath(DRAWINGS) / picture);
        table.Add(ZtUtils::Trim(line.substr(0, gap)), std::move(picture));
    }
    return table;
}

const Table& Own() {
    static const Table own = [] {
        Table table = ReadTable("icons/keys.txt");
        std::error_code noFolder;
        const std::set<engine::Path> files(std::filesystem::directory_iterator(engine::AssetPath(DRAWINGS), noFolder),
                                           {});
        for (const engine::Path& file : files)
            if (file.extension() == ".svg") table.Add(file.stem().string(), AddressOf(file));
        return table;
    }();
    return own;
}

const Table& Emoji() {
    static const Table emoji = ReadTable("icons/emoji.txt");
    return emoji;
}

bool IsControl(const std::string& name) {
    static const std::string icons = engine::ReadLook("ui/parts/icons.js");
    return ZtUtils::Contains(icons, '"' + name + "\":");
}

// A flag is the two letters of the country's code, in the alphabet that Unicode keeps for flags.
std::optional<std::string> FlagOf(const std::string& key) {
    if (!key.starts_with(FLAG) || !DatabaseHelper::instance) return {};
    const std::string name = ZtUtils::ReplaceAll(key.substr(FLAG.size()), "_", " ");
    const RegionCountry* country = DatabaseHelper::instance->GetRegionCountryFromString(name);
    if (!country) return {};
    std::string flag;
    for (const char letter : country->iso_code) {
        flag += "🇦";
        flag.back() = char(flag.back() + letter - 'A');
    }
    return flag;
}

bool IsPictureAlready(const std::string& key) {
    const auto isBeyondAscii = [](unsigned char byte) { return byte >= 0x80; };
    return key.starts_with("image:") || key.starts_with("data:") ||
           (std::ranges::any_of(key, isBeyondAscii) && key.find_first_of("./:") == std::string::npos);
}

}  // namespace

std::string Resolve(const std::string& key) {
    if (auto picture = Find(key)) return *std::move(picture);
    static std::set<std::string> reported;
    if (reported.insert(key).second)
        Errors::Report("LOAD ICON FAIL: no picture for \"" + key + "\". Give it a line in assets/icons/keys.txt.");
    return NEUTRAL;
}

std::optional<std::string> Find(const std::string& key) {
    if (key.empty() || IsPictureAlready(key)) return key;
    const std::string name = ZtUtils::ShortenPathName(key);
    if (auto flag = FlagOf(name)) return flag;
    for (const Table* table : {&Own(), &Emoji()})
        if (const auto found = table->pictures.find(name); found != table->pictures.end()) return found->second;
    const std::string control = name.starts_with(CONTROL) ? name.substr(CONTROL.size()) : name;
    return IsControl(control) ? std::optional(control) : std::nullopt;
}

const std::vector<std::string>& OwnKeys() { return Own().keys; }

const std::vector<std::string>& EmojiNames() { return Emoji().keys; }

}  // namespace Pictures
