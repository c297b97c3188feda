// The level, the way to more followers, and the perks.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Landmark {
        place: "stage"; name: "Fame"; rank: v.fameTitleText.value
        figureName: "Level"; figure: v.fameLevelText.value

        ColumnLayout {
            spacing: Theme.near
            Caption { field: v.fameExpText }
            Meter { field: v.fameProgressSlider; tone: Theme.fame }
        }
    }
    QuietButton { field: v.socialMediaBtn; icon: "cellphone" }
    Look { field: v.sponsorsPage }
    SectionHeader { text: "Perks"; Layout.margins: Theme.near; Layout.bottomMargin: 0 }
    ColumnLayout {
        spacing: 0
        Each { field: v.perksListAdapter }
    }
}
