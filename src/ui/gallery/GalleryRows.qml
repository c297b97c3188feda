// Rows, facts, tabs and inputs.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    spacing: Theme.room

    GalleryGroup {
        text: "SectionHeader, ListRow: person, picked, gone, thing, locked"
        Card {
            spacing: Theme.tight
            SectionHeader { text: "Friends"; count: "3"; action: "Find more" }
            ListRow { person: "👩🏻‍🦰"; label: "Siobhán Achterberg"; caption: "Friend since the lost shoe"; Hearts { value: 58; size: 12; Layout.topMargin: 4 } }
            ListRow { person: "👨🏽‍🦲"; label: "Your landlord"; caption: "Friend, technically"; picking: true; picked: true }
            ListRow { person: "👵🏿"; alive: false; label: "Grandma Efua"; caption: "Died at 91" }
            ListRow { picture: "🏚️"; label: "Apartment above a piano shop"; caption: "Quiet on Sundays"; end: "$310" }
            ListRow { picture: "briefcase"; label: "Airline pilot"; need: "Needs a driver's license, at least"; enabled: false }
        }
    }
    GalleryGroup {
        text: "Fact"
        Fact { icon: "school"; text: "Finished school at night" }
        Fact { icon: "cash"; text: "Savings"; end: "$8,240" }
    }
    GalleryGroup { text: "Tabs"; Card { padding: Theme.near; Tabs { labels: ["About", "Stats", "Skills"]; accent: Theme.social } } }
    GalleryGroup {
        text: "Input: typed, searching, wrong"
        RowLayout { spacing: Theme.gap; Input { text: "Marla" } Input { icon: "magnify"; hint: "Search" } }
        Input { error: "Everybody needs a name" }
    }
    GalleryGroup {
        text: "Toggle, Slider"
        Toggle { label: "Music"; caption: "A small band, very close by"; on: true }
        Toggle { label: "Vibration" }
        Toggle { label: "Cloud"; enabled: false; need: "Sign in first" }
        Slider { label: "Volume"; value: 62; shown: "62 %" }
    }
}
