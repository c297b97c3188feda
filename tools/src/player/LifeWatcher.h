// Looks over the player's shoulder during one life. After every press it reads the screen, and around every birthday it
// checks the rest. What is wrong goes to Errors::Report, each thing once; what begins and ends goes into the report.
#pragma once
#include "engine/Screen.h"
#include "player/Lives.h"
#include "util/Enlist.h"
#include "util/Guid.h"

#include <functional>
#include <memory>
#include <set>

class LifeWatcher;
struct EventLogEntry;

// What must always be true of one area, in every style. One is made for each life. It stands in the area's playtest/:
//
//     struct MedalWatch : Watch {
//         using Watch::Watch;
//         void AfterYear() override { Expect(Life().age >= 10 || Life().medals.empty(), "a medal came too early"); }
//     };
//     const Enlist<WatchMaker> WATCHES = {MakeWatch<MedalWatch>};
class Watch {
public:
    explicit Watch(LifeWatcher& watcher);
    virtual ~Watch() = default;

    // After every press, also while a dialog waits.
    virtual void OnRest() {}
    virtual void BeforeYear() {}
    // All of its dialogs are answered. The player may have died in it.
    virtual void AfterYear() {}

protected:
    void Expect(bool holds, std::string_view fault, std::string_view who = {});

    Player& player;
    LifeReport& report;  // Its `turns` are counted in the summary.

private:
    LifeWatcher& watcher;
};

using WatchMaker = std::unique_ptr<Watch> (*)(LifeWatcher&);
template <class W> std::unique_ptr<Watch> MakeWatch(LifeWatcher& watcher) { return std::make_unique<W>(watcher); }

std::vector<std::string> ParagraphsOf(const EventLogEntry& year);

class LifeWatcher {
public:
    LifeWatcher(Player& player, LifeReport& report);
    LifeWatcher(const LifeWatcher&) = delete;
    ~LifeWatcher();

    void WatchYear(const std::function<void()>& growOlder);
    // What a restart would find is this life, as far as it has come. Every tenth year does this by itself.
    void CheckSave();
    // All of it, as plain text. It is proofread on the way.
    std::string ReadDiary();

private:
    void OnRest();
    void Proofread(ui::Field& field);
    void Proofread(const std::string& text);
    void NoteEvent();
    void NoteEventIds();
    void NoteFirstHome();
    void CheckNumbers();
    void CheckSlots();
    void CheckStrip();
    void Expect(bool holds, std::string_view fault, std::string_view who = {});

    Player& player;
    LifeReport& report;
    ui::Action earlierOnRest;
    Guid lifeId;
    // As they were at the last rest.
    std::vector<int> seenEventIds;
    size_t houses;
    double money;
    std::weak_ptr<void> lastEvent;
    std::set<std::string> eventsMet, faults;
    std::vector<std::unique_ptr<Watch>> watches;
    friend class Watch;
};
