// What is left stands above the three shares.
import Game

ModalSheet {
    pictureSize: 120

    Fact { text: "Left to Give"; end: v.sliderE.value + " of " + v.sliderE.offers.to }
    Meter { field: v.sliderE; tone: Theme.soft }
    Slider { field: v.sliderA; label: v.aLabel.value }
    Slider { field: v.sliderB; label: v.bLabel.value }
    Slider { field: v.sliderC; label: v.cLabel.value }
    footer: PrimaryButton { field: v.confirmBtn }
}
