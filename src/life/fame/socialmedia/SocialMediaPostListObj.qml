// A post, and what came of it.
import QtQuick
import QtQuick.Layouts
import Game

Listing {
    id: me
    picture: v.icon.value; tone: v.icon.color || Theme.line
    label: v.usernameText.value

    Picture { parent: me; field: v.avatar; x: me.size - Theme.tight; y: x; edgeOn: "dark" }
    Body { field: v.descText; lineHeight: 22 }
    Caption { field: v.tagsText }
    foot: RowLayout {
        spacing: 6
        Picture { name: "thumb-up"; size: 16 }
        Caption { field: v.likesText; wrapMode: Text.NoWrap; Layout.fillWidth: false; Accessible.name: v.likesText.plain + " likes" }
        Picture { name: "thumb-down"; size: 16; Layout.leftMargin: Theme.tight }
        Caption { field: v.dislikesText; wrapMode: Text.NoWrap; Accessible.name: v.dislikesText.plain + " dislikes" }
        Picture { name: "account-multiple"; size: 16 }
        Caption { field: v.followerChangeText; wrapMode: Text.NoWrap; font.weight: Font.Bold; Layout.fillWidth: false; Accessible.name: v.followerChangeText.plain + " followers" }
    }
}
