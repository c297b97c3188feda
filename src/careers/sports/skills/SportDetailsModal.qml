import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true
    story: false

    DropDown { field: v.traitsDropdown; label: "Select Trait to Allocate" }
    Page {
        padding: Theme.gap; spacing: Theme.near
        Layout.fillWidth: true; Layout.fillHeight: true; Layout.margins: -Theme.gap; Layout.topMargin: -Theme.near; Layout.bottomMargin: 0
        Toggle { field: v.useAllToggle; label: "Use All Points" }
        Each { field: v.skillStatsAdapter }
        RowLayout {
            visible: v.modifiersBtn.active || v.statsBtn.active || v.positionInfoBtn.active
            spacing: Theme.near
            Layout.topMargin: Theme.near
            QuietButton { field: v.modifiersBtn }
            QuietButton { field: v.statsBtn }
            QuietButton { field: v.positionInfoBtn }
        }
    }
    footer: RowLayout {
        spacing: Theme.near
        QuietButton { field: v.practiceBtn }
        PrimaryButton { field: v.allocateBtn }
        QuietButton { field: v.cancelAllocBtn }
        IconButton { field: v.resetBtn; icon: "undo" }
        PrimaryButton { field: v.saveBtn; showsLock: false }
    }
}
