import Game

LedgerLine { label: v.statLabelText.value; field: v.statValueText }
