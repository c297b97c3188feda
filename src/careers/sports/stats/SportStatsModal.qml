import QtQuick.Layouts
import Game

ModalSheet {
    Tabs { field: v.tabButtons }
    ColumnLayout { spacing: 0; Each { field: v.statsList } }
}
