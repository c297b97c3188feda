// The look that every BaseModal starts from: its picture, title, story and cross. Add what else it shows, and a footer.
import QtQuick
import QtQuick.Layouts
import Game

Sheet {
    id: me
    property bool story: true            // whether the text is told, or only explains

    accent: v.bkg.color || Theme.lamp
    picture: v.icon.active ? v.icon.value : ""
    alive: !picture.endsWith("/dead.svg")  // who dies leaves a candle
    celebrates: v.celebration.active
    closeBtn: v.closeBtn

    Title {
        field: v.titleText
        visible: text && field.active
        // Good and bad news show before they are read.
        color: field.color || (Qt.colorEqual(me.accent, Theme.gain) || Qt.colorEqual(me.accent, Theme.loss) ? me.accent : Theme.text)
        Layout.rightMargin: me.hasCross ? Theme.touch - Theme.near : 0
    }
    Body {
        field: v.descText
        story: me.story
        visible: text && field.active
        Layout.rightMargin: me.hasCross && !v.titleText.value ? Theme.touch - Theme.near : 0
    }
}
