/*
 * Saves pictures of the screens a Player passes, and tells by a view's name and weight whether one
 * is worth a file. Whenever the player comes to rest, Look reads the front screen into a View and
 * compares its weight with those known for that name. The weights stand in the file names, so a
 * later run goes on from the folder. A Photographer must go before its Player, whose onRest it
 * holds.
 */
#include "player/Photographer.h"

#include "player/Player.h"
#include "ui/AppScreen.h"

#include <fmt/format.h>

namespace {

// A view is pictured again when it has so many times more, or less, to read.
constexpr double MUCH = 1.4;
constexpr int ROWS_IN_SIGHT = 5, LETTERS_IN_A_CONTROL = 10;

// The choices that turn pages.
constexpr std::string_view PAGERS[] = {"tabButtons", "pages", "pageChoice"};
// The frame around the tabs, which makes no view another one.
constexpr std::string_view FRAME[] = {"playerStats", "sideTabs", "eventLog"};

// What is in front: a name such as "HomeScreenManager-AssetsPanel-Homes-HouseListObj", and how much it shows.
struct View {
    explicit View(ui::Screen& front) : name(front.Name()) { Read(front, false); }

    void Add(std::string word) {
        // Digits go too, so "Page 2" and "Page 3" are one view, and no dot gets in to upset how
        // the constructor splits file names.
        std::erase_if(word, [](unsigned char letter) { return !std::isalpha(letter); });
        if (name.find("-" + word) == name.npos) name += "-" + word;
    }

    void Read(ui::Field& field, bool isInRow) {
        if (!field.IsActive() || std::ranges::count(FRAME, field.GetName())) return;
        if (auto* list = dynamic_cast<ui::List*>(&field)) {
            for (int i = 0; i < std::min(list->Count(), ROWS_IN_SIGHT); i++) {
                const auto row = list->GetRow(i);
                // Only the first list outside a row names its kind of row. The exchange comes
                // last, so an empty list leaves that chance to the next.
                if (row && i == 0 && !isInRow && !std::exchange(hasRows, true)) Add(row->Name());
                if (row) Read(*row, true);
            }
            return;
        }
        const auto* slot = dynamic_cast<ui::Slot*>(&field);
        const auto* choice = dynamic_cast<ui::Choice*>(&field);
        if (slot && slot->Get() && !isInRow) Add(slot->Get()->Name());
        if (choice && std::ranges::count(PAGERS, field.GetName())) Add(ui::PlainText(choice->GetText()));
        if (field.GetKind() == ui::Kind::TEXT) weight += int(ui::PlainText(static_cast<ui::Text&>(field).Get()).size());
        else weight += LETTERS_IN_A_CONTROL;
        for (ui::Field* child : ui::ChildrenOf(field)) Read(*child, isInRow);
    }

    std::string name;
    int weight = 0;
    bool hasRows = false;
};

}  // namespace

Photographer::Photographer(Player& player, std::filesystem::path where) : player(player), folder(std::move(where)) {
    std::filesystem::create_directories(folder);
    for (const auto& file : std::filesystem::directory_iterator(folder))
        if (const auto stem = file.path().stem(); stem.has_extension())
            weights[stem.stem()].insert(std::atoi(stem.extension().c_str() + 1));
    player.Window().Resize(WIDTH, HEIGHT);
    player.onRest = [this] { Look(); };
}

Photographer::~Photographer() { player.onRest = nullptr; }

void Photographer::Look() {
    player.Window().Show(nullptr);
    const View view(player.Front());
    std::set<int>& known = weights[view.name];
    // With 100 and 200 known, a weight from 72 to 279 is passed over, while 71 (99.4 after the
    // factor) or 281 is pictured.
    if (!known.empty() && view.weight * MUCH >= *known.begin() && view.weight <= *known.rbegin() * MUCH) return;
    Shot(FileOf(view.name, view.weight));
    known.insert(view.weight);
    // The set is sorted, so the second of three is the middle one: when 281 joins 100 and 200, it
    // is 200 that goes, with its file.
    while (known.size() > 2)
        std::filesystem::remove(FileOf(view.name, known.extract(std::next(known.begin())).value()));
}

void Photographer::Shot(const std::string& file) {
    // The window only borrows the screen, hence the deleter that does nothing.
    player.Window().Show(std::shared_ptr<ui::Screen>(&*AppScreen::instance, [](ui::Screen*) {}));
    player.Shot(file);
    player.Window().Show(nullptr);
}

std::filesystem::path Photographer::FileOf(const std::string& view, int weight) const {
    return folder / fmt::format("{}.{:05}.png", view, weight);
}
