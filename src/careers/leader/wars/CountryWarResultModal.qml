// Victory or defeat, and its price.
import Game

ModalSheet {
    story: false; pictureSize: 120

    SectionHeader { text: v.bannerText.value }
    Figures {
        Figure { field: v.treasuryChangeText; picture: "🏦"; label: "Treasury" }
        Figure { field: v.landChangeText; picture: "🗺️"; label: "Land" }
        Figure { field: v.goodsChangeText; picture: "📦"; label: "Goods" }
        Figure { field: v.happinessChnageText; picture: "🙂"; label: "Happiness" }
    }
    footer: PrimaryButton { field: v.confirmBtn }
}
