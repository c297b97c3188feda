"""Notes, keys and chords. A pitch is a MIDI number: C4, middle C, is 60."""
import re
from typing import NamedTuple

LETTERS = {"C": 0, "D": 2, "E": 4, "F": 5, "G": 7, "A": 9, "B": 11}
MODES = {
    "major": (0, 2, 4, 5, 7, 9, 11),
    "mixolydian": (0, 2, 4, 5, 7, 9, 10),
    "dorian": (0, 2, 3, 5, 7, 9, 10),
    "minor": (0, 2, 3, 5, 7, 8, 10),
}
# Semitones above the root: the third, the fifth, then the seventh or sixth, then the ninth.
QUALITIES = {
    "": (4, 7), "m": (3, 7), "sus": (5, 7), "6": (4, 7, 9), "m6": (3, 7, 9), "7": (4, 7, 10), "m7": (3, 7, 10),
    "maj7": (4, 7, 11), "7sus": (5, 7, 10), "m7b5": (3, 6, 10), "dim7": (3, 6, 9),
    "9": (4, 7, 10, 14), "m9": (3, 7, 10, 14), "maj9": (4, 7, 11, 14),
}


def pitch_class(name):
    return (LETTERS[name[0]] + name.count("#") - name[1:].count("b")) % 12


def pitch_of(name):
    if not re.fullmatch(r"[A-G][#b]?\d", name):
        raise ValueError(f"{name} is no note")
    return 12 * (int(name[-1]) + 1) + LETTERS[name[0]] + name.count("#") - name[1:].count("b")


def name_of(pitch):
    return "C C# D Eb E F F# G Ab A Bb B".split()[pitch % 12] + str(pitch // 12 - 1)


def first_from(floor, pitch):
    """That note in the octave that begins at `floor`."""
    return floor + (pitch - floor) % 12


class Chord(NamedTuple):
    name: str
    root: int
    steps: tuple
    bass: int

    @staticmethod
    def parse(name):
        found = re.fullmatch(r"([A-G][#b]?)([^/]*)(?:/([A-G][#b]?))?", name)
        if not found or found[2] not in QUALITIES:
            raise ValueError(f"{name} is no chord")
        return Chord(name, pitch_class(found[1]), QUALITIES[found[2]], pitch_class(found[3] or found[1]))

    def tones(self):
        return {self.root, self.bass} | {(self.root + step) % 12 for step in self.steps}

    def degree(self, degree, floor):
        """1, 3, 5, 7, and an octave higher 8, 10, 12, 14, 15. A chord without a seventh gives its octave."""
        octaves, place = divmod(degree - 1, 7)
        steps = {0: 0, 2: self.steps[0], 4: self.steps[1], 6: (*self.steps, 12)[2]}
        if place not in steps:
            raise ValueError(f"a chord has no degree {degree}")
        return first_from(floor, self.root) + 12 * octaves + steps[place]

    def voicing(self, floor):
        """All within one octave, so that each voice moves little. From four notes on, the root is left to the bass."""
        steps = self.steps if len(self.steps) > 2 else (0, *self.steps)
        pitches = sorted(first_from(floor, self.root + step) for step in steps)
        if pitches[1] - pitches[0] == 1:  # A semitone at the bottom is mud.
            pitches[1] += 12
        return sorted(pitches)
