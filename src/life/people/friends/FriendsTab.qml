// All friends, or the chair that waits for one.
import Game

RowsOrNote { field: v.friendsListAdapter; picture: "🪑"; note: v.noFriendsText.value }
