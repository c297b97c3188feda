// A grown-up with a quiet life, who is about to enter a special career.
#pragma once
#include "core/EventsManager.h"
#include "core/diary/RoutineLines.h"
#include "life/LifeFixture.h"
#include "life/assets/AssetManager.h"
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
    // What fields of a part of the screen show, wherever in it they stand:
    //     ExpectShown("activePanel", {{"employeeText", "12"}, {"recruitBtn", "[Recruit] $25,000 · 3 left"}});
    void ExpectShown(const std::string& part, std::initializer_list<std::pair<const char*, std::string>> fields) const {
        for (const auto& [field, tagged] : fields) {
            const std::string shown = player.Shows(part + "." + field), expected = ui::PlainText(tagged);
            if (shown != expected)
                ADD_FAILURE() << fmt::format("{}.{} shows \"{}\", and not \"{}\"", part, field, shown, expected);
        }
    }
    // The path to the row with that name: "trades.2".
    std::string FindRow(const std::string& list, const std::string& name) const {
        for (int i = 0;; i++) {
            const std::string row = fmt::format("{}.{}", list, i);
            if (!player.Look(row)) throw std::runtime_error(fmt::format("{} has no row called {}", list, name));
            if (player.Shows(row + ".nameText") == name) return row;
        }
    }
    // Presses each button in the career's menu of actions, and gives those that lead nowhere.
    std::vector<std::string> FindIdleActions() {
        std::vector<std::string> idle;
        for (int i = 0;; i++) {
            player.Press("actionBtn");
            const auto* action = dynamic_cast<ui::Button*>(player.Look(fmt::format("buttons.{}.button", i)));
            const std::string label = action ? action->Get() : "";
            if (action) player.Press(label);
            if (action && !player.HasDialog()) idle.push_back(label);
            while (const auto dialog = ModalManager::instance->Front()) {
                dialog->Close();
                engine::Settle();
            }
            if (action) continue;
            EXPECT_GT(i, 2) << "It has at least three";
            return idle;
        }
    }
    // For a career whose income is known beforehand.
    void ExpectAYearAsTheFinancesPromise() {
        const double before = Life().money, promised = AssetManager::instance->ledger.CalculateNetIncome(Life());
        player.Age();
        EXPECT_NEAR(Life().money - before, promised, 0.01);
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
