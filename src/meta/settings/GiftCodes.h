// Codes that the makers give away. The backend knows what each is worth, and who has used it.
#pragma once
#include "util/Task.h"

#include <string>

namespace GiftCodes {

// Only where there is a backend to ask.
bool AreOffered();
Task<> AskForCode();
Task<> RedeemCode(std::string codeToUse);

}  // namespace GiftCodes
