// The small pictures side by side, in as many lines as they need. A screen reader gets them in one breath.
import QtQuick
import Game

FlowingRows { field: v.objList; Accessible.role: Accessible.StaticText }
