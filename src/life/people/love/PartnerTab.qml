// The partner, the way to find one, or the age from which one may.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me

    LateLook { field: v.partnerPanel }
    ColumnLayout {
        visible: v.noPartnerPanel.active
        anchors.centerIn: parent; width: parent.width - 2 * Theme.edge
        spacing: Theme.gap
        Note { picture: "💌"; text: v.noPartnerPanel.value; room: me.height - find.height - 2 * Theme.gap - Theme.corner }
        PrimaryButton { id: find; field: v.noPartnerFindLoveBtn; icon: "heart"; Layout.fillWidth: false; Layout.alignment: Qt.AlignHCenter }
    }
    Look { field: v.partnerLockPanel; anchors.fill: parent }
}
