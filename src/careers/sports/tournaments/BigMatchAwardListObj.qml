import Game

SelectableRow {
    picture: v.icon.value; label: v.awardNameText.value; caption: v.teamNameText.value + " · " + v.ageText.value
    Caption { field: v.eventNameText; color: Theme.achievement }
}
