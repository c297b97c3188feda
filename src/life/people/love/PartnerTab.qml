// The partner, the way to find one, or the age from which one may.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    LateLook { field: v.partnerPanel }
    ColumnLayout {
        visible: v.noPartnerPanel.active
        anchors.centerIn: parent; width: parent.width - 2 * Theme.edge
        spacing: Theme.gap
        // On a small screen the button needs the room.
        Note { picture: "💌"; text: v.noPartnerPanel.value; visible: parent.parent.height > 220 }
        PrimaryButton { field: v.noPartnerFindLoveBtn; icon: "heart"; Layout.fillWidth: false; Layout.alignment: Qt.AlignHCenter }
    }
    Look { field: v.partnerLockPanel; anchors.fill: parent }
}
