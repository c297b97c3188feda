// For whatever checks or compares the people of a life.
#pragma once
#include <vector>

struct Person;

// The people of the current life, living or dead.
std::vector<Person*> Everybody();
