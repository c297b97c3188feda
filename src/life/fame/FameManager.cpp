/*
 * Begins the fame of a life, hands part of it to an heir, and keeps the Fame tab in step with the
 * followers. UpdateFameCard is the call for after they change: it refreshes the player's stats,
 * then the whole tab if it is open, or else just its button. Inherit runs BeginLife on the new
 * life first, because the inherited followers are written into the social media data made there.
 */
#include "life/fame/FameManager.h"

#include "core/GameData.h"
#include "core/LifeSteps.h"
#include "core/stats/PlayerStatsManager.h"
#include "life/fame/FamePanel.h"
#include "life/fame/FamousPerson.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

// For a child who was as close as can be.
constexpr IntRange FOLLOWERS_INHERITED_PCT = {10, 49};

}  // namespace

void FameManager::OnAwake() { HomeScreenManager::instance->Offer(&HomeScreenManager::smBtn, ShowSocialMedia); }

void FameManager::UpdateTab() {
    TabManager::instance->GetPanel<FamePanel>(PanelType::FAME)->UpdateFameTab();
    UpdateFameTabButton();
}

void FameManager::UpdateFameTabButton() {
    TabManager::instance->ShowLevel(PanelType::FAME, FameUtils::GetCurrentFameLevel(), FameUtils::GetFameProgress());
}

void FameManager::UpdateFameCard() {
    PlayerStatsManager::instance->UpdatePlayerStats();
    if (TabManager::instance->IsOpen(PanelType::FAME)) UpdateTab();
    else UpdateFameTabButton();
}

void FameManager::BeginLife(GameData& life) {
    life.socialMediaData = SocialMediaData::Create();
    life.famousPeople = life.previousFamousPeople = FameUtils::GenerateFamousPeopleDict();
}

void FameManager::Inherit(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    BeginLife(life);
    // Overwrites only the careers that the old life knew; any others keep the stars just
    // generated.
    for (const auto& [career, stars] : oldLife.famousPeople) life.previousFamousPeople[career] = stars;
    life.previousFamousMusicGroups = oldLife.famousMusicGroups;

    // A draw of 40 with a closeness of 50 gives 0.4 * 0.5 = 0.2, so 10,000 followers leave 2,000.
    const double share = RandomRangeInclusive(FOLLOWERS_INHERITED_PCT) / 100.0 * child.closeness / 100.0;
    // An old life without social media counts as 0, and the heir then gets neither followers nor a
    // line in the log.
    const double followers = oldLife.socialMediaData ? Round(oldLife.socialMediaData->followers * share) : 0;
    if (followers <= 0) return;
    life.socialMediaData->followers = followers;
    life.eventLog += fmt::format("\n\nI gained some <b>social media followers</b> from my {}\n{}",
                                 ToLower(life.parent1->GetMotherOrFather()),
                                 StatChangeFormat("Followers", StringGreen(NumbersWithCommas(followers))));
}
