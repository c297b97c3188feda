// Draws contact sheets of the faces with the game's own looks, because a face is judged best among others.
#include "app/Game.h"
#include "engine/Files.h"
#include "engine/Portrait.h"
#include "engine/Window.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/avatar/AvatarUtils.h"
#include "util/Chance.h"
#include "util/Errors.h"
#include "util/GenderUtils.h"
#include "util/ZtUtils/Picks.h"

#include <fmt/ranges.h>
#include <map>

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

// Somebody as the game makes them.
Portrait MakePerson(int age, const std::string& skin) {
    AvatarData avatar = *AvatarManager::GenerateAvatar(age, GenderUtils::RandomGender(), skin, false);
    AvatarUtils::FitToAge(avatar, age, false);
    return AvatarUtils::PortraitOf(avatar);
}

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
    People people;
    for (int i = 0; i < COUNT; i++)
        people.push_back(MakePerson(i * OLDEST / COUNT, ZtUtils::GetRandomFromList(AvatarUtils::allBodyTypes)));
    SaveSheet(people, 20, 88, file);
}

void SaveParts(const Texts& parts, const engine::Path& file) {
    const std::vector ages = {30, 70, 8, 45, 20, 80, 35, 25};
    const Texts& skins = AvatarUtils::allBodyTypes;
    People people;
    for (const std::string& part : parts)
        for (size_t i = 0; i < ages.size(); i++)
            Wear(people.emplace_back(MakePerson(ages[i], skins[i * skins.size() / ages.size()])), part);
    SaveSheet(people, int(ages.size()), 160, file);
}

}  // namespace

int main(int argc, char** argv) try {
    if (argc < 2 || argv[1][0] == '-') {
        fmt::print("{}", USAGE);
        return argc == 2 && argv[1] == std::string("--help") ? 0 : 2;
    }
    Chance::Seed(SEED);
    if (argc == 2) SaveCrowd(argv[1]);
    else SaveParts({argv + 2, argv + argc}, argv[1]);
    return Errors::TakeReported().empty() ? 0 : 1;
} catch (const std::exception& error) {
    fmt::print(stderr, "{}\n", error.what());
    return 1;
}
