// Notes the achievements that have moved, each year, since some of them fall back again.
#include "core/SecureGameData.h"
#include "player/LifeWatcher.h"
#include "progression/achievements/Achievement.h"

namespace {

struct ProgressWatch : Watch {
    using Watch::Watch;

    void AfterYear() override {
        for (const auto& [key, achievement] : Account().achievements)
            if (achievement->GetCurrentProgress() != 0) report.achievements.insert(key);
    }
};

const Enlist<WatchMaker> WATCHES = {MakeWatch<ProgressWatch>};

}  // namespace
