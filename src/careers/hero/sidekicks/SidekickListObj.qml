import Game

SelectableRow {
    readonly property var facts: v.facts.fields

    person: facts.avatar.value; label: facts.nameText.value
    caption: `${facts.powerText.value} · ${facts.typeText.value}<br>${facts.rankText.value}, Power ${facts.powerLevelText.value}, ${facts.genderText.value}<br>${facts.costText.value}`
    mostLines: 4
}
