import QtQuick
import Game

SelectableTile { picture: v.icon.value; label: ""; Accessible.name: v.selectBtn.value }
