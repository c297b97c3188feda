// A video: who watches it, how they like it, and what it earns.
import QtQuick
import QtQuick.Layouts
import Game

Listing {
    pressable: false
    picture: v.typeIcon.value; label: v.nameText.value
    caption: [v.trendingIcon.active && `🔥 ${v.trendingIcon.value}`, v.collabIcon.active && v.collabIcon.value, v.typeText.value].filter(Boolean).join(" · ") + `<br>${v.viewsText.value}`
    tail: IconButton { field: v.deleteButton; icon: "delete" }
    foot: ColumnLayout {
        spacing: Theme.tight
        Layout.fillWidth: true
        Figures {
            Figure { picture: "👍"; label: "Likes"; field: v.likesText }
            Figure { picture: "👎"; label: "Dislikes"; field: v.dislikeText }
            Figure { picture: "💵"; label: "Revenue"; field: v.revenueText }
        }
        Meter { field: v.hypeSlider; Layout.fillWidth: true; property string says: `${value} percent like it` }
    }
}
