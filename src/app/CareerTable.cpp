/*
 * Gathers one row for each special career and turns the careers into tabs that stand in for the
 * Career tab. The root stores one table in SpecialCareers, but AddCareerTabs makes a table of its
 * own, because the tabs are built before SpecialCareers exists. From that copy it reads two flags;
 * a tab finds the rest of its row through SpecialCareers::Find at each call.
 */
#include "app/CareerTable.h"

#include "careers/ceo/CEOManager.h"
#include "careers/creator/TuberManager.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/hero/HeroManager.h"
#include "careers/leader/LeaderManager.h"
#include "careers/music/MusicianManager.h"
#include "careers/sports/career/ProAthlete.h"
#include "careers/sports/coach/CoachCareer.h"
#include "core/GameData.h"
#include "progression/Tier2StaticData.h"
#include "ui/Palette.h"
#include "ui/tabs/TabManager.h"

#include <algorithm>

// CareerRow, in progression/SpecialCareers.h, has all that a row can say.
std::vector<CareerRow> MakeCareerTable() {
    return {
        CEOManager::MakeCareerRow(),

        HeroManager::MakeCareerRow(),

        CriminalManager::MakeCareerRow(),

        TuberManager::MakeCareerRow(),

        MusicianManager::MakeCareerRow(),

        LeaderManager::MakeCareerRow(),

        SportsUtils::MakeAthleteCareerRow(SportType::BASKETBALL),
        SportsUtils::MakeAthleteCareerRow(SportType::SOCCER),
        SportsUtils::MakeCoachCareerRow(),
    };
}

void AddCareerTabs(std::vector<TabData>& tabs) {
    const std::vector<CareerRow> table = MakeCareerTable();
    for (const Tier2StaticData& career : ProgressionUtils::GetValidTier2s()) {
        // Captures the type alone and looks the row up when called, since no rows are stored yet
        // while the tabs are made.
        const auto row = [type = career.type] { return SpecialCareers::Find(type); };
        // A valid career without a row gives end(), which leaves both flags below false.
        const auto listed = std::ranges::find(table, career.type, &CareerRow::type);
        // Only isInPlace tests that row() found something. The other callbacks that use row()
        // dereference it unchecked, so they need a career that has a row.
        tabs.push_back(
            {.type = SpecialCareers::PanelTypeOf(career.type),
             .accent = PALETTE.career,
             .panel = [row] { return row()->panel(); },
             .updateTab = [row] { row()->updateTab(); },
             .opensOnFirstSubTab = listed != table.end() && listed->opensOnFirstSubTab,
             .currentIcon = [icon = career.icon] { return icon; },
             .currentBanner = [row] { return row()->banner ? row()->banner(Life()) : ""; },
             // Whoever has just entered a career is left at the diary.
             .currentNews = [row] { return int(row()->hasNews ? row()->hasNews(Life()) : Life().timeInRole == 0); },
             .keepsBadge = listed != table.end() && listed->hasNews,
             .standsInFor = PanelType::CAREER,
             .isInPlace = [row] { return HasLife() && row() && row() == SpecialCareers::Of(Life()) && row()->panel; }});
    }
}
