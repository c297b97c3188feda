// A section that folds away, under the head that its field is: a CollapsibleSection or a CollapsibleSkillDataButton.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    default property alias content: body.content
    required property ScreenField field

    visible: field.active
    spacing: Theme.tight
    Layout.fillWidth: true

    Look { field: me.field }
    Unfolding { id: body; open: me.field.fields.toggle.value }
}
