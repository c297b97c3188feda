import Game

Card { color: Theme.ground; spacing: Theme.near; Look { field: v.team1Obj } Look { field: v.team2Obj } }
