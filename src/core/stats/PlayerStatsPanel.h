// The player at the top of the home screen: a strip, which opens a card with everything about them.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "life/character/body/BodyConditionContainer.h"
#include "life/fame/FameCard.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Tags.h"

struct GameData;

// The strip. It holds copies of the values from the last UpdateObj and doesn't follow the life by
// itself. Sums from ten million up, owned or owed, are written in a shorter form.
struct PlayerStatsPanelMin : ui::Screen {
    // Gets its action from PlayerStatsPanel, since the strip doesn't know the card.
    ui::Button minPanelBtn{"About me"};
    AvatarObject playerAvatarObj;
    ui::Text nameText, jobText, moneyText, countryText;
    ui::Picture flagImage;
    ui::Slider healthSlider, happinessSlider, appearanceSlider;
    SCREEN(PlayerStatsPanelMin, minPanelBtn, playerAvatarObj, nameText, jobText, moneyText, countryText, flagImage,
           healthSlider, happinessSlider, appearanceSlider)

    void UpdateObj(GameData& life);
};

// Its title is the player's name.
struct PlayerStatsPanelMax : BaseModal {
    // Sets up only what is the same for every life. The rest waits for UpdateObj, so a card that
    // is shown needs that call as well.
    PlayerStatsPanelMax();

    AvatarObject playerAvatarObjMax;
    ui::Text jobTextMax, eduTextMax, countryTextMax, moneyTextMax;
    ui::Picture flagImageMax;
    ui::Text injuredText{"Injured"};
    StatusTagGroup tagGroup;
    ui::Slider healthSliderMax, happinessSliderMax, appearanceSliderMax, intelligenceSliderMax, charismaSliderMax;
    ui::Slider karmaSliderMax;
    BodyConditionContainer bodyConditionContainer;
    // The dead see none of these except Statuses, which goes by whether there is a status to show.
    ui::Button viewTraitsBtn{"Traits"}, hospitalBtn{"Hospital"}, editPersonBtn{"Edit"}, viewStatusesBtn{"Statuses"};
    ui::Button viewSkillsBtn{"Skills"};
    FameCard fameCard;
    ui::Picture editPersonLpLockIcon{"icon:lock"};  // There until the Soul Editor is owned.
    SCREEN(PlayerStatsPanelMax, playerAvatarObjMax, jobTextMax, eduTextMax, countryTextMax, moneyTextMax, flagImageMax,
           injuredText, tagGroup, healthSliderMax, happinessSliderMax, appearanceSliderMax, intelligenceSliderMax,
           charismaSliderMax, karmaSliderMax, fameCard, bodyConditionContainer, viewTraitsBtn, viewSkillsBtn,
           hospitalBtn, editPersonBtn, editPersonLpLockIcon, viewStatusesBtn)

    void UpdateObj(GameData& life);
};

// Holds both views. The strip is part of this screen, while the card is a modal that ModalManager
// shows, so SCREEN names panelMin only.
struct PlayerStatsPanel : ui::Screen {
    PlayerStatsPanel();

    PlayerStatsPanelMin panelMin;
    SCREEN(PlayerStatsPanel, panelMin)

    // The card is drawn only while it is open.
    void UpdatePanel();
    void MaximizePanel();
    void MinimizePanel();

    // Made once and used again for every opening.
    const std::shared_ptr<PlayerStatsPanelMax> panelMax;
};
