// One fact: its picture, what it is, and what it comes to.
#pragma once
#include <string>

struct DisplayTextData {
    std::string iconName, label, value;
};
