import Game

Standing {
    field: v.selectBtn
    place: v.rankText.value; crown: v.rankIcon.value; you: v.isPlayer.value
    emblem: CrestOf { of: v.crest; size: 36 }
    label: v.teamNameText.value; caption: v.countryNameText.value
    end: v.recordText.value; endNote: v.winRateText.value
}
