// A life event.
import Game

ModalSheet {
    behind: v.iconBkg.value
    pictureSize: 240

    Chip { field: v.allSeeingEyeIcon; icon: "eye" }
    footer: Each { field: v.modalBtns }
}
