// What tools/playtest obeys. An area has its own commands and switches in its playtest/ folder:
//     const Enlist<Command> COMMANDS = {{"medals N", "hands out that many", GiveMedals}};
//     const Enlist<Switch> SWITCHES = {SWITCH(MedalManager, alwaysWin)};
#pragma once
#include "util/Enlist.h"

#include <fmt/format.h>

#include <charconv>
#include <iomanip>
#include <sstream>

class Player;

template <class Number = int> Number AsNumber(std::string_view word, Number least = 0) {
    Number number = 0;
    const auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), number);
    if (error != std::errc() || end != word.data() + word.size() || number < least)
        throw std::runtime_error(fmt::format("\"{}\" is no whole number of {} or more", word, least));
    return number;
}

// What follows the name of a command.
struct Words : std::istringstream {
    using std::istringstream::istringstream;
    std::string Next() {
        std::string word;
        *this >> std::quoted(word);
        return word;
    }
    std::string Rest() {
        std::string rest;
        for (std::string word; !(word = Next()).empty();) rest += (rest.empty() ? "" : " ") + word;
        return rest;
    }
};

struct Command {
    std::string_view usage, meaning;  // The first word of the usage is its name.
    void (*run)(Player&, Words&);
};

// A flag that forces or forbids what is left to chance.
struct Switch {
    std::string_view name;
    bool& (*flag)();
};

#define SWITCH(Manager, name)                                    \
    Switch {                                                     \
        #name, []() -> bool& { return Manager::instance->name; } \
    }

// The same where an area has a function `Switches()`.
#define OWN_SWITCH(name)                                 \
    Switch {                                             \
        #name, []() -> bool& { return Switches().name; } \
    }
