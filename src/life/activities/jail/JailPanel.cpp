/*
 * Connects the prison buttons to JailManager once, on construction, and refills every figure from
 * the given life on each Update(). The panel decides nothing itself: the limits it counts down to
 * are those that JailManager checks again when a button is pressed.
 */
#include "life/activities/jail/JailPanel.h"

#include "core/GameData.h"
#include "life/activities/jail/JailManager.h"
#include "life/activities/misc/MiscManager.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

namespace {

// With 1 used of 3 it says "2 left". At the limit or beyond it says "Next year", when
// JailManager::Advance() sets the counts back to 0.
std::string TriesLeft(int used, int most) { return used < most ? fmt::format("{} left", most - used) : "Next year"; }

}  // namespace

JailPanel::JailPanel() {
    riotBtn.onClick = [] { JailManager::instance->StartRiot(); };
    hangOutBtn.onClick = [] { JailManager::instance->HangOut(); };
    escapeBtn.onClick = [] { JailManager::instance->AttemptEscape(); };
}

void JailPanel::Update(const GameData& life) {
    crimeText = life.jailCrime;
    sentenceText = ZtUtils::StringWithCount(life.yearsSentenced, "Year");
    yearsRemainingText = ZtUtils::StringWithCount(life.yearsRemaining, "Year");
    notorietyText = JailManager::GetNotorietyTitle(life.jailNotoriety);
    // The slider's upper end is set to the whole sentence before its value, since an extension can
    // lengthen the sentence between two updates.
    yearsServed.Offer({.to = double(life.yearsSentenced)});
    yearsServed = life.yearsSentenced - life.yearsRemaining;
    riotsLeftText = TriesLeft(life.riotCount, JailManager::maxRiots);
    hangOutsLeftText = TriesLeft(life.hangoutCount, JailManager::maxHangout);
    escapesLeftText = TriesLeft(life.escapeCount, JailManager::maxEscapes);
    MiscManager::OfferEndLife(suicideBtn);
}
