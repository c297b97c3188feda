// Pressing it begins its post.
import QtQuick
import Game

Listing {
    field: v.createPostBtn
    picture: v.icon.value; tone: v.icon.color || Theme.line
    label: v.titleText.value
    Accessible.name: `Post ${v.titleText.plain}: ${v.descText.plain}`
    tail: Picture { name: "pencil"; size: 20; color: Theme.fame }

    Caption { field: v.descText; color: Theme.text; maximumLineCount: 4; elide: Text.ElideRight }
    Caption { field: v.tagsText }
}
