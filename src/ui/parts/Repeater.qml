// Qt's Repeater, made safe in a layout. Until it is next drawn, a layout of Qt 6.4 reads the rows that have left it, and
// whatever resizes it meanwhile would crash on a deleted one. So it is brought up to date before they are deleted.
import QtQuick as Qt6

Qt6.Repeater { onItemRemoved: if (parent) Qt.callLater(parent.ensurePolished) }
