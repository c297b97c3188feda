/*
 * Draws the player from the current life in two sizes, a strip at every update and a card while it
 * is open. UpdatePanel settles the display country and the avatar before either is drawn, since
 * both read them. The card's buttons get their actions once, in its constructor, while each
 * drawing decides anew which of them are shown and can be pressed.
 */
#include "core/stats/PlayerStatsPanel.h"

#include "core/GameData.h"
#include "core/stats/PlayerStatusUtils.h"
#include "core/texts/PlaceNames.h"
#include "life/activities/misc/MiscManager.h"
#include "life/activities/school/EduUtils.h"
#include "life/character/avatar/AvatarManager.h"
#include "life/character/traits/TraitUtils.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "life/people/SocialManager.h"
#include "life/people/profile/EditPersonModal.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "online/FirebaseHelper.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Countries.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

constexpr char IN_JAIL[] = "In jail";

void PlayerStatsPanelMin::UpdateObj(GameData& life) {
    playerAvatarObj.UpdateObj(*life.avatarData);
    // The strip drops the injured look once the player is dead, whereas the card's label goes by
    // the body alone.
    playerAvatarObj.UpdateInjuredState(!life.isDead && life.GetBodyData().HasInjury());
    nameText = life.GetFullName();
    jobText = life.GetJobTitle();
    // The name needs room too, and the card has the whole sum.
    moneyText = ZtUtils::MoneyBalanceFormat(life.money, std::abs(life.money) >= 10 * ZtUtils::MILLION);
    countryText = WithArticle(life.displayCountry);
    flagImage = ZtUtils::GetCountryFlagIconName(life.displayCountry);
    healthSlider = life.stats[Stat::health];
    happinessSlider = life.stats[Stat::happiness];
    appearanceSlider = life.stats[Stat::appearance];
}

PlayerStatsPanelMax::PlayerStatsPanelMax() {
    // Karma is the one stat that can be negative, and these are the ends that StatChange::InRange
    // holds it to.
    karmaSliderMax.Offer({.from = -50, .to = 50});
    viewStatusesBtn.onClick = SocialManager::ShowCurrentPlayerStatusModal;
    // Traits and skills share one panel type, and the last argument alone tells them apart.
    AnswerWith(viewTraitsBtn, 0, [] { TabManager::instance->ToggleTab(PanelType::SKILLS, 0); });
    AnswerWith(viewSkillsBtn, 0, [] { TabManager::instance->ToggleTab(PanelType::SKILLS, 1); });
    AnswerWith(fameCard.socialMediaBtn, 0, ShowSocialMedia);
    AnswerWith(hospitalBtn, 1, [] { MiscManager::VisitHospital(); });
    // Ownership is looked up at each press, so the same button leads to buying the Soul Editor
    // until it is owned and to editing from then on.
    editPersonBtn.onClick = [] {
        if (LpUtils::HasItem(LPItemType::SOUL_EDITOR)) EditPersonModal::Show(nullptr);
        else LifePointsManager::instance->BuyItem(LPItemType::SOUL_EDITOR);
    };
}

void PlayerStatsPanelMax::UpdateObj(GameData& life) {
    playerAvatarObjMax.UpdateObj(*life.avatarData);
    titleText = life.GetFullName();
    jobTextMax = life.GetJobTitle();
    eduTextMax = EduUtils::GetStudyString(life);
    moneyTextMax = ZtUtils::MoneyBalanceFormat(life.money);
    countryTextMax = WithArticle(life.displayCountry);
    flagImageMax = ZtUtils::GetCountryFlagIconName(life.displayCountry);
    injuredText.SetActive(life.GetBodyData().HasInjury());
    tagGroup.SetTags(life.GetPlayerTags());
    // Children have no statuses, so the button stays hidden throughout childhood.
    viewStatusesBtn.SetActive(!PlayerStatusUtils::GetPlayerStatuses().empty());
    healthSliderMax = life.stats[Stat::health];
    happinessSliderMax = life.stats[Stat::happiness];
    appearanceSliderMax = life.stats[Stat::appearance];
    intelligenceSliderMax = life.stats[Stat::intelligence];
    charismaSliderMax = life.stats[Stat::charisma];
    karmaSliderMax = life.stats[Stat::karma];
    fameCard.UpdateObj();
    bodyConditionContainer.UpdateObj(life.GetBodyData(), life.avatarData.get());
    for (ui::Button* toSkillsTab : {&viewTraitsBtn, &viewSkillsBtn}) {
        toSkillsTab->SetActive(!life.isDead);  // The tabs are closed to the dead.
        // Jail comes before age in the reason given: a prisoner who is also too young reads that
        // they are in jail.
        toSkillsTab->SetInteractable(!life.isJailed && life.age >= TraitUtils::MIN_AGE_TRAITS,
                                     life.isJailed ? IN_JAIL : fmt::format("Age {}", TraitUtils::MIN_AGE_TRAITS));
    }
    hospitalBtn.SetActive(!life.isDead);
    hospitalBtn.SetInteractable(!life.isJailed, IN_JAIL);
    editPersonBtn.SetActive(!life.isDead);
    editPersonLpLockIcon.SetActive(!LpUtils::HasItem(LPItemType::SOUL_EDITOR));
}

PlayerStatsPanel::PlayerStatsPanel() : panelMax(std::make_shared<PlayerStatsPanelMax>()) {
    // The button keeps a pointer to this object, so the panel has to stay at its address for as
    // long as the strip can be pressed.
    panelMin.minPanelBtn.onClick = [this] { MaximizePanel(); };
}

void PlayerStatsPanel::UpdatePanel() {
    GameData& life = Life();
    // Filled in on the life itself and not just on screen, so it is needed once per life at most
    // unless something empties it again.
    if (life.displayCountry.empty()) life.displayCountry = life.country;
    AvatarManager::UpdatePlayerAvatar();
    panelMin.UpdateObj(life);
    if (panelMax->IsOpen()) panelMax->UpdateObj(life);
    // UpdateIfStale leads here too, so achievements are also checked for stats and money that were
    // changed without ChangeStat.
    AchievementManager::CheckStatAchievements();
}

void PlayerStatsPanel::MaximizePanel() {
    FirebaseHelper::LogEvent("ui_player_stats_expand");
    ModalManager::instance->Show(panelMax, Turn::AS_CURRENT);
    // Has to follow Show, because UpdatePanel passes over a card that isn't open.
    UpdatePanel();
}

void PlayerStatsPanel::MinimizePanel() {
    // Reset calls this for every new life, whether or not the card is open, hence the check.
    if (panelMax->IsOpen()) panelMax->Close();
}
