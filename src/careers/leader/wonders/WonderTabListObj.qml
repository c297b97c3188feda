// A wonder that stands.
import Game

Listing {
    picture: v.icon.value; label: v.nameText.value; caption: v.descText.value; tone: Theme.lamp
    Words { field: v.effectText; font.pixelSize: Theme.caption }
}
