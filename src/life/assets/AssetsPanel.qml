import Game

TabbedPanel {
    LateLook { field: v.financesPage }
    LateLook { field: v.vehiclesPage }
}
