// A few options that lie open, so that choosing takes one tap.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property ChoiceField field: null
    property var offers: field.offers
    property int least: 64               // the height of a row that has a picture

    spacing: Theme.tight
    Repeater {
        model: me.offers
        ListRow {
            label: modelData.text
            picture: modelData.picture
            picking: true
            picked: index === me.field.value
            numbered: true
            least: picture ? me.least : 52
            onClicked: me.field.value = index
        }
    }
}
