// A career under contract.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.near

    Landmark {
        place: "stadium"; name: v.nameText.value; rank: v.proSportsTag.value
        figureName: "Season Rank"; figure: v.rankingsText.value
        emblem: [
            Look { field: v.jerseyObj; width: 48; height: 48 },
            Picture { field: v.sportIcon; size: 44 }
        ]
        PrimaryButton { field: v.findTeamBtn }
        PrimaryButton { field: v.matchesBtn }
        QuietButton { field: v.bmNotifBadge; icon: "🏆" }
        Caption { field: v.noContractText }
        Look { field: v.proSportContractComponent; Layout.fillWidth: true }
    }
    Card { visible: v.playerCoachCard.active; padding: 0; Look { field: v.playerCoachCard; Layout.fillWidth: true } }
    RowLayout {
        spacing: Theme.near
        ActionTile { field: v.statsBtn; icon: "📊"; Layout.fillHeight: true }
        ActionTile { field: v.skillsBtn; icon: "👟"; Layout.fillHeight: true }
        ActionTile { field: v.awardsIconBtn; icon: "🏆"; Layout.fillHeight: true }
    }
    QuietButton { field: v.actionBtn; icon: "view-grid" }
}
