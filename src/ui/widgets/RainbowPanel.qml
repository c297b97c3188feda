// Faint enough that everything beneath can still be read.
import QtQuick
import Game

Rectangle {
    implicitHeight: 900
    opacity: 0.22
    gradient: Gradient {
        GradientStop { position: 0; color: Theme.loss }
        GradientStop { position: 0.25; color: Theme.lamp }
        GradientStop { position: 0.5; color: Theme.gain }
        GradientStop { position: 0.75; color: Theme.education }
        GradientStop { position: 1; color: Theme.assets }
    }
}
