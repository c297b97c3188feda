// Two styles for what lies between the areas and between the lives.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "core/generations/GenerationsManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/children/Child.h"
#include "player/Crosser.h"
#include "player/SavedLife.h"
#include "progression/SpecialCareers.h"
#include "progression/playtest/CareerWay.h"
#include "save/SaveSlotUtils.h"

namespace {

// Stays in nothing for long.
class Drifter : public Crosser {
public:
    using Crosser::Crosser;

    // KillGameAfter begins a year of its own and may leave a dead life behind, so the later steps
    // ask isDead again. A visit ends back in the home slot, so DieAfter still means this life.
    void SpendTheYear() override {
        if (player.Fancies(KILL_PERCENT)) KillGameAfter(AnyStep());
        Drift();
        if (!Life().isDead && player.Fancies(OTHER_SLOT_PERCENT)) VisitAnotherLife();
        if (!Life().isDead && !Life().IsMinor() && player.Fancies(DEATH_PERCENT)) DieAfter(AnyStep());
    }

private:
    // Of its years.
    static constexpr int CHANGE_PERCENT = 18, RETIRE_PERCENT = 3, ARREST_PERCENT = 3, EMIGRATE_PERCENT = 4;
    static constexpr int OTHER_SLOT_PERCENT = 3, KILL_PERCENT = 2, DEATH_PERCENT = 2;
    // Of its deaths.
    static constexpr int REVIVAL_PERCENT = 75, POSTER_PERCENT = 30, BORN_TO_IT_PERCENT = 50;
    static constexpr int MOST_YEARS_OF_A_VISIT = 8;

    template <class Rows> auto AnyOf(const Rows& rows) { return rows[player.Pick(0, int(rows.size()) - 1)]; }
    std::string AnyStep() {
        // The step that does the interrupting can't also be the one to interrupt after, so it is
        // drawn again. yearSteps must hold at least one other step, or this never comes to an end.
        const std::string step = AnyOf(EventsManager::instance->yearSteps).name;
        return step == INTERRUPTION ? AnyStep() : step;
    }
    static bool IsFree() { return !Life().isDead && !Life().isJailed; }

    std::optional<Tier2Type> AnyBirthright() {
        std::vector<Tier2Type> careers;
        for (const CareerRow& row : SpecialCareers::instance->rows)
            if (row.comeOfAge) careers.push_back(row.type);
        return player.Fancies(BORN_TO_IT_PERCENT) ? std::optional(AnyOf(careers)) : std::nullopt;
    }

    // The state of the life is asked anew before each move, because the move before may have
    // killed or jailed it. Someone jailed during the career's year neither retires nor emigrates.
    void Drift() {
        // Too young, it tries the door all the same.
        if (IsFree() && Life().age >= 14 && player.Fancies(CHANGE_PERCENT))
            Enter(AnyOf(Enlist<CareerWay>::All()).career);
        // Named with its class, as a plain SpendTheYear() would be the override above, which calls
        // Drift again without end.
        if (!Life().isDead) Crosser::SpendTheYear();
        if (IsFree() && player.Fancies(RETIRE_PERCENT)) Retire();
        if (IsFree() && !Life().IsMinor() && player.Fancies(EMIGRATE_PERCENT)) Emigrate();
        if (IsFree() && Life().age >= 12 && player.Fancies(ARREST_PERCENT)) GoToJail();
    }

    void VisitAnotherLife() {
        const int home = SaveSlotUtils::GetCurrentSaveSlot();
        const std::string life = SavedText();
        const auto& slots = Account().saveSlotsList;
        const auto other = std::ranges::find_if(slots, [=](const SaveSlotData& row) { return row.slotId != home; });
        other == slots.end() ? BeBorn(AnyBirthright()) : SwitchToSlot(other->slotId);
        AnswerDialogs();

        // A second Drifter, because a Crosser keeps its habits and what it is leaving and entering
        // as members, and those belong to the life at home. Calling Drift and not SpendTheYear
        // keeps a visit from starting a further visit or a kill.
        Drifter guest(player);
        for (int years = player.Pick(0, MOST_YEARS_OF_A_VISIT); years > 0; years--) {
            guest.Drift();
            if (!Life().isDead) guest.GrowOlder();
            guest.GoOnAfterDeath();
        }
        SwitchToSlot(home);
        ExpectTheLifeOf(life);
        AnswerDialogs();
    }

    // Of 100 deaths about 75 ask for a revival, some 22 of these by the poster. If none comes of
    // it, an heir makes this return false; only without an heir is somebody new born.
    bool GoOnInOwnWay() override {
        if (player.Fancies(REVIVAL_PERCENT) && Revive(player.Fancies(POSTER_PERCENT))) return true;
        if (GenerationsManager::HasHeir()) return false;
        BeBorn(AnyBirthright());
        return true;
    }
    bool WantsToGoOnAsChild() override { return true; }
};

// Sees to it that there is an heir, and buys more years when there is none yet.
class Dynast : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

    // HasHeir is asked before OpenTab, so no tab is opened while there is an heir or the time
    // hasn't come.
    void SpendTheYear() override {
        // Time enough for a child of one's own, in most lives.
        const bool isDue = Life().age >= AGE_TO_ADOPT || Life().anotherYearsInitCount > 0;
        if (GenerationsManager::HasHeir() || !isDue || !OpenTab("Social", "Children") ||
            !TryAction("Adopt", "ListModal"))
            return;
        if (!TryAction("listAdapter.0.selectBtn")) LeaveDialogs();
    }

private:
    static constexpr int AGE_TO_ADOPT = 32;

    // With an heir, Revive isn't reached and no life points are given for it.
    bool GoOnInOwnWay() override { return !GenerationsManager::HasHeir() && Crosser(player).Revive(); }
    bool WantsToGoOnAsChild() override { return true; }
};

// The dynast's wish comes first.
const Enlist<Habit> HABITS = {
    {{"dynast"}, "always has an heir to go on as", MakeHabit<Dynast>},
    {{"drifter"}, "goes from career to career, to jail, abroad and to other slots", MakeHabit<Drifter>},
};

}  // namespace
