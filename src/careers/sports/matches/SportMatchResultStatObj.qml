import Game

Versus {
    label: v.statLabelText.value
    ours: v.slider.active ? v.slider.value : 0; theirs: v.slider.active ? 100 - v.slider.value : 0
    oursShown: v.team1StatText.value; theirsShown: v.team2StatText.value
}
