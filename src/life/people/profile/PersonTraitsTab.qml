import Game

Page {
    padding: Theme.gap
    Each { field: v.traitsListAdapter }
}
