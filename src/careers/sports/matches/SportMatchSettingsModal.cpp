/*
 * Lets the player set five sliders from 0 to 100 and keeps them as the strategy for matches. The
 * constructor gives the sliders their labels and formats, Show copies settings into them, and Read
 * builds settings from them again. ShowMatchSettingsModal ties these together: it opens the modal,
 * fills it with the current settings, waits for the answer and, only when that is a confirmation,
 * stores what Read returns and saves.
 */
#include "careers/sports/matches/SportMatchSettingsModal.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/tables/SportTables.h"
#include "core/actions/Telling.h"

namespace {

struct Band {
    double from;
    const char* name;
};
// Each list runs from the highest bound to the lowest and ends at 0, because BandOf takes the
// first band that the value reaches. In another order, a low bound would swallow the bands after
// it.
constexpr Band DISTANCES[] = {{85, "Very Close"}, {60, "Close"}, {40, "Midway"}, {20, "Far"}, {0, "Very Far"}};
constexpr Band DAMAGES[] = {{81, "High"}, {51, "Medium"}, {31, "Low"}, {0, "Minimal"}};

// A distance of 85 is "Very Close" and one of 84 is "Close". The value must not be below 0, since
// the search result is used without checking for the end.
const char* BandOf(std::span<const Band> bands, double value) {
    return std::ranges::find_if(bands, [&](const Band& band) { return value >= band.from; })->name;
}

std::string GetDistanceText(double value) { return BandOf(DISTANCES, value); }
std::string GetEffortAggressionText(double value) {
    return fmt::format("{:.0f} ({} damage)", value, BandOf(DAMAGES, value));
}

void Configure(SliderContainer& slider, const char* label, SliderContainer::Format format, const char* left = "",
               const char* right = "") {
    slider.Configure(label, 0, 100, false, {}, false, false, std::move(format));
    slider.sideLabel1 = left;
    slider.sideLabel2 = right;
}

// Its value is how often the right one is chosen.
void ConfigureShares(SliderContainer& slider, const char* label, const char* left, const char* right) {
    // The value is the share of the right-hand choice, so 30 on the offense slider reads "70% :
    // 30%", which is 70 for dribbling and 30 for passing.
    Configure(
        slider, label, [](double value) { return fmt::format("{:.0f}% : {:.0f}%", 100 - value, value); }, left, right);
}

}  // namespace

SportMatchSettingsModal::SportMatchSettingsModal() {
    ConfigureShares(offenseSlider, "Offensive Action", "Dribble", "Pass");
    ConfigureShares(defenseSlider, "Defensive Action", "Steal", "Block");
    Configure(shootDistanceSlider, "Shoot Distance", GetDistanceText, "Your Goal", "Their Goal");
    Configure(effortSlider, "Effort", GetEffortAggressionText);
    Configure(aggressionSlider, "Aggression", GetEffortAggressionText);
    // Default settings only move the sliders, and nothing is stored until the player confirms.
    // Effort then stands at 25 and reads "25 (Minimal damage)", as Low starts at 31.
    recommendBtn.onClick = [this] { Show({}); };
    AnswerWith(confirmBtn, 0);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED);
}

void SportMatchSettingsModal::Show(const SportMatchSettings& settings) {
    offenseSlider.SetSliderValue(settings.playerOffenseSetting);
    defenseSlider.SetSliderValue(settings.playerDefenseSetting);
    shootDistanceSlider.SetSliderValue(settings.playerShootDistance);
    effortSlider.SetSliderValue(settings.effort);
    aggressionSlider.SetSliderValue(settings.aggression);
}

SportMatchSettings SportMatchSettingsModal::Read() const {
    return {.playerOffenseSetting = offenseSlider.GetAdjustedValue(),
            .playerDefenseSetting = defenseSlider.GetAdjustedValue(),
            .playerShootDistance = shootDistanceSlider.GetAdjustedValue(),
            .actionPromptDistance = 0,
            .effort = effortSlider.GetAdjustedValue(),
            .aggression = aggressionSlider.GetAdjustedValue()};
}

Task<bool> SportsUtils::ShowMatchSettingsModal(SportType sport, std::string desc, bool isCoach) {
    // It stands first, where nobody has to scroll to it.
    if (isCoach) desc += (desc.empty() ? "" : ". ") + std::string("On <b>Auto</b>, nobody swaps players for you.");
    const auto modal = Telling::Modals().Open<SportMatchSettingsModal>(Turn::AT_ONCE);
    modal->SetStory(isCoach ? "Team Strategy" : "Auto-Play Strategy", std::move(desc));
    modal->SetBkgColor(GetStaticData(sport).sportColor);
    modal->hintText = isCoach
                          ? "Strategy will apply to the playing roster for the match. Effort and aggression only wear "
                            "the players out. In skipped matches, effort brings more shots."
                          : "Strategy applies only during <b>Auto</b> mode and when you are <b>on the playing "
                            "roster</b>. There, effort and aggression only wear you out. In skipped matches, effort "
                            "brings more shots.";
    modal->Show(Life().GetSportData().GetSportMatchSettings());
    // Leaving here keeps the stored settings as they were, however far the sliders were moved.
    if (!co_await modal) co_return false;
    // This replaces the whole struct, so saving also sets actionPromptDistance to 0, even when no
    // slider was moved.
    Life().GetSportData().matchSettings = modal->Read();
    Telling::ShowAndSave();
    co_return true;
}
