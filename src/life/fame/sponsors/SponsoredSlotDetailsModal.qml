// A contract that runs, and the two ways to change it.
import Game

ModalSheet {
    accent: Theme.fame
    pictureSize: 120

    Look { field: v.contractDetailsComponent }
    footer: [
        PrimaryButton { field: v.renegotiateBtn },
        QuietButton { field: v.breakContractBtn; danger: true }
    ]
}
