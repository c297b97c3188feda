/*
 * Turns a key into something that can be drawn: an emoji, a control's name or an address. Find
 * tries the sources in a fixed order: keys that are pictures already, flags, repainted drawings,
 * the game's own table, the emoji table and finally the control icons. Resolve wraps it and adds
 * the report and the neutral picture. The tables, the icon script and the painted drawings are
 * read when first needed and then kept in static variables, so later changes to the files have no
 * effect on what is already loaded.
 */
#include "ui/Pictures.h"

#include "engine/Files.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/Theme.h"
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
// What stands for the paint in a drawing: the paint itself, its edge and its gleam.
constexpr std::string_view PAINT = "#e0524d", EDGE = "#963733", GLEAM = "#ee9491";
constexpr std::string_view GRADE_MARK = "data-from=\"";

// Keys and their pictures, in the order in which they were written.
struct Table {
    // Kept beside the map because an unordered_map doesn't remember the order.
    std::vector<std::string> keys;
    std::unordered_map<std::string, std::string> pictures;

    void Add(const std::string& key, std::string picture) {
        // The first picture for a key wins; a later one is reported and dropped.
        if (pictures.emplace(key, std::move(picture)).second) keys.push_back(key);
        else Errors::Report("assets/icons has two pictures for the key " + key);
    }
};

std::string AddressOf(const engine::Path& file) {
    std::string path = std::filesystem::absolute(file).generic_string();
    // The percent sign must come first. Otherwise the one in a fresh "%23" would be escaped again,
    // to "%2523".
    for (const auto& [sign, escaped] : {std::pair{"%", "%25"}, {"#", "%23"}, {"?", "%3F"}})
        path = ZtUtils::ReplaceAll(path, sign, escaped);
    return "file://" + path;
}

// A line is a key, blanks and a picture. The key may hold a blank itself.
Table ReadTable(const engine::Path& file) {
    Table table;
    for (const auto& written : ZtUtils::Split(engine::ReadAsset(file), '\n')) {
        const std::string line = ZtUtils::Trim(written);
        // Splitting at the last blank leaves earlier blanks in the key: "red car icon:car" gives
        // the key "red car" and the picture "car". Lines without a blank and lines that start with
        // # are skipped.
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
        // The written lines go in before the drawings, so a line in keys.txt beats a drawing with
        // the same name.
        Table table = ReadTable("icons/keys.txt");
        std::error_code noFolder;
        // With the error code a missing folder gives an empty list instead of an exception. The
        // set sorts the files, since a directory is listed in no particular order.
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
    // The script is searched as plain text: a name counts as a control if it stands there in
    // double quotes, directly followed by a colon.
    return ZtUtils::Contains(icons, '"' + name + "\":");
}

// A flag is the two letters of the country's code, in the alphabet that Unicode keeps for flags.
std::optional<std::string> FlagOf(const std::string& key) {
    if (!key.starts_with(FLAG) || !DatabaseHelper::instance) return {};
    // "flag_South_Korea" is looked up as "South Korea".
    const std::string name = ZtUtils::ReplaceAll(key.substr(FLAG.size()), "_", " ");
    const RegionCountry* country = DatabaseHelper::instance->GetRegionCountryFromString(name);
    if (!country) return {};
    std::string flag;
    for (const char letter : country->iso_code) {
        flag += "🇦";
        // The flag letters A to Z differ only in their last UTF-8 byte, which runs from 0xA6 to
        // 0xBF. An F, five after A, therefore gets 0xAB. This holds only for capital letters.
        flag.back() = char(flag.back() + letter - 'A');
    }
    return flag;
}

// Of "car_sedan#0a3871#2". Black stays clear of the night behind it.
std::optional<std::string> PaintingOf(const std::string& key) {
    constexpr Color INK = Color::Rgb(0x1d1826), SLATE = Color::Rgb(0x9a9ab0), WHITE;
    static std::unordered_map<std::string, std::string> painted;
    if (const auto found = painted.find(key); found != painted.end()) return found->second;
    const auto parts = ZtUtils::Split(key, '#');
    // The key must have exactly three parts, a known drawing and a grade of one character, because
    // grades are compared as single characters below.
    if (parts.size() != 3 || parts[2].size() != 1 || !Own().pictures.contains(parts[0])) return {};

    std::string svg;
    for (const auto& line : ZtUtils::Split(engine::ReadAsset(engine::Path(DRAWINGS) / (parts[0] + ".svg")), '\n')) {
        const size_t mark = line.find(GRADE_MARK);
        // For grade 2, a line marked data-from="3" is left out, while those marked 1 or 2 and
        // those without a mark stay. So each graded piece of trim has to stand on a line of its
        // own.
        if (mark == std::string::npos || line[mark + GRADE_MARK.size()] <= parts[2][0]) svg += line;
    }
    const Color paint = UIUtils::HexToColor("#" + parts[1]).Towards(SLATE, 0.2f);
    // Only the first six digits are used, which leaves out the alpha at the end of Hex.
    for (const auto& [stock, colour] :
         {std::pair{PAINT, paint}, {EDGE, paint.Towards(INK, 0.42f)}, {GLEAM, paint.Towards(WHITE, 0.4f)}})
        svg = ZtUtils::ReplaceAll(svg, stock, "#" + colour.Hex().substr(0, 6));
    // A bare # would end the data address and begin a fragment. It is escaped last, because the
    // stock colours are searched for with their #.
    return painted[key] = "data:image/svg+xml," + ZtUtils::ReplaceAll(svg, "#", "%23");
}

bool IsPictureAlready(const std::string& key) {
    const auto isBeyondAscii = [](unsigned char byte) { return byte >= 0x80; };
    // Text beyond ASCII counts as an emoji only without a dot, slash or colon, so a path with an
    // accented letter is still looked up.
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
    // An empty key is returned as it is, so Resolve gives neither a report nor the neutral picture
    // for it.
    if (key.empty() || IsPictureAlready(key)) return key;
    const std::string name = ZtUtils::ShortenPathName(key);
    if (auto flag = FlagOf(name)) return flag;
    // A name with a # ends here: if it can't be painted, the tables aren't tried.
    if (ZtUtils::Contains(name, "#")) return PaintingOf(name);
    // The game's own table comes first, so that its keys can replace an emoji's name.
    for (const Table* table : {&Own(), &Emoji()})
        if (const auto found = table->pictures.find(name); found != table->pictures.end()) return found->second;
    const std::string control = name.starts_with(CONTROL) ? name.substr(CONTROL.size()) : name;
    return IsControl(control) ? std::optional(control) : std::nullopt;
}

std::string Painted(const std::string& drawing, const std::string& paint, int grade) {
    // The paint brings its own #: "car_sedan", "#0a3871" and 2 give "car_sedan#0a3871#2", which
    // PaintingOf takes apart again. The grade must be from 0 to 9.
    return drawing + paint + "#" + std::to_string(grade);
}

const std::vector<std::string>& OwnKeys() { return Own().keys; }

const std::vector<std::string>& EmojiNames() { return Emoji().keys; }

}  // namespace Pictures
