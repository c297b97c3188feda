// The post as it will stand in the feed, with its words open to change.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.fame
    pictureSize: 120

    RowLayout {
        spacing: Theme.near
        Picture { field: v.avatar.fields.icon; edgeOn: "dark" }
        Words { field: v.usernameText; font.weight: Font.Bold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    }
    Rectangle {
        implicitHeight: Math.max(2 * Theme.touch, words.implicitHeight)
        radius: Theme.corner
        color: Theme.ground
        border {
            width: v.errorText.active || words.activeFocus ? 2 : 1
            color: v.errorText.active ? Theme.loss : words.activeFocus ? Theme.lamp : Theme.rim
        }
        Layout.fillWidth: true

        TextEdit {
            id: words
            width: parent.width; height: parent.height
            padding: Theme.corner
            text: v.titleInput.value
            onTextChanged: {
                if (length > v.titleInput.offers) remove(v.titleInput.offers, length)
                else if (!activeFocus) cursorPosition = length      // Typing goes on there.
                else if (text !== v.titleInput.value) v.titleInput.value = text
            }
            textFormat: TextEdit.PlainText; wrapMode: TextEdit.Wrap
            activeFocusOnTab: true
            color: Theme.text
            selectionColor: Theme.lamp; selectedTextColor: Theme.onLight
            font { family: Theme.wordFont; pixelSize: Theme.body }
            Accessible.role: Accessible.EditableText
            Accessible.name: "Your post"
        }
    }
    Caption { field: v.errorText; color: Theme.loss }
    Caption { field: v.tagsList }
    Fact { icon: "flash"; text: "Social Energy"; end: v.socialEnergyText.value }
    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.postBtn }
    }
}
