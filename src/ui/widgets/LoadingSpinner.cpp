/*
 * Puts spinners on the app's overlay list and takes them off when their guard goes. Showing and
 * removing both end in ShowLatest, so one spinner at most stays visible, the last in the list.
 */
#include "ui/widgets/LoadingSpinner.h"

#include "ui/AppScreen.h"

namespace {

// Leaves only the latest spinner in sight, and gives it.
LoadingSpinner* ShowLatest() {
    LoadingSpinner* latest = nullptr;
    for (const ui::List::Entry& overlay : AppScreen::instance->overlays.Get()) {
        auto* spinner = dynamic_cast<LoadingSpinner*>(overlay.row.get());
        if (spinner && latest) latest->SetActive(false);
        if (spinner) latest = spinner;
    }
    if (latest) latest->SetActive(true);
    return latest;
}

}  // namespace

LoadingSpinner::Guard LoadingSpinner::Show(std::string text, std::string iconName, double alpha) {
    const auto spinner = std::make_shared<LoadingSpinner>();
    spinner->loadingText.SetActive(!text.empty());
    spinner->loadingText = std::move(text);
    spinner->icon = std::move(iconName);
    spinner->dimming = alpha * 100;
    AppScreen::instance->overlays.Add(spinner);
    ShowLatest();

    // The deleter holds the shared spinner by value, so the raw pointer stays valid until the last
    // copy of the guard goes.
    return Guard(spinner.get(), [spinner](void*) {
        // A guard can outlive the app screen, and then there is no list to take the spinner from.
        if (!AppScreen::instance) return;
        AppScreen::instance->overlays.Remove(spinner.get());
        AppScreen::instance->GiveTimeToRead();
        ShowLatest();
    });
}

bool LoadingSpinner::IsShowing() {
    for (const ui::List::Entry& overlay : AppScreen::instance->overlays.Get())
        if (dynamic_cast<LoadingSpinner*>(overlay.row.get())) return true;
    return false;
}
