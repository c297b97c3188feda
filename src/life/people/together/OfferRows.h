// The rows of the lists from which the player picks an outing, a present or a child to adopt.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "ui/lists/BaseListObj.h"

// Forward declarations are enough here, since the rows take these records by reference; the source
// file includes the definitions it needs.
struct Child;
struct Gift;
struct QualityTime;

struct QualityTimeListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text activityNameText, sauceText, costText;
    SCREEN(QualityTimeListObj, icon, activityNameText, sauceText, costText)

    void UpdateObj(const QualityTime& activity);
};

struct MiscGiftListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text giftNameText, descriptionText, costText;
    SCREEN(MiscGiftListObj, icon, giftNameText, descriptionText, costText)

    void UpdateObj(const Gift& gift);
};

struct AdoptChildListObj : SelectableListObj {
    AvatarObject avatarObject;
    ui::Text nameText, descText;
    // Filled in UpdateObj from the child's health, appearance and intelligence stats.
    ui::Slider healthSlider, appearanceSlider, intelligenceSlider;
    SCREEN(AdoptChildListObj, avatarObject, nameText, descText, healthSlider, appearanceSlider, intelligenceSlider)

    void UpdateObj(const Child& child);
};

// Only an exact 0 counts as free; any other price, however small, goes to PriceTag.
std::string PriceOrFree(double price);
