// What the reader can't know, since each field is sound by itself: a part of a life that the game takes for granted
// once another is there. Prefer an initialiser (json/Reading.h), and add a row only where a null is right elsewhere.
#include "core/GameData.h"
#include "life/activities/work/Job.h"
#include "save/DataSaver.h"

namespace {

constexpr struct {
    const char* flaw;
    bool (*isIn)(const GameData&);
    void (*mend)(GameData&);
} CONTRADICTIONS[] = {
    {"the player's job has no company", [](const GameData& life) { return life.currJob && !life.currJob->company; },
     [](GameData& life) { life.currJob.reset(); }},
};

}  // namespace

std::string DataSaver::MendContradictions(GameData& life) {
    std::string first;
    for (const auto& [flaw, isIn, mend] : CONTRADICTIONS) {
        if (!isIn(life)) continue;
        mend(life);
        if (first.empty()) first = flaw;
    }
    return first;
}
