// What a team remembers of a match. It is always team 1 itself.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Fields.h"
#include "util/Guid.h"

#include <string>

struct SportTeamMatchData;

struct SportTeamMatchHistoryData {
    static SportTeamMatchHistoryData Of(Guid teamId, const SportTeamMatchData& match, bool wasSkipped);

    // "3-1"
    std::string GetCurrentScoreDisplay() const;
    // Derived from matchResult and not stored: a WIN here is a LOSS there.
    SportMatchResult GetOpposingTeamResult() const;

    Guid matchId;
    SportType sportType = SportType::BASKETBALL;
    // Of leaves it at NONE; another value has to be set afterwards.
    BigMatchType qualificationMatchBigMatchType = BigMatchType::NONE;
    Guid team1Id, team2Id;
    int score1 = 0, score2 = 0;
    SportMatchResult matchResult = SportMatchResult::TIE;
    // wasSkipped is what the caller of Of says. wasForfeited doesn't tell which team gave up, as
    // either one sets it.
    bool wasSkipped = false, wasForfeited = false;
    FIELDS(matchId, sportType, qualificationMatchBigMatchType, team1Id, team2Id, score1, score2, matchResult,
           wasSkipped, wasForfeited)
};
