#include "ui/widgets/StatGainPreviewObj.h"

#include "ui/Theme.h"

StatGainPreviewObj::StatGainPreviewObj() {
    bkg.SetActive(false);
    slash.SetActive(false);
}

void StatGainPreviewObj::SetGreenBkg() { ShowBkg("+", ThemeManager::instance->currentTheme.sliderGreen); }

void StatGainPreviewObj::SetRedBkg() { ShowBkg("−", ThemeManager::instance->currentTheme.sliderRed); }

void StatGainPreviewObj::ShowBkg(std::string sign, Color color) {
    bkg = std::move(sign);
    bkg.SetColor(color);
    bkg.SetActive(true);
}
