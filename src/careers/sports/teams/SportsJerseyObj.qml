import QtQuick
import Game

Jersey {
    team: v.teamName.value; color: v.teamName.color || Theme.line
    number: v.jerseyNumText.value; sleeves: v.hasSleeves.value
}
