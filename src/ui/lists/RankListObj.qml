// A place, a name, and what earned it.
import Game

Standing { place: v.rankText.value; label: v.nameText.value; end: v.value3.value; you: v.isPlayer.value; pressable: false }
