// An outing and its price.
import QtQuick
import Game

SelectableRow { picture: v.icon.value; label: v.activityNameText.value; caption: v.sauceText.value; labelLines: 3; mostLines: 3; end: v.costText.value }
