import QtQuick
import Game

Chip {
    readonly property bool rises: v.isTrending.value

    field: v.topicText; accent: Theme.text
    icon: rises ? "arrow-up" : "arrow-down"; iconColor: rises ? Theme.gain : Theme.loss
}
