// Life points, and what the account has bought with them.
#pragma once
#include "meta/lifepoints/LPItemType.h"
#include "progression/Tier2Type.h"
#include "util/Color.h"

#include <optional>
#include <string>
#include <vector>

namespace ui {
struct Button;
}

struct LPItem {
    LPItemType type;
    Tier2Type relatedT2;
    std::string name, description, iconPath;
    int lpCost;
    bool canToggle = false;
    bool isPathItem = false;  // It opens its career.
};

namespace LpUtils {

// What is bought once and kept, and what is used up at once.
const std::vector<LPItem>& GetShopItems();
const std::vector<LPItem>& GetConsumables();
// From either. Throws for what is in neither.
const LPItem& GetData(LPItemType item);
std::optional<LPItemType> GetItemForT2Type(Tier2Type career);

// Whether it is owned, switched on or not.
bool HasItem(LPItemType item);
bool IsItemOn(LPItemType item);
// The one way in which the balance changes. It never falls below 0.
void ChangeLp(int lpChange, bool shouldSave);

// The free career is the hero's or the criminal's, and there is one until either is owned.
bool GiveFreePath();
bool IncludedForFreePath(LPItemType item);

// Consumables. A limit is for a year, and 0 is none. Each use makes the next one dearer.
int GetConsumeLimit(LPItemType item);
int GetConsumedCount(LPItemType item);
int GetConsumablePrice(LPItemType item);
bool IsUsedUp(LPItemType item);
// For a button that uses one: once the limit is reached it says "Next year".
void SetUsable(ui::Button& button, LPItemType item, bool isNeeded = true);
void AddYearlyConsumedCount(LPItemType item);

// For a button that needs an item: its own colour once that is owned, and until then that of life points.
Color GetLpButtonColor(LPItemType item, std::optional<Color> owned = {});
// "5 LP", in their colour.
std::string LPCostString(int amount);

}  // namespace LpUtils
