// Every colour, size and time of the look. A number or a colour written anywhere else is a part that is missing.
// The colours themselves are in ui/Palette.h, where the rules find them too.
pragma Singleton
import QtQuick
import Game.Paints
import Game.Readers

QtObject {
    // Dusk outside, from far to near.
    readonly property color ground: Paints.of("ground")
    readonly property color wall: Paints.of("wall")      // cards, sheets, bars
    readonly property color raised: Paints.of("raised")    // what can be pressed
    readonly property color line: Paints.of("line")
    readonly property color rim: tint(soft, 0.55)          // around what is filled in or chosen: 3:1 on every ground

    // Words.
    readonly property color text: Paints.of("text")
    readonly property color soft: Paints.of("soft")      // second to read, and everything locked
    readonly property color onLight: Paints.of("onLight")   // on lamps and accents

    // Light: who is alive, and what to do next.
    readonly property color lamp: Paints.of("lamp")
    readonly property color lampHigh: Paints.of("lampHigh")
    readonly property color lampLow: Paints.of("lampLow")
    readonly property color sill: Paints.of("sill")

    // Better and worse: nothing else is green or red, and no change stands without its sign.
    readonly property color gain: Paints.of("gain")
    readonly property color loss: Paints.of("loss")

    // Where you are: one accent an area, all equally bright.
    readonly property color diary: Paints.of("diary")
    readonly property color social: Paints.of("social")
    readonly property color education: Paints.of("education")
    readonly property color career: Paints.of("career")
    readonly property color assets: Paints.of("assets")
    readonly property color misc: Paints.of("misc")
    readonly property color skills: Paints.of("skills")
    readonly property color hobby: Paints.of("hobby")
    readonly property color fame: Paints.of("fame")
    readonly property color achievement: Paints.of("achievement")

    // Letters.
    readonly property string wordFont: "Inter"
    readonly property string titleFont: "Inter Display"
    readonly property string iconFont: "Material Design Icons"
    readonly property string emojiFont: "Noto Color Emoji"
    readonly property int display: 40    // an age, a sum: one a screen
    readonly property int title: 24
    readonly property int lead: 18       // a story, a button
    readonly property int body: 16
    readonly property int caption: 14
    readonly property int small: 13      // nothing is smaller

    // Room, in steps of 4.
    readonly property int tight: 4
    readonly property int near: 8
    readonly property int gap: 12
    readonly property int edge: 20       // from the border of a screen or sheet to what it holds
    readonly property int room: 28       // between two thoughts
    readonly property int touch: 48      // the least that a finger gets
    readonly property int widest: 560    // however wide the window is
    readonly property int leastUpright: 560      // a lower window has no room for the house above the page; engine/Window.cpp opens by that height, too
    property int head: 0                 // what the phone itself keeps at the top and at the bottom; the app sets both
    property int foot: 0

    property Item page: null             // that a key has just opened: a screen reader says what no key reaches there

    // A small phone. Ask this, never an item's own width: a layout misses what changes while it is handing out widths.
    property bool narrow: false          // the app sets it
    property bool showsKeys: false       // from a key until the next touch: choices show their numbers
    property bool low: false             // the same for its height: the frame around the areas then takes less
    property bool lies: false            // a phone on its side, or a window like it: the house stands beside the page, and dialogs are two columns, each as narrow as a narrow phone
    property bool isUnread: false        // the dialog in front has only just come there: the app sets it, too
    readonly property bool isHeard: Readers.listen      // a screen reader runs
    property string outcome: ""          // what a key has just changed: a screen reader says it. It is forgotten when the keyboard moves on
    signal pressing()                    // a control is about to be pressed
    signal announced(Item by)            // an Announcement has appeared

    // Corners: the larger, the rounder.
    readonly property int corner: 16
    readonly property int cornerSheet: 28

    // Milliseconds.
    property bool moves: true            // the player may switch all motion off; the app sets it
    readonly property int quick: moves ? 150 : 0
    readonly property int calm: moves ? 220 : 0
    readonly property int slow: moves ? 600 : 0      // only for what is watched, and holds nothing up
    readonly property int glance: 2000               // how long a change stays in sight
    readonly property int doubleTap: 350

    // The accent of the area that an item stands in: the nearest one set around it.
    function accentOf(item) {
        for (let around = item.parent; around; around = around.parent)
            if (around.accent !== undefined) return around.accent
        return lamp
    }

    // The colour of what an item lies on: the nearest `surface` around it.
    function surfaceOf(item) {
        for (let around = item.parent; around; around = around.parent)
            if (around.surface !== undefined) return around.surface
        return ground
    }

    // The colour of a plate that sets itself apart from what it lies on.
    function plateOn(item) { return Qt.colorEqual(surfaceOf(item), ground) ? wall : ground }

    // How good a value from 0 to 100 is.
    function worth(value) { return value < 30 ? loss : value < 60 ? lamp : gain }

    // A little of a colour on a surface.
    function tint(color, amount) { return Qt.rgba(color.r, color.g, color.b, amount) }
}
