// The names of the save files in the private folder. A beta keeps its own. Main thread only.
#pragma once
#include "save/DataSaver.h"

namespace SaveFiles {

DataSaver::Place OfAccount();
DataSaver::Place OfLife(int slotID);
// By slot.
std::vector<DataSaver::Place> OfAllLives();

}  // namespace SaveFiles
