// A TeamCrest in any size.
import QtQuick
import Game

Crest {
    property ScreenField of: null
    property var team: of ? of.fields : null

    visible: !of || of.active
    name: team ? team.teamName.value : ""
    color: team && team.teamName.color || Theme.line
    emblem: team ? team.emblem.value : ""
}
