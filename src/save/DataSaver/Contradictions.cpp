// What the reader can't know, since each field is sound by itself: a part of a life that the game takes for granted
// once another is there. Prefer an initialiser (json/Reading.h), and add a row only where a null is right elsewhere.
#include "careers/sports/sponsors/LostSponsors.h"
#include "careers/sports/teams/DamagedTeams.h"
#include "careers/sports/tournaments/DamagedBigMatches.h"
#include "core/GameData.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/work/Job.h"
#include "save/DataSaver.h"

namespace {

bool IsOnALadder(const Job& job) {
    const auto isMajor = [](const auto& required) { return required.first >= 0 && required.first <= Job::LAST_MAJOR; };
    return job.jobLevel >= 0 && job.jobLevel <= Job::TOP_LEVEL && std::ranges::all_of(job.spec_req, isMajor);
}

bool StudiesWhatExists(const GameData& life) {
    for (int major = 0; major < EduUtils::NUM_MAJORS; major++)
        if (life.enrolledEduID == EduUtils::GetEduID(major)) return true;
    return !EduUtils::IsAtUniversity(life);
}

constexpr struct {
    const char* flaw;
    bool (*isIn)(const GameData&);
    void (*mend)(GameData&);
} CONTRADICTIONS[] = {
    {"the player's job has no company", [](const GameData& life) { return life.currJob && !life.currJob->company; },
     [](GameData& life) { life.currJob.reset(); }},
    {"the player's job is on no ladder",
     [](const GameData& life) { return life.currJob && !IsOnALadder(*life.currJob); },
     [](GameData& life) { life.currJob.reset(); }},
    {"the player's major doesn't exist", [](const GameData& life) { return !StudiesWhatExists(life); },
     [](GameData& life) { life.enrolledEduID.clear(); }},
    {"a sports team lacks its coach or its members", SportsUtils::HasDamagedTeam, SportsUtils::DropDamagedTeams},
    {"a tournament can't be played to its end", SportsUtils::HasDamagedBigMatch, SportsUtils::DropDamagedBigMatches},
    {"a team's sponsor doesn't exist", SportsUtils::HasLostSponsor, SportsUtils::DropLostSponsors},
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
