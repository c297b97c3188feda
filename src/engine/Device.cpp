#include "engine/Device.h"

#include "BuildSettings.h"

std::string engine::AppVersion() { return BuildSettings::APP_VERSION; }
