import Game

LitWindow { field: v.face; size: 48 }
