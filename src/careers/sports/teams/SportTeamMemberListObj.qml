import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    component Deed: QuietButton { implicitHeight: Theme.touch }
    component Amount: Caption { font.pixelSize: Theme.small; wrapMode: Text.NoWrap; Layout.fillWidth: false }

    person: v.avatarObj.fields.portrait.value
    label: v.nameText.value; caption: v.roleText.value

    Caption { field: v.currentTeamText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    RowLayout {
        spacing: Theme.tight
        Amount { text: "Skill <b>" + v.strengthText.value + "</b>" }
        Meter { field: v.strengthSlider; Accessible.ignored: true; tone: Theme.soft; implicitHeight: 4; implicitWidth: 16 }
        Amount { visible: v.conditionSlider.active; text: "Fit <b>" + v.conditionText.value + "</b>"; Layout.leftMargin: Theme.tight }
        Meter { field: v.conditionSlider; Accessible.ignored: true; implicitHeight: 4; implicitWidth: 16 }
    }
    RowLayout {
        visible: v.salaryText.active || v.fameText.active
        spacing: Theme.near
        Amount { field: v.salaryText; font.weight: Font.DemiBold; color: Theme.text }
        Amount { visible: v.fameText.active; text: "Fame <b>" + v.fameText.value + "</b>"; color: Theme.fame }
    }
    Look { field: v.modifierGrid; Layout.topMargin: Theme.tight }
    details: GridLayout {
        columns: 2; columnSpacing: Theme.near; rowSpacing: Theme.near
        Deed { field: v.detailsBtn }
        Deed { field: v.positionInfoBtn }
        Deed { field: v.statsBtn }
        Deed { field: v.modifiersBtn }
        Deed { field: v.swapBtn }
        Deed { field: v.tradeBtn }
        Deed { field: v.changePositionBtn }
        Deed { field: v.changeJerseyBtn }
        Deed { field: v.appointCaptainBtn }
    }
}
