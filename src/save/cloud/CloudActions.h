// What the player can do with the cloud during a life. Whatever replaces or deletes something asks first, and each
// action says how it really went.
#pragma once
#include "util/Task.h"

struct CloudLoadResult;
struct SecureGameData;

namespace CloudActions {

// Opens the cloud dialog, or says that there is no network.
void ShowCloudSettings();

Task<> HandleCloudSignIn();
Task<> HandleCloudManualSave();
Task<> HandleCloudLoad();
Task<> HandleCloudSignOut();
Task<> HandleCloudDelete();

// Before a load. It names the lives whose latest progress is on this device alone.
Task<bool> AskToLoad();
// Whether the cloud's saves or ours are to live on. Does nothing while that question is open.
void AskAboutConflict(const SecureGameData& cloudAccount);
// The account in the cloud is no save that this game can read.
Task<> AskAboutDamage();
// After a load that worked. Says nothing when all lives came, and none of ours had to move.
void TellOfOtherLives(const CloudLoadResult& result);

}  // namespace CloudActions
