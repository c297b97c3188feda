import QtQuick
import Game

ModalSheet {
    Card { color: Theme.ground; Look { field: v.team1Obj } Look { field: v.team2Obj } }
    Each { field: v.matchStatsAdapter }
    footer: [Look { field: v.socialMediaPostBtn }, PrimaryButton { field: v.confirmBtn }]
}
