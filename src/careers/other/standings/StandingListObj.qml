import Game

Standing { place: v.placeText.value; label: v.nameText.value; end: v.figureText.value; you: v.isPlayer.value; pressable: false }
