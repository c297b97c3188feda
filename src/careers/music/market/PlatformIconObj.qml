// A platform by its picture alone.
import QtQuick
import Game

Picture { field: v.icon; says: v.nameText.value; edgeOn: "dark" }
