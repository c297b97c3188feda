import Game

Figure { label: v.labelText.value; field: v.valueText }
