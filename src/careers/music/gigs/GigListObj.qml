// A gig: what it pays, and the songs that it asks for.
import QtQuick
import Game

SelectableRow {
    picture: v.icon.value
    label: v.perfNameText.value; caption: v.venueNameText.value
    end: v.earningsText.value

    Stars { field: v.starContainer; size: 12 }
    Caption { field: v.genreText }
}
