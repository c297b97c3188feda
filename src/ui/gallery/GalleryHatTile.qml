// A cell as any area would write it.
import QtQuick
import Game

SelectableTile { picture: v.picture.value }
