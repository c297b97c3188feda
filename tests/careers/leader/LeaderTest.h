// The president of a democracy that has just been founded, with a quiet life and no yearly summary.
#pragma once
#include "careers/CareerTest.h"
#include "careers/leader/LeaderHelper.h"
#include "careers/leader/LeaderManager.h"
#include "careers/leader/office/Office.h"
#include "engine/Preferences.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace AchievementUtils;
using namespace LeaderHelper;
using testing::Contains;
using testing::HasSubstr;
using testing::StartsWith;

struct LeaderTest : CareerTest {
    // The summary is switched off before the nation is founded, so it does not turn up among the
    // dialogs that tests read.
    LeaderTest() {
        engine::Preferences::SetInt(ZtUtils::PREF_SHOW_LEADER_ANNUAL_SUMMARY, 0);
        Found("Marlavia", GovtStyleID::DEMOCRACY);
    }

    // Reading the dialogs right after founding clears them away, so a test starts with none of its
    // own.
    static void Found(const std::string& name, GovtStyleID style) {
        Office::FoundNation(name, "President", style);
        DialogTexts();
    }
    // Throws on an unknown name, so a misspelt nation fails with its name instead of reading past
    // the end of the list.
    static NpcCountry& Npc(const std::string& name) {
        const auto npc = std::ranges::find(Leader().npcCountries, name, &NpcCountry::name);
        if (npc == Leader().npcCountries.end()) throw std::runtime_error("There is no nation called " + name);
        return **npc;
    }
    // Call it before taking references with Npc, as the other nations are removed from the list.
    static void KeepOnly(std::vector<std::string> nations) {
        std::erase_if(Leader().npcCountries, [&](const auto& npc) { return !ZtUtils::Contains(nations, npc->name); });
    }
    static void Arm(Country& nation, double units) { nation.militaryUnits = nation.availableUnits = units; }
    // The nation's year alone, and what its dialogs said.
    static std::vector<std::string> NationYear() {
        LeaderManager::instance->Advance();
        return DialogTexts();
    }

    void OpenPage(const std::string& page) {
        // Panels left open are closed first, so the page is opened anew and shows fields written
        // since.
        TabManager::instance->CloseAllPanels();
        player.Press("Career");
        player.Choose("tabButtons", page);
    }
    void PressInRowOf(const std::string& name, const std::string& button) {
        OpenPage("Diplomacy");
        const auto row = std::ranges::find(Leader().npcCountries, name, &NpcCountry::name);
        // The row number is the nation's place in npcCountries, so this holds while the page keeps
        // that order and the name exists.
        player.Press(fmt::format("countryListAdapter.{}.{}", row - Leader().npcCountries.begin(), button));
    }
    void Confirm(int percent) {
        player.Choose("slider", std::to_string(percent));
        player.Press("confirmBtn");
    }
    std::string Title() const { return ui::PlainText(ModalManager::instance->Front()->titleText.Get()); }
};
