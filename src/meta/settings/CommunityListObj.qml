import Game

QuietButton { field: v.linkBtn }
