// Where the points are shown, and the way into the shop.
#include "meta/lifepoints/LifePointsManager.h"

void LifePointsManager::OnAwake() {}
void LifePointsManager::UpdateLpDisplay() {}
void LifePointsManager::ShowShop(int) {}
void LifePointsManager::CloseShop() {}
