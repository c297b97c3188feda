/*
 * Passes the current life to the career panel and picks the rank picture by job level.
 */
#include "core/GameData.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerPanel.h"
#include "life/activities/work/Job.h"
#include "ui/tabs/TabManager.h"

#include <array>

namespace {

// By job level.
constexpr std::array JOB_RANK_ICONS = {"icon:briefcase", "levels/briefcase_bronze", "levels/briefcase_silver",
                                       "levels/briefcase_gold", "levels/briefcase_diamond"};

}  // namespace

void CareerManager::UpdateTab() { TabManager::instance->GetPanel<CareerPanel>(PanelType::CAREER)->Update(Life()); }

void CareerManager::UpdateCareerIcon() { TabManager::instance->HandleDisplayTier2Tab(); }

// Without a job the picture is that of level 0. A level beyond the five pictures makes at() throw.
std::string CareerManager::GetJobRankIcon() { return JOB_RANK_ICONS.at(Life().currJob ? Life().currJob->jobLevel : 0); }
