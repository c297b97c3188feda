// The night in figures: the score, its three parts, and song by song.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    component Advice: Caption { color: Theme.lamp }

    Body { field: v.perfActionResultText }
    Card {
        color: Theme.ground
        Figures {
            Figure { label: "Score"; field: v.totalScoreText; note: v.perfActionBonusText.active ? v.perfActionBonusText.plain : "" }
            Figure { label: "Attendees"; field: v.attendeesText }
            Figure { label: "Earnings"; field: v.earningsText }
        }
        Meter { field: v.totalScoreSlider; Accessible.ignored: true }
    }
    RowLayout {
        spacing: Theme.gap
        component Part: Figure {
            property alias score: meter.field
            Meter { id: meter }
        }
        Part { label: "Attendance"; score: v.attendeesSlider }
        Part { label: "Music"; score: v.musicalSlider }
        Part { label: "Set List"; score: v.setListScoreSlider }
    }
    Advice { field: v.venueScorePromptText }
    Advice { field: v.ticketScorePromptText }
    Advice { field: v.setListQualityPromptText }
    Caption { field: v.setListProficiencyText }
    footer: PrimaryButton { field: v.confirmBtn }
}
