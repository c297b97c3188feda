// Heads, figures, ledgers, tables and teams.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap
    spacing: Theme.room

    GalleryGroup {
        text: "Buttons with a second line and a theme. Buy is celebrated"
        RowLayout { spacing: Theme.near; QuietButton { field: v.haggleBtn } PrimaryButton { field: v.buyBtn } }
        RowLayout { spacing: Theme.near; QuietButton { field: v.leaveBtn } PrimaryButton { field: v.soldOutBtn } }
    }
    GalleryGroup {
        text: "Listing and ListRow, each with an OverlayBG"
        Listing { picture: "🏰"; label: "Castle"; caption: "14 beds, none of them warm"; overlay: v.haunted; Stars { value: 3 } }
        ListRow { picture: "🚗"; label: "Roadster"; caption: "Antique"; end: "$92,000"; overlay: v.rare }
    }
    GalleryGroup {
        text: "Landmark, Figures, Tally"
        Landmark {
            place: "stage"; name: "Night Oven"; rank: "Expert Singer"; figureName: "Total plays"; figure: "48.3m"
            corner: IconButton { icon: "help-circle" }
            Figures {
                Figure { picture: "💿"; label: "Songs"; value: "23"; note: "+2" }
                Figure { picture: "🎤"; label: "Tours"; value: "0" }
                Figure { picture: "📜"; label: "Contract"; value: "3 years"; Tally { value: 3; to: 5 } }
            }
        }
    }
    GalleryGroup {
        text: "Shares, LedgerLine"
        Card {
            Shares { pieces: [{ label: "Houses", value: 231, shown: "$231,000" }, { label: "Balance", value: 58, shown: "$58,240" }] }
            LedgerLine { picture: "💼"; label: "Salary"; amount: "+$41,000"; share: 1 }
            LedgerLine { picture: "🍼"; label: "Children"; amount: "−$12,000"; share: 0.3 }
            LedgerLine { picture: "🎓"; label: "Tuition"; amount: "$0" }
            LedgerLine { label: "Every year"; amount: "+$29,000"; sum: true }
        }
    }
    GalleryGroup {
        text: "Standing, Crest, Jersey, Versus, Pitch"
        Standing { place: "1"; crown: "👑"; label: "Foundry Athletic"; end: "17W 1L"; emblem: Crest { name: "Foundry Athletic"; size: 32 } }
        Standing { place: "2"; you: true; label: "Harbor Owls"; caption: "Coast League"; end: "15W 3L"; emblem: Jersey { team: "Harbor Owls"; number: "9"; size: 40 } }
        Versus { label: "Synergy"; ours: 74; theirs: 61 }
        Pitch { value: 70 }
    }
    GalleryGroup {
        text: "Bracket of Pairings"
        Bracket {
            Pairing { above: ({ name: "Owls", wins: 3, you: true }); below: ({ name: "Pier End", wins: 1, out: true }) }
            Pairing { above: ({ name: "Viaduct", wins: 2 }); below: ({ name: "Foundry", wins: 2 }) }
        }
    }
    GalleryGroup {
        text: "Spotlight"
        Item {
            implicitHeight: 260
            clip: true
            Layout.fillWidth: true
            Picture { x: 48; y: 20; name: "trophy"; size: 32; color: Theme.achievement }
            Spotlight { anchors.fill: parent; spot: Qt.rect(40, 12, 48, 48); Title { text: "Feats" } Body { text: "What you pull off is kept here." } }
        }
    }
}
