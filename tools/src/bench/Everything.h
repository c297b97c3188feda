// Benchmarks that an area gets by enlisting: one for each exhibit of the gallery, and two for each special career.
#pragma once

// Not before main, when all have enlisted.
void RegisterEverything();
