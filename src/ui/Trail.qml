// Follows the keyboard through a scene or a dialog. Whoever has gone to a control there stays among its controls, whatever
// a press does. Who only presses Return, or goes on with the mouse, leaves no trail, and means the lit button.
import QtQuick
import Game
import "parts/keyboard.js" as Keyboard

QtObject {
    required property Item place         // `item` is what it shows
    property Item control: null          // that has the keyboard, or had it last
    property var around: null            // what is needed once that has gone. On the lit button nothing is

    function isTab(control) { return control.Accessible.role === Accessible.PageTab }
    // The outermost first, which stands last.
    function openTabs() { return Keyboard.controlsIn(place.item).filter(control => isTab(control) && control.open).reverse() }
    // Unlike the "Follow" that every row has.
    function isNamedAlone(control) {
        return Keyboard.controlsIn(place.item).every(other => other === control || other.Accessible.name !== control.Accessible.name)
    }
    function litButton() { return place.item.pressFor ? place.item.pressFor(Qt.Key_Return) : undefined }

    function follow(reached) {
        if (reached !== control) forget()
        control = reached
        control.isAwaited = true
        around = control === litButton() ? null : {
            name: isNamedAlone(control) ? control.Accessible.name : "",
            middle: Keyboard.middleOf(control),
            items: Keyboard.itemsAround(control),
            page: Keyboard.liesIn(control, place.item.page) ? place.item.page : place.item,
            tabs: openTabs().map(tab => tab.label)
        }
    }
    function forget() {
        if (control) control.isAwaited = false
        control = around = null
    }
    // What comes to the front again has the keyboard where it had it before. A dialog is heard by its title first, but a
    // scene doesn't get it even for a moment: there Return ages.
    function goBack() {
        const before = around
        if (!before || place.item.Accessible.role === Accessible.Dialog) place.item.forceActiveFocus()
        if (control && Keyboard.controlsIn(place.item).includes(control)) control.forceActiveFocus()
        around = before                  // The press there may have opened another page, which shows in a moment.
    }
    // After a press, once all is laid out. `reached` is null where the keyboard is lost.
    function goOn(reached) {
        if (!around || reached && !Keyboard.liesIn(reached, place.item)) return
        const tabs = openTabs(), opened = tabs.find((tab, i) => tab.label !== around.tabs[i])
        around.tabs = tabs.map(tab => tab.label)
        // On a page that it has opened one goes on as if its tab had been pressed.
        if (opened && (opened === reached || !reached || !isTab(reached))) {
            if (place.item.page && !Keyboard.liesIn(opened, place.item.page)) return place.item.enter(opened)
            if (opened === reached) return
            opened.forceActiveFocus()
            Theme.page = opened
        // In a list that the press has sorted anew it goes along with its row.
        } else if (reached === control && around.name && reached.Accessible.name !== around.name) {
            const moved = Keyboard.controlsIn(around.page).find(other => other.Accessible.name === around.name)
            if (moved) moved.forceActiveFocus()
        // What has taken the place of a control that has gone has the keyboard, or else the nearest.
        } else if (!reached || around.items.includes(reached)) {
            const lit = litButton(), others = Keyboard.controlsIn(around.page).filter(control => control.enabled && control !== lit)
            const next = Keyboard.nearest(others, around.middle) || tabs[0] || place.item
            next.forceActiveFocus()
        }
    }
}
