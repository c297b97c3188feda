import Game

TabbedPanel {
    LateLook { field: v.financesPage }
    LateLook { field: v.residencePage }
    LateLook { field: v.housesPage }
    LateLook { field: v.vehiclesPage }
}
