import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.positionName.value; caption: v.positionTypeText.value; end: v.strengthText.value
    Meter { field: v.slider; property string says: "Skill Rating"; implicitHeight: 6; implicitWidth: 40; Layout.topMargin: Theme.tight }
    details: ColumnLayout { spacing: Theme.gap; Each { field: v.skillSlidersContainer } }
}
