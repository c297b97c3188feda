// Runs a step of a dialog so that its failure ends nothing else, and is counted under that analytics event.
#pragma once
#include "online/FirebaseHelper.h"
#include "util/Errors.h"

template <class Step> void GuardStep(const char* failureEvent, const Step& step) {
    try {
        step();
    } catch (...) {
        FirebaseHelper::LogEvent(failureEvent);
        Errors::Lost(std::current_exception());
    }
}
