// The body, and under it what it has learned.
import Game

TabbedPanel {
    LateLook { field: v.traitsPage }
    LateLook { field: v.skillDataBtnContainer }
}
