/*
 * Fills the dialog at the end of a life from its GameData and holds back the answers for a moment.
 * UpdateObj writes the texts, the heirs and the price of a revival, and locks the four buttons
 * that lead on. OnShow then starts the timer that unlocks them, and it is kept in `pause` until
 * the dialog hides.
 */
#include "core/death/DeathModal.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/actions/Asking.h"
#include "core/generations/HeirWindowObj.h"
#include "life/assets/AssetManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr double LOCKED_SECONDS = 1;
constexpr size_t MOST_HEIRS_SHOWN = 3;

std::string NetWorthOf(const GameData& life) {
    return MoneyBalanceFormat(AssetManager::instance->ledger.CalculateWealth(life));
}

}  // namespace

DeathModal::DeathModal() { icon = "dead"; }

void DeathModal::UpdateObj(const GameData& life) {
    titleText = life.GetFullName();
    ShowObituary(life);
    lpText = "+" + StringWithCount(life.deathLPGain, "Life Point");
    lpText.SetActive(!life.deathWasSuicide && life.deathLPGain != 0);
    ShowHeirs(life);

    const int cost = EventsManager::CalcAnotherYearCost();
    anotherYearCostText = fmt::format("{} LP", cost);
    // With MOST_REVIVALS at 5, a count of 4 still shows the button and a count of 5 hides it.
    anotherYearBtn.SetActive(life.anotherYearsInitCount < MOST_REVIVALS);
    // Update the dialog before it is shown, since only the timer from OnShow lifts this lock.
    SetAnswerable(false);
}

Task<bool> DeathModal::AskToLeaveFamily(const GameData& life) {
    return Telling::ConfirmGivingUp(
        "New Life",
        fmt::format("Somebody new takes the place of <b>{}</b>. The family, and all that it would inherit, <b>can't be "
                    "had back</b>.\n{}",
                    life.GetFullName(), StatChangeFormat("Net Worth", NetWorthOf(life))),
        "baby", "New Life");
}

void DeathModal::ShowObituary(const GameData& life) {
    descText = life.deathMsg;
    // An older save tells all of it in one text.
    if (life.deathMsg.starts_with("Died at ")) return;
    subtitleText = fmt::format("Died at <b>{} old</b>. <b>Generation {}</b>", StringWithCount(life.age, "year"),
                               life.generationNum);
    if (!life.deathWasSuicide) netWorthText = "Net Worth: " + NetWorthOf(life);
}

void DeathModal::ShowHeirs(const GameData& life) {
    auto children = SocialUtils::GetAliveFromNPCList(life.children);
    const size_t count = children.size();
    playAsChildBtn.SetActive(count > 0);
    heirsText.SetActive(count > 0);

    // The full count was taken before this cut, so the sentence below can tell how many are left
    // out: of five living children three are shown and named, followed by "2 more".
    children.resize(std::min(count, MOST_HEIRS_SHOWN));
    heirs.Show<HeirWindowObj>(children);
    std::vector<std::string> names;
    for (const auto& child : children) names.push_back(child->GetFirstName());
    if (count > MOST_HEIRS_SHOWN) names.push_back(fmt::format("{} more", count - MOST_HEIRS_SHOWN));
    heirsText = PrettyListString(names) + " left the light on";
}

void DeathModal::OnShow() {
    pause = engine::After(LOCKED_SECONDS, [this] { SetAnswerable(true); });
}

void DeathModal::SetAnswerable(bool flag) {
    for (ui::Button* wayOn : {&closeBtn, &newLifeBtn, &playAsChildBtn, &anotherYearBtn}) wayOn->SetInteractable(flag);
}
