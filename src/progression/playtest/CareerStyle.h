// What the habits of the special careers share: getting into theirs.
#pragma once
#include "core/GameData.h"
#include "engine/Loop.h"
#include "player/PlayStyle.h"
#include "progression/ProgressionUtils.h"
#include "progression/playtest/OpenDoors.h"

class CareerStyle : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

protected:
    // Enters it once the life is old enough, as an account that has earned it. True when its panel is then open.
    bool OpenCareer(Tier2Type career) {
        if (Life().isDead || Life().isJailed || player.HasDialog()) return false;
        if (Life().currentTier2 != career && ProgressionUtils::CanEnterTier2WithAge(career, Life().age)) {
            OpenDoorTo(career);
            ProgressionUtils::OnT2ButtonPressed(career);
            engine::Settle();
            player.TryPress("Ok");
            AnswerDialogs();
        }
        return Life().currentTier2 == career && OpenTab("Career");
    }
};
