// The base of every manager. The root (app/Game.cpp) makes one of each, and everybody reaches it as X::instance.
#pragma once
#include <stdexcept>

template <class T> class BnSingletonManager {
public:
    BnSingletonManager(const BnSingletonManager&) = delete;
    virtual ~BnSingletonManager() { instance = nullptr; }

    // Runs once all managers exist: the place for what needs another one.
    virtual void OnAwake() {}
    // Shows the life as it is now in the area's tab.
    virtual void UpdateTab() {}
    // The area's share of a year.
    virtual void Advance() {}

    inline static T* instance = nullptr;

protected:
    // The manager isn't built yet, so the sanitizer can't know it for a T.
    __attribute__((no_sanitize("vptr"))) BnSingletonManager() {
        if (instance) throw std::logic_error("A manager was made twice. Only the root makes managers.");
        instance = static_cast<T*>(this);
    }
};
