// What a screen reader says as soon as it comes, wherever the keyboard is. Nothing of it is to be seen.
import QtQuick

Item {
    property string text: ""

    function appear() { visible = text !== "" }

    visible: false
    Accessible.role: Accessible.Notification
    Accessible.name: text
    // A reader is told of what appears, not of what changes. Words that are put together piece by piece appear once.
    onTextChanged: {
        visible = false
        Qt.callLater(appear)
    }
}
