// A picture, a name and a few lines about it.
import QtQuick
import Game

SelectableRow { picture: v.icon.value; label: v.titleText.value; caption: v.descText.value; mostLines: 6 }
