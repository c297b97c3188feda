// News on a tab or button.
import QtQuick
import Game

Badge { text: v.badgeText.active ? v.badgeText.value : ""; color: v.badgeText.color || Theme.lamp }
