// The profile heads its feed, and scrolls away with it.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    function counted(number, word) { return `${number} ${word}${number === "1" ? "" : "s"}` }

    accent: Theme.fame
    tall: true

    Rows {
        id: feed
        field: v.postListAdapter
        spacing: Theme.gap
        padding: Theme.gap
        Layout.topMargin: Theme.tight
        onCountChanged: Qt.callLater(showHeader)
        header: Column {
            id: head
            width: feed.width - 2 * feed.padding
            spacing: Theme.gap
            bottomPadding: Theme.gap
            // A header grows upwards, out of sight.
            onHeightChanged: Qt.callLater(feed.showHeader)

            Landmark {
                width: parent.width
                place: "studio"
                // A long name breaks between its words.
                name: v.usernameText.value.replace(/([a-z])([A-Z])/g, "$1\u200B$2")
                rank: counted(v.numPostsText.value, "post") + (Theme.narrow ? "<br>" : "  ·  ") + counted(v.numTotalLikesText.value, "like")
                figureName: "Followers"; figure: v.numFollowersText.value
                emblem: Look { field: v.profileAvatar }
            }
            // Hidden, it stands still.
            Item {
                width: parent.width; height: topics.implicitHeight
                Look { id: topics; field: v.topicsContainer; width: parent.width; visible: feed.contentY < head.y + head.height }
            }
            Look { field: v.t2FameBonusDisp; width: parent.width }
            Item { visible: !feed.count; width: 1; height: Theme.gap }
            Note {
                visible: !feed.count
                width: parent.width
                picture: "📱"; text: "No posts yet.<br>Topics with a green arrow do best."
                readonly property string says: "No posts yet. Trending topics do best."
            }
        }
    }
    footer: PrimaryButton { field: v.createPostButton; icon: "pencil" }
}
