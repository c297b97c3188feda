#include "ui/gallery/Exhibits.h"

#include "core/GameData.h"
#include "engine/Loop.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"

namespace {

ModalManager& Modals() { return *ModalManager::instance; }

Task<> ShowSpinner() {
    const auto spinner = LoadingSpinner::Show("Asking the cloud for your life...", "☁️");
    co_await engine::Seconds(6);
}

const Exhibit EXHIBITS[] = {
    {"Spinner", [] { ShowSpinner(); }},
    {"News", [] { Modals().CreateGenericConfirmModal("A parcel", "It is the other sock.", "📦"); }},
};

}  // namespace

bool Exhibit::CanOpen() const { return !needsLife || HasLife(); }

std::span<const Exhibit> AllExhibits() { return EXHIBITS; }
