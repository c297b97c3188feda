// Small settings of this device, kept in the private folder. What is missing or damaged has the caller's default.
// Main thread only.
#pragma once
#include <string>

namespace engine::Preferences {

int GetInt(const std::string& key, int fallback = 0);
void SetInt(const std::string& key, int value);
std::string GetString(const std::string& key, const std::string& fallback = {});
void SetString(const std::string& key, const std::string& value);
bool HasKey(const std::string& key);
void DeleteKey(const std::string& key);

// Forgets what it has read, so that the next question reads the file again.
void Reload();

}  // namespace engine::Preferences
