"""The band: what each name in a score is in the sound font, and what it can play."""
from typing import NamedTuple


class Instrument(NamedTuple):
    program: int        # General MIDI, counted from 0
    lowest: str
    highest: str
    ring: float = 1.0   # A note's sounding length over its written one; above 1 it rings into the next.
    strum: float = 0.0  # Seconds from one note of a chord to the next.
    reverb: float = 1.0
    early: float = 0.0  # Seconds before the beat that it starts, being slow to speak.


class Drum(NamedTuple):
    kit: int
    key: int
    level: float  # In dB beside the tune.
    pan: float = 0.0
    reverb: float = 0.5


INSTRUMENTS = {
    "piano": Instrument(0, "A0", "C8", ring=1.1, strum=0.008),
    "pedal-piano": Instrument(0, "A0", "C8", ring=1.9, strum=0.012),
    "electric-piano": Instrument(4, "E1", "E7", strum=0.008),
    "celesta": Instrument(8, "C4", "C8", ring=1.5),
    "music-box": Instrument(10, "C4", "C7", ring=1.5),
    "vibraphone": Instrument(11, "F3", "F6", ring=1.05),
    "marimba": Instrument(12, "C2", "C7"),
    "organ": Instrument(16, "C2", "C7", ring=0.97),
    "harmonica": Instrument(22, "C4", "C7", ring=0.97),
    "nylon-guitar": Instrument(24, "E2", "B5", ring=1.5, strum=0.016),
    "steel-guitar": Instrument(25, "E2", "D6", ring=1.05, strum=0.013),
    "jazz-guitar": Instrument(26, "E2", "D6", ring=0.92, strum=0.009),
    "electric-guitar": Instrument(27, "E2", "E6", ring=1.05, strum=0.012),
    "muted-guitar": Instrument(28, "E2", "E5", ring=0.8),
    "driven-guitar": Instrument(29, "E2", "E6", ring=0.95),
    "upright-bass": Instrument(32, "E1", "G3", ring=0.95, reverb=0.15),
    "electric-bass": Instrument(33, "E1", "G3", ring=0.92, reverb=0.1),
    "fretless-bass": Instrument(35, "E1", "G3", ring=0.95, reverb=0.1),
    "synth-bass": Instrument(38, "E1", "G3", ring=0.85, reverb=0.05),
    "violin": Instrument(40, "G3", "E7", early=0.03),
    "cello": Instrument(42, "C2", "A5", reverb=0.8, early=0.06),
    "pizzicato": Instrument(45, "E1", "C6", early=0.02),
    "harp": Instrument(46, "C2", "G7", ring=2.2, strum=0.025),
    "timpani": Instrument(47, "D2", "A3", ring=1.5),
    "strings": Instrument(48, "E1", "C7", ring=0.9, early=0.04),
    "slow-strings": Instrument(49, "E1", "C7", reverb=1.3, early=0.08),
    "choir": Instrument(53, "E2", "A5", reverb=1.4, early=0.03),
    "trumpet": Instrument(56, "F#3", "C6", ring=0.93),
    "muted-trumpet": Instrument(59, "F#3", "C6", ring=0.93),
    "horn": Instrument(60, "B1", "F5", ring=0.97, reverb=1.2, early=0.025),
    "tenor-sax": Instrument(66, "Ab2", "E5", ring=0.96),
    "oboe": Instrument(68, "Bb3", "G6", ring=0.97, early=0.02),
    "bassoon": Instrument(70, "Bb1", "C5", ring=0.8),
    "clarinet": Instrument(71, "D3", "G6", ring=0.97),
    "flute": Instrument(73, "C4", "C7", ring=0.97),
    "ocarina": Instrument(79, "C4", "C7", ring=0.95),
    "square-synth": Instrument(80, "C3", "C7", ring=0.7),
    "warm-pad": Instrument(89, "C2", "C6", reverb=1.3, early=0.09),
    "poly-synth": Instrument(90, "C2", "C6", ring=0.7),
    "banjo": Instrument(105, "C3", "C6", ring=1.4),
    "kalimba": Instrument(108, "C4", "E6", ring=1.5),
}

STANDARD, MACHINE, BRUSHES, ORCHESTRA = 0, 25, 40, 48
DRUMS = {
    "kick": Drum(STANDARD, 36, -10, reverb=0.1),
    "snare": Drum(STANDARD, 38, -14),
    "rim": Drum(STANDARD, 37, -18, 0.1),
    "clap": Drum(STANDARD, 39, -17, -0.1),
    "hat": Drum(STANDARD, 42, -23, 0.3),
    "pedal-hat": Drum(STANDARD, 44, -25, 0.3),
    "ride": Drum(STANDARD, 51, -21, -0.3),
    "crash": Drum(STANDARD, 49, -12, -0.2),
    "tom": Drum(STANDARD, 43, -11, -0.2),
    "tambourine": Drum(STANDARD, 54, -23, -0.4),
    "bongo": Drum(STANDARD, 61, -18, 0.4),
    "conga": Drum(STANDARD, 63, -17, -0.35),
    "shaker": Drum(STANDARD, 82, -24, 0.4),
    "brush": Drum(BRUSHES, 38, -18, -0.1),
    "march-snare": Drum(ORCHESTRA, 38, -17, 0.2, reverb=1),
    "machine-kick": Drum(MACHINE, 36, -9, reverb=0.05),
    "machine-snare": Drum(MACHINE, 38, -16),
    "machine-hat": Drum(MACHINE, 42, -24, 0.25),
}
