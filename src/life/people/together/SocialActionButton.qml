// A tile with its cost in social energy.
import QtQuick
import Game

ActionTile { field: v.button; icon: v.icon.value; energy: v.energyCost.value; affordable: v.energyCost.enabled; accent: v.icon.color || Theme.social }
