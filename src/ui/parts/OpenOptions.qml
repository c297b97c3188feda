// A few options that lie open, so that choosing takes one tap.
import QtQuick
import QtQuick.Layouts
import Game

GridLayout {
    id: me
    property ChoiceField field: null
    property var offers: field.offers
    property int least: 64               // the height of a row that has a picture

    // On a phone on its side, the last of four short ones would be out of sight in a single column.
    readonly property bool pairs: Theme.lies && offers.length > 3 && offers.every(offer => !offer.picture && offer.text.length <= 10)

    columns: pairs ? 2 : 1
    columnSpacing: Theme.tight; rowSpacing: Theme.tight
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
