// What a screen reader says as soon as it comes, wherever the keyboard is. Nothing of it is to be seen.
import QtQuick
import Game
import Game.Readers

Item {
    id: me
    property string text: ""
    property Item page: null             // in place of a text: what is told from there to the next control
    // A reader asks for the words a while after they have come. So they are kept until the next, also out of sight.
    property string said: ""
    property Item told: null

    function appear() {
        if (!text && !page) return
        said = text
        told = page
        visible = true
        if (Theme.isHeard && Readers.hasWords(me)) Theme.announced(me)
    }
    function renew() {
        visible = false
        Qt.callLater(appear)
    }

    visible: false
    Accessible.role: Accessible.Notification
    Accessible.name: said
    // A reader is told of what appears, not of what changes. Words that are put together piece by piece appear once.
    onTextChanged: renew()
    onPageChanged: renew()
}
