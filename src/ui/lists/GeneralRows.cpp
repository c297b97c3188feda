/*
 * Copies records into the fields of reusable rows, formatting levels, experience and places on the
 * way. A ranking row takes two kinds of record: the plain one is turned into a StandingListData,
 * so that a single overload writes the fields.
 */
#include "ui/lists/GeneralRows.h"

#include "ui/Theme.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

void GenericIconListObj::UpdateObj(const GenericIconListData& data) {
    icon = data.imgPath;
    titleText = data.title;
    descText = data.desc;
}

void LevelProgressListObj::UpdateObj(const LevelProgressListData& data) {
    icon = data.iconName;
    fadedIcon = data.fadedIcon;
    labelText = data.label;
    levelTag.UpdateTag({fmt::format("Lvl {}", data.level), data.tagBkgColor.value_or(Colors().traitColor)});
    const auto figure = [](double experience) {
        return experience < ZtUtils::MILLION ? ZtUtils::NumbersWithCommas(experience)
                                             : ZtUtils::NumbersWithCommasShortened(experience);
    };
    // Without a total nothing is left to gather.
    const bool isMastered = data.totalProgress <= 0;
    expText = isMastered ? "Max Level" : figure(data.currProgress) + "/" + figure(data.totalProgress);
    // The bar is filled in percent: 250 of 1000 gives 25. The check for a total also keeps this
    // from dividing by zero.
    slider = isMastered ? 100 : data.currProgress / data.totalProgress * 100;
    // Read back from the tag, so UpdateTag has to come first.
    slider.SetColor(levelTag.tagText.GetColor());
}

void RankListObj::UpdateObj(const RankListData& data) {
    UpdateObj(StandingListData{fmt::format("<b>{}</b>", data.rank), data.name, std::to_string(data.wins)});
}

void RankListObj::UpdateObj(const StandingListData& standing) {
    rankText = standing.place;
    nameText = standing.name;
    value3 = standing.figure;
    isPlayer = standing.isPlayer;
}

void EmptyAddListObj::UpdateObj(const EmptyAddListData& data) {
    // GenericListAdapter switches selectBtn on before it fills the row, so this has the last word.
    selectBtn.SetActive(false);
    addBtn = data.addText;
    addBtn.onClick = data.onAddPressedAction;
}
