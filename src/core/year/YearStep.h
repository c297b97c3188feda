// One row of the year. EventsManager walks the rows; app/YearTable.cpp lists them.
#pragma once
#include "util/Task.h"

#include <functional>
#include <string>

struct GameData;

struct YearStep {
    // Any function without arguments. The year waits for one that returns a Task<>.
    struct Work {
        Work() = default;
        template <std::invocable F> Work(F work) {
            if constexpr (std::is_void_v<decltype(work())>) plain = std::move(work);
            else awaited = std::move(work);
        }
        std::function<void()> plain;
        std::function<Task<>()> awaited;
    };

    std::string name;  // For the timings in the debug log, and for what a death leaves out.
    Work work;
    bool (*condition)(const GameData& life) = nullptr;
    // The step's guard: its failure is reported under this text, and the year goes on.
    // A failure in a step without one ends the year, unsaved.
    std::string errorContext;
    // Whoever dies before this step and is brought back in the same year has it then, unless this says no.
    bool canComeLate = true;
};
