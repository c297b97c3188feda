// What must always be true of a musician.
#include "careers/music/Focus.h"
#include "careers/music/MusicianData.h"
#include "careers/music/awards/MusicAward.h"
#include "careers/music/skills/SkillLevels.h"
#include "core/GameData.h"
#include "player/LifeWatcher.h"

using namespace MusicianUtils;

namespace {

// Checks after each year that skills, career, focus and awards agree with one another. The first
// two hold for every life; focus and awards are read from the record and so come after the test
// for a musician.
struct MusicianWatch : Watch {
    using Watch::Watch;

    void AfterYear() override {
        // One point of slack is allowed above what the highest level requires.
        for (const auto& [skill, exp] : GetPlayerMusicSkillMap())
            Expect(exp >= 0 && exp <= GetSkillExpReqForLevel(MAX_SKILL_LEVEL) + 1, "a skill of music is out of bounds");
        // Works both ways: a record that outlives the career fails just like a musician without
        // one.
        Expect((Life().currentTier2 == Tier2Type::MUSICIAN) == (Life().musicianData != nullptr),
               "a musician and their record disagree");
        if (!IsMusician(Life())) return;

        const MusicianData& musician = *Life().musicianData;
        Expect(0 <= musician.focus && musician.focus <= musician.focusMax && musician.focusMax <= FOCUS_MAX,
               "focus is out of bounds");
        // The same category may be won again at another ceremony, but not twice at one.
        std::set<std::pair<int, MusicAwardCategory>> won;
        for (const auto& award : musician.awards)
            Expect(won.emplace(award->ceremonyNum, award->awardCategory).second && !award->winnerId.IsEmpty(),
                   "an award is on the shelf twice, or is somebody else's");
    }
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<MusicianWatch>};

}  // namespace
