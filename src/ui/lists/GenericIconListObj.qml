// A picture, a name and a line about it.
import QtQuick
import Game

SelectableRow { picture: v.icon.value; label: v.titleText.value; caption: v.descText.value }
