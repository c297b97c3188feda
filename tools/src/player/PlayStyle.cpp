#include "player/PlayStyle.h"

#include "core/GameData.h"
#include "player/Player.h"
#include "player/Romantic.h"

#include <fmt/format.h>

namespace {

constexpr int MOST_ANSWERS_IN_A_ROW = 2000, MOST_TRIES_TO_GO_ON = 50;

// Opens tabs, people and cards, and uses whatever is there.
class Explorer : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        for (int moves = player.Pick(0, MOST_MOVES_A_YEAR); moves > 0 && !Life().isDead; moves--)
            player.UseAnyControl({"advanceBtn", "eventLog", "livesBtn", "saveSettingsBtn", "cloudIconBtn"});
        // What is still open has lost its charm.
        isLeaving = true;
        AnswerDialogs();
        isLeaving = false;
    }

private:
    static constexpr int MOST_MOVES_A_YEAR = 16;

    void AnswerDialog() override {
        if (!isLeaving || !player.TryPress("closeBtn")) PlayStyle::AnswerDialog();
    }
    bool WantsToGoOnAsChild() override { return true; }

    bool isLeaving = false;
};

// Builds a family in some years, and in the others does anything at all to it.
class Fickle : public Romantic {
public:
    explicit Fickle(Player& player) : Romantic(player, Wishes::Draw(player)) {}

    void SpendTheYear() override { player.Fancies(50) ? Romantic::SpendTheYear() : Explorer(player).SpendTheYear(); }
};

}  // namespace

void PlayStyle::GrowOlder() {
    player.Press("advanceBtn");
    AnswerDialogs();
}

void PlayStyle::GoOnAfterDeath() {
    for (int tries = 0; Life().isDead; tries++) {
        if (tries == MOST_TRIES_TO_GO_ON) throw std::runtime_error("No way leads on from here:\n" + player.Describe());
        if (!player.SeesDeath()) player.Press("newGameBtn");
        else if (player.Look("playAsChildBtn") && WantsToGoOnAsChild()) GoOnAsChild();
        else player.UseAnyControl();
        player.AnswerAll();
    }
}

void PlayStyle::GoOnAsChild() {
    player.Press("playAsChildBtn");
    const int children = dynamic_cast<ui::List&>(*player.Look("childObjectList")).Count();
    player.Press(fmt::format("childObjectList.{}.selectBtn", player.Pick(0, children - 1)));
    player.Press("playAsBtn");
    if (const auto& ages = dynamic_cast<ui::Slider&>(*player.Look("ageSlider")); ages.IsInteractable())
        player.Choose("ageSlider", std::to_string(player.Pick(0, int(ages.GetOffers().to))));
    player.Press("selectBtn");
}

void PlayStyle::AnswerDialog() { player.UseAnyControl(); }

void PlayStyle::AnswerDialogs(std::string_view wanted) {
    for (int count = 0; player.HasDialog() && !player.SeesDeath() && !Sees(wanted); count++) {
        if (count == MOST_ANSWERS_IN_A_ROW)
            throw std::runtime_error("The player is stuck in this dialog:\n" + player.Describe());
        AnswerDialog();
    }
}

bool PlayStyle::Sees(std::string_view look) const { return player.Front().Name() == look; }

std::unique_ptr<PlayStyle> MakePlayStyle(std::string_view name, Player& player) {
    if (name == "random") return std::make_unique<Explorer>(player);
    if (name == "love") return std::make_unique<Romantic>(player, Romantic::Wishes::Draw(player));
    if (name == "fickle") return std::make_unique<Fickle>(player);
    if (name == "idle") return std::make_unique<PlayStyle>(player);
    throw std::runtime_error("The style is random, love, fickle or idle");
}
