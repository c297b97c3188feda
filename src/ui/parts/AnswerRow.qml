// The buttons that end a dialog, side by side. Where they stand beside the words, each has a line of its own.
import QtQuick.Layouts
import Game

GridLayout {
    flow: Theme.lies ? GridLayout.TopToBottom : GridLayout.LeftToRight
    columnSpacing: Theme.near; rowSpacing: Theme.near
}
