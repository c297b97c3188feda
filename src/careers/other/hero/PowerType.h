// The three kinds of power that heroes and villains have.
#pragma once

enum class PowerType { PHYSICAL, TRANSFORM, ELEMENTAL };
