// A short list whose rows all stand in the layout around it: a dialog's buttons, a person's tags.
import QtQuick
import QtQuick.Layouts
import Game

Repeater {
    id: me
    property ListField field: null
    property bool fills: true            // whether the rows share the width, or keep their own
    property bool levels: false          // side by side, all are as high as the highest

    model: field && field.active ? field.rows : null
    ScreenItem {
        required screen
        visible: active
        Layout.fillWidth: me.fills
        Layout.fillHeight: me.levels
        Layout.preferredWidth: me.fills && item ? item.Layout.preferredWidth : -1
    }
}
