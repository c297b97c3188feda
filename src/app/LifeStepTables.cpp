/*
 * Lists, as plain functions in order, what the areas do when a life starts, when an heir takes
 * over, when the world is generated and when the interface is reset. GameController holds the
 * lists as its steps. The steps for an heir work on a Succession, which carries the child, the old
 * life and the new one, so they can copy from one life to the other. The interface steps take no
 * arguments and use the managers' instances and Life().
 */
#include "app/LifeStepTables.h"

#include "careers/ceo/CEOManager.h"
#include "careers/leader/office/Office.h"
#include "careers/music/groups/FamousMusicians.h"
#include "careers/sports/leagues/SportLeague.h"
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "core/generations/GenerationsHelper.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/school/EducationManager.h"
#include "life/assets/AssetManager.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/residence/Residence.h"
#include "life/character/SkillsManager.h"
#include "life/fame/FameManager.h"
#include "life/people/SocialManager.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/tutorial/FTUEManager.h"
#include "progression/SpecialCareers.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/AudioManager.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/TabManager.h"

LifeSteps MakeLifeSteps() {
    LifeSteps steps;
    steps.newLife = {
        Homes::SetInitialResidence,
        FameManager::BeginLife,
    };
    // A plain function in this list takes the Succession itself; the lambda is there because the
    // siblings need two calls on different parts of it.
    steps.nextGeneration = {
        [](const Succession& s) {
            // The siblings to spawn are worked out from the child and the old life and stored
            // first, so that HandleInitialSiblings gets a new life that already has them. Its text
            // is appended, which keeps what the log already holds.
            s.newLife.siblingsToSpawn = SocialManager::GenerateSiblingsToSpawn(s.child, s.oldLife);
            s.newLife.eventLog += SocialManager::HandleInitialSiblings(s.newLife);
        },
        GenerationsHelper::InheritFortune,
        AssetManager::InheritVehicles,
        Homes::InheritHouses,
        Homes::SetResidenceForChildGeneration,
        CEOManager::PassOnCompanies,

        Office::InheritNation,

        FameManager::Inherit,
        MusicianUtils::RememberParentsGroup,

        GenerationsHelper::InheritMusicSkills,
        GenerationsHelper::InheritTraits,
    };
    steps.world = {
        MusicianUtils::GenerateMusicWorld,
        SportsUtils::GenerateSportsWorld,
    };
    // Each lambda reads its instance when it runs. The root builds these lists before it makes
    // several of the managers named here, so an instance bound now could be null. ToggleJailState
    // also reads Life(), so the current life must be set before this list runs.
    steps.resetInterface = {
        [] { EducationManager::instance->Reset(); },
        [] { TabManager::instance->ToggleSideTabButtons(true); },
        [] { TabManager::instance->ResetAllTabs(); },
        [] { TabManager::instance->CloseAllPanels(); },
        [] { LifePointsManager::instance->ResetForLife(); },
        [] { AchievementManager::instance->ResetForLife(); },
        [] { EventsManager::instance->ResetForLife(); },
        [] { AudioManager::instance->SelectBGM(); },
        [] { SocialManager::instance->ResetForLife(); },
        [] { FameManager::instance->UpdateFameTabButton(); },
        [] { MiscManager::instance->ResetForLife(); },
        SpecialCareers::InitPathObjects,
        [] { TabManager::instance->ToggleJailState(Life().isJailed); },
        [] { HomeScreenManager::instance->UpdateTopDisplay(); },
        [] { SkillsManager::instance->Reset(); },
        [] { AssetManager::instance->Reset(); },

        [] { TabManager::instance->HandleDisplayTier2Tab(); },
        [] { FTUEManager::instance->ResetForLife(); },
    };
    return steps;
}
