// A grown-up with a quiet life, who is about to enter a special career.
#pragma once
#include "core/EventsManager.h"
#include "core/diary/RoutineLines.h"
#include "life/LifeFixture.h"
#include "life/people/SocialManager.h"
#include "progression/ProgressionUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/playtest/OpenDoors.h"

struct CareerTest : LifeFixture {
    CareerTest() {
        SetAge(20);
        EventsManager::instance->disableRandomDeath = EventsManager::instance->disableGeneralEvents = true;
        SocialManager::instance->disableRelationshipDeaths = true;
    }

    // Leaves the career's own first dialog open.
    void Enter(Tier2Type career) {
        OpenDoorTo(career);
        ProgressionUtils::OnT2ButtonPressed(career);
        engine::Settle();
        player.Press("Ok");
    }
    void OpenPanel() {
        if (!player.Look("actionBtn")) player.Press("Career");
    }
    // How far each of these goals has come, by its key.
    static void ExpectGoals(std::initializer_list<std::pair<const char*, double>> goals) {
        for (const auto& [key, progress] : goals) EXPECT_EQ(AchievementManager::GetProgress(key), progress) << key;
    }
    // Whether the year's last line with these words is small print in the diary.
    static bool IsSmallPrint(std::string_view words) {
        bool isRoutine = false;
        for (const auto& record : Life().newEventLog.back().GetDataList())
            if (const auto* line = dynamic_cast<TextEventLogData*>(record.get()))
                if (ZtUtils::Contains(line->descText, words)) isRoutine = IsRoutine(line->descText);
        return isRoutine;
    }
};
