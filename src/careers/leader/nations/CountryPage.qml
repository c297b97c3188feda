// The first screenful says how things stand, and each card beneath holds one matter.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0

    component Deed: QuietButton { implicitHeight: Theme.low ? Theme.touch : 56 }

    Page {
        padding: Theme.gap; spacing: Theme.near
        Layout.fillHeight: true

        ListRow {
            visible: v.unrestObj.active
            pressable: false; raised: true; least: 60
            picture: Theme.narrow ? "" : "✊"; label: "Civil Unrest"
            caption: `${v.unrestObj.value}. It is at ${v.happinessText.value}.`; mostLines: 3
            tail: Chip { field: v.kickedInYearsText; icon: "timer-sand"; accent: Theme.loss }
        }
        ListRow { field: v.warStatusBtn; raised: true; least: 60; picture: "⚔️"; caption: "See how it stands"; tail: Picture { name: "chevron-right" } }
        Landmark {
            place: "parliament"; name: v.nameText.value; rank: v.rankText.value
            figureName: "Treasury"; figure: v.treasuryText.value
            corner: IconButton { field: v.leaderSettingsBtn; icon: "settings"; color: Theme.diary }
            Figures {
                rowSpacing: Theme.low ? Theme.tight : Theme.corner
                Figure { field: v.treasuryGainsText; picture: "💰"; label: "To the Treasury" }
                Figure { field: v.populationText; picture: "👥"; label: "Population" }
                Figure { field: v.tradeGoodsText; picture: "📦"; label: "Goods"; note: v.goodsYearGainText.plain }
                Figure {
                    picture: v.happinessMeterIcon.value; label: "Happiness"
                    value: `${v.happinessText.value} (${v.happinessYearGainText.plain})`
                    Meter { field: v.happinessMeter; centred: true; Accessible.ignored: true; Layout.topMargin: Theme.tight }
                }
            }
        }
        Card {
            SectionHeader { text: "Land" }
            Figures {
                Figure {
                    field: v.landText; picture: "🗺️"; label: v.sizeText.value
                    Meter { field: v.landExpBar; tone: Theme.career; label: "To the next size"; Layout.topMargin: Theme.tight }
                }
                Figure { field: v.maxPopulationText; picture: "🏘️"; label: "Max Population" }
            }
            QuietButton { field: v.expandLandBtn }
        }
        Card {
            SectionHeader { text: "Military" }
            Figures {
                Figure { field: v.unitsText; picture: "🪖"; label: "Units"; note: v.millitaryYearGainText.plain }
                Figure { field: v.availableMilitaryUnitsText; picture: "🏕️"; label: "Available" }
                Figure { field: v.militaryUpkeepText; picture: "🧾"; label: "Upkeep" }
                Figure {
                    field: v.nukeCountText; picture: "☢️"; label: "Nukes"; note: v.nukeProgressText.value
                    Meter { field: v.nukeProgressSlider; tone: Theme.career }
                }
            }
            RowLayout {
                spacing: Theme.near
                QuietButton { field: v.nukeBuildBtn }
                QuietButton { field: v.nukeLaunchBtn; danger: true }
            }
        }
        Card {
            SectionHeader { text: "Government" }
            RowLayout {
                spacing: Theme.gap
                IconTile { field: v.govStyleDispIcon }
                Value { field: v.govtStyleNameText; wrapMode: Text.NoWrap; Layout.fillWidth: true }
                IconButton { field: v.showBuffsBtn; icon: "information" }
            }
            QuietButton { field: v.changeGovtStyleBtn }
        }
    }
    RowLayout {
        spacing: Theme.near
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
        Deed { field: v.actionBtn; icon: "view-grid" }
        Deed { field: v.withdrawFromTreasuryBtn }
        Deed { field: v.autoWithdrawBtn }
    }
}
