import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Note { visible: v.noTeamText.active; picture: "📋"; text: v.noTeamText.value; Layout.topMargin: Theme.room }
    QuietButton { field: v.membersBtn; icon: "account" }
    Caption { field: v.budgetHintText; horizontalAlignment: Text.AlignHCenter }
    Look { field: v.budgetComponent }
}
