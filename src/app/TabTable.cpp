/*
 * Describes every tab of the home screen as a row of data: its looks, how to make its panel, how
 * to refresh it, from what age it opens and when it has news. The templates at the top turn a
 * panel or manager type into the plain function that a row wants. MakeTabTable lists the ordinary
 * tabs and the jail's, then lets AddCareerTabs append the special careers. Managers are looked up
 * when a row's function is called, because the root builds this table before it makes most of
 * them.
 */
#include "app/TabTable.h"

#include "app/CareerTable.h"
#include "app/Made.h"
#include "careers/sports/SportConstants.h"
#include "core/GameData.h"
#include "life/activities/hobbies/HobbyManager.h"
#include "life/activities/hobbies/HobbyPanel.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/jail/JailPanel.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/misc/MiscPanel.h"
#include "life/activities/school/EduPanel.h"
#include "life/activities/school/EduUtils.h"
#include "life/activities/school/EducationManager.h"
#include "life/activities/work/CareerManager.h"
#include "life/activities/work/CareerPanel.h"
#include "life/activities/work/CareerUtils.h"
#include "life/assets/AssetManager.h"
#include "life/assets/AssetsPanel.h"
#include "life/character/SkillsManager.h"
#include "life/character/SkillsPanel.h"
#include "life/character/traits/TraitUtils.h"
#include "life/fame/FameManager.h"
#include "life/fame/FamePanel.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialPanel.h"
#include "life/people/SocialUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementPanel.h"
#include "ui/Palette.h"

namespace {

// Gives a fresh panel at each call, already cast to the base type that all rows share.
template <class Panel> std::shared_ptr<ui::Screen> New() { return std::make_shared<Panel>(); }
// Made throws an error with the manager's name if the root has not made it, so a forgotten manager
// shows up on the first refresh of its tab.
template <class Manager> void UpdateTab() { Made<Manager>().UpdateTab(); }

// For a year in which the tab has more to offer.
template <int... AGES> int NewAt() { return ((Life().age == AGES) || ...) ? Life().age : 0; }

// Filled before it is shown, or the rows that were made ahead for it would go unused.
std::shared_ptr<ui::Screen> MakeSocialPanel() {
    auto panel = std::make_shared<SocialPanel>();
    // Refreshed directly on the new panel. The row's own updateTab goes through SocialManager
    // instead, and serves the later refreshes.
    panel->UpdateTab();
    return panel;
}

// The result of GetPanel is used unchecked, so the achievement panel must already exist when this
// is called.
void ShowFeatsToClaim() { TabManager::instance->GetPanel<AchievementPanel>(PanelType::ACHIEVEMENT)->ShowClaimable(); }

}  // namespace

// An icon is a name in ui/parts/icons.js. TabData, in ui/tabs/TabManager.h, has all that a row can say.
std::vector<TabData> MakeTabTable() {
    // The vector's order is the order of the tabs. NewAt gives the age itself and not just 1:
    // NewAt<6, 12> would return 6 at six, 12 at twelve and 0 in any other year, so two such
    // birthdays can be told apart. Skills instead reports 1 for as long as a trait can be
    // allocated, and keeps its badge. The jail row has no label or fixed icon, since it stands in
    // for the Career tab while the player is jailed.
    std::vector<TabData> tabs = {
        {.type = PanelType::SOCIAL,
         .label = "Social",
         .icon = "account-multiple",
         .accent = PALETTE.social,
         .panel = MakeSocialPanel,
         .updateTab = UpdateTab<SocialManager>,
         .currentNews = NewAt<SocialUtils::MIN_DATING_AGE>},
        {.type = PanelType::EDUCATION,
         .label = "School",
         .icon = "school",
         .accent = PALETTE.education,
         .panel = New<EduPanel>,
         .updateTab = UpdateTab<EducationManager>,
         .opensOnFirstSubTab = true,
         .currentNews = NewAt<EduUtils::ageElementary, EduUtils::ageHighschool, EduUtils::ageUni>},
        {.type = PanelType::CAREER,
         .label = "Career",
         .icon = "briefcase",
         .accent = PALETTE.career,
         .panel = New<CareerPanel>,
         .updateTab = UpdateTab<CareerManager>,
         .minAge = CareerUtils::MIN_JOB_AGE,
         .isOpenInJail = true,
         .currentIcon = CareerManager::GetJobRankIcon,
         .currentNews = NewAt<CareerUtils::MIN_JOB_AGE>},
        {.type = PanelType::JAIL,
         .accent = PALETTE.career,
         .panel = New<JailPanel>,
         .updateTab = UpdateTab<JailManager>,
         .currentIcon = [] { return "jail"; },
         .standsInFor = PanelType::CAREER,
         .isInPlace = [] { return Life().isJailed; }},

        {.type = PanelType::ASSETS,
         .label = "Assets",
         .icon = "key-variant",
         .accent = PALETTE.assets,
         .panel = New<AssetsPanel>,
         .updateTab = UpdateTab<AssetManager>,
         .opensOnFirstSubTab = true,
         .currentNews = AssetManager::GetNews},

        {.type = PanelType::MISC,
         .label = "Misc",
         .icon = "city",
         .accent = PALETTE.misc,
         .panel = New<MiscPanel>,
         .updateTab = UpdateTab<MiscManager>},
        {.type = PanelType::SKILLS,
         .label = "Skills",
         .icon = "puzzle",
         .accent = PALETTE.skills,
         .panel = New<SkillsPanel>,
         .updateTab = UpdateTab<SkillsManager>,
         .minAge = TraitUtils::MIN_AGE_TRAITS,
         .currentNews = [] { return int(TraitUtils::HasAvailableTraitAllocations()); },
         .keepsBadge = true},
        {.type = PanelType::HOBBY,
         .label = "Hobby",
         .icon = "palette",
         .accent = PALETTE.hobby,
         .panel = New<HobbyPanel>,
         .updateTab = UpdateTab<HobbyManager>,
         .minAge = HobbyUtils::MIN_AGE_HOBBY,
         .currentNews = NewAt<SportsUtils::MIN_AGE_JUNIOR_TEAM, SportsUtils::MIN_AGE_ADULT_TEAM>},

        {.type = PanelType::FAME,
         .label = "Fame",
         .icon = "star",
         .accent = PALETTE.fame,
         .panel = New<FamePanel>,
         .updateTab = UpdateTab<FameManager>},

        {.type = PanelType::ACHIEVEMENT,
         .label = "Feats",
         .icon = "trophy",
         .accent = PALETTE.achievement,
         .panel = New<AchievementPanel>,
         .updateTab = UpdateTab<AchievementManager>,
         .isOpenInJail = true,
         .currentNews = [] { return AchievementManager::instance->GetNews(); },
         .showNews = ShowFeatsToClaim},
    };
    // The career tabs also stand in for the Career tab, as the jail's does. Neither condition
    // looks at the other, so for a jailed player in a special career both can hold; the jail's row
    // comes earlier in the vector. Keep this call last, or the careers would move in among the
    // ordinary tabs.
    AddCareerTabs(tabs);
    return tabs;
}
