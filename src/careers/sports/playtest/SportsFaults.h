// The rules that always hold in the world of sport, for the watcher and for tests.
#pragma once
#include <string>
#include <vector>

// What is wrong with the current life, a sentence each.
std::vector<std::string> FindSportsFaults();
