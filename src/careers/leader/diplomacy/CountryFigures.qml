// What another nation has. For the look of a CountryRow.
import Game

Figures {
    Figure { field: v.wealthText; label: "Treasury" }
    Figure { field: v.militaryText; label: "Military" }
    Figure { field: v.goodsText; label: "Goods" }
    Figure { field: v.populationText; label: "Population" }
    Figure { field: v.nukesText; label: "Nukes" }
    Figure { field: v.relationsText; label: "Relations" }
}
