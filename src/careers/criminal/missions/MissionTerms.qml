import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near
    RowLayout {
        Value { field: v.rewardMoney; visible: field.active }
        Item { Layout.fillWidth: true }
        Stars { field: v.difficulty }
    }
    MissionNeeds { goons: v.goonsReq.value; arms: v.armsReq.value; drugs: v.drugsReq.value; extortion: v.extortionReq.value }
}
