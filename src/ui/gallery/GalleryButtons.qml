// Everything that is pressed, and the colours.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    spacing: Theme.room

    GalleryGroup {
        text: "PrimaryButton: ready, pressed, priced, locked"
        PrimaryButton { label: "Go on" }
        RowLayout { spacing: Theme.near; PrimaryButton { label: "Go on"; pressed: true } PrimaryButton { label: "Buy"; note: "$450" } }
        PrimaryButton { label: "Propose"; enabled: false; need: "8 hearts" }
    }
    GalleryGroup {
        text: "QuietButton: ready, pressed, dangerous, locked"
        RowLayout { spacing: Theme.near; QuietButton { label: "Post it"; icon: "cellphone" } QuietButton { label: "Post it"; pressed: true } }
        RowLayout { spacing: Theme.near; QuietButton { label: "Divorce"; danger: true } QuietButton { label: "Drive"; enabled: false; need: "Age 18" } }
    }
    GalleryGroup {
        text: "ChoiceButton: ready, pressed, locked"
        ChoiceButton { label: "apologize to your mother" }
        ChoiceButton { label: "teach it kinder words"; pressed: true }
        ChoiceButton { label: "buy the parrot"; enabled: false; need: "You are $200 short" }
    }
    GalleryGroup {
        text: "ActionTile: ready, picked, pressed, locked"
        RowLayout {
            spacing: Theme.near
            ActionTile { icon: "coffee"; label: "Spend time"; energy: 5 }
            ActionTile { icon: "account"; label: "Anybody"; picked: true; Layout.fillHeight: true }
            ActionTile { icon: "gift"; label: "Gift"; energy: 10; pressed: true; Layout.fillHeight: true }
            ActionTile { icon: "content-cut"; label: "Cut ties"; enabled: false; need: "Age 23"; Layout.fillHeight: true }
        }
    }
    GalleryGroup {
        text: "IconButton: plain, filled, pressed, busy, locked"
        RowLayout {
            spacing: Theme.near
            IconButton { icon: "settings" } IconButton { icon: "arrow-down"; filled: true } IconButton { icon: "close"; pressed: true } IconButton { icon: "cloud-sync"; label: "Cloud"; filled: true; busy: true } IconButton { icon: "dice-5"; enabled: false }
        }
    }
    GalleryGroup {
        text: "Swiper"
        Item {
            implicitHeight: card.implicitHeight
            Layout.fillWidth: true
            Card { id: card; width: parent.width; padding: Theme.room; Body { id: way; text: "Swipe left or right"; horizontalAlignment: Text.AlignHCenter } }
            Swiper { onSwipeLeft: way.text = "To the left"; onSwipeRight: way.text = "To the right" }
        }
    }
    GalleryGroup {
        text: "Theme: ground, wall, raised, line; text, soft, lamp, gain, loss; the areas' accents"
        Repeater {
            model: [[Theme.ground, Theme.wall, Theme.raised, Theme.line], [Theme.text, Theme.soft, Theme.lamp, Theme.gain, Theme.loss],
                [Theme.diary, Theme.social, Theme.education, Theme.career, Theme.assets, Theme.misc, Theme.skills, Theme.hobby, Theme.fame, Theme.achievement]]
            RowLayout {
                spacing: Theme.tight
                Repeater { model: modelData; Rectangle { implicitHeight: 40; radius: 8; color: modelData; border { width: 1; color: Theme.line } Layout.fillWidth: true } }
            }
        }
    }
}
