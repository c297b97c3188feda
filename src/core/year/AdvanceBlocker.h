// Something that the player must settle before a year may pass. An area registers it once, with EventsManager.
// When "Age" is pressed its function runs: where something is to be settled, it calls Block and opens a dialog whose
// answers call Unblock or Cancel.
#pragma once
#include <functional>

// In the order in which the year asks them.
enum class AdvanceBlockerType { SPORT_MATCHES, SPORT_CONTRACT_EXTENSION, HOMELESS, NEEDS_HOUSING, COACH_BUDGET };

struct AdvanceBlockerData {
    void Block() { isBlocking = true; }
    void Unblock() { isBlocking = false; }
    bool IsBlocking() const { return isBlocking; }
    // The year doesn't happen.
    void Cancel() {
        Unblock();
        shouldCancelAdvance = true;
    }
    void Reset() { isBlocking = shouldCancelAdvance = false; }

    AdvanceBlockerType blockerType;
    std::function<void()> blockingFunction;
    bool isBlocking = false, shouldCancelAdvance = false;
};
