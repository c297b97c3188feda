/*
 * Chooses the sign-in button's label once, at construction: fixed words on Android and iOS,
 * elsewhere the caller's.
 */
#include "save/cloud/CloudButton.h"

#include "util/ZtUtils/Platform.h"

CloudButton::CloudButton(std::string plainLabel)
    : Button(ZtUtils::IsAndroid() ? "Sign in with Google"
             : ZtUtils::IsIOS()   ? "Sign in with Game Center"
                                  : std::move(plainLabel)) {}
