// One boost or rule of the current government.
import Game

Fact { icon: v.icon.value; text: v.labelText.value; end: v.valueText.value }
