// What the current government does.
import Game

ModalSheet {
    accent: Theme.career; story: false; pictureSize: 120
    Each { field: v.buffs }
}
