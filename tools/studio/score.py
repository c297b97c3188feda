"""Reads a score (assets/music/README.md has the notation) into notes, and finds what is wrong with them."""
import re
from dataclasses import dataclass, field
from fractions import Fraction
from typing import NamedTuple

from harmony import MODES, Chord, first_from, name_of, pitch_class, pitch_of
from instruments import DRUMS, INSTRUMENTS

SHORTEST_PIECE, LONGEST_PIECE = 40, 70
HITS = {"X": 1.15, "x": 1.0, "o": 0.68}
PASSING = Fraction(1, 2)  # In beats: so short a note may lie outside the key, if it moves on by a step.


class Note(NamedTuple):
    beat: Fraction
    length: Fraction
    pitches: list
    force: float = 1.0


@dataclass
class Voice:
    instrument: str
    level: float = 0
    pan: float = 0
    floor: int = 48
    notes: list = field(default_factory=list)


def events_of(bars, beats):
    """[start, length, word] for all that sounds. The words of a bar share it evenly, and so do those in brackets."""
    events = []
    for number, bar in enumerate(bars):
        slots = re.findall(r"\[[^]]*\]|\S+", bar)
        if len(slots) not in (1, 2, beats, 2 * beats, 3 * beats, 4 * beats):
            raise ValueError(f"'{bar.strip()}' doesn't divide a bar of {beats}")
        for place, slot in enumerate(slots):
            words = slot.strip("[]").split()
            length = Fraction(beats, len(slots) * len(words))
            for index, word in enumerate(words):
                if word == "-":
                    events[-1][1] += length
                else:
                    events.append([number * beats + (place * len(words) + index) * length, length, word])
    return [event for event in events if event[2] != "."]


class Score:
    def __init__(self, text):
        self.settings = {"key": "C major", "beats": "4", "swing": "8 50", "room": "20", "form": "A"}
        self.voices, self.chords, self.length = {}, [], 0
        sections = self._read(text)
        self.tempo, self.beats = float(self.settings["tempo"]), int(self.settings["beats"])
        self.room = float(self.settings["room"]) / 100
        for name in self.settings["form"].split():
            self._play(sections[name])

    def seconds(self, beat):
        unit, percent = map(int, self.settings["swing"].split())
        pair, late = 8 / unit, percent / 100
        pairs, part = divmod(float(beat) / pair, 1)
        swung = part * 2 * late if part < 0.5 else late + (part - 0.5) * 2 * (1 - late)
        return (pairs + swung) * pair * 60 / self.tempo

    def chord_at(self, beat):
        return next(chord for start, chord in reversed(self.chords) if start <= beat)

    def faults(self):
        if not SHORTEST_PIECE <= self.seconds(self.length) <= LONGEST_PIECE:
            yield f"it lasts {self.seconds(self.length):.0f} seconds"
        for name, voice in self.voices.items():
            if voice.instrument in DRUMS:
                continue
            for note, following in zip(voice.notes, voice.notes[1:] + voice.notes[:1]):
                for pitch in note.pitches:
                    if fault := self._fault_of(pitch, note, following, INSTRUMENTS[voice.instrument]):
                        yield f"bar {note.beat // self.beats + 1}, {name}: {name_of(pitch)} {fault}"

    def _fault_of(self, pitch, note, following, instrument):
        if not pitch_of(instrument.lowest) <= pitch <= pitch_of(instrument.highest):
            return "is out of the instrument's range"
        tonic, mode = self.settings["key"].split()
        is_in_key = (pitch - pitch_class(tonic)) % 12 in MODES[mode]
        moves_by_step = min(abs(pitch - other) for other in following.pitches) <= 2
        end = note.beat + note.length
        changes = [note.beat] + [start for start, _ in self.chords if note.beat < start < end]
        for start, until in zip(changes, changes[1:] + [end]):
            chord = self.chord_at(start)
            if pitch % 12 in chord.tones() or (until - start <= PASSING and moves_by_step):
                continue
            if not is_in_key:
                return f"is neither in the key nor in {chord.name}"
            is_weak = until - start <= 1 and start % self.beats != 0 and moves_by_step
            rubs = (pitch - 1) % 12 in chord.tones() or ((pitch - chord.root) % 12, chord.steps[0]) == (3, 4)
            if rubs and until - start > PASSING and not is_weak:
                return f"rubs against {chord.name}"

    def _read(self, text):
        shared = section = {}
        sections, written = {}, set()
        for line in text.splitlines():
            if not line.strip() or line.startswith("#"):
                continue
            word, rest = line.split(maxsplit=1)
            if word in ("key", "tempo", "beats", "swing", "room", "form"):
                self.settings[word] = rest
            elif word == "voice":
                name, instrument, *options = rest.split()
                options = dict(zip(options[::2], options[1::2]))
                self.voices[name] = Voice(instrument, float(options.get("level", 0)), float(options.get("pan", 0)),
                                          pitch_of(options.get("from", "C3")))
            elif word == "section":
                name, _, model = rest.partition(" like ")
                section = sections[name] = dict(sections[model] if model else shared)
                written = set()
            else:
                if word in DRUMS:
                    self.voices.setdefault(word, Voice(word, DRUMS[word].level, DRUMS[word].pan))
                elif word != "chords" and word not in self.voices:
                    raise ValueError(f"there is no voice {word}")
                section[word] = (section[word] if word in written else []) + rest.split("|")
                written.add(word)
        return sections

    def _play(self, section):
        bars = len(section["chords"])
        self.chords += [(self.length + start, Chord.parse(word))
                        for start, _, word in events_of(section["chords"], self.beats)]
        for name, line in section.items():
            if name == "chords":
                continue
            if bars % len(line):
                raise ValueError(f"{name} has {len(line)} bars in a section of {bars}")
            for start, length, word in events_of(line * (bars // len(line)), self.beats):
                self._add(self.voices[name], self.length + start, length, word)
        self.length += bars * self.beats

    def _add(self, voice, beat, length, word):
        if voice.instrument in DRUMS:
            voice.notes.append(Note(beat, length, [DRUMS[voice.instrument].key], HITS[word]))
        elif word[0].isupper():
            voice.notes.append(Note(beat, length, [pitch_of(name) for name in word.split("+")]))
        else:  # What follows the chords is struck again where they change under it.
            starts = [beat] + [start for start, _ in self.chords if beat < start < beat + length]
            for start, end in zip(starts, starts[1:] + [beat + length]):
                voice.notes.append(Note(start, end - start, pitches_in(self.chord_at(start), word, voice.floor), 0.85))


def pitches_in(chord, word, floor):
    if word == "*":
        return chord.voicing(floor)
    if word == "r":
        return [first_from(floor, chord.bass)]
    return [chord.degree(int(degree), floor) for degree in word.split("+")]
