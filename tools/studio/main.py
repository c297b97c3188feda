"""Renders assets/music/*.ogg from the scores and assets/sounds/*.ogg from effects.py, and measures what came out."""
import argparse
import os
import sys
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

import numpy as np

import band
import effects
from score import Score
from sound import RATE, decibels, decode, encode, filtered, frames, gain, limited, loudest_moment, loudness

ASSETS = Path(__file__).resolve().parents[2] / "assets"
SCORES = {path.stem: path for path in sorted((ASSETS / "music/scores").glob("*.score"))}
MUSIC_LOUDNESS, EFFECT_LOUDNESS = -20, -17  # LUFS: of a whole piece, and of an effect's loudest moment.
HIGHEST_PEAK, ROUGHEST_SEAM = -1, 1
CUTS = (0, 0.013, 0.029, 0.041, 0.057, 0.073)  # Seconds into a loop at which its file might begin.


def file_of(name):
    return ASSETS / ("music" if name in SCORES else "sounds") / f"{name}.ogg"


def is_loop(name):
    return name in SCORES or name in effects.LOOPS


def faults_of(name):
    try:
        return [f"{name}: {fault}" for fault in Score(SCORES[name].read_text()).faults()]
    except (ValueError, KeyError) as error:
        return [f"{name}: can't be read: {error}"]


def render(name):
    if name in SCORES:
        sound = band.play_loop(Score(SCORES[name].read_text()))
        measure, level = loudness, MUSIC_LOUDNESS
    else:
        sound = effects.make(name)
        measure, level = loudest_moment, EFFECT_LOUDNESS + effects.SOFTER.get(name, 0)
    for _ in range(3):  # Limiting takes a little loudness away again.
        sound = limited(sound * gain(level - measure(sound)))

    def seam_when_cut(seconds):
        encode(np.roll(sound, -frames(seconds), axis=0), file_of(name))
        return seam_of(decode(file_of(name)))

    # Encoding leaves a tiny step between a file's end and its start, which is smaller at some places than at others.
    cut = min(CUTS, key=seam_when_cut) if is_loop(name) else 0
    encode(np.roll(sound, -frames(cut), axis=0), file_of(name))


def seam_of(sound):
    """The click where the end meets the start, over the sharpest sounds elsewhere. Below 1 it hides among them."""
    middle = len(sound) // 2
    edges = abs(filtered(np.roll(sound, middle, axis=0), "highpass", 5000)).max(axis=1)
    return edges[middle - 20:middle + 20].max() / np.percentile(edges, 99.9)


def report(name):
    sound = decode(file_of(name))
    peak = decibels(abs(sound).max())
    seam = seam_of(sound) if is_loop(name) else 0
    level = loudness(sound) if name in SCORES else loudest_moment(sound)
    is_sound = peak <= HIGHEST_PEAK and seam <= ROUGHEST_SEAM
    print(f"{name:26} {len(sound) / RATE:5.1f} s {level:6.1f} LUFS  peak {peak:5.1f} dB  seam {seam:4.2f} "
          f"{file_of(name).stat().st_size // 1000:4} kB{'' if is_sound else '  FAULTY'}")
    return is_sound


def draw(names, picture):
    from matplotlib.figure import Figure
    from scipy.signal import spectrogram

    columns = min(len(names), 3 if names[0] in SCORES else 6)
    rows = -(-len(names) // columns)
    figure = Figure(figsize=(20, 2.2 * rows + 1), layout="constrained")
    for place, name in enumerate(names, 1):
        sound = np.pad(decode(file_of(name)).mean(axis=1), (0, frames(0.1)))
        size = 4096 if name in SCORES else 1024
        hertz, seconds, power = spectrogram(sound, RATE, "hann", size, size // 2)
        shown = (hertz > 40) & (hertz < 12000)
        axes = figure.add_subplot(rows, columns, place, title=name, yscale="log")
        axes.pcolormesh(seconds, hertz[shown], 10 * np.log10(power[shown] + 1e-14), vmin=-100, vmax=-35, cmap="magma")
    figure.savefig(picture, dpi=90)


def main():
    parser = argparse.ArgumentParser(prog="tools/sounds", description=__doc__)
    parser.add_argument("names", nargs="*", help="keys such as main_bgm, or 'music', or 'effects'; all without any")
    parser.add_argument("--check", action="store_true", help="render nothing: check the scores and measure the files")
    parser.add_argument("--picture", metavar="PNG", help="draw their spectrograms")
    options = parser.parse_args()
    groups = {"music": list(SCORES), "effects": list(effects.RECIPES)}
    names = [name for word in options.names or groups for name in groups.get(word, [word])]
    if unknown := [name for name in names if name not in SCORES and name not in effects.RECIPES]:
        parser.error(f"there is no score or effect called {', '.join(unknown)}")

    if faults := [fault for name in names if name in SCORES for fault in faults_of(name)]:
        sys.exit("\n".join(faults))
    if not options.check:
        with ProcessPoolExecutor(int(os.environ.get("JOBS", os.cpu_count()))) as pool:
            list(pool.map(render, names))
    if options.picture:
        draw(names, options.picture)
    sys.exit(not all([report(name) for name in names]))


if __name__ == "__main__":
    main()
