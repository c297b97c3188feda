// An opening with its pay and what it asks for. The employer folds open.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.jobTitleText.value
    caption: `<b><font color='${Theme.text}'>${v.salaryText.value}</font></b> · ${v.specTypeText.value}`

    Each { field: v.requirements }
    details: ColumnLayout {
        spacing: Theme.gap
        Fact { icon: "city"; text: "Company"; end: v.companyText.value }
        Fact { icon: "account"; text: "CEO"; end: v.ceoText.value }
        Fact { icon: "account-multiple"; text: "Size"; end: v.companySizeText.value }
    }
}
