// A concert that was played, and its score.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.perfNameText.value
    tail: Chip { field: v.finalScoreText; icon: "star" }

    FlagLine { flag: v.countryFlagIcon; text: v.venueNameText.value }
    details: ColumnLayout {
        spacing: Theme.gap
        Figures {
            Figure { label: "Attendees"; field: v.attendeesText }
            Figure { label: "Earnings"; field: v.earningsText }
            Figure { label: "Ticket Price"; field: v.ticketPriceText }
            Figure { label: "Focus Used"; field: v.focusUsedText }
        }
        Figures {
            Figure { label: "Attendance"; Meter { field: v.attendeesSlider } }
            Figure { label: "Music"; Meter { field: v.musicalSlider } }
        }
        Look { field: v.setListTextAreaWithBanner }
        Look { field: v.guestListWithBanner }
    }
}
