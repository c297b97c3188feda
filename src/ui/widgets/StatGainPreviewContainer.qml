// The small pictures side by side, in as many lines as they need.
import Game

FlowingRows { field: v.objList }
