// How the tables reach a manager, so that one that the root forgot is an error with its name, and no crash.
#pragma once
#include <fmt/format.h>

#include <stdexcept>
#include <string_view>
#include <typeinfo>

template <class Manager> Manager& Made() {
    if (Manager::instance) return *Manager::instance;
    std::string_view name = typeid(Manager).name();
    name.remove_prefix(name.find_first_not_of("0123456789"));  // The compiler writes a name's length before it.
    throw std::logic_error(fmt::format("{0} was never made: add Make<{0}>() to app/Game.cpp", name));
}
