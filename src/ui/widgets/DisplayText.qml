// One fact.
import QtQuick
import Game

Fact { icon: v.icon.value; text: v.labelText.value; end: v.valueText.value }
