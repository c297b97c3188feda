// A slot and what it pays, and beneath it who holds it.
import QtQuick
import QtQuick.Layouts
import Game

SponsorPlate {
    label: v.slotNameText.value

    RowLayout {
        spacing: Theme.near
        Picture { field: v.icon; edgeOn: "dark" }
        Words { field: v.slotNameText; font.weight: Font.Bold }
        Words { field: v.annualPaymentText; font.weight: Font.DemiBold; Layout.fillWidth: false }
        Caption { field: v.emptyText; Layout.fillWidth: false }
        Picture { field: v.removeIcon; size: 20 }
    }
    Look { field: v.sponsorDetailsComponent }
}
