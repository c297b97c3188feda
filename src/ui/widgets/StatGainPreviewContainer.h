// A strip of small pictures: the stats, traits and parts of the body that something would raise or wear down.
#pragma once
#include "engine/Screen.h"

struct StatGainPreviewContainer : ui::Screen {
    using Icons = std::vector<std::string>;

    ui::List objList;  // Of StatGainPreviewObj.
    SCREEN(StatGainPreviewContainer, objList)

    // Slashes stand between them where only one will change. Green wins over red.
    void SetStatGainObjects(const Icons& iconsList, bool showSlashes = false, bool showGreenBkg = false,
                            bool showRedBkg = false, std::optional<Color> iconTint = {});
    // The gains with a plus, and then the losses with a minus. The tint is for the losses.
    void SetStatChangeObjects(const Icons& iconsList, const Icons& lossIconList, bool showSlashes = false,
                              std::optional<Color> iconTint = {});
};
