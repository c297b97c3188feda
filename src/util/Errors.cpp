/*
 * Prints errors as they come and keeps them for whoever asks, under one lock. Lost hands an
 * uncaught exception to the handler, or to Report without one.
 */
#include "util/Errors.h"

#include <cstdio>
#include <mutex>
#include <utility>

namespace Errors {

static constexpr size_t MOST_KEPT = 1000;
static std::mutex lock;
static std::vector<std::string> reported;

void Report(const std::string& what) {
    const std::lock_guard guard(lock);
    std::fprintf(stderr, "error: %s\n", what.c_str());
    // Past the limit errors are still printed, but the list stops growing.
    if (reported.size() < MOST_KEPT) reported.push_back(what);
}

std::vector<std::string> TakeReported() {
    const std::lock_guard guard(lock);
    return std::exchange(reported, {});
}

void Lost(std::exception_ptr error) {
    if (!onLost) return Report(Describe(error));
    try {
        onLost(error);
    } catch (...) {
        // A handler that throws ends here, with both errors in one report.
        Report(Describe(error) + " (and while handling that: " + Describe(std::current_exception()) + ")");
    }
}

std::string Describe(std::exception_ptr error) {
    try {
        // Rethrowing null is undefined, so null goes straight to the fallback text.
        if (error) std::rethrow_exception(error);
    } catch (const std::exception& known) { return known.what(); } catch (...) {
    }
    return "an unknown error";
}

}  // namespace Errors
