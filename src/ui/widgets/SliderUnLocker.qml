// A stat, or the hearts that it takes to learn it.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property string says: v.sliderLabel.plain + ", " + (v.lockReq.active ? `unknown until ${v.lockReq.plain.replace("x", "")} hearts` : meter.spoken)

    Accessible.role: Accessible.ProgressBar
    spacing: 6
    Layout.preferredWidth: 100

    RowLayout {
        spacing: Theme.narrow ? Theme.tight : Theme.near
        Picture { field: v.sliderIcon; size: 18 }
        Caption { field: v.sliderLabel; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Row {
            visible: v.lockReq.active
            spacing: 2
            Picture { name: "heart"; size: 16; color: Theme.social; anchors.verticalCenter: parent.verticalCenter }
            Caption { field: v.lockReq }
        }
        Words { field: v.sliderValue; color: v.lockReq.active ? Theme.soft : Theme.text; font { pixelSize: Theme.caption; weight: Font.Bold } Layout.fillWidth: false }
    }
    Meter { id: meter; field: v.slider; known: !v.lockReq.active }
}
