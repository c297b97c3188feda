// A career that owns things: the company, its products, and the owner's dividends and rivals.
import QtQuick
import QtQuick.Layouts
import Game

TabbedPanel {
    id: me
    readonly property bool owns: v.companyName.active

    header: DropDown { field: v.companyDropdown; visible: field.active && v.tabButtons.value !== 2; property string says: "Company" }

    Page {
        visible: v.tabButtons.value === 0 && me.owns
        anchors.fill: parent; padding: Theme.gap; spacing: Theme.near
        Landmark {
            place: "tower"; name: v.companyName.value; rank: v.companySize.value
            figureName: "Company Funds"; figure: v.companyValue.value
            emblem: IconTile { picture: v.companyIcon.value; color: Theme.tint(Theme.ground, 0.5) }
            corner: IconButton { field: v.helpButton; icon: "help-circle"; color: Theme.diary }
            Chip { field: v.bankruptText; visible: field.active; accent: Theme.loss }
            Figures {
                Figure { picture: "🧾"; label: "Upkeep"; field: v.upkeepText }
                RowLayout {
                    spacing: Theme.tight
                    Layout.preferredWidth: 100
                    Figure { picture: "👥"; label: Theme.narrow ? "Staff" : "Employees"; field: v.employeeText }
                    IconButton { field: v.downsizeBtn; icon: "minus"; filled: true; implicitWidth: 40; implicitHeight: 40 }
                    IconButton { field: v.hireBtn; icon: "plus"; filled: true; color: accent; implicitWidth: 40; implicitHeight: 40 }
                }
            }
            Caption { field: v.staffHintText; visible: text && !Theme.lies }
        }
        RowLayout {
            spacing: Theme.near
            QuietButton { field: v.developProductBtn; icon: "lightbulb" }
            QuietButton { field: v.actionBtn; icon: "view-grid" }
        }
        Caption { field: v.staffHintText; visible: text && Theme.lies; Layout.leftMargin: Theme.near }
        Card { StatMeter { field: v.popularity; icon: "📣"; label: "Popularity" } }
        SectionHeader { text: "Latest Product"; Layout.leftMargin: Theme.near }
        Look { field: v.latestProductObj; Layout.fillWidth: true }
        Caption { text: "Nothing to sell yet. Develop a product, and it is ready in a year."; visible: !v.latestProductObj.active; Layout.leftMargin: Theme.near }
    }
    Late {
        wanted: v.tabButtons.value === 1 && me.owns
        anchors.topMargin: Theme.near
        ColumnLayout {
            spacing: Theme.near
            RowsOrNote { field: v.productList; spacing: Theme.near; picture: "📦"; note: "No products yet. The shelves are dusted."; Layout.preferredHeight: 0 }
            RowLayout {
                spacing: Theme.near
                Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
                Figure { label: "Company Funds"; field: v.companyValue; Layout.alignment: Qt.AlignVCenter; Layout.leftMargin: Theme.near }
                PrimaryButton { field: v.developProductBtn; icon: "lightbulb"; implicitHeight: Theme.touch; Layout.fillWidth: false }
            }
        }
    }
    Late {
        wanted: v.tabButtons.value !== 2 && !me.owns
        Page {
            padding: Theme.gap; spacing: Theme.near
            Note { picture: "🏢"; text: "A chief executive without a company. The chair is still good." }
            PrimaryButton { field: v.startCompanyBtn; icon: "plus" }
            QuietButton { field: v.helpButton; icon: "help-circle" }
            QuietButton { field: v.retireBtn; danger: true }
        }
    }
    Late {
        wanted: v.tabButtons.value === 2
        Page {
            padding: Theme.gap; spacing: Theme.near
            Card {
                SectionHeader { text: "Dividends" }
                Each { field: v.dividendListCont }
                Caption { text: "No company, no dividends."; visible: v.dividendListCont.value === 0 }
                QuietButton { field: v.collectAllDividendsBtn; icon: "cash" }
                QuietButton { field: v.autoCollectBtn; icon: "check" }
            }
            Card {
                padding: Theme.near; spacing: 0
                SectionHeader { text: "Forbis Ranking"; Layout.margins: Theme.near }
                Each { field: v.rankObjList }
            }
        }
    }
}
