/*
 * Starts without sign or slash. Both setters go through ShowBkg, which writes the sign, colours it
 * from the theme and reveals it.
 */
#include "ui/widgets/StatGainPreviewObj.h"

#include "ui/Theme.h"

StatGainPreviewObj::StatGainPreviewObj() {
    bkg.SetActive(false);
    slash.SetActive(false);
}

void StatGainPreviewObj::SetGreenBkg() { ShowBkg("+", Colors().sliderGreen); }

void StatGainPreviewObj::SetRedBkg() { ShowBkg("−", Colors().sliderRed); }

void StatGainPreviewObj::ShowBkg(std::string sign, Color color) {
    bkg = std::move(sign);
    bkg.SetColor(color);
    bkg.SetActive(true);
}
