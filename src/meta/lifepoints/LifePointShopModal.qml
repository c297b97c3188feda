// The shop. Its front scrolls away with the goods.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    accent: Theme.lamp; tall: true
    closeBtn: v.closeBtn

    function beginAgain() {
        Qt.callLater(goods.showHeader)
        enterAgain()
    }

    Title { field: v.titleText }
    Rows {
        id: goods
        field: v.itemsList
        spacing: Theme.near
        padding: Theme.gap
        Layout.topMargin: Theme.tight
        Component.onCompleted: Qt.callLater(showHeader)

        header: ColumnLayout {
            width: goods.width - 2 * goods.padding
            spacing: Theme.near
            Landmark {
                place: "shop"; name: "Life Points"; rank: "Yours in every life"
                figureName: "Balance"; figure: v.lpDisplayText.value
                corner: IconButton { field: v.helpBannerBtn; icon: "help-circle"; color: Theme.diary }
            }
            QuietButton { field: v.lpBaitBtn; icon: "play-circle"; note: v.rewardText.value }
            Tabs { field: v.tabButtons; Layout.bottomMargin: Theme.near }
        }
    }
}
