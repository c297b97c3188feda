import Game

TabbedPanel {
    LateLook { field: v.studiesPage }
    LateLook { field: v.classesPage }
}
