// Somebody who keeps getting arrested, and what must be true of anybody who is inside.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "engine/Loop.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/school/EduUtils.h"
#include "player/Commands.h"
#include "player/LifeWatcher.h"
#include "player/PlayStyle.h"

namespace {

constexpr int MOST_DEEDS_A_YEAR = 6;
// Hanging out is listed twice, which makes it half of all picks, against a quarter each for riots
// and escapes.
constexpr const char* PASTIMES[] = {"riotBtn", "hangOutBtn", "hangOutBtn", "escapeBtn"};

// Hits strangers, and makes the most of the years that this costs.
struct Convict : PlayStyle {
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        // Tries up to 6 deeds. Freedom is tested before each one, since an escape can succeed
        // midway, and the tab is opened anew because riots and escape attempts close all panels.
        for (int deeds = player.Pick(0, MOST_DEEDS_A_YEAR); deeds > 0 && Life().isJailed && OpenTab("Career"); deeds--)
            TryAction(PASTIMES[player.Pick(0, int(std::size(PASTIMES)) - 1)]);
    }

    bool AnswerOwnDialog() override { return Title() == "Encounter" && player.TryPress("Assault"); }
};

struct JailWatch : Watch {
    using Watch::Watch;

    // Checks only those still inside and alive when the year is over; somebody released this year
    // is skipped.
    void AfterYear() override {
        const GameData& life = Life();
        if (!life.isJailed || life.isDead) return;
        report.turns.push_back({"years in jail", "served"});
        // Holds through extensions as well, as those raise both numbers by the same amount.
        Expect(life.yearsRemaining >= 0 && life.yearsRemaining <= life.yearsSentenced, "the sentence doesn't add up");
        // A job held in jail is an error unless InT2Career() is true for that life.
        Expect(!life.currJob || life.InT2Career(), "works from jail");
        // Covers attendance, extra studying and paid classes separately, since any of them could
        // outlast an arrest.
        Expect(!EduUtils::IsInSchool(life) && !life.studyingHarder && EduUtils::GetYearlyClassCosts(life) == 0,
               "studies from jail");
        Expect(!life.joinedGym && !life.givingCharity, "pays subscriptions from jail");
    }
};

const Enlist<Habit> HABITS = {{{"convict"}, "picks fights, riots and tries to escape", MakeHabit<Convict>}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<JailWatch>};
const Enlist<Command> COMMANDS = {
    {"arrest ID", "the police come, with a charge from the table jail_type", [](Player&, Words& words) {
         JailManager::instance->StartJailFlow(AsNumber(words.Next()));
         engine::Settle();
     }}};
const Enlist<Switch> SWITCHES = {SWITCH(EventsManager, alwaysJail)};

}  // namespace
