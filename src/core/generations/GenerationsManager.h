// After a death: choosing the child to go on as, and the age at which its life begins.
#pragma once
#include "util/BnSingletonManager.h"
#include "util/Task.h"

#include <memory>

struct Child;

class GenerationsManager : public BnSingletonManager<GenerationsManager> {
public:
    // Whether a child is alive. Without one, nothing should offer PlayAsChild.
    static bool HasHeir();
    // Opens the list of heirs. False when it was left without a choice.
    Task<bool> PlayAsChild();
    // Makes the child's life, shows it and saves it.
    Task<> HandlePlayAsChild(std::shared_ptr<Child> child, int age);
};
