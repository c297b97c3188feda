"""Plays a score on the sound font. Each voice is recorded alone and set to its level by measure, then all are mixed."""
import random
import subprocess
import tempfile

import mido
import numpy as np

from instruments import DRUMS, INSTRUMENTS
from sound import RATE, echo_of, filtered, folded, frames, gain, loudness, panned, together

SOUND_FONT = "/usr/share/sounds/sf2/FluidR3_GM.sf2"
LEAD_IN, RING_OUT, HALL = 0.12, 3, 2.2  # Seconds.
VELOCITY, UNSTEADY_VELOCITY, UNSTEADY_TIME = 72, 3, 0.004
DRUM_CHANNEL, TICKS_A_SECOND = 9, 2000
LOWEST_HERTZ, WARM_HERTZ = 38, 7500


def play_loop(score):
    return folded(play(score), frames(score.seconds(score.length)))


def play(score):
    dry, sent = [], []
    for name, voice in score.voices.items():
        track = record(score, name, voice)
        if abs(track).max() < 1e-4:
            raise ValueError(f"{name} makes no sound")
        # The font places some instruments far to one side; the score has the say.
        track /= np.sqrt((track ** 2).mean(axis=0) + 1e-12)
        track = panned(track * gain(voice.level - loudness(track)), voice.pan)
        dry.append(track)
        sent.append(track * (DRUMS | INSTRUMENTS)[voice.instrument].reverb)
    mix = together(*dry, echo_of(together(*sent), HALL) * score.room * 2)
    return filtered(filtered(mix, "highpass", LOWEST_HERTZ), "lowpass", WARM_HERTZ)


def strokes_of(score, name, voice):
    """[on, off, pitch, velocity] as a person would play: leaning on the beat, rising with the line, never exact."""
    dice = random.Random(name)
    instrument = INSTRUMENTS.get(voice.instrument)
    middle = np.mean([note.pitches[-1] for note in voice.notes])
    strokes, latest = [], {}
    for note in voice.notes:
        start, end = score.seconds(note.beat), score.seconds(note.beat + note.length)
        lean = 4 if note.beat % score.beats == 0 else 0 if note.beat % 1 == 0 else -5
        velocity = VELOCITY * note.force + lean + 0.6 * (note.pitches[-1] - middle) + dice.gauss(0, UNSTEADY_VELOCITY)
        on = LEAD_IN + start - (instrument.early if instrument else 0) + dice.gauss(0, UNSTEADY_TIME)
        written = end - start
        off = on + (min(written * instrument.ring, written + 0.35) if instrument else 1)
        for pitch in note.pitches:
            if pitch in latest:
                latest[pitch][1] = min(latest[pitch][1], on - 0.002)
            latest[pitch] = [on, off, pitch, round(velocity)]
            strokes.append(latest[pitch])
            on += instrument.strum if instrument else 0
    return strokes


def record(score, name, voice):
    is_drum = voice.instrument in DRUMS
    channel = DRUM_CHANNEL if is_drum else 0
    program = DRUMS[voice.instrument].kit if is_drum else INSTRUMENTS[voice.instrument].program
    timed = [(0, mido.Message("program_change", channel=channel, program=program))]
    for on, off, pitch, velocity in strokes_of(score, name, voice):
        timed.append((on, mido.Message("note_on", channel=channel, note=pitch, velocity=velocity)))
        timed.append((off, mido.Message("note_off", channel=channel, note=pitch)))
    timed.append((score.seconds(score.length) + RING_OUT, mido.Message("control_change", channel=channel, control=123)))

    track, now = mido.MidiTrack([mido.MetaMessage("set_tempo", tempo=1_000_000)]), 0
    for seconds, message in sorted(timed, key=lambda entry: entry[0]):
        tick = round(seconds * TICKS_A_SECOND)
        track.append(message.copy(time=tick - now))
        now = tick
    with tempfile.TemporaryDirectory() as folder:
        mido.MidiFile(ticks_per_beat=TICKS_A_SECOND, tracks=[track]).save(f"{folder}/voice.mid")
        subprocess.run(["fluidsynth", "-niq", "--reverb=0", "--chorus=0", f"--sample-rate={RATE}", "-T", "raw",
                        "-O", "float", "-o", "synth.dynamic-sample-loading=1", "-F", f"{folder}/voice.raw",
                        SOUND_FONT, f"{folder}/voice.mid"], check=True, capture_output=True)
        return np.fromfile(f"{folder}/voice.raw", "<f4").reshape(-1, 2).astype(float)
