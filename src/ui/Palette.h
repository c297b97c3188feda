// The colours of the design: a street at dusk. Looks get them through Theme.qml, rules through Theme.h.
#pragma once
#include "util/Color.h"

#include <string_view>

struct Palette {
    // Throws for a name that is none of these.
    Color Named(std::string_view name) const;

    // Dusk outside, from far to near.
    Color ground = Color::Rgb(0x061D22);
    Color wall = Color::Rgb(0x0E292F);    // Cards, sheets, bars.
    Color raised = Color::Rgb(0x18373E);  // What can be pressed.
    Color line = Color::Rgb(0x2B4B52);

    // Words.
    Color text = Color::Rgb(0xFBF3E4);
    Color soft = Color::Rgb(0xAFC3C1);     // Second to read, and everything locked.
    Color onLight = Color::Rgb(0x2E1A01);  // On lamps and accents.

    // Light: who is alive, and what to do next.
    Color lamp = Color::Rgb(0xFAC463), lampHigh = Color::Rgb(0xFFDD93), lampLow = Color::Rgb(0xF0A64E);
    Color sill = Color::Rgb(0xFDF3D9);

    // Better and worse: nothing else is green or red, and no change stands without its sign.
    Color gain = Color::Rgb(0x83E499), loss = Color::Rgb(0xFA887F);

    // Where you are: one accent an area, all equally bright.
    Color diary = Color::Rgb(0xF1E2C2), social = Color::Rgb(0xFA9EBD), education = Color::Rgb(0x95C0FF);
    Color career = Color::Rgb(0x52D5CB), assets = Color::Rgb(0xC3B0FA), misc = Color::Rgb(0xF8A975);
    Color skills = Color::Rgb(0x60CDF6), hobby = Color::Rgb(0xB4C972), fame = Color::Rgb(0xE6A3E3);
    Color achievement = Color::Rgb(0xD6BC61);

    FIELDS(ground, wall, raised, line, text, soft, onLight, lamp, lampHigh, lampLow, sill, gain, loss, diary, social,
           education, career, assets, misc, skills, hobby, fame, achievement)
};

inline constexpr Palette PALETTE;
