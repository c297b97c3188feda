import Game

Fact { text: v.levelText.value; end: v.yearsText.value }
