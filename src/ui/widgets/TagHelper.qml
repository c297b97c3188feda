// One chip.
import QtQuick
import Game

Chip { field: v.tagText; icon: v.icon.value; iconColor: v.icon.color || accent; iconRotation: v.iconRotation.value }
