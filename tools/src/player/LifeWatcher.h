// Looks over the player's shoulder during one life. After every press it reads the screen and counts the people, and
// around every birthday it checks the rest. What is wrong goes to Errors::Report, each thing once; what begins and ends
// goes into the report.
#pragma once
#include "player/Lives.h"
#include "util/Guid.h"

#include <functional>
#include <set>

namespace ui {
class Field;
}
struct Person;
enum class Relationship;

// The people of the current life, living or dead.
std::vector<Person*> Everybody();

class LifeWatcher {
public:
    LifeWatcher(Player& player, LifeReport& report);
    LifeWatcher(const LifeWatcher&) = delete;
    ~LifeWatcher();

    void WatchYear(const std::function<void()>& growOlder);
    // All of it, as plain text. It is proofread on the way.
    std::string ReadDiary();

private:
    // Somebody of this life, as they were at one moment.
    struct Seen {
        Guid id;
        Relationship role;
        std::string name;
        int age = 0;
        bool isDead = false, isSpouse = false;
    };
    using Census = std::vector<Seen>;

    static Census TakeCensus();
    void OnRest();
    void Proofread(ui::Field& field);
    void Proofread(const std::string& text);
    void NoteEvent();
    void NoteComingsAndGoings();
    void NoteArrival(const Seen& person);
    void NoteParting(const Seen& person, const std::string& why);
    std::string ReasonFor(const Seen& person, bool hasCome);

    void CheckPeople();
    void CheckHousehold();
    void CheckNumbers();
    void CheckStrip();
    void Expect(bool holds, std::string_view fault, std::string_view who = {});

    Player& player;
    LifeReport& report;
    Guid lifeId;
    Census census;
    std::string lastDialog;  // What the dialog before the last press said.
    std::weak_ptr<void> lastEvent;
    std::set<std::string> eventsMet, faults;
};
