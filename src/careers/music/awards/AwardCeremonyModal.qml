// A night on stage: the category is named, the lights search, and the winner is revealed.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    readonly property bool waving: v.isWaving.value

    accent: Theme.achievement
    picture: v.icon.value; pictureSize: Theme.low ? 132 : 168
    celebrates: v.celebration.active
    spreads: true

    // The curtain hangs from the top of the screen down to the wall.
    Item {
        id: stage
        parent: me
        anchors.horizontalCenter: parent.horizontalCenter
        width: Math.min(me.width, Theme.widest); height: me.height - Math.min(me.most, me.wanted)
        clip: true

        Repeater {
            model: [-1, 1]
            Rectangle {
                required property int modelData
                property real sway: 0
                x: stage.width * (0.5 + 0.25 * modelData) - width / 2
                width: 64; height: stage.height * 1.1
                transformOrigin: Item.Top
                rotation: modelData * (12 + sway)
                antialiasing: true
                opacity: me.waving ? 0.22 : 0
                gradient: Gradient { GradientStop { position: 0; color: Theme.lampHigh } GradientStop { position: 1; color: "transparent" } }
                Behavior on opacity { NumberAnimation { duration: Theme.calm } }
                SequentialAnimation on sway {
                    running: me.waving && Theme.moves; loops: 6
                    NumberAnimation { to: -16; duration: Theme.slow; easing.type: Easing.InOutSine }
                    NumberAnimation { to: 12; duration: Theme.slow; easing.type: Easing.InOutSine }
                }
            }
        }
        Image { anchors.fill: parent; source: "../../../ui/parts/art/curtain.svg"; sourceSize: Qt.size(width, height) }
        Title {
            field: v.titleText; text: Theme.lies ? field.value.replace("<br>", " ") : field.value      // above the picture, not behind it
            y: parent.height * 0.17; width: parent.width
            color: Theme.diary; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.low ? Theme.lead : Theme.title
        }
    }
    Words { field: v.categoryText; color: me.accent; horizontalAlignment: Text.AlignHCenter; font { pixelSize: Theme.lead; weight: Font.DemiBold } }
    Title { field: v.winnerTitleText; color: me.celebrates ? Theme.lamp : Theme.text; horizontalAlignment: Text.AlignHCenter; Layout.topMargin: -Theme.tight }
    Body { field: v.winnerDescText; story: true; horizontalAlignment: Text.AlignHCenter; Layout.topMargin: -Theme.tight }
    footer: RowLayout {
        spacing: Theme.near
        QuietButton { field: v.skipBtn }
        PrimaryButton { field: v.nextBtn }
    }
}
