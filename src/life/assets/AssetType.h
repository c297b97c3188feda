// The kinds of things that can be owned.
#pragma once

enum class AssetType { CAR, HOUSE, BOAT, AIRCRAFT };

// Nobody younger buys, uses or sells any of them.
inline constexpr int MIN_ASSETS_AGE = 18;
