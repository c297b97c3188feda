// Pressing it leads to the followers.
import QtQuick
import QtQuick.Layouts
import Game

ListRow {
    field: v.socialMediaBtn
    accent: Theme.fame
    raised: true
    picture: Theme.narrow ? "" : "📸"
    label: v.fameTitleText.value
    caption: `Level ${v.fameLevelText.value}  ·  ${v.fameExpText.value}`
    tail: Picture { name: v.socialMediaBtn.enabled ? "chevron-right" : "" }

    Meter { field: v.fameExpSlider; tone: Theme.fame; Layout.topMargin: Theme.tight }
}
