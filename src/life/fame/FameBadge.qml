import QtQuick
import Game

Chip { field: v.fameLevel; icon: "star"; accent: Theme.fame; Accessible.name: "Fame level " + text }
