// A stop: more focus and cheaper tickets please the crowd.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: false
    badge: v.flagIcon.value

    Look { field: v.focusToUseSlider }
    Look { field: v.ticketPriceSlider }
    footer: ColumnLayout {
        spacing: Theme.near
        Figures {
            Figure { label: "Expected Score"; field: v.expectedScoreText }
            Figure { label: "Ticket Sales"; field: v.expectedEarningsText }
        }
        ConfirmRow { Layout.topMargin: Theme.near }
    }
}
