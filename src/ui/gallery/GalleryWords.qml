// Texts, pictures and meters.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    spacing: Theme.room

    GalleryGroup {
        text: "Value, Title, Body, Caption, Change"
        RowLayout { spacing: Theme.gap; Value { text: "34"; big: true } Value { text: "$8,240" } Change { value: 1200 } Change { value: -4 } }
        Title { text: "The neighbor's parrot" }
        Body { text: "It has also learned what you say."; story: true }
        Body { text: "Dad sold his tram and cried about the bell." }
        Caption { text: "Retired tram driver, 61" }
    }
    GalleryGroup {
        text: "LitWindow, IconTile, Picture"
        RowLayout {
            spacing: Theme.corner
            LitWindow { picture: "👩🏾"; size: 72 }
            LitWindow { picture: "👨🏽‍🦲"; size: 56 }
            LitWindow { picture: "👴🏿"; size: 48 }
            LitWindow { picture: "👵🏿"; alive: false; size: 48 }
        }
        RowLayout {
            spacing: Theme.corner
            LitWindow { picture: "👍"; size: 48 }
            IconTile { picture: "🏡" }
            IconTile { picture: "🎶" }
            IconTile { picture: "briefcase"; accent: Theme.career }
        }
    }
    GalleryGroup {
        text: "Meter, StatMeter, Hearts"
        RowLayout {
            spacing: Theme.edge
            StatMeter { icon: "heart-pulse"; label: "Health"; value: 82; compact: true }
            StatMeter { icon: "emoticon-happy"; label: "Happiness"; value: 45; compact: true }
            StatMeter { icon: "face"; label: "Appearance"; value: 18; compact: true }
        }
        RowLayout {
            spacing: Theme.edge
            StatMeter { icon: "lightbulb"; label: "Intelligence"; value: 66; gain: 8 }
            StatMeter { icon: "comment-text"; label: "Charisma"; value: 40; gain: -9 }
        }
        RowLayout {
            spacing: Theme.edge
            StatMeter { icon: "scale-balance"; label: "Karma"; value: -18; from: -50; to: 50; centred: true }
            StatMeter { icon: "weather-night"; label: "Sanity"; known: false }
        }
        Hearts { value: 76; size: 24 }
        Hearts { value: 34; size: 12 }
    }
    GalleryGroup {
        text: "Chip, Badge"
        RowLayout {
            spacing: Theme.near
            Chip { text: "Mother"; accent: Theme.social }
            Chip { text: "Haunted"; icon: "weather-night" }
            Chip { text: "Homeless"; accent: Theme.loss }
        }
        RowLayout {
            spacing: Theme.near
            Badge { text: "2" }
            Badge { text: "14" }
            Badge {}
        }
    }
    GalleryGroup {
        text: "Waiting, Note"
        RowLayout {
            Waiting { text: "Searching the attic"; lit: 2 }
            Note { picture: "🪑"; text: "No friends yet.<br>The chair is ready." }
        }
    }
}
