#include "ui/Pictures.h"

std::string Pictures::Resolve(const std::string& key) { return key; }
