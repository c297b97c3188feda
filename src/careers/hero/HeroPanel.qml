// A career with a rank, a world to watch and rivals.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Landmark {
        place: "rooftop"; name: v.heroNameObj.value; rank: `${v.heroPowerObj.value} · ${v.heroTypeObj.value}`
        figureName: `Power Level · ${v.heroRankText.value}`; figure: v.heroPowerLevelObj.value
        emblem: RankedFace { picture: v.heroAvatarObj.value; rank: v.heroRankObj.value }
        corner: IconButton { field: v.helpButton; icon: "help-circle"; color: Theme.diary }
        RowLayout {
            spacing: Theme.edge
            QuietButton { field: v.patrolBtn; icon: "shield" }
            Toggle { field: v.trainToggle; label: "Train"; Layout.fillWidth: false; Layout.preferredWidth: 116 }
        }
        Figures {
            Figure { picture: "🌍"; label: "Ranking"; field: v.heroWorldRankingObj }
            Figure { picture: "🛟"; label: "Saved"; field: v.peopleSavedObj }
            Figure { picture: "💥"; label: "Defeated"; field: v.villainsDefeatedObj }
        }
        Figures {
            Figure { picture: "💰"; label: "Salary"; field: v.heroSalaryObj }
            Figure { picture: v.activeSideKickTypeIcon.value; label: "Sidekick"; field: v.activeSideKickNameObj }
        }
    }
    Card {
        RowLayout {
            spacing: Theme.gap
            Picture { name: "🌍"; size: 44 }
            Figure { label: "Threat Level"; field: v.threatLevelObj }
            Figure { label: "Top Villain"; field: v.maxVillainRankObj; Layout.fillWidth: false; Layout.preferredWidth: 76 }
        }
        StatMeter { field: v.villainPresence; icon: "🦹"; label: "Villain Presence"; reversed: true }
    }
    Card {
        Look { field: v.sidekickPanel; Layout.fillWidth: true }
        SectionHeader { text: "Sidekicks"; visible: !v.sidekickPanel.active }
        Caption { text: "No sidekick yet. The other seat is free."; visible: !v.sidekickPanel.active }
        QuietButton { field: v.recruitBtn; icon: "plus" }
    }
    Card {
        padding: Theme.near; spacing: 0
        SectionHeader { text: "Top Heroes"; Layout.margins: Theme.near }
        Each { field: v.rankObjList }
    }
    QuietButton { field: v.actionBtn; icon: "view-grid" }
}
