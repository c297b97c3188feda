"""The sound effects, a recipe each. Tunes are played by the band; all else is made of tones and noise."""
import zlib

import numpy as np
from scipy import signal

import band
from score import Score
from sound import RATE, echo_of, filtered, folded, frames, gain, panned, together

# In dB below the rest: what is heard all the time, lasts long or is shrill.
SOFTER = {"button": -10, "basketball_ambience": -5, "soccer_ambience": -5, "musician_drumroll": -3,
          "applause_smol": -3, "applause_medium": -1.5, "sport_whistle": -3, "basketball_buzzer": -2}
LOOPS = {"musician_drumroll"}
VOWELS = {"ah": (750, 1200, 2600), "aw": (570, 880, 2450), "oo": (330, 760, 2400), "eh": (540, 1800, 2500)}
dice = np.random.default_rng()


def make(name):
    global dice
    dice = np.random.default_rng(zlib.crc32(name.encode()))
    sound = RECIPES[name]()
    if name in LOOPS:
        return sound
    sound = filtered(filtered(sound, "highpass", 40), "lowpass", 8000)
    heard = np.flatnonzero(abs(sound).max(axis=1) > abs(sound).max() * gain(-54))
    sound = np.pad(sound[heard[0]:heard[-1]], ((frames(0.004), 0), (0, 0)))
    return sound * curve(len(sound) / RATE, *[1] * 9, 0)[:, None]


# What sounds are made of. These are mono, with peaks near 1.

def clock(seconds):
    return np.arange(frames(seconds)) / RATE


def curve(seconds, *values):
    """Through these values, at even steps."""
    return np.interp(np.linspace(0, 1, frames(seconds)), np.linspace(0, 1, len(values)), values)


def wander(seconds, turns_a_second):
    return curve(seconds, *dice.uniform(-1, 1, int(seconds * turns_a_second) + 2))


def phase(hertz):
    return 2 * np.pi * np.cumsum(hertz) / RATE


def decay(seconds):
    return gain(-60 * clock(seconds) / seconds) * np.minimum(1, clock(seconds) / 0.001)


def unit(sound):
    return sound / abs(sound).max()


def noise(seconds, low, high):
    return unit(filtered(dice.standard_normal(frames(seconds)), "bandpass", (low, high)))


def burst(seconds, low, high):
    return noise(seconds, low, high) * decay(seconds)


def thump(seconds, hertz):
    return np.sin(phase(hertz * (1 + 0.8 * np.exp(-clock(seconds) / 0.015)))) * decay(seconds)


def ring(seconds, *partials):
    """Something struck. The higher a partial, the weaker and shorter."""
    return unit(together(*(np.sin(2 * np.pi * hertz * clock(seconds / rank ** 0.5)) * decay(seconds / rank ** 0.5)
                           / rank ** 0.7 for rank, hertz in enumerate(partials, 1))))


def resonating(sound, resonances, sharpness):
    return sum(signal.lfilter(*signal.iirpeak(hertz, sharpness, RATE), sound) / rank
               for rank, hertz in enumerate(resonances, 1))


def at(seconds, sound):
    return np.concatenate([np.zeros((frames(seconds), *sound.shape[1:])), sound])


def room(sound, seconds=1.2, share=0.3):
    sound = sound if sound.ndim == 2 else panned(sound, 0)
    return together(sound, echo_of(sound, seconds) * share)


def scattered(seconds, timed_sounds):
    """Each at its time, somewhere between left and right, near or far."""
    total = np.zeros((frames(seconds), 2))
    for start, sound in timed_sounds:
        place = total[frames(start):frames(start) + len(sound)]
        place += panned(sound, dice.uniform(-0.8, 0.8))[:len(place)] * dice.uniform(0.4, 1)
    return unit(total)


# Things and people.

def bounce(force=1.0):
    """A basketball: the floor's thud, the slap of its skin, and the air that rings inside."""
    return force * together(0.7 * thump(0.22, 115), 1.3 * burst(0.08, 250, 1800), 0.35 * ring(0.25, 930, 1490, 2010))


def kick(seconds, hertz, brightness):
    return together(0.7 * thump(seconds, hertz), 1.5 * burst(seconds / 2, 200, brightness), 0.4 * ring(0.1, 410, 1020))


def whoosh(seconds, low, high):
    return noise(seconds, low, high) * curve(seconds, 0, 1, 0.6, 0.25, 0) ** 2


def net():
    return whoosh(0.4, 1200, 5500) * (1 + 0.5 * wander(0.4, 60))


def rim():
    return together(ring(0.6, 318, 547, 889, 1372, 2140), 0.6 * bounce())


def squeak():
    hertz = dice.uniform(1700, 2300) * curve(0.11, 0.85, 1.05, 1.1, 1) * (1 + 0.02 * wander(0.11, 200))
    return np.sin(phase(hertz)) * curve(0.11, 0, 1, 0.7, 0)


def clap(hertz):
    return burst(0.07, hertz * 0.6, hertz * 1.7)


def applause(seconds, people):
    claps = []
    for _ in range(people):
        hands = [clap(dice.uniform(750, 2000)) for _ in range(2)]
        times = np.arange(dice.uniform(0.03, 0.4), seconds * dice.uniform(0.6, 0.97), dice.uniform(0.19, 0.3))
        claps += [(time + dice.uniform(-0.02, 0.02), hands[dice.integers(2)]) for time in times]
    return scattered(seconds, claps) * curve(seconds, 1, 1, 1, 0.7, 0.3)[:, None]


def voice(seconds, vowel, melody):
    hertz = dice.uniform(115, 340) * curve(seconds, *melody) * (1 + 0.035 * wander(seconds, 9))
    throat = filtered(signal.sawtooth(phase(hertz)), "lowpass", 2500) + 0.25 * dice.standard_normal(len(hertz))
    spoken = resonating(throat, np.array(VOWELS[vowel]) * dice.uniform(0.9, 1.15), 6)
    return unit(filtered(spoken, "lowpass", 3500)) * curve(seconds, 0, 1, 1, 0.8, 0.5, 0.2, 0)


def crowd(seconds, vowels, melody, people=60):
    return scattered(seconds, [(dice.uniform(0, 0.15) * seconds,
                                voice(seconds * dice.uniform(0.55, 0.85), dice.choice(vowels), melody))
                               for _ in range(people)])


def cheer(seconds):
    return crowd(seconds, ["ah", "eh", "ah"], (1.1, 1.5, 1.55, 1.45, 1.2))


def murmur(seconds):
    """It swells and ebbs, so that it can play once as well as again and again."""
    words = [(dice.uniform(0, seconds), voice(dice.uniform(0.2, 0.8), dice.choice(list(VOWELS)),
                                              dice.uniform(0.8, 1.2, 3))) for _ in range(int(seconds * 70))]
    return scattered(seconds, words) * curve(seconds, 0.3, 1, 0.9, 1, 0.85, 1, 0.9, 0.8, 0)[:, None]


def wail(seconds, *melody):
    hertz = curve(seconds, *melody) * (1 + 0.02 * np.sin(2 * np.pi * 5.5 * clock(seconds)))
    tone = np.sin(phase(hertz)) + 0.2 * np.sin(2 * phase(hertz)) + 0.35 * np.sin(phase(hertz * 1.007))
    return (tone + 0.25 * noise(seconds, 400, 1100)) * curve(seconds, 0, 0.8, 1, 0.8, 0.4, 0)


def whistle(seconds=0.55):
    pea = np.sin(phase(34 + 4 * wander(seconds, 10)))
    tone = np.sin(phase(curve(seconds, 2250, *[2450] * 6, 2330) + 90 * pea)) * (0.75 + 0.25 * pea)
    return (tone + 0.15 * noise(seconds, 1800, 4000)) * curve(seconds, 0, *[1] * 12, 0.5, 0)


def buzzer(seconds=0.9):
    reeds = sum(signal.sawtooth(2 * np.pi * hertz * clock(seconds)) for hertz in (220, 221.5, 277))
    return filtered(reeds, "lowpass", 1700) * curve(seconds, 0, *[1] * 30, 0)


def creak(seconds=1.5):
    """A hinge that sticks and slips, through the wood of its door."""
    hertz = curve(seconds, 24, 45, 130, 95, 210, 170, 60) * (1 + 0.12 * wander(seconds, 25))
    slips = np.diff(phase(hertz) // (2 * np.pi))
    return resonating(np.append(slips, 0), (640, 410, 1130, 1720, 2480), 22) * curve(seconds, 0.6, 1, 0.8, 1, 0.7, 0)


def cell_door():
    rolling = noise(0.7, 150, 1400) * (0.6 + 0.4 * np.sin(2 * np.pi * 19 * clock(0.7))) * curve(0.7, 0.1, 0.3, 0.45)
    slam = together(ring(1.4, 163, 271, 438, 707, 1093, 1664), thump(0.4, 70), 0.7 * burst(0.12, 300, 3000))
    return together(rolling, at(0.68, slam), at(1.05, 0.35 * ring(0.15, 830, 1370, 2210)))


def drum_roll(strokes=48, gap=0.05):
    def stroke():
        return together(0.5 * ring(0.12, 195, 330), burst(0.25, 900, 6000)) * dice.uniform(0.75, 1)

    roll = together(*(at(index * gap + dice.uniform(0, 0.005), stroke()) for index in range(strokes)))
    return folded(room(roll), frames(strokes * gap))


def tune(tempo, *lines):
    """One bar, from lines of (instrument, level, notes)."""
    text = f"tempo {tempo}\nsection A\nchords C\n"
    for instrument, level, notes in lines:
        text += f"voice {instrument} {instrument} level {level}\n{instrument} {notes}\n"
    return band.play(Score(text))


RECIPES = {
    "button": lambda: panned(together(ring(0.09, 698, 1760), 0.12 * burst(0.015, 900, 3000)), 0),
    "achievement_reached": lambda: tune(150, ("celesta", 0, "[F5 A5] [C6 G6] A6 -"),
                                        ("harp", -3, "F4+C5 . F4+A4+C5 -")),
    "achievement_claimed": lambda: tune(190, ("marimba", 0, "[C5 G5] [F5 C6] . ."), ("celesta", -2, ". [. F6] - .")),
    "jail_door_close": lambda: room(cell_door(), 1.8, 0.5),

    "applause_smol": lambda: room(applause(2.6, 7), 0.7),
    "applause_medium": lambda: room(applause(3.4, 35), 1.2, 0.5),
    "applause_max": lambda: room(together(applause(4.5, 120), 0.5 * cheer(3.5)), 1.6, 0.6),
    "musician_drumroll": drum_roll,
    "musician_tada": lambda: tune(132, ("trumpet", 0, "[C5 D5 E5] C5+F5+A5 - ."), ("horn", -2, "G3+C4 F3+C4+F4 - ."),
                                  ("timpani", -4, "[C3 C3 C3] F2 - ."), ("crash", -11, ". x . .")),
    "musician_aww": lambda: room(crowd(1.9, ["aw"], (1.2, 1.35, 1.1, 0.9, 0.8)), 1.2, 0.5),
    "musician_drum_hit": lambda: tune(240, ("kick", 0, "X"), ("snare", 0, "X"), ("crash", -7, "x")),
    "musician_rhythm_clap": lambda: room(together(*(at(late, clap(1300)) for late in (0, 0.009, 0.02))), 0.6),

    "sport_whistle": lambda: room(whistle(), 0.9, 0.2),
    "sport_cheer": lambda: room(together(cheer(3.6), at(0.3, 0.35 * applause(3.2, 50))), 1.8, 0.7),
    "sport_match_intermission": lambda: tune(120, ("organ", 0, "D5 B4 G4 A4 B4+D5+G5 - - ."),
                                             ("electric-bass", -5, "G2 D2 G2 .")),

    "basketball_dribble": lambda: room(together(bounce(), at(0.34, bounce(0.85)), at(0.68, bounce(0.95)))),
    "basketball_drop": lambda: room(together(*(at(1.5 * (1 - 0.7 ** n), bounce(0.68 ** n)) for n in range(8)))),
    "basketball_buzzer": lambda: room(buzzer(), 1.3, 0.4),
    "basketball_ball_catch": lambda: room(together(burst(0.08, 350, 2200), 0.4 * bounce()), 0.8),
    "basketball_net_shot": lambda: room(together(net(), at(0.1, 0.25 * thump(0.15, 150))), 0.8),
    "basketball_dunk": lambda: room(together(rim(), thump(0.4, 75), at(0.05, 0.5 * net()), at(0.13, 0.35 * rim()))),
    "basketball_rim": lambda: room(together(rim(), at(0.21, 0.3 * rim()))),
    "basketball_ambience": lambda: room(together(
        murmur(7), 0.3 * scattered(7, [(dice.uniform(0.5, 6), squeak()) for _ in range(9)]),
        scattered(7, [(0.8 + 0.42 * n, bounce()) for n in range(12)])), 1.5, 0.7),
    "basketball_block": lambda: room(together(2 * burst(0.1, 500, 3500), bounce(), at(0.4, bounce(0.4)))),
    "basketball_steal": lambda: room(together(0.5 * whoosh(0.18, 500, 2500), at(0.08, burst(0.06, 500, 3000)),
                                              at(0.16, 0.2 * squeak()), at(0.33, bounce(0.7)))),

    "soccer_kick": lambda: room(kick(0.2, 125, 1600), 0.6, 0.15),
    "soccer_kick_hard": lambda: room(together(kick(0.32, 95, 2800), at(0.04, 0.3 * whoosh(0.45, 500, 2200))), 0.9, 0.2),
    "soccer_kick_quick": lambda: room(kick(0.13, 165, 2200), 0.5, 0.12),
    "soccer_goal": lambda: room(together(panned(together(0.6 * thump(0.2, 110), 0.4 * net()), 0), at(0.15, cheer(3.8)),
                                         at(0.7, 0.3 * applause(3.2, 60))), 1.8, 0.7),
    "soccer_ambience": lambda: room(together(murmur(7), at(1, 0.4 * crowd(5, ["aw", "oo"], (1, 1.1, 1, 1.2, 1)))),
                                    2, 0.9),

    "ghost_woo": lambda: room(wail(1.9, 300, 470, 500, 410, 450, 310), 2, 0.6),
    "ghost_fade": lambda: room(together(wail(1.5, 420, 520, 700, 1000, 1400), 0.7 * whoosh(1.7, 1500, 5000)), 2.2, 0.8),
    "ghost_fail": lambda: room(together(wail(1.3, 430, 400, 290, 190, 140), 0.7 * wail(1.3, 304, 283, 205, 134, 99),
                                        1.5 * thump(0.7, 65)), 1.8, 0.5),
    "door_creak": lambda: room(creak(), 1, 0.35),
}
