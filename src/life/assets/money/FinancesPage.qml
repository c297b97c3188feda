// What one has, and where it goes.
import QtQuick
import Game

Page {
    padding: Theme.gap

    Landmark {
        place: "bank"; name: "Finances"; rank: `Net income <b>${v.netIncomeText.value}</b>`
        figureName: "Net Worth"; figure: v.netWorthText.value
        Shares {
            readonly property var texts: v.holdingTexts.value.split(/\n|<br\/?>/)
            readonly property var values: v.holdingValues.plain.split("\n")
            pieces: v.holdingNames.plain.split("\n").map((name, i) => ({ label: name, value: Number(values[i]) || 0, shown: texts[i] }))
        }
        Fact { visible: v.debtWarning.active; icon: "💸"; text: v.debtWarning.value }
    }
    Card {
        padding: Theme.near; spacing: 2
        Each { field: v.incomeList }
        Each { field: v.expenseList }
        LedgerLine { sum: true; label: "Expenses"; field: v.expensesText }
    }
}
