// Sends what went wrong to the makers of the game, under the number that the error dialog shows. Its own failures are
// only logged, or one error would make the next.
#pragma once
#include "util/BnSingletonManager.h"

#include <string>

class ReportingManager : public BnSingletonManager<ReportingManager> {
public:
    // Empty when there is nowhere to report to. Not from the game's dice, so that an error changes no life.
    static std::string GenerateReportID();
    // Sends only with `attachGameData`, and while there is a life. The life itself is never sent.
    void ReportError(const std::string& reportID, const std::string& error, bool attachGameData);

private:
    int reportsSent = 0;
};
