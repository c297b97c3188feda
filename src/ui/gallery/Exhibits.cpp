#include "ui/gallery/Exhibits.h"

#include "core/GameData.h"
#include "engine/Loop.h"
#include "ui/gallery/ModalExhibits.h"
#include "ui/widgets/LoadingSpinner.h"

namespace {

Task<> ShowSpinner() {
    const auto spinner = LoadingSpinner::Show("Asking the cloud for your life...", "☁️");
    co_await engine::Seconds(6);
}

const Exhibit EXHIBITS[] = {
    {"Spinner", [] { ShowSpinner(); }},
};

}  // namespace

bool Exhibit::CanOpen() const { return !needsLife || HasLife(); }

std::span<const Exhibit> AllExhibits() {
    static const auto all = [] {
        std::vector<Exhibit> joined(std::begin(EXHIBITS), std::end(EXHIBITS));
        joined.insert(joined.end(), ModalExhibits().begin(), ModalExhibits().end());
        return joined;
    }();
    return all;
}
