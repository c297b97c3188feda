// A SportsJerseyObj in any size.
import QtQuick
import Game

Jersey {
    property ScreenField of: null
    property var shirt: of ? of.fields : null

    visible: !of || of.active
    team: shirt ? shirt.teamName.value : ""
    color: shirt && shirt.teamName.color || Theme.line
    number: shirt ? shirt.jerseyNumText.value : ""
    sleeves: !shirt || shirt.hasSleeves.value
}
