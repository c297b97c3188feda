// Chips, badges, and a text under a chip.
#pragma once
#include "engine/Screen.h"
#include "ui/widgets/TagData.h"

// One chip.
struct TagHelper : ui::Screen {
    TagHelper();

    ui::Text tagText;
    ui::Picture icon;
    ui::Slider iconRotation;
    SCREEN(TagHelper, tagText, icon, iconRotation)

    void UpdateTag(const TagData& tagData);
    void UpdateObj(const TagData& tagData) { UpdateTag(tagData); }
    void UpdateBkgColor(Color color);
};

// Chips side by side, in as many lines as they need. Without any it hides.
struct StatusTagGroup : ui::Screen {
    StatusTagGroup();

    ui::List tagHelperList;
    SCREEN(StatusTagGroup, tagHelperList)

    // Tags without a text are left out.
    void SetTags(std::vector<TagData> tagList);
};

// A text under a heading, which the player may be allowed to change.
struct TextAreaWithBanner : ui::Screen {
    TagHelper banner;
    ui::Text contentText;
    ui::Button emptyTextBtn;  // Stands in place of a text that is empty.
    ui::Button editBtn;
    SCREEN(TextAreaWithBanner, banner, contentText, emptyTextBtn, editBtn)

    // It can be edited only with both a label and an action.
    void Init(std::string bannerText, std::string text, std::string emptyText, std::string editBtnText = {},
              ui::Action onEdit = {}, std::optional<Color> bannerColor = {});
    void SetText(std::string text);
    void SetEditButton(std::string text) { editBtn = std::move(text); }
};

enum class NotifBadgeType { DEFAULT, CEO };

// News on a tab or button: a dot, which for a company has a sign in it.
struct NotifBadge : ui::Screen {
    NotifBadge();

    ui::Text badgeText{"!"};
    SCREEN(NotifBadge, badgeText)

    void ShowBadge(NotifBadgeType badgeType = NotifBadgeType::DEFAULT);
    void HideBadge() { SetActive(false); }
};

// The colour, if it can be read on the dark surfaces of the game.
std::optional<Color> IfBright(std::optional<Color> color);
