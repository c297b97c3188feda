// On the pavement: who is listening, what is in the case, and what to play next.
import QtQuick
import Game

ModalSheet {
    id: me
    picture: Theme.low ? "" : v.icon.value
    Figures {
        Figure { label: "Crowd"; field: v.crowdSizeText; Meter { field: v.crowdSizeSlider; tone: me.accent } }
        Figure { label: "Focus"; field: v.focusText; Meter { field: v.focusSlider; tone: Theme.career } }
    }
    Figures {
        Figure { label: "Earnings"; field: v.totalEarningsText }
        Figure { label: "Songs"; field: v.totalSongsPlayed }
        Figure { label: "Focus Used"; field: v.totalFocusUsedText }
    }
    ListRow { field: v.selectSongBtn; raised: true; picture: "plus"; least: 64; tail: Picture { name: "chevron-right"; size: 20; visible: v.selectSongBtn.enabled } }
    Look { field: v.songSelectedDataObj }
    footer: AnswerRow {
        QuietButton { field: v.stopBuskBtn }
        PrimaryButton { field: v.performSongBtn }
    }
}
