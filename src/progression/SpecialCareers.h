// The special careers that are in the game. One joins by a row of app/CareerTable.cpp: see careers/README.md.
// Where careers differ, the rest of the game asks the row, with few exceptions. Whatever a row leaves out is not done.
#pragma once
#include "core/year/YearStep.h"
#include "progression/Tier2Type.h"
#include "util/BnSingletonManager.h"

#include <memory>
#include <vector>

struct Child;
struct T2PrereqCheckData;
enum class PanelType;
namespace ui {
class Screen;
}

struct CareerRow {
    using Action = std::function<void()>;
    using Words = std::function<std::string(const GameData& life)>;

    Tier2Type type = Tier2Type::NONE;

    // The way in

    // After the "Ok" of its entry dialog, when it has become the current career: makes its record.
    Action begin;
    Words gift;  // What comes with it, for its entry dialog.
    // In place of `begin`, for a career that asks more first: a nation, a league. Once the player has decided, it calls
    // ProgressionUtils::EnterCareer. Until then nothing changes.
    Action choose;
    // What its button does once it is unlocked, in place of the item, the age and the entry dialog.
    Action onButton;
    // What is missing, where that is more than its achievements, its item and its age.
    std::function<T2PrereqCheckData()> prereqs;
    // A career to be born into has a card in the creator. Until this runs, at 16, it has no record.
    Action comeOfAge;
    std::string birthLine;

    // The way out, for another career

    // Asks whether to, and changes nothing.
    std::function<Task<bool>()> confirmLeave;
    // Tells the diary and the obituary, and gives up what belongs to it. It asks nothing.
    Action leave;
    // Forgets its record. Runs after `leave`, and for a loaded life that is not in this career.
    std::function<void(GameData& life)> dropRecord;

    // Its years

    Action yearEnd;  // Before the new year's heading stands in the diary.
    YearStep::Work year;
    // The kinds of life events that it draws in place of the general ones.
    std::function<std::vector<int>(const GameData& life)> eventKinds;

    // Its panel, which the Career tab opens in place of its own

    std::function<std::shared_ptr<ui::Screen>()> panel;  // Asked once, when it is first needed.
    Action updateTab;
    bool opensOnFirstSubTab = false;
    // Whether something waits there. The Career window has its badge for exactly as long.
    std::function<bool(const GameData& life)> hasNews;
    // A life in this career has come on the screen: loaded, switched to, or born.
    Action initObjects;

    // What is said of it

    Words jobTitle;  // Without it, the career's title.
    Words banner;    // A warning on the Career window. HandleDisplayTier2Tab shows it anew.
    // What up to so many years in prison take of it, as in "Prison would take ...". Nothing while it can wait.
    std::function<std::string(const GameData& life, int years)> lossInPrison;
    Words obituary;  // Its paragraph.
    // "Company": what a child may take over. All can, unless `canInherit` says otherwise.
    std::string inheritance;
    std::function<bool(const GameData& life, const Child& child)> canInherit;
    // What this child gets where that may be less than all: "1 of 2 Companies".
    std::function<std::string(const GameData& life, const Child& child)> heirsShare;
};

class SpecialCareers : public BnSingletonManager<SpecialCareers> {
public:
    // Null for a career without a row.
    static const CareerRow* Find(Tier2Type career);
    // Null for somebody in none.
    static const CareerRow* Of(const GameData& life);
    static PanelType PanelTypeOf(Tier2Type career);
    // Whether a new life may begin in it: it has a card, is unlocked, and its item is owned.
    static bool CanBeBornInto(Tier2Type career);

    // The current career's share of these.
    static void YearEnd();
    static Task<> Year();
    static void ComeOfAge();
    static void InitPathObjects();
    // Its own "Retire": `leave`, `dropRecord`, and the player is out of work. It asks nothing, and doesn't save.
    static void Leave();

    static void DropRecordsOfOthers(GameData& life);

    std::vector<CareerRow> rows;
};
