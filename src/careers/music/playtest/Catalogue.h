// A catalogue without the years of work, for tests, benchmarks and tools/playtest.
#pragma once

namespace MusicianUtils {

// Released songs of every quality on up to all platforms, the first of them on albums of ten.
void AddCatalogue(int songs, int albums);

}  // namespace MusicianUtils
