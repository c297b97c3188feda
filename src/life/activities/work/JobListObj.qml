// An opening with its pay and what it asks for. The employer folds open.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.jobTitleText.value
    caption: `<b><font color='${Theme.text}'>${v.salaryText.value}</font></b> · ${v.specTypeText.value}`

    RowLayout {
        spacing: Theme.tight
        Accessible.role: Accessible.StaticText
        Accessible.name: v.meetsReq.value ? "Qualified" : "Not qualified"
        Picture { name: v.meetsReq.value ? "check" : "close"; size: 16; color: v.meetsReq.value ? Theme.gain : Theme.loss; Layout.alignment: Qt.AlignTop }
        Caption { field: v.specReqText }
    }
    details: ColumnLayout {
        spacing: Theme.gap
        Fact { icon: "city"; text: "Company"; end: v.companyText.value }
        Fact { icon: "account"; text: "CEO"; end: v.ceoText.value }
        Fact { icon: "account-multiple"; text: "Size"; end: v.companySizeText.value }
    }
}
