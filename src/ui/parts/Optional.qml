// What is made, and takes room, only while it is `active`. For what most rows of a list do without.
import QtQuick

Loader { visible: active }
