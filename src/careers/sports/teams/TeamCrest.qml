import QtQuick
import Game

CrestOf { team: v }
