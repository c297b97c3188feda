// A screen inside another, or whatever a slot holds, drawn with its own look.
import QtQuick
import QtQuick.Layouts
import Game

ScreenItem {
    visible: active && field !== null && field.active
    enabled: field !== null && field.enabled
    Layout.fillWidth: true
    Layout.preferredWidth: Layout.fillWidth && item ? item.Layout.preferredWidth : -1      // shares a row as its look would
}
