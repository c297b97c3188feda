// The name of what one is looking at: one a screen, sheet or card.
import QtQuick
import Game

Words {
    font { family: Theme.titleFont; pixelSize: Theme.title; weight: Font.Bold }
    lineHeight: 0.95
    Accessible.role: Accessible.Heading
}
