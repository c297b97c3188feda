// A present, its kind and its price.
import QtQuick
import Game

SelectableRow { picture: v.icon.value; label: v.giftNameText.value; caption: v.descriptionText.value; end: v.costText.value }
