/*
 * Builds a strip in two steps: Append makes an object with tint and sign for each icon, and RowsOf
 * sets the slashes and turns the objects into list rows. Both setters start from an empty strip
 * and assign the result to objList.
 */
#include "ui/widgets/StatGainPreviewContainer.h"

#include "ui/widgets/StatGainPreviewObj.h"

namespace {

enum class Sign { NONE, GAIN, LOSS };
using Strip = std::vector<std::shared_ptr<StatGainPreviewObj>>;

void Append(Strip& strip, const StatGainPreviewContainer::Icons& icons, Sign sign, std::optional<Color> tint) {
    for (const std::string& icon : icons) {
        auto obj = std::make_shared<StatGainPreviewObj>();
        obj->icon = icon;
        obj->icon.SetColor(tint);
        if (sign == Sign::GAIN) obj->SetGreenBkg();
        if (sign == Sign::LOSS) obj->SetRedBkg();
        strip.push_back(std::move(obj));
    }
}

std::vector<ui::List::Entry> RowsOf(const Strip& strip, bool showSlashes) {
    // The last object gets no slash, so three icons have two. The strip must be complete by now:
    // gains and losses form one row, and the last gain needs a slash before the first loss.
    for (const auto& obj : strip) obj->slash.SetActive(showSlashes && obj != strip.back());
    return {strip.begin(), strip.end()};
}

}  // namespace

void StatGainPreviewContainer::SetStatGainObjects(const Icons& iconsList, bool showSlashes, bool showGreenBkg,
                                                  bool showRedBkg, std::optional<Color> iconTint) {
    Strip strip;
    Append(strip, iconsList, showGreenBkg ? Sign::GAIN : showRedBkg ? Sign::LOSS : Sign::NONE, iconTint);
    objList = RowsOf(strip, showSlashes);
}

void StatGainPreviewContainer::SetStatChangeObjects(const Icons& iconsList, const Icons& lossIconList, bool showSlashes,
                                                    std::optional<Color> iconTint) {
    Strip strip;
    Append(strip, iconsList, Sign::GAIN, {});
    Append(strip, lossIconList, Sign::LOSS, iconTint);
    objList = RowsOf(strip, showSlashes);
}
