// What is known of somebody, laid out like the player's own card.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    component Known: StatMeter { known: field.enabled }

    GridLayout {
        columns: 2
        columnSpacing: Theme.room; rowSpacing: Theme.corner
        Layout.topMargin: Theme.tight
        Known { field: v.healthSlider; icon: "heart-pulse"; label: "Health" }
        Known { field: v.happinessSlider; icon: "emoticon-happy"; label: "Happiness" }
        Known { field: v.sanitySlider; icon: "weather-night"; label: "Sanity" }
        Known { field: v.appearanceSlider; icon: "face"; label: "Appearance" }
        Known { field: v.intelligenceSlider; icon: "lightbulb"; label: "Intelligence" }
        Known { field: v.charismaSlider; icon: "comment-text"; label: "Charisma" }
    }
    SectionHeader { text: "Body"; Layout.topMargin: Theme.gap }
    Look { field: v.heightWeightCard }
    Look { field: v.bodyConditionContainer }
}
