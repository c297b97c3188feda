/*
 * Fills the controls from a step and holds the continue button back for two seconds, while a bar
 * follows the time that has passed.
 */
#include "meta/tutorial/FTUEScreen.h"

#include "engine/Loop.h"
#include "meta/tutorial/FTUEDataObj.h"

FTUEScreen::FTUEScreen() {
    anchor.SetActive(false);
    showsPage.SetActive(false);
    delayBar.Offer({.to = delaySeconds, .step = 0});
}

void FTUEScreen::ShowScreen(const FTUEDataObj& step) {
    icon = step.icon;
    titleText = step.title;
    descText = step.text;
    anchor = step.anchor;
    showsPage = step.showsPage;
    clickToContinueBtn = step.toContinueString;
    clickToContinueBtn.SetInteractable(false);
    delayBar = 0;
    eachFrame = engine::OnEachFrame([this, start = engine::Now()] { delayBar = engine::Now() - start; });
    delay = engine::After(delaySeconds, [this] { EnableClickToContinue(); });
}

void FTUEScreen::HideScreen() {
    // Both handles are let go, so that the wait of a step that is gone can't open the next one's
    // button early.
    delay = eachFrame = nullptr;
    clickToContinueBtn.SetInteractable(false);
}

void FTUEScreen::EnableClickToContinue() {
    eachFrame = nullptr;
    delayBar = delaySeconds;
    clickToContinueBtn.SetInteractable(true);
}
