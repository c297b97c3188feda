/*
 * Fills the rows of dialogs with gains, new levels or plain lines of text. A row of gains shows
 * the same progress twice, as text and as two bars. The bars get their shares from ShareOf, where
 * a maximum of zero counts as full instead of dividing by zero.
 */
#include "ui/modal/ModalRows.h"

#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/format.h>

#include <cmath>

namespace {

// Who has nothing to reach has arrived.
double ShareOf(double progress, double most) { return most > 0 ? progress / most : 1; }

}  // namespace

double GainsListData::GetProgress() const { return ShareOf(currProgress, maxProgress); }

std::string GainsListData::GetProgressString() const {
    // Rounded first and capped second: 1900 with a gain of 250 makes 2150, which is shown as the
    // maximum of 2000.
    const double reached = std::min(std::nearbyint(currProgress + gain), maxProgress);
    return ZtUtils::StringGreen(ZtUtils::NumbersWithCommasShortened(reached)) + "/" +
           ZtUtils::NumbersWithCommasShortened(maxProgress);
}

void GainsListObj::UpdateObj(const GainsListData& data) {
    icon = data.iconName;
    labelText = data.label;
    gainsText = ZtUtils::NumberChangeDisplayFormatOnDark(data.gain, true);
    progressText = data.GetProgressString();
    for (ui::Slider* bar : {&slider, &additionalFill}) bar->Offer({0, 1, 0});
    // At 40 of 100 with a gain of 25 this bar stands at 0.4 and the other at 0.65. Neither goes
    // beyond 1.
    slider = std::min(1.0, data.GetProgress());
    additionalFill = std::min(1.0, ShareOf(data.currProgress + data.gain, data.maxProgress));
}

void LevelUpListObj::UpdateObj(const LevelUpListData& data) {
    icon = data.iconName;
    labelText = data.label;
    currLevelText = fmt::format("Level {}", data.currLevel);
    newLevelText = fmt::format("Level {}", data.newLevel);
}

void GenericTextListObj::UpdateObj(const GenericTextData& data) {
    icon = data.iconName;
    text = data.fontSize == GenericTextData::USUAL_SIZE ? data.text
                                                        : ZtUtils::ApplyTextSizeOnString(data.text, data.fontSize);
}
