import Game

SelectableRow { picture: v.icon.value; label: v.nameText.value; caption: v.descText.value }
