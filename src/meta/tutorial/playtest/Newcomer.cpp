/*
 * Lets automated play go through the tutorial, by a play style, a command and a switch that takes
 * away the reading delay. The wish is kept in a preference: WantTutorial stores it and applies it
 * at once, and SwitchTutorial carries it over to a new FTUEManager.
 */
#include "meta/tutorial/playtest/Newcomer.h"

#include "core/GameData.h"
#include "engine/Loop.h"
#include "engine/Preferences.h"
#include "meta/tutorial/FTUEManager.h"
#include "player/Commands.h"
#include "player/PlayStyle.h"

namespace {

constexpr char PREF_WANTS_TUTORIAL[] = "Playtest wants the tutorial";

// Is shown around, and now and then goes back to the settings and the help.
class NewcomerStyle : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        Newcomer::WantTutorial();
        LeaveDialogs();
        if (Life().isDead || !player.Fancies(CHANCE_TO_LOOK)) return;
        player.Press("settingsBtn");
        if (player.Fancies(50)) {
            player.Press("helpBtn");
            player.Press("Visual Guides");
            TryActionInAnyRow("sections", "button");
        } else {
            player.Press("gameOptionsBtn");
            player.Press("unitsSwitch");
            player.Choose("bgmSlider", std::to_string(player.Pick(0, 100)));
        }
        LeaveDialogs();
    }

private:
    static constexpr int CHANCE_TO_LOOK = 15;
};

const Enlist<Habit> HABITS = {{{"newcomer"}, "plays the tutorial, and reads the help", MakeHabit<NewcomerStyle>}};
const Enlist<Command> COMMANDS = {{"tutorial", "switches the tutorial on, which is off in scripts",
                                   [](Player&, Words&) { Newcomer::WantTutorial(); }}};
const Enlist<Switch> SWITCHES = {SWITCH(FTUEManager, ignoreFTUEDelay)};

}  // namespace

void Newcomer::WantTutorial() {
    // Already on, so there is nothing to do. NewcomerStyle relies on this when it calls here every
    // year.
    if (!FTUEManager::instance->disableFTUEForEditor) return;
    engine::Preferences::SetInt(PREF_WANTS_TUTORIAL, 1);
    SwitchTutorial();
    // Requests made while the tutorial was off were dropped, so what is due now must be asked for
    // again.
    if (HasLife()) FTUEManager::instance->Advance();
    engine::Settle();
}

void Newcomer::SwitchTutorial() {
    // The flag is the opposite of the preference: 1 lets the tutorial run.
    FTUEManager::instance->disableFTUEForEditor = !engine::Preferences::GetInt(PREF_WANTS_TUTORIAL);
}
