// One fact. Without a label, its value stands where that would.
import QtQuick
import Game

Fact { icon: v.icon.value; text: v.labelText.value || v.valueText.value; end: v.labelText.value ? v.valueText.value : "" }
