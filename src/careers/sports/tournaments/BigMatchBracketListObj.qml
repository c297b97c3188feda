import QtQuick
import Game

Pairing {
    function sideOf(team) {
        const crest = team.crest.fields
        return { name: team.teamNameText.value, color: crest.teamName.color, emblem: crest.emblem.value,
                 wins: team.winsSlider.value, you: team.isPlayer.value, out: team.isEliminated.value }
    }

    above: sideOf(v.teamA.fields); below: sideOf(v.teamB.fields)
}
