#include "ui/gallery/Exhibits.h"

#include "core/DeathModal.h"
#include "core/GameData.h"
#include "core/Obituary.h"
#include "engine/Loop.h"
#include "ui/gallery/ModalExhibits.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"

namespace {

Task<> ShowSpinner() {
    const auto spinner = LoadingSpinner::Show("Asking the cloud for your life...", "☁️");
    co_await engine::Seconds(6);
}

// What would be said if the life ended now. It doesn't.
void ShowDeath() {
    GameData life = Life();
    life.deathMsg = Obituary::Of(life, "").text;
    const auto modal = ModalManager::instance->Open<DeathModal>();
    modal->UpdateObj(life);
    for (ui::Button* button : {&modal->newLifeBtn, &modal->anotherYearBtn, &modal->playAsChildBtn})
        modal->AnswerWith(*button, 0);
}

const Exhibit EXHIBITS[] = {
    {"Spinner", [] { ShowSpinner(); }},
    {"Death", ShowDeath, true},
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
