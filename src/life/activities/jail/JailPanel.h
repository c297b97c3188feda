// What the Career tab opens for a prisoner.
#pragma once
#include "engine/Screen.h"

struct GameData;

// The constructor gives the first three buttons their handlers. suicideBtn gets its handler and
// its visibility from MiscManager::OfferEndLife() on each Update(), so it isn't ready before the
// first one.
struct JailPanel : ui::Screen {
    JailPanel();

    ui::Text crimeText, sentenceText, yearsRemainingText, notorietyText;
    ui::Slider yearsServed;
    ui::Button riotBtn{"Riot"}, hangOutBtn{"Hang Out"}, escapeBtn{"Escape"}, suicideBtn{"End Life"};
    ui::Text riotsLeftText, hangOutsLeftText, escapesLeftText;
    SCREEN(JailPanel, crimeText, sentenceText, yearsRemainingText, notorietyText, yearsServed, riotBtn, hangOutBtn,
           escapeBtn, suicideBtn, riotsLeftText, hangOutsLeftText, escapesLeftText)

    void Update(const GameData& life);
};
