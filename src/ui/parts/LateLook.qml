// A Late page that is a screen of its own.
import Game

Late {
    id: me
    required property ScreenField field

    wanted: field.active
    Look { field: me.field }
}
