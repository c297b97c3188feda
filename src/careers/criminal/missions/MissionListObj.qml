import QtQuick.Layouts
import Game

Listing {
    field: v.selectBtn; picture: v.icon.value; caption: v.descText.value
    foot: Look { field: v.terms; Layout.fillWidth: true }
}
