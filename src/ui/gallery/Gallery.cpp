/*
 * Keeps a fixed table of pages and shows one at a time. The choice, both arrow buttons and Open
 * turn pages through TurnTo, which keeps the choice and the page in step. Open checks the name
 * before it touches the scene, so a throw leaves the screen as it was.
 */
#include "ui/gallery/Gallery.h"

#include "ui/AppScreen.h"
#include "ui/gallery/Exhibits.h"
#include "ui/gallery/GalleryFigures.h"
#include "ui/gallery/GalleryPages.h"
#include "ui/gallery/GalleryPictures.h"

#include <algorithm>
#include <stdexcept>

namespace {

template <class Page> std::shared_ptr<ui::Screen> Make() { return std::make_shared<Page>(); }

constexpr struct Page {
    const char* name;
    std::shared_ptr<ui::Screen> (*make)();
} PAGES[] = {
    {"Words", Make<GalleryWords>},          {"Buttons", Make<GalleryButtons>}, {"Rows", Make<GalleryRows>},
    {"Widgets", Make<GalleryWidgets>},      {"Amounts", Make<GalleryAmounts>}, {"Lists", Make<GalleryLists>},
    {"More lists", Make<GalleryMoreLists>}, {"Dialogs", Make<GalleryDialogs>}, {"Pictures", Make<GalleryPictures>},
    {"Figures", Make<GalleryFigures>},
};
constexpr int PAGE_COUNT = std::size(PAGES);

}  // namespace

Gallery::Gallery() {
    std::vector<ui::Option> names;
    for (const Page& each : PAGES) names.push_back({each.name, {}});
    pageChoice.Offer(std::move(names));
    pageChoice.onEnter = [this] { TurnTo(pageChoice.Get()); };
    // PAGE_COUNT is added so that the index can't go below zero: with 10 pages, 0 gives 9, and 9
    // gives 18, which TurnTo wraps to 8.
    previousBtn.onClick = [this] { TurnTo(pageChoice.Get() + PAGE_COUNT - 1); };
    nextBtn.onClick = [this] { TurnTo(pageChoice.Get() + 1); };
    TurnTo(0);
}

void Gallery::Open(std::string_view name) {
    const auto exhibits = AllExhibits();
    const auto page = std::ranges::find(PAGES, name, &Page::name);
    const auto exhibit = std::ranges::find(exhibits, name, &Exhibit::name);
    if (!name.empty() && page == std::end(PAGES) && exhibit == exhibits.end())
        throw std::invalid_argument("The gallery has no page or dialog called " + std::string(name));
    if (exhibit != exhibits.end() && !exhibit->CanOpen())
        throw std::invalid_argument(std::string(name) + " needs a life. Start one first.");

    ui::Slot& scene = AppScreen::instance->scene;
    auto gallery = std::dynamic_pointer_cast<Gallery>(scene.Get());
    if (!gallery) {
        gallery = std::make_shared<Gallery>();
        // The capture is taken before the scene is replaced, so it holds the former screen for
        // Close to bring back.
        gallery->closeBtn.onClick = [before = scene.Get()] { AppScreen::instance->scene = before; };
        scene = gallery;
    }
    if (page != std::end(PAGES)) gallery->TurnTo(int(page - PAGES));
    else if (exhibit != exhibits.end()) exhibit->open();
}

void Gallery::TurnTo(int index) {
    pageChoice = index % PAGE_COUNT;
    // Each turn builds a new page, so what was typed or chosen on the last one is gone.
    page = PAGES[pageChoice.Get()].make();
}
