import QtQuick
import Game

JerseyOf { shirt: v }
