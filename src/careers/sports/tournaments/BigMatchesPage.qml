import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Note { visible: !v.bigMatchesList.value; picture: "🏆"; text: "No Tournaments. They come with a professional team."; Layout.topMargin: Theme.room }
    Each { field: v.bigMatchesList }
    QuietButton { field: v.viewTeamMatchesBtn }
}
