// Draws contact sheets of the faces with the game's own looks, because a face is judged best among others.
#include "app/Game.h"
#include "engine/Files.h"
#include "engine/Portrait.h"
#include "engine/Window.h"
#include "util/Errors.h"

#include <fmt/format.h>
#include <map>
#include <random>

namespace {

using engine::Portrait;
using People = std::vector<Portrait>;
using Texts = std::vector<std::string>;

constexpr char USAGE[] = R"(Draws contact sheets of the faces.

  tools/faces SHEET.png           200 people from birth to old age, large and in small lit windows
  tools/faces SHEET.png PART...   a row for each part (hair_5, face_happy, baby ...), worn on every skin
)";

// Everybody large on the wall, and below once more in the windows of a list.
constexpr char SHEET[] = R"(Rectangle {{
    id: sheet
    readonly property var people: ["{people}"]
    color: Theme.wall
    Flow {{ id: large; width: parent.width; Repeater {{ model: sheet.people; Picture {{ name: modelData; size: {size} }} }} }}
    Flow {{
        anchors {{ top: large.bottom; left: parent.left; right: parent.right }}
        padding: 12; spacing: 16
        Repeater {{ model: sheet.people; LitWindow {{ picture: modelData; size: 48 }} }}
    }}
}})";
constexpr int WINDOW_STEP = 64, WINDOW_ROW = 72;

// The same people every time, so that two sheets differ only by what was drawn between them.
constexpr unsigned SEED = 13;

// The colours of the list with that name in palettes.json.
Texts ReadColors(const std::string& name) {
    static const std::string json = engine::ReadAsset("faces/palettes.json");
    const size_t start = json.find('"' + name + '"'), end = json.find(']', start);
    Texts colors;
    for (size_t at = json.find('#', start); at < end; at = json.find('#', at + 1)) colors.push_back(json.substr(at, 7));
    if (colors.empty()) throw std::runtime_error("palettes.json has no list " + name);
    return colors;
}

Texts AllSkins() {
    Texts skins;
    for (const char* race : {"white", "asian", "brown", "black"})
        for (const std::string& tone : ReadColors(race)) skins.push_back(tone);
    return skins;
}

// Makes people up, with the game's lists of who wears what.
class Crowd {
public:
    Portrait MakePerson(int age) {
        Portrait person;
        person.skin = Pick(AllSkins());
        person.hairColor = age >= 65 ? "#ffffff" : Pick(ReadColors(OneIn(8) ? "brightHair" : "hair"));
        person.facialHairColor = person.hairColor;
        person.outfitColor = Pick(ReadColors(OneIn(8) ? "brightCloth" : "cloth"));
        person.face = "face_" + Pick(Texts{"smile", "smile", "smile", "bigger_smile", "happy", "neutral", "unhappy"});
        const bool isMale = OneIn(2);
        if (age < 3) {
            person.picture = "baby";
        } else if (age < 16) {
            Dress(person, "body_child", isMale ? std::vector{0, 3, 4, 13} : std::vector{5, 6, 12}, {13, 14, 15, 16});
        } else if (isMale) {
            Dress(person, "body_strong", {0, 1, 2, 3, 4, 7, 8, 9, 10, 11, 13, 14},
                  {1, 2, 3, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16});
            if (OneIn(2)) person.facialHair = Pick(Texts{"classic_stache", "beard", "beard_2", "beard_3"});
        } else {
            Dress(person, "body_soft", {5, 6, 12, 15, 16, 17}, {4, 5, 6, 9, 12, 13, 15, 16});
        }
        return person;
    }

private:
    bool OneIn(unsigned count) { return random() % count == 0; }
    template <class T> T Pick(const std::vector<T>& choices) { return choices[random() % choices.size()]; }

    void Dress(Portrait& person, const char* body, const std::vector<int>& hairs, const std::vector<int>& outfits) {
        person.body = body;
        person.hair = "hair_" + std::to_string(Pick(hairs));
        person.outfit = "cloth_" + std::to_string(Pick(outfits));
    }

    std::mt19937 random{SEED};
};

// Puts on a part, whatever it is: the first word of its name tells. Other names are fixed pictures.
void Wear(Portrait& person, const std::string& part) {
    const std::map<std::string, std::string Portrait::*> places = {
        {"body", &Portrait::body},    {"face", &Portrait::face},        {"hair", &Portrait::hair},
        {"cloth", &Portrait::outfit}, {"beard", &Portrait::facialHair}, {"classic", &Portrait::facialHair},
    };
    const auto place = places.find(part.substr(0, part.find('_')));
    if (place == places.end()) person.picture = part;
    else person.*place->second = part;
}

void SaveSheet(const People& people, int columns, int size, const engine::Path& file) {
    Texts pictures;
    for (const Portrait& person : people) pictures.push_back(PictureOf(person));
    const auto rows = [&](int perRow) { return (int(people.size()) + perRow - 1) / perRow; };
    const int width = columns * size;

    engine::Window window(engine::Window::Where::OUT_OF_SIGHT, Game::Style());
    window.Resize(width, rows(columns) * size + rows(width / WINDOW_STEP - 1) * WINDOW_ROW + 12);
    window.ShowLook(fmt::format(SHEET, fmt::arg("people", fmt::join(pictures, "\", \"")), fmt::arg("size", size)));
    window.Draw();
    window.SavePicture(file);
}

void SaveCrowd(const engine::Path& file) {
    constexpr int COUNT = 200, OLDEST = 76;
    Crowd crowd;
    People people;
    for (int i = 0; i < COUNT; i++) people.push_back(crowd.MakePerson(i * OLDEST / COUNT));
    SaveSheet(people, 20, 88, file);
}

void SaveParts(const Texts& parts, const engine::Path& file) {
    const std::vector ages = {30, 70, 8, 45, 20, 80, 35, 25};
    const Texts skins = AllSkins();
    Crowd crowd;
    People people;
    for (const std::string& part : parts) {
        for (size_t i = 0; i < skins.size(); i++) {
            Portrait& person = people.emplace_back(crowd.MakePerson(ages[i % ages.size()]));
            person.skin = skins[i];
            Wear(person, part);
        }
    }
    SaveSheet(people, int(skins.size()), 160, file);
}

}  // namespace

int main(int argc, char** argv) try {
    if (argc < 2 || argv[1][0] == '-') {
        fmt::print("{}", USAGE);
        return argc == 2 && argv[1] == std::string("--help") ? 0 : 2;
    }
    if (argc == 2) SaveCrowd(argv[1]);
    else SaveParts({argv + 2, argv + argc}, argv[1]);
    return Errors::TakeReported().empty() ? 0 : 1;
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 1;
}
