import Game

Page {
    padding: 0
    Each { field: v.traitsListAdapter }
}
