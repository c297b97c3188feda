import Game

SelectableRow {
    picture: v.icon.value; label: v.nameText.value; mostLines: 4
    caption: `${v.subscribersText.value}<br>${v.channelTypeText.value} · ${v.videosText.value}<br>You pay ${v.budgetText.value}`
}
