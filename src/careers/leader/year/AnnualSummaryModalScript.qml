// The nation's year in six figures.
import Game

ModalSheet {
    accent: Theme.career; pictureSize: 120; closable: false; closeBtn: null

    Fact { icon: "🏦"; text: "Treasury Income"; end: v.treasuryText.value }
    Fact { icon: "🧾"; text: "Upkeep"; end: v.militaryUpkeepText.value }
    Fact { icon: "🪖"; text: "Military"; end: v.militaryText.value }
    Fact { icon: "📦"; text: "Goods"; end: v.goodsText.value }
    Fact { icon: "🙂"; text: "Happiness"; end: v.happinessText.value }
    Fact { icon: "👥"; text: "Population"; end: v.populationText.value }
    footer: PrimaryButton { field: v.closeBtn }
}
