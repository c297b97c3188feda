/*
 * Takes a playtest life across its big changes, partly by pressing the game's buttons and partly
 * by setting the state they need. Enter and Retire mark the careers in transit in `leaving` and
 * `entering` while dialogs are answered, and AnswerOwnDialog goes by these marks. DieAfter and
 * KillGameAfter work through the shared list of the year's steps instead, where their steps stay
 * until the next InsertAfter removes them. Most moves report success by looking at the life
 * afterwards, not by the buttons pressed.
 */
#include "player/Crosser.h"

#include "careers/sports/joining/Leaving.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "engine/Loop.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/work/CareerManager.h"
#include "meta/ads/PosterModal.h"
#include "meta/lifepoints/LpUtils.h"
#include "player/SavedLife.h"
#include "progression/ProgressionUtils.h"
#include "progression/Tier2StaticData.h"
#include "progression/playtest/CareerWay.h"
#include "progression/playtest/OpenDoors.h"
#include "save/SaveDataManager.h"
#include "save/SaveSlotUtils.h"

#include <fmt/format.h>

namespace {

// May be null, which HabitsOf and the other callers allow for.
const CareerWay* CurrentWay() { return CareerWay::Of(Life().currentTier2); }

// In place of the interruption before.
void InsertAfter(const std::string& step, YearStep::Work work) {
    auto& steps = EventsManager::instance->yearSteps;
    std::erase_if(steps, [](const YearStep& row) { return row.name == Crosser::INTERRUPTION; });
    // Searched for only after the erasure, which shifts the steps behind it and would spoil an
    // earlier iterator.
    const auto place = std::ranges::find(steps, step, &YearStep::name);
    if (place == steps.end()) throw std::runtime_error("The year has no step called " + step);
    steps.insert(place + 1, {Crosser::INTERRUPTION, std::move(work)});
}

}  // namespace

void Crosser::SpendTheYear() { HabitsOf(CurrentWay()).SpendTheYear(); }

PlayStyle& Crosser::HabitsOf(const CareerWay* way) {
    const std::string style = way ? way->style : "worker";
    // Made on first need and kept, so careers of the same style share one set of habits.
    if (!habits.contains(style)) habits[style] = MakePlayStyle(style + "+hasty", player);
    return *habits[style];
}

bool Crosser::AnswerOwnDialog() {
    if (entering && Title() == "Special Career") return player.TryPress("Ok");
    // The last button of a way out is also tried in the dialogs that follow it, so wayOut must not
    // be empty.
    if (leaving && player.TryPress(leaving->wayOut.back())) return true;
    for (const CareerWay* way : {CurrentWay(), leaving, entering})
        if (way && way->answer(player)) return true;
    // The career being entered goes first; the habits of the current one are the last resort.
    return (entering && AnswerAs(HabitsOf(entering))) || AnswerAs(HabitsOf(CurrentWay()));
}

bool Crosser::Enter(Tier2Type career) {
    const CareerWay* way = CareerWay::Of(career);
    if (!way) throw std::runtime_error(fmt::format("Nobody has told the way into {}", ZtUtils::EnumName(career)));
    const bool hasItem = LpUtils::GetItemForT2Type(career).has_value();
    const CareerWay* before = CurrentWay();
    // An item can take the player straight from one career to another, except from team to team.
    // Without an item the old career must be left first.
    const bool mustRetire = before && before != way && (!hasItem || (before->hasTeam && way->hasTeam));
    if (mustRetire && !Retire()) return false;
    OpenDoorTo(career);
    way->qualify();
    Telling::ShowAndSave();

    // Asked again, because Retire may have ended the career that `before` points to.
    leaving = CurrentWay();
    entering = way;
    const bool isIdle = !Life().InT2Career() && !Life().currJob && !Life().isJailed && !Life().IsMinor();
    // The item serves whoever is busy, jailed or a minor. An idle adult applies in the Career tab
    // even if there is an item.
    hasItem && !isIdle ? UseItemOf(career) : ApplyFor(career);
    AnswerDialogs();
    // Cleared, or later dialogs would be answered as if the change were still going on.
    leaving = entering = nullptr;
    return Life().currentTier2 == career;
}

// The career must have an item, which Enter has checked; the optional is read here without a test.
void Crosser::UseItemOf(Tier2Type career) {
    const std::string& item = LpUtils::GetData(*LpUtils::GetItemForT2Type(career)).name;
    player.Press("lpShopBtn");
    AnswerDialogs("LifePointShopModal");
    player.Choose("tabButtons", "Special Career Items");
    player.Press(RowTitled("itemsList", item) + ".useBtn");
}

// In the Career tab: from the top of a ladder, or from no job at all.
void Crosser::ApplyFor(Tier2Type career) {
    if (Life().isJailed || Life().InT2Career() || !OpenTab("Career")) return;
    if (CareerManager::CanBecomeCEO() && player.TryPress("promoteBtn")) return;
    if (Life().currJob) {
        player.Press("leaveJobBtn");
        TryAction("Yes");
    }
    player.Press("specialCareersBtn");
    const auto& careers = ProgressionUtils::GetValidTier2s();
    // The button is found by position, so the list on screen has to follow the order of
    // GetValidTier2s.
    const auto row = std::ranges::find(careers, career, &Tier2StaticData::type) - careers.begin();
    player.Press(fmt::format("listAdapter.{}", row));
}

bool Crosser::Retire() {
    const CareerWay* way = CurrentWay();
    // The first look at a panel may bring its help.
    if (!way || Life().isJailed || !OpenTab("Career") || !OpenTab("Career", way->page)) return false;
    // Pressed in their order; one that isn't there is passed over.
    for (const std::string& button : way->wayOut) player.TryPress(button);
    leaving = way;
    AnswerDialogs();
    leaving = nullptr;
    return !Life().InT2Career();
}

void Crosser::BeBorn(std::optional<Tier2Type> career) {
    // Comes before the birth, so that the career can be chosen as a start.
    if (career) OpenDoorTo(*career);
    if (player.SeesDeath()) {
        player.Press("newLifeBtn");
        player.TryPress("New Life");
    } else {
        // A living player has no death screen to begin from and goes by way of the save slots.
        OpenSlots();
        player.Press("New Life");
    }
    if (career) player.Choose("startAsChoice", ProgressionUtils::GetT2DisplayString(*career));
    player.Press("confirmBtn");
    AnswerDialogs();
}

void Crosser::GoToJail() {
    JailManager::instance->StartJailFlow(JailManager::ASSAULT);
    engine::Settle();
    TryAction("Go Peacefully");
}

bool Crosser::Emigrate() {
    const std::string home = Life().country;
    // Debt is cleared first, so the money is exactly the price: with -500 and a price of 1000 the
    // player gets 1000, not 500.
    Life().money = std::max(Life().money, 0.0) + MiscManager::emigrationCost + SportsUtils::CalcEmigrationPenalty();
    Telling::ShowAndSave();
    if (!OpenTab("Misc") || !player.TryPress("emigrateBtn")) return false;
    if (Title() == "Warning") player.Press("Ok");
    if (Title() == "Emigrate") {
        const auto& countries = FieldAt<ui::Choice>("dropdown");
        // Picks again while the choice is still home. The test of the size ends the loop when home
        // is the only offer.
        do player.Choose("dropdown", std::to_string(player.Pick(0, int(countries.GetOffers().size()) - 1)));
        while (countries.GetText() == home && countries.GetOffers().size() > 1);
        player.Press("Emigrate");
    }
    AnswerDialogs();
    return Life().country != home;
}

bool Crosser::Revive(bool byPoster) {
    if (!player.SeesDeath()) player.Press("newGameBtn");
    if (!player.Look("anotherYearBtn")) return false;
    // Hands out the price of the year just before it is bought, so the purchase can't fail for
    // want of points.
    if (!byPoster) LpUtils::ChangeLp(EventsManager::CalcAnotherYearCost(), true);
    player.Press("anotherYearBtn");
    player.Press(byPoster ? "Watch Ad" : "Buy");
    if (Sees("PosterModal")) player.Wait(PosterModal::SECONDS);
    AnswerDialogs();
    return !Life().isDead;
}

void Crosser::OpenSlots() {
    player.Press("settingsBtn");
    player.Press("switchLifeBtn");
}

void Crosser::SwitchToSlot(int slot) {
    OpenSlots();
    const auto& slots = Account().saveSlotsList;
    // The button goes by the slot's place in the list, which need not equal its id.
    const auto row = std::ranges::find(slots, slot, &SaveSlotData::slotId) - slots.begin();
    player.Press(fmt::format("slots.{}.selectBtn", row));
    player.Press("Switch");
}

void Crosser::DieAfter(const std::string& step) {
    // The step stays in the list for later years, so the flag lets it act once, and copies of the
    // work share it through the pointer. The flag is spent even if another life is being played by
    // then, which is spared.
    InsertAfter(step, [isDue = std::make_shared<bool>(true), life = Life().id] {
        if (std::exchange(*isDue, false) && Life().id == life) EventsManager::instance->PlayerDeath();
    });
}

void Crosser::KillGameAfter(const std::string& step) {
    InsertAfter(step, [] { return Task<>(); });
    // What had to be settled first is no part of the year.
    const auto before = std::make_shared<std::string>();
    auto& steps = EventsManager::instance->yearSteps;
    // Must follow InsertAfter, which removes every step of this name and would take this one too.
    // The text is shared because the step outlives this call.
    steps.insert(steps.begin(), {INTERRUPTION, [before] {
                                     SaveDataManager::instance->Save(true);
                                     *before = SavedText();
                                 }});

    // Nobody watches a year that will not have been.
    const auto onRest = std::exchange(player.onRest, nullptr);
    const auto onMoney = std::exchange(MoneyChange::onChange, nullptr);
    GrowOlder();
    // Read before the kill, because afterwards Life() is what the game has loaded again.
    const bool hasDied = Life().isDead;
    player.Kill();
    // An unfinished year must leave the life as it was saved at the year's start, but a death has
    // to survive the kill.
    if (!hasDied) ExpectTheLifeOf(*before);
    else if (!Life().isDead) throw std::runtime_error("The killed game has forgotten a death");
    // Put back before the dialogs are answered, so that these are watched again.
    player.onRest = onRest;
    MoneyChange::onChange = onMoney;
    AnswerDialogs();
}
