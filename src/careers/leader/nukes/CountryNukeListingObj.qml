// A target, and what it could answer with.
import QtQuick
import QtQuick.Layouts
import Game

NationRow {
    details: CountryFigures {}
}
