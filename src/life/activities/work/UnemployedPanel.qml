import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Landmark {
        place: "tower"; name: v.statusText.value; rank: v.hintText.value
        figureName: "Experience"; figure: v.experienceText.value
    }
    PrimaryButton { field: v.findJobBtn; icon: "magnify" }
    RowLayout {
        spacing: Theme.near
        ActionTile { field: v.viewCVBtn; icon: "📄" }
        ActionTile { field: v.specialCareersBtn; icon: "🌟" }
    }
}
