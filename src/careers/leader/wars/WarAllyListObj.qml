// An ally who could be asked.
import Game

SelectableRow { picture: v.icon.value; label: v.nameText.value; caption: v.chanceText.value; end: v.powerText.value }
