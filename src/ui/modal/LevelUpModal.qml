// The old level and the new one.
import Game

ModalSheet {
    BeforeAfter { before: v.prevValueText; after: v.newValueText }
    footer: PrimaryButton { field: v.confirmBtn }
}
