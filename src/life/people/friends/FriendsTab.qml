// All friends, or the chair that waits for one, and under them the way to the club.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0

    RowsOrNote { field: v.friendsListAdapter; picture: "🪑"; note: v.noFriendsText.value }
    QuietButton { field: v.clubBtn; icon: "weather-night"; note: v.clubEnergyText.value; Layout.margins: Theme.gap; Layout.topMargin: Theme.tight }
}
