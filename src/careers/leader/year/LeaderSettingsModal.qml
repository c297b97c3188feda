// A leader's settings.
import Game

ModalSheet {
    accent: Theme.career
    Toggle { field: v.showAnnualSummaryToggle; label: "Yearly Summary"; caption: "The diary keeps it either way" }
    Each { field: v.debugContainer }
    footer: QuietButton { field: v.cancelBtn }
}
