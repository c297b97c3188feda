// One thing that is missing, and the way to it.
import Game

ListRow {
    field: v.selectBtn
    picture: v.icon.value
    raised: true; least: 64; labelLines: 3
    tail: Picture { name: "chevron-right"; size: 20; color: Theme.soft }
}
