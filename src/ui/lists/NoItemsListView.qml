// A dark window and a word where the rows would be.
import QtQuick
import Game

Note { picture: v.icon.value || "🪴"; text: v.labelText.value }
