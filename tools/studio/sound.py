"""What is done to a sound: an array of frames, each with a left and a right sample."""
import subprocess

import numpy as np
from scipy import ndimage, signal

RATE = 44100
OGG_QUALITY = 0  # Some 55 kbit/s.
CEILING = -3  # In dB. Encoding adds a little to the peaks.


def frames(seconds):
    return round(seconds * RATE)


def gain(decibels):
    return 10 ** (decibels / 20)


def decibels(amplitude):
    return 20 * np.log10(max(amplitude, 1e-9))


def filtered(sound, kind, hertz, order=2):
    return signal.sosfilt(signal.butter(order, hertz, kind, fs=RATE, output="sos"), sound, axis=0)


def panned(sound, pan):
    if sound.ndim == 1:
        sound = np.column_stack([sound, sound])
    return sound * np.sqrt([1 - pan, 1 + pan])


def block_powers(sound, seconds):
    """The power that the ear hears in overlapping blocks, weighted as broadcasters do (ITU-R BS.1770)."""
    heard = signal.lfilter([1.53084, -2.65098, 1.16908], [1, -1.66366, 0.71260], sound, axis=0)
    heard = signal.lfilter([1, -2, 1], [1, -1.98917, 0.98920], heard, axis=0)
    size = frames(seconds)
    energy = np.cumsum(np.pad((heard ** 2).sum(axis=1), size))
    return (energy[size::size // 4] - energy[:-size:size // 4]) / size


def lufs(power):
    return 10 * np.log10(max(power, 1e-18)) - 0.691


def loudness(sound):
    """Of a whole piece. Rests don't count."""
    powers = block_powers(sound, 0.4)
    return lufs(powers[powers > powers.mean() / 10].mean())


def loudest_moment(sound):
    return lufs(block_powers(sound, 0.1).max())


def limited(sound):
    """Turns the few peaks above the ceiling down, smoothly."""
    needed = np.minimum(1, gain(CEILING) / np.maximum(abs(sound).max(axis=1), 1e-9))
    held = ndimage.minimum_filter1d(needed, frames(0.012), mode="wrap")
    return sound * ndimage.uniform_filter1d(held, frames(0.01), mode="wrap")[:, None]


def echo_of(sound, seconds):
    """What a room gives back that takes so long to fall silent. Its highs die first."""
    time = np.arange(frames(seconds))[:, None] / RATE
    noise = np.random.default_rng(1).standard_normal((len(time), 2))
    room = filtered(noise, "bandpass", (180, 1800)) * gain(-60 * time / seconds)
    room += 0.5 * filtered(noise, "bandpass", (1800, 6000)) * gain(-120 * time / seconds)
    room *= np.clip((time - 0.015) / 0.02, 0, 1)
    room /= np.sqrt((filtered(room, "bandpass", (300, 1500)) ** 2).sum(axis=0) * RATE / 2400)
    return signal.fftconvolve(sound, room, axes=0)


def together(*sounds):
    total = np.zeros((max(map(len, sounds)), *sounds[0].shape[1:]))
    for sound in sounds:
        total[:len(sound)] += sound
    return total


def folded(sound, length):
    """A loop of so many frames: what rings on after its end sounds under its beginning."""
    return together(*(sound[start:start + length] for start in range(0, len(sound), length)))


def encode(sound, path):
    samples = np.round(sound * 32767).astype("<i2").tobytes()
    subprocess.run(["oggenc", "--quiet", "--raw", f"--quality={OGG_QUALITY}", "--serial=1", "-o", path, "-"],
                   input=samples, check=True)


def decode(path):
    samples = subprocess.run(["oggdec", "--quiet", "--raw", "-o", "-", path], capture_output=True, check=True).stdout
    return np.frombuffer(samples, "<i2").reshape(-1, 2) / 32768
