// A target, and what it could answer with.
import QtQuick
import Game

NationRow {
    details: CountryFigures {}
}
