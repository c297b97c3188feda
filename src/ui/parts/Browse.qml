// One of two arrows that lead to and fro. At an end it only dims: it keeps its place, and the keyboard where it has it.
import Game

IconButton { reachable: enabled || Theme.isHeard || activeFocus }
