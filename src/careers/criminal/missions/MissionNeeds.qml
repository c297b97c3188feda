// Goons and the three trades in one line: what a mission needs, or what the organization has.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property string title: ""
    property string goons: ""
    property string arms: ""
    property string drugs: ""
    property string extortion: ""

    spacing: Theme.tight
    Layout.fillWidth: true
    Caption { text: me.title; visible: text }
    RowLayout {
        spacing: Theme.near
        Repeater {
            model: [["😎", "Goons", me.goons], ["🧨", "Arms Trade", me.arms], ["💊", "Drugs", me.drugs], ["😠", "Extortion", me.extortion]]
            RowLayout {
                id: one
                readonly property bool isNeeded: me.title !== "" || modelData[2].replace(/<[^>]*>/g, "") !== "0"
                spacing: Theme.tight
                Accessible.ignored: !isNeeded
                Layout.fillWidth: true; Layout.preferredWidth: 48
                Picture { name: modelData[0]; size: 18 }
                Value {
                    readonly property string says: one.isNeeded ? `${modelData[1]} ${modelData[2]}` : ""
                    text: modelData[2]
                    wrapMode: Text.NoWrap; fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.small
                    font.pixelSize: Theme.body
                    Layout.fillWidth: true
                }
            }
        }
    }
}
