// A drop-down under its caption.
import QtQuick
import Game

DropDown { field: v.dropdown; label: v.label.value }
