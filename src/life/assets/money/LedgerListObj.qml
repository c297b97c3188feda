import Game

LedgerLine { field: v.amountText; picture: v.icon.value; label: v.labelText.value; share: v.share.value }
