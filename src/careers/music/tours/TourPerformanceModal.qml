// A stop: more focus and cheaper tickets please the crowd.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: false
    badge: v.flagIcon.value

    Look { field: v.focusToUseSlider }
    Look { field: v.ticketPriceSlider }
    Card {
        Figures {
            Figure { label: "Expected Score"; field: v.expectedScoreText }
            Figure { label: "Ticket Sales"; field: v.expectedEarningsText }
        }
    }
    footer: ConfirmRow {}
}
