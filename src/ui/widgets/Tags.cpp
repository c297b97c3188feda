/*
 * Fills chips, groups of chips, a text under a chip, and badges. The colours of a chip's word and
 * picture pass through IfBright, which drops those that are too dark, and UpdateTag tries text,
 * background and border until one is left. Groups and texts also choose here what is visible, by
 * whether there is anything to show.
 */
#include "ui/widgets/Tags.h"

#include "ui/Theme.h"

#include <stdexcept>

constexpr float LEAST_BRIGHTNESS = 0.5f;

std::optional<Color> IfBright(std::optional<Color> color) {
    // Green weighs most: pure green comes to 0.59 and passes, pure red to 0.3 and is dropped.
    if (!color || 0.3f * color->r + 0.59f * color->g + 0.11f * color->b < LEAST_BRIGHTNESS) return std::nullopt;
    // Alpha plays no part in the test, and a faint fill would make faint words, so it is set to
    // full.
    color->a = 1;
    return color;
}

TagHelper::TagHelper() {
    iconRotation.Offer({-360, 360, 0});
    iconRotation.SetActive(false);
}

void TagHelper::UpdateTag(const TagData& tagData) {
    // Plain white words only make way for the colour of the background.
    const bool isPlain = tagData.textColor == PALETTE.text || tagData.textColor == Color();
    std::optional<Color> ink = isPlain ? std::nullopt : IfBright(tagData.textColor);
    if (!ink) ink = IfBright(tagData.bkgColor);
    if (!ink) ink = IfBright(tagData.borderColor);

    tagText = tagData.text;
    tagText.SetColor(ink);
    icon = tagData.iconName;
    icon.SetColor(IfBright(tagData.imgColor));
    iconRotation = tagData.imgRotation;
}

void TagHelper::UpdateBkgColor(Color color) { tagText.SetColor(IfBright(color)); }

StatusTagGroup::StatusTagGroup() { SetActive(false); }

void StatusTagGroup::SetTags(std::vector<TagData> tagList) {
    // This comes before the check below, so a group that has only tags without text hides.
    std::erase_if(tagList, [](const TagData& tag) { return tag.text.empty(); });
    tagHelperList.Show<TagHelper>(tagList);
    SetActive(!tagList.empty());
}

void TextAreaWithBanner::Init(std::string bannerText, std::string text, std::string emptyText, std::string editBtnText,
                              ui::Action onEdit, std::optional<Color> bannerColor) {
    const bool canEdit = onEdit && !editBtnText.empty();
    banner.UpdateTag({std::move(bannerText), bannerColor});
    emptyTextBtn = std::move(emptyText);
    editBtn = std::move(editBtnText);
    SetText(std::move(text));
    editBtn.SetActive(canEdit);
    for (ui::Button* button : {&editBtn, &emptyTextBtn}) {
        button->SetInteractable(canEdit);
        button->onClick = onEdit;
    }
}

void TextAreaWithBanner::SetText(std::string text) {
    contentText.SetActive(!text.empty());
    emptyTextBtn.SetActive(text.empty());
    contentText = std::move(text);
}

NotifBadge::NotifBadge() { HideBadge(); }

void NotifBadge::ShowBadge(NotifBadgeType badgeType) {
    // Checked before anything is changed, so a bad type leaves the badge as it was.
    if (badgeType != NotifBadgeType::DEFAULT && badgeType != NotifBadgeType::CEO)
        throw std::out_of_range("There is no such badgeType");
    const ThemeDataClass& theme = Colors();
    const bool isCeo = badgeType == NotifBadgeType::CEO;
    badgeText.SetColor(isCeo ? theme.advanceBtnGlow : theme.appearanceSliderColor3);
    badgeText.SetActive(isCeo);
    SetActive(true);
}
