// Puts the parts in assets/faces together to a person.
#pragma once

#include <QImage>

#include "engine/Portrait.h"

namespace engine {

// A square picture with a clear ground, so many pixels wide. A part that does not exist is reported once,
// and the nearest one of its kind stands in. Any thread may call this.
QImage Paint(const Portrait& portrait, int size);

}  // namespace engine
