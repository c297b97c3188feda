// What a screen reader says as soon as it comes, wherever the keyboard is. Nothing of it is to be seen.
import QtQuick

Item {
    property string text: ""
    property Item page: null             // in place of a text: what is told from there to the next control

    function appear() { visible = text !== "" || page !== null }
    function renew() {
        visible = false
        Qt.callLater(appear)
    }

    visible: false
    Accessible.role: Accessible.Notification
    Accessible.name: text
    // A reader is told of what appears, not of what changes. Words that are put together piece by piece appear once.
    onTextChanged: renew()
    onPageChanged: renew()
}
