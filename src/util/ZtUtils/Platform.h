// Questions about the device, the build and the running game, and the ways out of it to support and the store.
#pragma once
#include "util/Guid.h"

#include <string>
#include <string_view>

namespace ZtUtils {

bool IsAndroid();
bool IsIOS();
// Android's API level, and 0 elsewhere.
int GetSDKInt();
bool IsHighEndDevice();
bool IsNetworkAvailable();

bool ShouldShowCheats();
// "_BETA" in a beta, which keeps its saves apart from the real ones. Else empty.
std::string GetBetaSuffix();

bool IsGameScene();
bool IsPlayerId(const Guid& id);

// Opens a mail to support.
void StartFeedback(std::string_view body = {});
// Who plays which version on what, for a mail to support.
std::string GetReportInfoString();
void GoToGameStorePage();
// Makes any text safe as one value in a link.
std::string MyEscapeURL(std::string_view url);

}  // namespace ZtUtils
